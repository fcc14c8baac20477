import { isComing } from '@/engine/coming'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { Handlers } from '@/engine/handlers'
import type { Layout } from '@/engine/layout'
import { clamp, type Point, type Size } from '@/engine/math'
import { type Node, NodeEvent } from '@/engine/node'
import { Button } from '@/engine/widgets/button'
import { ScrollView } from '@/engine/widgets/scrollView'
import { ItemSelectedMode, ListItem } from './listItem'
import { endPopIn, popIn } from './motions'
import { addCopy } from './template'

/** Seconds after which the last row in view comes in at the latest, however many there are. */
const LONGEST_WAIT = 0.8

export enum SelectedMode {
  NONE,
  SINGLE,
  MULT,
}

/** A row that is on the screen. */
interface Shown {
  /** Which of the data it shows. */
  id: number
  node: Node
}

/** A row or cell that shows one thing. */
export interface Shows<Data> {
  show(data: Data, index: number): void
}

type ShowRow<Row, Data> = (row: Row, item: Data, index: number) => void

/** Shows any number of rows with the few nodes that fit on the screen. */
export class List extends Component {
  static requires = [ScrollView]

  /** What a row looks like. */
  template: Layout | null = null
  /** Rows side by side (in a horizontal list: one above the other); 0 for as many as fit. */
  across = 1
  spacing = 8
  /** Before the first row and after the last. */
  padding = 0
  /** Rows that don't fill the list stand in its middle. */
  lackCenter = false
  /** How many times as long rows may become so that few of them fill the list. */
  stretch = 1
  /** Shows while there are no rows. */
  nothing: Node | null = null
  /** The first rows come in one by one when the list opens. */
  entrance = false
  /** Seconds between two of them. */
  pace = 0.05
  /** Whoever sees the last row keeps it in sight when the list becomes shorter. */
  keepsEnd = false
  /** In single mode a tap on the selected row calls the handler again. */
  repeatEventSingle = false
  /** Gets the node of a row and its index, for every row that comes into view or must be drawn anew. */
  readonly renderEvent = new Handlers()
  /** Gets the node of the row, or null when it is out of sight, and its index. */
  readonly selectedEvent = new Handlers()

  private mode = SelectedMode.NONE
  private selection = new Set<number>()
  private lastSelected = -1
  private count = 0
  private shown: Shown[] = []
  private idle: Node[] = []
  private rowSize?: Size
  /** Length of a line, stretched or not. */
  private lineLength = 0
  /** Lengths of lines that differ from the template's. */
  private lengths = new Map<number, number>()
  /** Where each line begins, and at last where the next one would. */
  private starts: number[] = []
  private showRow?: (node: Node, id: number) => void
  private isReady = false
  /** The rows in view show old data. */
  private isStale = false
  /** Some rows are still to come. */
  private isPartial = false
  /** Its rows come in one by one, until all in view are there. */
  private opens = false
  private offset: Point = { x: 0, y: 0 }
  /** The longest offset before its size changes. */
  private end: Point = { x: 0, y: 0 }

  get scrollView() {
    return this.getComponent(ScrollView)!
  }

  get content() {
    return this.scrollView.content!
  }

  /**
   * Shows these, each in a row of its own: `mails.fill(MailRow, this.mails)`. A screen may say itself how:
   * `heads.fill(HeadIcon, partners, (head, partner) => …)`.
   */
  fill<Data>(Row: new () => Component & Shows<Data>, data: readonly Data[]): void
  fill<Data, Row>(Row: new () => Row, data: readonly Data[], show: ShowRow<Row, Data>): void
  fill<Data>(
    Row: new () => Component & Shows<Data>,
    data: readonly Data[],
    show: ShowRow<Shows<Data>, Data> = (row, item, id) => row.show(item, id),
  ) {
    this.showRow = (node, id) => {
      node.getComponent(ListItem)!.data = data[id]
      show(node.getComponent(Row)!, data[id], id)
    }
    this.numItems = data.length
  }

  /** Draws all visible rows, also when the number stays. */
  get numItems() {
    return this.count
  }

  set numItems(count: number) {
    this.prepare()
    this.count = Math.max(0, Math.floor(count) || 0)
    if (this.nothing) this.nothing.active = !this.count
    for (const id of this.selection) if (id >= this.count) this.selection.delete(id)
    if (this.lastSelected >= this.count) this.lastSelected = -1
    for (const line of this.lengths.keys()) if (line >= this.lines) this.lengths.delete(line)
    this.measure()
    this.isStale = true
    const { scrollView } = this
    const offset = scrollView.getScrollOffset()
    const max = scrollView.getMaxScrollOffset()
    // Scrolling shows the rows too.
    if (offset.x > max.x || offset.y > max.y) scrollView.scrollToOffset(offset)
    else this.show()
  }

  /** What it is filled with next comes from the top, as when it opens. */
  openAnew() {
    this.numItems = 0
    this.opens = this.entrance
  }

  private bringIn() {
    const { shown } = this
    const first = Math.min(...shown.map(({ id }) => id))
    const pace = Math.min(this.pace, LONGEST_WAIT / shown.length)
    for (const { id, node } of shown) popIn(node, (id - first) * pace)
  }

  // ---- selection

  get selectedMode() {
    return this.mode
  }

  set selectedMode(mode: SelectedMode) {
    this.mode = mode
    this.clearSelection()
  }

  /** −1 for none, which calls nobody. In multiple mode each setting turns a row on or off. */
  get selectedId() {
    return this.lastSelected
  }

  set selectedId(id: number | null | undefined) {
    if (this.mode === SelectedMode.NONE) return
    if (id === null || id === undefined || id < 0) {
      this.clearSelection()
      return
    }
    const isOn = this.selection.has(id)
    if (this.mode === SelectedMode.MULT) {
      if (isOn) this.selection.delete(id)
      else this.selection.add(id)
    } else {
      if (isOn && !this.repeatEventSingle) return
      this.selection = new Set([id])
    }
    this.lastSelected = id
    this.markSelected()
    this.selectedEvent.emit(this.getItemByListId(id), id)
  }

  /** All that are selected, in rising order. */
  get selectedIds() {
    return [...this.selection].sort((a, b) => a - b)
  }

  /** Selects or frees several rows at once and calls nobody. An empty list without a state frees all. */
  setMultSelected(ids: number | number[], state?: boolean) {
    const list = [ids].flat()
    if (!list.length && state === undefined) return this.clearSelection()
    for (const id of list) {
      if (state ?? !this.selection.has(id)) this.selection.add(id)
      else this.selection.delete(id)
    }
    this.markSelected()
  }

  private clearSelection() {
    this.selection.clear()
    this.lastSelected = -1
    this.markSelected()
  }

  private markSelected() {
    for (const { id, node } of this.shown) {
      const item = node.getComponent(ListItem)!
      if (item.selected !== this.selection.has(id)) item.selected = this.selection.has(id)
    }
  }

  // ---- looking and moving

  /** The rows in view. */
  get displayData() {
    this.complete(true)
    return this.shown
  }

  /** A row that is there already needs none of those that are still to come. */
  getItemByListId(id: number) {
    const isIt = (shown: Shown) => shown.id === id
    return (this.shown.find(isIt) ?? this.displayData.find(isIt))?.node ?? null
  }

  hasDisplayItem(id: number) {
    return !!this.getItemByListId(id)
  }

  /** Brings a row to the beginning of the list. */
  scrollTo(id: number, seconds = 0) {
    if (!this.count) return
    this.complete(true)
    const { scrollView, perLine } = this
    const line = Math.floor(clamp(id, 0, this.count - 1) / perLine)
    const axis = scrollView.horizontal ? 'x' : 'y'
    const goal = () => Math.min(this.starts[line] - this.padding, scrollView.getMaxScrollOffset()[axis])
    // Rows that come into view may turn out to have other lengths, which moves the goal.
    for (let tries = 0; tries < 4; tries++) {
      scrollView.scrollToOffset({ x: goal(), y: goal() }, seconds)
      this.complete(true)
      if (seconds > 0 || Math.abs(scrollView.getScrollOffset()[axis] - goal()) < 1) return
    }
  }

  // ---- for rows

  _delSingleItem(node: Node) {
    const index = this.shown.findLastIndex(shown => shown.node === node)
    if (index < 0) return
    this.shown.splice(index, 1)
    this.retire(node)
  }

  _onItemAdaptive(node: Node) {
    const shown = this.shown.find(d => d.node === node)
    if (!shown || !this.adapt(shown)) return
    this.measure()
    this.show()
  }

  // ---- geometry, along the way that the list scrolls

  private get along() {
    return this.scrollView.horizontal ? 'width' : 'height'
  }

  private get aside() {
    return this.scrollView.horizontal ? 'height' : 'width'
  }

  private get perLine() {
    if (this.across > 0) return this.across
    const room = this.node[this.aside] + this.spacing
    return Math.max(1, Math.floor((room + 0.5) / (this.itemSize[this.aside] + this.spacing)))
  }

  private get lines() {
    return this.count && Math.ceil(this.count / this.perLine)
  }

  /** What a row looks like is known as soon as there is one. */
  private get itemSize() {
    if (!this.rowSize) {
      const first = this.make()
      this.rowSize = first.contentSize
      this.retire(first)
    }
    return this.rowSize
  }

  /** As long as all rows would like to be. */
  get fullLength() {
    const { lines, padding, spacing, stretch, along } = this
    return 2 * padding + (lines && lines * (this.itemSize[along] * stretch + spacing) - spacing)
  }

  private measure() {
    const { lines, along, content, node, padding, spacing, stretch } = this
    const fitting = (node[along] - 2 * padding + spacing) / lines - spacing
    const size = lines && clamp(fitting, this.itemSize[along], this.itemSize[along] * stretch)
    this.lineLength = size
    const starts = [this.padding]
    for (let line = 0; line < lines; line++) {
      starts.push(starts[line] + (this.lengths.get(line) ?? size) + this.spacing)
    }
    const length = starts[lines] - (lines ? this.spacing : 0) + this.padding
    const spare = this.lackCenter ? Math.max(0, (node[along] - length) / 2) : 0
    this.starts = spare ? starts.map(start => start + spare) : starts
    const width = along === 'width' ? Math.max(length, node.width) : node.width
    const height = along === 'height' ? Math.max(length, node.height) : node.height
    content.setContentSize(width, height)
    this.end = this.scrollView.getMaxScrollOffset()
  }

  private place({ id, node }: Shown) {
    const { perLine, along, aside, itemSize, spacing } = this
    const inLine = this.lackCenter ? Math.min(perLine, this.count) : perLine
    const block = inLine * (itemSize[aside] + spacing) - spacing
    const begin = this.starts[Math.floor(id / perLine)]
    const side = (this.node[aside] - block) / 2 + (id % perLine) * (itemSize[aside] + spacing)
    if (this.stretch > 1) node[along] = this.lineLength
    const [left, top] = along === 'height' ? [side, begin] : [begin, side]
    node.setPosition(left + node.anchorX * node.width, -top - (1 - node.anchorY) * node.height)
  }

  /** Remembers a row's own length. True when it was another one. */
  private adapt({ id, node }: Shown) {
    const line = Math.floor(id / this.perLine)
    const length = node[this.along]
    if (length === (this.lengths.get(line) ?? this.itemSize[this.along])) return false
    this.lengths.set(line, length)
    return true
  }

  // ---- nodes

  /** The content hangs from the upper left corner, so it may grow without moving. */
  private prepare() {
    if (this.isReady) return
    this.isReady = true
    const { content, scrollView, node } = this
    content.setAnchor(0, 1)
    content.setPosition(-node.anchorX * node.width, (1 - node.anchorY) * node.height)
    scrollView.onScroll.add(() => {
      this.offset = scrollView.getScrollOffset()
      this.show()
    })
    node.on(NodeEvent.SIZE_CHANGED, this.resized, this)
  }

  override onLoad() {
    this.prepare()
  }

  override onEnable() {
    this.opens = this.entrance
    // What it showed last time comes in as well: the answer of the server may take a while.
    if (this.opens) this.bringIn()
  }

  override update() {
    if (this.isPartial) this.complete(!isComing(this.node))
    else if (this.opens && this.count && !isComing(this.node)) this.opens = false
  }

  /** Brings the rows that are still to come, or some of them. */
  private complete(all: boolean) {
    if (this.isPartial) this.show(all)
  }

  private resized() {
    const { content, node, scrollView, offset, end } = this
    const isAtEnd = offset.x > end.x - 1 && offset.y > end.y - 1
    content.setPosition(-node.anchorX * node.width, (1 - node.anchorY) * node.height)
    this.measure()
    scrollView.scrollToOffset(this.keepsEnd && isAtEnd ? this.end : offset)
    this.show()
  }

  private make() {
    if (!this.template) throw new Error(`${this.node.name} has no template for its rows`)
    const node = addCopy(this.template, this.content)
    const item = node.getComponent(ListItem) ?? cellOf(node)
    if (this.mode && !node.getComponent(Button)) node.addComponent(Button).pressScale = 0.98
    item.list = this
    item._registerEvent()
    return node
  }

  private retire(node: Node) {
    node.active = false
    this.idle.push(node)
  }

  /**
   * Puts a row on every place in view. As long as nobody sees them, they come over some frames: not too many, for each
   * draws the battle too.
   */
  private show(all = !isComing(this.node)) {
    const { along, perLine, isStale } = this
    const hasTime = all ? () => true : director.spareTime(2 * director.patience)
    this.isStale = false
    this.isPartial = false
    const offset = this.scrollView.getScrollOffset()
    const from = along === 'height' ? offset.y : offset.x
    const to = from + this.node[along]
    this.retireOutside(from, to)
    const firstLine = Math.max(
      0,
      this.starts.findLastIndex(start => start <= from),
    )
    let hasChanged = false
    let hasNew = false
    /** By how much rows that came in above others are longer than they seemed. */
    let growth = 0
    for (let id = firstLine * perLine; id < this.count; id++) {
      const line = Math.floor(id / perLine)
      if (this.starts[line] >= to) break
      const known = this.shown.find(shown => shown.id === id)
      if (!known && !hasTime()) {
        this.isPartial = true
        continue
      }
      const isAbove = !known && !isStale && this.shown.some(other => other.id > id)
      const end = this.starts[line + 1]
      const shown = known ?? this.take(id)
      hasNew ||= !known
      if (!known || isStale) hasChanged = this.render(shown) || hasChanged
      if (isAbove) growth += this.starts[line + 1] - end
      this.place(shown)
    }
    if (hasChanged) for (const shown of this.shown) this.place(shown)
    if (growth) this.scrollView.grew(growth)
    if (!hasNew || !this.entrance) return
    if (this.opens) this.bringIn()
    // Whoever scrolls already wants to see the rows now.
    else for (const { node } of this.shown) endPopIn(node)
  }

  /** Rows that left this stretch of the list are free for others. */
  private retireOutside(from: number, to: number) {
    const { starts, perLine, spacing, count } = this
    const isInside = ({ id }: Shown) => {
      const line = Math.floor(id / perLine)
      return id < count && starts[line + 1] - spacing > from && starts[line] < to
    }
    const gone = this.shown.filter(shown => !isInside(shown))
    this.shown = this.shown.filter(isInside)
    for (const { node } of gone) this.retire(node)
  }

  private take(id: number) {
    const node = this.idle.pop() ?? this.make()
    const shown = { id, node }
    this.shown.push(shown)
    node.getComponent(ListItem)!.reset()
    node.active = true
    return shown
  }

  /** True when the row has another length than before. */
  private render(shown: Shown) {
    const { id, node } = shown
    const item = node.getComponent(ListItem)!
    item.listId = id
    item.selected = this.selection.has(id)
    this.showRow?.(node, id)
    this.renderEvent.emit(node, id)
    if (!item.adaptiveSize || !this.adapt(shown)) return false
    this.measure()
    return true
  }
}

/** Any other node becomes a cell that shows its child "selected" while it is chosen. */
function cellOf(node: Node) {
  const item = node.addComponent(ListItem)
  item.selectedFlag = node.getChildByName('selected')
  if (item.selectedFlag) item.selectedMode = ItemSelectedMode.TOGGLE
  return item
}
