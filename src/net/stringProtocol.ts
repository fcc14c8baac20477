import { ecb } from '@noble/ciphers/aes.js'
import { decodeBase64, encodeBase64 } from '@/core/base64'
import { type Message, MsgId_Heartbeat, MsgId_Recheck } from './messages'
import { settings } from './settings'

/** Turns messages into frames and back: JSON in UTF-8, AES-128, Base64. */
export class StringProtocol {
  /** Opens the running login again after a lost connection; none before the login. */
  key: string | null = null
  /** Who logged in. */
  role?: { legion: number }
  private cipherKey: Uint8Array

  constructor(cipherKey: string = settings.cipherKey) {
    this.cipherKey = new TextEncoder().encode(cipherKey)
  }

  serialize<Sent extends Message>(message: Sent) {
    // The id comes first, wherever the record holds it.
    return this.aes(JSON.stringify(Object.assign({ mi: message.mi }, message)))
  }

  /** Throws on a frame that is no message. */
  deserialize(frame: string): Message {
    const message = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(this.open(frame)))
    if (typeof message?.mi !== 'number') throw new Error('a message without an id')
    return message
  }

  aes(text: string) {
    return encodeBase64(ecb(this.cipherKey).encrypt(new TextEncoder().encode(text)))
  }

  protected open(frame: string): Uint8Array {
    return ecb(this.cipherKey).decrypt(decodeBase64(frame))
  }

  getHearbeat() {
    return this.serialize({ mi: MsgId_Heartbeat })
  }

  /**
   * The frame that takes the login over to a new connection; none without a login. It tells for how many ms nobody looked
   * at the game, since the squad stood still so long, and the guild that the page knows: only another one is news.
   */
  checked(unseen = 0) {
    const { key, role } = this
    if (!key) return null
    const news = { unseen: unseen || undefined, legion: role?.legion || undefined }
    return this.aes(JSON.stringify({ mi: MsgId_Recheck, key, ...news }))
  }
}
