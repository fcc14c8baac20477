import { createHash } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import { type Content, fileAt, Sender } from './files'

type Answer = (request: IncomingMessage, response: ServerResponse, url: URL) => Promise<void>

/** What the client reads of its page as `host.settings`. */
const withSettings = (html: string, settings: object) =>
  html.replace(
    '</head>',
    () =>
      `<script id="settings" type="application/json">${JSON.stringify(settings).replaceAll('<', '\\u003c')}</script></head>`,
  )

const generated = (url: URL) => fileAt('build', url, url.search.length > 1)

const pageOf = (html: string): Content => ({
  name: 'index.html',
  tag: createHash('sha256').update(html).digest('hex').slice(0, 16),
  isForGood: false,
  read: async () => Buffer.from(html),
})

/** The page as it was built. */
export async function builtPage(settings: object): Promise<Answer> {
  const html = await readFile('dist/index.html', 'utf8').catch(() => {
    throw new Error('There is no page yet: run "npm start", which builds it first')
  })
  const page = pageOf(withSettings(html, settings))
  const sender = new Sender()
  return async (request, response, url) => {
    const content =
      url.pathname === '/'
        ? page
        : ((await generated(url)) ?? (await fileAt('dist', url, url.pathname.startsWith('/assets/'))))
    if (content) await sender.send(request, response, content)
    else response.writeHead(404).end()
  }
}

/** The page from its sources. Without `isStill` it changes while they are written. */
export async function livePage(settings: object, server: Server, isStill = false): Promise<Answer> {
  const { createServer } = await import('vite')
  const vite = await createServer({
    appType: 'custom',
    server: {
      middlewareMode: true,
      hmr: !isStill,
      ws: { server },
      watch: isStill ? null : undefined,
      // The saved game lies below the sources and is nobody's business.
      fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '*.mdb', 'world.json*'] },
    },
  })
  const sender = new Sender()
  return async (request, response, url) => {
    if (url.pathname === '/') {
      const html = await vite.transformIndexHtml('/', await readFile('index.html', 'utf8'))
      return sender.send(request, response, pageOf(withSettings(html, settings)))
    }
    const content = await generated(url)
    if (content) return sender.send(request, response, content)
    vite.middlewares(request, response, () => response.writeHead(404).end())
  }
}
