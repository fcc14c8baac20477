import type { Sprite } from '../../draw/atlas'
import { figure, rrect, shape } from '../../draw/draw'
import { box, nine } from '../../ui/plates'

/** What is pinned up in the rooms. */

const pin = (x: number) => shape(`M${x - 9},16a9,9 0 1 0 18,0a9,9 0 1 0 -18,0Z`, '#f25a48', { shade: 4 })

/** Paper with a pin in each upper corner, for any amount of words. */
const note = nine(
  120,
  120,
  [40, 50, 40, 40],
  box(6, 16, 112, 104, 6, '#4a2277', 'opacity=".22"') +
    figure(shape(rrect(4, 10, 112, 104, 5), '#fff6e0', { shade: 5, light: 0 }), 4) +
    figure([pin(22), pin(98)], 3.5),
)

export const PINNED: Record<string, Sprite> = { note }
