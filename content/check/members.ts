/*
 * Checks one value of a row against the kind its member declares. The form is tested first; then
 * the value is flattened into the names it holds, and each name is looked up by a special rule or
 * in the table it names. Rules give a message or something falsy, and only messages reach the
 * caller, so an empty list means no fault. Names of art are checked only when art is passed in.
 */
import { itemTable, typeCodes } from '@/config/itemTables'
import type { TableName } from '@/config/schema'
import type { Kind, Named } from '@/config/schema/types'
import type { Art } from './art'
import type { Data } from './data'
import { forms } from './forms'

const itemFault = (id: number, data: Data) => {
  const table = itemTable(id)
  if (!table) return `no table holds item ${id}`
  return !data.has(table, id) && `no ${table} ${id}`
}

/** What is wrong with an item under its type code. */
export const typedItemFault = (type: number, id: number, data: Data) => {
  const table = itemTable(id)
  const code = table && typeCodes[table]
  // A table with a type code fits by that code alone. Otherwise a currency row must match both
  // type and id.
  const fits = code
    ? code === type
    : data.rows.currency.some(currency => currency.type === type && currency.id === id)
  return itemFault(id, data) || (!fits && `item ${id} is not of type ${type}`)
}

type Fault = string | false | undefined

/**
 * The mapped type demands a rule for every name that is not a table. Since value is never, each
 * rule can declare its own parameter type, and callers have to cast.
 */
const special: { [N in Exclude<Named, TableName>]: (value: never, data: Data, art?: Art) => Fault } = {
  item: itemFault,
  // Passes unchecked only when id is 0 and count is not positive: [0, 0, 0] passes, [1, 0, 5] is
  // looked up.
  cost: ([type, id, count]: number[], data) => (count > 0 || id !== 0) && typedItemFault(type, id, data),
  currencyType: (type: number, data: Data) =>
    !data.rows.currency.some(currency => currency.type === type) && `no currency of type ${type}`,
  limit: ([, stage]: number[], data) => stage > 0 && !data.has('main_dup', stage) && `no main_dup ${stage}`,
  // Ids past the last row pass, so this relies on main_dup ending with its highest id. If it ends
  // at 6100050, a missing 6100030 is a fault and 6100051 is not.
  stage: (id: number, data) =>
    (id < 6100000 || (!data.has('main_dup', id) && id <= (data.rows.main_dup.at(-1)?.id ?? 0))) &&
    `no main_dup ${id}`,
  frame: (name: string, _, art) =>
    name !== '' && name !== '0' && art && !art.hasFrame(name) && `no frame ${name}`,
  texture: (path: string, _, art) => art && !art.hasTexture(path) && `no picture ${path}`,
  backdrop: (name: string, data, art) => special.texture(`Battle/texture/${name}` as never, data, art),
  model: (name: string, _, art) => art && !art.hasModel(name) && `no figure model/${name}`,
  effect: (name: string, _, art) => art && !art.hasEffect(name) && `no figure effect/${name}`,
}

export const isNone = (value: unknown) => value === 0 || value === -1

/** The values that name something, and whether they may name nothing. */
export const namesIn = (
  { form, names, first, optional }: Kind<unknown>,
  value: unknown,
): [values: unknown[], optional?: boolean] => {
  if (form === 'num' || form === 'text') return [[value], optional]
  // Rules for cost and limit read positions, so their lists stay whole. Other lists are flattened:
  // [[7, 5], [8, 6]] gives 7 and 8 with first, otherwise all four.
  const whole = names === 'cost' || names === 'limit'
  const lists = form === 'nums' || form === 'texts' ? [value as unknown[]] : (value as unknown[][])
  return [
    whole ? lists.filter(list => list.length > 0) : lists.flatMap(list => (first ? list.slice(0, 1) : list)),
    true,
  ]
}

/** Everything wrong with the value of one member. */
export const memberFaults = (kind: Kind<unknown>, value: unknown, data: Data, art?: Art): string[] => {
  if (value === undefined) return ['is missing']
  // Must come before the casts below, which trust the form.
  if (!forms[kind.form](value)) return [`is not ${kind.form}: ${JSON.stringify(value)}`]
  if (kind.form === 'l10n') {
    // Null counts as key '0', which needs no text.
    const { key, text } = (value ?? { key: '0', text: '' }) as { key: string; text: string }
    return key === '' || key === '0' || text || data.hasText(key) ? [] : [`no text ${key}`]
  }
  const { names } = kind
  if (!names) return []
  const [named, optional] = namesIn(kind, value)
  const fault = (one: unknown): Fault => {
    if (optional && isNone(one)) return
    if (names in special) return special[names as keyof typeof special](one as never, data, art)
    return !data.has(names as TableName, one) && `no ${names} ${one}`
  }
  return named.map(fault).filter(found => typeof found === 'string')
}
