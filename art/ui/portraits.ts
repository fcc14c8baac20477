import { render, type Sprite } from '../draw/atlas'
import { HEADS } from '../figures/heads'
import { partDrawings, partSlot } from '../figures/machines/parts'
import { VEHICLES, type VehicleKey } from '../figures/machines/vehicles'
import { fixed } from './plates'
import { chestStill, droneStill, vehicleStill } from './stills'

/** Icons that are cut from the figures. */

const SIZE = 96
const SPACE = 92
/** Plain heads are all of one size; long plaits and tall hats run out of the picture before the face gets small. */
const HEAD_SCALE = { largest: 0.72, plaits: 0.52, hats: 0.45 }
/** Ear, nose and chin always show. */
const FACE = { left: -30, right: 66, bottom: 8 }

type Drawings = Record<string, string>

const mapValues = <From, To>(record: Record<string, From>, to: (value: From, key: string) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, to(value, key)]))

/** Fits drawings into the icon's square; `place` may choose another scale and middle. */
async function fit(
  drawings: Drawings,
  place = (scale: number, x: number, y: number, _width: number, _height: number) => [scale, x, y],
): Promise<Record<string, Sprite>> {
  const measured = await render(drawings, [-260, -320, 520, 380], 0.5)
  return mapValues(drawings, (svg, name) => {
    const { x, y, ...pixels } = measured[name]
    const [width, height] = [pixels.width * 2, pixels.height * 2]
    const [scale, middleX, middleY] = place(Math.min(SPACE / width, SPACE / height), x, y, width, height)
    const transform = `translate(${SIZE / 2} ${SIZE / 2}) scale(${scale}) translate(${-middleX} ${-middleY})`
    return fixed(SIZE, SIZE, `<g transform="${transform}">${svg}</g>`)
  })
}

function placeHead(_: number, x: number, y: number, width: number, height: number) {
  const scale = Math.min(
    HEAD_SCALE.largest,
    Math.max(HEAD_SCALE.plaits, SPACE / width),
    Math.max(HEAD_SCALE.hats, SPACE / height),
  )
  const half = SPACE / scale / 2
  const middleX = width > 2 * half ? Math.min(Math.max(x, FACE.right - half), FACE.left + half) : x
  const middleY = height > 2 * half ? Math.max(y - height / 2, FACE.bottom - 2 * half) + half : y
  return [scale, middleX, middleY]
}

/** "atlas-HeadIcon": everybody's head, and the machines whole. */
export async function heads(): Promise<Record<string, Sprite>> {
  const machines = {
    ...mapValues(VEHICLES, (_, name) => vehicleStill(name as VehicleKey)),
    drone: droneStill(),
    chest_wood: chestStill('wood'),
    chest_iron: chestStill('iron'),
  }
  const all = { ...(await fit(HEADS, placeHead)), ...(await fit(machines)) }
  return { head_test: all.drone, head_ganlanqiuyuan: all.hank, ...all }
}

/** "atlas-WorldBoss": a boss's head under the name that older rows give it. */
export const bossHeads = async () => ({
  bossdiban005K: (await fit({ hulk: HEADS.hulk })).hulk,
})

/** "atlas-Car": the armour of the vehicles from grade 2, as "part_Q2". */
export function vehicleParts(): Promise<Record<string, Sprite>> {
  const drawings = partDrawings()
  const parts = (['Q', 'C', 'H', 'D'] as const).flatMap(place =>
    [2, 3, 4, 5, 6, 7].map(grade => [`part_${place}${grade}`, drawings[partSlot(place, grade)]]),
  )
  return fit(Object.fromEntries(parts))
}
