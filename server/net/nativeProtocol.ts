import { createCipheriv, createDecipheriv } from 'node:crypto'
import type { Message } from '@/net/messages'
import { StringProtocol } from '@/net/stringProtocol'

const CIPHER = 'aes-128-ecb'

/** The client's protocol by means of Node, which is many times faster for those who serve thousands. */
export class NativeProtocol extends StringProtocol {
  /** Each message as it was first written, whatever changes in it before it is sent. */
  private readonly frames = new WeakMap<Message, string>()

  constructor(private readonly secret: string) {
    super(secret)
  }

  override serialize<Sent extends Message>(message: Sent) {
    const frame = this.frames.get(message) ?? super.serialize(message)
    this.frames.set(message, frame)
    return frame
  }

  override aes(text: string) {
    const cipher = createCipheriv(CIPHER, this.secret, null)
    return Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]).toString('base64')
  }

  protected override open(frame: string) {
    const decipher = createDecipheriv(CIPHER, this.secret, null)
    return Buffer.concat([decipher.update(frame, 'base64'), decipher.final()])
  }
}
