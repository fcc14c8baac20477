/*
 * Builds the street picture and the atlas frames for a float, its onlookers and what lies on the
 * road afterwards. The street is handed over as a function, while the frames are drawn once as the
 * module loads, so constants they read must stand above them. The float is split into frames that
 * lie on each other, which lets white and grey parts be tinted while lamps and rail keep their
 * colours. Scattered paper depends on number generators, where the order of the draws decides
 * where a scrap lands.
 */
import { glint, hazard, line } from '../draw/details'
import { dark, figure, INK, oval, pole, randoms, rrect, type Shapes, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { house, skyline } from '../scenes/houses'
import { bunting, cloud, gradient, haze, sun } from '../scenes/scenery'
import { fixed } from '../ui/plates'

/** A parade: every event comes by on a float of its own. What is white here takes the colour of the float. */

const PAPER = ['#ff6a5a', '#ffce3a', '#6ccb45', '#3fa6f5', '#d98cff', '#ffffff']

const STREET = { width: 720, height: 860 }
/** Where the road begins. */
const KERB = 640

/** Scraps of paper in an area. */
function confetti(random: () => number, count: number, x: number, y: number, w: number, h: number): string {
  // Five numbers are drawn for a scrap: x, y, width, height and turn. The colour is not drawn but
  // goes round PAPER by index, so scrap 6 has the colour of scrap 0 again.
  return Array.from({ length: count }, (_, i) => {
    const [px, py] = [x + random() * w, y + random() * h]
    // It turns about its own corner, not its middle, so a scrap can stick out of the area by its
    // diagonal, up to about 21.
    return `<rect x="${px}" y="${py}" width="${7 + random() * 6}" height="${10 + random() * 7}" rx="2" transform="rotate(${random() * 180} ${px} ${py})" fill="${PAPER[i % PAPER.length]}"/>`
  }).join('')
}

function street(): string {
  // Skyline, houses and both scatters of paper are handed this one generator, so a change in how
  // much one of them draws moves whatever follows. The first scatter alone takes 34 x 5 = 170
  // numbers before the second begins.
  const random = randoms(12)
  const houses: [x: number, w: number, h: number, color: string, awning: string, sign?: string][] = [
    [70, 190, 300, '#f5b86a', '#f25a48'],
    [262, 180, 370, '#f0909a', '#5fcdbb', 'teddy-bear'],
    [450, 184, 320, '#8fd0b0', '#ff9a2e', 'hot-beverage'],
    [644, 190, 392, '#c6a0e8', '#3fa6f5'],
  ]
  // Painted from back to front. The pale strip starts at KERB - 12 and must follow the houses,
  // whose base at KERB - 6 it covers; the paper comes last so that it flies in front of
  // everything.
  return (
    gradient(0, KERB, '#3fb4f0', '#8edcfa', '#fdf3cf') +
    sun(360, 300, 330, '#fff3b8', 0.8) +
    cloud(110, 150, 1) +
    cloud(610, 110, 1.15) +
    cloud(390, 60, 0.6, 0.8) +
    haze(skyline(KERB - 40, '#9ccbe6', random, 300, 19), '#c8eaf8', 0.3) +
    haze(
      houses
        .map(([x, w, h, color, awning, sign]) => house(x, KERB - 6, w, h, color, random, { sign, awning }))
        .join(''),
      '#cdebf8',
      0.52,
    ) +
    bunting(-20, 380, 190, 46, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']) +
    bunting(380, 740, 190, 46, ['#f2709a', '#ffce3a', '#2fb3b5', '#ff9a2e']) +
    `<rect y="${KERB - 12}" width="720" height="14" fill="#f4e6cf"/><rect y="${KERB}" width="720" height="${STREET.height - KERB}" fill="#8d86b4"/>` +
    line(`M0,${KERB}H720`, '#6d6796', 6) +
    line(
      `M20,${KERB + 78}h110M210,${KERB + 78}h110M400,${KERB + 78}h110M590,${KERB + 78}h110`,
      '#fff2cf',
      10,
      0.8,
    ) +
    confetti(random, 34, 0, 60, 720, 440) +
    confetti(random, 40, 0, KERB + 8, 720, 110)
  )
}

// ---- a float

const WHITE = '#ffffff'
const GREY = '#c9c0d8'

/**
 * Shared by the fan and its lamps, whose frames must have the same size to fit on each other. The
 * reaches inside both functions are plain numbers and don't follow a change made here.
 */
const FAN = { width: 600, height: 300 }

/** Spread like the tail of a peacock, behind whoever rides. */
function fan(): string {
  const [x, y, count] = [FAN.width / 2, FAN.height - 6, 9]
  // A point on an ellipse round the hub: step 0 is far left, step 9 far right, and a half step is
  // the middle of a feather. The sine is subtracted because y grows downwards.
  const at = (step: number, reach: number) => {
    const angle = Math.PI * (1 - step / count)
    return `${(x + Math.cos(angle) * 274 * reach).toFixed(1)},${(y - Math.sin(angle) * 258 * reach).toFixed(1)}`
  }
  // The control point lies at 1.17 of the reach to round the tip, but the curve goes only half way
  // towards it. For the middle feather the ends are at y 39.9 and the control point at -7.9, so
  // the tip stays in the frame at about y 16. With nine feathers both outer ones are white.
  const feathers = Array.from({ length: count }, (_, i) =>
    shape(`M${x},${y}L${at(i, 1)}Q${at(i + 0.5, 1.17)},${at(i + 1, 1)}Z`, i % 2 ? GREY : WHITE, {
      shade: 0,
      light: 5,
      line: 3,
    }),
  )
  return figure(feathers, 5)
}

/** The lamps on it keep their own light. */
function lamps(): string {
  // Hub and count must match those in `fan`. Lamp i then sits at step i + 0.5, in the middle of
  // feather i, and its slightly shorter reach of 268 by 252 keeps it on the cloth of the feather.
  const [x, y, count] = [FAN.width / 2, FAN.height - 6, 9]
  return Array.from({ length: count }, (_, i) => {
    const angle = Math.PI * (1 - (i + 0.5) / count)
    const [cx, cy] = [x + Math.cos(angle) * 268, y - Math.sin(angle) * 252]
    return `<circle cx="${cx}" cy="${cy}" r="17" fill="#fff3a8" opacity=".45"/><circle cx="${cx}" cy="${cy}" r="10.5" fill="${INK}"/><circle cx="${cx}" cy="${cy}" r="7.5" fill="#ffe36a"/><circle cx="${cx - 2}" cy="${cy - 2.5}" r="3" fill="#fff"/>`
  }).join('')
}

const BED = { width: 684, height: 104 }

/** The cloth round the bed of the truck. */
function cloth(): string {
  // Nine bows of 74 run from right to left, since the path arrives at the lower right corner. They
  // go from 676 to 10, and H8 closes the rest. With ends at 82 and control points at 112 they hang
  // down to 97, inside the 104 of the frame.
  const scallops = Array.from({ length: 9 }, (_, i) => `Q${638 - i * 74},112,${602 - i * 74},82`).join('')
  // The folds rise from the eight joints between the bows, from x 84 to 602, so their step of 74
  // must stay that of the scallops.
  const folds = Array.from({ length: 8 }, (_, i) => `M${84 + i * 74},82V20`).join('')
  return figure(
    shape(`M8,10H676V82${scallops}H8Z`, WHITE, {
      shade: 9,
      light: 0,
      in: line(folds, GREY, 5, 0.7),
    }),
    5,
  )
}

/** Golden rail along its upper edge. */
const rail = figure(
  shape(rrect(2, 4, 680, 20, 9), '#ffc62e', {
    shade: 6,
    light: 4,
    in: line(Array.from({ length: 23 }, (_, i) => `M${14 + i * 30},14h12`).join(''), '#fff3b8', 5),
  }),
  4.5,
)

// ---- those who watch

const arm = (x: number, top: number, color: string) =>
  pole(`M${x},10Q${x + 7},${top / 2},${x},${top}`, color, 14)

/** Somebody seen from behind. */
function watcher(
  x: number,
  y: number,
  size: number,
  skin: string,
  hair: string,
  ...extras: Shapes[]
): string {
  // The origin is the middle of the head: ears at 30 to either side, shoulders down to 60. Extras
  // use the same coordinates and come last, so a hat or a raised arm covers the hair. `size`
  // scales the outline too.
  return `<g transform="translate(${x} ${y}) scale(${size})">${figure(
    [
      shape('M-34,60C-34,20,34,20,34,60Z', dark(hair, 0.25), { shade: 0 }),
      shape(oval(-30, 0, 6, 8), skin, { shade: 0 }),
      shape(oval(30, 0, 6, 8), skin, { shade: 0 }),
      shape('M-29,2C-30,-40,30,-40,29,2C28,26,-28,26,-29,2Z', hair, { shade: 6 }),
      ...extras,
    ],
    4.5,
  )}</g>`
}

const CROWD = { width: 740, height: 150 }

function crowd(): string {
  const cone = shape('M-24,-14L-7,-68H7L24,-14Z', '#ff9a2e', {
    in: '<path d="M-30,-38H30V-26H-30Z" fill="#fff"/>',
  })
  const bun = shape(oval(0, -42, 15), '#f4ecf4', { shade: 4 })
  const flag = [
    arm(38, -42, '#e8b088'),
    pole('M38,-40V-92', '#8a5a3a', 5),
    shape('M40,-92L74,-80L40,-66Z', '#f25a48', { shade: 3 }),
  ]
  const phone = [
    arm(-36, -34, '#a5d65c'),
    arm(36, -34, '#a5d65c'),
    shape(rrect(-30, -66, 60, 36, 6), '#3d4769', {
      shade: 0,
      over: '<rect x="-24" y="-61" width="48" height="26" rx="3" fill="#8fe0f5"/><path d="M-6,-40l8,-12 8,12Z" fill="#f25a48"/>',
    }),
  ]
  // Two stand at either side and the middle stays free. The shoulders end below the 150 of the
  // frame, for instance at 84 + 60 x 1.14 = 152, so no lower edge shows. The tip of the cone is
  // the highest point, at 84 - 68 x 1.14 = 6.5; a bigger or higher watcher would soon leave the
  // frame.
  return (
    watcher(44, 84, 1.14, '#f0c090', '#8a4a2a', cone) +
    watcher(134, 106, 0.94, '#f6cfa8', '#f4ecf4', bun) +
    watcher(598, 112, 0.9, '#e8b088', '#5b4a90', flag) +
    watcher(684, 90, 1.08, '#a5d65c', '#6a5a4a', phone)
  )
}

/** Keeps them off the road. */
const barrier = fixed(
  732,
  44,
  figure(
    shape(rrect(5, 5, 722, 32, 9), WHITE, {
      shade: 7,
      light: 4,
      in: hazard(0, 0, 732, 44, '#fffaf0', '#f25a48', 22),
    }),
    5,
  ),
)

// ---- when it is over

/** A board on two legs that somebody left on the road. */
const board = fixed(
  340,
  210,
  figure([pole('M70,190L92,40M270,190L248,40', '#c98346', 14)], 5) +
    figure(
      shape(rrect(10, 12, 320, 146, 18), '#ffc62e', {
        shade: 9,
        light: 5,
        in: `<path d="${rrect(24, 26, 292, 116, 10)}" fill="#4a3a70"/>`,
      }),
      5,
    ) +
    glint(46, 40, 16, 5, -8, 0.5),
)

/** What is left of it. */
function heap(): string {
  // A generator of its own, so changes to the street leave this pile as it is.
  const random = randoms(5)
  const mound = 'M8,92C30,40,70,20,112,24C160,18,206,48,222,92Z'
  return (
    figure(shape(mound, '#f4ecf4', { shade: 8, in: confetti(random, 90, 0, 10, 224, 80) }), 4.5) +
    drawSymbol('fe:balloon', { x: 176, y: 30, size: 44, line: 3.6, turn: 40 })
  )
}

/** Under the picture of a tab: the same float, far away. */
const wagon = fixed(
  96,
  44,
  `${figure(
    [
      shape(oval(24, 32, 9), '#5d4a78', { shade: 0 }),
      shape(oval(72, 32, 9), '#5d4a78', { shade: 0 }),
      shape('M5,6H91V22Q80,34,69,22Q58,34,48,22Q38,34,27,22Q16,34,5,22Z', WHITE, { shade: 4, light: 3 }),
    ],
    4,
  )}<circle cx="24" cy="33" r="3.5" fill="#fff"/><circle cx="72" cy="33" r="3.5" fill="#fff"/>`,
)

export const place: Place = {
  stills: { 'ui/Activity/texture/parade': { svg: street, height: STREET.height, scale: 1 } },
  atlases: {
    'atlas-Parade': {
      frames: {
        fan: fixed(FAN.width, FAN.height, fan()),
        lamps: fixed(FAN.width, FAN.height, lamps()),
        cloth: fixed(BED.width, BED.height, cloth()),
        rail: fixed(684, 30, rail),
        crowd: fixed(CROWD.width, CROWD.height, crowd()),
        barrier,
        board,
        heap: fixed(230, 98, heap()),
        wagon,
      },
    },
  },
}
