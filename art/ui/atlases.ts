/*
 * Gathers the drawings of the interface by atlas and frame name and writes each atlas as a sprite
 * sheet. `atlases` merges ready frames with icons drawn from recipes and with portraits that have
 * to be awaited; `draw` then picks a scale for each atlas by its name. The map tiles bypass that
 * table and go to a folder of their own at scale 1.
 */
import { mkdir } from 'node:fs/promises'
import { type Sprite, writeSpriteSheet } from '../draw/atlas'
import { drawIcon, ICON_SIZE } from '../icons/icon'
import type { Icon } from '../icons/recipes'
import { STOCK } from '../icons/stock'
import { FIRST } from './first'
import { FRAMES } from './frames'
import { KIT } from './kit'
import { TILES } from './map'
import { PHOTO } from './photo'
import { FONT_FRAMES } from './pictureFonts'
import { fixed } from './plates'
import { bossHeads, heads, vehicleParts } from './portraits'

type Frames = Record<string, Sprite>

const icons = (recipes: Record<string, Icon>): Frames =>
  Object.fromEntries(
    Object.entries(recipes).map(([name, icon]) => [name, fixed(ICON_SIZE, ICON_SIZE, drawIcon(icon))]),
  )

/** All pictures of the interface: atlas, frame, drawing. */
export async function atlases(): Promise<Record<string, Frames>> {
  // Later keys win. The Icons and Car entries replace those of FRAMES as a whole, so each spreads
  // its FRAMES set again to keep it; on equal frame names the stock icon or vehicle part wins.
  return {
    ...FRAMES,
    'atlas-Kit': KIT,
    'atlas-Photo': PHOTO,
    'atlas-Fonts': FONT_FRAMES,
    'atlas-Icons': { ...FRAMES['atlas-Icons'], ...icons(STOCK['atlas-Icons']) },
    'atlas-Weapon': icons(STOCK['atlas-Weapon']),
    'atlas-Gem': icons(STOCK['atlas-Gem']),
    'atlas-Holy': icons(STOCK['atlas-Holy']),
    'atlas-Car': { ...FRAMES['atlas-Car'], ...(await vehicleParts()) },
    'atlas-HeadIcon': await heads(),
    'atlas-WorldBoss': await bossHeads(),
  }
}

/** Pixels for each unit of the 720 wide screen. Icons are mostly shown smaller than they are drawn. */
const SCALES: Record<string, number> = {
  'atlas-Kit': 2,
  'atlas-Photo': 1.5,
  'atlas-Fonts': 2,
  // In the museum they stand large.
  'atlas-Holy': 8 / 3,
}
/**
 * For atlases without an entry in SCALES: 720 units become 960 pixels.
 */
const ICON_SCALE = 4 / 3
const QUALITY = 84

/**
 * Both folders are made before the sheets are written side by side. One failing sheet rejects the
 * whole call but doesn't stop the others.
 */
export async function draw(out: string) {
  const folder = `${out}/ui/atlas`
  await mkdir(folder, { recursive: true })
  await mkdir(`${out}/map`, { recursive: true })
  const all = await atlases()
  await Promise.all([
    ...Object.entries(all).map(([name, sprites]) =>
      writeSpriteSheet(folder, name, sprites, {
        scale: SCALES[name] ?? ICON_SCALE,
        quality: QUALITY,
        first: FIRST[name],
      }),
    ),
    writeSpriteSheet(`${out}/map`, 'tiles', TILES, { scale: 1, quality: QUALITY }),
  ])
}
