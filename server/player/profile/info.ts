/*
 * Shows a player's profile to others and lets two squads fight for practice. Both handlers look
 * the other player up by pid and refuse an unknown one; the profile joins his basic data with
 * guild, partners and car.
 */
import { type CarInfo, CS_PracticeBattle, CS_UserInfo } from '@/player/profile/messages'
import { battle } from '../../battle/battle'
import { squadOf } from '../../battle/sides'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { formationOf } from '../../partner/partners'
import { findGuild } from '../../social/guild/guilds'
import { assistsOf, carOf, cars } from '../../vehicle/cars'
import { chipsOf } from '../../vehicle/firmware'
import { FIRST_STAGE, mainLine } from '../mainLine'

function showCar(role: Role): CarInfo | undefined {
  const car = carOf(role)
  if (!car) return
  return {
    cid: car.cid,
    lv: cars(role).lv,
    firmwareDetailList: (car.info ?? []).map(({ id, pos, quality }) => {
      // The car's entry gives place and quality, the chip with the same id its cid and skills. An
      // entry without such a chip would make this destructuring throw.
      const { cid, info } = chipsOf(role).find(chip => chip.id === id)!
      return { cid, pos, quality, skillDetailList: info }
    }),
    carSkillDetailList: assistsOf(role).map(({ pos, row }) => ({ pos, cid: row.id })),
  }
}

on(CS_UserInfo, ({ server }, { pid }) => {
  const other = server.role(pid) ?? refuse(Code.NoPlayer)
  const { name, lv, ff, head_pic, legion } = other.info
  const { dup } = mainLine(other)
  return {
    pid,
    name,
    level: lv,
    fightForce: ff,
    headPic: head_pic,
    serverId: other.record.sid,
    legionId: legion,
    legionName: findGuild(server, legion)?.legion_name,
    maxDupCid: dup > FIRST_STAGE ? dup - 1 : undefined,
    petDetailList: formationOf(other),
    carDetail: showCar(other),
  }
})

on(CS_PracticeBattle, (role, { pid }) => {
  const other = role.server.role(pid) ?? refuse(Code.NoPlayer)
  if (other === role) refuse(Code.BadChoice)
  // Just the result goes back to the asker, and this handler itself writes nothing to either role.
  return { result: battle(squadOf(role), squadOf(other), role.server.random).result }
})
