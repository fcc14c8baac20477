import { app } from '@/core/app'
import { AFTER_UPDATE, director } from '@/engine/director'
import { SideBarIsShow } from '@/player/bars/sideBarState'
import type { FFView } from '@/player/fightingForce/ffView'
import { type GroupName, groupNames, STANDING } from './groups'
import { get_guide_state } from './guide/guideState'
import type { MaskView } from './overlays/maskView'
import { hasRewards } from './reward/showRewards'
import type { ArgumentsOf } from './uiid'

/** They leave what lies below them in sight. */
const CLEAR: GroupName[] = [...STANDING, 'GmBox', 'MsgBox']

const covers = (group: GroupName) =>
  group === 'SideBar' ? SideBarIsShow() : !CLEAR.includes(group) && app.ui.hasGroupOpen(group)

/** Does a screen lie over those of this group? */
export const isCovered = (group: GroupName) => groupNames.slice(groupNames.indexOf(group) + 1).some(covers)

/** Does the player still wait for the game to begin? */
const isBehindCurtain = () =>
  !!(app.ui.getGroup('Mask')?.Current?.view as MaskView | undefined)?.maskNode.active

/** Does the player see how much stronger he just got? */
export const isCheering = () => !!(app.ui.getGroup('FFBox')?.Current?.view as FFView | undefined)?.isCheering

/** He looks at the battle and at nothing else, waits for no answer, and no new day is about to close what opens. */
const isFree = () =>
  !isCovered('Background') &&
  !hasRewards() &&
  !isCheering() &&
  !isBehindCurtain() &&
  !get_guide_state() &&
  !app.net.checkWait() &&
  !app.datamodel.Get('Activity')?.isDayBeginning

/** What comes up by itself and waits for him, the oldest first. */
const waiting: (() => unknown)[] = []

/**
 * Shows something for which the player has not asked, once he is free and has seen all that came before. The same waits once.
 * What still gets ready says `false` and stays first: he plays on meanwhile.
 */
export function whenFree(show: () => unknown) {
  if (!waiting.includes(show)) waiting.push(show)
  director.on(AFTER_UPDATE, showNext)
  showNext()
}

function showNext() {
  const first = isFree() && waiting.shift()
  if (first && first() === false) waiting.unshift(first)
  if (!waiting.length) director.off(AFTER_UPDATE, showNext)
}

/** Opens a screen for which the player has not asked. */
export function surprise<Screen extends string>(
  groupName: GroupName,
  screenId: Screen,
  push: boolean,
  ...args: ArgumentsOf<Screen>
) {
  app.ui.Open(groupName, screenId, push, ...args)
  const { Current } = app.ui.getGroup(groupName)!
  if (Current?.resName === screenId) Current.isSurprise = true
}
