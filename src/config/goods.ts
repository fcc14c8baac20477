/** Items that code, rewards and prices name. */

export const gold = 2000000
export const cash = 2000001
export const guildCoin = 2000003
export const medal = 2000004
export const towerKey = 2000005
export const chocolate = 2000006
export const lotteryTicket = 2000008
export const arenaTicket = 2000009
export const campEnergy = 2000010
export const localArenaTicket = 2000013
export const dart = 2000015

export const recruitTicket = 2001000
/** Partners break through on canned food, their gear on mushrooms. */
export const can = 2001001
export const mushroom = 2001002
export const wrench = 2001003
export const purpleShards = 2001007
export const orangeShards = 2001008
export const redShards = 2001009
export const goldShards = 2001011
export const relicTicket = 2001012
export const luxuryRelicTicket = 2001013
export const cell = 2001020
export const virus = 2001021
/** A pack with a random surprise. */
export const parcel = 2001027
/** All the cash of four idle hours, however much that is by then. */
export const lazyHours = 2001030
export const wishMatch = 2001034
export const vehiclePart = 2001050
export const chipDust = 2001051
export const eventTicket = 2001052
export const heroCoin = 2001054
export const championCoin = 2001055
export const pumpkinCoin = 2001900

/** The set of looks that everybody came in. */
export const ownClothes = 1690000

/** The five supply chests, plain to rare. */
export const chests = [2200000, 2200001, 2200002, 2200003, 2200004] as const
/** The drone's three batteries, small to large. */
export const batteries = [2300000, 2300001, 2300002] as const
