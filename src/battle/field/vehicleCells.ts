import { tables } from '@/core/app'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Label } from '@/engine/pictures/label'
import { surroundings } from '../surroundings'
import type { MCVController } from '../units/mcvController'

const ASSIST_FEATURE = 42

/** Shows the vehicle's assist skills and how many rounds each still waits. */
export class VehicleCells extends View {
  update_car_skill(vehicle: MCVController | null) {
    this.node.active = !!vehicle && surroundings.isOpen(ASSIST_FEATURE)
    if (!vehicle) return
    this.node.children.forEach((cell, i) => {
      const slot = i + 1
      const row = vehicle.car_skill_slot.get(slot)
      const rounds = row ? vehicle.waitOf(slot) : 0
      const icon = cell.getChildByPathComponent('icon', LoadSpriteAtlas)
      const picture = row && tables.skill_icon.get(row.skill)?.icon
      if (icon) {
        icon.node.active = !!picture
        if (picture) icon.Url = picture
      }
      const label = cell.getChildByPathComponent('Label', Label)
      if (label) label.text = rounds ? String(rounds) : ''
      const shade = cell.getChildByName('SpriteSplash')
      if (shade) shade.active = !row || rounds > 0
    })
  }
}
