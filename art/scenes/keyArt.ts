/*
 * Composes one picture from the layers of the street, rays of light and stills of figures. The
 * list in `keyArt` runs from back to front, since later markup covers earlier markup.
 */
import { figure, newId, poly, shape, star } from '../draw/draw'
import { halo } from '../ui/plates'
import { droneStill, foe, hero, vehicleStill } from '../ui/stills'
import { street } from './street'

const burst = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y})">${figure(shape(star(0, 0, 9, size, size * 0.52), '#fff3b0', { shade: 0, light: 0, line: 0 }), 4, '#ff8a2b')}<circle r="${size * 0.3}" fill="#fff"/></g>`

/** Evening rays from behind the roofs. */
function rays(x: number, y: number): string {
  const fade = newId()
  const wedges = Array.from({ length: 11 }, (_, i) => {
    const at = (step: number): [number, number] => {
      // Angles beyond half a turn point upwards, as y grows downwards. The rays run from about 184
      // to 356 degrees, so none falls below the centre.
      const angle = Math.PI * (1 + (step + 0.25) / 11)
      return [x + 1100 * Math.cos(angle), y + 1100 * Math.sin(angle)]
    }
    return poly([x, y], at(i), at(i + 0.5))
  })
  // The light has faded out at 760, long before the wedges end at 1100, so their outer edges don't
  // show.
  return (
    `<radialGradient id="${fade}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="760"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>` +
    `<path d="${wedges.join('')}" fill="url(#${fade})"/>${halo(x, y, 420, '#fff6c4', 0.9)}`
  )
}

/** The picture of the game: the squad holds its street. */
export function keyArt(): string {
  const { sky, far, mid, ground } = street()
  // The rays come before `far`, which lets the skyline cut them off. The bus follows `jet` and
  // `olga` and covers whatever it overlaps of them; moving it up the list would put them in front
  // of it.
  return [
    sky,
    rays(360, 560),
    far,
    mid,
    ground,
    foe('diva', { x: 566, y: 772, scale: 0.95, action: 'run01', frame: 3 }),
    foe('clerk', { x: 668, y: 784, scale: 0.95, action: 'run01', frame: 9 }),
    hero('jet', { x: 150, y: 648, scale: 1.04, action: 'attack', frame: 5 }),
    hero('olga', { x: 306, y: 650, scale: 1.04, action: 'attack', frame: 2 }),
    `<g transform="translate(252 872) scale(1.3)"><ellipse rx="200" ry="20" fill="#3b2447" opacity=".3"/>${vehicleStill('bus', 5)}</g>`,
    `<g transform="translate(560 500)">${droneStill()}</g>`,
    foe('toaster', { x: 640, y: 886, scale: 1.15, action: 'hurt', frame: 3 }),
    hero('momo', { x: 462, y: 952, scale: 1.2 }),
    burst(590, 800, 40),
    foe('walker', { x: 640, y: 1030, scale: 1.3, action: 'attack', frame: 6 }),
    hero('brick', { x: 100, y: 1040, scale: 1.42 }),
    hero('rosa', { x: 336, y: 1062, scale: 1.5, action: 'attack', frame: 2 }),
    burst(540, 962, 34),
  ].join('')
}
