import { Component, type ComponentClass } from './component'
import type { Handlers } from './handlers'
import type { HandlerName, Layout, NodeProps } from './layout'
import type { Node } from './node'

/** What may stand in an element: others, lists of them, or nothing. */
export type Children = Layout | null | undefined | false | Children[]

type OwnField = Exclude<keyof Component, 'enabled'>

/** What a layout may set on a component: its data, its events and references to nodes ("@name"). */
type Fields<C> = {
  [K in keyof C as K extends OwnField ? never : C[K] extends (...args: never[]) => unknown ? never : K]?:
    | (C[K] extends Handlers ? HandlerName : C[K])
    | (Extract<C[K], Node | Component> extends never ? never : `@${string}`)
}

/** Makes the layout that a JSX element describes. */
export function jsx(
  type: ComponentClass | string | ((props: never) => Layout),
  { children, ...props }: { children?: Children } & Record<string, unknown>,
  key?: unknown,
): Layout {
  if (key !== undefined) props.key = key
  if (typeof type !== 'string' && !(type.prototype instanceof Component)) {
    return (type as (props: object) => Layout)(children === undefined ? props : { ...props, children })
  }
  const component = typeof type === 'string' ? null : (type as ComponentClass)
  const { use, ...own } = props
  return { component, props: own, use: flat(use as Children), children: flat(children) }
}

export const jsxs = jsx
export const jsxDEV = jsx

/** Groups elements where one is asked for: a plain node around them. */
export const Fragment = ({ children }: { children?: Children }): Layout => jsx('node', { children })

const flat = (children: Children): Layout[] =>
  ([children].flat(9) as (Layout | null | undefined | false)[]).filter(c => !!c)

export declare namespace JSX {
  type Element = Layout
  // biome-ignore lint/suspicious/noExplicitAny: any function that returns a layout is an element
  type ElementType = 'node' | (new () => Component) | ((props: any) => Layout)
  type ElementAttributesProperty = object
  interface ElementChildrenAttribute {
    children: unknown
  }
  interface IntrinsicElements {
    node: NodeProps & { children?: Children }
  }
  type LibraryManagedAttributes<_C, P> = P extends Component
    ? Fields<P> & NodeProps & { children?: Children }
    : P
}
