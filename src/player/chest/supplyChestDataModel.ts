/*
 * Knows the kinds of supply chests, keeps their red dots in step with the bag and the score, and
 * hands the contents of opened chests to whoever asked for them. onInit() builds the list and
 * subscribes, so lookups find nothing before it. An opening has two answers: the request itself
 * matters here only if it fails, while the contents arrive as a separate push.
 */
import { chests } from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { deleteItem } from '@/core/lists'
import type { Drop } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { CHEST_SCORE, CS_BAG_USE_ITEM, MsgId_OpenSupplieChest } from '@/player/bag/messages'
import { playerEvent } from '@/player/playerEvents'
import { nextScoreReward } from '@/player/rules'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'

declare module '@/core/dataModel' {
  interface DataModels {
    Chest: SupplyChestDataModel
  }
}

export const CHEST_NUMBER = 5

/** One kind of supply chest. */
export interface ChestInfo {
  cid: number
  propCfg: TableRecord<'prop_stencil'>
  /** What the chest screen showed last. */
  num?: number
}

/** The supply chests that wait to be opened, and what opening them earns. */
export class SupplyChestDataModel extends DataModel {
  private chests: ChestInfo[] = []
  /** Who opened chests and hasn't heard yet what they held, the first one first. */
  private readonly openers: ((drop: Drop[]) => void)[] = []

  override onInit() {
    // The place in this list is the kind that tabs and figures count by, so its order must match
    // theirs; skins are the kind plus 1.
    this.chests = Array.from({ length: CHEST_NUMBER }, (_, index) => {
      const cid = chests[index]
      return { cid, propCfg: tables.prop_stencil.get(cid)! }
    })
    const bag = app.datamodel.Get('Bag')
    const player = app.datamodel.Get('Player')
    const { INIT_BAG, REFRESH_ITEM } = BagDataModel.event
    bag.on(INIT_BAG, (kind: BagDataType) => {
      if (kind === BagDataType.BT_GOODS) this.UpdateChestNum()
    })
    bag.on(REFRESH_ITEM, (kind: BagDataType, cids: Set<number>) => {
      if (kind === BagDataType.BT_GOODS && [...cids].some(cid => this.checkChestCid(cid)))
        this.UpdateChestNum()
    })
    player.on(playerEvent.SUPPLYBOX_CID, this.SetSupplyScoreRewardReddot, this)
    player.on(playerEvent.SUPPLYBOX_SCORE, this.SetSupplyScoreRewardReddot, this)
    this.SetSupplyScoreRewardReddot()
    // Pushes are matched to openers by order alone. With nobody waiting, the contents still appear
    // through showRewards().
    this.hear(MsgId_OpenSupplieChest, ({ drop }) => (this.openers.shift() ?? showRewards)(drop))
  }

  /** What they held comes by a push. `opened` gets it, wherever the player is by then. */
  open(cid: number, count: number, opened: (drop: Drop[]) => void, refused?: () => void) {
    // Queued before the request goes out, so that the push finds its opener.
    this.openers.push(opened)
    app.net.ask(new CS_BAG_USE_ITEM(cid, count), undefined, () => {
      // A refused request gets no push; an opener left behind would receive the contents of the
      // next one.
      deleteItem(this.openers, opened)
      refused?.()
    })
  }

  /** By kind, from 0. */
  GetChestInfos(index: number): ChestInfo | undefined {
    return this.chests[index]
  }

  /**
   * Gives -1 for an item that is no supply chest.
   */
  GetChestIdxByCid(cid: number) {
    return this.chests.findIndex(chest => chest.cid === cid)
  }

  checkChestCid(cid: number) {
    return this.GetChestIdxByCid(cid) !== -1
  }

  UpdateChestNum() {
    for (const { cid } of this.chests) {
      app.reddot.setValue(RedDotConfig.ChestNum(cid), app.datamodel.Get('Bag').GetGoodsNum(cid))
    }
  }

  GetNextReward() {
    const player = app.datamodel.Get('Player')
    // While the player has no reward id of their own yet, the default one applies.
    return nextScoreReward(player.GetCheskBoxScoreCid(CHEST_SCORE) || player.GetSupplyBoxDefaultCid())
  }

  SetSupplyScoreRewardReddot() {
    const reward = this.GetNextReward()
    if (!reward) return
    const { box_score } = app.datamodel.Get('Player').playerData
    // Shows 1 or 0: with a reward at 20, a score of 20 lights the dot and 19 doesn't.
    app.reddot.setValue(RedDotConfig.ChestScoreBtn(), Number(box_score >= reward.score))
  }
}
