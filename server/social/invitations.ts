import { CS_InviteFriendInfo } from '@/social/friend/messages'
import { on } from '../game/handlers'
import { Deed, onDeed } from '../game/moments'
import { part } from '../game/role'

/** Those who came by the player's link and stayed. */
const guests = part('guests', () => ({ num: 0 }))

onDeed((role, deed, amount) => {
  if (deed === Deed.Invite) guests(role).num += amount
})

on(CS_InviteFriendInfo, role => ({ num: guests(role).num }))
