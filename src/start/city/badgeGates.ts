import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'

const slots = Array.from({ length: MAX_FORMATION_SLOT }, (_, slot) => slot)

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
  [RedDotConfig.ExploreTower(), Feature.TOWER],
  [RedDotConfig.WorldBoss(), Feature.WORLD_BOSS],
  [RedDotConfig.ArenaLocal(), Feature.LOCAL_ARENA],
  [RedDotConfig.BaseVehicleRoot(), Feature.VEHICLE],
  [RedDotConfig.VehicleAssistToggle(), Feature.ASSIST_SKILLS],
  [RedDotConfig.Guild(), Feature.GUILD],
]

/** Nothing calls for the player in a feature that is still locked. */
export function gateBadges() {
  for (const [path, feature] of gates) app.reddot.addCondition(path, systemOpen.Check, systemOpen, feature)
}
