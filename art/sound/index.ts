import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { effects } from './effects.ts'
import { loopOf, mp3 } from './encode.ts'
import { music } from './music.ts'

/** Plays every sound of the game into files below `out`. */
export async function drawSounds(out: string) {
  const folder = join(out, 'audio')
  await mkdir(folder, { recursive: true })
  for (const [name, play] of Object.entries(effects))
    await writeFile(join(folder, `${name}.mp3`), await mp3(play(), 96))
  const loop = music()
  await writeFile(join(folder, '今天铲屎的不在家.mp3'), await mp3(loop, 64))
  await writeFile(join(folder, '今天铲屎的不在家.json'), JSON.stringify(loopOf(loop)))
}
