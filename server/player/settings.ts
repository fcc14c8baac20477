/*
 * Redeems gift codes. Each player's record holds the codes he used and the times of his wrong
 * guesses, and a code passes the checks for guesses, use, dates, kind and level before it pays.
 */
import * as goods from '@/config/goods'
import { addDays, HOUR } from '@/core/dates'
import type { Drop } from '@/net/messages'
import { CS_GiftCode } from '@/player/settings/messages'
import { dropOf } from '../game/drops'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part } from '../game/role'

interface Gift {
  /** Of gifts of one kind a player gets one. */
  kind: string
  /** First and last day, such as "2026-12-24". */
  from?: string
  /**
   * This day still counts: a gift that ends on a Friday works until the midnight that begins
   * Saturday.
   */
  until?: string
  /** Account level that it takes. */
  level?: number
  drop: Drop[]
}

const gifts = new Map<string, Gift>([
  ['HELLO', { kind: 'welcome', drop: [dropOf(goods.gold, 200), dropOf(goods.recruitTicket, 2)] }],
  ['BEANS', { kind: 'snack', level: 10, drop: [dropOf(goods.can, 57)] }],
])

/** The midnight that begins a day. */
const begin = (day: string) => Date.parse(`${day}T00:00`)

const MOST_GUESSES = 10

const codes = part('giftCodes', () => ({ used: [] as string[], guesses: [] as number[] }))

on(CS_GiftCode, (role, { code }) => {
  const record = codes(role)
  const { now } = role.server
  // Math.abs also drops guesses that lie an hour or more ahead, as after the clock was set back.
  record.guesses = record.guesses.filter(time => Math.abs(now - time) < HOUR)
  if (record.guesses.length >= MOST_GUESSES) refuse(Code.CodeGuesses)

  const name = typeof code === 'string' ? code.trim().toUpperCase() : ''
  const gift = gifts.get(name)
  if (!gift) {
    record.guesses.push(now)
    return refuse(Code.CodeUnknown)
  }
  // Wrong guesses alone are counted, but after ten within an hour a right code is refused too.
  if (record.used.includes(name)) refuse(Code.CodeUsed)
  if (gift.from && now < begin(gift.from)) refuse(Code.CodeTooEarly)
  if (gift.until && now >= addDays(begin(gift.until), 1)) refuse(Code.CodeExpired)
  if (record.used.some(used => gifts.get(used)?.kind === gift.kind)) refuse(Code.CodeKindUsed)
  if (role.info.lv < (gift.level ?? 0)) refuse(Code.CodeLevel)
  record.used.push(name)
  return { drop: role.give(gift.drop) }
})
