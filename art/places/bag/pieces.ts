/*
 * Draws the frames of the rucksack's atlas, all of them at import, when `SHUT` and `RUCKSACK` call
 * the functions above. Open pockets, buttoned ones and the glow share `W` and `H`, so one can take
 * the place of another. Most depth comes from stacked boxes, where each smaller box leaves an edge
 * of the one below. Seams come from `stitches` in `inside.ts`, which has to be loaded first.
 */
import type { Sprite } from '../../draw/atlas'
import { glint, line } from '../../draw/details'
import { dark, figure, INK, lite, oval, pole, rrect, shape, star } from '../../draw/draw'
import { blend, box, fixed, nine } from '../../ui/plates'
import { stitches } from './inside'

/** What is sewn into the rucksack: pockets, name tapes, patches; and the moth of an empty one. */

const [W, H] = [168, 174]

/** A pocket of dark cloth, edged with canvas. */
function pocket(): Sprite {
  // Each `blend` gives a definition and a fill. Both definitions must go into the drawing along
  // with the fills.
  const { def, fill } = blend('#3a1848', '#5c2a62')
  const edge = blend('#ff7a5c', '#d23c44')
  // The cloth begins 5 below the inner ink box but only 3 from its sides and bottom. The thicker
  // dark line on top makes the pocket look deep. The shadow ends at 174, 4 below the outline.
  return fixed(
    W,
    H,
    def +
      edge.def +
      box(0, 6, W, H - 6, 24, '#2a0a30', 'opacity=".4"') +
      box(0, 0, W, H - 4, 24, INK) +
      box(4, 4, W - 8, H - 12, 20, edge.fill) +
      stitches(rrect(9, 9, W - 18, H - 22, 16), '#ffe2b8', 2.4) +
      box(14, 14, W - 28, H - 32, 13, INK) +
      box(17, 19, W - 34, H - 40, 10, fill),
  )
}

/** A woven tape with a name on it. */
const tape = () =>
  nine(
    80,
    52,
    [16, 20, 16, 20],
    box(0, 4, 80, 48, 9, '#2a0a30', 'opacity=".45"') +
      box(0, 0, 80, 49, 9, INK) +
      box(3.5, 3.5, 73, 42, 6, '#e9cfa0') +
      box(3.5, 3.5, 73, 38, 6, '#fff8e6'),
  )

/** A patch that chooses what is shown. */
const patch = (color: string, on: boolean) => {
  const { def, fill } = blend(lite(color, 0.3), color)
  // The dark copy is 87 high and the bright one 81, which leaves a lip of 6 at the bottom. `on`
  // changes nothing but the seam; the colour comes from the caller.
  return nine(
    100,
    100,
    26,
    def +
      box(0, 6, 100, 94, 22, '#2a0a30', 'opacity=".4"') +
      box(0, 0, 100, 96, 22, INK) +
      box(4.5, 4.5, 91, 87, 18, dark(color, 0.28)) +
      box(4.5, 4.5, 91, 81, 18, fill) +
      stitches(rrect(11, 11, 78, 69, 12), on ? '#fffbe0' : '#ffffff88', 2.6),
  )
}

/** Lives on wool and lint. */
function moth(): Sprite {
  // `way` is -1 or 1 and mirrors each x around 100, the middle of the frame: `100 + 90 * way`
  // gives 10 or 190. The result is a pair, upper and lower wing, which `figure` takes as a nested
  // list.
  const wing = (way: number) => [
    shape(
      `M${100 + 8 * way},92C${100 + 20 * way},30,${100 + 92 * way},12,${100 + 90 * way},56C${100 + 90 * way},92,${100 + 50 * way},112,${100 + 8 * way},104Z`,
      '#f3d9a4',
      {
        shade: 9,
        light: 4,
        in: `<circle cx="${100 + 58 * way}" cy="58" r="15" fill="#c98a5a"/><circle cx="${100 + 58 * way}" cy="58" r="7" fill="#fff4dc"/>`,
      },
    ),
    shape(
      `M${100 + 8 * way},104C${100 + 50 * way},100,${100 + 76 * way},118,${100 + 60 * way},142C${100 + 44 * way},160,${100 + 14 * way},140,${100 + 8 * way},118Z`,
      '#e2b67c',
      { shade: 7, light: 3 },
    ),
  ]
  const eye = (x: number) =>
    `<circle cx="${x}" cy="76" r="12" fill="#fff" stroke="${INK}" stroke-width="3.500"/><circle cx="${x + 1}" cy="79" r="5.500" fill="${INK}"/>`
  // Wings are listed first and the head last, so that the body parts lie over the roots of the
  // wings. Eyes and mouth follow outside `figure` and cover the head.
  return fixed(
    200,
    170,
    figure(
      [
        wing(-1),
        wing(1),
        pole('M92,60Q86,36,70,32', '#8a5a5a', 5),
        pole('M108,60Q114,36,130,32', '#8a5a5a', 5),
        shape(oval(100, 116, 15, 34), '#b98a6a', {
          shade: 8,
          in: line('M80,112H120M80,126H120', '#8a5a4a', 5),
        }),
        shape(oval(100, 80, 26, 24), '#d8a880', { shade: 6, light: 4 }),
      ],
      4.5,
    ) +
      eye(90) +
      eye(111) +
      line('M93,96Q100,92,107,96', INK, 3.5),
  )
}

/** Somebody looks out of a pocket that holds nothing else. */
const eyes = () =>
  fixed(
    110,
    60,
    [30, 80]
      .map(
        x =>
          `<ellipse cx="${x}" cy="30" rx="20" ry="24" fill="#ffe95a"/><ellipse cx="${x}" cy="24" rx="15" ry="14" fill="#fff8b0" opacity=".7"/><ellipse cx="${x + 3}" cy="33" rx="8" ry="13" fill="#2a1038"/><circle cx="${x + 6}" cy="26" r="3.500" fill="#fff"/>`,
      )
      .join(''),
  )

/** A pocket with nothing in it is buttoned up; each is cut from what was at hand. */
function shut(color: string, print: string): Sprite {
  // Cloth and flap get the same `print` in the same coordinates, so the pattern runs on from one
  // to the other.
  const cloth = shape(rrect(5, 5, W - 10, H - 14, 22), color, { shade: 10, light: 4, line: 0, in: print })
  // The upper corners have the radius of the cloth, 22, so the flap covers it flush. Its tip hangs
  // at x = 84, y = 88.
  const flap = shape(
    `M5,27A22,22 0 0 1 27,5H${W - 27}A22,22 0 0 1 ${W - 5},27V56L${W / 2},88L5,56Z`,
    lite(color, 0.12),
    {
      shade: 7,
      light: 4,
      in: print,
    },
  )
  // The order is that of the real thing: cloth, its seam, the shadow of the flap, the flap, its
  // seam, the button. The side seams can start at 64 because the flap's sides end at 56. The
  // shadow reaches down to 102 in the middle, 14 below the tip.
  return fixed(
    W,
    H,
    box(0, 6, W, H - 6, 24, '#2a0a30', 'opacity=".35"') +
      figure([cloth], 4.5, '#4a1a4c') +
      stitches(
        `M14,64V${H - 34}Q14,${H - 19},30,${H - 19}H${W - 30}Q${W - 14},${H - 19},${W - 14},${H - 34}V64`,
        '#ffd9b8',
        2.4,
      ) +
      `<path d="M5,60L${W / 2},92L${W - 5},60V70L${W / 2},102L5,70Z" fill="#2a0a30" opacity=".28"/>` +
      figure([flap], 3, '#4a1a4c') +
      stitches(`M14,50L${W / 2},77L${W - 14},50`, '#ffd9b8', 2.4) +
      figure([shape(oval(W / 2, 62, 11, 11), '#ffc84a', { shade: 4, light: 3 })], 3) +
      `<g fill="#8a5a2a"><circle cx="${W / 2 - 3.5}" cy="62" r="2.200"/><circle cx="${W / 2 + 3.5}" cy="62" r="2.200"/></g>`,
  )
}

/**
 * Eight rows of eight, every other row moved by half a step. With a step of 28, number 9 is in row
 * 1, column 1, at x = 28 + 14 = 42 and y = 28. The last row lies at seven steps, 196 here; a much
 * smaller step would no longer reach the bottom of a pocket 174 high.
 */
const everywhere = (draw: (x: number, y: number) => string, step: number) =>
  Array.from({ length: 64 }, (_, i) =>
    draw((i % 8) * step + (Math.floor(i / 8) % 2) * (step / 2), Math.floor(i / 8) * step),
  ).join('')

/**
 * Must stay below `everywhere`, which is a constant and is called while this object is built. The
 * five stripes of the second pocket run from 20 to 148, evenly around its middle at 84.
 */
const SHUT = {
  'shut-0': shut(
    '#a8406a',
    everywhere((x, y) => `<circle cx="${x}" cy="${y}" r="6" fill="#e07a8a" opacity=".55"/>`, 28),
  ),
  'shut-1': shut(
    '#6a4a9c',
    line('M20,-10V190M52,-10V190M84,-10V190M116,-10V190M148,-10V190', '#9a78cc', 9, 0.45),
  ),
  'shut-2': shut(
    '#b85a50',
    everywhere((x, y) => `<path d="${star(x, y, 5, 9, 4)}" fill="#ffc07a" opacity=".5"/>`, 34),
  ),
}

/** Hangs from the zip. */
const pull = () =>
  fixed(
    70,
    130,
    figure(
      [
        pole('M35,8V40', '#ffd24a', 9),
        shape(rrect(14, 36, 42, 84, 18), '#3fbfb5', {
          shade: 9,
          light: 5,
          in: line('M24,64H46M24,78H46M24,92H46', '#1f7f85', 6),
        }),
      ],
      4.5,
    ) + glint(24, 52, 4, 7),
  )

/** Lies behind what can be used now. */
const glow = () =>
  fixed(
    W + 20,
    H + 20,
    box(0, 0, W + 20, H + 16, 33, '#ffd93a', 'opacity=".35"') +
      box(5, 5, W + 10, H + 6, 28, '#ffe14a', 'opacity=".9"'),
  )

/**
 * `glow` is 20 larger than a pocket in both directions, so it has to be placed 10 further left and
 * up to show evenly at the sides.
 */
export const RUCKSACK: Record<string, Sprite> = {
  pocket: pocket(),
  tape: tape(),
  'patch-on': patch('#ffb92e', true),
  'patch-off': patch('#7a4a9a', false),
  moth: moth(),
  eyes: eyes(),
  ...SHUT,
  pull: pull(),
  glow: glow(),
}
