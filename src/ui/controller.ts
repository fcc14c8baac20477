import { logger } from '@/core/logger'
import { Component } from '@/engine/component'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { Button } from '@/engine/widgets/button'

// A part of a screen with several named looks:
// <UIController _state="closed">
//   <UIControllerState name="closed"><UIControllerProperty target="@drawer" visible={false} /></UIControllerState>
// </UIController>

/** What a state does with one node. */
export class UIControllerProperty extends Component {
  target: Node | null = null
  isCtrlVisible = true
  visible = true
  isCtrlPos = false
  pos: Point = { x: 0, y: 0 }
}

/** One look, named by its node. It names every node that it cares about: nothing of other states is undone. */
export class UIControllerState extends Component {
  get uiControllerPropertys() {
    return this.node.getComponentsInChildren(UIControllerProperty)
  }

  Active() {
    for (const { target, isCtrlVisible, visible, isCtrlPos, pos } of this.uiControllerPropertys) {
      if (!target?.isValid) continue
      if (isCtrlVisible) target.active = visible
      if (isCtrlPos) target.position = pos
    }
  }
}

/** Switches between the looks below it. */
export class UIController extends Component {
  /** The look to begin with. */
  _state = ''

  get state() {
    return this._state
  }

  set state(name: string) {
    const state = this.node.getComponentsInChildren(UIControllerState).find(({ node }) => node.name === name)
    if (state) {
      this._state = name
      state.Active()
    } else {
      logger.error(`没有找到状态: ${name}`)
    }
  }

  override onEnable() {
    this.state = this._state
  }
}

/** A button that chooses a look. */
export class ButtonSwitchState extends Component {
  static requires = [Button]
  controller: UIController | null = null
  stateName = ''

  override start() {
    this.getComponent(Button)!.onClick.add(() => {
      if (this.controller) this.controller.state = this.stateName
    })
  }
}
