import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { List } from '@/ui/widgets/list'
import { IsCarSkillCanActive, IsCarSkillCanLvUp } from '../assists'
import { CS_VEHICLE_SKILL_EQUIP } from '../messages'
import { assistSkill } from '../rules'
import { AssistRow, type AssistTab } from './assistRow'
import type { AssistSlot } from './assistSlot'

/** Which assist skills there are, which lie in the four slots, and in which order they go off. */
export class AssistPage extends View {
  skillTC!: ToggleGroup
  skillList!: List
  skillSlotNode: AssistSlot[] = []
  /** Where a dragged skill lies above everything. */
  dragLayer!: Node
  private tab: AssistTab = 'bag'
  /** In an order that stays while the player taps. */
  private carSkillBag: Skill[] = []

  override onLoad() {
    const slots = this.skillSlotNode.map(({ icons }) => icons)
    for (const { drag } of this.skillSlotNode) {
      drag.rootView = this.dragLayer
      drag.targetNodes = slots
      drag.onDropItem = (from, to) => this.onItemDropped(slots.indexOf(from), slots.indexOf(to))
    }
  }

  show() {
    this.skillTC.choose(this.skillTC.toggles[0], true)
    this.showSlots()
  }

  /** Skills took slots or left them. */
  refresh() {
    this.showSlots()
    this.showRows()
  }

  onCarSkillToggleChecked(_: unknown, index: number) {
    this.tab = index === 0 ? 'bag' : 'selection'
    const groups = tables.car_skill.getDataList().flatMap(({ group, level }) => (level === 1 ? group : []))
    this.carSkillBag = groups.map(skillOf).sort(orders[this.tab])
    this.showRows()
  }

  private showSlots() {
    this.skillSlotNode.forEach((place, i) => {
      place.show(i + 1)
    })
  }

  private showRows() {
    this.skillList.fill(
      AssistRow,
      this.carSkillBag.map(({ group }) => ({ row: skillOf(group), tab: this.tab })),
    )
  }

  private onItemDropped(from: number, to: number) {
    const skill = app.datamodel.Get('BaseVehicle').GetActiveSkillBySlot(from + 1)
    if (skill) app.net.ask(new CS_VEHICLE_SKILL_EQUIP(skill.group, to + 1))
  }
}

type Skill = TableRecord<'car_skill'>

/** An assist skill at its level, or at the first one. */
const skillOf = (group: number) =>
  assistSkill(group, app.datamodel.Get('BaseVehicle').GetActiveSkillInBag(group)?.lv ?? 1)!

const byWeight =
  (...keys: [value: (skill: Skill) => number | boolean, p: number][]) =>
  (a: Skill, b: Skill) =>
    getSortValue(keys.map(([value, p]) => ({ a: value(a), b: value(b), p })))

/** What can be done now comes first, or what lies in a slot. */
const orders: Record<AssistTab, (a: Skill, b: Skill) => number> = {
  bag: byWeight(
    [({ group }) => IsCarSkillCanActive(group), 10_000],
    [({ group }) => IsCarSkillCanLvUp(group), 1000],
    [({ id }) => id, 10],
  ),
  selection: byWeight(
    [({ group }) => !!app.datamodel.Get('BaseVehicle').GetArrangeSkillByGroup(group), 1000],
    [({ group }) => !!app.datamodel.Get('BaseVehicle').GetActiveSkillInBag(group), 100],
    [({ id }) => id, 10],
  ),
}
