import { MINUTE } from '@/core/dates'
import * as MSG_CHAT from '@/social/chat/messages'
import { isBlank, isTooLong, MAX_CONTENT_LENTH, maySpeak } from '@/social/chat/rules'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { askedOnce } from '../game/moments'
import { isOneLine } from '../game/names'
import { Code, refuse } from '../game/refusal'
import { kept, pushAll, type Role } from '../game/role'
import { mainLine } from '../player/mainLine'

const { CT_SERVER, CT_GUILD } = MSG_CHAT.CHAT_TYPE
/** With all the blanks that nobody counts. */
const LONGEST = 200
/** Nobody types more lines, and a slow connection may bring them all at once. */
const MOST_A_MINUTE = 30

/** The last words of each channel, oldest first. */
const channels = kept('chat', () => ({ said: [] as MSG_CHAT.ChatRecord[] }))

/** Everybody shares a channel; each guild has its own. */
const nameOf = (channel: MSG_CHAT.CHAT_TYPE, guild: number) =>
  channel === CT_GUILD ? `guild${guild}` : 'world'
const heard = ({ server, info }: Role, channel: MSG_CHAT.CHAT_TYPE) =>
  channels.get(server, nameOf(channel, info.legion))

const listeners = (server: GameServer, channel: MSG_CHAT.CHAT_TYPE, guild: number) =>
  [...server.present].filter(role => channel === CT_SERVER || role.info.legion === guild)

function check({ info }: Role, channel: unknown) {
  if (channel !== CT_SERVER && !(channel === CT_GUILD && info.legion)) refuse(Code.NoChannel)
}

/** When those who are here spoke in the last minute, in time of this run. Channels forget it when many speak. */
const spoken = new WeakMap<Role, number[]>()

/** Notes that somebody speaks, unless he did so too often. */
function takeBreath(role: Role) {
  const { uptime } = role.server
  const times = (spoken.get(role) ?? []).filter(time => time > uptime - MINUTE)
  if (times.length >= MOST_A_MINUTE) refuse(Code.ChatTooFast)
  spoken.set(role, [...times, uptime])
}

/** Everybody on the channel hears it, the speaker too. */
export function say(role: Role, channel: MSG_CHAT.CHAT_TYPE, cont: string, t = role.server.now) {
  const { server, info, pid, record } = role
  const { name, head_pic, legion } = info
  const data = {
    cType: MSG_CHAT.CONTENT_TYPE.CT_TEXT,
    cont,
    emoIdx: 0,
    head_pic,
    name,
    pid,
    sid: record.sid,
    t,
  }
  const channelNow = heard(role, channel)
  channelNow.said = [...channelNow.said, data].slice(1 - MAX_CONTENT_LENTH)
  pushAll(server, listeners(server, channel, legion), MSG_CHAT.MsgID_ChatReceiveOther, { typ: channel, data })
}

export const isSilent = (server: GameServer) => !channels.find(server, nameOf(CT_SERVER, 0))

/** Takes back all that somebody said. */
export function recall(role: Role) {
  const { server, info, pid } = role
  for (const channel of info.legion ? [CT_SERVER, CT_GUILD] : [CT_SERVER]) {
    const words = heard(role, channel)
    words.said = words.said.filter(message => message.pid !== pid)
    pushAll(server, listeners(server, channel, info.legion), MSG_CHAT.MsgID_ChatRecall, { typ: channel, pid })
  }
}

/** A guild that is gone leaves no echo. */
export const silence = (server: GameServer, guild: number) => channels.remove(server, nameOf(CT_GUILD, guild))

on(MSG_CHAT.CS_CHAT_INIT, (role, { typ }) => {
  check(role, typ)
  return { typ, data: heard(role, typ).said }
})

on(MSG_CHAT.CS_CHAT_SEND, (role, { typ, cont }) => {
  check(role, typ)
  if (!maySpeak(mainLine(role).dup, role.info.vexp)) refuse(Code.Locked)
  if (typeof cont !== 'string' || isBlank(cont) || !isOneLine(cont)) refuse(Code.BadMessage)
  if (cont.length > LONGEST || isTooLong(cont)) refuse(Code.ChatTooLong)
  takeBreath(role)
  say(role, typ, cont)
  return { typ }
})

askedOnce(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
askedOnce(new MSG_CHAT.CS_CHAT_INIT(CT_GUILD), ({ info }) => info.legion > 0)
