import { Feature } from '@/config/feature'
import { tables } from '@/core/app'
import { gblen } from '@/core/text'
import { cutToWidth } from '@/engine/textWidth'

/** A channel keeps fewer messages than this. */
export const MAX_CONTENT_LENTH = 100
/** Of a message without its blanks. */
export const CHAT_MAX_LEN = 50

/** The stage at which a player gets his microphone. */
export const microphoneStage = () => tables.system_open_limit.get(Feature.CHAT)!.openlimit[1]
/** Listening is free; whoever has paid speaks from the start. */
export const maySpeak = (stage: number, vexp: number) => vexp > 0 || stage >= microphoneStage()

export const withoutBlanks = (text: string) => text.replace(/\s/g, '')
/** Some letters look like nothing too. */
export const isBlank = (text: string) => !/[^\s\p{Default_Ignorable_Code_Point}\u2800]/u.test(text)
export const isTooLong = (text: string) => gblen(withoutBlanks(text)) > CHAT_MAX_LEN

/** Letters go from the end, blanks stay. */
export function shorten(text: string) {
  const { length } = cutToWidth(withoutBlanks(text), CHAT_MAX_LEN)
  let end = text.length
  while (withoutBlanks(text.slice(0, end)).length > length) end--
  return text.slice(0, end)
}
