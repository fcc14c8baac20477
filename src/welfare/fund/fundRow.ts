/*
 * Shows one fund task with its progress and offers the step that fits: go to it, claim its reward,
 * or see that it was claimed. Claiming asks the server and shows the drop; the row itself is
 * renewed by `FundComp`, which hears the same reply.
 */
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { SlotCell } from '@/ui/activities/slotCell'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import { ListItem } from '@/ui/widgets/listItem'
import { CS_GET_FUND_REWARD } from '../messages'
import type { FundInfo } from '../rules'

/**
 * The `jumpId` of a task that leads to no screen; its button is grey and `go` does nothing.
 */
const NOWHERE = -1

/** A task of the fund. */
export class FundRow extends ListItem<FundInfo> {
  GoodsItem!: SlotCell
  taskDesp!: LocalizationLable
  bar!: ProgressBar
  progress!: LocalizationLable
  btnGoto!: Button
  btnReward!: Button
  received!: Node
  reddot!: Node

  show({ config, fundData: { cid, tgt, rwd } }: FundInfo) {
    const { dropId, intro, numb, jumpId, group } = config
    this.GoodsItem.showDrop(dropId, 0)
    this.taskDesp.Setl10Text(intro)
    this.bar.progress = tgt / numb
    this.progress.SetParams(tgt, numb)
    // With 3 of 10 done the way to the task is offered. At 10 of 10 the claim button takes its
    // place while `rwd` is 0, and the check mark once it is 1.
    this.btnGoto.node.active = tgt < numb
    this.btnGoto.gray = jumpId === NOWHERE
    this.received.active = rwd === 1
    this.btnReward.node.active = rwd === 0 && tgt >= numb
    // Grey, but not hidden, so that a finished task shows what the fund would pay.
    this.btnReward.gray = !app.datamodel.Get('Player').IsFundOwned(group)
    this.reddot.active = app.reddot.getAllValue(RedDotConfig.CanFundCid(cid)) > 0
  }

  go() {
    const { jumpId } = this.data.config
    if (jumpId !== NOWHERE) Jump.leave(this, jumpId)
  }

  claim() {
    const { group, id } = this.data.config
    if (!app.datamodel.Get('Player').IsFundOwned(group)) return tip('Welfare.fundNotOwned')
    app.net.ask(new CS_GET_FUND_REWARD(id), ({ drop }) => {
      showRewards(drop)
    })
  }
}
