import { Deed } from '@/player/task/deed'
import { CS_InviteFriendInfo } from '@/social/friend/messages'
import { on } from '../game/handlers'
import { onDeed } from '../game/moments'
import { part, type Role } from '../game/role'

/** How many came by the player's link. What they are worth shows on their way. */
const guests = part('guests', () => ({ num: 0 }))

/** The player who brought this one, 0 for none. */
const invited = part('invited', () => ({ by: 0, stages: 0 }))

/** Somebody new came by the link of `host`. */
export function welcome(guest: Role, host: Role) {
  invited(guest).by = host.pid
  guests(host).num++
}

/** What the way of a guest is worth to the player who brought him. */
const milestones: [stages: number, deed: Deed][] = [
  [10, Deed.Invite],
  [50, Deed.InviteToStage50],
  [200, Deed.InviteToStage200],
]

onDeed((role, deed, amount) => {
  const guest = invited(role)
  if (deed !== Deed.ReachStage || !guest.by) return
  const due = milestones.filter(([stages]) => guest.stages < stages && stages <= amount)
  guest.stages = Math.max(guest.stages, amount)
  for (const [, worth] of due) role.server.role(guest.by)?.did(worth)
})

on(CS_InviteFriendInfo, role => ({ num: guests(role).num }))
