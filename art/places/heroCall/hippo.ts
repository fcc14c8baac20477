/*
 * Draws a caped hippo in two states from one function: open eyes with heads waiting in the mouth,
 * or shut eyes with round cheeks and a boot. The mouth's outline and the way of cutting holes come
 * from the pumpkin, which ties this figure to the same middle, x 380. Paired parts are written
 * once as distances from that middle and drawn for both sides. The layers go from the cape at the
 * back to the mouth at the front.
 */
import { glint } from '../../draw/details'
import { figure, INK, newId, oval, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { haze } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { carved, MOUTH } from '../halloween/pumpkin'

const SKIN = '#9a86dc'
const BELLY = '#c3b0f0'
const CAPE = '#f2503f'
const MASK = '#2f6fd0'

/** 380 is the middle: the same on the left (-1) and on the right (1). */
const mirrored = (draw: (at: (x: number) => number) => Shapes): Shapes =>
  [-1, 1].map(side => draw(x => 380 + side * x)) as Shapes

/**
 * Here x is the middle and y the top. The teeth begin at y 404, above the lip, which is at about
 * 426 for x 222, so the mouth's clip hides where they start.
 */
const tooth = (x: number, y: number, h: number) =>
  shape(rrect(x - 27, y, 54, h, 20), '#fff8e4', { shade: 7, light: 0, line: 0 })

function eyes(isShut: boolean): string {
  const one = (side: number) => {
    // The eyes stand at 288 and 472. The pupils move 8 towards the middle, to 296 and 464, while
    // the gleam is shifted left on both sides.
    const x = 380 + side * 92
    // A shut eye is an arc that bows upwards: its ends are at y 262 and its top at 245, halfway to
    // the control point at 228.
    if (isShut) {
      return `<path d="M${x - 38},262Q${x},228,${x + 38},262" fill="none" stroke="${INK}" stroke-width="11" stroke-linecap="round"/>`
    }
    return (
      figure(shape(oval(x, 246, 44, 48), '#ffffff', { shade: 6, light: 0, line: 0 }), 5) +
      figure(shape(oval(x - side * 8, 254, 22, 26), '#3a2a5e', { shade: 0, light: 0, line: 0 }), 0) +
      glint(x - side * 8 - 8, 243, 8, 9, 0, 0.95)
    )
  }
  return one(-1) + one(1)
}

/** Who waits inside for his call. */
function cabin(): string {
  // The clip keeps heads and teeth within the mouth, and the group it opens must be closed after
  // the teeth. The teeth come after the heads and so stand in front of them.
  const clip = newId()
  return [
    carved(MOUTH, '#ff8fa0', 16),
    `<clipPath id="${clip}"><path d="${MOUTH}"/></clipPath><g clip-path="url(#${clip})">`,
    `<g transform="translate(0 16)">${halo(380, 590, 260, '#fff0c8', 1, 0.25)}</g>`,
    haze(
      (
        [
          ['bao', 226, 606, 150],
          ['jet', 312, 560, 116],
          ['olga', 532, 602, 156],
          ['pip', 452, 562, 112],
        ] as const
      )
        .map(([who, x, y, size]) => drawSymbol(`head:${who}`, { x, y, size }))
        .join(''),
      '#d9506a',
      0.62,
    ),
    figure([tooth(222, 404, 74), tooth(538, 404, 74)], 5),
    '</g>',
  ].join('')
}

/** Cheeks like balloons, and a boot that didn't fit. */
const fullMouth = () =>
  [
    figure(
      mirrored(at =>
        shape(oval(at(178), 566, 128, 112), BELLY, {
          shade: 16,
          light: 10,
          line: 3,
          in: `<ellipse cx="${at(178)}" cy="566" rx="64" ry="44" fill="#ff7f9a" opacity=".45"/>`,
        }),
      ),
      0,
    ),
    carved(
      'M262,592Q300,560,336,588Q380,618,424,588Q462,560,498,592Q506,616,482,618Q452,600,424,622Q380,648,336,622Q306,600,278,618Q254,616,262,592Z',
      '#ff8fa0',
      8,
    ),
    drawSymbol('fe:womans-boot', { x: 414, y: 672, size: 110, turn: 16, line: 5 }),
  ].join('')

function drawn(isFull: boolean): string {
  // Drawn before the body, so just the parts that reach past it can be seen.
  const cape: Shapes = shape(
    'M150,360Q20,560,6,770Q90,738,150,772Q260,740,380,770Q500,740,610,772Q670,738,754,770Q740,560,610,360Z',
    CAPE,
    {
      shade: 20,
      light: 8,
      line: 3,
      in: '<path d="M96,470Q54,620,62,760M664,470Q706,620,698,760" fill="none" stroke="#b02c3a" stroke-width="12" stroke-linecap="round" opacity=".5"/>',
    },
  )
  // The head covers the lower part of the ears, and the belly covers the tops of the feet. The 62
  // for half a foot is taken off outside at, because a rectangle starts at its left edge on both
  // sides: 128 and 508. Inside at, the left foot would start at 252.
  const body: Shapes = [
    mirrored(at =>
      shape(oval(at(150), 128, 48, 54), SKIN, {
        shade: 10,
        light: 6,
        in: `<ellipse cx="${at(150)}" cy="134" rx="24" ry="28" fill="#ff9fb4"/>`,
      }),
    ),
    shape(oval(380, 268, 216, 178), SKIN, { shade: 22, light: 12, line: 3 }),
    mirrored(at => shape(rrect(at(190) - 62, 676, 124, 98, 40), SKIN, { shade: 14, light: 6, line: 3 })),
    shape('M100,560Q92,360,262,330Q380,372,498,330Q668,360,660,560Q656,752,380,756Q104,752,100,560Z', BELLY, {
      shade: 24,
      light: 10,
      line: 3,
    }),
  ]
  // The mask has no holes for the eyes, so they have to be drawn after it.
  const mask: Shapes = shape(
    'M170,232Q214,176,304,188Q380,214,456,188Q546,176,590,232Q584,312,502,322Q430,326,380,288Q330,326,258,322Q176,312,170,232Z',
    MASK,
    { shade: 12, light: 6, line: 3 },
  )
  // Relative steps from the top point at 380,92; the lowest points are at y 186, just above the
  // mask.
  const star = 'M380,92l15,31 34,5 -25,24 6,34 -30,-16 -30,16 6,-34 -25,-24 34,-5Z'
  return [
    figure(cape, 6),
    figure(body, 6),
    figure(shape(star, '#ffd23a', { shade: 5, light: 3 }), 5),
    figure(mask, 5),
    eyes(isFull),
    glint(214, 410, 40, 15, -32, 0.5),
    ...[-1, 1].map(side => `<ellipse cx="${380 + side * 52}" cy="372" rx="16" ry="12" fill="#5b4a96"/>`),
    isFull ? fullMouth() : cabin(),
  ].join('')
}

/** 760 x 800; it stands on y 770, and whoever is wished for stands in its mouth. */
export const hippo = () => drawn(false)
/** Its mouth is full: the draw is on. */
export const chewing = () => drawn(true)
