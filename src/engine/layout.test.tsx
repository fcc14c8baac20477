/*
 * Feeds JSX trees to instantiate and checks the nodes, bound fields, handlers and references it
 * makes, as well as the errors it throws. Panel is the view that receives bindings and calls; Knob
 * and Spin supply fields that are wired up or clash with those of a node.
 */
import { expect, test } from 'vitest'
import { Component, View } from './component'
import { Handlers } from './handlers'
import { instantiate } from './layout'
import type { Node } from './node'

class Knob extends Component {
  size = 1
  target: Node | null = null
  readonly onTurn = new Handlers()
}

class Spin extends Component {
  angle = 360
}

class Panel extends View {
  knob!: Knob
  lamps: Node[] = []
  turned: unknown[] = []

  turn(...args: unknown[]) {
    this.turned = args
  }
}

const Row = ({ name }: { name: string }) => (
  <node name={name}>
    <node name="lamp" bind="lamps" />
  </node>
)

test('a layout becomes nodes with bound fields, handlers and references', () => {
  const node = instantiate(
    <Panel name="panel" w={200}>
      <Knob bind="knob" size={3} target="@second" onTurn={['turn', 'left']} />
      <Row name="first" />
      <Row name="second" />
    </Panel>,
  )
  const panel = node.getComponent(Panel)!
  expect(panel.knob.size).toBe(3)
  expect(panel.knob.target).toBe(node.getChildByName('second'))
  expect(panel.lamps).toHaveLength(2)
  // The layout's text goes last: emit(7) calls turn(7, 'left').
  panel.knob.onTurn.emit(7)
  expect(panel.turned).toEqual([7, 'left'])
})

test('in "use" all belongs to the component, also what its node has too', () => {
  const node = instantiate(<node angle={5} use={<Spin angle={-90} />} />)
  expect([node.angle, node.getComponent(Spin)!.angle]).toEqual([5, -90])
})

test('a node without a name is called like its field, and refers to others by that name', () => {
  const node = instantiate(
    <Panel>
      <Knob bind="knob" target="@knob">
        <node name="knob" />
      </Knob>
    </Panel>,
  )
  const { knob } = node.getComponent(Panel)!
  expect([knob.node.name, knob.target]).toEqual(['knob', knob.node.children[0]])
})

test.each([
  [
    'a member that the view lacks',
    <Panel>
      <node bind="nothing" />
    </Panel>,
    'Panel has no member "nothing"',
  ],
  [
    'a method that no view has',
    <Panel>
      <Knob onTurn="nothing" />
    </Panel>,
    'no view has the method "nothing"',
  ],
  [
    'a name that no node has',
    <Panel>
      <Knob target="@nobody" />
    </Panel>,
    'no node is named "nobody"',
  ],
  ['a field that node and component have', <Spin angle={-90} />, 'put Spin into the "use" of a node'],
])('%s is an error', (_, layout, message) => {
  // The elements in the table are plain data; binding and checking happen in this call, so the
  // errors do too.
  expect(() => instantiate(layout)).toThrow(message)
})
