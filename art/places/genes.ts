/*
 * The frames of the genes' atlas are built here, and each is ready made when the module loads.
 * COLORS and the two moods are multiplied in place, which gives ten gene frames named like
 * attack-awake. A new colour brings both of its frames along without further code, while a new
 * mood needs eyes, a mouth and a name of its own. Chain, slide and bubble are single drawings that
 * share only the palette with them.
 */
import type { Sprite } from '../draw/atlas'
import { glint, line } from '../draw/details'
import { dark, figure, INK, lite, oval, shape } from '../draw/draw'
import { UI } from '../draw/palette'
import type { Place } from '../draw/place'
import { box, fixed, halo, nine, plate } from '../ui/plates'

/** Genes are small and sleepy. Whoever wakes one has a friend for life. */

const COLORS = { attack: '#ff7a5e', armor: '#5fb4f2', hp: '#ff8fb8', speed: '#ffd04a', resist: '#a98af0' }

/**
 * The keys are at once the type of mood, so gene accepts no mood without eyes. Each entry takes
 * the middle of one eye.
 */
const eyes = {
  // Pupil and gleam are shifted by the same amount in both eyes, so the two look in one direction.
  awake: (x: number) =>
    `<circle cx="${x}" cy="46" r="11" fill="#fff" stroke="${INK}" stroke-width="3"/><circle cx="${x + 2}" cy="47" r="6" fill="${INK}"/><circle cx="${x + 4}" cy="44" r="2.200" fill="#fff"/>`,
  asleep: (x: number) => line(`M${x - 9},46q9,9,18,0`, INK, 4),
}

function gene(color: string, mood: keyof typeof eyes): Sprite {
  const blob =
    'M50,8C68,4,92,22,92,46C94,62,84,70,82,80C74,94,60,86,50,92C38,90,26,94,18,80C16,70,6,62,8,46C8,24,32,6,50,8Z'
  // Anything that isn't awake gets the small round mouth.
  const mouth =
    mood === 'awake'
      ? `<path d="M40,62Q50,76,60,62Z" fill="#7a2a3a" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>`
      : `<circle cx="50" cy="66" r="4" fill="${INK}"/>`
  // Spots and belly go through in as part of the body, whereas eyes, cheeks and mouth are added
  // after figure and lie over its outline and gloss. The eyes at 35 and 65 are equally far from
  // the middle at 50.
  return fixed(
    100,
    100,
    figure(
      shape(blob, color, {
        shade: 9,
        light: 5,
        in:
          `<path d="${oval(50, 52, 30, 27)}" fill="${lite(color, 0.4)}" opacity=".6"/>` +
          `<circle cx="22" cy="66" r="5" fill="${dark(color, 0.2)}"/><circle cx="76" cy="70" r="6" fill="${dark(color, 0.2)}"/><circle cx="70" cy="24" r="4" fill="${dark(color, 0.2)}"/>`,
        over: glint(30, 26, 9, 5, -40),
      }),
      4.5,
    ) +
      eyes[mood](35) +
      eyes[mood](65) +
      `<ellipse cx="24" cy="58" rx="6" ry="4" fill="#ff6f8a" opacity=".55"/><ellipse cx="76" cy="58" rx="6" ry="4" fill="#ff6f8a" opacity=".55"/>` +
      mouth,
  )
}

/** What holds genes together, 24 wide. */
const strand = () => {
  // The two curves mirror each other and run from 2 above the frame to 2 below it, so pieces set
  // one under another meet without a gap.
  const [a, b] = ['M5,-2C5,16,19,16,19,34', 'M19,-2C19,16,5,16,5,34']
  return fixed(
    24,
    32,
    line(`${a}${b}`, INK, 9) +
      line(b, UI.blue, 4.5) +
      line(a, UI.yellow, 4.5) +
      line('M6,2H18M6,30H18', '#fff', 3),
  )
}

/** Half a turn of the chain, from where its two strands cross down to where a gene lies between them. */
const turn = () => {
  const [w, h] = [316, 68]
  const strand = (side: number) => {
    // Side is -1 or 1 and picks the strand; share is the distance from the middle. A full share
    // ends at 13 or 303, and half of the 20 wide rope still leaves 3 to the edge of the frame.
    const x = (share: number) => w / 2 + side * share * 145
    // The strand begins slightly on the other side, above the frame, so that the crossing at y 0
    // looks passed through. The last control point lies straight above the end, which makes the
    // strand leave the frame upright.
    return `M${x(-0.09)},-4L${x(0)},0C${x(0.52)},${h / 3},${x(1)},${(2 * h) / 3},${x(1)},${h + 4}`
  }
  // reach is half the length. One dark stroke lies under both coloured halves, so no outline parts
  // them in the middle.
  const rung = (y: number, reach: number, left: string, right: string) =>
    line(`M${w / 2 - reach},${y}H${w / 2 + reach}`, INK, 15) +
    line(`M${w / 2 - reach},${y}H${w / 2}`, left, 8) +
    line(`M${w / 2},${y}H${w / 2 + reach}`, right, 8)
  const rope = (side: number) =>
    line(strand(side), INK, 20) + line(strand(side), UI.blue, 12) + line(strand(side), lite(UI.blue, 0.45), 4)
  // The ropes come after the rungs to cover their ends. The lower rung reaches farther, 128
  // against 80, as the strands have spread by then.
  return fixed(
    w,
    h,
    rung(29, 80, UI.yellow, UI.red) + rung(52, 128, UI.green, UI.yellow) + rope(-1) + rope(1),
  )
}

/** What the nurse's microscope shows: deep blue, and cells that nobody has woken. */
const slide = () => {
  const [w, h] = [488, 430]
  // Middle and radius of each cell. They all keep to the sides, at x up to 112 or from 398 on, and
  // leave the glowing centre free.
  const cells = [
    [58, 70, 34],
    [428, 128, 40],
    [70, 236, 22],
    [432, 300, 26],
    [62, 358, 38],
    [398, 40, 16],
    [404, 382, 18],
    [112, 142, 12],
  ]
  return fixed(
    w,
    h,
    plate(w, h, 26, UI.steel, '#3a3182', 4, 7) +
      halo(w / 2, h / 2, 205, '#8f7bf0', 0.6) +
      cells
        .map(
          ([x, y, r]) =>
            `<circle cx="${x}" cy="${y}" r="${r}" fill="#a99bff" fill-opacity=".13" stroke="#b9adff" stroke-opacity=".3" stroke-width="3"/><circle cx="${x + r * 0.2}" cy="${y + r * 0.15}" r="${r * 0.34}" fill="#b9adff" fill-opacity=".26"/>`,
        )
        .join(''),
  )
}

/** What a gene says; the tip of the bubble is in its lower left corner. */
const bubble = () => {
  // The outline drawn i further in. The tip rises by 2.4 for each step, since a slanting point
  // needs more than a straight edge: from 4, 156 at 0 to 8, 146.4 at 4. The paper at 4 inside the
  // ink at 0 gives the border.
  const d = (i: number) =>
    `M${4 + i},${156 - 2.4 * i}L${24 + i},112V${30 + i * 0.4}Q${24 + i},${4 + i},50,${4 + i}H130Q${156 - i},${4 + i},${156 - i},30V104Q${156 - i},${130 - i},130,${130 - i}H60Z`
  // The two margins of 64 hold the whole tip, which reaches x 60 and leaves the side at y 112,
  // below 160 - 64 = 96.
  return nine(
    160,
    160,
    [64, 44, 44, 64],
    `<path d="${d(0)}" fill="${INK}" stroke="${INK}" stroke-width="5" stroke-linejoin="round"/><path d="${d(4)}" fill="#fff6e0"/>${box(54, 12, 76, 5, 2, '#fff')}`,
  )
}

export const place: Place = {
  atlases: {
    'atlas-Genes': {
      frames: {
        strand: strand(),
        turn: turn(),
        slide: slide(),
        bubble: bubble(),
        ...Object.fromEntries(
          Object.entries(COLORS).flatMap(([name, color]) => [
            [`${name}-awake`, gene(color, 'awake')],
            [`${name}-asleep`, gene(color, 'asleep')],
          ]),
        ),
      },
    },
  },
}
