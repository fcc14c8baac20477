/*
 * Paints the tall evening meadow that leads down from the mountains to the camp. Sky, hills and
 * three terraces are laid over one another from far to near, and then come flowers, the path,
 * grass and fireflies. Flowers and tufts are prepared as lists before the picture is put together,
 * and they share one run of random numbers with the fireflies, so the order in which the lists are
 * made is part of the picture.
 */
import { newId, randoms } from '../../draw/draw'
import { cloud, gradient, haze, mountain, prop, props, stars, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

const AIR = '#b48ad0'

/**
 * The halo is four times as wide as the body: sizes from 2.2 to 4.2 give radii from about 9 to 17.
 */
const firefly = (x: number, y: number, size: number) =>
  `${halo(x, y, size * 4, '#f4ff9a', 0.7)}<circle cx="${x}" cy="${y}" r="${size}" fill="#fdffe0"/>`

/** Everybody's way to everybody's safes. */
function path(): string {
  // The left edge runs down and the right edge comes back up, and both move outwards by a growing
  // share of the width. At 22 the path is about 21 wide at the top and 104 at the bottom; at -4 it
  // is narrower than the bare outline, about 10 and 52.
  const way = (wide: number) =>
    `M${372 - wide * 0.2},296C${470 - wide * 0.3},360,${230 - wide * 0.4},410,${300 - wide * 0.5},520C${380 - wide * 0.6},640,${500 - wide * 0.7},690,${400 - wide * 0.8},850C${330 - wide},980,${300 - wide},1200,${340 - wide},1600` +
    `H${400 + wide}C${360 + wide},1200,${390 + wide},980,${460 + wide * 0.8},850C${560 + wide * 0.7},690,${440 + wide * 0.6},640,${352 + wide * 0.5},520C${280 + wide * 0.4},410,${506 + wide * 0.3},360,${384 + wide * 0.2},296Z`
  const id = newId()
  // White in the mask shows the path and black hides it. It is whole down to 960 and gone from
  // 1080 on, though its outline goes down to 1600.
  const fade = `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="960" y2="1080"><stop stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient><mask id="${id}m" maskUnits="userSpaceOnUse" x="0" y="0" width="720" height="1600"><rect width="720" height="1600" fill="url(#${id})"/></mask>`
  // From wide to narrow, so each layer leaves a border of the one before: dark edge, earth,
  // lighter middle.
  return `${fade}<g mask="url(#${id}m)"><path d="${way(22)}" fill="#2f7f74" opacity=".6"/><path d="${way(10)}" fill="#c08a78"/><path d="${way(-4)}" fill="#e0b08c" opacity=".8"/></g>`
}

/** Evening at the camp: the fire is the light of the place. */
export function meadow(): string {
  const random = randoms(14)
  // Plain arithmetic scatters the stars, so they use up no random numbers. 211 shares no factor
  // with 720, nor 97 with 250, so no two of the 34 share a column or a row.
  const places = Array.from({ length: 34 }, (_, i): [number, number, number] => [
    (i * 211) % 720,
    (i * 97) % 250,
    4 + (i % 4) * 2.6,
  ])
  // A change to this count also moves the flowers and fireflies, which draw their numbers later.
  const grass = Array.from({ length: 44 }, () => {
    const y = 600 + random() * 980
    return tuft(random() * 720, y, 0.6 + random() * 0.6, random() < 0.5 ? '#3f9a80' : '#56ad86')
  })
  const flowers = Array.from({ length: 46 }, (_, i) => {
    const [x, y] = [random() * 720, 330 + random() * 760]
    // Flowers grow towards the viewer, from 0.50 at 330 to 1.04 at 1090.
    const size = (0.5 + (y - 330) / 1400).toFixed(2)
    return `<g transform="translate(${x.toFixed()} ${y.toFixed()}) scale(${size})" fill="${['#ffffff', '#ffe27a', '#ffb0d0'][i % 3]}"><circle cx="-5" r="4.5"/><circle cx="5" r="4.5"/><circle cy="-5" r="4.5"/><circle cy="5" r="4.5"/><circle r="3.5" fill="#ff9a2e"/></g>`
  })
  const pines = (y: number, size: number, step: number, shift: number) =>
    Array.from({ length: Math.ceil(720 / step) + 1 }, (_, i) =>
      prop('evergreen-tree', i * step + shift, y + (i % 3) * 6, size * (0.85 + (i % 4) * 0.1)),
    ).join('')
  // The same hill is drawn twice, the second 9 lower, so a light rim stays along the crest. Both
  // reach down to 1600 and cover what was painted there before.
  const terrace = (y: number, dip: number, top: string, edge: string) =>
    `<path d="M-10,${y}C160,${y - dip},260,${y + dip},420,${y - dip * 0.3}C560,${y - dip},640,${y + dip * 0.6},730,${y - dip * 0.4}V1600H-10Z" fill="${edge}"/>` +
    `<path d="M-10,${y + 9}C160,${y - dip + 9},260,${y + dip + 9},420,${y - dip * 0.3 + 9}C560,${y - dip + 9},640,${y + dip * 0.6 + 9},730,${y - dip * 0.4 + 9}V1600H-10Z" fill="${top}"/>`
  // The gradient from 640 begins with the colour of the last terrace at no opacity, so no seam
  // shows. Flowers precede the path, which hides those in its way; grass follows and may overlap
  // its edges. The 1600 used here is the height that the still declares.
  return (
    gradient(0, 460, '#3b4bb0', '#7a68d0', '#e694b8', '#ffcf9a') +
    stars(places) +
    halo(590, 142, 130, '#fffbe0', 0.6) +
    '<circle cx="590" cy="142" r="50" fill="#fffbe6"/><circle cx="606" cy="128" r="9" fill="#efe2c0"/><circle cx="576" cy="160" r="7" fill="#efe2c0"/><circle cx="570" cy="126" r="4" fill="#efe2c0"/>' +
    cloud(150, 150, 0.9, 0.5, '#c9a8e0') +
    cloud(420, 96, 0.6, 0.4, '#c9a8e0') +
    haze(mountain(150, 330, 480, 170, '#8a86d0') + mountain(610, 330, 460, 120, '#9a90d8'), '#e0a0c8', 0.3) +
    haze(pines(300, 100, 52, 10), AIR, 0.42) +
    terrace(290, 16, '#72cc92', '#b4eca0') +
    haze(props(['evergreen-tree', 20, 330, 120], ['evergreen-tree', 704, 334, 130]), AIR, 0.22) +
    terrace(430, 18, '#4fb587', '#8cdc98') +
    terrace(590, 14, '#3a9f82', '#6fcb92') +
    gradient(640, 1600, '#3a9f8200', '#31897a', '#286f72', '#22596a') +
    flowers.join('') +
    path() +
    grass.join('') +
    haze(props(['evergreen-tree', 4, 630, 150], ['evergreen-tree', 716, 640, 160]), '#5a6ab0', 0.3) +
    Array.from({ length: 26 }, () => firefly(random() * 720, 380 + random() * 1180, 2.2 + random() * 2)).join(
      '',
    ) +
    haze(
      props(['mushroom', 34, 1120, 44], ['wood', 80, 1420, 90], ['mushroom', 640, 1380, 50]),
      '#5a6ab0',
      0.18,
    )
  )
}
