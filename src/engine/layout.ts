import { type Component, type ComponentClass, View } from './component'
import type { Handler } from './events'
import { Handlers } from './handlers'
import type { Children } from './jsx-runtime'
import { Node } from './node'

/** What every element of a layout can say about its node. */
export interface NodeProps {
  /** Left out, the node is called like the field that it is bound to, or else like its component. */
  name?: string
  x?: number
  y?: number
  /** Content size. */
  w?: number
  h?: number
  /** Anchor, 0 to 1 from the lower left corner. */
  ax?: number
  ay?: number
  scale?: number
  scaleX?: number
  scaleY?: number
  angle?: number
  opacity?: number
  active?: boolean
  /** No screen waits for the pictures in it. */
  late?: boolean
  /** Drawn on its own: what comes and goes in it leaves the rest of the picture as it is. */
  layer?: boolean
  ignoreGTimeScale?: boolean
  /** Field of the nearest view above that gets this component (or the node of a plain `Node`); a list field collects. */
  bind?: string
  /** The same, but always the node. */
  bindNode?: string
  /** Further components on the same node. All that these elements say is about the component. */
  use?: Children
}

/** A tree of nodes as a layout file describes it: the form of every prefab. */
export interface Layout {
  component: ComponentClass | null
  props: Record<string, unknown>
  /** Of further components on its node. */
  use: Layout[]
  children: Layout[]
}

/** A layout names a method of its view, with or without a text handed over as the last argument. */
export type HandlerName = string | [method: string, data: string | number]

const nodeFields: Record<string, (node: Node, value: never) => void> = {
  name: (node, value: string) => (node.name = value),
  x: (node, value: number) => (node.x = value),
  y: (node, value: number) => (node.y = value),
  w: (node, value: number) => (node.width = value),
  h: (node, value: number) => (node.height = value),
  ax: (node, value: number) => (node.anchorX = value),
  ay: (node, value: number) => (node.anchorY = value),
  scale: (node, value: number) => (node.scale = value),
  scaleX: (node, value: number) => (node.scaleX = value),
  scaleY: (node, value: number) => (node.scaleY = value),
  angle: (node, value: number) => (node.angle = value),
  opacity: (node, value: number) => (node.opacity = value),
  active: (node, value: boolean) => (node.active = value),
  late: () => {},
  layer: (node, value: boolean) => (node.view.isRenderGroup = value),
  ignoreGTimeScale: (node, value: boolean) => (node.ignoreGTimeScale = value),
}

/** Tell which fields of the view get something. */
const binding = ['bind', 'bindNode']

/** A node that comes in many small steps. */
export type Making = Generator<void, Node>

/**
 * Makes the nodes of a layout. They stand ready, with all fields bound, but not yet in the scene.
 * A piece made for a place in a screen may name the fields and methods of the views above it, nearest first.
 */
export function instantiate(layout: Layout, above: View[] = []): Node {
  return finish(stepwise(layout, above))
}

/** Makes what is still missing. */
export function finish(making: Making): Node {
  for (;;) {
    const { done, value } = making.next()
    if (done) return value
  }
}

/** The same node by node: a whole screen at once would hold up a slow phone. */
export function* stepwise(layout: Layout, above: View[] = []): Making {
  const links: (() => void)[] = []
  const node = yield* build(layout, above, links)
  for (const link of links) link()
  return node
}

function* build(layout: Layout, views: View[], links: (() => void)[]): Making {
  const node = new Node()
  const component = layout.component ? node.addComponent(layout.component) : null
  node.name = fieldOf(layout) ?? component?.constructor.name ?? node.name
  for (const [key, value] of Object.entries(layout.props)) {
    if (value !== undefined) nodeFields[key]?.(node, value as never)
  }
  const inner = component instanceof View ? [component, ...views] : views
  const added = layout.use.map(extra => {
    if (!extra.component) throw new Error(`${node.name}: "use" takes components`)
    return { extra, component: node.getComponent(extra.component) ?? node.addComponent(extra.component) }
  })
  for (const child of layout.children) node.addChild(yield* build(child, inner, links))
  if (component) {
    fill(component, layout.props, inner, links, nodeFields)
    bind(layout.props, component, node, views)
  } else {
    bind(layout.props, node, node, views)
  }
  for (const { extra, component } of added) {
    fill(component, extra.props, inner, links)
    bind(extra.props, component, node, views)
  }
  yield
  return node
}

/** The field that gets a node or something on it. */
function fieldOf(layout: Layout) {
  const fields = [layout, ...layout.use].flatMap(({ props }) => [props.bind, props.bindNode])
  return fields.find(field => typeof field === 'string')
}

/** Sets the component's fields, but for those that the node has `taken`. */
function fill(
  component: Component,
  props: Layout['props'],
  views: View[],
  links: (() => void)[],
  taken = {},
) {
  const fields = component as unknown as Record<string, unknown>
  const { name } = component.constructor
  for (const [key, value] of Object.entries(props)) {
    if (binding.includes(key) || value === undefined) continue
    if (key in taken) {
      if (fields[key] === undefined) continue
      throw new Error(`Both ${name} and its node have "${key}": put ${name} into the "use" of a node`)
    }
    if (!(key in component)) throw new Error(`${name} has no field "${key}"`)
    const current = fields[key]
    if (current instanceof Handlers) {
      const [method, data] = [value].flat() as [string, unknown]
      const view = views.find(v => typeof v[method as keyof View] === 'function')
      if (!view) throw new Error(`${component.node.name}: no view has the method "${method}"`)
      const handler = (...args: unknown[]) => (view[method as keyof View] as Handler)(...args)
      // Last, so that the values a layout begins with call nobody.
      links.push(() => current.add(handler, view, data))
    } else if (current === null && typeof value === 'string' && value.startsWith('@')) {
      links.push(() => (fields[key] = find(value.slice(1), component, views)))
    } else {
      fields[key] = value
    }
  }
}

/** "@name" in a layout is the node of that name nearest to the component, "@name:Type" a component of it. */
function find(reference: string, component: Component, views: View[]) {
  const [name, type] = reference.split(':')
  const { node: own } = component
  for (const root of [...own.children, own, ...views.map(v => v.node)]) {
    for (const node of root.walk()) {
      if (node.name !== name) continue
      return type ? node.components.find(c => c.constructor.name === type) : node
    }
  }
  throw new Error(`${component.constructor.name}: no node is named "${name}"`)
}

function bind(props: Layout['props'], value: Component | Node, node: Node, views: View[]) {
  for (const [field, bound] of [
    [props.bind, value],
    [props.bindNode, node],
  ] as const) {
    if (typeof field !== 'string') continue
    const view = views[0] as unknown as Record<string, unknown> | undefined
    if (!view || !(field in view)) {
      throw new Error(`${view ? view.constructor.name : 'No view'} has no member "${field}"`)
    }
    if (Array.isArray(view[field])) view[field].push(bound)
    else view[field] = bound
  }
}
