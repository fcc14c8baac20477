/*
 * Gives a player the login prizes up to his current day that he hasn't taken. Their ids join
 * `info.loginprize`, so asking again finds nothing due and is refused.
 */
import { tables } from '@/core/app'
import { CS_LoginSignin } from '@/player/messages'
import { dropOf } from '../game/drops'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'

/** All days that are due at once. */
on(CS_LoginSignin, role => {
  const { info } = role
  const due = tables.login_prize
    .getDataList()
    .filter(({ id }) => id <= info.day && !info.loginprize.includes(id))
  if (!due.length) refuse(Code.NotClaimable)
  info.loginprize = [...info.loginprize, ...due.map(({ id }) => id)]
  // `boxShow` and `num` run in parallel: the amount of an item has the same index.
  const gifts = due.flatMap(({ boxShow, num }) => boxShow.map((item, i) => dropOf(item, num[i])))
  return { loginprize: info.loginprize, drop: role.give(gifts) }
})
