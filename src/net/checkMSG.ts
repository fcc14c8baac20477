import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { logger } from '@/core/logger'
import { MsgId_EquipEnhancementAll } from '@/gear/messages'
import { MsgId_KillMonster, MsgId_OfflineDup } from '@/player/mainLine/messages'
import { msgID_AgreeApply } from '@/social/guild/messages'
import { Code } from './codes'
import type { SC_Base } from './messages'

/** Refusals of which the player hears nothing, or from the screen itself: message and code. */
const silent = [
  [MsgId_KillMonster, Code.StageAhead],
  [MsgId_EquipEnhancementAll, Code.NotEnough],
  [msgID_AgreeApply, Code.InAnotherGuild],
]

const isSilent = (mi: number, code: number) =>
  mi === MsgId_OfflineDup || silent.some(([message, reason]) => message === mi && reason === code)

/** Did the server agree? A refusal shows its tip; without a login the game begins anew. */
export function checkMSG({ mi, code }: SC_Base) {
  if (code === 0) return true
  if (isSilent(mi, code)) return false
  if (code === Code.BadReconnectKey || code === Code.NotLoggedIn) app.restart()
  if (code === Code.NotLoggedIn) logger.error('账号未登录')
  const row = app.tables.msg_lang.get(String(code))
  if (row) {
    app.gameEvent.emit(GameEvent.TIPS, app.localization.get_text(row.key))
  } else {
    app.gameEvent.emit(GameEvent.TIPS, app.localization.get_text('未知错误码: {0}', code))
    logger.error(`消息 [${mi}] 数据异常！错误码: ${code}`)
  }
  return false
}
