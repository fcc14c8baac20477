export interface Style {
  color?: string
  size?: number
  bold?: boolean
  /** Name of the handler that a tap on this text calls, and what it gets. */
  link?: string
  param?: string
}

/** A piece of text in one style, from its place in the source on, or a line break. */
export type Run = { text: string; style: Style; from: number } | 'break'

const TAG = /<(\/?)(color|size|b|a|on|br)\b([^<>]*?)\/?>|\n/g

/**
 * Reads `<color=#ff0000>`, `<size=30>`, `<b>`, `<on click="handler" param="…">` (also `<a …>`) and `<br/>`.
 * A tag counts from where it stands, closed or not, so a text being typed looks right at every step.
 * Anything else is text.
 */
export function parseMarkup(source: string): Run[] {
  const runs: Run[] = []
  const open: { tag: string; style: Style }[] = []
  let from = 0
  const style = () => open.at(-1)?.style ?? {}
  const add = (text: string) => text && runs.push({ text: plain(text), style: style(), from })
  for (const match of source.matchAll(TAG)) {
    add(source.slice(from, match.index))
    from = match.index + match[0].length
    const [, closing, tag, rest] = match
    if (!tag || tag === 'br') runs.push('break')
    else if (closing) {
      const at = open.findLastIndex(o => o.tag === tag)
      if (at >= 0) open.splice(at, 1)
    } else open.push({ tag, style: { ...style(), ...read(tag, rest) } })
  }
  // A tag that has only begun is not shown as text.
  add(source.slice(from).replace(/<\/?[a-z]*(=[^<>]*)?$/, ''))
  return runs
}

const plain = (text: string) => text.replace(/&lt;/g, '<').replace(/&gt;/g, '>').replace(/&amp;/g, '&')

function read(tag: string, rest: string): Style {
  const value = rest.replace(/^\s*=?\s*["']?/, '').replace(/["']?\s*$/, '')
  if (tag === 'color') return /^#[0-9a-f]{6}$/i.test(value) ? { color: value } : {}
  if (tag === 'size') return Number(value) > 0 ? { size: Number(value) } : {}
  if (tag === 'b') return { bold: true }
  const part = (name: string) => new RegExp(`${name}\\s*=\\s*["']([^"']*)["']`).exec(rest)?.[1]
  return { link: part('click'), param: part('param') }
}
