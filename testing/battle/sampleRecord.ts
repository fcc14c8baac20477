/*
 * Makes a battle record from the tables without running the battle rules. Fighters and a vehicle
 * are set up first; then rounds are rolled from a seeded source, while `state` carries health and
 * anger from one round to the next. Each round collects its actions in `ads` and its closing
 * effects in `eds`, and `deeds` sums up the damage for the statistics. The tables must be set
 * before the call.
 */
import {
  type ActionData,
  ActionType,
  type BattleResult,
  type Character,
  type RoundData,
  type UnitActionData,
  VEHICLE,
} from '@/battle/battleResult'
import { seeded } from '@/battle/rules/random'
import { tables } from '@/core/app'

const HEALTH = 1000
const SHIELD = 4379020
const HEAL = 1
const OWNER = 77

interface Options {
  /** Rows of partners and monsters. */
  squad?: number[]
  enemies?: number[]
  /** The side that hits harder. */
  winner?: 1 | 2
  /** Of the player whose vehicle helps. */
  owner?: number
  drop?: BattleResult['drop']
  rounds?: number
}

/** The record of a made-up battle with hits of every kind, buffs, shields, heals and deaths. */
export function sampleRecord({
  squad = [3520101, 3520200, 3520201, 3520100, 3520102],
  enemies = [3520208, 3520215, 3520203, 3520214, 3520213],
  winner = 1,
  owner = OWNER,
  drop,
  rounds = 20,
}: Options = {}): BattleResult {
  // The fixed seed gives the same record for the same options. One more or one fewer call to
  // `random` shifts all rolls after it.
  const random = seeded(7)
  // The squad gets pids 1, 2, 3 and so on with tid 1, the enemies 101, 102, 103 with tid 2.
  // `state` and `deeds` are keyed by pid, so `owner` must differ from these.
  const cs = [squad, enemies].flatMap((cids, side) =>
    cids.map((cid, pos) => fighter(cid, pos, side + 1, 100 * side + pos + 1)),
  )
  // Borrows the fields of the first partner and overrides some, so `squad` can't be empty.
  const bus: Character = { ...fighter(squad[0], 0, 1, owner), cid: 3600001, t: VEHICLE, hm: 0, ch: 0 }
  cs.push({ ...bus, ass: [0, 4379020, 0, 4379080], firmware: [{ pos: 1, quality: 3 }] })
  // Health and anger change here and not in the units, which keep their starting values for the
  // record.
  const state = new Map(cs.map(unit => [unit.pid, { unit, hp: unit.ch, anger: unit.ca }]))
  const deeds = new Map(cs.map(({ pid }) => [pid, { pid, damage: 0, treatment: 0, take_damage: 0 }]))
  // Worked out anew at each call, so whoever fell earlier in the round is gone. The vehicle is
  // never among them, though it has tid 1.
  const living = (side: number) =>
    [...state.values()].filter(({ unit, hp }) => unit.tid === side && hp > 0 && unit.t !== VEHICLE)
  const mark = tables.buff_stencil.getDataList().find(({ buffIcon }) => buffIcon && buffIcon !== '0')!
  const rs: RoundData[] = []
  while (rs.length < rounds && living(1).length && living(2).length) {
    const r = rs.length + 1
    const ads: UnitActionData[] = []
    // `aa` is the anger at the time of the call, which for a fighter is after his blow: from 50 it
    // notes 100, from 100 it notes 0.
    const action = (pid: number, sid: number, selectTargets: number[], actions: ActionData[]) =>
      ads.push({ pid, sid, selectTargets, a: 0, aa: state.get(pid)!.anger, actions, weapon: 0 })
    // Rounds 2, 6, 10 and so on. The shields exist only in the record: hits below still take the
    // full health.
    if (r % 4 === 2) {
      const team = living(1).map(({ unit }) => unit.pid)
      const shields = team.map(pid => shield(pid, 1, r, 150))
      action(owner, SHIELD, team, shields)
    }
    // The sort is stable and the squad was entered first, so at equal places side 1 acts before
    // side 2.
    for (const { unit } of [...state.values()].sort((a, b) => a.unit.pos - b.unit.pos)) {
      const own = state.get(unit.pid)!
      const others = living(3 - unit.tid)
      // The sorted list dates from before the blows, so a unit that fell meanwhile is still in it
      // and must be skipped.
      if (unit.t === VEHICLE || own.hp <= 0 || !others.length) continue
      // Anger starts at 50 and grows by 50 with an ordinary blow, so the second turn uses `sw` and
      // falls back to 0. Each hit taken adds 5, up to 100.
      const isAngry = own.anger >= 100
      const weapon = isAngry ? unit.sw : unit.pw
      const sid = tables.weapon_star.getUnionKey(weapon, 0)!.skillID
      const row = tables.skill_stencil.get(sid)!
      const targets =
        row.count > 1 ? others.slice(0, row.count) : [others[Math.floor(random() * others.length)]]
      own.anger = isAngry ? 0 : own.anger + 50
      const actions = targets.flatMap((target): ActionData[] => {
        const { pid } = target.unit
        // With rolls from 0 to 1, the winner's side deals 119 to 289 and the other 63 to 153.
        const nhp = Math.round((unit.tid === winner ? 170 : 90) * (0.7 + random()))
        // Changes only the mark `e` of the hit, not its damage.
        const isCritical = random() < 0.2
        target.hp = Math.max(0, target.hp - nhp)
        target.anger = Math.min(100, target.anger + 5)
        deeds.get(unit.pid)!.damage += nhp
        deeds.get(pid)!.take_damage += nhp
        const hit: ActionData = {
          at: ActionType.HP,
          pid,
          nhp: random() < 0.05 ? 0 : nhp,
          shp: 0,
          e: isCritical ? 2 : 1,
          typ: 1,
          ta: target.anger,
        }
        return [hit]
      })
      action(
        unit.pid,
        sid,
        targets.map(({ unit: { pid } }) => pid),
        actions,
      )
    }
    const eds: ActionData[] = living(1)
      .slice(0, 1)
      .map(({ unit: { pid } }) => ({ at: ActionType.BUFF_EFFECT, pid, ed: { e: HEAL, v: 60, d: 0 } }))
    const [marked] = living(2)
    if (marked) {
      const { pid } = marked.unit
      // Takes off the mark of the round before by its sid: round 3 removes 2 and adds 3. Round 1
      // has nothing to remove.
      if (r > 1) eds.push({ at: ActionType.BUFF, pid, t: 2, bis: [r - 1] })
      eds.push({ at: ActionType.BUFF, pid, t: 1, bi: { cid: mark.id, sid: r } })
    }
    rs.push({ r, ads, eds })
  }
  const statistics = [1, 2].map(side => ({
    name: side === 1 ? 'Scrapheart' : '',
    head_pic: '',
    data: cs.filter(({ tid, t }) => tid === side && t !== VEHICLE).map(({ pid }) => deeds.get(pid)!),
  }))
  const bd = { cs, rs: rs.map(round => JSON.stringify(round)), statistics }
  // `rc` follows the `winner` option, not who is left standing.
  return { bd, rc: winner === 1 ? 0 : 1, ...(drop ? { drop } : {}) }
}

function fighter(cid: number, pos: number, tid: number, pid: number): Character {
  // Ids below 3500000 are looked up as monsters, others as partners, whose weapons come from their
  // first skin.
  const monster = cid < 3500000 ? tables.monster_stencil.get(cid) : null
  const skin = monster ? 0 : tables.pet.get(cid)!.initSkin
  const [pw, sw] = monster ? monster.initWeapons : tables.pet_skin.get(skin)!.weaponId
  const growth = { ff: 12_345, lv: 52 - pos, star: 3 }
  return { pid, cid, pos, hm: HEALTH, am: 100, ch: HEALTH, ca: 50, tid, pw, sw, skin, t: 1, ...growth }
}

const shield = (pid: number, typ: number, shield_id: number, value: number): ActionData => ({
  at: ActionType.SHIELD,
  pid,
  typ,
  shield_id,
  shp: value,
  max_hp: value,
})
