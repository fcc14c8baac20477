import { CHAT_TYPE } from '@/social/chat/messages'
import type { GameServer } from '../game/gameServer'
import { everySecond, onEnter } from '../game/moments'
import { kept, part, type Role } from '../game/role'
import { isSilent, say } from '../social/chat'
import { accept, apply, friends, give, isFull } from '../social/friend'
import { liveInGuilds } from './guilds'
import { isComputer, presence } from './presence'
import { isChinese, smallTalk } from './smallTalk'

const MINUTE = 60_000
/** Somebody speaks about this often, in minutes. */
const SILENCE = 6
/** A newcomer gets to know so many without asking. */
const CIRCLE = 5

const tick = part('neighbours', () => ({ minute: 0, line: 0 }))

const known = kept<{ pids: number[] }>('computerPlayers')

/** All of them, found once: a world makes them at its beginning. */
export const computerPlayers = (server: GameServer) =>
  known
    .get(server, 'all', () => ({
      pids: server.records
        .names('role/')
        .map(Number)
        .filter(pid => isComputer(server.role(pid)!)),
    }))
    .pids.map(pid => server.role(pid)!)

/** Computer players who are here now. */
const around = (server: GameServer) => computerPlayers(server).filter(role => presence(role).stat)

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
  const state = tick(role)
  const mine = friends(role)
  for (const pid of [...mine.asked]) {
    const asked = server.role(pid)!
    if (isComputer(asked)) accept(asked, role)
  }
  const here = around(server)
  const generous = here.filter(({ pid }) => mine.friends.includes(pid))
  if (generous.length && random() < 0.3) give(generous[Math.floor(random() * generous.length)], role)
  const strangers = here.filter(one => !mine.friends.includes(one.pid) && !isFull(one))
  if (mine.friends.length + mine.applied.length < CIRCLE && strangers.length && random() < 0.2)
    apply(strangers[Math.floor(random() * strangers.length)], role)
  liveInGuilds(role, here)
  if (random() < 1 / SILENCE / server.present.length) chat(here, FIRST_WORDS + state.line++)
}

everySecond(role => {
  // Each player's minute begins at a second of its own, or all would wait. Ids come in steps that divide 60.
  const minute = Math.floor(role.server.now / MINUTE + role.pid / 61)
  const state = tick(role)
  if (state.minute === minute) return
  const isFirst = !state.minute
  state.minute = minute
  if (!isFirst) live(role)
})
