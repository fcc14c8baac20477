import type { GameServer } from './gameServer'
import type { Role } from './role'

/** Something that happens to every role. Call it with what your feature does then. */
function moment<Args extends unknown[], Result = void>() {
  const parts: ((...args: Args) => Result)[] = []
  const join = (part: (...args: Args) => Result) => {
    parts.push(part)
  }
  join.run = (...args: Args) => parts.map(part => part(...args))
  return join
}

/** A new day for this role: daily counters begin anew. A role that is away lives through it when it is next needed. */
export const everyDay = moment<[role: Role, begins: { week: boolean; month: boolean }]>()

/** The player comes in, after `away` milliseconds. */
export const onEnter = moment<[role: Role, away: number]>()

/** A client is back after a lost connection. Pushes may be lost: tell anew what it asks for only once. */
export const onReturn = moment<[role: Role]>()

/**
 * Time brings something to a role that plays. Runs about a second after the role changed, at midnight, and when it is
 * due: give back when that is, in ms, or 0 for never.
 */
export const whenDue = moment<[role: Role], number | number[] | undefined>()

/** About once a second while anybody plays, for what belongs to all. */
export const whilePlayed = moment<[server: GameServer]>()

/** The player has something that he may not have had before: an item, or a partner with another star. */
export const onFind = moment<[role: Role, cid: number]>()

/** The player watched a clip, a row of `advertise`, and got what it pays. */
export const onClip = moment<[role: Role, clip: number]>()

/** What tasks, activities and passes count, under the codes that their tables use. */
export enum Deed {
  LogIn = 1001,
  ClearStages = 1002,
  ReachStage = 1003,
  ReachDroneLevel = 1004,
  Recruit = 1005,
  TrainPartners = 1006,
  UpgradeGear = 1007,
  OpenChests = 1008,
  DrawRelics = 1009,
  CollectIdleCash = 1010,
  TapDrone = 1011,
  FightInTower = 1012,
  RaidDungeons = 1013,
  FightInArena = 1014,
  FightBoss = 1015,
  SendGifts = 1016,
  TopUp = 1017,
  TopUpOnDays = 1018,
  SpinWheel = 1019,
  HurtBoss = 1020,
  FinishTasks = 1021,
  Invite = 1022,
  InviteToStage50 = 1023,
  InviteToStage200 = 1024,
  ChestPoints = 2005,
  WishPoints = 2013,
}

/** The player did something that counts; of what is "reached", `amount` is how far he is now. */
export const onDeed = moment<[role: Role, deed: Deed, amount: number]>()
