import type { Page } from 'playwright-core'
import type { GroupName } from '../src/ui/groups'
import type { PagePlayer } from '../testing/page'

declare const player: PagePlayer

/** Opens a development page and waits for its start button. */
export async function openTitle(page: Page, address: string) {
  await page.goto(address)
  await page.waitForFunction(() => 'player' in globalThis && player.shown('btnEnterGame'))
}

/** Presses start and waits for the game behind it, without story and lessons. */
export async function enterCity(page: Page) {
  await page.evaluate(() => {
    player.skipGuide()
    return player.tap('btnEnterGame')
  })
  const isThere = () => !player.shown('Loading') && !player.shown('maskNode')
  await page.waitForFunction(isThere)
  await page.waitForTimeout(500)
}

/** Opens a screen by its name in `UIID`, and waits until it is seen: its sources may take seconds. */
export async function openScreen(page: Page, name: string, group: GroupName, ...args: unknown[]) {
  const request = { name, group, args }
  await page.evaluate(({ name, group, args }) => player.open(name, group, ...args), request)
  const isOpen = ({ name, group }: typeof request) => {
    const shown = player.app.ui.getGroup(group)
    return shown?.IsOpen(player.UIID[name as never]) && !shown.node.isUnseen
  }
  await page.waitForFunction(isOpen, request)
}
