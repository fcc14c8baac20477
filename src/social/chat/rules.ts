import { gblen } from '@/core/text'

/** A channel keeps fewer messages than this. */
export const MAX_CONTENT_LENTH = 100
/** Of a message without its blanks. */
export const CHAT_MAX_LEN = 50

export const withoutBlanks = (text: string) => text.replace(/\s/g, '')
export const isTooLong = (text: string) => gblen(withoutBlanks(text)) > CHAT_MAX_LEN
