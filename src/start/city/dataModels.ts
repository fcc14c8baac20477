/*
 * Creates the player's data models one after another and starts the badge keepers between them.
 * Each model is stored under a name, by which the rest of the game fetches it with
 * `datamodel.Get`. `Player` is not among them, though the ranking model reads it in `onInit`, so
 * it must exist beforehand, as must `app.net`.
 */
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { ExploreMapDataModel } from '@/explore/map/exploreMapDataModel'
import { PetExploreMapDataModel } from '@/explore/petMap/petExploreMapDataModel'
import { ResourceGrabDataModel } from '@/explore/resourceGrab/resourceGrabDataModel'
import { TowerDataModel } from '@/explore/tower/towerDataModel'
import { HandBookDataModel } from '@/gear/handBook/handBookDataModel'
import { keepGearBadges } from '@/partner/gearBadges'
import { keepPartnerBadges } from '@/partner/partnerBadges'
import { PartnerDataModel } from '@/partner/partnerDataModel'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { SupplyChestDataModel } from '@/player/chest/supplyChestDataModel'
import { DronesDataModel } from '@/player/drone/dronesDataModel'
import { ProfitDataModel } from '@/player/idle/profitDataModel'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { TaskDataModel } from '@/player/task/taskDataModel'
import { AreanaDataModel } from '@/pvp/arena/arenaDataModel'
import { CampDataModel } from '@/pvp/camp/campDataModel'
import { ArenaLocalDataModel } from '@/pvp/localArena/arenaLocalDataModel'
import { ADDataModel } from '@/shop/ad/adDataModel'
import { RecruitDataModel } from '@/shop/recruit/recruitDataModel'
import { ShopDataModel } from '@/shop/shopDataModel'
import { ChatDataModel } from '@/social/chat/chatDataModel'
import { FriendDataModel } from '@/social/friend/friendDataModel'
import { GuildDataModel } from '@/social/guild/guildDataModel'
import { MailDataModel } from '@/social/mail/mailDataModel'
import { RankingDataModel } from '@/social/ranking/rankingDataModel'
import { keepVehicleBadges } from '@/vehicle/vehicleBadges'
import { VehicleDataModel } from '@/vehicle/vehicleDataModel'
import { WelfareDataModel } from '@/welfare/welfareDataModel'

/** The order binds: while it is made, a model reads only those before it. */
export function createDataModels() {
  const { datamodel } = app
  // Comes first, so that every model below can read it while being made.
  datamodel.Create(ServerTimeDataModel, 'serverTime')
  datamodel.Create(BagDataModel, 'Bag')
  datamodel.Create(DronesDataModel, 'Drone')
  datamodel.Create(PartnerDataModel, 'Partner')
  // The badge keepers follow bag, drones and partners, so these three are there for them. Whatever
  // they need from a later model has to wait until it is made.
  keepPartnerBadges()
  keepGearBadges()
  datamodel.Create(ProfitDataModel, 'Profit')
  datamodel.Create(ShopDataModel, 'Shop')
  datamodel.Create(ExploreMapDataModel, 'ExploreMap')
  // The names are exact keys: this one and `camp` begin with a small letter, unlike their
  // neighbours.
  datamodel.Create(PetExploreMapDataModel, 'petExploreMap')
  datamodel.Create(HandBookDataModel, 'HandBook')
  datamodel.Create(TaskDataModel, 'Task')
  datamodel.Create(SupplyChestDataModel, 'Chest')
  // `gateBadges` listens to this model, so it can run only after this point.
  datamodel.Create(MainLineDataModel, 'MainLine')
  datamodel.Create(RecruitDataModel, 'Recruit')
  datamodel.Create(TowerDataModel, 'Tower')
  datamodel.Create(MailDataModel, 'Mail')
  datamodel.Create(FriendDataModel, 'Friend')
  // Asks the server for the player's own places as it starts. Whether to include the guild board
  // it learns from `Player`, since `Guild` is made only further down.
  datamodel.Create(RankingDataModel, 'Ranking')
  datamodel.Create(CampDataModel, 'camp')
  // Spelled with a capital F in the middle, and fetched by that spelling when the war order badges
  // are set again.
  datamodel.Create(WelfareDataModel, 'WelFare')
  datamodel.Create(AreanaDataModel, 'Arena')
  datamodel.Create(ActivityDataModel, 'Activity')
  // The ranking view falls back on this model for the own guild, but only when a board is drawn,
  // so its late place does no harm there.
  datamodel.Create(GuildDataModel, 'Guild')
  datamodel.Create(ResourceGrabDataModel, 'ResourceGrab')
  datamodel.Create(ArenaLocalDataModel, 'ArenaLocal')
  // The name differs from the class: it is fetched as `BaseVehicle`.
  datamodel.Create(VehicleDataModel, 'BaseVehicle')
  // Placed after the vehicle model for the same reason as the partner badges above: the model has
  // to be there first.
  keepVehicleBadges()
  datamodel.Create(ADDataModel, 'AD')
  // As the last one it may read all the others; a new model that depends on any of these belongs
  // after them.
  datamodel.Create(ChatDataModel, 'Chat')
}
