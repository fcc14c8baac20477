/*
 * Checks the judgement of `isCredible` from both sides: it must believe a victory that a squad
 * really had, and refuse one far out of its reach. Each squad is built on a fresh server, put on a
 * stage directly, and then reports it as cleared.
 */
import { expect, test } from 'vitest'
import { seeded } from '@/battle/rules/random'
import { HOUR } from '@/core/dates'
import { CS_KillMonster } from '@/player/mainLine/messages'
import { TestClient, testServer } from '../../testing/server'
import { train, trainDrone } from '../computerPlayers/train'
import { Code } from '../game/refusal'
import { partnersOf } from '../partner/partners'
import { strengthen } from '../partner/strength'
import { useBattery } from './drone'
import { FIRST_STAGE, mainLine } from './mainLine'

/** Squads against the odds: the farthest stage that they won in play, and one that is far beyond them. */
const squads = [
  {
    who: 'newcomers with a battery',
    won: 27,
    beyond: 150,
    drone: 10,
    battery: 3,
    lv: 10,
    cids: [3520001, 3520102, 3520205],
  },
  { who: 'a beginner with a strong drone', won: 116, beyond: 500, drone: 1340, lv: 1, cids: [3520001] },
  {
    who: 'healers',
    won: 681,
    beyond: 2000,
    drone: 600,
    lv: 600,
    star: 10,
    cids: [3520206, 3520210, 3520202, 3520113, 3520209],
  },
  {
    who: 'a queen whom nobody may touch',
    won: 1380,
    beyond: 4000,
    drone: 1500,
    lv: 1500,
    star: 20,
    cids: [3520216],
  },
]

test.each(squads)('the farthest stage that $who won in play counts, and none far beyond it', squad => {
  const { server, clock } = testServer({ random: seeded(1) })
  const player = new TestClient(server)
  player.login('ann')
  const role = server.role(player.pid)!
  for (const cid of squad.cids) if (!role.bag.count(cid)) role.bag.add(cid, 1)
  trainDrone(role, squad.drone)
  for (const partner of partnersOf(role)) {
    // Partners outside the squad get -1, which keeps them out of the formation.
    partner.i = squad.cids.indexOf(partner.cid)
    train(partner, squad.lv, squad.star ?? 0)
  }
  if (squad.battery) useBattery(role, squad.battery, 1)
  strengthen(role)
  const report = (stage: number) => {
    // Stages count from one here, so 27 is FIRST_STAGE + 26. A whole day on the stage makes sure
    // that strength decides and not haste.
    Object.assign(mainLine(role), { dup: FIRST_STAGE + stage - 1, since: clock.time - 24 * HOUR })
    return player.ask(new CS_KillMonster(mainLine(role).dup)).code
  }
  // The reports run in this order on one role. The first victory moves the main line on, but the
  // second report sets the stage anew.
  expect([report(squad.won), report(squad.beyond)]).toEqual([0, Code.StageAhead])
})
