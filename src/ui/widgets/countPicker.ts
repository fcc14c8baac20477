import { View } from '@/engine/component'
import { Handlers } from '@/engine/handlers'
import { clamp } from '@/engine/math'
import type { EditBox } from '@/engine/widgets/editBox'

/** A number from 1 to `max` that the player types, or reaches in steps. */
export class CountPicker extends View {
  box!: EditBox
  max = 1
  /** Another number was picked. */
  readonly onPick = new Handlers()
  private count = 1

  get value() {
    return this.count
  }

  /** A screen may begin with too many; they stay until the player picks. */
  set value(count: number) {
    this.count = count
    this.box.string = String(count)
  }

  /** 0 when there is nothing to pick. */
  private get least() {
    return Math.min(1, this.max)
  }

  pick(count: number) {
    this.value = clamp(count, this.least, this.max)
    this.onPick.emit()
  }

  onStep(_: unknown, step: number) {
    const count = this.value + step
    this.value = step < 0 ? Math.max(this.least, count) : Math.min(this.max, count)
    this.onPick.emit()
  }

  onTyped() {
    this.pick(Math.floor(Number(this.box.string)) || 1)
  }
}
