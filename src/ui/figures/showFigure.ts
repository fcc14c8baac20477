import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import { ACTION_STATE, Figure } from './skin'

type Shown = (figure: Figure) => void

/** Shows a partner in one of its looks. */
export const showFigure = (loader: LoadNode, { model, weaponId }: TableRecord<'pet_skin'>, onShown?: Shown) =>
  showModel(loader, model, weaponId[0], onShown)

/** Shows a monster that looks to the left. */
export const showMonster = (loader: LoadNode, { model, initWeapons }: TableRecord<'monster_stencil'>) =>
  showModel(loader, model, initWeapons[0], figure => {
    figure.flipX = true
  })

/** Shows a figure at rest with its weapon. One that rests there already isn't disturbed. */
export function showModel(loader: LoadNode, model: number, weapon: number, onShown?: Shown) {
  loader.onDone = ({ attachNode }) => {
    const figure = attachNode?.getComponent(Figure)
    if (!figure) return
    holdWeapon(figure, weapon)
    figure.isGray = false
    const isResting = figure.skeleton.current?.name === figure.findAnimation(ACTION_STATE.IDEL)
    if (!isResting) figure.play(ACTION_STATE.IDEL, true)
    onShown?.(figure)
  }
  const row = tables.model_stencil.get(model)
  if (row) loader.Url = `model/${row.model}`
  else logger.error('model is null! model id is ', model)
}

/** Puts a weapon into the figure's hand, with the ways in which it is held and used. */
export function holdWeapon(figure: Figure, weaponId: number) {
  const weapon = tables.weapon.get(weaponId)
  if (!weapon) return
  weapon.actionlist.forEach((animation, state) => {
    figure.setAtionState(state, animation)
  })
  const held = weapon.model && tables.model_stencil.get(weapon.model)
  if (held) figure.setClothes(weapon.attachPoint, held.model)
}
