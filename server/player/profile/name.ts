import * as goods from '@/config/goods'
import { gblen } from '@/core/text'
import * as MSG_LOGIN from '@/net/loginMessages'
import { NARROWEST_NAME, namePrice } from '@/player/profile/rules'
import { on } from '../../game/handlers'
import { isName, isTaken, takeName } from '../../game/names'
import { Code, refuse } from '../../game/refusal'

const WIDEST = 16
/** The address of a picture travels with each word that its player says. */
const LONGEST_ADDRESS = 500

on(MSG_LOGIN.CS_ReName, (role, { name }) => {
  const { info } = role
  if (!isName(name)) return refuse(Code.BadName)
  const width = gblen(name)
  if (width < NARROWEST_NAME || width > WIDEST) refuse(Code.NameLength)
  if (isTaken(role, name)) refuse(Code.NameTaken)
  role.bag.pay([goods.gold, info.change_name_free ? 0 : namePrice(info.change_name_times)])
  takeName(role, name)
  Object.assign(info, { change_name_free: 0, change_name_times: info.change_name_times + 1 })
  const { change_name_free, change_name_times } = info
  return { change_name_free, change_name_times, name }
})

/** A head is the plain one, an owned partner, or a picture of a platform that we know. */
on(MSG_LOGIN.CS_ChangeHead, (role, { head_pic }) => {
  if (typeof head_pic !== 'string') return refuse(Code.BadHead)
  const isKnown =
    head_pic === '0' ||
    (/^35\d{5}$/.test(head_pic) && role.bag.count(Number(head_pic)) > 0) ||
    (head_pic.length <= LONGEST_ADDRESS &&
      URL.canParse(head_pic) &&
      role.server.avatarHosts.includes(new URL(head_pic).origin))
  if (!isKnown) refuse(Code.BadHead)
  role.info.head_pic = head_pic
  return { head_pic }
})
