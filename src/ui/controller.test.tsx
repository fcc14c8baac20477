/*
 * Builds a small controller with two looks from a layout and switches it, once to a look that
 * exists and once to one that doesn't. Position and visibility of the drawer show which settings
 * were applied.
 */
import { expect, test, vi } from 'vitest'
import { View } from '@/engine/component'
import { instantiate } from '@/engine/layout'
import { screen } from '@/engine/screen'
import { UIController, UIControllerProperty, UIControllerState } from './controller'

test('a state shows, hides and moves its nodes; an unknown one changes nothing', () => {
  // Keeps the expected complaint about the unknown state out of the output, and records it for the
  // last check.
  const error = vi.spyOn(console, 'error').mockImplementation(() => {})
  const node = instantiate(
    <View>
      <UIController _state="closed">
        <node name="drawer" x={5} />
        <UIControllerState name="closed">
          <UIControllerProperty target="@drawer" visible={false} />
        </UIControllerState>
        <UIControllerState name="open">
          <UIControllerProperty target="@drawer" isCtrlPos pos={{ x: 90, y: 0 }} />
        </UIControllerState>
      </UIController>
    </View>,
  )
  // Entering the scene enables the controller, which applies "closed": the drawer hides but keeps
  // its x of 5.
  screen.scene.addChild(node)
  const controller = node.getComponentInChildren(UIController)!
  const drawer = controller.node.getChildByName('drawer')!
  expect([drawer.active, drawer.x]).toEqual([false, 5])
  // This look sets only a position, yet the drawer appears too, because a property controls
  // visibility and shows its target unless told otherwise.
  controller.state = 'open'
  controller.state = 'broken'
  expect([drawer.active, drawer.x, controller.state]).toEqual([true, 90, 'open'])
  expect(error).toHaveBeenCalled()
})
