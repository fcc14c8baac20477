import { CS_InviteFriendInfo } from '@/social/friend/messages'
import { on } from '../game/handlers'
import { Deed, onDeed } from '../game/moments'
import { part } from '../game/role'
import { rank } from './places'

/** Those who came by the player's link and stayed. */
const guests = part('guests', () => ({ num: 0 }))

onDeed((role, deed, amount) => {
  if (deed !== Deed.Invite) return
  guests(role).num += amount
  rank(role.server, 'activity3', role.pid, guests(role).num)
})

on(CS_InviteFriendInfo, role => ({ num: guests(role).num }))
