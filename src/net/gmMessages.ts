import type { Id, SC_Base } from './messages'
/** A developer command: the word, then its parameters. Nobody waits for the answer. */
export const MsgId_GmCommand = 100003 as Id<SC_Base>
export class CS_GM_COMMAND {
  mi = MsgId_GmCommand
  constructor(public gm: string[]) {}
}
