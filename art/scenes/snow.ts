/*
 * Draws the snow scene as five SVG strings, one for each layer that `Scene` asks for. Small
 * builders make a tree, a cabin, a lift or a string of bulbs around their own foot or ends, and
 * `snow` places them, wraps what may cross the edge and hazes what is far or beside the road. One
 * random stream runs through flakes, far firs, near firs and the ground in that order, so an added
 * or moved draw changes whatever comes after it.
 */
import { line } from '../draw/details'
import { dark, figure, mix, oval, pole, randoms, rrect, shape } from '../draw/draw'
import { halo } from '../ui/plates'
import type { Scene } from './scene'
import {
  cloud,
  gradient,
  haze,
  hills,
  lamp,
  mountain,
  PROPS_HAZE,
  props,
  SCENE_WIDTH,
  SNOW,
  stars,
  wrap,
} from './scenery'

const INK = '#4a4a86'

/** A fir in three tiers with snow on them. */
function fir(x: number, y: number, scale: number, color = '#3f9a8a'): string {
  // Measures are from the foot of the tree, with up negative. Tier (-92, 58, 70) has its tip at
  // -92 and its corners at 58 to both sides on -22; the hem sags to -15 in the middle, half way to
  // its control point.
  const tier = (top: number, half: number, height: number) =>
    shape(`M0,${top}L${half},${top + height}Q0,${top + height + 14},${-half},${top + height}Z`, color, {
      shade: 9,
      light: 0,
      in: `<path d="M0,${top - 4}L${half * 0.62},${top + height * 0.6}L${half * 0.25},${top + height * 0.46}L0,${top + height * 0.66}L${-half * 0.28},${top + height * 0.46}L${-half * 0.62},${top + height * 0.6}Z" fill="${SNOW}"/>`,
    })
  const trunk = shape(rrect(-9, -30, 18, 32, 4), '#a0704a', { shade: 3 })
  // The tiers are listed from the bottom up, as they overlap: the second reaches down to -74, over
  // the first one's tip at -92, and the third to -122, over the tip at -136.
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure([trunk, tier(-92, 58, 70), tier(-136, 46, 62), tier(-172, 33, 50)], 4, '#2f4a6a')}</g>`
}

/** A log cabin with warm windows and a thick white roof. */
function cabin(x: number, y: number, scale: number, color: string): string {
  const logs = Array.from({ length: 6 }, (_, i) => `M-80,${-92 + i * 17}H80`).join('')
  const glass = (at: number) =>
    `<rect x="${at}" y="-70" width="34" height="32" rx="5" fill="#ffe27a" stroke="${dark(color, 0.6)}" stroke-width="4"/><path d="M${at + 17},-70v32M${at},-54h34" stroke="${dark(color, 0.6)}" stroke-width="3"/>`
  // The logs come first, so that the windows and the door cover the lines that run behind them.
  const wall = shape(rrect(-76, -100, 152, 102, 5), color, {
    shade: 8,
    in: `${line(logs, dark(color, 0.3), 3)}${glass(-60)}${glass(26)}<rect x="-16" y="-60" width="32" height="62" rx="6" fill="${dark(color, 0.35)}" stroke="${dark(color, 0.6)}" stroke-width="4"/>`,
  })
  const chimney = shape(rrect(30, -180, 24, 60, 4), '#b08a9a', { shade: 4 })
  const roof = shape(
    'M-104,-88L-8,-172Q0,-178,8,-172L104,-88Q108,-74,94,-78Q82,-66,70,-78Q54,-64,40,-78Q22,-66,4,-78Q-16,-64,-34,-78Q-52,-66,-68,-78Q-84,-66,-94,-78Q-108,-74,-104,-88Z',
    SNOW,
    { shade: 10, light: 0 },
  )
  // The chimney ends at -120, below the slope of the roof, and has to come before it to seem to
  // stand behind. The glows are laid over the finished figure; their centres at -43 and 43 are the
  // middles of the panes, which start at -60 and 26 and are 34 wide.
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure([chimney, wall, roof], 4, INK)}${halo(-43, -54, 44, '#ffe27a', 0.5)}${halo(43, -54, 44, '#ffe27a', 0.5)}</g>`
}

/** Curtains of northern light. */
const aurora = (d: string, color: string) =>
  [90, 56, 26]
    .map(
      (w, i) =>
        `<path d="${d}" fill="none" stroke="${color}" stroke-width="${w}" opacity="${0.12 + i * 0.08}" stroke-linecap="round"/>`,
    )
    .join('')

/** Coloured bulbs on a wire. */
function lights(from: number, to: number, y: number, sag: number): string {
  const colors = ['#ff6a5a', '#ffd84a', '#6fe08a', '#6ac8ff']
  const count = Math.round((to - from) / 42)
  const bulbs = Array.from({ length: count - 1 }, (_, i) => {
    const part = (i + 1) / count
    // The bulbs hang on the same curve as the wire in the return line, so the two must change
    // together. The extra 9 lowers the middle of a bulb by nearly its half height of 9.5, which
    // leaves its top at the wire.
    const [x, top] = [from + (to - from) * part, y + 4 * sag * part * (1 - part) + 9]
    const color = colors[i % colors.length]
    return `${halo(x, top, 22, color, 0.55)}<ellipse cx="${x}" cy="${top}" rx="7" ry="9.5" fill="${mix(color, '#ffffff', 0.25)}" stroke="${INK}" stroke-width="2.5"/>`
  })
  return line(`M${from},${y}Q${(from + to) / 2},${y + sag * 2},${to},${y}`, INK, 3) + bulbs.join('')
}

function ski(x: number, y: number): string {
  const lift = [
    pole('M0,0V-190', '#7a86b8', 12),
    pole('M-40,-186H40', '#7a86b8', 9),
    shape(oval(0, -2, 22, 7), SNOW, { shade: 2 }),
  ]
  return `<g transform="translate(${x} ${y})">${figure(lift, 3.5, INK)}</g>`
}

/** A trodden road through deep snow, with a frozen pond in front. */
function ground(random: () => number): string {
  const bumps = Array.from({ length: 46 }, () => {
    const [x, y, w] = [random() * 1350 + 20, 610 + random() * 650, 30 + random() * 70]
    return line(`M${x},${y}q${w / 2},-11,${w},0`, '#b9c8ee', 5, 0.6)
  })
  const steps = Array.from({ length: 30 }, (_, i) => {
    // Odd steps lie 16 lower than even ones, like left and right feet, on a path that sways by 22.
    // Step 1 is at x 58, y 880 + 14.2 + 16 = 910.2. The prints reach from x 1 to 1411, so none
    // needs a copy.
    const [x, y] = [i * 48 + 10, 880 + Math.sin(i * 0.7) * 22 + (i % 2) * 16]
    return `<ellipse cx="${x}" cy="${y}" rx="9" ry="4.5" fill="#a9b9e4" opacity=".8"/>`
  })
  // `T` mirrors the control point, so the track rises in the first half and dips in the second. It
  // ends at the height and slope it started with, and so joins itself when the layer repeats.
  const track = (y: number) => line(`M0,${y}Q360,${y - 16},720,${y}T1440,${y}`, '#b4c3ea', 13, 0.6)
  const pond = (x: number, y: number, w: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${w * 0.24}" fill="#8fb4e4"/><ellipse cx="${x}" cy="${y - 4}" rx="${w * 0.96}" ry="${w * 0.22}" fill="#bfe4fa"/>` +
    line(`M${x - w * 0.5},${y}l${w * 0.3},-8M${x - w * 0.1},${y + 8}l${w * 0.4},-12`, '#fff', 5, 0.9)
  // Later pieces lie on top: the penguin at y 1144 must follow the pond around y 1150 to stand on
  // its ice. Nothing is painted above 584, though the layer's strip starts at 550, so the layers
  // behind show there.
  return (
    gradient(584, 1290, '#e2ebff', '#d3def8', '#c3d0f2', '#aebfe8') +
    track(772) +
    track(812) +
    bumps.join('') +
    steps.join('') +
    wrap(
      pond(350, 1120, 190) +
        pond(1090, 1150, 230) +
        props(
          ['rock', 120, 1030, 54],
          ['rock', 760, 1040, 64],
          ['penguin', 1060, 1144, 74],
          ['feather', 560, 730, 30],
        ),
    )
  )
}

/** A ski village at dusk under northern lights. */
export function snow(): Scene {
  const random = randoms(51)
  const air = '#b9b4ea'
  // Gives each fir a cell of its own and moves it by up to 0.7 of the cell, which keeps the row
  // uneven without large gaps. With 12 firs a cell is 120 wide and the last tree stands before
  // 1404, near enough to the edge for its branches to cross, so the row has to be wrapped.
  const firs = (y: number, count: number, scale: number, color: string) =>
    Array.from({ length: count }, (_, i) =>
      fir(
        ((i + random() * 0.7) * SCENE_WIDTH) / count,
        y + random() * 6,
        scale * (0.8 + random() * 0.4),
        color,
      ),
    ).join('')
  // Flakes keep to 720 across because the sky is one screen wide and does not scroll. They are
  // made before the layers and take the first 240 numbers of the stream, four for each flake.
  const flakes = Array.from(
    { length: 60 },
    () =>
      `<circle cx="${(random() * 720).toFixed()}" cy="${(random() * 560).toFixed()}" r="${(1.5 + random() * 3).toFixed(1)}" fill="#fff" opacity="${(0.4 + random() * 0.5).toFixed(2)}"/>`,
  )
  // The sky is not wrapped, as it stands still. In `far` and `mid` the hills come last, to cover
  // the feet of what stands behind them, and stay outside `wrap` because they already repeat. In
  // `near` the second string of bulbs runs to 1470, which is the lamp at 30 one width further on,
  // so the wire goes on over the seam.
  return {
    sky:
      gradient(0, 650, '#4a5ab8', '#8a7fd8', '#e6a4d0', '#ffd9c8') +
      aurora('M-40,190C120,60,260,260,420,140S640,90,780,170', '#7dffc8') +
      aurora('M-40,110C140,20,330,150,500,60S700,40,780,70', '#8ad8ff') +
      stars([
        [90, 60, 12],
        [250, 40, 8],
        [340, 110, 7],
        [610, 36, 12],
        [690, 130, 8],
        [470, 200, 7],
        [40, 230, 8],
        [560, 250, 6],
      ]) +
      halo(590, 130, 90, '#fffbe0', 0.7) +
      '<circle cx="590" cy="130" r="36" fill="#fffbe6"/><circle cx="602" cy="120" r="7" fill="#efe6c8"/><circle cx="580" cy="142" r="5" fill="#efe6c8"/>' +
      cloud(150, 330, 0.8, 0.5, '#d8c8f0') +
      cloud(480, 380, 0.6, 0.45, '#d8c8f0') +
      flakes.join(''),
    far:
      wrap(
        [
          mountain(180, 580, 480, 300, '#a49ae0'),
          mountain(620, 580, 420, 230, '#b4a8e6'),
          mountain(1010, 580, 520, 330, '#a49ae0'),
          mountain(1340, 580, 380, 220, '#b4a8e6'),
        ].join(''),
      ) +
      haze(wrap(firs(574, 26, 0.42, '#5a8ab8')), air, 0.5) +
      hills(572, 6, '#d4d4f6', 1.5),
    mid:
      wrap(firs(590, 12, 0.86, '#4a9a9a')) +
      wrap(
        [
          cabin(190, 590, 1.25, '#d08a5a'),
          cabin(560, 592, 1.05, '#c8746a'),
          cabin(960, 590, 1.35, '#b98a6a'),
          cabin(1290, 592, 1.05, '#d0a05a'),
        ].join(''),
      ) +
      hills(592, 5, '#e2ebff', 0.6),
    ground: ground(random),
    near: haze(
      wrap(
        lamp(30, 640, '#5f6aa8', '#ffe27a') +
          halo(86, 420, 70, '#ffe27a', 0.55) +
          lamp(742, 640, '#5f6aa8', '#ffe27a') +
          halo(798, 420, 70, '#ffe27a', 0.55) +
          lights(84, 740, 412, 34) +
          lights(796, 1470, 412, 34) +
          ski(1180, 650) +
          fir(430, 654, 0.72) +
          fir(1100, 654, 0.8) +
          props(
            ['snowman', 230, 656, 110],
            ['sled', 330, 654, 74],
            ['wrapped-gift', 520, 654, 58],
            ['wood', 590, 654, 60],
            ['skis', 664, 654, 84],
            ['snowman-without-snow', 900, 656, 96],
            ['christmas-tree', 1000, 656, 116],
            ['ice', 1270, 654, 60],
            ['seal', 1360, 656, 96],
          ),
      ),
      air,
      PROPS_HAZE,
    ),
  }
}
