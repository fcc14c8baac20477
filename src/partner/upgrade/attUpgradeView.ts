import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { DroneStage } from '@/player/drone/droneStage'
import { CS_DRONE_BREAKUP, MsgId_DroneBreakUp, type SC_DRONE_BREAKUP } from '@/player/drone/messages'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { type Change, droneChanges, droneLimit } from './changes'
import { type AttUpgradeData, UpgradeType } from './upgradeType'

/** Shows what a breakthrough brings, starts it and cheers for it. */
export class AttUpgradeView extends UIView {
  /** Lines with the children "name", "before" and "after". */
  lines: Node[] = []
  /** Only a breakthrough that is done shows who did it. */
  character!: Node
  stage!: DroneStage
  breakBtn!: Node
  breakIcon!: LoadSpriteAtlas
  breakNum!: LocalizationCurrency
  confirm!: Node

  override onOpen({ upType, section }: AttUpgradeData) {
    const isDone = upType === UpgradeType.UT_DRONE_BREAKUP_RESULT
    this.character.active = isDone
    this.confirm.active = isDone
    this.breakBtn.active = !isDone
    if (isDone) this.celebrate(section)
    else this.preview(section + 1)
  }

  onBreak() {
    this.Close()
    app.net.send(MsgId_DroneBreakUp, new CS_DRONE_BREAKUP(), {
      callback: (_: 0, { code, section }: SC_DRONE_BREAKUP) => {
        const result = { upType: UpgradeType.UT_DRONE_BREAKUP_RESULT, section }
        if (code === 0) app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, result)
      },
    })
  }

  private preview(section: number) {
    const [, item, count] = tables.player_level_break.get(section)!.upgradeCosts
    this.breakIcon.Url = ConfigUtil.get_icon(item)
    this.breakNum.SetGoodNumber(count)
    const level = app.datamodel.Get('Drone').GetDroneLv()
    const [stage, ...bonuses] = droneChanges(section)
    this.show([stage, ['att.LvLimit', level, droneLimit(section)], ...bonuses])
  }

  private celebrate(section: number) {
    const look = tables.avatar_stencil.get(app.datamodel.Get('Drone').GetDrone().ava)!
    this.stage.show(tables.model_stencil.get(look.model)!.model)
    this.stage.cheer()
    app.audio.Play('effect', 'audio/ui_upstar')
    this.show(droneChanges(section))
  }

  private show(changes: Change[]) {
    this.lines.forEach((line, i) => {
      line.active = i < changes.length
      if (!line.active) return
      const [name, before, after] = changes[i]
      const label = (child: string) => line.getChildByPathComponent(child, LocalizationLable)!
      label('name').SetLangId(name)
      label('before').SetParams(before)
      label('after').SetParams(after)
    })
  }
}
