import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import type { PlayerInfo } from '@/net/loginMessages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { enhancedFirstCharge } from './rules'

/** Constant that says how many tower keys are worth a badge. */
const TOWER_KEYS = 9000610

/** Counts the login prizes that wait. */
export function updateLoginPrizeBadge({ day, loginprize = [] }: PlayerInfo) {
  const waiting = tables.login_prize.getDataList().filter(({ id }) => id <= day && !loginprize.includes(id))
  app.reddot.setValue(RedDotConfig.ActivityGroup(ActivityGroup.LOGIN_PRIZES), waiting.length)
}

export function updateTowerBadge({ endless_times }: PlayerInfo) {
  const enough = Number.parseInt(tables.discrete_data.get(TOWER_KEYS)?.data ?? '', 10)
  app.reddot.setValue(RedDotConfig.ExploreTower(), endless_times >= enough ? 1 : 0)
}

/** Draws attention to the enhanced first purchase until it is made. */
export function updateFirstChargeBadge({ enhanced_first_recharge = [] }: PlayerInfo) {
  const isBought = enhanced_first_recharge.some(({ cid }) => cid === enhancedFirstCharge()?.id)
  app.reddot.setValue(RedDotConfig.FirstChargeTips(), isBought ? 0 : 1)
}
