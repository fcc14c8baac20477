/*
 * Finds a guild boss's monster through two tables, hands its model and first weapon to
 * `showModel`, and words its health.
 */
import { tables } from '@/core/app'
import type { LoadNode } from '@/core/res/loadNode'
import { showModel } from '@/ui/figures/showFigure'
import type { Figure } from '@/ui/figures/skin'
import type { BossData } from './messages'

export function showBoss(loader: LoadNode, boss: number, onShown?: (boss: Figure) => void) {
  const { model, initWeapons } = tables.monster_stencil.get(tables.legion_boss.get(boss)!.monsterID)!
  showModel(loader, model, initWeapons[0], onShown)
}

/**
 * Rounded down: 999 of 1000 reads 99%, and 4 of 1000 reads 0% while the boss still has health.
 */
export const healthText = ({ hp, mhp }: BossData) => `${Math.floor((100 * hp) / mhp)}%`
