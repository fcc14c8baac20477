import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import sharp from 'sharp'
import type { FileList } from '../src/engine/files'

/** What travels in the list of all files. Skeletons come when a figure appears. */
const isShort = (path: string, { length }: Buffer) =>
  path.endsWith('.json') && length < 64 * 1024 && !path.includes('/spine/')

/** Draws the art and packs the tables, each only when something changed, and lists what there is. */
export async function prepare() {
  for (const step of ['art/main.ts', 'content/build.ts']) {
    const [status] = await once(spawn('npx', ['tsx', step], { stdio: 'inherit' }), 'exit')
    if (status) throw new Error(`${step} failed`)
  }
  const list: FileList = {}
  const found = ['resources', 'res', 'data'].flatMap(bundle =>
    readdirSync(`build/${bundle}`, { recursive: true, withFileTypes: true })
      .filter(entry => entry.isFile())
      .map(entry => `${entry.parentPath}/${entry.name}`),
  )
  for (const path of found.sort()) {
    const bytes = readFileSync(path)
    const hash = createHash('sha256').update(bytes).digest('hex').slice(0, 10)
    const size = path.endsWith('.webp') ? await sharp(bytes).metadata() : null
    list[path.slice('build/'.length)] = {
      hash,
      ...(size && { width: size.width, height: size.height }),
      ...(isShort(path, bytes) && { json: JSON.parse(bytes.toString()) }),
    }
  }
  writeFileSync('build/files.json', JSON.stringify(list))
}
