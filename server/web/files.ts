import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, join, relative } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}
/** These hold packed data already. */
const packed = ['.mp3', '.png', '.webp', '.woff2']

const brotli = promisify(brotliCompress)
const withQuality = (quality: number) => (bytes: Buffer) =>
  brotli(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } })
const compress = { br: withQuality(8), gzip: promisify(gzip) }
/** A tenth smaller, but that takes seconds: for those who come later. */
const squeeze = withQuality(constants.BROTLI_MAX_QUALITY)
type Encoding = keyof typeof compress

/** Sends something, compressed as the browser likes it. */
export class Sender {
  /** Compressed once for all who ask, by address and encoding. */
  private readonly ready = new Map<string, { tag: string; bytes: Promise<Buffer> }>()
  /** One file after the other: together they take all threads, and whoever comes first waits for his next file. */
  private squeezed = Promise.resolve()

  async send(request: IncomingMessage, response: ServerResponse, content: Content) {
    const { name, tag, isForGood, policy } = content
    const type = extname(name)
    const isKnown = request.headers['if-none-match'] === `"${tag}"`
    const accepted = String(request.headers['accept-encoding'])
    const encoding = packed.includes(type)
      ? undefined
      : (Object.keys(compress) as Encoding[]).find(known => accepted.includes(known))
    // Read first: a failure must not travel under headers that keep it for good.
    const bytes = isKnown ? '' : await (encoding ? this.compressed(content, encoding) : content.read())
    response.setHeader('Content-Type', types[type] ?? 'application/octet-stream')
    response.setHeader('Cache-Control', isForGood ? 'public, max-age=31536000, immutable' : 'no-cache')
    response.setHeader('ETag', `"${tag}"`)
    response.setHeader('Vary', 'Accept-Encoding')
    if (policy) response.setHeader('Content-Security-Policy', policy)
    if (isKnown) response.statusCode = 304
    else if (encoding) response.setHeader('Content-Encoding', encoding)
    response.end(bytes)
  }

  private compressed({ name, tag, read }: Content, encoding: Encoding) {
    const key = `${encoding} ${name}`
    const known = this.ready.get(key)
    if (known?.tag === tag) return known.bytes
    const entry = { tag, bytes: read().then(compress[encoding]) }
    this.ready.set(key, entry)
    // Whoever asks next has a new chance.
    entry.bytes.catch(() => this.ready.delete(key))
    const improve = async () => {
      await entry.bytes
      entry.bytes = Promise.resolve(await squeeze(await read()))
    }
    if (encoding === 'br') this.squeezed = this.squeezed.then(improve).catch(() => {})
    return entry.bytes
  }
}

export interface Content {
  /** Path that tells the type. */
  name: string
  /** Changes with the content. */
  tag: string
  /** The address changes with the content, so browsers need never ask again. */
  isForGood: boolean
  /** What a page may load and run. */
  policy?: string
  read(): Promise<Buffer>
}

export const tagOf = (content: string | Buffer) =>
  createHash('sha256').update(content).digest('hex').slice(0, 16)

/**
 * All files below a folder, by address. They are read at once: when another server builds anew there, those who play here
 * still need the old ones.
 */
export function filesIn(folder: string) {
  const found = existsSync(folder) ? readdirSync(folder, { recursive: true, withFileTypes: true }) : []
  return new Map(
    found
      .filter(entry => entry.isFile())
      .map(entry => {
        const path = join(entry.parentPath, entry.name)
        const name = `/${relative(folder, path)}`
        const bytes = readFileSync(path)
        return [name, { name, tag: tagOf(bytes), read: async () => bytes }]
      }),
  )
}
