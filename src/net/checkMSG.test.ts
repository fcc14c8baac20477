/*
 * Runs checkMSG with a small message table and English texts put into the global `app`, and looks
 * at its result, the tips it emits and the restarts.
 */
import { expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { Localization } from '@/core/localization'
import { EventTarget } from '@/engine/events'
import { checkMSG } from './checkMSG'

// Code 6 has no row in the table, so its tip is the fallback text with the number filled in. It
// restarts the game all the same, as the restart does not depend on the row.
test.each([
  [0, true, [], 0],
  [1203, false, ['Not enough items'], 0],
  [1003, false, ['Please log in'], 1],
  [6, false, ['未知错误码: 6'], 1],
])('code %i', (code, agreed, tips, restarts) => {
  const rows = new Map([
    ['1203', { key: '1203' }],
    ['1003', { key: '1003' }],
  ])
  app.tables = { msg_lang: rows } as unknown as typeof app.tables
  app.localization = new Localization()
  app.localization.setLanguageData('en', '1203', 'Not enough items')
  app.localization.setLanguageData('en', '1003', 'Please log in')
  app.gameEvent = new EventTarget()
  app.restart = vi.fn()
  const shown: string[] = []
  app.gameEvent.on(GameEvent.TIPS, tip => shown.push(tip))
  expect(checkMSG({ mi: 1, code })).toBe(agreed)
  expect(shown).toEqual(tips)
  expect(app.restart).toHaveBeenCalledTimes(restarts)
})
