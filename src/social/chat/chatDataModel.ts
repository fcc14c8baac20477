/*
 * Keeps the lines of the server and guild channels and tells the screen about new and recalled
 * ones. Lines come in two ways, as a history that was asked for and as single pushes; both pass
 * through `store`, which caps the length. The guild channel follows membership: entering asks for
 * its history, leaving empties it.
 */
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import { playerEvent } from '@/player/playerEvents'
import * as MSG_CHAT from './messages'
import { MAX_CONTENT_LENTH } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Chat: ChatDataModel
  }
}

const { CT_SERVER, CT_GUILD } = MSG_CHAT.CHAT_TYPE

export interface ChatData extends MSG_CHAT.ChatRecord {
  /** The screen has it. */
  isShow: boolean
}

/**
 * Records are compared by speaker, time and words, so the same words said twice at the same `t`
 * count as one line.
 */
export const isSame = (a: MSG_CHAT.ChatRecord, b: MSG_CHAT.ChatRecord) =>
  a.pid === b.pid && a.t === b.t && a.cont === b.cont

/** What was said on the radio, oldest first. */
export class ChatDataModel extends DataModel {
  static readonly event = {
    /** Somebody speaks. */
    CHAT_MSG_RECEIVE: 'chat_msg_reveive' as EventId<[message: ChatData, channel: MSG_CHAT.CHAT_TYPE]>,
    /** The words of a player are taken back. */
    CHAT_MSG_RECALL: 'chat_msg_recall' as EventId<[channel: MSG_CHAT.CHAT_TYPE, pid: number]>,
  }

  private channels = new Map<MSG_CHAT.CHAT_TYPE, ChatData[]>([
    [CT_SERVER, []],
    [CT_GUILD, []],
  ])

  override onInit() {
    this.hear(MSG_CHAT.MsgID_ChatInfo, this.onHistory)
    // A refusal tells its reason.
    this.hear(MSG_CHAT.MsgID_ChatSend, () => {})
    this.hear(MSG_CHAT.MsgID_ChatReceiveOther, this.onReceived)
    this.hear(MSG_CHAT.MsgID_ChatRecall, this.onRecalled)
    const player = app.datamodel.Get('Player')
    app.net.ask(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
    if (player.HasGuild()) this.askGuild()
    player.on(playerEvent.GUILD_ENTER, this.askGuild, this)
    // Without this, lines of the old guild would mix with the history of the next one.
    player.on(playerEvent.GUILD_EXIT, () => this.channels.set(CT_GUILD, []), this)
  }

  /**
   * The live array, not a copy. New lines change it in place, but a recall or leaving the guild
   * puts another in its stead, so fetch it again after those.
   */
  GetChatContent(channel: MSG_CHAT.CHAT_TYPE) {
    return this.channels.get(channel)
  }

  private askGuild() {
    app.net.ask(new MSG_CHAT.CS_CHAT_INIT(CT_GUILD))
  }

  /** After a lost connection the history comes again, with all that was missed. */
  private onHistory({ typ, data }: MSG_CHAT.SC_CHAT_INIT) {
    const said = this.channels.get(typ)
    if (!said) return
    const news = data.filter(record => !said.some(known => isSame(known, record)))
    for (const record of news) this.store(said, record)
    // What was missed may be older than lines already pushed, and `store` appends at the end.
    said.sort((a, b) => a.t - b.t)
  }

  private onReceived({ typ, data }: MSG_CHAT.SC_CHAT_OTHER_REVEIVED) {
    const said = this.channels.get(typ)
    // The line is stored before listeners hear of it, and they get the stored object itself, so a
    // change to its `isShow` counts here too.
    if (said) this.emit(ChatDataModel.event.CHAT_MSG_RECEIVE, this.store(said, data), typ)
  }

  private store(said: ChatData[], record: MSG_CHAT.ChatRecord) {
    const message = { ...record, isShow: false }
    said.push(message)
    // The line that reaches the limit pushes out the first, so one fewer than the limit remain.
    if (said.length >= MAX_CONTENT_LENTH) said.shift()
    return message
  }

  private onRecalled({ typ, pid }: MSG_CHAT.SC_CHAT_RECALL) {
    const said = this.channels.get(typ) ?? []
    const left = said.filter(message => message.pid !== pid)
    // Nobody needs to redraw if the player had said nothing here.
    if (left.length === said.length) return
    this.channels.set(typ, left)
    this.emit(ChatDataModel.event.CHAT_MSG_RECALL, typ, pid)
  }
}
