import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { effects } from './effects'
import { mp3, timesOf } from './encode'
import { music } from './music'

/** Plays every sound of the game into files below `out`, each with its times beside it. */
export async function draw(out: string) {
  const folder = join(out, 'audio')
  await mkdir(folder, { recursive: true })
  for (const [name, play] of Object.entries({ ...effects, 今天铲屎的不在家: music })) {
    const track = play()
    await writeFile(join(folder, `${name}.mp3`), await mp3(track))
    await writeFile(join(folder, `${name}.json`), JSON.stringify(timesOf(track)))
  }
}
