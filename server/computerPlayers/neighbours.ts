import { MINUTE } from '@/core/dates'
import { CHAT_TYPE } from '@/social/chat/messages'
import type { GameServer } from '../game/gameServer'
import { onEnter, whenDue } from '../game/moments'
import { kept, part, type Role } from '../game/role'
import { isSilent, say } from '../social/chat'
import { accept, apply, friends, give, isFull } from '../social/friend'
import { anyOf, liveInGuilds } from './guilds'
import { visit } from './presence'
import { isChinese, smallTalk } from './smallTalk'

/** Somebody speaks about this often, in minutes. */
const SILENCE = 6
/** A newcomer gets to know so many without asking. */
const CIRCLE = 5

const neighbourhood = part('neighbours', () => ({ line: 0 }))
/** The last minute of each player in which his neighbours did something. */
const lived = new WeakMap<Role, number>()

const known = kept<{ pids: number[] }>('computerPlayers')

/** All of them, found once: a world makes them at its beginning. */
const pidsOf = (server: GameServer) =>
  known.get(server, 'all', () => ({
    pids: server.records
      .names('role/')
      .map(Number)
      .filter(pid => server.faces.of(pid)!.isComputer),
  })).pids

export const computerPlayers = (server: GameServer) => pidsOf(server).map(pid => server.role(pid)!)

/** Those who are here now. Ask for the roles of those only who do something. */
const around = (server: GameServer) => pidsOf(server).filter(pid => visit(pid, server.now).stat)

/** Somebody who speaks the language says the line. */
function chat(speakers: Role[], line: number, time?: number) {
  const words = smallTalk[line % smallTalk.length]
  const speaker = speakers.filter(({ info }) => isChinese(info.name) === isChinese(words))
  if (speaker.length) say(speaker[line % speaker.length], CHAT_TYPE.CT_SERVER, words, time)
}

const FIRST_WORDS = 7

/** The first player finds a talk that goes on. */
onEnter(({ server }) => {
  if (!isSilent(server)) return
  const all = computerPlayers(server)
  for (let line = 0; line < FIRST_WORDS; line++) {
    chat(all, line, server.now - (FIRST_WORDS - line) * SILENCE * MINUTE)
  }
})

/** What the neighbourhood does about somebody who plays, once a minute. */
function live(role: Role) {
  const { server } = role
  const { random } = server
  const mine = friends(role)
  const asked = mine.asked.filter(pid => server.faces.of(pid)!.isComputer)
  for (const pid of asked) accept(server.role(pid)!, role)
  const here = around(server)
  const generous = here.filter(pid => mine.friends.includes(pid))
  const friend = random() < 0.3 && anyOf(server, generous)
  if (friend) give(friend, role)
  if (mine.friends.length + mine.applied.length < CIRCLE && random() < 0.2) {
    const strangers = here.filter(pid => !mine.friends.includes(pid) && !isFull(server.role(pid)!))
    const stranger = anyOf(server, strangers)
    if (stranger) apply(stranger, role)
  }
  liveInGuilds(role, here)
  if (random() < 1 / SILENCE && random() < 1 / server.present.size) {
    const speakers = here.map(pid => server.role(pid)!)
    chat(speakers, FIRST_WORDS + neighbourhood(role).line++)
  }
}

whenDue(role => {
  // Each player's minute begins at a second of its own, or all would wait. Ids come in steps that divide 60.
  const shift = role.pid / 61
  const minute = Math.floor(role.server.now / MINUTE + shift)
  // A newcomer meets nobody at first.
  const isNew = !role.record.parts.neighbours
  neighbourhood(role)
  if (!isNew && lived.get(role) !== minute) live(role)
  lived.set(role, minute)
  return (minute + 1 - shift) * MINUTE
})
