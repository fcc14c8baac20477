/*
 * Counts the days on which a player logged in and the days he signed, and pays the next prize of
 * the calendar for each signature. Signing is allowed while `signed` is behind `logins`, so missed
 * signatures can be made up for.
 */
import { tables } from '@/core/app'
import { Deed } from '@/player/task/deed'
import * as MSG_WELFARE from '@/welfare/messages'
import { SignInData } from '@/welfare/signInData'
import { on } from '../game/handlers'
import { onDeed } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { command } from '../net/commands'

const signIn = part('signIn', () => ({ logins: 0, signed: 0 }))

onDeed((role, deed) => {
  if (deed === Deed.LogIn) signIn(role).logins++
})

/** Begins anew when all is signed and another day has come. */
function calendar(role: Role) {
  const record = signIn(role)
  const cycle = SignInData.SIGNIN_CIRCLE
  // With a cycle of 30, 35 logins and 30 signed become 5 and 0. At 30 and 30 the full calendar
  // stays until the next login.
  if (record.signed >= cycle && record.logins > cycle) {
    record.signed -= cycle
    record.logins -= cycle
  }
  return record
}

on(MSG_WELFARE.CS_SIGNIN_INFO, role => {
  const { logins, signed } = calendar(role)
  return { day: logins, times: signed }
})

on(MSG_WELFARE.CS_SIGNIN, role => {
  const record = calendar(role)
  // The count of signed days is also the index of the next prize: after 3 signatures, row 3 is the
  // fourth.
  const day = tables.sign_prize.getDataList()[record.signed]
  if (!day || record.signed >= record.logins) refuse(Code.SignedToday)
  record.signed++
  return { times: record.signed, drop: role.giveDrop(day.dropId) }
})

command('setLoginDay', (role, day) => {
  role.info.day = signIn(role).logins = checkCount(Number(day))
  role.pushAnswer(new MSG_WELFARE.CS_SIGNIN_INFO())
})

command('setSignDay', (role, day) => {
  signIn(role).signed = checkCount(Number(day))
  role.pushAnswer(new MSG_WELFARE.CS_SIGNIN_INFO())
})
