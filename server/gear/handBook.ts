/*
 * Keeps a role's book of partners, relics and looks, and trades its points for rewards. `onFind`
 * pushes a hint when something new turns up; the player then enters it with an Active request,
 * which adds to `handbook_score`, and `CS_GetScoreReward` spends that score. `book(role)` holds
 * what was entered, and the Info requests list as waiting what the role has, or once reached,
 * beyond that.
 */
import { tables } from '@/core/app'
import * as MSG_HANDBOOK from '@/gear/handBook/messages'
import { nextReward, relicScore, starScore } from '@/gear/handBook/rules'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import { kindOf } from '../game/bag'
import { on } from '../game/handlers'
import { onFind } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { partnersOf } from '../partner/partners'

const { BT_HOLY, BT_PET, BT_SKIN } = BagDataType

type Counts = Record<number, number>

/** Highest star of each relic that a role has, by the first one's id. */
function relicsOf(role: Role) {
  const stars: Counts = {}
  // A worn relic is out of the bag, so both places are searched.
  const worn = partnersOf(role).flatMap(({ holy }) => (holy ? [holy] : []))
  for (const cid of [...worn, ...role.bag.list(BT_HOLY).map(relic => relic.cid)]) {
    const { rootId, star } = tables.holy.get(cid)!
    // With stars 1 and 3 of one relic the entry ends at 3, whatever their order.
    stars[rootId] = Math.max(star, stars[rootId] ?? 0)
  }
  return stars
}

export const book = part('handbook', role => ({
  /** The last reward that was claimed. */
  reward: 0,
  /** Stars entered of each partner; star 0 is the first. */
  partners: {} as Counts,
  /** Stars entered of each relic. */
  relics: {} as Counts,
  /** Stars that each relic ever reached: its copies may be used up since. */
  reached: relicsOf(role),
  looks: [] as number[],
}))

const list = (counts: Counts) => Object.entries(counts).map(([cid, times]) => ({ cid: +cid, times }))

/**
 * The book stores star + 1, so star 2 waits while 2 or less is entered and stops waiting at 3.
 */
const waits = (role: Role, { cid, star }: PartnerData) => star >= (book(role).partners[cid] ?? 0)

onFind((role, cid) => {
  const kind = kindOf(cid)
  if (kind === BT_PET) {
    const partner = partnersOf(role).find(each => each.cid === cid)
    if (partner && waits(role, partner)) role.push(MSG_HANDBOOK.msgID_PartnerUpdate, { cid })
  } else if (kind === BT_HOLY) {
    const { reached } = book(role)
    const { rootId, star } = tables.holy.get(cid)!
    // Only a rise is news: after star 3, finding star 1 of the same relic changes nothing.
    if (star <= (reached[rootId] ?? 0)) return
    reached[rootId] = star
    role.push(MSG_HANDBOOK.msgID_HolyBookUpdate, { cid: rootId, star })
  } else if (kind === BT_SKIN && role.bag.count(cid) === 1) {
    role.push(MSG_HANDBOOK.msgID_SkinBookUpdate, { cid })
  }
})

// ---- partners

on(MSG_HANDBOOK.CS_PartnersInfo, role => {
  const { reward, partners } = book(role)
  const waiting = partnersOf(role).filter(partner => waits(role, partner))
  return { cid: reward, data: waiting.map(({ cid }) => cid), info: list(partners) }
})

on(MSG_HANDBOOK.CS_PartnerActive, (role, { cid }) => {
  const { partners } = book(role)
  const partner = partnersOf(role).find(each => each.cid === cid) ?? refuse(Code.NoPartner)
  if (!waits(role, partner)) refuse(Code.AlreadyClaimed)
  // The score needs the old entry, so it is added before the entry is overwritten. A first entry
  // at star 2 gives 3 × quality.
  role.info.handbook_score += starScore(partner, partners[cid] ?? 0)
  partners[cid] = partner.star + 1
  return { cid, times: partners[cid] }
})

on(MSG_HANDBOOK.CS_GetScoreReward, role => {
  const pages = book(role)
  const next = nextReward(pages.reward)
  if (role.info.handbook_score < next.score) refuse(Code.NotClaimable)
  role.info.handbook_score -= next.score
  pages.reward = next.id
  return { cid: next.id, drop: role.giveDrop(next.dropId) }
})

// ---- relics

on(MSG_HANDBOOK.CS_HolyBookInfo, role => {
  const { relics, reached } = book(role)
  const waiting = list(reached).filter(({ cid, times }) => times > (relics[cid] ?? 0))
  return { data: waiting, info: list(relics) }
})

on(MSG_HANDBOOK.CS_HolyBookActive, (role, { cid }) => {
  const { relics, reached } = book(role)
  // `reached` is keyed by the first star's id, so the id of a higher star finds nothing and is
  // refused.
  const star = tables.holy.getDataMap().has(cid) ? reached[cid] : undefined
  if (!star) return refuse(Code.NoSuchItem)
  const entered = relics[cid] ?? 0
  if (star <= entered) refuse(Code.AlreadyClaimed)
  // Only the new stars score: reaching 3 with 1 entered scores 2.
  role.info.handbook_score += relicScore(cid, star - entered)
  relics[cid] = star
  return { cid, times: star }
})

// ---- looks

on(MSG_HANDBOOK.CS_SKinBookInfo, role => {
  const { looks } = book(role)
  const owned = role.bag.list(BT_SKIN).map(({ cid }) => cid)
  return { data: owned.filter(cid => !looks.includes(cid)), info: looks }
})

on(MSG_HANDBOOK.CS_SkinBookActive, (role, { cid }) => {
  const { looks } = book(role)
  const look = tables.pet_skin_bag.find(cid)
  // A look must still be in the bag when it is entered, while a relic only has to have been
  // reached once.
  if (!look || !role.bag.count(cid)) return refuse(Code.NoSuchItem)
  if (looks.includes(cid)) refuse(Code.AlreadyClaimed)
  looks.push(cid)
  role.info.handbook_score += look.score
  return { cid }
})
