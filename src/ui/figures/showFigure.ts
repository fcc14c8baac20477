import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import { ACTION_STATE, skin as Figure } from './skin'

/** Shows a partner in one of its looks, at rest with its usual weapon. */
export function showFigure(
  loader: LoadNode,
  look: TableRecord<'pet_skin'>,
  onShown?: (figure: Figure) => void,
) {
  loader.onDone = ({ attachNode }) => {
    const figure = attachNode?.getComponent(Figure)
    if (!figure) return
    holdWeapon(figure, look.weaponId[0])
    figure.isGray = false
    figure.play(ACTION_STATE.IDEL, true)
    onShown?.(figure)
  }
  const model = tables.model_stencil.get(look.model)
  if (model) loader.Url = `model/${model.model}`
  else logger.error('model is null! skin id is ', look.id)
}

/** Puts a weapon into the figure's hand, with the ways to rest and to attack that go with it. */
export function holdWeapon(figure: Figure, weaponId: number) {
  const weapon = tables.weapon.get(weaponId)
  if (!weapon) return
  const [rest, attack] = weapon.actionlist
  figure.setAtionState(ACTION_STATE.IDEL, rest)
  figure.setAtionState(ACTION_STATE.ATTACK, attack)
  const held = weapon.model && tables.model_stencil.get(weapon.model)
  if (held) figure.setClothes(weapon.attachPoint, held.model)
}

/** Shows a monster at rest with its usual weapon, looking to the left. */
export function showMonster(loader: LoadNode, { model, initWeapons }: TableRecord<'monster_stencil'>) {
  loader.onDone = ({ attachNode }) => {
    const figure = attachNode?.getComponent(Figure)
    if (!figure) return
    holdWeapon(figure, initWeapons[0])
    figure.flipX = true
    figure.play(ACTION_STATE.IDEL, true)
  }
  loader.Url = `model/${tables.model_stencil.get(model)!.model}`
}
