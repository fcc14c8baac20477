import type { Sprite } from '../../draw/atlas'
import { figure, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { box, fixed, nine } from '../../ui/plates'

/** What is pinned up in the rooms: papers, posters, and the technologies on the plan. */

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

const paper = fixed(
  150,
  170,
  figure(
    [
      shape(rrect(5, 5, 140, 160, 12), '#eaf7ff', {
        shade: 6,
        in: '<path d="M5,122H145V170H5Z" fill="#bfe0f2"/>',
      }),
    ],
    4,
    '#17405f',
  ),
)

const symbols = {
  common: [
    'flexed-biceps',
    'kitchen-knife',
    'coat',
    'bullseye',
    'running-shoe',
    'bone',
    'cooking',
    'adhesive-bandage',
  ],
  advanced: ['hammer-and-wrench', 'bus', 'four-leaf-clover', 'canned-food', 'bed'],
}

const technologies = Object.entries(symbols).flatMap(([kind, names]) =>
  names.map((name, i): [string, Sprite] => [
    `${kind}${i}`,
    fixed(100, 100, drawSymbol(`fe:${name}`, { x: 50, y: 50, size: 84, line: 3 })),
  ]),
)

export const PINNED: Record<string, Sprite> = {
  note,
  tech: paper,
  ...Object.fromEntries(technologies),
}
