/*
 * Builds one screen from its layout on a cleared stage, with mocks in place of the app's loading,
 * sound and screen opening. The constructor writes these into the shared `app`, before the layout
 * is made. A test then calls `open`, lets time go by with `pass` and touches nodes with `tap`.
 */
import { vi } from 'vitest'
import { app } from '@/core/app'
import { NodeManager } from '@/core/res/nodeManager'
import { assets } from '@/engine/assets'
import { director } from '@/engine/director'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { touchEnd, touchStart } from '@/engine/touch'
import type { UIView } from '@/ui/uiView'
import { find, look, middle } from './look'

/** Shows one screen without the groups around it, for tests of what happens on it. */
export class ScreenTest<V extends UIView> {
  readonly view: V
  readonly node: Node

  constructor(layout: Layout) {
    // This promise never settles, so whatever waits for the bundle keeps waiting.
    assets.addBundle('res', () => new Promise(() => {}))
    app.res = { load: vi.fn() } as never
    screen.clear()
    app.node = new NodeManager()
    app.audio = { Play: vi.fn() } as never
    const hasGroupOpen = () => false
    app.ui = {
      Open: vi.fn(() => new Promise(() => {})),
      Back: vi.fn(),
      Close: vi.fn(),
      on: vi.fn(),
      hasGroupOpen,
    } as never
    this.node = instantiate(layout)
    this.node.setPosition(360, 640)
    // The view has to be the first component on the layout's root.
    this.view = this.node.components[0] as V
    screen.scene.addChild(this.node)
  }

  open(...args: Parameters<V['onOpen']>) {
    if (!this.view.isInit) this.view.onInit(...args)
    this.view.isInit = true
    this.view.onOpen(...args)
  }

  pass(seconds: number) {
    // Steps of 50 ms, rounded up: 0.12 s gives three steps, 150 ms. The timers must be vitest's
    // fake ones.
    for (let i = 0; i < seconds * 20; i++) {
      vi.advanceTimersByTime(50)
      director.step(50)
    }
  }

  find(name: string) {
    return look(this.node, name)
  }

  text(name: string) {
    return this.find(name)?.getComponentInChildren(Label)?.text
  }

  tap(name: string) {
    const point = middle(find(this.node, name))
    touchStart(0, point)
    touchEnd(0, point)
  }
}
