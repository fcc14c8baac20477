import { ConfigUtil } from '@/config/config'
import type { L10n } from '@/config/schema'
import type { Drop } from '@/net/messages'
import { BagDataType, type BagRecord, type GoodsData } from '@/player/bag/goods'

/** What the rows of all item tables have in common; the other fields depend on the table. */
export interface ItemConfig {
  id: number
  name: L10n | null
  quality: number
  icon?: string
  /** What to do with it; 2 is a fragment of a partner. */
  type?: number
  /** Model of a thing without an icon. */
  model?: number | string
  initSkin?: number
  intro?: L10n | null
  value?: number
  star?: number
}

/** Some goods with the row that describes them, from any item table. */
export interface GoodsRecord<D extends BagRecord = GoodsData> {
  config: ItemConfig
  data: D
}

export const itemConfig = (cid: number) => ConfigUtil.get_by_id_data(cid) as ItemConfig | undefined

/** The goods of a reward entry. */
export function goodsRecord({ key, val, typ }: Drop): GoodsRecord | null {
  const config = itemConfig(key)
  return config ? { config, data: { cid: key, num: val, typ } } : null
}

const FRAGMENT = 2

export const isFragment = ({ type }: ItemConfig, kind: number) =>
  kind === BagDataType.BT_GOODS && type === FRAGMENT
