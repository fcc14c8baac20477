import { app, tables } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import type { GroupName } from '@/ui/groups'
import { UIID } from '@/ui/uiid'
import type { GoodsRecord } from './goodsRecord'

/** Where cards stand in front of other boxes, the lowest layer first. */
const CARDS: GroupName[] = ['FloatBox', 'MsgBox', 'RewardBox', 'NewPartnerBox', 'SkillBox']

/** Only what lies in front could be tapped: the card opens above it. */
function inFront(group: GroupName) {
  const top = CARDS.findLastIndex(name => app.ui.hasGroupOpen(name))
  if (top < 0 || top < CARDS.indexOf(group)) return group
  if (CARDS[top + 1]) return CARDS[top + 1]
  app.ui.Close(CARDS[top])
  return CARDS[top]
}

/**
 * Opens what tells about an item: some goods, or one entry of a drop. It stands in front of whoever asks for it, and
 * leaves him there.
 */
export function OpenItemInfoBox(target: GoodsRecord | number, group: GroupName = 'FloatBox', index = 0) {
  const drop = typeof target === 'number' ? tables.drop_c.get(target) : null
  const data = typeof target === 'number' ? null : target.data
  const kind = drop?.type[index] ?? data?.typ
  const cid = drop?.item[index] ?? data?.cid
  if (kind === undefined || cid === undefined) return
  const open = (screen: string, ...args: unknown[]) => app.ui.Open(inFront(group), screen, false, ...args)
  switch (kind) {
    case BagDataType.BT_HOLY:
      return open(UIID.HolyInfoBox, cid)
    case BagDataType.BT_PET:
      return open(UIID.HandBookPartnerView, tables.pet.get(cid))
    case BagDataType.BT_FIRMWARE:
      return open(UIID.FirmwareInfoView, cid, ...(data ? [data.id] : []))
    case BagDataType.BT_GEM:
      return open(UIID.GemInfo, cid)
    default:
      return open(UIID.ITEM_INFO_BOX, target, index)
  }
}
