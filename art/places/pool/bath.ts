/*
 * Paints the pool and the boardwalk as tall SVG backgrounds, 720 wide with ground that runs down
 * to 1600. Helpers return strings for single objects, and the scenes join them from back to front,
 * so the order of the parts decides what hides what. Standing objects take the point where they
 * touch the ground and are drawn upwards from it. The exported parts hold no state and can be put
 * into other scenes as well.
 */
import { line } from '../../draw/details'
import { dark, figure, lite, oval, pole, randoms, rrect, type Shapes, shape } from '../../draw/draw'
import { fan } from '../../scenes/arena'
import { bunting, bush, cloud, gradient, haze, prop, props, sun } from '../../scenes/scenery'
import { lettering } from '../../ui/lettering'
import { halo } from '../../ui/plates'

/** The arena: a public pool whose guests settle everything in the water. */

const AIR = '#d2f1fb'
const CORAL = '#ff7a5c'
const CREAM = '#fff6e2'
const TEAL = '#25b3b8'

/**
 * The order decides who sits where. The stand uses the indices 0 to 36, which is the whole list of
 * 37; if names are taken out, the modulo in `stand` starts again from the front.
 */
const GUESTS = [
  'gus', 'walker', 'tilly', 'mabel', 'toadie', 'ollie', 'connor', 'gobbo', 'bao', 'lulu', 'teddy', 'hank', 'diva',
  'ivy', 'marv', 'jack', 'yuki', 'bella', 'pigeon', 'vince', 'greta', 'chef', 'poppy', 'fungo', 'otto', 'nina',
  'panda', 'rex', 'wyatt', 'builder', 'pip', 'cheesy', 'dot', 'jelly', 'finn', 'nora', 'washer',
] // biome-ignore format: a guest list
/** Three rows of guests under a striped roof. */
export function stand(): string {
  const rows = [236, 286, 336].map((y, row) => {
    const bench = `<rect y="${y + 30}" width="720" height="26" fill="${row % 2 ? '#f7a98f' : '#f39a85'}"/><rect y="${y + 30}" width="720" height="5" fill="#fff" opacity=".4"/>`
    const people = Array.from({ length: 13 }, (_, i) => {
      // Counts on by 12 although a row has 13 seats, so the last of one row and the first of the
      // next share a number: 12 is seated twice, and so is 24. The number also lowers a guest by
      // 0, 3, 6 or 9, which makes the row uneven.
      const n = row * 12 + i
      return fan(GUESTS[n % GUESTS.length], i * 60 - (row % 2) * 30 + 8, y + (n % 4) * 3, 0.43, n)
    })
    // The bench follows its people to hide them from y + 30 down. Rows go from back to front, so
    // the next one overlaps this bench.
    return people.join('') + bench
  })
  return (
    '<rect y="176" width="720" height="200" fill="#a5586e"/><rect y="176" width="720" height="60" fill="#4a2277" opacity=".25"/>' +
    rows.join('')
  )
}

export function roof(y: number): string {
  const width = 45
  const flaps = Array.from({ length: 16 }, (_, i) => {
    // Sixteen flaps of 45 fill the 720. The arc runs from right to left and bulges downwards, so a
    // flap reaches 46 + 15 = 61 below y.
    const d = `M${i * width},${y}h${width}v46a${width / 2},15 0 0 1 ${-width},0Z`
    return shape(d, i % 2 ? CREAM : CORAL, { shade: 8, light: 0, line: 2 })
  })
  const top = shape(`M-20,${y + 4}L14,${y - 34}H706L740,${y + 4}Z`, lite(CORAL, 0.15), {
    shade: 0,
    light: 4,
    in: Array.from({ length: 8 }, (_, i) => {
      // The stripes start at 45, 135 and so on, just above the cream flaps with odd index, so the
      // two patterns meet. Both depend on `width`.
      const x = i * 2 * width + width
      // Draws the upper end towards the middle to make the roof lean back: 45 becomes about 67.
      const up = (at: number) => 360 + (at - 360) * 0.93
      return `<path d="M${x},${y + 4}L${up(x)},${y - 40}H${up(x + width)}L${x + width},${y + 4}Z" fill="${CREAM}"/>`
    }).join(''),
  })
  // The flaps come second and cover the lower edge of the top.
  return figure([top, flaps], 3.5, '#6b3a5c')
}

/** A starting block with its number. The best ones stand on them. */
function block(x: number, y: number, place: number, height: number, color: string): string {
  // The number grows with the block but stops at 58: heights of 46 and 62 give about 42.5 and
  // 52.4, while 96 would give 73.5 and is capped.
  const size = Math.min(58, height * 0.62 + 14)
  const { d, width } = lettering(String(place), size)
  const parts: Shapes = [
    shape(rrect(-66, -height, 132, height + 8, 8), '#f6f8ff', {
      shade: 12,
      in: `<rect x="-66" y="${-height}" width="132" height="26" fill="${dark(color, 0.12)}" opacity=".9"/><path d="M-66,${-height + 26}H66V${-height + 34}H-66Z" fill="#4a2277" opacity=".12"/>`,
    }),
    shape(`M-78,${-height + 8}L-68,${-height - 16}H68L78,${-height + 8}V${-height + 18}H-78Z`, color, {
      shade: 10,
      light: 4,
    }),
  ]
  // Half the width of the lettering centres it. The extra 11 moves it down, because the coloured
  // top hides the first 18 of the front.
  const number = `<g transform="translate(${-width / 2} ${-height / 2 + 11 + size * 0.36})">${figure(shape(d, color, { shade: 4, light: 3, line: 0 }), 4)}</g>`
  return `<g transform="translate(${x} ${y})"><ellipse cy="8" rx="92" ry="12" fill="#3b2447" opacity=".22"/>${figure(parts, 4.5)}${number}</g>`
}

/** From up here the lifeguard sees every foul. */
export function tower(x: number, y: number): string {
  const parasol = shape(
    'M-92,-318C-78,-372,-36,-388,0,-388C36,-388,78,-372,92,-318C70,-328,56,-328,46,-318C32,-328,14,-328,0,-318C-14,-328,-32,-328,-46,-318C-56,-328,-70,-328,-92,-318Z',
    '#ffce3a',
    {
      shade: 8,
      light: 5,
      in: '<path d="M-46,-318C-44,-356,-22,-380,0,-390C22,-380,44,-356,46,-318C32,-328,14,-328,0,-318C-14,-328,-32,-328,-46,-318Z" fill="#fff6e2"/>',
    },
  )
  // Kept apart from the legs and drawn first, so the seat covers the foot of the parasol's pole.
  const behind = [pole('M30,-150V-330', '#c9d3e4', 8), parasol]
  const legs = [
    pole('M-30,-160L-50,0M30,-160L50,0', '#ffffff', 13),
    pole('M-36,-118H36M-41,-78H41M-46,-38H46', '#dfe6f4', 9),
    shape(rrect(-52, -172, 104, 20, 7), CORAL, { shade: 6 }),
  ]
  // The ring is placed outside the moved group, which is why it needs the full x and y again.
  return (
    `<g transform="translate(${x} ${y})"><ellipse cy="2" rx="74" ry="10" fill="#3b2447" opacity=".22"/>${figure([behind, legs], 4.5)}</g>` +
    prop('ring-buoy', x, y - 48, 62)
  )
}

/** The mascot: as tall as a grown-up, filled with air and very calm. */
export function duck(x: number, y: number, scale: number): string {
  // From back to front: body, wing, head, beak, glasses. The scale applies to the outline as well,
  // so at 0.94 its 4.8 becomes about 4.5.
  const parts = [
    shape(
      'M-66,-34C-78,-44,-84,-62,-80,-74C-66,-64,-54,-58,-38,-58C-28,-66,-24,-70,-20,-74L48,-74C72,-62,78,-40,66,-20C56,-4,30,2,0,2C-36,2,-60,-8,-66,-34Z',
      '#ffd23a',
      { shade: 12, light: 5 },
    ),
    shape('M-10,-40C-34,-44,-46,-34,-44,-22C-24,-10,6,-14,14,-34Z', '#ffe27a', { shade: 5 }),
    shape(oval(24, -98, 38, 36), '#ffd23a', { shade: 9, light: 5 }),
    shape('M50,-100C66,-108,84,-100,86,-92C82,-82,62,-78,50,-82Z', '#ff8a2e', { shade: 5 }),
    shape('M0,-116H58L56,-102C54,-92,36,-92,34,-104H26C24,-92,6,-92,4,-102Z', '#3b2f5c', {
      shade: 0,
      light: 0,
      in: '<path d="M10,-114h8l-8,14h-6ZM40,-114h8l-8,14h-6Z" fill="#8fa2e8"/>',
    }),
  ]
  return `<g transform="translate(${x} ${y}) scale(${scale})"><ellipse cy="0" rx="76" ry="10" fill="#3b2447" opacity=".22"/>${figure(parts, 4.8)}</g>`
}

/** Warm tiles round the pool. */
function deck(top: number): string {
  const seams = Array.from({ length: 15 }, (_, i) => {
    const x = (i - 7) * 62
    // Fans out for the first 150, then drops straight down. The seam next to the middle goes from
    // 422 to 453, so tiles widen from 62 to 93 and keep that width.
    return `M${360 + x},${top}L${360 + x * 1.5},${top + 150}V1600`
  })
  // The gaps grow from 26 over 36, 46 and 60 to 72 and then stay even, in step with the seams,
  // which stop spreading at top + 150. With top at 428 the last row lies beyond 1600, so the tiles
  // reach the bottom.
  const rows = [top + 26, top + 62, top + 108, ...Array.from({ length: 16 }, (_, i) => top + 168 + i * 72)]
  return (
    gradient(top, 1600, '#ffe9c4', '#f9cf9c', '#eeb482', '#e6a273') +
    line(seams.join('') + rows.map(y => `M0,${y}H720`).join(''), '#d99a6c', 3, 0.42)
  )
}

const sky = () =>
  gradient(0, 400, '#35aef0', '#8fe0fa', '#e9f9ee') +
  sun(96, 70, 150, '#fff3a8', 0.6) +
  cloud(560, 92, 0.8, 0.95) +
  cloud(270, 40, 0.55, 0.8)

export function pool(): string {
  const wall = Array.from({ length: 19 }, (_, i) => `M${i * 40},386V428`).join('')
  // The stand goes before the roof, whose flaps hang in front of it, and the teal wall hides the
  // foot of the last bench. Block 1 is drawn after 2 and 3 because their tops overlap by 5: it
  // spans 171 to 327, they end at 176 and begin at 322. The duck comes before block 3, which
  // partly covers it.
  return (
    sky() +
    haze(stand(), AIR, 0.2) +
    roof(172) +
    `<rect y="384" width="720" height="46" fill="${TEAL}"/><rect y="384" width="720" height="7" fill="#fff" opacity=".5"/>` +
    line(wall, '#168a92', 3, 0.55) +
    line('M0,384H720', '#2c5a78', 4) +
    deck(428) +
    halo(249, 420, 230, '#fffbe0', 0.55) +
    duck(504, 476, 0.94) +
    block(98, 520, 2, 62, '#a9b9dc') +
    block(400, 520, 3, 46, '#f0985a') +
    block(249, 524, 1, 96, '#ffc22e') +
    tower(638, 522)
  )
}

/** The boardwalk with the cabins where challengers wait. */
export function cabins(): string {
  const random = randoms(5)
  const planks = Array.from({ length: 22 }, (_, i) => `M0,${372 + i * 58}H720`).join('')
  // Two numbers are drawn per joint, first the row and then x. Rows go from 0 to 20, the 21 gaps
  // between the 22 lines, so a joint always ends on the next line; the lowest goes from 1532 to
  // 1590.
  const joints = Array.from({ length: 60 }, () => {
    const row = Math.floor(random() * 21)
    return `M${(random() * 720).toFixed()},${372 + row * 58}v58`
  }).join('')
  // The water ends at 372 and the wood begins at 366, so painting the wood later leaves no gap at
  // the shore. It also covers the feet of palms and bushes that stand below 366.
  return (
    gradient(0, 420, '#35aef0', '#8fe0fa', '#fff1c9') +
    sun(600, 130, 170, '#fff3a8', 0.6) +
    cloud(130, 150, 1) +
    cloud(420, 90, 0.7, 0.9) +
    gradient(250, 372, '#3cc6d8', '#8fe8e4') +
    line('M40,278h90M300,296h130M560,280h80M120,326h160M470,334h150', '#fff', 5, 0.6) +
    haze(
      props(['sailboat', 130, 262, 70], ['palm-tree', 676, 378, 210], ['palm-tree', 30, 380, 170]),
      AIR,
      0.15,
    ) +
    bush(700, 376, 0.9, '#7fc950') +
    bush(20, 376, 0.8, '#98d558') +
    gradient(366, 1600, '#ffdcae', '#f2b988', '#e09c70') +
    line(planks, '#c98458', 4, 0.5) +
    line(joints, '#c98458', 3, 0.4) +
    bunting(-10, 730, 118, 26, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45'])
  )
}
