/*
 * Supplies the head outlines, the noses and the colour for lines on skin. Outlines are bare path
 * data of nearly the same width and height, so eyes, beards and glasses placed by fixed
 * coordinates fit whichever is chosen. Noses need just the skin colour and derive their lines from
 * it through `warm`.
 */
import { glint, line } from '../../draw/details'
import { mix } from '../../draw/draw'

/** Outlines of the head round the neck at (0, 0), looking to the right. */
export const FACE = {
  round: 'M-46,-50C-48,-88,-22,-104,10,-104C44,-104,62,-82,61,-50C60,-18,40,-3,12,-3C-22,-3,-45,-18,-46,-50Z',
  heart:
    'M-46,-54C-48,-90,-22,-104,10,-104C44,-104,62,-84,61,-54C60,-30,44,-12,30,-4C24,0,16,0,10,-3C-18,-10,-44,-26,-46,-54Z',
  square:
    'M-46,-50C-48,-88,-22,-104,10,-104C44,-104,61,-84,62,-54L61,-24C60,-8,48,1,32,1H0C-22,0,-44,-16,-46,-50Z',
  cheeky:
    'M-46,-52C-48,-88,-22,-104,10,-104C44,-104,60,-86,60,-60C69,-44,68,-16,46,-6C28,3,-4,2,-22,-6C-40,-14,-46,-32,-46,-52Z',
  long: 'M-45,-54C-47,-90,-22,-105,10,-105C43,-105,60,-86,60,-56C61,-34,56,-12,44,0C36,8,14,8,4,2C-22,-8,-44,-26,-45,-54Z',
}
export type FaceForm = keyof typeof FACE

/** Lines on skin lean to red, not to violet. */
export const warm = (skin: string, amount: number) => mix(skin, '#a8323c', amount)

export const NOSE = {
  small: skin => line('M30,-33Q34,-30,30,-28', warm(skin, 0.5), 3),
  wide: skin => line('M23,-31Q30,-24,38,-31', warm(skin, 0.5), 3.5),
  long: skin => line('M27,-46Q29,-38,37,-31Q33,-26,27,-28', warm(skin, 0.5), 3),
  // Unlike the other noses this one is filled, so it hides what was drawn beneath it.
  ball: skin =>
    `<ellipse cx="32" cy="-33" rx="10" ry="8.5" fill="${mix(skin, '#ff5a5a', 0.3)}" stroke="${warm(skin, 0.5)}" stroke-width="2.5"/>${glint(28, -37, 3.2, 2, -20, 0.6)}`,
} satisfies Record<string, (skin: string) => string>
export type NoseForm = keyof typeof NOSE
