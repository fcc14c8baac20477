/*
 * Runs the exploration map: a player opens clouds tile by tile, finds points with chains of events
 * and walks through these until the chain of the mission ends. All progress lies in the role's
 * `journey`, which the handlers change in place, while `missions` outlives it and picks the next
 * mission. A point is entered first, which costs energy, and finished afterwards, step by step; an
 * elite point then waits for its boss fight. Once the mission is paid, a later look at the map on
 * another day begins a new journey.
 */
import { MonsterType } from '@/battle/rules/codes'
import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { EventType } from '@/explore/eventType'
import * as MSG_EXPLORE from '@/explore/map/messages'
import { besides, isLand, revivalPrice, rowsOf } from '@/explore/map/rules'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { Attribute, attributeOf } from '@/player/attributes'
import { battle } from '../battle/battle'
import { ambush, heroes, powerOf, type Side } from '../battle/sides'
import { merge } from '../game/drops'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { command } from '../net/commands'
import { formationOf } from '../partner/partners'
import { energyOf, spendEnergy } from './energy'

/**
 * What `eventData` holds depends on the type: a stage for BATTLE, a drop for FIND and the
 * companion's cid for PARTNER.
 */
type Event = TableRecord<'dup_explorer_event'>
type Point = MSG_EXPLORE.ExploreNode | MSG_EXPLORE.ExploreEliteNode
const isElite = (point: Point): point is MSG_EXPLORE.ExploreEliteNode => point.typ === MSG_EXPLORE.ELITE

const MAP = 10002

interface Journey {
  isStarted: boolean
  open: number[]
  cloud: number[]
  points: Point[]
  pets: MSG_EXPLORE.ExplorePet[]
  /** Level of those who came along and of what they meet. */
  level: number
  /**
   * Picks the price of the next revival, and starts again at 0 with each journey.
   */
  revived: number
  /**
   * Ids of finished events, newcomers included. Its length also makes the foes stronger.
   */
  done: number[]
  /** First events of chains that were met. */
  met: number[]
  /**
   * Set when the mission's chain ends; `isPaid` follows when the reward is claimed.
   */
  isFinished: boolean
  isPaid: boolean
  /** Strength of the boss at the elite point with his guards, once he has shown himself. */
  bossPower: number
}

const mapRow = () => tables.dup_explorer.get(MAP)!

/** Missions that are over, and the day on which the last one was paid. */
const missions = part('missions', () => ({ over: 0, paidOn: 0 }))

function mission(role: Role) {
  const { mainEvents } = mapRow()
  // The missions go round: with three of them, the fourth journey gets the first one again.
  return tables.dup_explorer_main.get(mainEvents[missions(role).over % mainEvents.length])!
}
/** The chain that ends a mission never waits behind a cloud by chance. */
const lastChain = (role: Role) => mission(role).searchEvents.find(([, weight]) => !weight)![0]
const eventOf = (id: number) => tables.dup_explorer_event.get(id)!

/**
 * Builds new lists on each call and copies the table's clouds, since a journey changes its lists
 * and the table must stay as it is.
 */
const newJourney = (): Journey => ({
  isStarted: false,
  open: [mapRow().homePos],
  cloud: [...mapRow().initPos],
  points: [],
  pets: [],
  level: 0,
  revived: 0,
  done: [],
  met: [],
  isFinished: false,
  isPaid: false,
  bossPower: 0,
})
const journey = part('journey', newJourney)

/** On the day after, the clouds are back and the next mission waits. After a clock that ran ahead, any other day will do. */
function setOut(role: Role) {
  const last = missions(role)
  // An unpaid journey stays for as many days as it takes.
  if (!journey(role).isPaid || last.paidOn === role.record.day) return
  last.over++
  Object.assign(journey(role), newJourney())
}

/** Everybody wakes up rested. */
everyDay(role => {
  // Asks the record first, because `journey(role)` would create one for somebody who never
  // explored.
  if (role.record.parts.journey) for (const pet of journey(role).pets) pet.hp = pet.mhp
})

// ---- companions

const FIRST = [3520100, 3520101, 3520102]

/**
 * A newcomer takes the lowest free place from 0 to 4. The first three get 0, 1 and 2; whoever
 * finds all five taken gets -1 and waits outside the squad. Fallen companions keep their places.
 */
function newPet(role: Role, cid: number): MSG_EXPLORE.ExplorePet {
  const { pets, level } = journey(role)
  const [{ ff, makeup }] = heroes([cid], level).fighters
  const places = pets.map(({ pos }) => pos)
  const free = [0, 1, 2, 3, 4].find(place => !places.includes(place)) ?? -1
  const hp = attributeOf(makeup.attributes, Attribute.HP)
  const pet = { petId: role.server.newId(), cid, lv: level, section: 0, hp, mhp: hp, pos: free, ff }
  pets.push(pet)
  return pet
}

const fit = (role: Role) => journey(role).pets.filter(({ pos, hp }) => pos >= 0 && hp > 0)

/** Those who can still stand: without them there is no fight. */
function standing(role: Role) {
  const pets = fit(role)
  return pets.length ? pets : refuse(Code.LastPartner)
}

function squad(role: Role): Side {
  const pets = standing(role)
  const { fighters } = heroes(
    pets.map(({ cid }) => cid),
    journey(role).level,
  )
  // `heroes` builds fighters from cid and level alone, so place and remaining health are put in
  // from the companion with the same index.
  fighters.forEach((fighter, i) => {
    Object.assign(fighter, { place: pets[i].pos, hp: pets[i].hp })
  })
  return { name: role.info.name, picture: role.info.head_pic, fighters }
}

/** Others on the map are a little weaker than the squad, from fight to fight less so. */
const shareOf = (role: Role) => Math.min(0.8, 0.45 + 0.01 * journey(role).done.length)

// ---- the map

/** A point waits behind every so many clouds. */
const STEP = 5
/** Share of the land that is open when the elite point and the mission's end appear. */
const ELITE_AT = 0.35
const MISSION_AT = 0.6
const ELITE_CHAIN = 7200400
const SMALL_CHAINS = [7200300, 7200310]
const COSTS: Record<number, number> = { [EventType.BATTLE]: 10, [EventType.TALK]: 5 }

/**
 * Counts the tiles of the map; a dot is no land.
 */
const landOf = (map: string) => rowsOf(map).join('').replaceAll('.', '').length

/**
 * Only the first event of a chain sets the cost. Types that `COSTS` doesn't name are free.
 */
function newPoint(event: number, pos: number): Point {
  const energy = COSTS[eventOf(event).eventType] ?? 0
  const point = { typ: 1, pos, energy, event: { init_event: event, curr_event: event } }
  if (event !== ELITE_CHAIN) return point
  return { ...point, typ: MSG_EXPLORE.ELITE, explore: 0, stat: 0, cid: 1, boss: 0, hp: 0, flag: false }
}

/** What an opened tile reveals, if anything. */
function reveal(role: Role, pos: number) {
  // The new tile and the home tile are already among the open ones. So the first point comes with
  // the fourth cloud, as the fifth open tile, unless a special chain is due.
  const { open, met } = journey(role)
  const share = open.length / landOf(mapRow().map)
  const special = [
    [ELITE_AT, ELITE_CHAIN],
    [MISSION_AT, lastChain(role)],
  ].find(([at, chain]) => share >= at && !met.includes(chain))
  // A special chain doesn't wait for the fifth tile: on 100 tiles of land the elite point comes
  // with the 35th open one and the mission's end with the 60th.
  if (!special && open.length % STEP) return
  const random = (list: number[]) => list[Math.floor(role.server.random() * list.length)]
  // A weight only says whether a chain may come by chance, not how often. When all of them were
  // met, the small chains fill in, and these may repeat.
  const left = mission(role)
    .searchEvents.filter(([event, weight]) => weight && !met.includes(event))
    .map(([event]) => event)
  const event = special?.[1] ?? random(left.length ? left : SMALL_CHAINS)
  met.push(event)
  return newPoint(event, pos)
}

on(MSG_EXPLORE.CS_ExploreMapInfo, role => {
  // Comes before everything else, or the reply could still show yesterday's paid mission.
  setOut(role)
  const mine = journey(role)
  return {
    dup: MAP,
    main: mission(role).id,
    stat: Number(mine.isStarted),
    open: mine.open,
    cloud: mine.cloud,
    info: mine.points,
    count: landOf(mapRow().map) - 1,
    pet: mine.pets,
    reborn: mine.revived,
    total_energy: energyOf(role),
    done: mine.done,
    finish: Number(mine.isFinished),
    dup_reward: Number(mine.isPaid),
  }
})

on(MSG_EXPLORE.CS_StartExplore, role => {
  const mine = journey(role)
  if (!mine.isStarted) {
    const levels = formationOf(role).map(({ lv }) => lv)
    // The level has to be set before the first companions are made, as they take it from the
    // journey. It stays for the whole journey, and is 10 at least, even with an empty formation.
    mine.level = Math.max(10, ...levels)
    mine.isStarted = true
    for (const cid of FIRST) newPet(role, cid)
  }
  return { pet: mine.pets }
})

on(MSG_EXPLORE.CS_OpenCloud, (role, { pos }) => {
  const mine = journey(role)
  const { map } = mapRow()
  // Only a tile at the edge of what is open can be chosen, and only land.
  if (!mine.isStarted || !mine.cloud.includes(pos) || !isLand(map, pos)) refuse(Code.BadChoice)
  mine.cloud = mine.cloud.filter(tile => tile !== pos)
  mine.open.push(pos)
  // Leaves out tiles that are open or in the cloud already, so that neither list gets duplicates.
  const cloud = besides(map, pos).filter(tile => !mine.open.includes(tile) && !mine.cloud.includes(tile))
  mine.cloud.push(...cloud)
  const info = reveal(role, pos)
  if (info) mine.points.push(info)
  return { pos, ...(info && { info }), ...(cloud.length && { cloud }) }
})

// ---- points

const pointOf = (role: Role, pos: number) =>
  journey(role).points.find(point => point.pos === pos) ?? refuse(Code.BadChoice)

on(MSG_EXPLORE.CS_EnterExplorePoint, (role, { pos }) => {
  const point = pointOf(role, pos)
  const { typ, event } = point
  if (point.energy) {
    // Checked before paying: a squad that can't fight keeps its energy.
    if (eventOf(event.curr_event).eventType === EventType.BATTLE) standing(role)
    spendEnergy(role, point.energy)
    // Zero marks the point as entered. Coming back is free, and so are the later events of its
    // chain.
    point.energy = 0
  }
  return { typ, pos, curr_event: event.curr_event, total_energy: energyOf(role) }
})

/** Fights; what the squad lost stays lost. */
function fightFor(role: Role, stage: number) {
  const mine = squad(role)
  // After ten finished events the foes have 0.55 of the squad's present power; from 35 on it stays
  // at 0.8.
  const foes = ambush(stage, shareOf(role) * powerOf(mine))
  const { result, isWon, teams } = battle(mine, foes, role.server.random)
  // Writes the health after the fight back to those who took part, matched by place. The fallen
  // and those outside the squad are skipped and keep what they had.
  const pet = journey(role).pets.flatMap(one => {
    const unit = one.hp > 0 && teams[0].find(({ LogicIndex }) => LogicIndex === one.pos)
    if (!unit) return []
    one.hp = unit.hp
    return { petId: one.petId, hp: one.hp }
  })
  return { isWon, bd: result, pet }
}

/** Walks on from an event: newcomers join at once. The result is where the chain stands. */
function goOn(role: Role, event: Event, answer = 0) {
  const { done } = journey(role)
  done.push(event.id)
  // A next event of 0 means that the chain is over.
  let next = event.nextEvents[answer] ?? 0
  let data: MSG_EXPLORE.ExplorePet | undefined
  while (next && eventOf(next).eventType === EventType.PARTNER) {
    data = newPet(role, eventOf(next).eventData)
    done.push(next)
    next = eventOf(next).nextEvents[0]
  }
  return { next, data }
}

const leave = (role: Role, pos: number) => {
  const mine = journey(role)
  mine.points = mine.points.filter(point => point.pos !== pos)
}

/** A floor with a boss. */
const BOSS_STAGE = 6100009
const BOSS_LOOT = 8412010
const ELITE_STEPS = 4

/** He measures himself against the squad that finds him, and stays as he is. */
function bossOf(role: Role) {
  const mine = journey(role)
  // Measured once, since 0 stands for not yet. If nobody can stand, all companions count, or the
  // sum would be 0. With 20 events done and a joint `ff` of 1000 he gets 0.7 of it, 700.
  if (!mine.bossPower) {
    const finders = fit(role).length ? fit(role) : mine.pets
    mine.bossPower = (shareOf(role) + 0.05) * finders.reduce((sum, { ff }) => sum + ff, 0)
  }
  return ambush(BOSS_STAGE, mine.bossPower)
}

/** Each step of an elite point uncovers more of it; at last its boss stands there. */
function exploreElite(role: Role, point: MSG_EXPLORE.ExploreEliteNode, next: number) {
  // Goes 25, 50, 75 and then stays at 90 however long the chain is; 100 is kept for its end.
  point.explore = next ? Math.min(90, point.explore + Math.round(100 / ELITE_STEPS)) : 100
  if (!next) {
    const { cid, makeup } = bossOf(role).fighters.find(
      ({ cid }) => tables.monster_stencil.get(cid)!.type === MonsterType.BOSS,
    )!
    // With `stat` at 1 the point takes no more steps, only the fight against the boss.
    Object.assign(point, { stat: 1, boss: cid, hp: attributeOf(makeup.attributes, Attribute.HP) })
  }
  const { explore, stat, boss, hp, flag } = point
  return { explore, stat, boss, hp, flag }
}

on(MSG_EXPLORE.CS_FinishExplorePoint, (role, { pos, idx }) => {
  const point = pointOf(role, pos)
  const { typ, event } = point
  // Refuses a point whose energy is still unpaid, or where the boss already waits.
  if (point.energy || (isElite(point) && point.stat)) refuse(Code.BadChoice)
  const row = eventOf(event.curr_event)
  // `done` is the journey's own list, so events that `walk` adds below are in the reply too.
  const reply = { typ, pos, done: journey(role).done }
  // A negative answer counts as the first; any other has to be an index of the next events.
  if (row.eventType === EventType.TALK && !(Math.max(0, idx) in row.nextEvents)) refuse(Code.BadChoice)
  if (row.eventType === EventType.BATTLE) {
    // After a defeat the chain doesn't move: the same event can be fought again without energy,
    // but with the health that is left.
    const { isWon, bd, pet } = fightFor(role, row.eventData)
    return { ...reply, bd, pet, ...(isWon && walk(role, point, row)) }
  }
  const drop = row.eventType === EventType.FIND ? role.giveDrop(row.eventData) : undefined
  return { ...reply, ...(drop && { drop }), ...walk(role, point, row, Math.max(0, idx)) }
})

function walk(role: Role, point: Point, row: Event, answer?: number) {
  const { next, data } = goOn(role, row, answer)
  // `init_event` never changes while `curr_event` moves on, so it still tells at the end which
  // chain this was.
  const isMissionOver = !next && point.event.init_event === lastChain(role)
  if (isMissionOver) journey(role).isFinished = true
  const news = { ...(data && { data }), ...(isMissionOver && { finish: 1 }) }
  if (next) point.event.curr_event = next
  // An elite point stays on the map after its last event, because its boss must be beaten first.
  // Other points disappear.
  if (isElite(point)) {
    return { ...news, elite_update: exploreElite(role, point, next), ...(next && { curr_event: next }) }
  }
  if (!next) leave(role, point.pos)
  return { ...news, curr_event: next }
}

on(MSG_EXPLORE.CS_EliteChallageBoss, (role, { pos }) => {
  const point = pointOf(role, pos)
  if (!isElite(point) || !point.stat) refuse(Code.BadChoice)
  // Health isn't written back here: companions leave this fight as they entered it, and the boss
  // is whole again at the next try.
  const { result, isWon } = battle(squad(role), bossOf(role), role.server.random)
  if (!isWon) return { bd: result }
  leave(role, pos)
  return { pos, bd: { ...result, drop: role.giveDrop(BOSS_LOOT) } }
})

// ---- the squad of the map

on(MSG_EXPLORE.CS_LineUpPet, (role, { pet }) => {
  const { pets } = journey(role)
  const list = Array.isArray(pet) ? pet : refuse(Code.BadChoice)
  const places = new Set(list.map(item => item?.pos))
  // The list comes from the client, so each entry must name a known companion and a real slot.
  // Nothing is changed until the whole list has passed.
  const isFair = list.every(
    item =>
      pets.some(({ petId }) => petId === item?.petId) &&
      Number.isInteger(item.pos) &&
      item.pos >= 0 &&
      item.pos < MAX_FORMATION_SLOT,
  )
  const ids = new Set(list.map(item => item?.petId))
  // Sets drop duplicates, so a smaller size means that a place or a companion was named twice.
  if (!isFair || places.size < list.length || ids.size < list.length) refuse(Code.BadChoice)
  // Whoever isn't named goes to -1, outside the squad. An empty list sends everybody there.
  for (const one of pets) one.pos = list.find(({ petId }) => petId === one.petId)?.pos ?? -1
  return { pet: list.map(({ petId, pos }) => ({ petId, pos })) }
})

on(MSG_EXPLORE.CS_RebornPet, (role, { petId }) => {
  const mine = journey(role)
  const pet = mine.pets.find(one => one.petId === petId && one.hp <= 0) ?? refuse(Code.BadChoice)
  // No price means that the revivals are used up, while a price of 0 is a free one.
  const price = revivalPrice(mine.revived) ?? refuse(Code.NoMoreTries)
  if (price) role.bag.pay([goods.gold, price])
  mine.revived++
  pet.hp = pet.mhp
  return { petId }
})

const MISSION_LOOT = 8412011

on(MSG_EXPLORE.CS_FinishMainMission, role => {
  const mine = journey(role)
  if (!mine.isFinished || mine.isPaid) refuse(Code.NotClaimable)
  mine.isPaid = true
  // `setOut` compares this day with the current one, which holds the next mission back until the
  // day changes.
  missions(role).paidOn = role.record.day
  return { drop: merge(role.giveDrop(MISSION_LOOT)) }
})

command('dupExploreHp', (role, share) => {
  // The share is in percent and rounded down: 50 of 301 leaves 150. Without a share everybody
  // falls to 0.
  for (const pet of journey(role).pets) pet.hp = Math.floor((pet.mhp * Number(share || 0)) / 100)
})
