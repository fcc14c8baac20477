/*
 * Pins down who is told, and in which order, when toggles of a group change. Each row of the table
 * mounts a fresh scene with a on and b off, acts on it by tap or by code, and compares the log
 * with the expected lines. The handlers of Screen fill that log, which all rows share and which is
 * therefore emptied before each one.
 */
import { beforeEach, expect, test } from 'vitest'
import { finger, show } from '../../../testing/scene'
import { View } from '../component'
import { Toggle, ToggleGroup } from './toggle'

let log: string[] = []

class Screen extends View {
  group: ToggleGroup | null = null

  toggled({ node, isChecked }: Toggle, data: string) {
    log.push(`${node.name} ${isChecked ? 'on' : 'off'} ${data}`)
  }

  chosen({ node }: Toggle) {
    // Looks up the active toggle during the call, so the log shows that the switch is already made
    // when the group is told.
    log.push(`group ${node.name} while ${this.group!.activeToggle?.node.name ?? 'none'} is on`)
  }
}

const One = ({ name, x, on = false }: { name: string; x: number; on?: boolean }) => (
  <node>
    <Toggle name={name} x={x} w={50} h={50} isChecked={on} onToggle={['toggled', '!']} />
  </node>
)

function open() {
  const root = show(
    <Screen>
      <ToggleGroup bind="group" onChoose="chosen">
        <One name="a" x={-100} on />
        <One name="b" x={100} />
      </ToggleGroup>
    </Screen>,
  )
  const [a, b] = root.getComponentsInChildren(Toggle)
  return { a, b, group: root.getComponentInChildren(ToggleGroup)! }
}

beforeEach(() => {
  log = []
})

test.each<[string, (tree: ReturnType<typeof open>) => void, string[]]>([
  ['nobody while the layout is made', () => {}, []],
  ['off, group, on after a tap', () => finger([100, 0]), ['a off !', 'group b while b is on', 'b on !']],
  [
    'group and toggle after a tap on the one that is on',
    () => finger([-100, 0]),
    ['group a while a is on', 'a on !'],
  ],
  [
    'off and group when all may be off',
    ({ group }) => {
      group.allowSwitchOff = true
      finger([-100, 0])
    },
    ['a off !', 'group a while none is on'],
  ],
  ['nobody when a change is silent', ({ b }) => b.setIsCheckedWithoutNotify(true), []],
  [
    'nobody when nothing changes',
    ({ a, b }) => {
      a.isChecked = true
      b.isChecked = false
    },
    [],
  ],
  [
    'all three when code changes it',
    ({ b }) => {
      b.isChecked = true
    },
    ['a off !', 'group b while b is on', 'b on !'],
  ],
  [
    'only the one that the group settles on',
    ({ a, b, group }) => {
      // Choosing a in here runs a whole inner change before the outer one goes on. By then b is
      // off again, so notify skips its handlers and no "b on !" is logged.
      group.onChoose.add((toggle: Toggle) => {
        if (toggle === b) a.isChecked = true
      })
      finger([100, 0])
    },
    ['a off !', 'group b while b is on', 'b off !', 'group a while a is on', 'a on !'],
  ],
])('a group tells %s', (_, act, told) => {
  const tree = open()
  act(tree)
  expect(log).toEqual(told)
  // Zero fits allowSwitchOff because the one row that sets it also taps a off.
  expect([tree.a, tree.b].filter(toggle => toggle.isChecked).length).toBe(tree.group.allowSwitchOff ? 0 : 1)
})
