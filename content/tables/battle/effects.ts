/*
 * Lists the battle effects by name, each with its id and the layer it is drawn on. `effect` gives
 * other tables the id for a name, and `effectRows` writes the same list out as table rows, so an
 * id is stated in one place.
 */
import type { Row } from '@/config/schema'

/** Where an effect is drawn. */
const onUnit = 0
const aboveAll = 1

/**
 * `as const` keeps the names as exact keys, so a misspelt effect fails to compile.
 */
const effects = {
  slash: [7300000, onUnit],
  smash: [7300001, onUnit],
  shot: [7301000, aboveAll],
  lob: [7301001, aboveAll],
  droneBullet: [7301004, aboveAll],
  shotHit: [7301500, aboveAll],
  blast: [7301501, aboveAll],
  droneHit: [7301504, aboveAll],
  angerFull: [7302000, onUnit],
  heal: [7303000, onUnit],
  shield: [7303001, onUnit],
  buffUp: [7303002, onUnit],
  buffDown: [7303003, onUnit],
  stun: [7303004, onUnit],
  burn: [7303005, onUnit],
  cast: [7303006, onUnit],
  ready: [7304000, onUnit],
  // Of the vehicle's assist skills.
  rocket: [7304010, aboveAll],
  fireworks: [7304011, aboveAll],
  airbag: [7304012, aboveAll],
  zapped: [7304013, aboveAll],
  honk: [7304014, aboveAll],
  smog: [7304015, aboveAll],
  radar: [7304016, aboveAll],
} as const

export type Effect = keyof typeof effects

/** Effect ids by name. */
export const effect = Object.fromEntries(Object.entries(effects).map(([name, [id]]) => [name, id])) as Record<
  Effect,
  number
>

export const effectRows: Row<'effect_stencil'>[] = Object.entries(effects).map(([name, [id, top]]) => ({
  id,
  name,
  srcattach: '',
  dstattach: '',
  scale: 1,
  sound: 0,
  is_attach: 0,
  speed: 0,
  top,
}))
