/*
 * Checks what a player finds after looking away long enough for the server to drop his page. Each
 * test lets others act on the same server meanwhile, then compares the page with a reference: a
 * second login, an expected guild, or the same screen opened afresh. Changes made directly to
 * server state run inside a server turn, and the tests wait a few seconds after the return before
 * they look.
 */
import { expect, test } from 'vitest'
import { MINUTE } from '@/core/dates'
import { CS_OccupAndArraying } from '@/pvp/camp/messages'
import { CHAT_TYPE } from '@/social/chat/messages'
import { CS_KICK_MEMBER } from '@/social/guild/messages'
import { storm } from '../../../server/pvp/camp/raids'
import { lineup } from '../../../server/pvp/camp/safes'
import { say } from '../../../server/social/chat'
import { fightBoss } from '../../../server/social/guild/boss'
import { guildOf } from '../../../server/social/guild/guilds'
import { accept } from '../../../server/social/guild/members'
import { sendMail } from '../../../server/social/mail'
import { newPlayer, type Player } from '../../../testing/player'
import { TestClient } from '../../../testing/server'

/** After five minutes the page hangs up, and a minute later the server forgets whom it does not need. */
const AWAY = 7 * MINUTE

/**
 * Logs another account in on the same server and hands back both its client and its role, so that
 * a test can act through messages or directly on the server.
 */
const enter = ({ world: { server } }: Player, name: string) => {
  const client = new TestClient(server)
  client.login(name)
  return { client, role: server.role(client.pid)! }
}

/** Clocks, when somebody was seen last, and what its list asks for when it opens. */
const moving = ['t', 'exploreCamp', 'listeners', 'timerId', 'check_timer_id', 'next_recover_time']

/** What a page was told of all that changes without its player. */
function knowledge({ app }: Player) {
  // `Get` is passed without its object, so the second argument of `map` supplies `this`.
  const models = (['camp', 'Guild', 'Friend', 'Mail', 'Chat', 'Task', 'Activity'] as const).map(
    app.datamodel.Get,
    app.datamodel,
  )
  // Used as a JSON replacer: undefined drops the key, and maps and sets become arrays, since JSON
  // would otherwise write them as empty objects and hide any difference.
  const plain = (key: string, value: unknown) => {
    if (moving.includes(key)) return
    return value instanceof Map || value instanceof Set ? [...value] : value
  }
  return JSON.parse(JSON.stringify([models, app.reddot.getAllValue('Camp')], plain))
}

test('whoever comes back knows what a new login would tell him', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { world, client } = player
  const { role: owner } = enter(player, 'bob')
  const { role: robber } = enter(player, 'carl')
  // The camp has to be occupied before the absence, so that the storm below has something to take.
  await player.ask(new CS_OccupAndArraying(owner.pid, lineup(player.role)))
  await player.lookAway(AWAY, () =>
    world.server.turn(() => {
      const guild = guildOf(player.role)
      storm(robber, owner, lineup(robber))
      guild.boss.hp = 1
      fightBoss(world.server.role(guild.members[1].pid)!, guild)
    }),
  )
  await player.seconds(3)
  // The old page is cut off before the same account logs in again, so `player` keeps what it
  // learned on its return and hears nothing of the second login.
  player.app.net.close()
  const again = await newPlayer({ as: 'veteran', world, storage: client.host.storage })
  await again.seconds(3)
  expect(knowledge(player)).toEqual(knowledge(again))
})

test('only a guild that changed takes the page from whoever comes back', async () => {
  const player = await newPlayer()
  const { client: leader, role: leading } = enter(player, 'veteran')
  const { legion } = leading.info
  // The rows build on each other and can't be reordered: no guild, accepted into one, still a
  // member, then kicked out. Only the last absence ends with the mail page closed, although
  // joining changes the guild as well.
  const absences: [meanwhile: () => void, guild: number, isOpen: boolean][] = [
    [() => {}, 0, true],
    [() => leading.server.turn(() => accept(player.role, guildOf(leading), leading.pid)), legion, true],
    [() => {}, legion, true],
    [() => leader.ask(new CS_KICK_MEMBER(player.role.pid)), 0, false],
  ]
  for (const [meanwhile, guild, isOpen] of absences) {
    await player.open('Mail')
    await player.lookAway(AWAY, meanwhile)
    await player.seconds(2)
    expect([player.app.datamodel.Get('Player').playerData.legion, player.shown('mailDesp')]).toEqual([
      guild,
      isOpen,
    ])
  }
})

test('an open page shows what happened meanwhile', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { server } = player.world
  const box = player.app.ui.getGroup('Box')!
  // Texts of hidden nodes are left out, and sorting makes the comparison independent of the order
  // of the nodes.
  const words = () =>
    box.node
      .getComponentsInChildren(player.client.Label)
      .filter(({ node }) => node.activeInHierarchy)
      .map(({ text }) => text)
      .sort()
  for (const page of ['Mail', 'GuildHallView', 'GuildLog', 'ChatView'] as const) {
    // The page's name doubles as an account name, so every round brings a different applicant,
    // speaker and mail parameter.
    const { role: somebody } = enter(player, page)
    const look = async () => {
      await player.open(page)
      await player.seconds(1)
      return words()
    }
    const before = await look()
    await player.lookAway(AWAY, () =>
      server.turn(() => {
        accept(somebody, guildOf(player.role), player.role.pid)
        say(somebody, CHAT_TYPE.CT_SERVER, 'Who ate my sandwich?')
        sendMail(server, player.role.pid, 9430200, { para: [page, 1] })
      }),
    )
    await player.seconds(2)
    const now = words()
    // The page must be closed first, or the next `look` would not open it anew and the comparison
    // would prove nothing.
    player.app.ui.Close('Box')
    expect(now).toEqual(await look())
    // Guards against an empty success: if nothing had happened meanwhile, the old and the fresh
    // page would agree anyway.
    expect(now).not.toEqual(before)
    player.app.ui.Close('Box')
  }
})
