import { mkdir } from 'node:fs/promises'
import { writeSpriteSheet } from '../draw/atlas'
import { picture, raster } from '../draw/raster'
import { KIT } from '../ui/kit'
import { keyArt } from './keyArt'
import { writePicture } from './scene'
import { TITLE, title } from './title'

/** The pieces of the interface kit that the loading screen shows before "atlas-Kit" is there. */
const PIECES = [
  'bar-back',
  'bar-yellow',
  'btn-blue',
  'btn-green',
  'capsule',
  'window',
  'row',
  'close',
  'title',
]

const SCALE = 1.5

/** Everything that the loading screen shows: small, since nothing is seen before it has come. */
export async function draw(out: string) {
  const folder = `${out}/ui/Loading/texture`
  const atlasFolder = `${out}/ui/Loading`
  await mkdir(folder, { recursive: true })
  await Promise.all([
    writePicture(`${folder}/background@${SCALE}x.webp`, keyArt(), SCALE, 80),
    picture(await raster(title(), [0, 0, TITLE.width, TITLE.height], SCALE))
      .webp({ quality: 84, effort: 4 })
      .toFile(`${folder}/title@${SCALE}x.webp`),
    writeSpriteSheet(atlasFolder, 'atlas-Loading', Object.fromEntries(PIECES.map(name => [name, KIT[name]]))),
  ])
}
