/*
 * Keeps a log of camp fights for each real player and answers the messages that list, show,
 * replay, mark and delete its entries. A fight is stored once, from the attacker's point of view,
 * and both logs refer to it by rec_id. Deleting an entry must therefore also give up its claim on
 * the stored fight, which is why removal goes through one function. What the defender asks to see
 * is turned round when it is read.
 */
import { type BattleResult, VEHICLE } from '@/battle/battleResult'
import * as MSG_CAMP from '@/pvp/camp/messages'
import { logCapacity } from '@/pvp/camp/rules'
import type { Fought } from '../../battle/battle'
import { isComputer } from '../../computerPlayers/presence'
import { on } from '../../game/handlers'
import { askedOnce } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import { part, type Role } from '../../game/role'
import { fightRecords } from '../fightRecords'

/**
 * The two extra fields stay on the server. They are needed to find the opponent and the reader's
 * side later, and tell strips them before an entry is sent.
 */
interface Entry extends MSG_CAMP.CampRecordTopic {
  other: number
  /** On which the log's owner fought: 1 attacked. */
  side: 1 | 2
}

const fights = fightRecords<BattleResult>('campFight')
const log = part('campLog', () => ({ entries: [] as Entry[] }))

const tell = ({ other, side, ...topic }: Entry): MSG_CAMP.CampRecordTopic => topic

/** Both sides read of a fight. Whoever attacked knows how it ended. */
export function note(attacker: Role, defender: Role, { result, isWon }: Fought, cid: number, t: number) {
  const { server } = attacker
  const rec_id = server.newId()
  const sides = [
    { role: attacker, other: defender, side: 1, stat: 1, win: isWon },
    { role: defender, other: attacker, side: 2, stat: 0, win: !isWon },
  ] as const
  // Computer players keep no log. If neither side is a real player, no fight is stored at all.
  const readers = sides.filter(({ role }) => !isComputer(role))
  if (!readers.length) return
  // The number of readers tells how many entries will have to let go of the record, one or two.
  fights.keep(server, rec_id, result, readers.length)
  for (const { role, other, side, stat, win } of readers) {
    const { name } = other.info
    const entry = { rec_id, stat, t, name, win: win ? 1 : 0, camp_box: cid, other: other.pid, side }
    const { entries } = log(role)
    entries.push(entry)
    // An entry too many pushes out the oldest one, and its claim on the fight goes with it. remove
    // puts a new array into the log, so the local entries is out of date afterwards.
    if (entries.length > logCapacity()) remove(role, [entries[0]])
    role.push(MSG_CAMP.MsgId_NotifyAddLog, { data: tell(entry) })
  }
}

function remove(role: Role, gone: Entry[]) {
  const mine = log(role)
  // Compares by identity, so gone must hold the very objects from this log, not copies.
  mine.entries = mine.entries.filter(entry => !gone.includes(entry))
  for (const { rec_id } of gone) fights.forget(role.server, rec_id)
  return gone.map(({ rec_id }) => rec_id)
}

/**
 * Looks in the player's own log alone, so an id from somebody else's fight is refused.
 */
const entryOf = (role: Role, id: number) =>
  log(role).entries.find(({ rec_id }) => rec_id === id) ?? refuse(Code.BadChoice)

/** The other one, with those who fought for him then. */
function opponent({ server }: Role, { rec_id, side, other, name }: Entry): MSG_CAMP.BoxOwner {
  const { cs, statistics } = fights.find(server, rec_id)!.bd
  // Sides are 1 and 2, so 3 - side is the other: an attacker gets 2 and reads statistics[1], a
  // defender gets 1 and reads statistics[0].
  const theirs = 3 - side
  const squad = cs.filter(({ tid, t }) => tid === theirs && t !== VEHICLE)
  return {
    pid: other,
    name,
    head_pic: statistics[theirs - 1].head_pic ?? '',
    ff: squad.reduce((sum, { ff }) => sum + ff, 0),
    pet: squad.map(({ cid, lv, star, pos, skin }) => ({ cid, lv, star, i: pos, pet_skin: skin })),
  }
}

/** The fight as the attacked one sees it: he stands on the left, and a fight that he won is won. */
const mirrored = ({ bd, rc }: BattleResult): BattleResult => ({
  bd: {
    ...bd,
    cs: bd.cs.map(unit => ({ ...unit, tid: 3 - unit.tid })),
    statistics: [...bd.statistics].reverse(),
  },
  rc: rc === 0 ? 1 : 0,
})

on(MSG_CAMP.CS_CampLogInfo, role => ({ data: log(role).entries.map(tell) }))
askedOnce(new MSG_CAMP.CS_CampLogInfo(), ({ record }) => !!record.parts.campLog)

on(MSG_CAMP.CS_CampLogDesc, (role, { rec_id }) => {
  const entry = entryOf(role, rec_id)
  // Looking at the opponent counts as reading, and makes the entry one of those that
  // CS_CampLogOneDel removes.
  entry.stat = 1
  return { rec_id, data: opponent(role, entry) }
})

on(MSG_CAMP.CS_CampLogRec, (role, { rec_id }) => {
  const { side } = entryOf(role, rec_id)
  const { bd, rc } = fights.find(role.server, rec_id)!
  // The attacker gets the record as stored. Watching the replay leaves stat as it was.
  return { rec_id, bd: side === 1 ? { bd, rc } : mirrored({ bd, rc }) }
})

on(MSG_CAMP.CS_CampLogDel, (role, { rec_id }) => {
  remove(role, [entryOf(role, rec_id)])
  return { rec_id }
})

on(MSG_CAMP.CS_CampLogOneDel, role => {
  // An attacker's entries are written with stat 1, so they go as well, even if he never opened
  // them.
  const read = log(role).entries.filter(({ stat }) => stat === 1)
  return { data: remove(role, read) }
})

on(MSG_CAMP.CS_CampLogOneRead, role => {
  const unread = log(role).entries.filter(({ stat }) => stat === 0)
  for (const entry of unread) entry.stat = 1
  // Returns just the ids that changed now; a second request in a row gets an empty list.
  return { data: unread.map(({ rec_id }) => rec_id) }
})
