import type { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'

const ALWAYS = -1

/** Tells which features are open to the player, by the rows of `system_open_limit`. */
export class systemOpen {
  /** Nothing is open before the current stage is known. */
  static Check(systemId: Feature) {
    const mainLine = app.datamodel.Get('MainLine')
    if (!mainLine?.dup_cid) return false
    const row = tables.system_open_limit.get(systemId)
    if (!row) return true
    const [droneLevel, stage] = row.openlimit
    const clock = app.serverData
    return (
      app.datamodel.Get('Drone').GetDroneLv() >= droneLevel &&
      mainLine.dup_cid >= stage &&
      clock.GetServerOpenDays() >= row.openday &&
      clock.GetCreateRoleDays() >= row.creatorRoleDay &&
      (row.activityGroupId === ALWAYS ||
        app.datamodel.Get('Activity').hasActivityOpenTime(row.activityGroupId))
    )
  }

  /** All features, those of the earliest stage first. */
  static GetCheckList() {
    return [...tables.system_open_limit.getDataList()].sort((a, b) => a.openlimit[1] - b.openlimit[1])
  }

  /** The locked ones, the next to open first. */
  static GetLockList() {
    return systemOpen.GetCheckList().filter(({ id }) => !systemOpen.Check(id))
  }

  /** Place among the locked features, -1 for an open one. */
  static lockSystemIndex(systemId: number) {
    return systemOpen.GetLockList().findIndex(({ id }) => id === systemId)
  }

  /** Is the feature among the next to open? */
  static hasSystemTips(systemId: number) {
    const [next] = systemOpen.GetLockList()
    return !!next && tables.system_open_limit.get(systemId)?.openlimit[1] === next.openlimit[1]
  }

  /** The features to announce when a stage is reached. */
  static getPreviewSystem(stage: number) {
    return systemOpen.GetCheckList().filter(({ icon, openlimit }) => icon && openlimit[1] === stage)
  }
}
