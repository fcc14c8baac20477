/*
 * Lets a chat message from another player appear over the screen and fade out by itself. It
 * listens only while enabled, and one bubble serves everybody, so a newer message replaces the one
 * on show.
 */
import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { characters } from '@/engine/textWidth'
import { Tween, tween } from '@/engine/tween'
import { type ChatData, ChatDataModel } from '@/social/chat/chatDataModel'

const LENGTH = 10

/** Shows for a moment what somebody says on the radio. */
export class ChatBubble extends View {
  talk!: Node
  words!: Label

  override onEnable() {
    this.talk.opacity = 0
    app.datamodel.Get('Chat').on(ChatDataModel.event.CHAT_MSG_RECEIVE, this.onChatReceived, this)
  }

  override onDisable() {
    app.datamodel.Get('Chat').targetOff(this)
  }

  private onChatReceived({ pid, cont }: ChatData) {
    if (pid === app.datamodel.Get('Player').playerData.pid) return
    const { talk, words } = this
    const said = characters(cont)
    // Exactly 10 characters stay whole; 12 become the first 10 and three dots.
    words.text = said.length > LENGTH ? `${said.slice(0, LENGTH).join('')}...` : cont
    // Otherwise the fade-out of the previous message would go on and hide the new one.
    Tween.stopAll(talk)
    // A bubble that is still visible goes to full opacity at once instead of fading in anew.
    const fadeIn = talk.opacity === 0 ? 0.2 : 0
    tween(talk).to(fadeIn, { opacity: 255 }).delay(1.5).to(0.5, { opacity: 0 }).unTimeScale().start()
  }
}
