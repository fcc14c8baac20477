import type { Row, TableName } from '@/config/schema'
import type { Data } from './data'
import { typedItemFault } from './members'

type Fault = string | false | undefined

const NESTED_DROP = 19
const CASH = 10

const sum = (list: number[]) => list.reduce((total, n) => total + n, 0)
const placeholders = (text: string) => [...new Set(text.match(/\{\d+\}/g))].sort().join()
const paidInCash = ({ upgradeCosts }: { upgradeCosts: number[] }) =>
  upgradeCosts[0] !== CASH && 'price is not cash'

/** What the rows of some tables must keep beyond the form of their members. */
export const rowRules: { [T in TableName]?: (row: Row<T>, data: Data) => Fault | Fault[] } = {
  buff_stencil: ({ actionType, params: [, passive] }, { rows }) =>
    actionType === 8 &&
    rows.passive_skill_stencil.find(({ id }) => id === passive)?.stype !== 7 &&
    `tag names ${passive}, which is no mark passive`,

  car: ({ holeSize, skinicon, skinsite }) =>
    (holeSize !== skinicon.length || holeSize !== skinsite.length) &&
    `${holeSize} slots, looks for ${skinicon.length} and ${skinsite.length}`,

  drop_c: ({ rateType, type, item, rate }, data) => [
    ...item.map((id, i) =>
      type[i] === NESTED_DROP
        ? !data.has('drop_c', id) && `no drop_c ${id}`
        : typedItemFault(type[i], id, data),
    ),
    rate.length !== (rateType === 3 ? 0 : item.length) && `${item.length} entries, ${rate.length} rates`,
    rateType === 2 && Math.abs(sum(rate) - 100) > 0.1 && `weights add up to ${sum(rate)}`,
  ],

  dup_explorer_event: ({ eventType, eventData }, data) =>
    eventType === 2 && !data.has('talk_stencil', eventData) && `no talk_stencil ${eventData}`,

  dup_monster_talk: ({ id }, { rows }) =>
    !rows.main_dup.find(stage => stage.id === Math.floor(id / 10))?.groupId[id % 10] && 'no such wave',

  language_ui: ({ origin_text, en_text }) => [
    !en_text !== !origin_text && 'one language has no text',
    placeholders(en_text) !== placeholders(origin_text) && 'the languages fill different places',
  ],

  main_dup: ({ guide_id }, data) =>
    guide_id
      .split(',')
      .filter(Boolean)
      .map(piece => Number(piece.split('#').at(-1)))
      .map(step => !data.has('guide_stencil', step) && `no guide_stencil ${step}`),

  msg_lang: ({ key, en_text }, data) => en_text !== '' && !data.hasText(key) && `no text ${key}`,

  pet: ({ id, initSkin }, { rows }) =>
    rows.pet_skin.find(skin => skin.id === initSkin)?.petId !== id && `look ${initSkin} is another partner's`,

  pet_level_cost: paidInCash,
  player_level: paidInCash,

  prop_stencil: ({ type, value, value2 }, { rows }) => {
    const mode = rows.drop_c.find(({ id }) => id === value)?.rateType
    if (type === 1) return mode !== 2 && `drop ${value} gives no random entry`
    if (type === 3) return mode !== 3 && `drop ${value} gives no choice`
    if (type === 2) return (!rows.pet.some(({ id }) => id === value) || value2 <= 0) && `no partner ${value}`
  },

  skill_stencil: ({ id, group, skill_type }, data) => {
    if (group === 3) return !data.has('passive_skill_stencil', id) && 'passive without a trigger'
    return group < 3 && skill_type !== 1 && skill_type !== 2 && `cannot be cast: type ${skill_type}`
  },
}
