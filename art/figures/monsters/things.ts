/*
 * Draws the heads of household machines, with the same slots as the other heads in HEADS, which
 * spreads this object. Two of them draw their expressions partly or wholly as glowing lines, the
 * others use eyes and fangs. Using satisfies instead of a type annotation keeps the four key names
 * known, and HEADS needs them to prove that every Kind is covered.
 */
import { bolt, glint, line, tape } from '../../draw/details'
import { dark, figure, INK, lite, oval, pole, rrect, shape } from '../../draw/draw'
import type { Look } from '../people/look'
import type { Parts } from '../people/person'
import { eyes, fangs } from './features'

/** Heads that were bought in a shop once, round the neck at (0, 0), looking to the right. */
export const THINGS = {
  // The face is made of light strokes on the dark visor, which spans x -16 to 58 and y -90 to -22;
  // strokes have to stay inside it. Eyes are centred near x 6 and 38, upright when open and level
  // when closed.
  robot: ({ skin }) => {
    const metal = '#aab8d2'
    // Mouths pass undefined as the colour to keep the default while setting a thinner width of 5.
    const lamp = (d: string, color = '#6ff5e0', width = 7) => line(d, color, width)
    // Marks the angry and dead eyes, while the mouth keeps its normal colour in every expression.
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

  // The eyes peer out of the dark gap between rim and lid, so their centres, -88 and -90, follow
  // the gap and not the body. The lid is tilted, from -104 on the left to -120 on the right, which
  // leaves room for them. The mouth sits lower, on the front of the bin.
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

  // The lids have the colour of the screen and disappear into it, so the eyes look switched on
  // rather than set in skin. The aerials come first so that the case covers their feet.
  tv: ({ skin }) => {
    // The mouth is a signal on the screen: four arcs of 12 units run from -24 to 24 at rest,
    // jagged when wide open or biting, and a flat line when dead.
    const wave = (d: string) => line(d, '#8df5e4', 5)
    // At x 53 a knob of radius 6 fits between the screen, which ends at 38, and the edge of the
    // case at 68.
    const knob = (y: number) =>
      `<circle cx="53" cy="${y}" r="6" fill="${lite(skin, 0.6)}" stroke="${INK}" stroke-width="2.5"/>`
    return {
      pifu头: figure([
        pole('M2,-100L-28,-138M6,-100L38,-140', '#aab8d2', 5),
        shape(oval(-29, -140, 6), '#f0503c'),
        shape(oval(39, -142, 6), '#f0503c'),
        shape(rrect(-58, -102, 126, 98, 14), skin, {
          shade: 9,
          in: `${knob(-78)}${knob(-58)}${line('M46,-38H61M46,-30H61M46,-22H61', dark(skin, 0.5), 3)}`,
        }),
        shape(rrect(-48, -92, 86, 76, 20), '#243b5c', {
          shade: 0,
          light: 0,
          in: `<path d="M-48,-92H-4L-48,-34Z" fill="#3d6188" opacity=".7"/>${line('M-44,-74H34M-44,-50H34M-44,-26H34', '#3d6188', 2)}`,
        }),
      ]),
      ...eyes([-14, -62, 14], [20, -62, 12], { lid: '#243b5c', white: '#d8fff4', droop: 0.4 }),
      pifu嘴: wave('M-24,-34q6,-8,12,0t12,0t12,0t12,0'),
      pifu嘴中: wave('M-6,-38H14V-28H-6Z'),
      pifu嘴大: wave('M-24,-34l8,-9 10,18 10,-18 10,18 8,-9'),
      pifu嘴咬: wave('M-24,-34l5,-5 6,10 6,-10 6,10 6,-10 6,10 5,-5'),
      pifu嘴死: wave('M-24,-34H24'),
    }
  },

  // The face lies behind the round door, whose glass spans x -22 to 42 and y -77 to -13. Eyes and
  // mouth are kept small and close together to fit, so moving or shrinking the door means
  // adjusting them too. The lids repeat the metal of the door ring.
  washer: ({ skin }) => ({
    pifu头: figure([
      shape(oval(-36, -118, 10), '#d8f4ff', { in: glint(-39, -121, 3, 3) }),
      shape(oval(-18, -124, 6), '#d8f4ff'),
      shape(rrect(-54, -112, 120, 110, 12), skin, {
        shade: 9,
        in: `<path d="M-60,-116H70V-88H-60Z" fill="${dark(skin, 0.14)}"/>${bolt(-40, -100, 6, '#ff9a5a')}${line('M-24,-100H8', '#6ff5e0', 6)}${line('M28,-104V-96M38,-104V-96M48,-104V-96', dark(skin, 0.5), 4)}`,
      }),
      shape(oval(10, -45, 41), '#aab8d2', { shade: 5 }),
      shape(oval(10, -45, 32), '#4a9fd0', {
        shade: 0,
        light: 0,
        in: `<path d="M-30,-34Q-16,-46,-4,-34T22,-34T50,-34V0H-30Z" fill="#8fe0ff"/><path d="M-16,-22l8,-6 14,10 -8,12 -12,-6Z" fill="#ff7ab0"/>${glint(-8, -64, 8, 4, -34, 0.6)}`,
      }),
    ]),
    ...eyes([0, -54, 12], [26, -54, 10], { lid: '#aab8d2', droop: 0.3 }),
    ...fangs(-4, -36, 32, 12),
  }),
} satisfies Record<string, (look: Look) => Parts>
