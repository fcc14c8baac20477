/*
 * Opens the whole developers' page and uses it through its lists: it reads the heads and clothes
 * of the first figure, plays an animation, then picks an effect. Figures load asynchronously, so
 * `run.until` waits for a list to fill or empty.
 */
import { expect, test, vi } from 'vitest'
import { instantiate } from '@/engine/layout'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Button } from '@/engine/widgets/button'
import type { List } from '@/ui/widgets/list'
import { TestRun } from '../../testing/battle/run'
import { FigurePicker } from './figurePicker'
import { developerPage } from './layout'

const run = new TestRun()

/**
 * Covers just the rows in `displayData`, so a position in the result need not be the row's index
 * in the list.
 */
const names = (list: List) =>
  list.displayData.map(({ node }) => node.getChildByPathComponent('Label', Label)!.text)
const button = (list: List, index: number) => list.getItemByListId(index)!.getComponent(Button)!

test('every figure is offered with what it can wear and do', async () => {
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockReturnValue()
  const page = instantiate(developerPage)
  screen.scene.addChild(page)
  const { figures, viewer } = page.getComponentInChildren(FigurePicker)!
  const { headUIList, clothUIList, actionUIList, spineFather } = viewer
  await run.until(() => headUIList.numItems)
  expect([names(headUIList)[1], names(clothUIList)[1]]).toEqual(['pifu_gus', 'yifu_gus'])

  // Drawn again, a row still does one thing.
  viewer.enabled = false
  viewer.enabled = true
  expect(button(actionUIList, 2).onClick.list).toHaveLength(1)
  button(actionUIList, 2).click()
  expect(spineFather.getComponentInChildren(Skeleton)!.current?.name).toBe(names(actionUIList)[2])

  // Brings the last rows, `effect/radar` among them, on display, where `names` can find it.
  figures.scrollTo(figures.numItems)
  const effect = names(figures).indexOf('effect/radar')
  // Turns the position among the displayed rows into the list's own id.
  button(figures, figures.displayData[effect].id).click()
  // An effect has no heads, so the emptied list tells that it has replaced the figure.
  await run.until(() => !headUIList.numItems)
  expect([clothUIList.numItems, names(actionUIList)]).toEqual([0, ['run01']])
})
