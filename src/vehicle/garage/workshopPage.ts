/*
 * Lets the player try looks on the parts of a car and sends the choice late. `show` takes a car
 * and picks its first part, a tab sets the slot and fills the looks, and a tap previews a look on
 * the lift and may leave a message in `pending`. `save` sends that message, and runs before
 * another car or part is taken up. Slots and grades count from 1, while the lists behind them
 * count from 0.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { ItemQualityBKImg } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'
import { CS_VEHICLE_SET_SKIN } from '../messages'
import type { Lift } from './lift'
import { chipQuality, type ShownCar } from './shownCar'

/** Where a part sits, by the first letter of its name in the figure. */
const PLACES: Record<string, string> = {
  Q: 'BaseVehicle.type.front',
  C: 'BaseVehicle.type.side',
  H: 'BaseVehicle.type.back',
  D: 'BaseVehicle.type.top',
}
/**
 * Takes the first letter of the first name listed for the slot: a name that begins with H gives
 * the text for the back.
 */
const placeOf = ({ config }: ShownCar, slot: number) => PLACES[config.skinsite[slot - 1][0][0]]

/** One of the looks of a part. */
export class Look extends View {
  itemBg!: LoadSpriteAtlas
  skinIcon!: LoadSpriteAtlas
  empty!: Node
  lock!: Node
  worn: Node[] = []

  show(quality: number, icon: string | undefined, isLocked: boolean) {
    this.itemBg.Url = ItemQualityBKImg[quality]
    this.empty.active = !icon
    this.skinIcon.node.active = !!icon
    if (icon) this.skinIcon.Url = icon
    this.skinIcon.node.opacity = isLocked ? 150 : 255
    this.lock.active = isLocked
  }

  set isWorn(value: boolean) {
    for (const mark of this.worn) mark.active = value
  }
}

/** Chooses how each part of the car looks. The server hears of it when the player is done with the part. */
export class WorkshopPage extends View {
  modifyTC!: ToggleGroup
  slotNames: LocalizationLable[] = []
  skinList: Look[] = []
  /**
   * Set by `VehicleView` when it opens.
   */
  lift!: Lift
  private car!: ShownCar
  private slot = 1
  /** Chosen and not sent yet. */
  private pending: CS_VEHICLE_SET_SKIN | null = null

  show(car: ShownCar) {
    this.save()
    this.car = car
    const { toggles } = this.modifyTC
    toggles.forEach((toggle, i) => {
      toggle.node.active = i < car.config.holeSize
      if (toggle.node.active) this.slotNames[i].SetLangId(placeOf(car, i + 1))
    })
    // The tab handler reads `car`, so that is set before a tab is chosen.
    this.modifyTC.choose(toggles[0], true)
  }

  OnCarStyleToggleChecked(_: unknown, index: number) {
    this.save()
    this.slot = index + 1
    const open = chipQuality(this.car, this.slot)
    const icons = this.car.config.skinicon[this.slot - 1]
    this.skinList.forEach((look, i) => {
      // With a chip of grade 3, looks 1 to 3 are open and 4 to 7 locked. The icons begin with look
      // 2: look 1 reads `icons[-1]`, gets undefined and shows the empty mark.
      look.show(i + 1, icons[i - 1], i + 1 > open)
    })
    this.mark(this.wearQuality)
  }

  OnSkinListItemSelected({ target }: Touch) {
    const quality = this.skinList.indexOf(target!.getComponent(Look)!) + 1
    const { car, slot } = this
    // Comes before the lock check, so a locked look can be seen on the car too.
    this.lift.preview(car, slot, quality)
    if (quality > chipQuality(car, slot)) {
      // Tapping a locked look also drops an open one chosen before it, and the mark returns to
      // what the server knows.
      this.pending = null
      this.mark(this.wearQuality)
      this.tellLock(quality)
      return
    }
    this.mark(quality)
    // The last tap wins. Going back to the worn look leaves nothing to send, and neither does a
    // slot without a chip or a car that isn't owned.
    this.pending =
      car.data && this.worn && quality !== this.wearQuality
        ? new CS_VEHICLE_SET_SKIN(car.data.id, slot, quality)
        : null
  }

  /** Sends what was chosen. */
  save() {
    const { pending } = this
    // Cleared before sending, so a second call in a row sends nothing.
    this.pending = null
    if (pending) app.net.ask(pending)
  }

  private get worn() {
    const { data } = this.car
    return data && app.datamodel.Get('BaseVehicle').GetFirmwareByPos(data, this.slot)
  }

  /** The look of the slot as the server knows it. */
  private get wearQuality() {
    // Without a chip the slot wears look 1, which matches what `chipQuality` leaves open.
    return this.worn?.quality ?? 1
  }

  private mark(quality: number) {
    this.skinList.forEach((look, i) => {
      look.isWorn = i + 1 === quality
    })
  }

  private tellLock(quality: number) {
    const chip = tables.firmware.getDataList().find(row => row.quality === quality)!
    const place = new LocalizationParams(placeOf(this.car, this.slot))
    tip(
      'BaseCar.SkinUnlockInfo',
      new LocalizationParams(this.car.config.name),
      place,
      new LocalizationParams(chip.name),
    )
  }
}
