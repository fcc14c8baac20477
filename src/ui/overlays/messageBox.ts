import type { L10n } from '@/config/schema'
import { app } from '@/core/app'
import { GameEvent, type MsgBoxOptions, MsgStyle } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Button } from '@/engine/widgets/button'
import { seeAnew } from '@/ui/sight/taps'
import { UIView } from '@/ui/uiView'

/** Asks or tells the player something, after all that was asked before. Takes a text id or a plain text. */
export function MessageBox(options: MsgBoxOptions, text: string | L10n, ...args: unknown[]) {
  app.gameEvent.emit(GameEvent.MSG_BOX, options, text, ...args)
}

interface MsgBoxRequest {
  options: MsgBoxOptions
  text: string | L10n
  args: unknown[]
}

/** What is still to be shown, the oldest first. */
const MsgQueue: MsgBoxRequest[] = []
let shown: MsgBoxOptions | null = null

/** Does a message stand in the middle of the screen, or is it about to? */
export const hasMessage = () => !!shown || MsgQueue.length > 0

const enqueue = (options: MsgBoxOptions, text: string | L10n, ...args: unknown[]) => {
  MsgQueue.push({ options, text, args })
}

/** From now on messages are kept until the box can show them. */
export const keepMessages = () => app.gameEvent.on(GameEvent.MSG_BOX, enqueue)

/** The one message box of the game. It shows one message at a time, in the order they were raised. */
export class MsgBoxView extends UIView {
  msgWindow!: Node
  btnNo!: Node
  btnOK!: Button
  txtMsg!: LocalizationLable

  override start() {
    keepMessages()
    app.gameEvent.on(GameEvent.MSG_BOX, this.onProcessMsg, this)
    this.onProcessMsg()
  }

  override onDestroy() {
    app.gameEvent.targetOff(this)
  }

  YesButton_onClick() {
    this.answer(shown?.yesCB)
  }

  NoButton_onClick() {
    this.answer(shown?.noCB)
  }

  private onProcessMsg() {
    if (this.msgWindow.active) return
    const next = MsgQueue.shift()
    if (!next) return
    shown = next.options
    this.txtMsg.SetLangId(next.text, ...next.args)
    this.btnOK.deed = this.txtMsg.lable!.text
    this.btnNo.active = next.options.style !== MsgStyle.OK
    this.msgWindow.active = true
    seeAnew(!Button.pressed)
  }

  /** The callback may raise another message: it comes after those that wait. */
  private answer(callback?: (() => void) | null) {
    this.msgWindow.active = false
    shown = null
    try {
      callback?.()
    } finally {
      this.onProcessMsg()
    }
  }
}
