import { tables } from '@/core/app'
import { AMOUNT, type AttributeCfgData } from '@/gear/attributes'
import { MsgId_PartnerAttUpgrade } from '@/partner/messages'
import type { PartnerData } from '@/partner/partnerData'
import { Attribute, type AttributeData, attributeOf } from '@/player/attributes'
import { BagDataType } from '@/player/bag/goods'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { onEnter } from '../game/moments'
import { part, type Role } from '../game/role'
import { counts, rank } from '../social/places'

const HUNDRED_PERCENT = 10_000

/** Adds up what makes a partner strong. */
class Strength {
  private amounts = new Map<number, number>()
  private shares = new Map<number, number>()

  flat(attributes: number[], values: number[], times = 1) {
    attributes.forEach((key, i) => {
      this.amounts.set(key, this.amount(key) + values[i] * times)
    })
  }

  /** In hundredths of a percent. Special attributes are percentages themselves, so these simply add up. */
  percent(attributes: number[], values: number[]) {
    attributes.forEach((key, i) => {
      const sum = key <= Attribute.SPEED ? this.shares : this.amounts
      sum.set(key, (sum.get(key) ?? 0) + values[i])
    })
  }

  /** Amounts and shares mixed, as gems, relics and medicine bring them. */
  add(bonuses: AttributeCfgData[]) {
    for (const { attType, attValue, attValueType } of bonuses) {
      if (attValueType === AMOUNT) this.flat([attType], [attValue])
      else this.percent([attType], [attValue])
    }
  }

  total() {
    return new Map([...this.amounts].map(([key, amount]) => [key, Math.floor(amount * this.worth(key))]))
  }

  /** What one more of an amount comes to. */
  worth(key: number) {
    return 1 + (this.shares.get(key) ?? 0) / HUNDRED_PERCENT
  }

  private amount(key: number) {
    return this.amounts.get(key) ?? 0
  }
}

type Source = (sum: Strength, partner: PartnerData, role: Role) => void
const sources: Source[] = []

/** Something that makes partners stronger: gear, drone, vehicle … */
export const strengthensBy = (source: Source) => {
  sources.push(source)
}

strengthensBy((sum, { quality, lv, star }) => {
  const { attribute, value, upattribute, upattValues } = tables.pet_level.get(quality)!
  sum.flat(attribute, value)
  sum.flat(upattribute, upattValues, lv - 1)
  for (const row of tables.pet_upstar.getDataList()) {
    if (row.quality === quality && row.star <= star) sum.percent(row.attribute, row.value)
  }
})

/** Each breakthrough raises what is there by then. */
export function measure(role: Role, partner: PartnerData) {
  const sum = new Strength()
  for (const source of sources) source(sum, partner, role)
  const total = sum.total()
  const { upattribute, upattValues } = tables.pet_level.get(partner.quality)!
  const gains = new Map(upattribute.map((key, i) => [key, upattValues[i] * sum.worth(key)]))
  for (const { quality, section, attribute, value } of tables.pet_break.getDataList()) {
    if (quality !== partner.quality || section > partner.section) continue
    attribute.forEach((key, i) => {
      const raise = value[i] / HUNDRED_PERCENT
      const current = total.get(key) ?? 0
      total.set(key, current + Math.floor(raise * current))
      gains.set(key, (gains.get(key) ?? 0) * (1 + raise))
    })
  }
  partner.att = listOf(total)
  partner.levelGain = listOf(gains)
  partner.ff = force(partner.att)
}

const listOf = (attributes: Map<number, number>): AttributeData[] =>
  [...attributes].map(([key, val]) => ({ key, val }))

const { ATTACK, ARMOR, HP, HIT } = Attribute
const weights = new Map([
  [ATTACK, 10],
  [ARMOR, 5],
  [HP, 1],
])
/** Everybody hits; only what is beyond that makes a difference. */
const beyondUsual = ({ key, val }: AttributeData) => (key === HIT ? val - HUNDRED_PERCENT : val)
export const force = (att: AttributeData[]) =>
  Math.round(att.reduce((sum, each) => sum + beyondUsual(each) * (weights.get(each.key) ?? 0.1), 0))

/** Those in the formation. */
export const fightersOf = (role: Role) =>
  role.bag.list<PartnerData>(BagDataType.BT_PET).filter(({ i = -1 }) => i >= 0)

const attackOf = (role: Role) => fightersOf(role).reduce((sum, { att }) => sum + attributeOf(att, ATTACK), 0)

/** What the attacks of the formation add up to, and the most that it was since the last stage. */
export const punch = part('punch', role => {
  const now = attackOf(role)
  return { now, most: now }
})

/** Call it after anything that makes partners or their formation stronger or weaker. */
export function strengthen(role: Role) {
  const partners = role.bag.list<PartnerData>(BagDataType.BT_PET)
  for (const partner of partners) {
    const before = JSON.stringify(partner.att)
    measure(role, partner)
    const { id, ff, att, levelGain } = partner
    if (JSON.stringify(att) !== before) role.push(MsgId_PartnerAttUpgrade, { petId: id, ff, att, levelGain })
  }
  const attack = attackOf(role)
  Object.assign(punch(role), { now: attack, most: Math.max(attack, punch(role).most) })
  const { server, pid, info } = role
  info.ff = fightersOf(role).reduce((sum, { ff }) => sum + ff, 0)
  rank(server, RANKING_TYPE.RT_FF, pid, info.ff)
}

counts(RANKING_TYPE.RT_FF, ({ info }) => info.ff)

// The rules may have changed since the last time.
onEnter(strengthen)
