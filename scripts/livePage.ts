import { createServer, type Plugin } from 'vite'
import type { Settings } from '../server/settings'
import { completePage, type PageOptions } from '../server/web/page'

/** The page keeps to the same policy as the published one. */
const complete = (options: PageOptions): Plugin => ({
  name: 'complete',
  transformIndexHtml: {
    order: 'post',
    handler(source) {
      const { html, policy } = completePage(source, options)
      const attrs = { 'http-equiv': 'Content-Security-Policy', content: policy }
      return { html, tags: [{ injectTo: 'head-prepend', tag: 'meta', attrs }] }
    },
  },
})

/** Shows the page from its sources in front of a game server. Unless it is still, it changes while they are written. */
export async function livePage(game: string, settings: Settings, isStill = false) {
  const { port, host, cipherKey, avatarHosts } = settings
  const vite = await createServer({
    publicDir: 'build',
    plugins: [complete({ settings: { cipherKey }, pictureHosts: avatarHosts })],
    server: {
      port,
      host,
      strictPort: true,
      hmr: !isStill,
      watch: isStill ? null : undefined,
      // Files have an ending; what has none is asked of the game.
      proxy: { '^/([\\w/-]+(\\?|$)|remote/)': { target: game, ws: true } },
      // The saved game lies below the sources and is nobody's business.
      fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '*.mdb', 'world.json*'] },
    },
  })
  return vite.listen()
}
