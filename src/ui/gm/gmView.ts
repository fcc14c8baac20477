/*
 * Lists the developer commands and runs the chosen one with parameters that can be edited first.
 * Selecting a row stores its index and fills both boxes; the execute button reads that index and
 * the boxes as they stand then. A few commands are handled by the client itself, the others go to
 * the server.
 */
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { EditBox } from '@/engine/widgets/editBox'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { CS_RECRUIT, RecruitType } from '@/shop/recruit/messages'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { GmCommand } from './gmDataModel'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.GM]: []
  }
}

export class GmRow extends ListItem {
  commandName!: LocalizationLable

  show({ commandName }: GmCommand) {
    this.commandName.SetLangId(commandName)
  }
}

/** What the console does without the server's developer commands. */
const own: Record<string, () => void> = {
  // The keys are matched against a command's `comment`, not its visible name: 招募十次 has the comment
  // `recruitTen` and so recruits ten times.
  PrintReddot: () => app.reddot.PrintAllNode(),
  recruitOnce: () => recruit(1),
  recruitTen: () => recruit(10),
}

/** The developers' console. */
export class GmView extends UIView {
  commandList!: List
  desp1!: LocalizationLable
  desp2!: LocalizationLable
  edit1!: EditBox
  edit2!: EditBox
  private gmDataModel = app.datamodel.Get('gm')
  /**
   * Index into `gmConfig`, so the rows must keep the order of that array.
   */
  private listSelectIdx = 0

  override onOpen() {
    this.commandList.fill(GmRow, this.gmDataModel.gmConfig)
    this.commandList.selectedId = 0
  }

  onGmItemSelect(_: Node | null, index: number) {
    this.listSelectIdx = index
    const { desc1, desc2, para1, para2 } = this.gmDataModel.gmConfig[index]
    this.desp1.SetLangId(desc1)
    this.desp2.SetLangId(desc2)
    // Overwrites whatever was typed for the row before; the config itself keeps its defaults.
    this.edit1.string = para1
    this.edit2.string = para2
  }

  onBtnExcuteGmClicked() {
    const { comment } = this.gmDataModel.gmConfig[this.listSelectIdx]
    // Commands of the client ignore both boxes.
    if (own[comment]) return own[comment]()
    // Three strings go out in every case, an unused parameter as an empty one.
    const command = new CS_GM_COMMAND([comment, this.edit1.string, this.edit2.string])
    logger.error('send GM msg: ', command)
    app.net.ask(command)
  }
}

function recruit(times: number) {
  app.net.ask(new CS_RECRUIT(RecruitType.RT_PARTNER, times), ({ drop }) => showRewards(drop))
}
