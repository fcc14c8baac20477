/*
 * Runs List inside a small view on a simulated screen, with touches and frames driven by hand. The
 * view's methods are bound by name as the list's handlers and record what they are called with, so
 * the tests compare these records with the rows in view. `show` builds a fresh view and stores it
 * in the shared `view`; the screen is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { View } from '@/engine/component'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { touchEnd, touchMove, touchStart } from '@/engine/touch'
import { Button } from '@/engine/widgets/button'
import { List as ListLayout } from '@/ui/kit/lists'
import type { List } from './list'
import { ListItem } from './listItem'

class Letters extends View {
  list!: List
  drawn: number[] = []
  chosen: number[] = []
  read: number[] = []
  /**
   * Height of each row by its index. While it is empty, rows keep the template's height.
   */
  heights: number[] = []

  draw(row: Node, index: number) {
    this.drawn.push(index)
    if (this.heights.length) row.height = this.heights[index]
    row.getComponentInChildren(Label)!.text = `letter ${index}`
  }

  choose(_: Node | null, index: number) {
    this.chosen.push(index)
  }

  open(touch: Parameters<typeof ListItem.of>[0]) {
    this.read.push(ListItem.of(touch)!.listId)
  }
}

/**
 * With a spacing of 10 a row takes 100, so four fill a list of 400. The button covers x from 120
 * to 180: a tap at x = 150 opens, one at x = 0 reaches the row itself.
 */
const row = (
  <ListItem w={400} h={90}>
    <Label />
    <Button name="open" x={150} w={60} h={60} onClick="open" />
  </ListItem>
)

let view: Letters
const show = (list: Layout) => {
  const node = instantiate(<Letters>{list}</Letters>)
  screen.scene.addChild(node)
  view = node.getComponent(Letters)!
  director.step(16)
}
const tap = (x: number, y: number) => {
  touchStart(1, { x, y })
  touchEnd(1, { x, y })
}
/** Where the middle of a row lies; the list's upper edge is at 200. */
const rowAt = (place: number) => 200 - place * 100 - 45

beforeEach(() => screen.clear())

test('thousands of rows need a few nodes, and each shows its own data', () => {
  show(<ListLayout bind="list" w={400} h={400} spacing={10} padding={0} item={row} onRender="draw" />)
  const { list } = view
  expect(list.scrollView.getScrollOffset()).toEqual({ x: 0, y: 0 })
  list.numItems = 5000
  expect(view.drawn).toEqual([0, 1, 2, 3])
  director.step(900)
  // Row 2500 begins at 2500 * 100 = 250000, and the view ends at 250400, where row 2504 would
  // begin.
  list.scrollTo(2500)
  expect(list.displayData.map(({ id }) => id)).toEqual([2500, 2501, 2502, 2503])
  expect(list.getItemByListId(2501)?.getComponentInChildren(Label)?.text).toBe('letter 2501')
  expect([list.hasDisplayItem(0), list.content.children.length < 10]).toEqual([false, true])
  tap(150, rowAt(2))
  expect(view.read).toEqual([2502])

  // A list that shrinks keeps its first row in front.
  list.node.height = 300
  // Sorted because the list keeps its rows in the order in which they were taken, not by index.
  expect(list.displayData.map(({ id }) => id).sort()).toEqual([2500, 2501, 2502])
  list.node.height = 400

  // Moving up by even a little is enough: row 2504 begins exactly at the lower edge.
  touchStart(1, { x: 0, y: 0 })
  for (const y of [20, 40, 100]) touchMove(1, { x: 0, y })
  touchEnd(1, { x: 0, y: 100 })
  expect(list.hasDisplayItem(2504)).toBe(true)

  // Three rows are shorter than the list, so the old offset lies past the new end and the setter
  // has to scroll back to the top.
  list.numItems = 3
  expect(list.displayData.map(({ id }) => id).sort()).toEqual([0, 1, 2])
  view.drawn = []
  // The same number still marks the rows as stale, which is how an owner redraws changed data.
  list.numItems = 3
  expect(view.drawn.sort()).toEqual([0, 1, 2])
})

test('one row is chosen at a time, by tap or by code, and tells once', () => {
  show(
    <ListLayout
      bind="list"
      w={400}
      h={400}
      spacing={10}
      padding={0}
      item={row}
      onRender="draw"
      onSelect="choose"
    />,
  )
  const { list } = view
  const marked = () =>
    list.displayData.filter(({ node }) => node.getComponent(ListItem)!.selected).map(({ id }) => id)
  list.numItems = 50
  director.step(900)
  tap(0, rowAt(1))
  tap(0, rowAt(1))
  list.selectedId = 2
  tap(150, rowAt(3))
  // The second tap on row 1 is silent because it is selected already. The tap on row 3 hits the
  // button, so it is read but not chosen.
  expect([view.chosen, marked(), list.selectedId, view.read]).toEqual([[1, 2], [2], 2, [3]])
  list.repeatEventSingle = true
  tap(0, rowAt(2))
  list.selectedId = -1
  expect([view.chosen, marked(), list.selectedId]).toEqual([[1, 2, 2], [], -1])
  // Row 49 is out of sight, so its handler gets null for the node. Shrinking to 10 rows then drops
  // the selection, as its index no longer exists.
  list.selectedId = 49
  list.numItems = 10
  expect(list.selectedId).toBe(-1)
})

test('several rows are chosen one by one or together, also those out of sight', () => {
  show(
    <ListLayout
      bind="list"
      w={400}
      h={400}
      spacing={10}
      padding={0}
      item={row}
      onRender="draw"
      onSelect="choose"
      multiple
    />,
  )
  const { list } = view
  list.numItems = 50
  // The second tap on row 0 turns it off again; the handler hears of all three taps, while
  // setMultSelected below tells nobody.
  for (const place of [0, 2, 0]) tap(0, rowAt(place))
  list.setMultSelected([30, 31], true)
  expect([view.chosen, list.selectedIds]).toEqual([
    [0, 2, 0],
    [2, 30, 31],
  ])
  list.scrollTo(30)
  expect(list.getItemByListId(31)?.getComponent(ListItem)?.selected).toBe(true)
  list.setMultSelected([])
  expect(list.selectedIds).toEqual([])
})

test('rows of different heights and cells side by side find their places', () => {
  const tall = { ...row, props: { ...row.props, adaptiveSize: true } }
  show(<ListLayout bind="list" w={400} h={400} spacing={10} padding={0} item={tall} onRender="draw" />)
  // Heights go 50, 100, 150 and repeat, while the list assumes 90 for rows it has not drawn.
  // Scrolling to the end must therefore correct its goal as the real heights become known.
  view.heights = Array.from({ length: 40 }, (_, i) => 50 + (i % 3) * 50)
  view.list.numItems = 40
  view.list.scrollTo(39)
  expect(view.list.hasDisplayItem(39)).toBe(true)
  const last = view.list.getItemByListId(39)!
  // Positions are those of the row's middle, so half its height below is its lower edge, which
  // must meet the list's at -200.
  expect(last.worldPosition.y - last.height / 2).toBeCloseTo(-200)
  // On the way back, rows that come in above push nothing away.
  const { scrollView } = view.list
  const first = view.list.displayData.reduce((a, b) => (a.id < b.id ? a : b)).node
  const { y } = first.worldPosition
  scrollView.scrollToOffset({ x: 0, y: scrollView.getScrollOffset().y - 200 })
  // Rows drawn above for the first time differ from the assumed 90. The list passes the difference
  // to the scroll view; otherwise this row would move by more or less than the 200 scrolled.
  expect(first.worldPosition.y).toBeCloseTo(y - 200)

  screen.clear()
  show(
    <ListLayout
      bind="list"
      w={430}
      h={400}
      across={0}
      spacing={10}
      padding={0}
      item={
        <ListItem w={100} h={100}>
          <Label />
        </ListItem>
      }
      onRender="draw"
    />,
  )
  view.list.numItems = 9
  const places = view.list.displayData.map(({ node }) => node.worldPosition)
  // Four cells fit exactly: 4 * 100 + 3 * 10 = 430. Cell 3 begins at 330, so its middle is at 380
  // - 215 = 165; cell 4 starts the second line, 110 lower.
  expect([places[3], places[4]]).toEqual([
    { x: 165, y: 150 },
    { x: -165, y: 40 },
  ])
})

test('a few rows grow until they fill the list, many keep their height', () => {
  show(<ListLayout bind="list" w={400} h={400} spacing={10} padding={0} stretch={1.5} item={row} />)
  const { list } = view
  const heightsOf = (rows: number) => {
    list.numItems = rows
    return list.displayData.map(({ node }) => node.height)
  }
  // Two rows could take (400 + 10) / 2 - 10 = 195 but stop at 90 * 1.5 = 135. Four get 410 / 4 -
  // 10 = 92.5, and nine would get less than 90, so they keep it.
  expect([2, 4, 9].map(rows => heightsOf(rows)[0])).toEqual([135, 92.5, 90])
  expect(list.displayData.map(({ node }) => node.y)).toEqual([-45, -145, -245, -345])
})

test('all rows in view come in each time the list opens and when it opens anew, not when they change', () => {
  show(<ListLayout bind="list" w={400} h={200} item={row} />)
  const { list } = view
  const comeIn = (change: () => void) => {
    change()
    // Read before any frame runs: a row that is coming in is not yet fully opaque.
    const coming = list.displayData.filter(({ node }) => node.opacity < 255)
    for (let i = 0; i < 40; i++) director.step(16)
    expect(list.displayData.every(({ node }) => node.opacity === 255)).toBe(true)
    return coming.map(({ id }) => id).sort()
  }
  const fill = (rows: number) => () => {
    list.numItems = rows
  }
  const reopen = () => {
    list.node.active = false
    list.node.active = true
  }
  const reopenUnseen = () => {
    // The frames that pass unseen must not use up the entrance; it has to start once the node is
    // seen.
    list.node.isUnseen = true
    reopen()
    for (let i = 0; i < 40; i++) director.step(16)
    list.node.isUnseen = false
    director.step(0)
  }
  const openWhole = () => {
    fill(4)()
    list.node.height = 400
  }
  // The order matters, for each change starts from what the last one left. openAnew empties the
  // list, so nothing comes in until fill(2) gives it rows.
  const changes = [openWhole, fill(3), reopen, reopenUnseen, fill(4), () => list.openAnew(), fill(2)]
  expect(changes.map(comeIn)).toEqual([[0, 1, 2, 3], [], [0, 1, 2], [0, 1, 2], [], [], [0, 1]])
})

test('whoever scrolls while rows come in leaves none of them behind', () => {
  show(<ListLayout bind="list" w={400} h={400} item={row} />)
  const { list } = view
  list.numItems = 40
  const missing = () => list.displayData.filter(({ node }) => node.opacity < 255).length
  for (let i = 0; i < 3; i++) director.step(16)
  expect(missing()).toBe(5)
  list.scrollView.scrollToOffset({ x: 0, y: 250 })
  // The frames before have ended the opening, so new rows that scroll in make the list finish the
  // entrance of all rows in view.
  expect(missing()).toBe(0)
})

test('rows that nobody sees yet come over some frames, or when somebody needs them', () => {
  // Each look at the clock takes a millisecond, which is all that a row may take.
  let now = host.now()
  const clock = vi.spyOn(host, 'now').mockImplementation(() => now++)
  director.patience = 0
  const fillUnseen = () => {
    show(<ListLayout bind="list" w={400} h={400} spacing={10} padding={0} item={row} onRender="draw" />)
    // Set before numItems, whose setter shows rows at once and would otherwise bring them all.
    view.node.isUnseen = true
    view.list.numItems = 40
  }
  const drawnIn = (frames: number) => {
    for (let i = 0; i < frames; i++) director.step(16)
    return view.drawn.length
  }
  fillUnseen()
  // One row comes with the setter itself and one more in each frame, until the four in view are
  // there.
  expect([0, 1, 1, 1, 1].map(drawnIn)).toEqual([1, 2, 3, 4, 4])

  fillUnseen()
  // Asking for a row that is still to come brings all the missing ones immediately, without a
  // frame.
  expect([view.list.hasDisplayItem(3), drawnIn(0)]).toEqual([true, 4])
  fillUnseen()
  view.list.scrollTo(20)
  expect(view.list.displayData.map(({ id }) => id)).toEqual([20, 21, 22, 23])
  fillUnseen()
  // Once seen, the next update brings all the rest, however little time there is.
  view.node.isUnseen = false
  expect(drawnIn(1)).toBe(4)
  clock.mockRestore()
  director.patience = Number.POSITIVE_INFINITY
})
