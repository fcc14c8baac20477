/*
 * Draws the frames of one atlas while the module loads: wide strips of land with a scene on them,
 * and road signs that differ in colour. PLACES describes the scenes and hands them to strip, which
 * adds hill, specks and road and sets the given SVG behind and in front of them. Helpers such as
 * skyscraper, boss and ring return SVG text in the coordinates of a strip, where y grows downwards
 * and figures stand near FEET. Clouds and home are reused from the map's sprites.
 */
import type { Sprite } from '../draw/atlas'
import { bolt, line } from '../draw/details'
import { dark, figure, lite, newId, pole, randoms, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { house } from '../scenes/houses'
import { bunting, haze, props } from '../scenes/scenery'
import { fixed, halo, nine } from '../ui/plates'
import { foe, hero } from '../ui/stills'
import { CLOUDS } from './exploreMap/clouds'
import { HOME } from './exploreMap/points'

/**
 * The modes as places of one land: strips that overlap like paper hills, the first one the farthest. A strip rises to
 * `RIDGE`; the next one covers it as soon as the screen has no more room for it.
 */
const RIDGE = 70
const HEIGHT = 330
const WIDTH = 720

/**
 * What strip needs for one picture. Hill, specks and the road's dark edge are mixed from land, so
 * one colour is enough; the seed moves the specks and leaves the scene alone.
 */
interface Strip {
  land: string
  /** Side of the figures; the sign stands on the other. */
  side: 'left' | 'right'
  /** Behind the ridge, then on the land. */
  behind?: string
  on: string
  seed: number
  /** Further room above. */
  top?: number
}

/**
 * The two ridges mirror each other about x 360: the point at 400 in one is at 320 in the other,
 * and the higher part lies on the side of the figures. Running 10 past the sides and 20 past the
 * lower edge keeps the outline from showing there.
 */
const RIDGES = {
  right: `M-10,${RIDGE + 26}C120,${RIDGE + 40},260,${RIDGE + 20},400,${RIDGE + 2}C540,${RIDGE - 14},640,${RIDGE - 4},730,${RIDGE + 14}V${HEIGHT + 20}H-10Z`,
  left: `M-10,${RIDGE + 14}C80,${RIDGE - 4},180,${RIDGE - 14},320,${RIDGE + 2}C460,${RIDGE + 20},600,${RIDGE + 40},730,${RIDGE + 26}V${HEIGHT + 20}H-10Z`,
}

function strip({ land, side, behind = '', on, seed, top = 0 }: Strip): Sprite {
  const random = randoms(seed)
  const ridge = RIDGES[side]
  const id = newId()
  const clip = newId()
  const specks = Array.from({ length: 22 }, () => {
    const [x, y, r] = [random() * WIDTH, RIDGE + 40 + random() * 220, 16 + random() * 34]
    return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="${r.toFixed()}" ry="${(r * 0.32).toFixed()}" fill="${random() < 0.5 ? lite(land, 0.4) : dark(land, 0.1)}" opacity=".4"/>`
  }).join('')
  // On a right strip the road goes from 330 to 400, on a left one from 390 to 320, so strips with
  // alternating sides hand it on within 10. Two of the same side in a row would break it by 70.
  const [from, to] = side === 'right' ? [330, 400] : [390, 320]
  const road = `M${from},${RIDGE - 10}C${from - 20},${RIDGE + 90},${to + 40},${RIDGE + 110},${to},${HEIGHT + 20}`
  // The same curve is stroked from wide to narrow, and what the next stroke leaves uncovered
  // becomes a rim: 50 on 58 leaves 4 of dark edge on both sides, 40 on 50 leaves 5 of cream. In
  // reverse order the wide strokes would bury the narrow ones.
  const way = (color: string, width: number, extra = '') =>
    `<path d="${road}" fill="none" stroke="${color}" stroke-width="${width}" ${extra}/>`
  // Gradient and clip get fresh ids because url references find their target by id. The clip holds
  // specks and road inside the hill, cuts off the road's start above the ridge, and leaves the
  // inner 7 of the light stroke of 14 as a rim.
  const ground =
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${RIDGE - 10}" y2="${HEIGHT}"><stop stop-color="${lite(land, 0.34)}"/><stop offset=".6" stop-color="${land}"/><stop offset="1" stop-color="${dark(land, 0.12)}"/></linearGradient>` +
    `<clipPath id="${clip}"><path d="${ridge}"/></clipPath>` +
    `<path d="${ridge}" fill="url(#${id})" stroke="${dark(land, 0.45)}" stroke-width="5"/>` +
    `<g clip-path="url(#${clip})"><path d="${ridge}" fill="none" stroke="${lite(land, 0.7)}" stroke-width="14" opacity=".7"/>${specks}${way(dark(land, 0.3), 58)}${way('#fff2d4', 50)}${way('#a3a1c6', 40)}${way('#fff2cf', 4, 'stroke-dasharray="18 18"')}</g>`
  // The hill covers the feet of what stands behind it. top makes the sprite taller and moves the
  // content down by the same amount, so scenes keep their coordinates: with 460 it is 790 high and
  // RIDGE lies at 530.
  return fixed(WIDTH, HEIGHT + top, `<g transform="translate(0 ${top})">${behind}${ground}${on}</g>`)
}

const FEET = RIDGE + 138

/** Storeys without end. */
function skyscraper(x: number, foot: number, storeys: number): string {
  // With 14 storeys this is 616. The foot stands at FEET - 18, which is 190, so the roof lies at
  // -426, and the 460 of further room brings it to 34 within the sprite.
  const height = storeys * 44
  const wall = '#9db4ec'
  const windows = Array.from({ length: storeys * 3 }, (_, i) => {
    const [column, row] = [i % 3, Math.floor(i / 3)]
    // A fixed rule lights two windows of five: numbers 0 and 3 give 0 and 1, while 1, 2 and 4 give
    // 2, 4 and 3 and stay dark. With three windows to a row the pattern shifts from row to row.
    const lit = (i * 7) % 5 < 2
    return `<rect x="${-56 + column * 40}" y="${-height + 14 + row * 44}" width="30" height="26" rx="5" fill="${lit ? '#ffe88a' : '#d6efff'}" stroke="${dark(wall, 0.5)}" stroke-width="2.6"/>`
  }).join('')
  const body = shape(`M-70,0V${-height}H70V0Z`, wall, {
    shade: 0,
    light: 0,
    line: 0,
    in: `<path d="M46,${-height}H70V0H46Z" fill="${dark(wall, 0.3)}" opacity=".35"/>${windows}`,
  })
  // Counted in storeys from the street. A house of fewer than 12 would have its highest ledge
  // floating above the roof.
  const ledges = [4, 8, 12].map(row =>
    shape(rrect(-78, -row * 44 - 6, 156, 12, 5), '#e4ebfa', { shade: 4, line: 0 }),
  )
  const door = shape(rrect(-22, -46, 44, 50, 8), '#f25a48', {
    shade: 5,
    in: line('M0,-46V4', '#8a2f3a', 3),
  })
  return `<g transform="translate(${x} ${foot})">${figure([body, ledges, door], 4, '#4f5a9a')}</g>`
}

/** Somebody too large for the hole that he sits in. */
function boss(key: string, x: number, y: number): string {
  const clip = newId()
  const hole = `<ellipse cx="${x}" cy="${y - 14}" rx="112" ry="24" fill="#4a2a6a"/>`
  const front = shape(
    `M${x - 128},${y - 12}C${x - 100},${y - 26},${x - 90},${y + 4},${x - 60},${y}C${x - 30},${y + 10},${x + 40},${y + 8},${x + 64},${y}C${x + 90},${y + 4},${x + 100},${y - 26},${x + 128},${y - 12}C${x + 140},${y + 18},${x - 140},${y + 18},${x - 128},${y - 12}Z`,
    '#9a74cc',
    { shade: 7, light: 4, line: 0 },
  )
  // The clip cuts the head off at y - 2, so the rest seems to be down in the hole, and the rim is
  // painted last, over the hole's front edge.
  return (
    `${halo(x, y - 90, 170, '#ffe0f8', 0.7)}${hole}<clipPath id="${clip}"><path d="M0,-200H720V${y - 2}H0Z"/></clipPath>` +
    `<g clip-path="url(#${clip})">${drawSymbol(`head:${key}`, { x, y: y - 84, size: 190 })}</g>${figure(front, 3.4, '#5a3a86')}`
  )
}

/** A boxing ring out of mattresses and rope. */
function ring(x: number, y: number): string {
  const floor = shape('M-150,-22H150L166,14H-166Z', '#fff4dc', {
    shade: 0,
    in: '<path d="M-90,-22H-30L-36,14H-100ZM30,-22H90L100,14H36Z" fill="#8fd0f5" opacity=".7"/>',
  })
  const front = shape(rrect(-168, 12, 336, 26, 8), '#f25a48', {
    shade: 8,
    in: '<path d="M-130,10h34v30h-34ZM-40,10h34v30h-34ZM50,10h34v30h-34ZM130,10h34v30h-34Z" fill="#fffaf0"/>',
  })
  const back = [
    pole('M-146,-20V-92M146,-20V-92', '#5a6a92', 9),
    pole('M-146,-82H146M-146,-58H146', '#ffc22e', 4),
  ]
  return `<g transform="translate(${x} ${y})">${figure(back, 3.4)}${figure([floor, front], 3.8)}</g>`
}
/**
 * Kept apart from ring so that the fighters can be painted between the two: the scene calls ring,
 * then the heroes, then this.
 */
const frontRopes = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${figure([pole('M-160,14V-52M160,14V-52', '#5a6a92', 10), pole('M-160,-42Q0,-34,160,-42', '#ffc22e', 4.5)], 3.2)}</g>`

/**
 * Position and scale apply to the upper left corner of the cloud's tile: 124 wide, placed at 222
 * and scaled by 1.1, it ends near 358. The name must be a key of CLOUDS, or loading fails.
 */
const sleeper = (name: string, x: number, y: number, k: number) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${CLOUDS[name].svg}</g>`

const PLACES: Record<string, Sprite> = {
  /** Endless tower. */
  motian010: strip({
    land: '#b9c6f0',
    side: 'right',
    seed: 1,
    top: 460,
    behind: haze(
      props(
        ['office-building', 60, RIDGE + 34, 96],
        ['derelict-house', 160, RIDGE + 36, 70],
        ['office-building', 690, RIDGE + 16, 110],
        ['classical-building', 250, RIDGE + 32, 76],
      ),
      '#cfe4fa',
      0.5,
    ),
    on:
      `<ellipse cx="560" cy="${FEET - 18}" rx="92" ry="14" fill="#3b2447" opacity=".22"/>` +
      skyscraper(560, FEET - 18, 14) +
      hero('kai', { x: 446, y: FEET + 2, scale: 0.48, action: 'run01', frame: 4 }) +
      foe('guard', { x: 668, y: FEET + 2, scale: 0.48 }),
  }),
  /** Local arena. */
  motian010C: strip({
    land: '#f4cf8a',
    side: 'left',
    seed: 2,
    on:
      ring(190, FEET - 22) +
      hero('jet', { x: 130, y: FEET - 18, scale: 0.5, action: 'attack', frame: 5 }) +
      hero('hilda', { x: 250, y: FEET - 18, scale: 0.5, mirrored: true }) +
      frontRopes(190, FEET - 12),
  }),
  /** World boss. */
  motian010B: strip({
    land: '#b794e4',
    side: 'right',
    seed: 3,
    on:
      boss('hulk', 554, FEET + 4) +
      hero('bao', { x: 416, y: FEET + 8, scale: 0.4, action: 'run01', frame: 4 }) +
      hero('rosa', { x: 676, y: FEET + 8, scale: 0.4, action: 'attack', frame: 2, mirrored: true }),
  }),
  /** Exploration map. */
  motian010E: strip({
    land: '#9bd65c',
    side: 'left',
    seed: 4,
    on:
      sleeper('cloud-dream', 222, RIDGE - 30, 1.1) +
      `<g transform="translate(10 ${FEET - 178}) scale(.82)">${HOME.svg}</g>` +
      sleeper('cloud', 250, FEET - 76, 1),
  }),
  /** Supply raids. */
  motian010F: strip({
    land: '#7cc9bd',
    side: 'right',
    seed: 5,
    on:
      `<g transform="translate(470 ${FEET - 20}) scale(.62)">${house(0, 0, 190, 200, '#f5cf6a', randoms(5), { sign: 'money-bag', signColor: '#8fe0f5', awning: '#3fa6f5' })}</g>` +
      drawSymbol('fe:money-bag', { x: 560, y: FEET - 22, size: 54, line: 3 }) +
      foe('cheesy', { x: 612, y: FEET + 2, scale: 0.48, action: 'run01', frame: 4 }) +
      foe('ratty', { x: 680, y: FEET - 4, scale: 0.44, action: 'run01', frame: 9 }),
  }),
  /** Arena across servers. */
  motian010H: strip({
    land: '#f08fa4',
    side: 'left',
    seed: 6,
    on:
      bunting(-10, 350, RIDGE - 6, 26, ['#ffce3a', '#3fa6f5', '#6ccb45', '#fffaf0']) +
      props(['trophy', 180, FEET - 6, 132]) +
      hero('toby', { x: 74, y: FEET + 4, scale: 0.52, action: 'win', frame: 8 }) +
      hero('saki', { x: 288, y: FEET + 4, scale: 0.52, mirrored: true }),
  }),
}

/** A road sign on two posts; words stand on its face. */
const roadSign = (color: string): Sprite =>
  nine(
    120,
    130,
    [34, 30, 34, 56],
    figure(
      [
        pole('M20,70V122M100,70V122', '#8a94b8', 8),
        shape(rrect(5, 5, 110, 92, 18), '#fffaf0', { shade: 6, light: 0, line: 0 }),
      ],
      4,
    ) +
      `<path d="${rrect(11, 11, 98, 78, 13)}" fill="${color}"/><path d="${rrect(11, 11, 98, 10, 5)}" fill="#fff" opacity=".16"/>` +
      bolt(20, 20, 3.4) +
      bolt(100, 20, 3.4),
  )

/**
 * Spread after PLACES into the same frames, so a name used in both would replace the strip with a
 * sign.
 */
const ROAD_SIGNS: Record<string, Sprite> = {
  'sign-blue': roadSign('#2f63c0'),
  'sign-orange': roadSign('#b4540f'),
  'sign-purple': roadSign('#7a3fc0'),
  'sign-green': roadSign('#22794a'),
  'sign-teal': roadSign('#14747a'),
  'sign-red': roadSign('#c22f4a'),
  'sign-grey': roadSign('#6f6a86'),
}

/** All modes lie in one land, along one road. */
export const place: Place = {
  atlases: { 'atlas-ExploreList': { frames: { ...PLACES, ...ROAD_SIGNS } } },
}
