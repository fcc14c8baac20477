import { app } from '@/core/app'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CS_GUILD_LOG } from './messages'

type Day = [day: string, lines: string[]]

/** Above and below the lines. */
const EDGE = { top: 76, bottom: 30 }

/** What happened on one day, on a paper as long as it takes. */
export class LogDay extends ListItem<Day> {
  override adaptiveSize = true
  paper!: Sprite
  day!: Label
  lines!: Label

  show([day, lines]: Day) {
    this.day.text = day
    this.lines.text = lines.join('\n')
    const height = this.lines.node.height + EDGE.top + EDGE.bottom
    this.node.height = this.paper.node.height = height
    this.day.node.y = height / 2 - 44
    this.lines.node.y = height / 2 - EDGE.top
  }
}

/** The guild's history, pinned to a board. */
export class GuildLogView extends UIView {
  days!: List

  override onOpen() {
    this.days.numItems = 0
    app.net.ask(new CS_GUILD_LOG(), () => {
      if (this.isRunning) this.days.fill(LogDay, [...(app.datamodel.Get('Guild').GetLogs() ?? [])])
    })
  }
}
