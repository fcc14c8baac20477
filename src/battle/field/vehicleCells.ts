/*
 * Fills one cell per child of its node with a slot's picture, its rounds and a shade.
 * `update_car_skill` reads the slots off a vehicle and passes them to `showSlots`, which can also
 * be called with slots made elsewhere. Cells and slots are matched by position alone.
 */
import { Feature } from '@/config/feature'
import { tables } from '@/core/app'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Label } from '@/engine/pictures/label'
import { surroundings } from '../surroundings'
import type { MCVController } from '../units/mcvController'

/** One assist skill: 0 for an empty slot, and the rounds until it fires. */
interface AssistSlot {
  skill: number
  rounds: number
}

/** Shows the vehicle's assist skills and how many rounds each still waits. */
export class VehicleCells extends View {
  update_car_skill(vehicle: MCVController | null) {
    this.node.active = !!vehicle && surroundings.isOpen(Feature.ASSIST_SKILLS)
    if (!vehicle) return
    const slots = this.node.children.map((_, i) => {
      // Slots count from 1, cells from 0. Without a skill `rounds` stays 0 and `waitOf` isn't
      // asked.
      const skill = vehicle.car_skill_slot.get(i + 1)?.skill ?? 0
      return { skill, rounds: skill && vehicle.waitOf(i + 1) }
    })
    this.showSlots(slots)
  }

  showSlots(slots: AssistSlot[]) {
    this.node.children.forEach((cell, i) => {
      const { skill, rounds } = slots[i] ?? { skill: 0, rounds: 0 }
      const icon = cell.getChildByPathComponent('icon', LoadSpriteAtlas)
      const picture = skill && tables.skill_icon.get(skill)?.icon
      if (icon) {
        icon.node.active = !!picture
        if (picture) icon.Url = picture
      }
      const label = cell.getChildByPathComponent('Label', Label)
      if (label) label.text = skill && rounds ? String(rounds) : ''
      const shade = cell.getChildByName('SpriteSplash')
      // A skill with 0 rounds left loses both its number and its shade.
      if (shade) shade.active = !skill || rounds > 0
    })
  }
}
