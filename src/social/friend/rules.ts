import { tables } from '@/core/app'

/** How many friends somebody of this VIP level may have. */
export const friendLimit = (vip: number) => tables.vip_stencil.get(vip)!.friendsNum
