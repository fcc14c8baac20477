/*
 * Pins down the order in which hooks, tweens, frame events, destruction and drawing follow each
 * other. Noted components write their hooks into a shared log, which take reads and empties, so a
 * test compares only what happened since the last reading. The trees are driven by hand through
 * director.step or director.frame, without waiting for real time.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { show } from '../../testing/scene'
import { Component } from './component'
import { AFTER_UPDATE, BEFORE_UPDATE, director } from './director'
import { host } from './host'
import { Node, NodeEvent } from './node'
import { screen } from './screen'
import { tween } from './tween'

let log: string[] = []
const take = () => log.splice(0).join(', ')

beforeEach(() => {
  screen.clear()
  // Emptied after the clearing, so that hooks which the clearing may set off don't show up in the
  // next test.
  log = []
})

/** Notes its hooks by the name of its node. */
class Noted extends Component {
  act: Partial<Record<string, (node: Node) => void>> = {}

  private note(hook: string) {
    // Logged before acting: what the act sets off comes later in the log, and a hook that throws
    // is still listed.
    log.push(`${this.node.name} ${hook}`)
    this.act[hook]?.(this.node)
  }

  override onLoad() {
    this.note('load')
  }
  override onEnable() {
    this.note('enable')
  }
  override start() {
    this.note('start')
  }
  override update() {
    this.note('update')
  }
  override onDisable() {
    this.note('disable')
  }
  override onDestroy() {
    this.note('destroy')
  }
}

/** `a` with its child `b`, and `other` beside them. */
function family(act: Noted['act'] = {}) {
  const root = show(
    <node>
      <Noted name="a" act={act}>
        <Noted name="b" />
      </Noted>
      <node name="other" />
    </node>,
  )
  const a = root.getChildByName('a')!
  return { root, a, b: a.children[0], other: root.getChildByName('other')! }
}

test('a frame runs its steps in order', () => {
  const { a } = family()
  expect(take()).toBe('a load, b load, a enable, b enable')
  director.once(BEFORE_UPDATE, () => log.push('before'))
  director.once(AFTER_UPDATE, () => {
    log.push('after')
    // Only marks the node. The hooks follow in the same step once this listener is done, those of
    // the child first.
    a.destroy()
    log.push(a.isValid || a.isGone ? 'wrong' : 'marked')
  })
  tween(a)
    .call(() => log.push('tween'))
    .start()
  director.step(20)
  expect(take()).toBe(
    'before, a start, b start, a update, b update, tween, after, marked, b disable, b destroy, a disable, a destroy',
  )
  expect(a.isGone).toBe(true)
})

test.each<[string, (tree: ReturnType<typeof family>) => void, string]>([
  [
    'hidden and shown',
    ({ a }) => {
      a.active = false
      a.active = true
    },
    'a disable, b disable, a enable, b enable',
  ],
  ['moved between active parents', ({ a, other }) => other.addChild(a), ''],
  [
    'moved below a hidden parent',
    ({ b, other }) => {
      // Hiding this node logs nothing, as it carries no Noted; the one entry comes from b arriving
      // below it.
      other.active = false
      other.addChild(b)
    },
    'b disable',
  ],
  [
    'taken out and put back',
    ({ root, a }) => {
      a.removeFromParent()
      root.addChild(a)
    },
    'a disable, b disable, a enable, b enable',
  ],
  [
    'switched off alone',
    ({ a }) => {
      a.getComponent(Noted)!.enabled = false
    },
    'a disable',
  ],
  [
    'destroyed as a component',
    ({ a }) => {
      a.getComponent(Noted)!.destroy()
      // The component still gets its update in this step and ends after it. b stays as it was,
      // since the node itself lives on.
      director.step(0)
    },
    'a update, b update, a disable, a destroy',
  ],
])('%s', (_, act, hooks) => {
  const tree = family()
  // Gets the first start and update over with, so that the log read below holds only what the act
  // causes.
  director.step(0)
  take()
  act(tree)
  expect(take()).toBe(hooks)
})

test.each<[string, Noted['act'], string]>([
  [
    'hides its child while it loads',
    {
      load: a => {
        // Hidden before its own turn to load, b gets neither load nor enable.
        a.children[0].active = false
      },
    },
    'a load, a enable',
  ],
  [
    'hides itself',
    {
      enable: a => {
        // b has loaded by now but is never enabled, because its parent is hidden before its turn
        // comes.
        a.active = false
      },
    },
    'a load, b load, a enable, a disable',
  ],
  ['adds a node', { enable: a => a.addChild(new Node('c')) }, 'a load, b load, a enable, b enable'],
  [
    'throws',
    {
      load: () => {
        throw new Error('load')
      },
    },
    'a load, b load, a enable, b enable',
  ],
])('a hook that %s', (_, act, hooks) => {
  director.onError = vi.fn()
  family(act)
  expect(take()).toBe(hooks)
})

test('whatever was marked or hangs on it ends, wherever its hooks put it', () => {
  const late = new Node('late')
  // The act belongs to a alone: its destroy hook hangs a new node on a node that is just ending.
  const { root, a, b, other } = family({ destroy: node => node.addChild(late) })
  const destroyed = vi.fn()
  a.on(NodeEvent.DESTROYED, () => {
    // Registered first, so that the count at the end shows that a throwing listener doesn't keep
    // the next one from its call.
    throw new Error('listener')
  })
  a.on(NodeEvent.DESTROYED, destroyed)
  director.onError = vi.fn()
  a.destroy()
  // b was below a when a was marked, so moving it out no longer saves it.
  other.addChild(b)
  director.step(0)
  expect([a, b, late].map(node => node.isGone)).toEqual([true, true, true])
  expect(root.children).toEqual([other])
  expect(other.children).toEqual([])
  expect(destroyed).toHaveBeenCalledOnce()
})

test('children are drawn by priority, those of equal priority as they came', () => {
  const parent = show(<node />)
  // Sorted, c has 0, b 1, d and e 2, a 3, which gives "cbdea"; d stays before e because it was
  // added first.
  const priorities = { a: 3, b: 1, c: 0, d: 2, e: 2 }
  for (const [name, priority] of Object.entries(priorities)) {
    const child = new Node(name)
    parent.addChild(child)
    child.priority = priority
  }
  director.step(0)
  expect(parent.children.map(child => child.name).join('')).toBe('cbdea')
  // As a touch does that comes when the updates are done.
  director.once(AFTER_UPDATE, () => {
    // The first child is c. Going from 0 to 4 puts it behind a, and the order must be right by the
    // end of this very step.
    parent.children[0].priority = 4
  })
  director.step(0)
  expect(parent.children.map(child => child.name).join('')).toBe('bdeac')
  expect(parent.view.children).toEqual(parent.children.map(child => child.view))
})

test('game time follows the time scale, but not beyond a long sleep', () => {
  const times: number[] = []
  class Clock extends Component {
    override update(dt: number) {
      times.push(Math.round(dt * 1000))
    }
  }
  show(<Clock />)
  director.frameRate = 50
  director.timeScale = 2
  // At double speed the 30 ms step counts as 60. A clock that runs back from 30 to 20 counts as 0.
  // The jump to 5000 counts as one frame at 50 per second, 20 ms, doubled to 40.
  for (const now of [0, 30, 20, 5000]) director.frame(now)
  director.timeScale = 1
  expect(times).toEqual([0, 60, 0, 40])
})

test('a frame that takes long lets touches in before it draws, and no other begins meanwhile', () => {
  vi.useFakeTimers()
  const steps: string[] = []
  let now = 0
  vi.spyOn(host, 'now').mockImplementation(() => now)
  director.inPhase('draw', () => steps.push('draw'))
  director.patience = 12
  for (const [name, takes] of [
    ['quick', 5],
    ['slow', 40],
  ] as const) {
    director.once(BEFORE_UPDATE, () => {
      steps.push(name)
      // Moves the mocked clock on, so the frame seems to take 5 or 40 ms against a patience of 12.
      // The quick one draws at once, the slow one puts its drawing off.
      now += takes
    })
    director.frame(now)
  }
  steps.push('touch')
  // Comes while the slow frame's drawing is still pending and must do nothing: only one "draw"
  // follows the touch, once the timers run.
  director.frame(now)
  vi.runAllTimers()
  expect(steps).toEqual(['quick', 'draw', 'slow', 'touch', 'draw'])
  director.patience = Number.POSITIVE_INFINITY
  vi.useRealTimers()
})
