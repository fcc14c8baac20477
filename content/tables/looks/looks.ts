/*
 * Builds the look rows: one default look for each partner in the roster, plus the suits for sale.
 * Both go through `look`, which fills the columns from the partner, the set and the bonus. Suit
 * ids are written by hand and must fit into the gaps that `defaultLook` leaves.
 */
import { ownClothes } from '@/config/goods'
import type { Row } from '@/config/schema'
import { noText } from '../../rows'
import type { Words } from '../../wording'
import { modelOf } from '../monsters/models'
import { type Partner, roster } from '../partners/roster'
import { weaponsFor } from '../partners/weapons'
import { say } from './words'

type Look = Row<'pet_skin'>

/** The look a partner comes in; the ids after it are for suits. */
const firstLooks: Record<number, [partner: number, look: number]> = {
  1: [3520001, 1600000],
  2: [3520100, 1600200],
  3: [3520200, 1600720],
  4: [3520305, 1600930],
}
/**
 * Partners next to each other are ten ids apart, which leaves nine for suits: 3520210 gives
 * 1600720 + 10 * 10 = 1600820, and its suits are 1600821 and 1600822.
 */
export const defaultLook = (partner: number) => {
  const [firstPartner, firstLook] = firstLooks[Math.floor((partner % 1000) / 100) + 1]
  return firstLook + 10 * (partner - firstPartner)
}

/**
 * The three attribute lists stay equally long: empty for a bonus of 0, two entries otherwise. Text
 * keys use the set, not the look, so suits of one set need the same words.
 */
const look = (
  id: number,
  { id: petId, special }: Partner,
  set: number,
  model: number,
  bonus: number,
  skinName: Words,
  getDesc?: Words,
): Look => ({
  id,
  petId,
  attTypes: bonus ? [1, 2] : [],
  attValues: bonus ? [bonus, bonus] : [],
  attValueTypes: bonus ? [0, 0] : [],
  skinName: say(`pet.skin.${set}`, skinName),
  weaponId: weaponsFor(special),
  model,
  getDesc: getDesc ? say(`pet.skin.get.${set}`, getDesc) : noText,
  skinBag: set,
  show: 1,
})

/** Suits for sale: look, partner it is cut for, set, model, bonus and name. */
const suits: [id: number, partner: number, set: number, model: number, bonus: number, name: Words][] = [
  [1600821, 3520210, 1690006, 7000500, 100, ['将军', 'The General']],
  [1600822, 3520210, 1690007, 7000501, 100, ['僵尸', 'Honorary Zombie']],
  [1600801, 3520208, 1690008, 7000502, 150, ['机甲', 'Mecha Pilot']],
  [1600942, 3520306, 1690009, 7000503, 150, ['女巫', 'Pumpkin Witch']],
  // Everybody has these two, so no suit hangs in the wardrobe unworn.
  [1600001, 3520001, 1690009, 7000503, 150, ['女巫', 'Pumpkin Witch']],
  [1600002, 3520001, 1690008, 7000502, 150, ['机甲', 'Mecha Pilot']],
  [1600081, 3520009, 1690006, 7000500, 100, ['将军', 'The General']],
  [1600082, 3520009, 1690007, 7000501, 100, ['僵尸', 'Honorary Zombie']],
]

/**
 * A suit whose partner is missing from the roster throws while this list is built. Sorting puts
 * the suits right after their partner's default look.
 */
export const looks: Look[] = [
  ...roster.map(partner =>
    look(defaultLook(partner.id), partner, ownClothes, modelOf('partners', partner.key), 0, [
      '日常穿搭',
      'Own Clothes',
    ]),
  ),
  ...suits.map(([id, partner, set, model, bonus, name]) =>
    look(id, roster.find(one => one.id === partner)!, set, model, bonus, name, [
      '在皮肤商店解锁',
      'Hangs in the Wardrobe',
    ]),
  ),
].sort((a, b) => a.id - b.id)
