/*
 * Keeps at most one instance, requested through app.node, under the component's own node. Setting
 * Url drops the old instance or pending request and asks for a new one, whose id is kept to find
 * it again. attach and fail receive the outcome, and detached gives back what is held.
 */
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { app } from '../app'

/** Shows one instance of the prefab that its path names. */
export class LoadNode extends Component {
  /** An instance with a skeleton runs at real speed. */
  ignoreGTimeScale = true
  onDone: ((loadNode: LoadNode) => void) | null = null
  onError: ((error: unknown) => void) | null = null
  attachNode: Node | null = null
  private id = 0
  private path: string | null = null

  get loadNode() {
    return this.attachNode
  }

  get Url() {
    return this.path
  }

  set Url(path: string | null) {
    // Has() is false while a request still waits, so the same path set again then is cancelled and
    // requested anew.
    if (path !== null && path === this.path && app.node.Has(this.id)) {
      this.onDone?.(this)
      return
    }
    this.path = path
    this.drop()
    if (path === null) return
    this.id = app.node.CreateNode(path, {
      callback: this.attach,
      errorCallBack: this.fail,
      target: this,
    })
  }

  has() {
    return !!this.attachNode
  }

  /** Does the player look at an empty place until it comes? */
  get isAwaited() {
    return !!this.id && !this.attachNode
  }

  override detached() {
    this.drop()
  }

  private drop() {
    // Destroys a living instance or cancels a waiting request, so attach never comes for a dropped
    // path. Ids start at 1, so 0 matches nothing.
    app.node.DestoryId(this.id)
    this.id = 0
    this.attachNode = null
  }

  private attach(node: Node) {
    if (!this.isValid) {
      app.node.DestoryNode(node)
      this.id = 0
      return
    }
    this.attachNode = node
    this.node.addChild(node)
    node.setPosition(0, 0)
    if (this.ignoreGTimeScale && node.getComponent(Skeleton)) node.ignoreGTimeScale = true
    this.onDone?.(this)
  }

  private fail(error: unknown) {
    this.id = 0
    this.attachNode = null
    this.onError?.(error)
  }
}
