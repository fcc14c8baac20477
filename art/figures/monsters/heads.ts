import { bolt, glint, line, tape } from '../../draw/details'
import { dark, detail, figure, lite, oval, pole, rrect, shape, star } from '../../draw/draw'
import type { Look } from '../people/look'
import type { Parts } from '../people/person'
import { eyes, fangs, spots } from './features'
import type { Kind } from './look'

/** The head slots of each kind, round the neck at (0, 0), looking to the right. */
export const HEADS: Record<Kind, (look: Look) => Parts> = {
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

  robot: ({ skin }) => {
    const metal = '#aab8d2'
    const lamp = (d: string, color = '#6ff5e0', width = 7) => line(d, color, width)
    const warning = '#ff7a5a'
    return {
      pifu头: figure([
        pole('M4,-100V-124', metal, 6),
        shape(oval(4, -128, 8), '#f0503c', { in: glint(2, -131, 3, 3) }),
        shape(rrect(-60, -66, 16, 28, 5), metal),
        shape(rrect(-48, -104, 112, 98, 20), skin, {
          shade: 9,
          in: bolt(-36, -92, 4) + bolt(-36, -18, 4) + tape(-30, -56, 22, 12, 70),
        }),
        shape(rrect(-16, -90, 74, 68, 15), '#243b5c', {
          shade: 0,
          light: 0,
          in: '<path d="M-16,-90H20L-16,-40Z" fill="#3d6188" opacity=".7"/>',
        }),
      ]),
      pifu右眼: lamp('M6,-68V-56'),
      pifu左眼: lamp('M38,-68V-56'),
      pifu右眼闭: lamp('M0,-60H12'),
      pifu左眼闭: lamp('M32,-60H44'),
      pifu右眼气: lamp('M-1,-69L12,-59', warning),
      pifu左眼气: lamp('M45,-69L32,-59', warning),
      pifu右死眼: lamp('M0,-68L12,-56M12,-68L0,-56', warning),
      pifu左死眼: lamp('M32,-68L44,-56M44,-68L32,-56', warning),
      pifu嘴: lamp('M8,-38H36', undefined, 5),
      pifu嘴中: lamp('M16,-40H28V-34H16Z', undefined, 5),
      pifu嘴大: lamp('M8,-42H36L30,-32H14Z', undefined, 5),
      pifu嘴咬: lamp('M6,-38l6,-5 6,8 6,-8 6,8 6,-5', undefined, 5),
      pifu嘴死: lamp('M8,-34Q22,-44,36,-34', undefined, 5),
    }
  },

  teddy: ({ skin }) => {
    const muzzle = lite(skin, 0.55)
    return {
      pifu头: figure([
        [-36, 44].map(x =>
          shape(oval(x, -98, 21), skin, { in: `<circle cx="${x}" cy="-96" r="11" fill="${muzzle}"/>` }),
        ),
        shape(
          'M-52,-46C-54,-82,-24,-100,8,-100C42,-100,68,-80,68,-46C68,-14,42,4,8,4C-28,4,-52,-14,-52,-46Z',
          skin,
          {
            shade: 9,
            in: `<ellipse cx="30" cy="-22" rx="30" ry="21" fill="${muzzle}"/>${tape(-28, -70, 26, 16, -24, '#f0693a')}`,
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

  bin: ({ skin }) => ({
    pifu头: figure([
      shape('M-44,-78H60L52,0H-36Z', skin, {
        shade: 10,
        in: line('M-22,-76L-18,0M8,-76V0M38,-76L34,0', dark(skin, 0.25), 4) + tape(-24, -14, 26, 13, 12),
      }),
      shape(rrect(-50, -84, 116, 14, 6), lite(skin, 0.2)),
      shape('M-46,-88H58L54,-74H-42Z', '#3b2447', { line: 0, shade: 0, light: 0 }),
      shape(
        'M-34,-104C-46,-100,-62,-104,-70,-92C-58,-94,-50,-90,-44,-88C-50,-82,-56,-74,-54,-66C-44,-72,-36,-82,-30,-92Z',
        '#ffce3a',
        { shade: 3 },
      ),
      shape('M-52,-104L60,-120C64,-134,40,-146,4,-142C-32,-138,-56,-122,-52,-104Z', skin, {
        shade: 7,
        in: glint(-18, -128, 12, 4, -12, 0.6),
      }),
      shape(rrect(-6, -156, 24, 14, 6), dark(skin, 0.2)),
    ]),
    ...eyes([10, -88, 14], [42, -90, 12], { lid: dark(skin, 0.3), white: '#ffe26a' }),
    ...fangs(4, -52, 42, 19),
  }),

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
}
