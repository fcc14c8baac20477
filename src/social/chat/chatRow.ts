import { app } from '@/core/app'
import { formatDate } from '@/core/dates'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { GetHeadIcon } from '@/ui/utils/heads'
import { ListItem } from '@/ui/widgets/listItem'
import type { ChatData } from './chatDataModel'

const MAX_LINE_PIXEL_WIDTH = 400
/** Room for a name and the time above the words. */
const NARROWEST = 356
/** Around the words: at their sides, and above them where the name stands. */
const EDGE = { side: 31, top: 42, bottom: 20 }
/** Cans need room even beside one line. */
const LOWEST = 136
/** How the eight kinds of cans are told apart. */
const CANS = 4

/** Somebody in a can, and what comes out of it. */
export class ChatRow extends ListItem<ChatData> {
  override adaptiveSize = true
  Self!: Node
  Others!: Node
  /** Of both layouts, the own one first. */
  bubbles: Node[] = []
  heads: LoadSpriteAtlas[] = []
  names: Label[] = []
  times: Label[] = []
  words: Label[] = []
  cans: Node[] = []

  show({ pid, sid, name, head_pic, t, cont }: ChatData) {
    const isOwn = pid === app.datamodel.Get('Player').playerData.pid
    const i = isOwn ? 0 : 1
    this.Self.active = isOwn
    this.Others.active = !isOwn
    this.heads[i].Url = GetHeadIcon(head_pic)
    this.names[i].text = `S${sid}-${name}`
    this.times[i].text = formatDate(new Date(t), app.localization.get_text('Public.ChatDate'))
    this.write(i, cont)
    this.cans.forEach((can, kind) => {
      can.active = kind === pid % CANS
    })
  }

  /** The bubble is as large as its words. */
  private write(i: number, text: string) {
    const words = this.words[i]
    words.overflow = 'grow'
    words.text = text
    if (words.node.width > MAX_LINE_PIXEL_WIDTH) {
      words.node.width = MAX_LINE_PIXEL_WIDTH
      words.overflow = 'wrap'
    }
    const w = Math.max(NARROWEST, words.node.width + 2 * EDGE.side)
    const h = words.node.height + EDGE.top + EDGE.bottom
    const bubble = this.bubbles[i]
    const side = i === 0 ? 1 : -1
    bubble.setContentSize(w, h)
    bubble.x = side * (232 - w / 2)
    const [left, right] = [-w / 2 + (i === 0 ? 20 : 40), w / 2 - (i === 0 ? 40 : 20)]
    words.node.setPosition(left, h / 2 - EDGE.top)
    this.names[i].node.setPosition(left, h / 2 - 24)
    this.times[i].node.setPosition(right, h / 2 - 24)
    this.node.height = Math.max(LOWEST, h + 22)
  }
}
