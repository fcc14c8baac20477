/*
 * Brings two sides onto a field, lets the shared rules fight it out, and returns the record, the
 * winner and the units as they ended. Entering units are equipped and their starting state is
 * copied into the record. Only then do they get the chronicle, which writes down what changes from
 * there on. Vehicles take part but belong to neither team list nor to the statistics.
 */
import { type BattleResult, type Character, VEHICLE } from '@/battle/battleResult'
import { Constant } from '@/battle/rules/constant'
import { fight } from '@/battle/rules/fight'
import { Fighter } from '@/battle/rules/fighter'
import { equip, equipVehicle } from '@/battle/rules/makeup'
import type { Random } from '@/battle/rules/random'
import { WON } from '@/battle/rules/round'
import { type Arena, BATTLE_ROUND_START, TEAM_TYPE } from '@/battle/rules/terms'
import { EventTarget } from '@/engine/events'
import { Chronicle } from './chronicle'
import { Combatant } from './combatant'
import type { Contender, Side, Vehicle } from './sides'

type SideId = 1 | 2

/** A battle that was fought, and what features need to know of it. */
export interface Fought {
  /**
   * Its rc is 0 when the attacker won and 1 otherwise.
   */
  result: BattleResult
  /** Did the attacker win? */
  isWon: boolean
  /** Both sides as they came out of it. */
  teams: [Combatant[], Combatant[]]
}

/** What a vehicle lacks. */
const NO_UNIT = { pos: 0, pw: 0, sw: 0, hm: 0, ch: 0, am: 0, ca: 0, ff: 0, lv: 0, star: 0, skin: 0 }

/**
 * Keeps the units of each side by place, and apart from them the vehicles and the starting state
 * of everyone.
 */
class Field implements Arena {
  readonly events = new EventTarget()
  readonly team1 = new Map<number, Combatant>()
  readonly team2 = new Map<number, Combatant>()
  readonly vehicles: Fighter[] = []
  readonly characters: Character[] = []
  private round = 0

  constructor(readonly random: Random) {
    // Vehicle skills read the current round through a function, so it has to be kept up to date
    // here.
    this.events.on(BATTLE_ROUND_START, (round: number) => {
      this.round = round
    })
  }

  bring(side: SideId, { fighters, vehicle }: Side) {
    for (const fighter of fighters) this.enter(side, fighter)
    if (vehicle) this.driveUp(side, vehicle)
  }

  /**
   * Place 3 of side 2 gets pid 203. Places must differ within a side, or the later unit replaces
   * the earlier one in the team while both stay in the record.
   */
  private enter(tid: SideId, { place, job, makeup, hp, anger = 0, ...looks }: Contender) {
    // Ids of players and of their cars are far higher.
    const unit = new Combatant(this, tid, place, 100 * tid + place, job)
    // Must come before the state is copied below, because maxHP keeps the first value it gives for
    // the whole fight.
    equip(unit, makeup)
    if (hp !== undefined) unit.hp = hp
    unit.anger = Constant.DEFAULT_INIT_ANGER + anger
    this[tid === 1 ? 'team1' : 'team2'].set(place, unit)
    const { pid, maxHP: hm, hp: ch, maxAnger: am, anger: ca } = unit
    const [pw, sw] = makeup.weapons
    // Without a second weapon the first one stands in.
    this.characters.push({ ...looks, pid, pos: place, tid, t: 0, pw, sw: sw || pw, hm, ch, am, ca })
  }

  private driveUp(tid: SideId, { pid, cid, skills, firmware }: Vehicle) {
    const vehicle = new Driver(this, new EventTarget(), TEAM_TYPE.MCV | tid, pid)
    equipVehicle(vehicle, skills, () => this.round)
    this.vehicles.push(vehicle)
    // The zeros come first, so that the vehicle's own values win over them.
    this.characters.push({ ...NO_UNIT, pid, cid, tid, t: VEHICLE, ass: skills, firmware })
  }
}

/** A vehicle: it helps its side, and nobody can strike it. */
class Driver extends Fighter {
  constructor(
    arena: Arena,
    events: EventTarget,
    team: number,
    readonly pid: number,
  ) {
    super(arena, events, team)
  }
}

/** Fights a battle to its end. The same chance gives the same battle. */
export function battle(attacker: Side, defender: Side, random: Random): Fought {
  const field = new Field(random)
  field.bring(1, attacker)
  field.bring(2, defender)
  const chronicle = new Chronicle()
  // The lists hold the units themselves, so after the fight they show how it ended.
  const teams: Fought['teams'] = [[...field.team1.values()], [...field.team2.values()]]
  // Until now the units wrote nothing, so equipping them left no entries.
  for (const unit of teams.flat()) unit.chronicle = chronicle
  const isWon = fight(field, field.vehicles, chronicle) === WON
  const statistics = [attacker, defender].map(({ name = '', picture = '' }, side) => ({
    name,
    head_pic: picture,
    data: teams[side].map(({ totals }) => totals),
  }))
  return {
    result: { bd: { cs: field.characters, rs: chronicle.rounds, statistics }, rc: isWon ? 0 : 1 },
    isWon,
    teams,
  }
}
