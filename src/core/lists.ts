type Sortable = number | string | boolean | null | undefined

/** One criterion of a sort: the values of both items and its weight. */
interface SortKey {
  a: Sortable
  b: Sortable
  p: number
}

/**
 * Weighs two items for `sort`: the one with the larger or only present values comes first. The weight of each
 * side is appended to `out`.
 */
export function getSortValue(criteria: SortKey[], out: number[] = []) {
  let first = 0
  let second = 0
  for (const { a, b, p } of criteria) {
    const hasA = a !== null && a !== undefined
    const hasB = b !== null && b !== undefined
    // The tenth lets a criterion of weight 0 still break ties.
    if (hasA && (!hasB || a > b)) first += p + 0.1
    else if (hasB && (!hasA || b > a)) second += p + 0.1
  }
  out.push(first, second)
  return Math.sign(second - first)
}

/** Adds `item` unless the list has it already. */
export function addItem<T>(list: T[], item: T) {
  if (!list.includes(item)) list.push(item)
}

/** A list that is told anew. Records that are known take what is new in them: pages hold on to those that they show. */
export function renew<T extends object>(known: T[], told: T[], idOf: (record: T) => unknown) {
  const held = new Map(known.map(record => [idOf(record), record]))
  return told.map(record => Object.assign(held.get(idOf(record)) ?? record, record))
}

/** Takes the first `item` out of the list. */
export function deleteItem<T>(list: T[], item: T) {
  const index = list.indexOf(item)
  if (index !== -1) list.splice(index, 1)
}
