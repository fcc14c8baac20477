import { app } from '@/core/app'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { currencyFields } from '@/player/currencies'
import { fieldEvents } from '@/player/playerEvents'

/** Calls back whenever the player has more or less of an item, wherever it is kept. */
export function watchItem(item: number, changed: () => void, target: object) {
  const { datamodel } = app
  const field = currencyFields[item]
  if (field) return datamodel.Get('Player').on(fieldEvents[field]!, changed, target)
  const look = (_kind: number, cids: Set<number>) => {
    if (cids.has(item)) changed.call(target)
  }
  datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, look, target)
}
