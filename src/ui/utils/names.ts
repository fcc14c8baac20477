/*
 * Tests what a typed text is made of, and cuts one that is too wide for its box.
 */
import { gblen } from '@/core/text'
import { cutToWidth } from '@/engine/textWidth'
import type { EditBox } from '@/engine/widgets/editBox'

/**
 * The `+` makes an empty text fail, here and in the next two tests.
 */
export const IsAlphaNumericChinese = (text: string) => /^[0-9A-Za-z\u4e00-\u9fa5]+$/.test(text)

export const isAlphanumeric = (text: string) => /^[0-9A-Za-z]+$/.test(text)

export const ContainsOnlyDigits = (text: string) => /^[0-9]+$/.test(text)

export const containsEmoji = (text: string) =>
  /[\u{1f600}-\u{1f64f}\u{1f300}-\u{1f5ff}\u{1f680}-\u{1f6ff}\u{2600}-\u{26ff}\u{2700}-\u{27bf}\u{1f1e6}-\u{1f1ff}\u{1f900}-\u{1f9ff}\u{1fa70}-\u{1faff}]/u.test(
    text,
  )

export const containsWhitespaceOrNewline = (text: string) => /\s/.test(text)

export const containsSpecialCharacters = (text: string) =>
  /[.,=/\-!#$%^&*()_+{}[\]:;<>?\\@|"'！，。？￥…（）—]/.test(text)

/** Cuts what the player types to a display width. */
export function LimitInputCharactor(width: number, text: string, box: EditBox) {
  // A text of exactly `width` still fits, and its box is left alone.
  if (gblen(text) <= width) return
  box.string = cutToWidth(text, width)
  box.focus()
}
