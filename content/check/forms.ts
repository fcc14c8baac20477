/*
 * Small tests for the forms a member can have, put together into one table that has an entry for
 * every form in the schema.
 */
import type { Kind } from '@/config/schema/types'

/**
 * Does not convert, so the text `5` fails, as do NaN and infinity.
 */
const isNum = (value: unknown) => Number.isFinite(value)
const isText = (value: unknown) => typeof value === 'string'
/**
 * An empty list passes.
 */
const listOf = (test: (value: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(test)
/**
 * Null and undefined pass, as if both texts were empty.
 */
const isL10n = (value: unknown) => {
  const { key, text } = (value ?? { key: '', text: '' }) as { key: unknown; text: unknown }
  return isText(key) && isText(text)
}
/**
 * Needs a value: taking members from null or undefined would throw.
 */
const isFigure = (value: unknown) => {
  const { model, anim, weapon_id } = value as Record<string, unknown>
  return [model, anim, weapon_id].every(isNum)
}

/** Tells whether a value has the form of its member. */
export const forms: { [F in Kind<unknown>['form']]: (value: unknown) => boolean } = {
  num: isNum,
  text: isText,
  l10n: isL10n,
  nums: listOf(isNum),
  texts: listOf(isText),
  numLists: listOf(listOf(isNum)),
  textLists: listOf(listOf(isText)),
  figure: isFigure,
  options: listOf(option => isL10n((option as { text: unknown }).text)),
  pairs: listOf(pair => listOf(isNum)(pair) && (pair as unknown[]).length === 2),
  any: () => true,
}
