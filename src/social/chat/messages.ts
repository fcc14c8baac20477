/*
 * Describes the chat messages exchanged with the server. Each number is cast to an Id that carries
 * the type of its answer, so that whoever listens for it gets the right fields. A question shares
 * its number with its answer.
 */
import type { Id, SC_Base } from '@/net/messages'

export enum CHAT_TYPE {
  CT_SERVER = 1,
  CT_GUILD = 2,
  CT_NUM = 3,
}

export enum CONTENT_TYPE {
  CT_EMOTION = 1,
  CT_TEXT = 2,
}

/** One message. */
export interface ChatRecord {
  cType: CONTENT_TYPE
  cont: string
  emoIdx: number
  /** Who says it. */
  head_pic: string
  name: string
  /**
   * Rows compare it with the player's own number to choose a side, and a recall finds its lines by
   * it.
   */
  pid: number
  sid: number
  /**
   * In milliseconds, as it is handed to Date unchanged.
   */
  t: number
}

export const MsgID_ChatInfo = 107021 as Id<SC_CHAT_INIT>
export class CS_CHAT_INIT {
  mi = MsgID_ChatInfo
  constructor(public typ: CHAT_TYPE) {}
}
export interface SC_CHAT_INIT extends SC_Base {
  typ: CHAT_TYPE
  /** Oldest first. */
  data: ChatRecord[]
}

export const MsgID_ChatSend = 107023 as Id<SC_CHAT_SEND>
export class CS_CHAT_SEND {
  mi = MsgID_ChatSend
  constructor(
    public typ: CHAT_TYPE,
    public cont_typ: CONTENT_TYPE,
    public cont: string,
  ) {}
}
export interface SC_CHAT_SEND extends SC_Base {
  typ: CHAT_TYPE
}

/** Somebody speaks, perhaps the player himself. */
export const MsgID_ChatReceiveOther = 107024 as Id<SC_CHAT_OTHER_REVEIVED>
export interface SC_CHAT_OTHER_REVEIVED extends SC_Base {
  typ: CHAT_TYPE
  data: ChatRecord
}

/** All that a player said is taken back. */
export const MsgID_ChatRecall = 107025 as Id<SC_CHAT_RECALL>
export interface SC_CHAT_RECALL extends SC_Base {
  typ: CHAT_TYPE
  pid: number
}
