import { createHash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { FileList } from '@/engine/files'
import { type Content, filesIn, Sender, tagOf } from './files'

/** Answers with what belongs to the page. */
export type Page = (request: IncomingMessage, response: ServerResponse, url: URL) => Promise<void>

/** Changes with whatever an update brings. */
export function buildStamp() {
  const hash = createHash('sha256')
  for (const file of ['build/files.json', 'dist/index.html'].filter(existsSync))
    hash.update(readFileSync(file))
  return hash.digest('hex').slice(0, 16)
}

/** What a deployment decides about the page. */
export interface PageOptions {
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

export function completePage(source: string, { settings, pictureHosts }: PageOptions) {
  const html = withSettings(source, settings)
  return { html, policy: policyOf(html, pictureHosts) }
}

/** The page as it was built. */
export function builtPage(options: PageOptions): Page {
  const sender = new Sender()
  const contents = new Map([...filesIn('dist'), ...filesIn('build')])
  const files: FileList = JSON.parse(readFileSync('build/files.json', 'utf8'))
  let page: Content | undefined
  const readPage = async (): Promise<Content> => {
    const source = contents.get('/index.html')
    if (!source) throw new Error('There is no page yet: run "npm start", which builds it first')
    const { html, policy } = completePage(String(await source.read()), options)
    return { ...source, tag: tagOf(html), isForGood: false, policy, read: async () => Buffer.from(html) }
  }
  const contentAt = async ({ pathname, search }: URL) => {
    if (['/', '/index.html'].includes(pathname)) {
      page ??= await readPage()
      return page
    }
    const name = decodeURIComponent(pathname)
    const content = contents.get(name)
    // An older page may ask for what has changed since.
    const isForGood = search === `?${files[name.slice(1)]?.hash}` || name.startsWith('/assets/')
    return content && { ...content, isForGood }
  }
  return async (request, response, url) => {
    const content = await contentAt(url)
    if (content) await sender.send(request, response, content)
    else response.writeHead(404).end()
  }
}
