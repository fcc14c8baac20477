import type { GoodsData } from '@/player/bag/goods'

/** What a confirmation costs: free, or some of an item. */
export class CostData {
  constructor(
    public isFree: boolean,
    public costItemCid?: number,
    public costNum?: number,
  ) {}
}

/** What the reward message box asks. Texts are given by their ids. */
export interface RewardMsgBoxData {
  title?: string
  titleArgs?: unknown[]
  content?: string
  contentArgs?: unknown[]
  /** A drop, or the goods themselves. */
  reward: number | GoodsData[]
  /** Needed with a cost. */
  confirmButtonName?: string
  conformCallBack?: () => void
  cost?: CostData
}

/** An item of which the player hasn't enough. */
export interface NotEnoughInfo {
  name: string
  cid: number
  /** All that is asked for, not only what is missing. */
  needNum: number
}
