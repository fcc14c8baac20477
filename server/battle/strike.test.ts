/*
 * Plays whole battles between a computer player's squad and four foes and reads from their rounds
 * what attributes do. Both tests go through one helper that runs the same 40 seeds each time, so
 * its calls differ only through the attributes they pass. One test compares the fights as text,
 * the other parses them and counts hits without effect.
 */
import { beforeAll, expect, test } from 'vitest'
import { type ActionData, ActionType, type RoundData } from '@/battle/battleResult'
import { seeded } from '@/battle/rules/random'
import { Attribute, attributeOf } from '@/player/attributes'
import { testServer } from '../../testing/server'
import { computerPlayers } from '../computerPlayers/neighbours'
import type { Role } from '../game/role'
import { formationOf } from '../partner/partners'
import { battle } from './battle'
import { heroes, squadOf } from './sides'

const { HIT, DODGE, DAMAGE_RATIO } = Attribute
/** One of each job. All of them stun. */
const FOES = [3520201, 3520208, 3520200, 3520218]
const STUN = 4110000

let role: Role
beforeAll(() => {
  role = computerPlayers(testServer().server)[25]
})

/** The rounds of 40 fights against foes that dodge, for a squad with more of one attribute. */
function fights(key = HIT, more = 0, dodge = 3000) {
  const squad = formationOf(role).map(partner => {
    const others = partner.att.filter(one => one.key !== key)
    // Merges the partner's entries for the key into one, on a copy, so the role's own partners
    // keep their values.
    return { ...partner, att: [...others, { key, val: attributeOf(partner.att, key) + more }] }
  })
  const foes = heroes(FOES, 500)
  for (const { makeup } of foes.fighters) makeup.attributes.push({ key: DODGE, val: dodge })
  return Array.from(
    { length: 40 },
    (_, seed) => battle(squadOf(role, squad), foes, seeded(seed)).result.bd.rs,
  )
}

test('whatever can be bought changes fights', () => {
  const plain = String(fights())
  const keys = Object.values(Attribute).filter(key => typeof key === 'number')
  // The foes' default dodge gives HIT something to work against.
  const idle = keys.filter(key => key !== DAMAGE_RATIO && String(fights(key, 5000)) === plain)
  expect(idle).toEqual([])
})

test('dodging makes hits miss, up to half of them, and what comes with a hit misses too', () => {
  const isMiss = (action: ActionData) => action.at === ActionType.HP && action.nhp + action.shp === 0
  const cases = [
    { hit: 0, dodge: 0, missed: 0 },
    { hit: 0, dodge: 3000, missed: 0.3 },
    { hit: 2000, dodge: 3000, missed: 0.1 },
    { hit: 4000, dodge: 3000, missed: 0 },
    { hit: 0, dodge: 50_000, missed: 0.5 },
  ]
  // Dodge of 3000 against 2000 more hit leaves one miss in ten; 50,000 stops at half, the cap in
  // Strike.
  for (const { hit, dodge, missed } of cases) {
    const rounds: RoundData[] = fights(HIT, hit, dodge)
      .flat()
      .map(round => JSON.parse(round))
    const blows = rounds.flatMap(({ ads }) => ads.filter(({ pid }) => pid < 200))
    const hits = blows.flatMap(({ actions }) =>
      actions.filter(({ at, pid }) => at === ActionType.HP && pid >= 200),
    )
    // One digit tolerates a difference below 0.05, since 40 seeds are only a sample.
    expect(hits.filter(isMiss).length / hits.length).toBeCloseTo(missed, 1)
    for (const { actions } of blows) {
      const lucky = actions.filter(isMiss).map(({ pid }) => pid)
      const stunned = actions.filter(action => action.at === ActionType.BUFF && action.bi?.cid === STUN)
      // Strike leaves missed targets out of `on_skill_end`, so no stun may reach them in the same
      // blow.
      expect(stunned.some(({ pid }) => lucky.includes(pid))).toBe(false)
    }
  }
})
