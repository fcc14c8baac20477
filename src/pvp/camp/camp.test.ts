/*
 * Plays the camp through its screens against a test server. The first test is one long story in
 * which later steps depend on earlier ones: a free safe is scouted, occupied and emptied, then a
 * neighbour is fought and his entry deleted from the log. The second changes the holder of a safe
 * on the server while the player looks at it. Waiting goes by conditions where possible, since
 * replies and drawing take some frames.
 */
import { expect, test } from 'vitest'
import { lineup, occupy, safeOf } from '../../../server/pvp/camp/safes'
import { newPlayer } from '../../../testing/player'
import { TestClient } from '../../../testing/server'
import { CS_OccupAndArraying } from './messages'

test('a day at the camp', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, world } = player
  const camp = app.datamodel.Get('camp')
  await player.open('CampView')
  await player.until('the neighbours', () => player.shown('home5'))

  // A safe that nobody guards
  await player.tap('scout')
  await player.until('the camps', () => player.shown('playerList') && camp.exploreCamp)
  await player.frames(20)
  const { rankInfo } = camp.exploreCamp!
  // A box whose pid is 0 or absent has no holder. At least one such row must be in the ranking:
  // with none, findIndex gives -1 and the next line throws.
  const at = rankInfo.findIndex(({ camp_box }) => !camp_box.pid)
  const { cid } = rankInfo[at].camp_box
  player.find('playerList').getComponent(player.client.List)!.scrollTo(at)
  await player.frames(2)
  const row = player.find('playerList').getComponent(player.client.List)!.getItemByListId(at)!
  // The new name lets the following tap address this one row by path.
  row.name = 'free'
  await player.tap('free/Box')
  await player.until('the safe', () => player.shown('occupy'))
  await player.seconds(0.5)
  // On a slow line the camp tells only now who guards a safe already.
  camp.campInfo = undefined
  await player.tap('occupy')
  await player.until('the line-up', () => player.shown('arrayingBtn'))
  // The line-up opened without campInfo, so all its places are empty and sending it would end in a
  // tip. This answer triggers fieldDefault, which puts the formation in.
  camp.RefreshCampInfo()
  await player.frames(3)
  await player.tap('arrayingBtn')
  await player.until('the safe over the fire', () => camp.check_box(cid))
  await player.frames(2)
  expect(player.shown('arrayingBtn') || player.shown('occupy')).toBe(false)

  // Time is up
  world.clock.time += 4 * 3_600_000
  // Safes are numbered from 0 on the screen and from 10001 in the table, so cid 10003 is safe2.
  const slot = `safe${cid - 10001}`
  // The badge is set by the model's one-second timer, not by the change of the clock itself.
  await player.until('the badge', () => player.shown(`${slot}/redDot`))
  await player.tap(slot)
  await player.until('the reward', () => player.app.ui.hasGroupOpen('RewardBox'))
  // The count comes with the camp info that the model asks for again after a reward, hence the
  // wait.
  await player.until('the count', () => camp.get_box_count(cid) === 1)
  app.ui.Close('RewardBox')
  await player.frames(2)

  // A neighbour
  await player.tap('home0')
  await player.until('his squad', () => player.shown('challenge'))
  await player.seconds(0.5)
  await player.tap('challenge')
  await player.skipFight()
  await player.until('the end', () => !app.ui.hasGroupOpen('Battle'))
  app.ui.Close('RewardBox')

  // The log
  await player.tap('log')
  await player.until('the fight', () => player.shown('entry'))
  await player.tap('entry')
  await player.until('who it was', () => player.shown('replay'))
  await player.seconds(0.5)
  await player.tap('delete')
  await player.until('an empty log', () => camp.campLogInfo?.data.length === 0)
  expect(player.shown('mailList')).toBe(true)
})

test('whoever looks at his safe sees that somebody took it', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { server } = player.world
  const [owner, robber] = ['bob', 'carl'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return server.role(client.pid)!
  })
  await player.open('CampView')
  // Sent directly, without the screens, because only the resulting safe matters here.
  await player.ask(new CS_OccupAndArraying(owner.pid, lineup(player.role)))
  await player.frames(2)
  await player.tap(`safe${safeOf(owner).cid - 10001}`)
  await player.until('his safe', () => player.shown('giveUp'))
  occupy(owner, robber, lineup(robber))
  // The model drops the lost box, the panel notices that and asks again, and the new answer shows
  // the buttons for a safe of somebody else.
  await player.until("somebody else's safe", () => player.shown('attack'))
})
