/*
 * Draws what is added to a head: beards, glasses and gear for the face, all placed in the head's
 * coordinates. BEARDS and WEAR are functions from a colour to shapes, while GLASSES holds ready
 * strings with fixed colours. The caller tests a wear name against both tables: glasses go into
 * the head drawing beneath the front hair, and WEAR items go into a separate drawing together with
 * the hat.
 */
import { bolt, glint, line, tape } from '../../draw/details'
import { dark, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'

/** Beards grow over the lower face, below the mouth. */
export const BEARDS = {
  // The dark red opening is centred near x 27, like the mouths in eyes.ts, so the two have to be
  // moved together.
  full: c =>
    shape(
      'M-18,-42C-14,-28,0,-30,10,-32C18,-38,36,-38,44,-32C52,-32,58,-36,61,-46C64,-14,44,4,16,4C-6,4,-22,-12,-18,-42Z',
      c,
      { in: '<path d="M16,-22Q27,-28,38,-22Q34,-12,27,-12Q20,-12,16,-22Z" fill="#7a1f3a"/>' },
    ),
  long: c =>
    shape(
      'M-18,-42C-14,-28,0,-28,12,-30C20,-36,36,-36,44,-30C52,-32,58,-36,61,-46C66,-20,54,8,40,30C34,42,22,48,16,34C4,22,-24,-6,-18,-42Z',
      c,
      { in: line('M14,2Q18,20,22,34M32,0Q32,18,28,34', dark(c, 0.3), 2.5) },
    ),
  goatee: c => shape('M16,-13C22,-9,34,-9,40,-13C42,2,34,12,27,12C20,12,14,2,16,-13Z', c, { shade: 3 }),
  moustache: c =>
    shape(
      'M28,-30C20,-36,10,-34,4,-26C-2,-22,-6,-24,-8,-28C-8,-16,6,-14,16,-18C22,-20,26,-22,28,-24C30,-22,36,-20,42,-19C52,-16,64,-20,63,-30C60,-26,56,-25,52,-28C46,-34,36,-36,28,-30Z',
      c,
      {
        shade: 3,
      },
    ),
} satisfies Record<string, (color: string) => Shapes>
export type BeardName = keyof typeof BEARDS

/**
 * These attributes sit on a group and are inherited by the lenses. `fill-opacity` thins the glass
 * alone; the frame stays opaque.
 */
const GLASS = 'fill="#bfeaff" fill-opacity=".45" stroke="#3b2447" stroke-width="4"'
const rims = (near: string, far: string) => `<g ${GLASS}>${near}${far}</g>`
/**
 * One stroke leads back towards the ear and the other joins the lenses. Both frame forms have
 * edges near x -8, 25 and 31, so they can share it; a form with other edges would need its own.
 */
const BRIDGE = line('M-18,-46H-6M25,-46H30', '#3b2447', 4)

/** Plain SVG on the face, under the eyes' lids. */
export const GLASSES = {
  glasses:
    BRIDGE +
    rims('<ellipse cx="9" cy="-44" rx="16" ry="17"/>', '<ellipse cx="43" cy="-44" rx="12" ry="16"/>'),
  square:
    BRIDGE + rims(`<path d="${rrect(-8, -60, 33, 30, 6)}"/>`, `<path d="${rrect(31, -60, 24, 30, 6)}"/>`),
}

/** Worn in front of eyes or mouth. */
export const WEAR = {
  // The far lens is narrower, 27 units against 37, because the head is turned. The side arm comes
  // first so that the near lens covers its end.
  shades: c => [
    pole('M-24,-52H0', c, 5),
    shape('M-9,-58H27C28,-40,22,-30,10,-30C-2,-30,-10,-40,-9,-58Z', c, {
      shade: 0,
      in: glint(2, -50, 6, 3, -24, 0.6),
    }),
    shape('M31,-58H58C59,-40,54,-30,45,-30C36,-30,31,-40,31,-58Z', c, {
      shade: 0,
      in: glint(40, -50, 5, 3, -24, 0.6),
    }),
    pole('M25,-55H33', c, 5),
  ],
  // The strap spans the whole head, x -46 to 60, and is listed first so that the patch lies over
  // it.
  patch: c => [
    pole('M-46,-66L60,-74', c, 4),
    shape('M-7,-62L24,-66C26,-44,20,-30,9,-30C-4,-30,-9,-44,-7,-62Z', c, { shade: 4 }),
  ],
  // The ring is given as a raw entry with an empty outline, so it adds nothing to the figure's
  // common outline and brings its own stroke in `c`. The glass stays see-through.
  monocle: c => [
    pole('M-6,-34Q-16,-14,-10,4', c, 2.5),
    {
      outline: '',
      body: `<ellipse cx="9" cy="-44" rx="17" ry="18" fill="#bfeaff" fill-opacity=".35" stroke="${c}" stroke-width="5"/>${glint(2, -52, 5, 3, -30)}`,
    },
  ],
  visor: c => [
    shape('M-26,-62C0,-68,40,-68,63,-62V-34C40,-28,0,-28,-26,-34Z', c, {
      in: '<path d="M-30,-50H70" stroke="#fff" stroke-width="5" opacity=".75"/>',
      over: glint(0, -57, 16, 3, 0, 0.5),
    }),
  ],
  mask: c => [
    pole('M-26,-44L4,-30M-22,-16L6,-10', '#fff', 3),
    shape('M2,-32C20,-38,44,-38,60,-32C62,-14,50,0,30,0C12,0,0,-14,2,-32Z', c, {
      in: line('M8,-24Q32,-30,58,-24M8,-14Q32,-20,56,-14', dark(c, 0.25), 2.5),
    }),
  ],
  kerchief: c => [
    shape('M-26,-40C0,-30,40,-32,62,-40C64,-18,48,8,26,14C6,8,-22,-12,-26,-40Z', c, {
      in: '<g fill="#fff6dc"><circle cx="0" cy="-22" r="3.5"/><circle cx="22" cy="-20" r="3.5"/><circle cx="44" cy="-24" r="3.5"/><circle cx="14" cy="-6" r="3.5"/><circle cx="34" cy="-6" r="3.5"/></g>',
    }),
  ],
  respirator: c => [
    pole('M-40,-50L6,-32', '#3b3450', 6),
    shape('M4,-36C20,-42,44,-42,58,-36C64,-16,50,2,30,2C10,2,0,-16,4,-36Z', c, {
      in: line('M22,-34H42M22,-27H42', dark(c, 0.5), 3),
    }),
    shape(oval(6, -10, 14), '#aab8d2', { in: `<circle cx="6" cy="-10" r="7" fill="#5b6488"/>` }),
    shape(oval(54, -10, 10, 12), '#aab8d2', {
      in: `<ellipse cx="55" cy="-10" rx="5" ry="6" fill="#5b6488"/>`,
    }),
  ],
  // Centred within two units of the `ball` nose and slightly larger, so it sits over the nose.
  clown: c => [shape(oval(31, -32, 11), c, { in: glint(27, -36, 4, 3) })],
  // Two strips tilted opposite ways; the empty outline keeps them out of the figure's common
  // outline.
  bandage: c => [{ outline: '', body: tape(16, -62, 82, 13, -10, c) + tape(14, -72, 74, 12, 8, c) }],
  // The plate follows the back of the head, from (-46, -52) to (10, -104). These points lie within
  // two units of those in every FACE outline, so a changed head shape needs checking here. The red
  // eye at (4, -46) falls on the near eye's place.
  rivets: c => [
    shape('M-46,-52C-48,-88,-22,-104,10,-104L14,-62L6,-30L-18,-14C-36,-22,-46,-36,-46,-52Z', c, {
      in:
        bolt(-32, -64, 4) +
        bolt(-8, -92, 4) +
        bolt(-18, -26, 4) +
        '<circle cx="4" cy="-46" r="15" fill="#243b5c" stroke="#3b2447" stroke-width="3"/><circle cx="6" cy="-45" r="7" fill="#ff5a4a"/><circle cx="3" cy="-49" r="3" fill="#fff"/>',
    }),
  ],
} satisfies Record<string, (color: string) => Shapes>
/**
 * Keys must differ between the two tables, since a name found in both would be drawn twice.
 */
export type WearName = keyof typeof WEAR | keyof typeof GLASSES
