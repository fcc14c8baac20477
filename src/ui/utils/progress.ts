import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { SetChildText } from './content'

const BAR_TAG = 10019

/** Sets a bar and writes both numbers on its child "Label". */
export function SetProgress(node: Node | null, current: number, max: number) {
  const bar = node?.getComponent(ProgressBar)
  if (!node || !bar) return
  bar.progress = current / max
  const label = node.getChildByName('Label')
  if (label) label.active = true
  SetChildText(node, 'Label', `${current}/${max}`)
}

export const SetChildProgress = (node: Node, child: string, current: number, max: number) =>
  SetProgress(node.getChildByPath(child), current, max)

/** Seconds in which a full bar stays full between two invitations. */
export const FULL = 3

const fillForever = (bar: ProgressBar) =>
  tween(bar)
    .tag(BAR_TAG)
    .set({ progress: 0 })
    .to(1, { progress: 1 })
    .delay(FULL)
    .repeatForever()
    .unTimeScale()
    .start()

function showFull(bar: ProgressBar, isFull: boolean) {
  const light = bar.node.getChildByName('animBar')
  if (light) light.active = isFull
}

/** Lets a bar grow to its new value; a full one fills again and again, as an invitation. */
export function SetProgressAndPlayAnimation(bar: ProgressBar | null, current: number, max: number) {
  if (!bar) return logger.error('ProgressBar is null')
  Tween.stopAll(bar, BAR_TAG)
  const ratio = Math.min(1, Math.max(0, current / max || 0))
  showFull(bar, ratio === 1)
  SetChildText(bar.node, 'Label', `${current}/${max}`)
  if (ratio === 1) fillForever(bar)
  else if (ratio > bar.progress) tween(bar).tag(BAR_TAG).to(0.2, { progress: ratio }).unTimeScale().start()
  else bar.progress = ratio
}

/** Starts the loop of a full bar and ends that of any other. Gives the loop that runs on. */
export function SetProgressAnimation(bar: ProgressBar, loop: Tween<ProgressBar> | null) {
  const isFull = bar.progress >= 1
  showFull(bar, isFull)
  if (isFull) return loop ?? fillForever(bar)
  loop?.stop()
  return null
}
