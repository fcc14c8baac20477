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
