import type { TableRecord } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import { logger } from '@/core/logger'
import { Component } from '@/engine/component'
import { Button } from '@/engine/widgets/button'
import { sdk } from '@/net/sdk'
import { CS_GET_SHARE_REWARD } from '@/player/task/messages'
import type { GroupName } from './groups'
import { UIView } from './uiView'
import { tip } from './utils/tip'

/** What may lie over the target of a jump, the lowest first. */
const BOXES: GroupName[] = ['Battery', 'Box', 'UserInfo', 'FloatBox', 'MsgBox']
const GOLD_SHOP = 5
const SAME_TAB = -1

type JumpRow = TableRecord<'jumpto_ui'>
type Limit = TableRecord<'system_open_limit'>

/** Takes the player to the screen of a feature, wherever it is mentioned. */
export class Jump {
  /** Could the player jump there now? */
  static HasJump(jumpId: number) {
    const limit = limitOf(jumpId)
    return !!limit && !lackFor(limit)
  }

  /** What he still has to do before, as a text and its parameters; null when there is nothing, or no such way. */
  static missing(jumpId: number) {
    const limit = limitOf(jumpId)
    return limit ? lackFor(limit) : null
  }

  /** `item` is what the player lacks, when that is the reason to go. */
  static JumpTo(jumpId: number, item?: { id: number }) {
    if (jumpId === Shortcut.SHARE) {
      sdk.Share()
      app.net.ask(new CS_GET_SHARE_REWARD())
      return
    }
    const jump = tables.jumpto_ui.find(jumpId)
    if (!jump) return logger.error('jumpto_ui can not find id: ', jumpId)
    const limit = tables.system_open_limit.find(jump.openlimit)
    if (!limit) return logger.error('system_open_limit can not find id: ', jump.openlimit)
    const lack = lackFor(limit)
    if (lack) return tip(...lack)

    const { gameEvent, ui } = app
    const { SideBar, NavgationBar, targetui, uigroup } = jump
    if (SideBar === 0) gameEvent.emit(GameEvent.CLOSE_SIDEBAR)
    if (NavgationBar !== SAME_TAB) gameEvent.emit(GameEvent.UPDATE_NAVIGATION_BAR, NavgationBar)
    // The target is seen, also when it was open already.
    for (const group of BOXES.slice(BOXES.indexOf(uigroup as GroupName) + 1)) ui.Close(group)
    if (!ui.IsOpen(uigroup as GroupName, targetui)) open(jump, item)
    gameEvent.emit(GameEvent.JUMP_EVENT, uigroup, targetui)
  }

  /** The same from a page that has done its work. Where the way is still locked, the player stays there. */
  static leave({ node }: Component, jumpId: number, item?: { id: number }) {
    if (Jump.HasJump(jumpId)) node.getComponentInParent(UIView)!.Close()
    Jump.JumpTo(jumpId, item)
  }
}

const limitOf = (jumpId: number) =>
  tables.system_open_limit.find(tables.jumpto_ui.find(jumpId)?.openlimit ?? 0)

/** What the player still has to do, as a text and its parameters; null when he may go. */
function lackFor({ openlimit: [droneLevel, stage], openday }: Limit): [langId: string, ...unknown[]] | null {
  if (app.datamodel.Get('Drone').GetDroneLv() < droneLevel) return ['Public.limitLv', droneLevel]
  if (app.datamodel.Get('MainLine').dup_cid >= stage && app.serverData.GetServerOpenDays() >= openday) {
    return null
  }
  const name = new LocalizationParams(tables.main_dup.find(stage - 1)?.name)
  return openday ? ['Public.limitDupAndDay', name, openday] : ['Public.limitDup', name]
}

function open({ id, uigroup, targetui, page }: JumpRow, item?: { id: number }) {
  let argument = page[0]
  if (id === Shortcut.BUY && item) {
    const goods = tables.shop_goods
      .getDataList()
      .find(({ itemCid, shopCid }) => itemCid === item.id && shopCid === GOLD_SHOP)
    if (!goods) return logger.error('金条直购配置错误！')
    argument = goods.id
  }
  app.ui.Open(uigroup as GroupName, targetui, true, argument)
}

/** A button that jumps. */
export class JumpButton extends Component {
  static requires = [Button]
  jumpId = 0

  override onEnable() {
    this.getComponent(Button)!.onClick.set(() => Jump.JumpTo(this.jumpId))
  }
}
