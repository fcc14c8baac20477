import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'
import { CS_BAG_SELECT_ITEM, MsgId_SelectItem, type SC_BAG_SELECT_ITEM } from './messages'

/** Opens boxes of choice and shows what came of them; `idx` is the place of the chosen thing in the box. */
export function takeFromBox(cid: number, idx: number, count: number) {
  app.net.send(MsgId_SelectItem, new CS_BAG_SELECT_ITEM(cid, idx, count), {
    callback: (_: 0, reply: SC_BAG_SELECT_ITEM) => {
      if (app.net.checkMSG(reply) && reply.drop) app.ui.Open('RewardBox', UIID.REWARD_BOX, false, reply.drop)
    },
  })
}
