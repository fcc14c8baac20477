import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { logger } from '@/core/logger'
import { tip } from '@/ui/utils/tip'

/** Says what opens a slot. */
export function PopLockTips(slot: number) {
  const [level, stage] = tables.car_skill_hole.get(slot)!.openlimit
  if (app.datamodel.Get('Drone').GetDroneLv() < level) return tip('Public.limitLv', level)
  const before = tables.main_dup.get(stage - 1)
  if (before) tip('Public.limitDup', new LocalizationParams(before.name))
  else logger.error('main_dup can not find dupID: ', stage)
}
