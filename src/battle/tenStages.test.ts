import { expect, test } from 'vitest'
import { memoryStore } from '@/engine/host'
import { CS_UpdateLevel } from '@/partner/messages'
import { CS_BAG_USE_ITEM } from '@/player/bag/messages'
import { CS_DRONE_LVUP } from '@/player/drone/messages'
import { CS_GetProfit } from '@/player/idle/messages'
import { mainLine } from '../../server/player/mainLine'
import { newPlayer, type Player } from '../../testing/player'

const FIRST_STAGE = 6100000
const WOODEN_CHEST = 2200000
/** Milliseconds of a frame on a phone that just keeps up. */
const SLOW_PHONE = 50
const stageOf = ({ app }: Player) => app.datamodel.Get('MainLine').dup_cid - FIRST_STAGE

/** What the server holds of the player's progress. */
const saved = ({ role }: Player) => ({ stage: mainLine(role).dup - FIRST_STAGE, cash: role.info.mny })

/** Empties the pot and spends all cash on levels. */
async function grow(player: Player) {
  const { net, datamodel } = player.app
  net.ask(new CS_GetProfit())
  for (let i = 0; i < 8; i++) {
    net.ask(new CS_DRONE_LVUP(1))
    for (const { id } of datamodel.Get('Partner').GetPartnersInFormation()) net.ask(new CS_UpdateLevel(id, 1))
    await player.frames(2)
  }
}

/** The battle that is fought now. Another one means that the stage began anew, or the next. */
const battleOf = (player: Player) => player.find('battle_point').children.at(-1)

async function playTo(player: Player, stage: number) {
  while (stageOf(player) < stage) {
    const battle = battleOf(player)
    await player.until('the end of a battle', () => battleOf(player) !== battle, 300)
    await grow(player)
  }
}

test('a newcomer clears ten stages through a defeat, a lost connection and a reload', async () => {
  const storage = memoryStore()
  const ann = await newPlayer({ storage })
  ann.frameTime = SLOW_PHONE

  // Whoever only watches loses soon, and tries again.
  const won: number[] = []
  while (won.at(-1) !== stageOf(ann)) {
    won.push(stageOf(ann))
    const battle = battleOf(ann)
    await ann.until('the end of a battle', () => battleOf(ann) !== battle, 300)
  }
  expect(won.length).toBeGreaterThan(1)
  ann.app.net.ask(new CS_BAG_USE_ITEM(WOODEN_CHEST, 10))
  await ann.until(
    'a third partner',
    () => ann.app.datamodel.Get('Partner').GetPartnersInFormation().length > 2,
  )
  await playTo(ann, 4)

  const { host } = ann.client
  const { openSocket } = host
  host.openSocket = () => {
    throw new Error('away')
  }
  ann.app.net.node.closeSocket()
  await ann.seconds(5)
  host.openSocket = openSocket
  await playTo(ann, 7)
  expect(stageOf(ann)).toBe(saved(ann).stage)

  const again = await newPlayer({ storage, world: ann.world })
  again.frameTime = SLOW_PHONE
  expect(stageOf(again)).toBe(7)
  await playTo(again, 10)
  const { stage, cash } = saved(again)
  expect([stageOf(again), again.app.datamodel.Get('Player').playerData.mny]).toEqual([stage, cash])
})
