import { CS_InviteFriendInfo } from '@/social/friend/messages'
import { on } from '../game/handlers'
import { part } from '../game/role'

/** How many came by the player's link. What they are worth shows on their way. */
export const guests = part('guests', () => ({ num: 0 }))

on(CS_InviteFriendInfo, role => ({ num: guests(role).num }))
