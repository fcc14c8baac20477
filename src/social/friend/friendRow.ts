/*
 * Draws one person of the friends screen, the same way for friends, new faces and applicants; only
 * the action beside him depends on the tab. Name, level and power come from the entry, but the
 * state of the gift is read from the data model, so a row has to be shown again when gifts change.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { GetHeadIcon } from '@/ui/utils/heads'
import { GetServerTime } from '@/ui/utils/time'
import { ListItem } from '@/ui/widgets/listItem'
import { GIFT } from './friendDataModel'
import type { FriendItem } from './messages'

const laundry = (piece: string) => `res/ui/atlas/atlas-Alley:${piece}`
const SOCKS = { [GIFT.SEND]: 'sock-send', [GIFT.TAKE]: 'sock-full', [GIFT.DONE]: 'sock-done' }
const ONLINE = '#2f7d1c'
const AWAY = '#7d5b6c'

/** A neighbour's washing line: who it is hangs on the sheet, what to do about him beside it. */
export class FriendRow extends ListItem<FriendItem> {
  pane!: Sprite
  sill!: Sprite
  sheet!: Sprite
  face!: LoadSpriteAtlas
  friend!: Label
  level!: LocalizationLable
  power!: LocalizationCurrency
  seen!: LocalizationCurrency
  sock!: Sprite
  /** One for each tab: gift, add, accept or reject. */
  actions: Node[] = []

  /** The action is the place of the tab. */
  showOn(tab: number, item: FriendItem) {
    const { pid, name, head_pic, lv, ff, stat, t } = item
    const isOnline = stat === 1
    // The pictures follow from the pid, so a neighbour looks the same each time. Pid 7 online gets
    // pane-lit1, sill1 and sheet1, as 7 leaves 1 when divided by 2 and by 3.
    this.pane.image = laundry(`pane-${isOnline ? 'lit' : 'dark'}${pid % 2}`)
    this.sill.image = laundry(`sill${pid % 3}`)
    this.sheet.image = laundry(`sheet${pid % 3}`)
    this.face.Url = GetHeadIcon(head_pic)
    this.friend.text = name
    this.level.SetParams(lv)
    this.power.SetFF(ff)
    if (isOnline) this.seen.SetLangId('FriendView.online.Title')
    else this.seen.HowlongAgo(GetServerTime() - t, 'FriendView.LoginTime.Title')
    this.seen.lable!.fill = isOnline ? ONLINE : AWAY
    this.sock.image = laundry(SOCKS[app.datamodel.Get('Friend').get_friend_gift_stat(pid)])
    this.actions.forEach((action, i) => {
      // With no tab chosen the index is -1, and no action is visible.
      action.active = i === tab
    })
  }
}
