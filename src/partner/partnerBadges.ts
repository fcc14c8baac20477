/*
 * Listens to the partner, drone, player and bag models and to the rebirth reply, and recomputes
 * the red dots that each change can affect. The `show` functions keep no state: they read the
 * models afresh and write 1 or 0 under a badge key. Level badges hang on formation slots, star
 * badges on slots and on partners, fragment and relic badges on item ids. The models must exist
 * before `keepPartnerBadges` runs, and a second call would register every listener twice.
 */
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType, BagTabType, PropType } from '@/player/bag/goods'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { playerEvent } from '@/player/playerEvents'
import { RedDotConfig } from '@/ui/redDotConfig'
import { MsgID_ReBorn } from './messages'
import { MAX_FORMATION_SLOT, type PartnerData } from './partnerData'
import { partnerEvent } from './partnerEvents'

const { BT_GOODS, BT_HOLY, BT_PET } = BagDataType

/** Keeps the badges current that say who can gain levels or stars, and of whom there are enough fragments. */
export function keepPartnerBadges() {
  const partners = app.datamodel.Get('Partner')
  const drone = app.datamodel.Get('Drone')
  const bag = app.datamodel.Get('Bag')
  const { LevelUP, BreakLvUp, StarUP, FormationUpdate } = partnerEvent
  // A change of formation puts other partners behind the slot badges, so it refreshes levels and
  // stars alike.
  for (const event of [LevelUP, BreakLvUp, FormationUpdate]) partners.on(event, showLevels)
  for (const event of [StarUP, FormationUpdate]) partners.on(event, showStars)
  // The drone's level caps the partners' levels, so its progress can switch their badges too.
  for (const event of [DroneEvent.INIT, DroneEvent.LV_UP, DroneEvent.LV_BREAK]) drone.on(event, showLevels)
  app.datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, showLevels)
  for (const show of [showLevels, showStars]) app.net.hear(MsgID_ReBorn, show)

  bag.on(BagDataModel.event.INIT_BAG, (kind: BagDataType) => {
    if (kind === BT_HOLY) showRelics(bag.GetBagDataByDataType(BT_HOLY).map(({ cid }) => cid))
    if (kind !== BT_PET) return
    showLevels()
    showStars()
    const fragments = bag.GetBagDatasByTab(BagTabType.BT_FRAGMENT) ?? []
    showFragments(fragments.map(({ data }) => data.cid))
  })
  bag.on(BagDataModel.event.REFRESH_ITEM, (kind: BagDataType, cids: Set<number>) => {
    if (kind === BT_GOODS) {
      if (cids.has(goods.can)) showLevels()
      // Ids without a row in `prop_stencil` drop out here, before `showFragments` reads their rows
      // unchecked.
      const fragments = [...cids].filter(cid => tables.prop_stencil.find(cid)?.type === PropType.FRAGMENT)
      if (fragments.length) showStars()
      showFragments(fragments)
    } else if (kind === BT_PET) {
      showStars()
      // Fragments only call for somebody not yet owned, so a partner's arrival must clear the
      // badge on his own fragments.
      showFragments([...cids].map(cid => tables.pet.get(cid)!.chip))
      // Set for each partner row in the event; nothing in these functions resets it.
      for (const cid of cids) app.reddot.setValue(RedDotConfig.HeadCid(cid), 1)
    } else if (kind === BT_HOLY) {
      // Copies of a relic decide for its other stars too.
      showRelics([...cids, ...bag.GetBagDataByDataType(BT_HOLY).map(({ cid }) => cid)])
    }
  })
}

function showLevels() {
  const partners = app.datamodel.Get('Partner')
  app.reddot.setValue(
    RedDotConfig.DroneLvUp(),
    Number(app.datamodel.Get('Drone').IsDroneCanLvUpTenOrBreakUp()),
  )
  // Ordinary levels count only from ten up: a partner at 21 whose plan reaches 30 gets no badge,
  // one whose plan reaches 31 does. A due breakthrough counts as soon as its items suffice.
  inSlots(RedDotConfig.PartnerIdxLvUp, partner => partners.IsPartnerCanLvUpOrBreakUp(partner))
}

function showStars() {
  const partners = app.datamodel.Get('Partner')
  inSlots(RedDotConfig.PartnerIdxStarUp, partner => partners.IsPartnerCanStarUp(partner))
  // The slot badges cover the formation alone; these cover each owned partner, keyed by `cid`.
  for (const partner of partners.GetPartnerList()) {
    const badge = RedDotConfig.SurviverCidStarUp(partner.cid)
    app.reddot.setValue(badge, Number(partners.IsPartnerCanStarUp(partner)))
  }
}

function showFragments(ids: number[]) {
  for (const id of ids) {
    const isWhole = app.datamodel.Get('Partner').IsChipCanSynthesis(id)
    app.reddot.setValue(RedDotConfig.BagChipItem(id), Number(isWhole))
  }
}

function showRelics(ids: number[]) {
  const partners = app.datamodel.Get('Partner')
  // A refreshed id may have no copies left, for example after the relic was put on. Its badge then
  // goes to 0 without asking whether it could gain a star.
  const isThere = (id: number) => app.datamodel.Get('Bag').GetGoodsNum(id, BT_HOLY) > 0
  for (const id of ids) {
    const calls = isThere(id) && partners.IsBagHolyCanStarUp(id)
    app.reddot.setValue(RedDotConfig.BagHolyCid(id), Number(calls))
  }
}

/** Badges belong to the slots of the formation; those of an empty slot go. */
export function inSlots(badge: (slot: number) => string, calls: (partner: PartnerData) => boolean) {
  // Visits empty slots too: with slot 1 vacant its badge node is removed, while an occupied slot
  // without a call keeps a node with value 0.
  for (let slot = 0; slot < MAX_FORMATION_SLOT; slot++) {
    const partner = app.datamodel.Get('Partner').GetEquipedPartnerBySlot(slot)
    if (partner) app.reddot.setValue(badge(slot), Number(calls(partner)))
    else app.reddot.removeNode(badge(slot))
  }
}
