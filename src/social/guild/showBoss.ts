import { tables } from '@/core/app'
import type { LoadNode } from '@/core/res/loadNode'
import { holdWeapon } from '@/ui/figures/showFigure'
import { ACTION_STATE, skin as Figure } from '@/ui/figures/skin'
import type { BossData } from './messages'

/** Shows a boss at rest with his weapon. */
export function showBoss(loader: LoadNode, boss: number, onShown?: (boss: Figure) => void) {
  const { model, initWeapons } = tables.monster_stencil.get(tables.legion_boss.get(boss)!.monsterID)!
  loader.onDone = ({ attachNode }) => {
    const figure = attachNode?.getComponent(Figure)
    if (!figure) return
    holdWeapon(figure, initWeapons[0])
    figure.isGray = false
    figure.play(ACTION_STATE.IDEL, true)
    onShown?.(figure)
  }
  loader.Url = `model/${tables.model_stencil.get(model)!.model}`
}

export const healthText = ({ hp, mhp }: BossData) => `${Math.floor((100 * hp) / mhp)}%`
