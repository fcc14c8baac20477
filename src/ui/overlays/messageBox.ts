import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { TextObject } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { UIView } from '@/ui/uiView'

export enum MsgStyle {
  OK,
  YES_NO,
}

interface MsgBoxOptions {
  style: MsgStyle
  yesCB?: (() => void) | null
  noCB?: (() => void) | null
}

/** Asks or tells the player something, after all that was asked before. Takes a text id or a plain text. */
export function MessageBox(options: MsgBoxOptions, text: string | TextObject, ...args: unknown[]) {
  app.gameEvent.emit(GameEvent.MSG_BOX, options, text, ...args)
}

interface MsgBoxRequest {
  options: MsgBoxOptions
  text: string | TextObject
  args: unknown[]
}

/** The one message box of the game. It shows one message at a time, in the order they were raised. */
export class MsgBoxView extends UIView {
  msgWindow!: Node
  btnNo!: Node
  txtMsg!: LocalizationLable
  private MsgQueue: MsgBoxRequest[] = []
  private shown: MsgBoxOptions | null = null

  override start() {
    app.gameEvent.on(GameEvent.MSG_BOX, this.OnMessageBox, this)
  }

  override onDestroy() {
    app.gameEvent.targetOff(this)
  }

  YesButton_onClick() {
    this.answer(this.shown?.yesCB)
  }

  NoButton_onClick() {
    this.answer(this.shown?.noCB)
  }

  private OnMessageBox(options: MsgBoxOptions, text: string | TextObject, ...args: unknown[]) {
    this.MsgQueue.push({ options, text, args })
    this.onProcessMsg()
  }

  private onProcessMsg() {
    if (this.msgWindow.active) return
    const next = this.MsgQueue.shift()
    if (!next) return
    this.shown = next.options
    this.txtMsg.SetLangId(next.text, ...next.args)
    this.btnNo.active = next.options.style !== MsgStyle.OK
    this.msgWindow.active = true
  }

  /** The callback may raise another message: it comes after those that wait. */
  private answer(callback?: (() => void) | null) {
    this.msgWindow.active = false
    try {
      callback?.()
    } finally {
      this.onProcessMsg()
    }
  }
}
