/*
 * Holds rules for single rows that the form of a member cannot express: members that must agree
 * with each other, or whose meaning depends on another member. Each rule gets the row and all
 * data, and returns one fault or a list of them, where falsy entries mean nothing is wrong. Items
 * are checked through typedItemFault, and drops are unfolded through contents.
 */
import { BuffKind, Trigger } from '@/battle/rules/codes'
import { CurrencyType } from '@/config/currencyType'
import { DropKind } from '@/config/dropKind'
import { NESTED_DROP } from '@/config/itemTables'
import type { Row, TableName } from '@/config/schema'
import { EventType } from '@/explore/eventType'
import { PropType, UseMode, useModes } from '@/player/bag/goods'
import { AdKind } from '@/shop/ad/kind'
import { UIID } from '@/ui/uiid'
import type { Data } from './data'
import { typedItemFault } from './members'
import { contents } from './trades'

type Fault = string | false | undefined

/**
 * The satisfies clause demands a table for each event type, while the declared type keeps lookups
 * by plain number possibly undefined.
 */
const eventTables: Partial<Record<number, TableName>> = {
  [EventType.BATTLE]: 'duplication_stencil',
  [EventType.TALK]: 'talk_stencil',
  [EventType.FIND]: 'drop_c',
  [EventType.PARTNER]: 'pet',
} satisfies Record<EventType, TableName>
const screens: string[] = Object.values(UIID)

const sum = (list: number[]) => list.reduce((total, n) => total + n, 0)
/**
 * Sorted and without repeats, so translations may reorder or repeat places: '{1} of {0}, {1}'
 * gives '{0},{1}'. A text without places gives an empty string.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\d+\}/g))].sort().join()
const paidInCash = ({ upgradeCosts }: { upgradeCosts: number[] }) =>
  upgradeCosts[0] !== CurrencyType.CASH && 'price is not cash'

/** What the rows of some tables must keep beyond the form of their members. */
export const rowRules: { [T in TableName]?: (row: Row<T>, data: Data) => Fault | Fault[] } = {
  advertise: ({ type, param }, data) =>
    type === AdKind.GOODS && !data.has('drop_c', param) && `no drop_c ${param}`,

  // A passive that does not exist fails as well, since its stype is then undefined.
  buff_stencil: ({ actionType, params: [, passive] }, { rows }) =>
    actionType === BuffKind.MARK &&
    rows.passive_skill_stencil.find(({ id }) => id === passive)?.stype !== Trigger.MARKS &&
    `tag names ${passive}, which is no mark passive`,

  car: ({ holeSize, skinicon, skinsite }) =>
    (holeSize !== skinicon.length || holeSize !== skinsite.length) &&
    `${holeSize} slots, looks for ${skinicon.length} and ${skinsite.length}`,

  /** Constants that name things. */
  discrete_data({ id, data: text }, data) {
    // Both separators count alike, so '1,20;3' has the parts 1, 20 and 3. Ids not listed below
    // have no rule.
    const parts = text.split(/[,;]/)
    if (id === 9000601) return !data.has('medicine', Number(parts[1])) && `no medicine ${parts[1]}`
    if (id === 9000614) return !data.has('main_dup', Number(parts[0])) && `no main_dup ${parts[0]}`
    if (id === 9000800) return parts.filter(key => !data.hasText(key)).map(key => `no text ${key}`)
  },

  // The lists type, item and rate run in parallel. A choice must have no rates, other drops one
  // for each entry. The tolerance of 0.1 allows for rounded shares: three times 33.33 is 99.99 and
  // passes.
  drop_c: ({ rateType, type, item, rate }, data) => [
    ...item.map((id, i) =>
      type[i] === NESTED_DROP
        ? !data.has('drop_c', id) && `no drop_c ${id}`
        : typedItemFault(type[i], id, data),
    ),
    rate.length !== (rateType === DropKind.CHOICE ? 0 : item.length) &&
      `${item.length} entries, ${rate.length} rates`,
    rateType === DropKind.ONE_OF && Math.abs(sum(rate) - 100) > 0.1 && `weights add up to ${sum(rate)}`,
  ],

  dup_explorer_event({ eventType, eventData }, data) {
    const table = eventTables[eventType]
    return table && !data.has(table, eventData) && `no ${table} ${eventData}`
  },

  // The id is the stage followed by one digit, the index into groupId: 61000052 means stage
  // 6100005, index 2. A group id of 0 counts as no wave.
  dup_monster_talk: ({ id }, { rows }) =>
    !rows.main_dup.find(stage => stage.id === Math.floor(id / 10))?.groupId[id % 10] && 'no such wave',

  jumpto_ui: ({ targetui }) => !screens.includes(targetui) && `no screen ${targetui}`,

  // A row with both texts empty passes the first check; only one empty text is a fault.
  language_ui: ({ origin_text, en_text }) => [
    !en_text !== !origin_text && 'one language has no text',
    placeholders(en_text) !== placeholders(origin_text) && 'the languages fill different places',
    /\p{Script=Han}/u.test(en_text) && 'the English text is Chinese',
  ],

  legion_skill: ({ id, maxLevel }, data) =>
    !data.has('legion_skill_level', `${id}, ${maxLevel}`) && `cannot reach its level ${maxLevel}`,

  // Only the number after the last # of each piece counts, so '3#12,15' asks for 12 and 15. Empty
  // pieces are dropped, so an empty guide_id passes.
  main_dup: ({ guide_id }, data) =>
    guide_id
      .split(',')
      .filter(Boolean)
      .map(piece => Number(piece.split('#').at(-1)))
      .map(step => !data.has('guide_stencil', step) && `no guide_stencil ${step}`),

  // Spare levels are allowed, missing ones are not. The first row of home_monster_level stands for
  // the length of all, and that table must not be empty.
  monster_group: ({ monsterId, monster_level, attr_times }, { rows }) => [
    monsterId.length > monster_level.length && 'monsterId is longer than monster_level',
    attr_times.length !== rows.home_monster_level[0].value.length &&
      'attr_times and the values of home_monster_level differ in length',
  ],

  msg_lang: ({ key, en_text }, data) => en_text !== '' && !data.hasText(key) && `no text ${key}`,

  // A weapon of 0 needs no row; the skill has to exist in any case.
  passive_skill_stencil: ({ stype, params: [skill, weapon] }, data) =>
    stype === Trigger.KILLING && [
      !data.has('skill_stencil', skill) && `no skill_stencil ${skill}`,
      weapon !== 0 && !data.has('weapon', weapon) && `no weapon ${weapon}`,
    ],

  // An initSkin without a row fails too, because its petId is undefined.
  pet: ({ id, initSkin }, { rows }) =>
    rows.pet_skin.find(skin => skin.id === initSkin)?.petId !== id && `look ${initSkin} is another partner's`,

  pet_level_cost: paidInCash,
  player_level: paidInCash,

  prop_stencil({ type, value, value2, jump_id }, data) {
    if (useModes[type] === UseMode.USE && jump_id.some(Boolean)) return 'has jumps, so the bag never uses it'
    // Undefined when value names no drop, so the checks for packs and choices also catch a missing
    // drop.
    const mode = data.rows.drop_c.find(({ id }) => id === value)?.rateType
    if (type === PropType.PACK) return mode !== DropKind.ONE_OF && `drop ${value} gives no random entry`
    if (type === PropType.CHOICE) return mode !== DropKind.CHOICE && `drop ${value} gives no choice`
    // One message covers both a missing partner and a value2 that is not positive.
    if (type === PropType.FRAGMENT) return (!data.has('pet', value) || value2 <= 0) && `no partner ${value}`
    if (type === PropType.SUPPLY_CHEST) return !mode && `no drop_c ${value}`
    if (type === PropType.BATTERY) return !data.has('player_battery', value) && `no player_battery ${value}`
  },

  // Compares in one direction only: a draw may give items that the showcase leaves out. Nested
  // drops are unfolded on both sides.
  recruit({ propPool, probable_id }, data) {
    const found = contents(probable_id, data)
    return contents(propPool, data)
      .filter(item => !found.includes(item))
      .map(item => `shows ${item}, which no draw gives`)
  },

  // Group 3 needs a passive row under its own id, groups below 3 need skill_type 1 or 2, and
  // higher groups have no rule.
  skill_stencil: ({ id, group, skill_type }, data) => {
    if (group === 3) return !data.has('passive_skill_stencil', id) && 'passive without a trigger'
    return group < 3 && skill_type !== 1 && skill_type !== 2 && `cannot be cast: type ${skill_type}`
  },

  system_open_limit: ({ activity_group_id }, { rows }) =>
    activity_group_id !== -1 &&
    !rows.operating_activities.some(({ group }) => group === activity_group_id) &&
    `no activity of group ${activity_group_id}`,
}
