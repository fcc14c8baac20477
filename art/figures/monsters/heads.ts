/*
 * Maps each kind to a function that draws its head from the colours of a look. The result holds
 * pifu头 and the eye and mouth slots for the expressions: normal, angry, closed and dead eyes, and
 * five mouths. Most heads take these from eyes and fangs, while pumpkin, frog and pigeon draw some
 * or all by hand and have to use the same slot names. The Record over Kind makes the compiler
 * reject a kind without a head; THINGS supplies the shop-bought ones.
 */
import { glint, line, tape } from '../../draw/details'
import { dark, detail, figure, INK, lite, oval, shape, star } from '../../draw/draw'
import type { Look } from '../people/look'
import type { Parts } from '../people/person'
import { eyes, fangs, spots } from './features'
import type { Kind } from './look'
import { THINGS } from './things'

/** The head slots of each kind, round the neck at (0, 0), looking to the right. */
export const HEADS: Record<Kind, (look: Look) => Parts> = {
  ...THINGS,

  // The hair comes last in the list so that it lies over the skull. Right eye 15 and left eye 11
  // make the far side of the face smaller, which turns the head to the right; other heads with two
  // round eyes do the same. Lids in the skin colour blend into the face.
  zombie: ({ skin, hairColor }) => ({
    pifu头: figure([
      shape(
        'M-46,-50C-50,-88,-24,-106,8,-104C44,-104,62,-84,60,-52C60,-36,58,-28,56,-16C50,0,30,4,12,2C-14,2,-44,-14,-46,-50Z',
        skin,
        {
          shade: 8,
          over:
            spots(dark(skin, 0.2), [-26, -70, 7], [-16, -82, 4], [-34, -56, 4]) +
            line('M22,-92L36,-80M24,-82L30,-92M30,-78L37,-87', dark(skin, 0.55), 3),
        },
      ),
      shape(oval(-28, -40, 10, 12), skin, {
        light: 0,
        in: line('M-31,-45Q-24,-40,-30,-35', dark(skin, 0.4), 3),
      }),
      shape(
        'M-46,-62C-52,-84,-44,-100,-30,-106C-34,-114,-30,-122,-24,-126C-20,-118,-12,-114,-6,-116C-4,-124,4,-130,12,-130C10,-122,16,-114,24,-110C10,-108,-6,-100,-12,-88C-26,-90,-38,-80,-46,-62Z',
        hairColor,
      ),
    ]),
    ...eyes([8, -50, 15], [42, -52, 11], { lid: skin }),
    ...fangs(10, -26, 34, 15),
  }),

  // Passing null for the left eye gives a single one, so this head has no left eye slots. With
  // radius 24 the pupil is about 10 and the lid's edge sits 8.4 above the centre. The horns come
  // before the skull, which covers their roots.
  cyclops: ({ skin }) => ({
    pifu头: figure([
      shape('M-30,-88C-40,-104,-40,-122,-28,-130C-24,-118,-14,-108,-6,-104Z', '#ffe7b0'),
      shape('M28,-104C36,-112,42,-122,40,-132C54,-126,58,-106,50,-90Z', '#ffe7b0'),
      shape(
        'M-50,-44C-54,-84,-26,-104,8,-104C44,-104,66,-82,66,-48C70,-20,50,8,14,8C-24,8,-50,-10,-50,-44Z',
        skin,
        {
          shade: 9,
          in: `<ellipse cx="22" cy="0" rx="46" ry="22" fill="${lite(skin, 0.5)}"/>${spots(dark(skin, 0.25), [-30, -60, 8], [-18, -78, 5], [-36, -38, 5])}`,
        },
      ),
    ]),
    ...eyes([26, -58, 24], null, { lid: skin, pupil: 0.42, droop: 0.35 }),
    ...fangs(-2, -24, 54, 19),
  }),

  // The dark patches round the eyes belong to pifu头 while the eyes are slots of their own, so
  // moving an eye means moving its patch: the right eye is at (10, -56), its patch at (10, -54).
  // The mouth likewise has to stay on the pale muzzle, which spans x 0 to 60.
  teddy: ({ skin, hairColor }) => {
    // One tint for the muzzle and the inside of the ears.
    const muzzle = lite(skin, 0.55)
    return {
      pifu头: figure([
        [-36, 44].map(x =>
          shape(oval(x, -98, 21), hairColor, { in: `<circle cx="${x}" cy="-96" r="11" fill="${muzzle}"/>` }),
        ),
        shape(
          'M-52,-46C-54,-82,-24,-100,8,-100C42,-100,68,-80,68,-46C68,-14,42,4,8,4C-28,4,-52,-14,-52,-46Z',
          skin,
          {
            shade: 9,
            in: `<g fill="${hairColor}"><ellipse cx="10" cy="-54" rx="17" ry="19"/><ellipse cx="54" cy="-56" rx="14" ry="17"/></g><ellipse cx="30" cy="-22" rx="30" ry="21" fill="${muzzle}"/>${tape(-28, -70, 26, 16, -24, '#f0693a')}`,
            over: line(
              'M-8,-98Q-2,-60,-10,-20M-14,-84L2,-82M-12,-68L3,-66M-12,-52L2,-50M-14,-36L0,-34',
              dark(skin, 0.5),
              3,
            ),
          },
        ),
        shape(oval(38, -36, 9, 6.5), '#3b3450', { shade: 2 }),
      ]),
      ...eyes([10, -56, 11], [52, -58, 9], { lid: skin, white: '#3b3450', droop: 0.6 }),
      ...fangs(16, -26, 30, 13),
    }
  },

  // Here skin colours the cap and the face is the pale stalk, which is why the lids get a colour
  // of their own instead of skin. The cap follows the stalk in the list and covers its top edge,
  // reaching down to about -51 in the middle.
  mushroom: ({ skin }) => ({
    pifu头: figure([
      shape('M-38,-60C-42,-30,-40,-4,8,-2C52,-2,56,-30,52,-60Z', '#ffeed2', { shade: 8 }),
      shape('M-74,-62C-78,-100,-46,-136,8,-136C62,-136,92,-100,86,-62C60,-48,-50,-48,-74,-62Z', skin, {
        shade: 10,
        in: spots('#fff6dc', [-40, -86, 13], [4, -112, 15], [50, -92, 14], [18, -70, 8], [78, -66, 8]),
      }),
    ]),
    ...eyes([10, -42, 12], [40, -43, 10], { lid: '#e8c8a0' }),
    ...fangs(10, -25, 32, 13),
  }),

  // The snout stretches to x 88, so the mouth starts at 40, further right than on the rounder
  // heads, and rests on the light patch below the snout. The far ear is smaller and slightly
  // darker for depth.
  rat: ({ skin }) => ({
    pifu头: figure([
      shape(oval(-34, -96, 26), skin, { in: '<circle cx="-32" cy="-94" r="15" fill="#ffb4c4"/>' }),
      shape(oval(30, -102, 22), dark(skin, 0.08), {
        in: '<circle cx="31" cy="-100" r="12" fill="#ffb4c4"/>',
      }),
      shape(
        'M-46,-44C-50,-80,-22,-98,8,-96C40,-94,54,-74,66,-56C82,-46,94,-34,88,-26C78,-8,40,2,8,0C-24,0,-44,-16,-46,-44Z',
        skin,
        {
          shade: 8,
          in: `<ellipse cx="56" cy="-14" rx="46" ry="20" fill="${lite(skin, 0.5)}"/>`,
        },
      ),
      shape(oval(88, -36, 9, 8), '#ff7a8a', { in: glint(85, -39, 3, 2) }),
      detail(line('M54,-26L30,-34M54,-20L28,-20M56,-14L32,-8', dark(skin, 0.4), 2.5)),
    ]),
    ...eyes([18, -56, 13], [46, -60, 10], { lid: skin, white: '#ffe26a' }),
    ...fangs(40, -22, 32, 14),
  }),

  // The lids share the colour of the dark gap in the bandages, so they vanish into it and the
  // yellow eyes seem to glow from inside. The gap runs from about -70 to -34 in the middle and the
  // eyes from -62 to -42; larger or shifted eyes would leave it. The loose end comes first so that
  // the skull hides where it starts.
  mummy: ({ skin }) => {
    const edge = dark(skin, 0.28)
    return {
      pifu头: figure([
        shape('M-44,-66C-66,-70,-84,-60,-100,-72C-96,-58,-88,-50,-74,-50C-62,-50,-54,-54,-44,-54Z', skin),
        shape(
          'M-46,-50C-48,-88,-22,-104,10,-104C44,-104,62,-82,61,-50C60,-18,40,-1,12,-1C-22,-1,-45,-18,-46,-50Z',
          skin,
          {
            shade: 8,
            in: '<path d="M-12,-62C10,-72,40,-72,64,-62V-40C40,-32,10,-32,-12,-40Z" fill="#3b2447"/>',
            over: line(
              'M-46,-84Q0,-64,60,-92M-34,-98Q10,-78,50,-102M-46,-34Q0,-20,60,-34M-40,-18Q6,-6,50,-16M-48,-66Q-30,-56,-12,-58M-46,-48Q-30,-42,-12,-44',
              edge,
              3,
            ),
          },
        ),
      ]),
      ...eyes([14, -52, 10], [42, -52, 9], { lid: '#3b2447', white: '#ffe26a', droop: 0.7 }),
      ...fangs(14, -24, 30, 12),
    }
  },

  cactus: ({ skin }) => {
    // Points where the thorns meet the skin. Each grows three short strokes upwards from there:
    // (-34, -76) gives tips at (-38, -79), (-29, -80) and (-34, -83).
    const thorns = [
      [-34, -76],
      [-18, -92],
      [-36, -48],
      [-26, -24],
      [6, -98],
      [54, -84],
      [-6, -10],
      [56, -18],
    ]
    // The arm precedes the head, which covers its joint. The flower is two shapes on the same
    // centre, (14, -116), and has to be moved as a pair.
    return {
      pifu头: figure([
        shape('M-42,-46C-60,-44,-76,-54,-76,-74C-76,-84,-62,-86,-60,-76C-58,-66,-52,-64,-42,-66Z', skin),
        shape(
          'M-46,-48C-48,-90,-22,-112,10,-112C44,-112,63,-88,62,-48C60,-14,42,2,10,2C-24,2,-46,-14,-46,-48Z',
          skin,
          {
            shade: 9,
            in: line('M-22,-104Q-34,-50,-20,0M10,-112V2M42,-104Q54,-50,42,-6', dark(skin, 0.22), 5),
            over: thorns
              .map(([x, y]) =>
                line(`M${x - 4},${y - 3}L${x},${y}L${x + 5},${y - 4}M${x},${y}V${y - 7}`, '#fff6dc', 2.5),
              )
              .join(''),
          },
        ),
        shape(star(14, -116, 5, 22, 12), '#ff7ab0'),
        shape(oval(14, -116, 6), '#ffce3a', { shade: 2 }),
      ]),
      ...eyes([12, -52, 14], [44, -54, 11], { lid: skin }),
      ...fangs(10, -28, 36, 15),
    }
  },

  // One outline makes both head and drips, whose control points go down to y 18, below the neck at
  // 0. The lids are darker than the skin because a lid in the same colour would hardly show on the
  // smooth jelly.
  slime: ({ skin }) => ({
    pifu头: figure(
      shape(
        'M-56,-8C-60,-52,-44,-110,8,-112C60,-112,74,-52,72,-8C74,8,58,14,52,4C46,16,30,18,24,6C16,18,-4,18,-10,6C-18,16,-34,16,-38,4C-46,12,-56,6,-56,-8Z',
        skin,
        {
          shade: 12,
          light: 6,
          in:
            spots(lite(skin, 0.6), [-30, -34, 7], [-18, -18, 4], [58, -28, 5], [-28, -62, 4]) +
            glint(-22, -84, 8, 16, 34, 0.7),
        },
      ),
    ),
    ...eyes([12, -62, 16], [48, -62, 13], { lid: dark(skin, 0.2), white: '#fff', pupil: 0.45, droop: 0.5 }),
    ...fangs(12, -36, 38, 14),
  }),

  // The face is carved, so eyes and fangs are not used and all thirteen slots are written out
  // here. One that is forgotten has no human drawing to fall back on, since monster strips the
  // face slots of person.
  pumpkin: ({ skin }) => {
    // A hole with light behind it: pale yellow with an ink edge. Closed eyes and the dead mouth
    // use plain ink lines instead, as if the light were out.
    const glow = (d: string) =>
      `<path d="${d}" fill="#fff1a0" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>`
    // The centre is x at height -56, so 10 and 48 put the crosses in the middle of the two
    // triangular eyes, which span -4 to 24 and 36 to 60.
    const cross = (x: number) => line(`M${x - 9},-64L${x + 9},-48M${x + 9},-64L${x - 9},-48`, '#fff1a0', 6)
    return {
      pifu头: figure([
        shape('M-6,-100C-8,-116,-24,-120,-22,-132C-6,-136,14,-126,16,-100Z', '#5a9a4a'),
        shape('M14,-108C24,-126,46,-126,56,-114C46,-104,28,-100,14,-108Z', '#7cc05a', { shade: 3 }),
        shape(
          'M-60,-46C-64,-92,-28,-108,6,-103C42,-110,80,-90,74,-44C72,-6,42,6,8,1C-26,6,-58,-8,-60,-46Z',
          skin,
          {
            shade: 11,
            in: line('M-28,-104Q-50,-50,-26,4M4,-104Q-10,-50,6,4M40,-104Q62,-50,38,4', dark(skin, 0.28), 5),
          },
        ),
      ]),
      pifu右眼: glow('M-4,-46L10,-70L24,-46Z'),
      pifu左眼: glow('M36,-46L48,-68L60,-46Z'),
      pifu右眼闭: line('M-2,-52H22', INK, 6),
      pifu左眼闭: line('M38,-52H58', INK, 6),
      pifu右眼气: glow('M-6,-68L26,-52L22,-44L0,-46Z'),
      pifu左眼气: glow('M62,-68L34,-52L38,-44L58,-46Z'),
      pifu右死眼: cross(10),
      pifu左死眼: cross(48),
      pifu嘴: glow('M-6,-32L6,-26L14,-33L26,-24L38,-33L46,-26L58,-32Q50,-10,26,-10Q2,-10,-6,-32Z'),
      pifu嘴咬: glow(
        'M-6,-30L6,-22L16,-30L26,-22L36,-30L46,-22L58,-30L52,-16L42,-20L34,-12L26,-18L16,-12L8,-20L0,-16Z',
      ),
      pifu嘴中: glow('M16,-28H38L34,-12H20Z'),
      pifu嘴大: glow('M-8,-36L6,-28L14,-36L26,-26L38,-36L46,-28L60,-36Q54,0,26,0Q-2,0,-8,-36Z'),
      pifu嘴死: line('M2,-20l8,-6 10,8 10,-8 10,8 10,-8', INK, 5),
    }
  },

  // The two bumps come before the skull, which covers their lower halves, and the eyes sit on them
  // above the head. Bump and eye have to move together: (-12, -86) carries the eye at (-8, -90).
  frog: ({ skin }) => {
    const lips = (d: string) => line(d, dark(skin, 0.6), 5)
    // An open mouth whose floor lies at y = depth. The upper lip sags to about -31 in the middle,
    // so -18 opens it by some 13 units and -2 by some 29. The tongue is centred on the floor and
    // moves with it.
    const gape = (depth: number) =>
      figure(
        shape(`M-22,-38Q28,-24,74,-40Q66,${depth},28,${depth}Q-12,${depth},-22,-38Z`, '#7a1f3a', {
          shade: 0,
          light: 0,
          in: `<ellipse cx="30" cy="${depth}" rx="26" ry="14" fill="#ff7d8a"/>`,
        }),
        2,
      )
    return {
      pifu头: figure([
        shape(oval(-12, -86, 24), skin, { shade: 4 }),
        shape(oval(46, -88, 21), skin, { shade: 4 }),
        shape(
          'M-64,-38C-66,-74,-30,-84,8,-84C50,-84,82,-72,80,-38C78,-8,44,3,8,3C-30,3,-62,-8,-64,-38Z',
          skin,
          {
            shade: 9,
            in: `<ellipse cx="26" cy="0" rx="60" ry="32" fill="${lite(skin, 0.6)}"/>${spots(dark(skin, 0.18), [-40, -58, 8], [-26, -70, 4], [-50, -38, 5])}<g fill="#ff8a8a" opacity=".6"><ellipse cx="-14" cy="-26" rx="9" ry="6"/><ellipse cx="70" cy="-28" rx="7" ry="6"/></g>`,
          },
        ),
      ]),
      ...eyes([-8, -90, 16], [48, -91, 14], { lid: skin, white: '#fff3a8', droop: 0.4 }),
      pifu嘴: lips('M-22,-36Q28,-16,74,-38'),
      pifu嘴咬: lips('M-20,-28Q28,-40,72,-28'),
      pifu嘴中: gape(-18),
      pifu嘴大: gape(-2),
      pifu嘴死: lips('M-18,-28q12,-10,22,0t22,0t22,0t22,0'),
    }
  },

  // c2 colours the neck band, so a pigeon's look needs a c2 that goes with its skin. A droop of
  // 0.15 leaves the lid's edge just 2.6 above the centre of the large eye, for a sleepy stare.
  pigeon: ({ skin, c2 }) => {
    // The lower half goes first so that the upper one overlaps it at the hinge near x 50. Without
    // a lower path the beak is shut, and the empty string takes that place in the list.
    const beak = (upper: string, lower = '') =>
      figure([lower && shape(lower, '#e08a3a', { shade: 2 }), shape(upper, '#ffb84a', { shade: 4 })], 3.5)
    // Used for both the resting and the biting mouth, so the two look the same.
    const shut = beak('M50,-58Q82,-58,96,-36Q70,-38,50,-32Z')
    return {
      pifu头: figure([
        shape(
          'M-34,-92C-52,-110,-58,-122,-52,-132C-42,-124,-34,-124,-28,-134C-20,-124,-12,-114,-8,-104Z',
          dark(skin, 0.2),
        ),
        shape(
          'M-40,-46C-46,-88,-20,-108,12,-106C46,-104,62,-80,58,-48C56,-22,42,-2,8,2C-26,2,-40,-14,-40,-46Z',
          skin,
          {
            shade: 8,
            in: `<path d="M-60,-24Q8,-4,70,-26V10H-60Z" fill="${c2}"/>${line('M-44,-12Q8,6,60,-14', '#b068f2', 6)}`,
          },
        ),
        shape(oval(50, -58, 10, 7), '#fff6ee', { shade: 2 }),
      ]),
      ...eyes([14, -64, 17], [44, -68, 11], { lid: skin, white: '#ffa04a', droop: 0.15 }),
      pifu嘴: shut,
      pifu嘴咬: shut,
      pifu嘴中: beak('M50,-60Q82,-62,96,-42Q70,-42,50,-38Z', 'M50,-38Q72,-36,84,-26Q64,-26,50,-30Z'),
      pifu嘴大: beak('M50,-62Q80,-74,98,-60Q74,-52,50,-44Z', 'M50,-42Q72,-34,82,-14Q60,-18,50,-28Z'),
      pifu嘴死: beak('M50,-60Q80,-66,96,-48Q72,-46,50,-40Z', 'M50,-40Q68,-36,76,-16Q58,-18,50,-28Z'),
    }
  },
}
