import { createHash } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import { type Content, fileAt, Sender } from './files'

type Answer = (request: IncomingMessage, response: ServerResponse, url: URL) => Promise<void>

/** What a deployment decides about the page. */
interface PageOptions {
  /** The client reads them as `host.settings`. */
  settings: object
  /** From where pictures may come besides. */
  pictureHosts: string[]
}

const withSettings = (html: string, settings: object) =>
  html.replace(
    '</head>',
    () =>
      `<script id="settings" type="application/json">${JSON.stringify(settings).replaceAll('<', '\\u003c')}</script></head>`,
  )

/** What the page may load. The messaging app shows the game in a frame, and the payment page is a frame in the game. */
function policyOf(html: string, pictureHosts: string[]) {
  const scripts = [...html.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  return [
    "default-src 'self'",
    `script-src 'self' ${scripts.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    `img-src 'self' data: blob: ${pictureHosts.join(' ')}`,
    "font-src 'self' data:",
    "connect-src 'self' https: ws: wss:",
    "frame-src 'self' https:",
    "object-src 'none'",
    "base-uri 'none'",
  ].join('; ')
}

const generated = (url: URL) => fileAt('build', url, url.search.length > 1)

function pageOf(source: string, { settings, pictureHosts }: PageOptions): Content {
  const html = withSettings(source, settings)
  return {
    name: 'index.html',
    tag: createHash('sha256').update(html).digest('hex').slice(0, 16),
    isForGood: false,
    policy: policyOf(html, pictureHosts),
    read: async () => Buffer.from(html),
  }
}

/** The page as it was built. */
export async function builtPage(options: PageOptions): Promise<Answer> {
  const html = await readFile('dist/index.html', 'utf8').catch(() => {
    throw new Error('There is no page yet: run "npm start", which builds it first')
  })
  const page = pageOf(html, options)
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
export async function livePage(options: PageOptions, server: Server, isStill = false): Promise<Answer> {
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
      return sender.send(request, response, pageOf(html, options))
    }
    const content = await generated(url)
    if (content) return sender.send(request, response, content)
    vite.middlewares(request, response, () => response.writeHead(404).end())
  }
}
