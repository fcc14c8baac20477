/*
 * Registers the named checks that decide whether a step of the tutorial may begin. Each one is a
 * closure that asks the data models anew whenever it is called, so nothing is remembered here
 * between calls. The models therefore have to exist by the time a check runs, not just when it is
 * registered. Numeric arguments are converted before they are compared.
 */
import { batteries } from '@/config/goods'
import { app, tables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { logger } from '@/core/logger'
import { hasLost } from '@/player/mainScreen/firstChargeOffer'
import { RecruitType } from '@/shop/recruit/messages'
import { CASH_LESSON } from '@/ui/guide/guideEvent'
import { Guideline, heardAt } from '@/ui/guide/guideline'
import { GetServerTime } from '@/ui/utils/time'

/** Milliseconds of idle loot that a player has forgotten. */
const FORGOTTEN = 20 * MINUTE

/** Cash that is worth a lesson. */
const IDLE = 300
/** Milliseconds from one lesson on cash to the next, and the stage from which on nobody needs them. */
const REST = 10 * MINUTE
/**
 * Compared with `dup_cid`: 6100059 still allows the lesson, 6100060 no longer does.
 */
const KNOWN = 6100060

const operators = new Map<string, (a: number, b: number) => boolean>([
  ['<', (a, b) => a < b],
  ['==', (a, b) => a === b],
  ['>', (a, b) => a > b],
  ['>=', (a, b) => a >= b],
  ['<=', (a, b) => a <= b],
])

/** What the steps of the tutorial ask for before they begin. */
export function addGuideConditions() {
  const { datamodel } = app
  const owns = (item: number) => datamodel.Get('Bag').GetGoodsNum(item) > 0
  // A chest's `cid` serves as its item id in the bag. The assertion relies on the model having an
  // entry for kinds 0 and 1.
  const ownsChest = (kind: number) => owns(datamodel.Get('Chest').GetChestInfos(kind)!.cid)
  Guideline.addCondition('check_chest01_num', () => ownsChest(0))
  Guideline.addCondition('check_chest02_num', () => ownsChest(1))
  Guideline.addCondition('check_drone_lvup', most => {
    const drones = datamodel.Get('Drone')
    return drones.GetDroneLv() <= Number(most) && !!drones.GetNextCanLevelUp().IsMoneyEnough
  })
  Guideline.addCondition('check_idle_cash', () => {
    // Without a record of the lesson the time falls back to 0, so a player who never heard it
    // passes. One who heard it nine minutes ago does not.
    const isNew = GetServerTime() - app.user_storage.getNumber(heardAt(CASH_LESSON), 0) >= REST
    const isIdle = datamodel.Get('Player').playerData.mny >= IDLE
    if (!isNew || !isIdle || datamodel.Get('MainLine').dup_cid >= KNOWN) return false
    const partners = datamodel.Get('Partner')
    // Cash alone is not enough: there must be something to spend it on, the drone or at least one
    // partner in the formation.
    return (
      datamodel.Get('Drone').IsDroneCanLvUpTenOrBreakUp() ||
      partners.GetPartnersInFormation().some(partner => partners.IsPartnerCanLvUpOrBreakUp(partner))
    )
  })
  Guideline.addCondition('check_better_partner', () => datamodel.Get('Partner').IsBetterPartnerWaiting())
  Guideline.addCondition('check_card_num', () => {
    const ticket = tables.recruit.get(RecruitType.RT_PARTNER)?.costitem
    const isFree = datamodel.Get('Recruit').GetFreeRecruitRemainTime(RecruitType.RT_PARTNER) <= 0
    return isFree || (!!ticket && owns(ticket))
  })
  Guideline.addCondition(
    'check_battery_num',
    () => owns(batteries[0]) && datamodel.Get('Drone').GetBatteryRemainTime() <= 0,
  )
  Guideline.addCondition('check_cash_machine', () => {
    // The count must be exactly 0. While the shop has no data the optional chain gives undefined,
    // and the check fails instead of taking the player for a newcomer.
    const isUnknown = datamodel.Get('Shop').GetBuyMoneyData()?.ExchangeTime === 0
    return isUnknown && hasLost()
  })
  Guideline.addCondition('check_idle_loot', () => datamodel.Get('Profit').GetProfitTime() >= FORGOTTEN)
  Guideline.addCondition('check_playerInfo_property', checkRole)
  Guideline.addCondition(
    'check_explore_guide_open',
    () => datamodel.Get('ExploreMap').check_open_guide() === 1,
  )
}

/**
 * Compares one numeric field of the player with a value from the tutorial: a field of 5 with '>='
 * and '3' gives true. An unknown operator or a field that is no number is logged and counts as
 * fulfilled, so a bad entry does not hold the step back.
 */
function checkRole(field: string, operator: string, value: string) {
  const role = app.datamodel.Get('Player').playerData as unknown as Record<string, unknown>
  const own = role[field]
  const compare = operators.get(operator)
  if (typeof own === 'number' && compare) return compare(own, Number(value))
  logger.error(`没有找到Player属性 ${field} ${operator} ${value}`)
  return true
}
