import { app } from '@/core/app'
import { AFTER_UPDATE, director } from '@/engine/director'
import { SideBarIsShow } from '@/player/bars/sideBarState'
import type { FFView } from '@/player/fightingForce/ffView'
import { type GroupName, groupNames, STANDING } from '../groups'
import { get_guide_state } from '../guide/guideState'
import type { MaskView } from '../overlays/maskView'
import { hasRewards } from '../reward/showRewards'
import type { UIGroup, UIInfo } from '../uiGroup'
import type { ArgumentsOf } from '../uiid'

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
/** The screen of these that gets ready while he plays on. */
let early: { group: UIGroup; info: UIInfo; open: () => void } | null = null

/**
 * Shows something for which the player has not asked, once he is free and has seen all that came before. Asked for again, it
 * still waits only once. While `show` says `false` it gets ready and stays first: he plays on meanwhile.
 */
export function whenFree(show: () => unknown) {
  if (!waiting.includes(show)) waiting.push(show)
  goOn()
}

/** Opens a screen for which the player has not asked, before all that waits. He plays on until he can see it. */
export function surprise<Screen extends string>(
  groupName: GroupName,
  screenId: Screen,
  push: boolean,
  ...args: ArgumentsOf<Screen>
) {
  const group = app.ui.getGroup(groupName)!
  const open = () => {
    app.ui.Open(groupName, screenId, push, ...args)
    const info = group.Current
    if (info?.resName !== screenId) return
    info.isSurprise = info.isEarly = true
    early = { group, info, open }
  }
  waiting.unshift(open)
  goOn()
}

function goOn() {
  director.on(AFTER_UPDATE, showNext)
  showNext()
}

function showNext() {
  if (early) follow(early)
  const first = !early && isFree() && waiting.shift()
  if (first && first() === false) waiting.unshift(first)
  if (!early && !waiting.length) director.off(AFTER_UPDATE, showNext)
}

/** Until it is seen. What the player opens meanwhile comes first, and may be just that. */
function follow({ group, info, open }: NonNullable<typeof early>) {
  const isComing = group.Current === info
  if (isCovered('Background')) {
    if (isComing) group.Close()
    if (group.Current?.resName !== info.resName) waiting.unshift(open)
  } else if (isComing && !(group.isReady && isFree())) return
  info.isEarly = false
  early = null
  // In the next frame something else could take its place unseen.
  if (isComing) group.reveal()
}
