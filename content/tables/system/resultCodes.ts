/*
 * Turns each result code's pair of texts into one msg_lang row.
 */
import type { Tables } from '../../rows'
import { texts } from '../../texts/codes'

export const tables: Tables = {
  msg_lang: Object.entries(texts).map(([key, [origin_text, en_text]]) => ({ key, origin_text, en_text })),
}
