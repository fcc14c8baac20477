type Fields = Record<string, unknown>

const isObject = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Keys that are numbers name things, which come and go; all others are fields. */
const fieldsOf = (value: object) => Object.keys(value).filter(key => Number.isNaN(Number(key)))

const lacks = (old: Fields, fresh: Fields): boolean =>
  fieldsOf(fresh).some(field => {
    const [has, needs] = [old[field], fresh[field]]
    return !(field in old) || (isObject(has) && isObject(needs) && lacks(has, needs))
  })

function fill(old: Fields, fresh: Fields) {
  for (const field of fieldsOf(fresh)) {
    const [has, needs] = [old[field], fresh[field]]
    if (!(field in old)) old[field] = needs
    else if (isObject(has) && isObject(needs)) fill(has, needs)
  }
}

/** Objects and lists that are up to date, as far as this run has read them. */
const checked = new WeakSet<object>()
/** The fields of each kind, with those of the objects in them. */
const shapes = new Map<string, Fields>()

const shapeOf = (value: object): Fields =>
  Object.fromEntries(
    fieldsOf(value).map(field => {
      const inner = (value as Fields)[field]
      return [field, isObject(inner) ? shapeOf(inner) : 0]
    }),
  )

/**
 * Gives an object that an older version of the game saved the fields that came since, as a new one has them. What is
 * costly to make, or rolls dice, has a `kind`: then it is made when something is missing, and once to know its fields.
 */
export function upToDate<T extends object>(old: T, make: () => T, kind?: string) {
  if (checked.has(old)) return old
  checked.add(old)
  if (kind && !shapes.has(kind)) shapes.set(kind, shapeOf(make()))
  const shape = kind ? shapes.get(kind)! : (make() as Fields)
  if (lacks(old as Fields, shape)) fill(old as Fields, kind ? (make() as Fields) : shape)
  return old
}

/** Remembers what one of this kind consists of. */
export function asNew<T extends object>(value: T, kind: string) {
  if (!shapes.has(kind)) shapes.set(kind, shapeOf(value))
  checked.add(value)
  return value
}

/** The same for all in a list. Making one may look at the list. */
export function eachUpToDate<T extends object>(list: T[], make: (old: T) => T, kind: string) {
  if (checked.has(list)) return
  checked.add(list)
  for (const old of list) upToDate(old, () => make(old), kind)
}
