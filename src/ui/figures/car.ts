import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LoadNode } from '@/core/res/loadNode'
import type { Firmware } from '@/vehicle/vehicleData'
import { ACTION_STATE, Figure } from './skin'

/** Parts that show chips. */
const CHIP_PARTS = /^(C|Q|H|D)[0-9]*$/

type Chip = Pick<Firmware, 'pos' | 'quality'>

/** Gives the figure of a car its ways to move and the parts of its chips. */
export function dressCar(figure: Figure, car: TableRecord<'car'>, chips: Chip[] = []) {
  car.actionlist.forEach((animation, state) => {
    figure.setAtionState(state, animation)
  })
  figure.SetSlotRegExpVisible(CHIP_PARTS, false)
  for (const { pos, quality } of chips) figure.setSlotVisible(car.skinsite[pos - 1][quality - 1], true)
}

/** Shows a car at rest. */
export function showCar(loader: LoadNode, cid: number, chips: Chip[]) {
  const car = tables.car.get(cid)!
  loader.onDone = ({ attachNode }) => {
    const figure = attachNode!.getorAddComponent(Figure)
    dressCar(figure, car, chips)
    figure.play(ACTION_STATE.IDEL, true)
  }
  loader.Url = `model/${tables.model_stencil.get(car.model)!.model}`
}
