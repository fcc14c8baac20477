/*
 * Lists the deals of one period at a time and fills the list again whenever a purchase is
 * reported. The chosen tab sets `period`, and `showPacks` derives the rest from the tables and the
 * purchase counts.
 */
import { PackKind } from '@/activity/packKind'
import { app, tables } from '@/core/app'
import { View } from '@/engine/component'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { List } from '@/ui/widgets/list'
import { welfareEvent } from '../welfareEvents'
import { DealCard } from './dealCard'

/** Packs that come back each day, week and month. */
export class DailyDealComp extends View {
  periods!: ToggleGroup
  packs!: List
  private period = 1

  override onEnable() {
    app.datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.showPacks, this)
    this.periods.toggles[0].setIsCheckedWithoutNotify(true)
    this.period = 1
    this.showPacks()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  choosePeriod(_: unknown, index: number) {
    // Tabs count from 0 and `resetType` from 1, so the weekly tab at index 1 selects 2.
    this.period = index + 1
    this.showPacks()
    this.packs.scrollTo(0)
  }

  /** Those that are sold out end the list. */
  private showPacks() {
    const isLeft = ({ id, times }: { id: number; times: number }) =>
      app.datamodel.Get('WelFare').GetDailyGiftData(id).num < times
    // `filter` makes a new array, so sorting leaves the table alone. If pack 3 is sold out and 5
    // and 9 are not, the order becomes 5, 9, 3.
    const packs = tables.activity_buy
      .getDataList()
      .filter(({ type, resetType }) => type === PackKind.DAILY_DEAL && resetType === this.period)
      .sort((a, b) => Number(isLeft(b)) - Number(isLeft(a)) || a.id - b.id)
    this.packs.fill(DealCard, packs)
  }
}
