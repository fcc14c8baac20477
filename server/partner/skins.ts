/*
 * Lets partners wear skins and counts the bonus of the one they wear. Wearing needs the matching
 * item in the bag, which is checked but not used up; strengthen then brings the new bonus into the
 * partner's attributes.
 */
import { ownClothes } from '@/config/goods'
import { tables } from '@/core/app'
import * as MSG_PARTER from '@/partner/messages'
import { BagDataType } from '@/player/bag/goods'
import { kindOf } from '../game/bag'
import { on } from '../game/handlers'
import { onEnter } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { partnerOf } from './partners'
import { strengthen, strengthensBy } from './strength'

/** Clothes are of use once, and the player may have them from elsewhere. */
export const hasClothes = ({ bag }: Role, item: number) =>
  kindOf(item) === BagDataType.BT_SKIN && bag.count(item) > 0

strengthensBy((sum, { pet_skin }) => {
  const { attTypes, attValues } = tables.pet_skin.get(pet_skin)!
  sum.percent(attTypes, attValues)
})

onEnter(role => {
  // Entering happens again and again, so the item is added only where it is missing.
  if (!role.bag.count(ownClothes)) role.bag.add(ownClothes, 1)
})

on(MSG_PARTER.CS_SKIN_WEAR, (role, { petId, cid }) => {
  const partner = partnerOf(role, petId)
  const skin = tables.pet_skin.find(cid)
  // An unknown skin has no petId and is refused here too.
  if (skin?.petId !== partner.cid) return refuse(Code.BadChoice)
  // The bag holds the skin under another number, its skinBag, not under cid.
  if (!role.bag.count(skin.skinBag)) refuse(Code.NoSuchItem)
  partner.pet_skin = cid
  strengthen(role)
  return { petId, cid }
})
