/*
 * Draws a floor of the skyscraper: its number and room, and on the player's own floor either the
 * guards or the chest. What shows follows from `state`: without one the floor is dark, with `pass`
 * 0 the guards stand there, and with `pass` 1 the chest appears if the floor has one. `Guard`
 * fills in a single resident from the monster table.
 */
import { MonsterType } from '@/battle/rules/codes'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Shape } from '@/engine/pictures/shape'
import type { Sprite } from '@/engine/pictures/sprite'
import type { ChestFigure } from '@/ui/figures/chestFigure'
import { showMonster } from '@/ui/figures/showFigure'
import { SetRaceIcon } from '@/ui/utils/frames'
import { partnerTint } from '@/ui/utils/quality'

const CHEST = 5
/** Room between two residents. */
const STEP = 113

type FloorRow = TableRecord<'endless_duplication_stencil'>

/** One of those who live on a floor: the figure, and the plate at the slab. */
export class Guard extends View {
  model!: LoadNode
  job!: Node
  lv!: LocalizationLable
  guardName!: LocalizationLable
  quality!: Shape

  show(id: number, level: number) {
    const monster = tables.monster_stencil.get(id)!
    showMonster(this.model, monster)
    this.model.node.scale = monster.type === MonsterType.BOSS ? 0.92 : 1.22
    SetRaceIcon(this.job, monster.job)
    this.lv.SetParams(level)
    this.guardName.Setl10Text(monster.name)
    this.quality.color = partnerTint(monster.quality)
  }
}

/** A floor of the skyscraper. Only the one to fight is lit. */
export class TowerFloor extends View {
  room!: Sprite
  title!: LocalizationLable
  guards: Guard[] = []
  mask!: Node
  light!: Node
  point!: Node
  chest!: ChestFigure
  RewardBoxPoint!: Node

  /** `state` of the floor where the player stands: none for all others. */
  show(row: FloorRow | undefined, state?: { pass: number; draw: number }) {
    // A place without a row, such as beyond the ends of the tower, is hidden and keeps its old
    // content.
    this.node.active = !!row
    if (!row) return
    this.title.SetParams(row.floorCount)
    // The room is also where the fight takes place.
    const { background } = tables.duplication_stencil.get(row.dupcid)!
    this.room.image = `res/ui/atlas/atlas-Tower:${background}`
    this.mask.active = !state
    this.light.active = !!state
    this.point.active = state?.pass === 0
    // A `dropId` of 0 means that the floor has no chest.
    const hasChest = state?.pass === 1 && row.dropId > 0
    this.RewardBoxPoint.active = hasChest
    // Guards are filled in only when they are to be seen; elsewhere `point` is off and hides
    // whatever they showed before.
    if (state?.pass === 0) this.showGuards(row.dupcid)
    if (hasChest) this.showChest(state.draw === 1)
  }

  private showGuards(stage: number) {
    const { guards, monsterLevel } = tables.duplication_stencil.get(stage)!
    const missing = guards.filter(id => !id).length
    // Each empty place, an id of 0, shifts the group by half a step: two missing give 2 * 113 / 2
    // = 113, a full row stays at 0.
    this.point.x = (missing * STEP) / 2
    for (const guard of this.guards) {
      // The place comes from the node's name, not from its order in the array: one leading
      // character, then a number from 1 on. A name ending in 3 after that character reads index 2
      // of `guards` and `monsterLevel`.
      const place = Number(guard.node.name.slice(1)) - 1
      guard.node.active = !!guards[place]
      if (guards[place]) guard.show(guards[place], monsterLevel[place])
    }
  }

  private showChest(isOpen: boolean) {
    this.chest.skin = CHEST
    // An opened chest turns grey and changes its idle animation, so both must be set on every
    // call.
    this.chest.isGray = isOpen
    this.chest.play(isOpen ? 'idle1' : 'idle3')
  }
}
