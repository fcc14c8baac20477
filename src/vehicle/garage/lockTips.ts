import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { tip } from '@/ui/utils/tip'

/** The text, with what goes into it, that says what opens a slot. */
export function slotLock(slot: number): [langId: string, needed: unknown] {
  const [level, stage] = tables.car_skill_hole.get(slot)!.openlimit
  if (app.datamodel.Get('Drone').GetDroneLv() < level) return ['Public.limitLv', level]
  return ['Public.limitDup', new LocalizationParams(tables.main_dup.get(stage - 1)!.name)]
}

export const PopLockTips = (slot: number) => tip(...slotLock(slot))
