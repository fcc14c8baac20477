import { mkdirSync, writeFileSync } from 'node:fs'
import { catalogue } from './catalogue'
import { skeletonFiles } from './models'
import { writeSkeleton } from './skeletonFile'

/** Draws all skeletons into `out` and lists in `figures.json` what each figure is made of. */
export async function draw(out: string): Promise<void> {
  for (const folder of ['spine', 'model']) mkdirSync(`${out}/${folder}`, { recursive: true })
  writeFileSync(`${out}/figures.json`, JSON.stringify(catalogue()))
  await Promise.all(Object.entries(skeletonFiles()).map(([path, file]) => writeSkeleton(out, path, file)))
}
