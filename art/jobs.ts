import { type ChildProcess, fork } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { availableParallelism, totalmem } from 'node:os'
import { dirname, join, relative } from 'node:path'
import { hashOf, sourcesOf } from './changes'

/** A module that draws some of the files of a bundle. */
export interface Job {
  name: string
  module: string
  bundle: 'res' | 'resources'
}

/** A place is a file, or a folder with an index. */
const places = readdirSync('art/places', { withFileTypes: true }).map(entry => ({
  name: entry.name.replace(/\.ts$/, ''),
  module: join('art/places', entry.name, entry.isDirectory() ? 'index.ts' : ''),
}))

/** What takes longest begins first. */
export const jobs: Job[] = [
  { name: 'figures', module: 'art/figures/index.ts', bundle: 'res' },
  { name: 'sound', module: 'art/sound/index.ts', bundle: 'res' },
  { name: 'scenes', module: 'art/scenes/index.ts', bundle: 'res' },
  { name: 'interface', module: 'art/ui/atlases.ts', bundle: 'res' },
  { name: 'loading', module: 'art/scenes/loading.ts', bundle: 'resources' },
  ...places.map((place): Job => ({ ...place, bundle: 'res' })),
]

/** What a job drew last, and from what. */
interface Drawn {
  hash: string
  files: string[]
}

/** Its own for each run: a test may draw the same while a server does. */
const STUDIO = `studio-${process.pid}`

/** The painters share the cores already. With one arena each they need half the memory. */
const PAINTER = { ...process.env, VIPS_CONCURRENCY: '1', MALLOC_ARENA_MAX: '1' }

/** Draws what has changed, on all cores, into `out/res` and `out/resources`. The result is how many jobs ran. */
export async function drawAll(out: string) {
  const record = join(out, 'art.json')
  const before: Record<string, Drawn> = await readFile(record, 'utf8').then(JSON.parse, () => ({}))
  const hashes = new Map(
    jobs.map(({ name, module }) => [name, hashOf([...sourcesOf(module), 'package-lock.json'])]),
  )
  const waiting = jobs.filter(({ name }) => before[name]?.hash !== hashes.get(name))
  const count = waiting.length
  if (count) console.log('Drawing the art')
  const now: Record<string, Drawn> = {}
  for (const { name } of jobs) if (before[name]) now[name] = before[name]

  const draw = async (painter: ChildProcess) => {
    for (let job = waiting.shift(); job; job = waiting.shift()) {
      const studio = join(out, STUDIO, job.name)
      await rm(studio, { recursive: true, force: true })
      await mkdir(studio, { recursive: true })
      await ask(painter, [job.module, studio])
      const files = await moveFiles(studio, join(out, job.bundle))
      now[job.name] = { hash: hashes.get(job.name)!, files: files.map(file => join(job.bundle, file)) }
    }
    painter.disconnect()
  }
  // A gigabyte for each is plenty.
  const painters = Math.min(count, availableParallelism(), Math.ceil(totalmem() / 2 ** 30))
  await Promise.all(Array.from({ length: painters }, () => draw(fork('art/painter.ts', { env: PAINTER }))))
  await rm(join(out, STUDIO), { recursive: true, force: true })

  // What is no longer drawn would stay in the bundle for ever.
  const kept = new Set(Object.values(now).flatMap(({ files }) => files))
  const old = Object.values(before).flatMap(({ files }) => files)
  for (const file of old) if (!kept.has(file)) await rm(join(out, file), { force: true })
  await mkdir(dirname(record), { recursive: true })
  await writeFile(record, JSON.stringify(now))
  return count
}

/** Several jobs may deliver into the same new folder at once. The result is the files' paths below `from`. */
export async function moveFiles(from: string, to: string) {
  const found = await readdir(from, { recursive: true, withFileTypes: true })
  const files = found
    .filter(file => file.isFile())
    .map(file => relative(from, join(file.parentPath, file.name)))
  for (const file of files) {
    await mkdir(dirname(join(to, file)), { recursive: true })
    await rename(join(from, file), join(to, file))
  }
  return files
}

function ask(painter: ChildProcess, task: string[]) {
  painter.send(task)
  return new Promise<void>((done, fail) => {
    const end = () => fail(new Error(`${task[0]} ended`))
    painter.once('exit', end)
    painter.once('message', (fault: string) => {
      painter.off('exit', end)
      if (fault) fail(new Error(fault))
      else done()
    })
  })
}
