import { app } from '@/core/app'
import { isComplete } from '@/engine/coming'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { touchEnd, touchStart } from '@/engine/touch'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import type { GroupName } from '@/ui/groups'
import { UIID } from '@/ui/uiid'
import { find, look, middle } from './look'
import { skipGuide } from './skipGuide'

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Hands and eyes for scripts that drive a development page, as `window.player`. */
const player = {
  app,
  UIID,
  compareFrames: async () => (await import('./bench')).compareFrames(),
  isComplete,
  shown: (name: string) => !!look(screen.scene, name),
  text: (name: string) => find(screen.scene, name).getComponentInChildren(Label)?.text,
  /** Where on the page a real finger finds it. */
  place: (name: string) => screen.toPixels(middle(find(screen.scene, name))),
  async tap(name: string) {
    const point = middle(find(screen.scene, name))
    touchStart(99, point)
    await pause(80)
    touchEnd(99, point)
  },
  skipGuide: () => skipGuide(app.gameEvent),
  /** A developer command, such as "addItem 2001001 50". */
  command: (words: string) => app.net.ask(new CS_GM_COMMAND(words.split(' '))),
  /** Opens a screen by its name in `UIID`. */
  open(name: string, group: GroupName = 'Box', ...args: unknown[]) {
    if (!(name in UIID)) throw new Error(`There is no screen "${name}"`)
    ;(app.ui.Open as (...all: unknown[]) => void)(group, UIID[name as keyof typeof UIID], true, ...args)
  },
}

export type PagePlayer = typeof player
Object.assign(window, { player })
