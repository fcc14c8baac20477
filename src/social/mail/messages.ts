import type { Drop, Id, SC_Base } from '@/net/messages'

export enum MAIL_READ_STATE {
  MRS_NOT_READ,
  /** Read, and what lies in the envelope is still there. */
  MRS_READ_NOT_REWARD,
  MRS_READ_REWARDED,
}

export interface Mail {
  id: number
  /** When it was sent. */
  t: number
  /** Template, whose text `para` fills. A letter without one brings its own title and text. */
  cid?: number
  para?: (string | number)[]
  tit?: string
  cont?: string
  /** Who sends it. */
  name?: string
  /** Cash and gold. */
  mny?: number
  tre?: number
  drop?: Drop[]
  read?: MAIL_READ_STATE
}

export const msgID_GetAllMail = 107003 as Id<SC_GET_ALL_MAIL>
export class CS_GET_ALL_MAIL {
  mi = msgID_GetAllMail
}
export interface SC_GET_ALL_MAIL extends SC_Base {
  mail: Mail[]
}

/** The postman was here. */
export const msgID_NewMailReceived = 107004 as Id<SC_NEW_MAIL_RECEIVED>
export interface SC_NEW_MAIL_RECEIVED extends SC_Base {
  mail: Mail
}

export const msgID_ReadMail = 107005 as Id<SC_READ_MAIL>
export class CS_READ_MAIL {
  mi = msgID_ReadMail
  constructor(public id: number) {}
}
export interface SC_READ_MAIL extends SC_Base {
  id: number
}

export const msgID_GetMailItem = 107007 as Id<SC_GET_MAIL_ITEM>
export class CS_GET_MAIL_ITEM {
  mi = msgID_GetMailItem
  constructor(public id: number[]) {}
}
export interface SC_GET_MAIL_ITEM extends SC_Base {
  id: number[]
  /** Absent when no letter held anything. */
  drop?: Drop[]
}

export const msgID_DeleteMail = 107009 as Id<SC_DELETE_MAIL>
export class CS_DELETE_MAIL {
  mi = msgID_DeleteMail
  /** 0 deletes all that may go. */
  constructor(public id: number) {}
}
export interface SC_DELETE_MAIL extends SC_Base {
  id: number[]
}
