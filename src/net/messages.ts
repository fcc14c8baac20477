// Every feature has such a file, imported as a namespace: `import * as MSG_MAIL from './messages'`.
// A request is a class that takes its fields in order; replies and pushes are records as they arrive. The id binds them:
// `app.net.ask`, `hear` and the server's `on` take their types from it. Its first three digits name the feature.

/** Whatever travels on the socket. */
export interface Message {
  mi: number
}

/** The id of a message, which knows what the server says under it: a push, or the reply to the request of this id. */
export type Id<Reply> = number & { readonly reply?: Reply }

/** What the server says under the id of a request. */
export type ReplyTo<Request> = Request extends { mi: Id<infer Reply> } ? Reply : never

/** A reply or push. `code` 0 is success, any other value a row of the table `msg_lang`. */
export interface SC_Base {
  mi: number
  code: number
}

/** One entry of a reward: item, count, type code. */
export interface Drop {
  key: number
  val: number
  typ: number
}

/** A player in one line. */
export interface BasePlayer {
  name: string
  ff: number
  mc: number
  pid: number
  lv: number
  job: number
}

/** A partner in one line. */
export interface BasePet {
  id: number
  cid: number
  lv: number
  star: number
  _break: number
  section: number
}

/** A player's card. */
export interface BasePlayerInfo {
  ava: number
  frame: number
  head: string
  pid: number
  name: string
  rein: number
  lv: number
  job: number
  vip: number
  t: number
  sex: number
  ff: number
  legion: number
  pet: BasePet[]
}

/** Sent after five seconds of silence; the server sends it back. */
export const MsgId_Heartbeat = 100001 as Id<SC_Base>
/** Takes a login over to a new connection. */
export const MsgId_Recheck = 101005 as Id<SC_Recheck>
/** Midnight: everything daily begins anew. It carries nothing. */
export const MsgID_ZeroUpdate = 100004 as Id<SC_Base>

export interface SC_Recheck extends SC_Base {
  /** A new reconnect key, when the server issues one. */
  key?: string
}
