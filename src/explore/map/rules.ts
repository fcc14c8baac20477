import { ConfigUtil } from '@/config/config'

/** Tiles of a map: nine across. */
export const WIDTH = 9

/** Where there is land; everything else stays below the clouds for ever. */
const LAND: Record<string, string[]> = {
  map001: [
    '.........',
    '.........',
    '.........',
    '.....x...',
    '.xx.xxx..',
    'xxxxxxxx.',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxxx',
    'xxxxxxxx.',
    '.xxxxxxxx',
    '..xxxxxxx',
    '...xxxx..',
    '....xx...',
  ],
}

export const rowsOf = (map: string) => LAND[map] ?? []

export const isLand = (map: string, tile: number) =>
  rowsOf(map)[Math.floor(tile / WIDTH)]?.[tile % WIDTH] === 'x'

/** Land beside a tile. */
export function besides(map: string, tile: number) {
  const column = tile % WIDTH
  const sides = [
    tile - WIDTH,
    tile + WIDTH,
    ...(column ? [tile - 1] : []),
    ...(column < WIDTH - 1 ? [tile + 1] : []),
  ]
  return sides.filter(side => side >= 0 && isLand(map, side))
}

const REVIVALS = 9000613

/** Price of the next revival, none when there is none left. */
export function revivalPrice(used: number): number | undefined {
  return ConfigUtil.get_discrete_data_to_numbers(REVIVALS)[used]
}

export const mostRevivals = () => ConfigUtil.get_discrete_data_to_numbers(REVIVALS).length
