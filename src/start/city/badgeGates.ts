/*
 * Ties badges to the features they belong to, so that a badge stays silent while its feature is
 * locked. `gateBadges` puts a condition on each path and then listens to the main line, whose
 * progress can open features. At each refresh the reminders of newly opened features run, so their
 * models set the badges again. It needs `app.reddot` and the `MainLine` model to exist.
 */
import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { isOnTop } from '@/explore/tower/rules'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { updateFirstChargeBadge, updateTowerBadge } from '@/player/playerBadges'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { WAR_ORDER_TYPE } from '@/welfare/rules'

const { WOT_ARENA, WOT_DUP, WOT_TOWER, WOT_BOSS } = WAR_ORDER_TYPE

/**
 * The numbers 0 to `MAX_FORMATION_SLOT` − 1, used to give each slot its own gem and gene path.
 */
const slots = Array.from({ length: MAX_FORMATION_SLOT }, (_, slot) => slot)

/**
 * One feature may gate several paths, as `FIRST_CHARGE` does, but a path has one feature here. The
 * tower's path is missing from the list because its condition has a second part, added in
 * `gateBadges`.
 */
const gates: [path: string, feature: Feature][] = [
  [RedDotConfig.PartnerRoot(), Feature.PARTNERS],
  [RedDotConfig.Recruit(), Feature.RECRUIT],
  [RedDotConfig.Mail(), Feature.MAIL],
  [RedDotConfig.Task(), Feature.TASKS],
  [RedDotConfig.CampRoot(), Feature.CAMP],
  [RedDotConfig.Friend(), Feature.FRIENDS],
  [RedDotConfig.MakeHoly(), Feature.RELIC_FORGE],
  [RedDotConfig.ExchangeMoney(), Feature.EXCHANGE],
  [RedDotConfig.WelFare(), Feature.WELFARE],
  [RedDotConfig.WarOrderArena(), Feature.LOCAL_ARENA],
  [RedDotConfig.WarOrderDup(), Feature.LEVEL_PASS],
  [RedDotConfig.WarOrderTower(), Feature.TOWER_PASS],
  [RedDotConfig.WarOrderBoss(), Feature.WORLD_BOSS],
  [RedDotConfig.Recharge14Days(), Feature.RECHARGE_14_DAYS],
  [RedDotConfig.FirstChargeTips(), Feature.FIRST_CHARGE],
  [RedDotConfig.FirstCharge(), Feature.FIRST_CHARGE],
  ...slots.map((slot): [string, Feature] => [RedDotConfig.GemRoot(slot), Feature.GEMS]),
  ...slots.map((slot): [string, Feature] => [RedDotConfig.GeneRoot(slot), Feature.GENES]),
  [RedDotConfig.WorldBoss(), Feature.WORLD_BOSS],
  [RedDotConfig.ArenaLocal(), Feature.LOCAL_ARENA],
  [RedDotConfig.BaseVehicleRoot(), Feature.VEHICLE],
  [RedDotConfig.VehicleAssistToggle(), Feature.ASSIST_SKILLS],
  [RedDotConfig.Guild(), Feature.GUILD],
]

/** A badge that is set while its own gate is closed is forgotten. When the gate opens, its model sets it again. */
const reminders: [feature: Feature, remind: () => void][] = [
  [Feature.EXCHANGE, () => app.datamodel.Get('Shop').showFreeExchanges()],
  [Feature.TOWER, () => updateTowerBadge(app.datamodel.Get('Player').playerData)],
  [Feature.FIRST_CHARGE, () => updateFirstChargeBadge(app.datamodel.Get('Player').playerData)],
  [Feature.LOCAL_ARENA, () => app.datamodel.Get('WelFare').SetWarOrderReddot(WOT_ARENA)],
  [Feature.LEVEL_PASS, () => app.datamodel.Get('WelFare').SetWarOrderReddot(WOT_DUP)],
  [Feature.TOWER_PASS, () => app.datamodel.Get('WelFare').SetWarOrderReddot(WOT_TOWER)],
  [Feature.WORLD_BOSS, () => app.datamodel.Get('WelFare').SetWarOrderReddot(WOT_BOSS)],
]

/** Nothing calls for the player in a feature that is still locked. */
export function gateBadges() {
  // `Check` is passed as a bare method, so `systemOpen` goes along as its context and the feature
  // as its argument.
  for (const [path, feature] of gates) app.reddot.addCondition(path, systemOpen.Check, systemOpen, feature)
  // At the top there is no use for keys.
  const mayClimb = () => systemOpen.Check(Feature.TOWER) && !isOnTop()
  // The arrow function uses no `this`, hence the null context.
  app.reddot.addCondition(RedDotConfig.ExploreTower(), mayClimb, null)
  // The reminders still waiting. Those of features that are open from the start are among them and
  // run at the first refresh.
  let locked = reminders
  app.datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, () => {
    // What is still locked is settled before any reminder runs, so each one is either run or kept,
    // not both.
    const isLocked = new Set(locked.filter(([feature]) => !systemOpen.Check(feature)))
    // If only `EXCHANGE` has opened, `showFreeExchanges` runs and the other six go on waiting.
    for (const reminder of locked) if (!isLocked.has(reminder)) reminder[1]()
    // A reminder that has run is dropped, so later refreshes do not repeat it.
    locked = [...isLocked]
  })
}
