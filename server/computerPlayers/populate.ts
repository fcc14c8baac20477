import { tables } from '@/core/app'
import { RANKING_TYPE } from '@/social/ranking/messages'
import type { GameServer } from '../game/gameServer'
import { takeName } from '../game/names'
import { servers } from '../net/accounts'
import { newRecord } from '../net/newRole'
import { place } from '../partner/formation'
import { partnersOf } from '../partner/partners'
import { strengthen } from '../partner/strength'
import { farthestStage } from '../player/idle/offline'
import { FIRST_STAGE, mainLine } from '../player/mainLine'
import { rank } from '../social/places'
import { settle } from './guilds'
import { computerPlayers } from './neighbours'
import { train, trainDrone } from './train'

/** From the weakest to the strongest. Both languages stand everywhere: whoever looks at the best finds his own. */
const names =
  `BeanCounter NightOwl 小笼包侠 MopQueen SirNapsalot LadyWrench AdmiralToast 夜班保安 Doomscroller Mothman42
GrannyGrit TinCanTim 拖把大师 GherkinGreg SockPuppet RadioRita BusDriver77 罐头收藏家 HotSauceHal CrumbLord Wobbles
DJDumpster 外卖骑士 PigeonPaul NotAZombie LuckyLou MissPlaced 广场舞王 KebabKnight SnoreLaureate PopcornPam
OverdueBook 楼下老王 TaxiTom DuctTapeDan TwoLeftBoots SpatulaSam 睡不醒 ElevatorEd ZebraCrossing LastBusHome
CoinLaundry 一拳一个 TofuTyrant BikeThief DoorSlammer PaperCut 打工喵 HiccupHank CouchCommander`.split(/\s+/)

/** An accident that is the same on every server. */
const chance = (seed: number) => () => {
  seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0
  return seed / 2 ** 32
}

/** Every seventh comes from another server. */
const FOREIGN = 7
const foreignServer = 3
const squadSize = 5

/** Floors of the skyscraper that somebody climbs while he clears a stage of the street. */
const CLIMB = 0.7

/** Players without an account. Features meet them as they meet anybody else. A world may be older than their guilds. */
export function populate(server: GameServer) {
  if (!server.records.find('world')) invent(server)
  const players = computerPlayers(server)
  settle(server, players)
  for (const role of players) {
    rank(server, RANKING_TYPE.RT_TOWER, role.pid, Math.floor(CLIMB * (mainLine(role).dup - FIRST_STAGE)))
  }
}

function invent(server: GameServer) {
  const random = chance(7)
  const pick = <T>(list: T[]) => list.splice(Math.floor(random() * list.length), 1)[0]
  names.forEach((name, i) => {
    const role = newRecord(server, '', i % FOREIGN === FOREIGN - 1 ? foreignServer : servers[0].id)
    const level = 5 + Math.floor(700 * (i / names.length) ** 2)
    trainDrone(role, level)
    // The further they are, the better the partners they met.
    const met = tables.pet.getDataList().filter(({ quality }) => quality <= 1 + level / 60 && quality < 4)
    for (let slot = 0; slot < squadSize; slot++) {
      role.bag.add(pick(met).id, 1)
      const partner = partnersOf(role)[slot]
      train(partner, level, Math.floor(level / 40))
      place(role, partner.id, slot)
    }
    strengthen(role)
    mainLine(role).dup = farthestStage(role)
    takeName(role, name)
    role.info.head_pic = String(partnersOf(role)[0].cid)
  })
}
