/*
 * Builds the bag rows for partner fragments, one for each entry in the cast. A fragment's id is
 * computed from its partner's id, so the drops in packs.ts and the rows here agree without a
 * lookup table. Each row points back to its partner through `value`, and its intro depends on
 * whether the partner is its own base.
 */
import type { Row } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { BagTabType, PropType } from '@/player/bag/goods'
import { PARTNERS, type PartnerKey } from '../../../art/figures/cast'
import { baseOf } from '../partners/roster'
import { say } from './words'

const cast = Object.entries(PARTNERS).map(([look, { id, name }]) => ({
  id,
  look,
  name,
  base: PARTNERS[baseOf(look as PartnerKey)],
}))

/** 1 to 4, by the hundreds of a partner's id. */
const qualityOf = (partner: number) => Math.floor((partner % 1000) / 100) + 1

/** The first partner and the first fragment of each quality. */
const first: Record<number, [partner: number, fragment: number]> = {
  1: [3520001, 2100100],
  2: [3520100, 2100200],
  3: [3520200, 2100300],
  4: [3520300, 2100400],
}

/**
 * The distance from the first partner of a quality carries over: 3520210 is quality 3, so its
 * fragment is 2100300 + 3520210 - 3520200 = 2100310. A quality without an entry in `first` makes
 * this throw.
 */
export const fragmentOf = (partner: number) => {
  const [firstPartner, firstFragment] = first[qualityOf(partner)]
  return firstFragment + partner - firstPartner
}

/** The fragments of all partners of a quality. */
export const fragmentsOf = (quality: number) =>
  cast.filter(({ id }) => qualityOf(id) === quality).map(({ id }) => fragmentOf(id))

/**
 * Partners with the same foreign base share one text key, since the words depend on the base
 * alone.
 */
const intro = ({ id, base }: (typeof cast)[number]) =>
  base.id === id
    ? say('prop.intro.fragment', [
        '集齐10片可获得这位同伴，多余的可以升星。',
        'Ten of these make a partner. Any more make a better one.',
      ])
    : say(`prop.intro.fragment.${base.id}`, [
        `集齐10片可获得这位同伴。升星需要${base.name[0]}碎片。`,
        `Ten of these make a partner. For stars, collect shards of ${base.name[1]}.`,
      ])

/**
 * Item quality runs 4 to 7, three above the partner's. Fragments from 2100400 on, those of quality
 * 4, get no recruit shortcut.
 */
export const fragments: Row<'prop_stencil'>[] = cast.map(friend => {
  const { id: partner, look } = friend
  const [zh, en] = friend.name
  const id = fragmentOf(partner)
  return {
    id,
    name: say(`prop.name.${id}`, [`${zh}碎片`, `${en} Shard`]),
    intro: intro(friend),
    icon: `atlas-HeadIcon:${look}`,
    drop_effect: '',
    duplication: 0,
    quality: qualityOf(partner) + 3,
    value: partner,
    value2: 10,
    type: PropType.FRAGMENT,
    min: 0,
    max: 0,
    num_limit: -1,
    sell: 0,
    jump_id: id < first[4][1] ? [Shortcut.RECRUIT, Shortcut.CHESTS] : [Shortcut.CHESTS],
    list_id: 46,
    show: BagTabType.BT_FRAGMENT,
  }
})
