/*
 * Writes the battle scenes and the screen backdrops into two folders below `out`, which are made
 * first because the pictures are then written side by side.
 */
import { mkdir } from 'node:fs/promises'
import { BACKDROPS } from './backdrops'
import { desert } from './desert'
import { harbour } from './harbour'
import { writePicture, writeScene } from './scene'
import { snow } from './snow'
import { street } from './street'

/** Battle backgrounds by the name that stages give. */
const SCENES = { c_beijing001: street, c_beijing002: desert, c_beijing003: harbour, c_beijing004: snow }

export async function draw(out: string) {
  const battle = `${out}/ui/Battle/texture`
  const screens = `${out}/ui/Public/texture`
  await mkdir(battle, { recursive: true })
  await mkdir(screens, { recursive: true })
  // One failed picture rejects the whole call. The inner `draw` is the backdrop's own function and
  // hides the exported one.
  await Promise.all([
    ...Object.entries(SCENES).map(([name, scene]) => writeScene(`${battle}/${name}`, scene())),
    ...Object.entries(BACKDROPS).map(([name, draw]) => writePicture(`${screens}/${name}.webp`, draw())),
  ])
}
