/*
 * Runs head bars and flying coins in a scene whose time moves only when a test steps the director.
 * `show` hangs layouts under one shared parent, which is put back into the cleared scene before
 * each test; head bars find their neighbours through that parent. The tests then read queues,
 * pools and child counts instead of pictures.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { assets } from '@/engine/assets'
import { director } from '@/engine/director'
import { EventTarget } from '@/engine/events'
import { instantiate, type Layout } from '@/engine/layout'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import type { BaseTips } from './baseTips'
import { Coin_fly_to_wallet } from './coinFlight'
import { HeadBar } from './headBar'
import { headBar } from './headBarLayout'

const parent = new Node()
beforeEach(() => {
  // This promise never settles, so assets from the bundle stay pending and no test depends on
  // them.
  assets.addBundle('res', () => new Promise(() => {}))
  screen.clear()
  screen.scene.addChild(parent)
})

const show = (layout: Layout) => {
  const node = instantiate(layout)
  parent.addChild(node)
  return node
}

/**
 * Steps of 20 ms, 50 to the second: 3 seconds are 150 steps, with `each` called after every one.
 */
function pass(seconds: number, each = () => {}) {
  for (let i = 0; i < seconds * 50; i++) {
    director.step(20)
    each()
  }
}

/**
 * Texts at rest remain children but are inactive, so only those on their way count.
 */
const isShown = ({ node }: BaseTips) => node.children.filter(c => c.active).length

test('each kind of hit has its style', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue()
  const bar = show(headBar).getComponent(HeadBar)!
  const shown = Array.from({ length: 33 }, (_, type) => {
    bar.damage_tips('7', type)
    const tips = bar.damageTips.find(({ queue }) => queue.length)
    // Emptied at once, or the next type would find this queue instead of its own.
    tips?.queue.pop()
    return [type, tips?.node.name.replace('DamageTips', '')]
  }).filter(([, style]) => style)
  expect(shown).toEqual([
    [0, 'Normal'],
    [1, 'Normal'],
    [2, 'Normal'],
    [3, 'Normal'],
    [4, 'Cire'],
    [5, 'Cire'],
    [8, 'TrueNormal'],
    [9, 'TrueNormal'],
    [10, 'TrueNormal'],
    [12, 'TrueCire'],
    [13, 'TrueCire'],
    [16, 'Shield'],
    [17, 'Shield'],
    [21, 'Shield'],
    [25, 'Shield'],
    [29, 'Shield'],
    [32, 'Click'],
  ])
  // Each type without a style logs one error: 17 of the 33 are listed above, which leaves 16.
  expect(error).toHaveBeenCalledTimes(33 - shown.length)
  // Only colours 0 to 3 have texts; any other index must be ignored without throwing.
  bar.buff_tips('nobody has this colour', 4)
})

test('a burst of texts plays one after the other, and the next one with the same nodes', () => {
  const bar = show(headBar).getComponent(HeadBar)!
  bar.setType(2)
  const tips = bar.damageTips[0]
  const burst = () => {
    for (let i = 0; i < 10; i++) bar.damage_tips(String(i), 1)
    const waiting: number[] = []
    pass(1.1, () => waiting.push(tips.queue.length))
    expect(isShown(tips)).toBeGreaterThan(3)
    pass(3)
    expect([tips.queue.length, isShown(tips)]).toEqual([0, 0])
    return [new Set(waiting).size, tips.node.childrenCount]
  }
  const [starts, nodes] = burst()
  // Each start changes the queue's length, so distinct lengths tell how many there were. One text
  // a frame would give ten, from 9 down to 0.
  expect(starts).toBeLessThanOrEqual(7)
  expect(burst()[1]).toBe(nodes)
  expect(tips.items).toHaveLength(nodes)
})

test('what happens to a whole side is said once, and buffs of one kind share an icon', () => {
  const bars = [1, 2, 3].map(() => show(headBar).getComponent(HeadBar)!)
  for (const bar of bars) {
    bar.setType(2)
    bar.buff_tips('Ooh!', 0)
  }
  bars[1].buff_tips('Ouch!', 0)
  // No frame has passed, so the first bar still queues its text and the other two stay silent.
  expect(bars.map(bar => bar.buffTipsDic[0].queue)).toEqual([['Ooh!'], ['Ouch!'], []])
  app.res = { load() {} } as never
  const [bar] = bars
  const icons = () => bar.buff_icons.children.filter(icon => icon.isValid && icon.active).length
  const [first] = ['shield', 'shield', 'slow'].map(name => bar.add_buff_icon(`atlas-Icons:${name}`))
  expect(icons()).toBe(2)
  // Removing the visible shield uncovers the second one, so the count stays at 2.
  bar.del_buff_icon(first)
  expect(icons()).toBe(2)
})

test('coins go back to their pool, and arrive even when their battle has ended', () => {
  app.gameEvent = new EventTarget()
  const landed = vi.fn()
  app.gameEvent.on('coin_landed', landed)
  const battle = show(
    <node>
      <Coin_fly_to_wallet coinPrefab={<node />} />
    </node>,
  )
  const coins = battle.getComponentInChildren(Coin_fly_to_wallet)!
  // More than the 20 coins made on load, so five are added. The last lands after 0.3 + 24 * 0.25 +
  // 0.5 = 6.8 seconds.
  coins.playCoinFlyAnim(25, { x: 0, y: 0 }, { x: 300, y: 900 })
  pass(8)
  expect([coins.coinPool.length, coins.node.childrenCount, landed.mock.calls.length]).toEqual([25, 25, 25])

  coins.playCoinFlyAnim(3, { x: 0, y: 0 }, { x: 300, y: 900 })
  // Has to come before `destroy`: it moves the coins' node up to the battle's parent. The node
  // destroys itself when the third coin lands, after 1.3 seconds.
  coins.outlive(battle)
  battle.destroy()
  pass(2)
  expect([landed.mock.calls.length, coins.node.isGone]).toEqual([28, true])
})
