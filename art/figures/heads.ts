/*
 * Turns the partners, suits, monsters and bosses into drawings of the head alone, keyed by name.
 * The four groups are spread into one object, so a name found in two groups keeps the later one.
 */
import { PARTNERS, SUITS } from './cast'
import { BOSSES, MONSTERS } from './foes'
import { monster } from './monsters/monster'
import { type Parts, person } from './people/person'

/**
 * The slot order is the paint order, with the hat last and so on top; a slot without a part adds
 * nothing.
 */
const head = (parts: Parts) =>
  ['pifu头', 'pifu右眼', 'pifu左眼', 'pifu嘴', '帽子'].map(slot => parts[slot] ?? '').join('')

const mapValues = <From>(record: Record<string, From>, to: (value: From) => string) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, to(value)]))

/** Everybody's head with its hat, round the neck at (0, 0). */
export const HEADS = {
  ...mapValues(PARTNERS, ({ look }) => head(person(look))),
  ...mapValues(SUITS, look => head(person(look))),
  ...mapValues(MONSTERS, ({ look }) => head(monster(look))),
  ...mapValues(BOSSES, ({ look }) => head(monster(look, true))),
}
