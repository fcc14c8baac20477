import type { Component, ComponentClass } from './component'
import { director } from './director'
import { measureShown } from './measure'
import { type Node, NodeEvent } from './node'

// A component runs while it is enabled, its node active in the scene and neither of them destroyed.
// Every change of one of these ends here.

let root: Node | null = null
let toStart: Component[] = []
const updating = new Set<Component>()
let markedNodes: Node[] = []
let markedComponents: Component[] = []

/** The node that stands for the whole scene: only what lies below it is alive. */
export function setRoot(node: Node | null) {
  const old = root
  root = node
  if (old) refresh(old)
  if (node) refresh(node)
}

const shouldRun = (c: Component) => c.enabled && c.node.activeInHierarchy && !c.isGone
const loadOrder = (c: Component) => (c.constructor as ComponentClass).loadOrder ?? 0

/** Carries a change of parent or of `active` down the subtree. */
export function refresh(node: Node) {
  const above = node === root || !!node.parent?.activeInHierarchy
  const now = above && node.active && !node.isGone
  if (now === node.activeInHierarchy) return
  const changed: Node[] = []
  collect(node, now, changed)
  const components = changed.flatMap(n => n.components)
  if (now) {
    wake(components)
  } else {
    for (const c of components) stop(c)
  }
  // A hook may have changed it back, which was told then.
  for (const n of changed) if (n.activeInHierarchy === now) n.emit(NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED, n)
}

function collect(node: Node, now: boolean, changed: Node[]) {
  if (node.activeInHierarchy === now) return
  node.activeInHierarchy = now
  if (now) measureShown(node)
  changed.push(node)
  for (const child of node.children) if (child.active) collect(child, now, changed)
}

export function refreshComponent(component: Component) {
  if (shouldRun(component)) wake([component])
  else {
    if (component.node.activeInHierarchy) load(component)
    stop(component)
  }
}

/** All load hooks come before the first enable hook, so that components find each other ready. */
function wake(components: Component[]) {
  const inOrder = components.some(loadOrder)
    ? components.slice().sort((a, b) => loadOrder(a) - loadOrder(b))
    : components
  for (const c of inOrder) load(c)
  for (const c of inOrder) {
    if (c.isRunning || !shouldRun(c)) continue
    c.isRunning = true
    if (!c.isStarted) toStart.push(c)
    if (c.update) updating.add(c)
    if (c.onEnable) director.guard(() => c.onEnable?.())
  }
}

function load(component: Component) {
  if (component.isLoaded || !component.node.activeInHierarchy || component.isGone) return
  component.isLoaded = true
  if (component.onLoad) director.guard(() => component.onLoad?.())
}

function stop(component: Component) {
  if (!component.isRunning || shouldRun(component)) return
  component.isRunning = false
  updating.delete(component)
  if (component.onDisable) director.guard(() => component.onDisable?.())
}

director.inPhase('start', () => {
  if (!toStart.length) return
  const waiting = toStart
  toStart = []
  for (const c of waiting) {
    if (c.isStarted || !c.isRunning) continue
    c.isStarted = true
    if (c.start) director.guard(() => c.start?.())
  }
})

director.inPhase('update', dt => {
  // Whoever begins meanwhile waits for the next frame.
  for (const c of [...updating]) if (c.isRunning && c.isStarted) director.guard(() => c.update?.(dt))
})

export function markNode(node: Node) {
  if (!node.isValid) return
  for (const n of node.walk()) {
    n.isMarked = true
    // Each of them, for a hook may still move it to another parent.
    markedNodes.push(n)
    for (const c of n.components) c.isMarked = true
  }
}

export function markComponent(component: Component) {
  if (!component.isValid) return
  component.isMarked = true
  markedComponents.push(component)
}

director.inPhase('destroy', () => {
  const components = markedComponents
  const nodes = markedNodes
  markedComponents = []
  markedNodes = []
  for (const c of components) endComponent(c)
  for (const node of nodes) endNode(node)
})

function endNode(node: Node) {
  if (node.isGone) return
  endChildren(node)
  for (const c of [...node.components]) endComponent(c)
  // What the hooks have added.
  endChildren(node)
  node.isGone = true
  node.activeInHierarchy = false
  node.emit(NodeEvent.DESTROYED, node)
  node.removeFromParent()
  node.removeAllListeners()
  node.view.destroy()
}

function endChildren(node: Node) {
  while (node.children.length) endNode(node.children[0])
}

function endComponent(component: Component) {
  if (component.isGone) return
  component.isGone = true
  stop(component)
  if (component.isLoaded && component.onDestroy) director.guard(() => component.onDestroy?.())
  if (component.detached) director.guard(() => component.detached?.())
  const { components } = component.node
  components.splice(components.indexOf(component), 1)
}
