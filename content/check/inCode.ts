import * as goods from '@/config/goods'
import { signInGift } from '../tables/guild'
import { attackDrop } from '../tables/modes/camp'
import { FREE_PICK } from '../tables/shops/recruiting'
import { friendGift } from '../tables/system/mails'

/** What the server gives by itself, though no row says so. */
export const given = {
  drops: [
    attackDrop, // pvp/camp/neighbours.ts
    signInGift.id, // social/guild/hall.ts
    friendGift.id, // social/friend.ts
    FREE_PICK, // shop/freePick.ts
    FREE_PICK + 1,
    8140120, // pvp/arena.ts
    8140121, // pvp/localArena.ts
    8412010, // explore/map.ts
    8412011,
  ],
  items: [
    3600001, // net/newRole.ts
    goods.ownClothes, // partner/skins.ts
    goods.towerKey, // player/refills.ts
    goods.campEnergy,
  ],
}

/** What the server takes for something that no row describes. */
export const paid = [
  goods.towerKey, // explore/tower.ts
  goods.campEnergy, // pvp/camp
  goods.arenaTicket, // pvp/arena.ts
  goods.localArenaTicket, // pvp/localArena.ts
  goods.lotteryTicket, // activity/lottery.ts
]
