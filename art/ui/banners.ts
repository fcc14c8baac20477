import type { Sprite } from '../draw/atlas'
import { dark, figure, INK, lite, newId, rrect, shape } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { fixed, halo } from './plates'

const [WIDTH, HEIGHT] = [680, 184]

type Prop = [symbol: string, x: number, y: number, size: number, turn?: number]

/** A small scene behind a mode of the challenge hub. Texts lie on its left side. */
function banner(sky: string, land: string, props: Prop[]): Sprite {
  const clip = newId()
  const blend = newId()
  const frame = rrect(6, 5, WIDTH - 12, HEIGHT - 14, 26)
  const hills =
    `<path d="M0,150C90,96,170,128,250,118C350,104,420,70,520,92C600,108,640,96,690,84V190H0Z" fill="${lite(land, 0.28)}"/>` +
    `<path d="M0,170C120,140,240,160,360,142C480,126,580,150,690,128V190H0Z" fill="${land}"/>`
  const cloud = (x: number, y: number, k: number) =>
    `<path transform="translate(${x} ${y}) scale(${k})" d="M-70,20A26,26 0 0 1 -52,-22A40,40 0 0 1 18,-38A32,32 0 0 1 62,-12A20,20 0 0 1 70,20Z" fill="#fff" opacity=".6"/>`
  const inside =
    `<linearGradient id="${blend}" x2="0" y2="1"><stop stop-color="${dark(sky, 0.12)}"/><stop offset="1" stop-color="${lite(sky, 0.62)}"/></linearGradient>` +
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#${blend})"/>${halo(520, 60, 190, '#fff6c4', 0.8)}${cloud(340, 44, 0.6)}${cloud(90, 58, 0.45)}${hills}` +
    props
      .map(([name, x, y, size, turn]) =>
        drawSymbol(name, { x, y, size, turn, color: lite(sky, 0.2), line: 4 }),
      )
      .join('') +
    `<path d="M0,0H${WIDTH}V12H0Z" fill="#fff" opacity=".3"/>`
  return fixed(
    WIDTH,
    HEIGHT,
    figure(shape(frame, dark(land, 0.3), { shade: 0, light: 0, line: 0 }), 5) +
      `<path d="${rrect(6, 5, WIDTH - 12, HEIGHT - 8, 26)}" fill="none" stroke="${INK}" stroke-width="0"/>` +
      `<clipPath id="${clip}"><path d="${frame}"/></clipPath><g clip-path="url(#${clip})">${inside}</g>` +
      `<path d="${rrect(9, 8, WIDTH - 18, HEIGHT - 20, 23)}" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="4"/>`,
  )
}

/** One for each mode of the challenge hub. */
export const MODE_BANNERS: Record<string, Sprite> = {
  /** Endless tower. */
  motian010: banner('#6fa8f0', '#7fc950', [
    ['fe:office-building', 430, 110, 84],
    ['fe:tokyo-tower', 540, 88, 158],
    ['fe:derelict-house', 632, 124, 72],
  ]),
  /** Local arena. */
  motian010C: banner('#f2a65a', '#d9a25a', [
    ['fe:stadium', 560, 100, 150],
    ['fe:crossed-swords', 440, 112, 92],
    ['fe:triangular-flag', 642, 104, 58],
  ]),
  /** World boss. */
  motian010B: banner('#b06ad8', '#6a5aa8', [
    ['fe:volcano', 446, 100, 116],
    ['head:hulk', 560, 92, 132],
    ['fe:skull', 642, 136, 46],
  ]),
  /** Exploration map. */
  motian010E: banner('#58c8e8', '#8fd058', [
    ['fe:evergreen-tree', 420, 96, 92],
    ['fe:camping', 540, 100, 130],
    ['fe:compass', 634, 122, 66],
  ]),
  /** Resource dungeons. */
  motian010F: banner('#5fc9a0', '#b98a58', [
    ['fe:oil-drum', 434, 122, 66],
    ['gi:gold-mine', 536, 92, 132],
    ['fe:pick', 632, 112, 76],
  ]),
  /** Arena across servers. */
  motian010H: banner('#f0708a', '#c06aa0', [
    ['fe:globe-showing-europe-africa', 436, 108, 92],
    ['fe:trophy', 550, 92, 136],
    ['fe:crown', 640, 122, 62],
  ]),
}
