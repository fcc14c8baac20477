import { app } from '@/core/app'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { MsgId_Recheck } from '@/net/messages'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { LogLine } from './guildLog'
import { CS_GUILD_LOG, GUILD_LOG_TYPE, msgID_Log } from './messages'

const { GT_JOIN, GT_QUIT, GT_TRANSFER, GT_DEMOTION, GT_PROMOTION } = GUILD_LOG_TYPE

const STICKERS = {
  [GT_JOIN]: 'join',
  [GT_QUIT]: 'quit',
  [GT_TRANSFER]: 'lead',
  [GT_DEMOTION]: 'demote',
  [GT_PROMOTION]: 'promote',
}

/** A sticker in the corner of a member's photo, or instead of it once he has left. */
const CORNER = { x: -256, y: -18, scale: 1 }
const MIDDLE = { x: -284, y: 0, scale: 1.2 }

interface Entry extends LogLine {
  /** Of its day. */
  isFirst: boolean
  isLast: boolean
}

/** Heights on the leaf of a day: its top, a line, and where it was torn. */
export const LEAF = { top: 84, line: 74, end: 46 }

/** A line of the diary. The first of a day brings the leaf's top, the last one its end. */
export class DiaryLine extends ListItem<Entry> {
  override adaptiveSize = true
  top!: Node
  day!: Label
  line!: Node
  face!: LoadSpriteAtlas
  sticker!: Sprite
  words!: Label
  end!: Node

  show({ isFirst, isLast, day, text, type, pid }: Entry) {
    const height = LEAF.line + (isFirst ? LEAF.top : 0) + (isLast ? LEAF.end : 0)
    this.node.height = height
    this.top.active = isFirst
    this.end.active = isLast
    this.top.y = (height - LEAF.top) / 2
    this.line.y = height / 2 - (isFirst ? LEAF.top : 0) - LEAF.line / 2
    this.end.y = (LEAF.end - height) / 2
    this.day.text = day
    this.words.text = text
    const member = app.datamodel
      .Get('Guild')
      .GetMembers()
      ?.find(one => one.pid === pid)
    this.face.node.active = !!member
    if (member) this.face.Url = GetHeadIcon(member.head_pic)
    Object.assign(this.sticker.node, member ? CORNER : MIDDLE)
    this.sticker.image = `res/ui/atlas/atlas-GuildDiary:${STICKERS[type]}`
  }
}

/** The guild's diary, day by day. */
export class GuildLogView extends UIView {
  lines!: List

  override onOpen() {
    this.lines.numItems = 0
    app.net.hear(msgID_Log, () => this.draw(app.datamodel.Get('Guild').logLines), this)
    app.net.hear(MsgId_Recheck, this.ask, this)
    this.ask()
  }

  private ask() {
    app.net.ask(new CS_GUILD_LOG())
  }

  private draw(log: LogLine[]) {
    const entries = log.map((line, i) => ({
      ...line,
      isFirst: line.day !== log[i - 1]?.day,
      isLast: line.day !== log[i + 1]?.day,
    }))
    this.lines.fill(DiaryLine, entries)
  }
}
