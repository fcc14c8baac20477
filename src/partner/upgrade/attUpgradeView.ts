/*
 * Runs one box in two roles: a question before a breakthrough, with its price and a preview, and a
 * celebration after a breakthrough or a new star. The upType in the data picks the role when the
 * box opens, and the shape of the data picks drone or partner. Confirming a question asks the
 * server, closes the box and opens it again with a result built from the answer. The nodes are
 * shared by all cases, so each opening has to switch on or off whatever an earlier one left.
 */
import { ConfigUtil } from '@/config/config'
import type { L10n } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { CS_DRONE_BREAKUP } from '@/player/drone/messages'
import type { DroneStage } from '@/ui/figures/droneStage'
import type { PartnerStage } from '@/ui/figures/partnerStage'
import type { ChangeLine } from '@/ui/growth/changeLine'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { partnerTint } from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'
import { dueBreak, GetSectionEnableSkill } from '../growthRules'
import { CS_BREAK_LEVEL } from '../messages'
import type { PartnerData } from '../partnerData'
import { attributeChanges, breakPreview, droneChanges, droneLimit } from './changes'
import { type AttUpgradeData, UpgradeType } from './upgradeType'

const { UT_STARUP_RESULT, UT_BREAKTHOUGH, UT_BREAKTHOUGH_RESULT } = UpgradeType
const { UT_DRONE_BREAKUP, UT_DRONE_BREAKUP_RESULT } = UpgradeType

/** Shows what a breakthrough brings, starts it and cheers for it, or for a new star. */
export class AttUpgradeView extends UIView {
  boxTitle!: LocalizationLable
  /** Lines with the children "name", "before" and "after". */
  lines: ChangeLine[] = []
  skillLine!: Node
  skillName!: LocalizationLable
  /** Only a success shows who did it. */
  character!: Node
  glow!: Sprite
  drone!: DroneStage
  role!: PartnerStage
  characterName!: LocalizationLable
  /** Ratings before and after. */
  stars!: Node
  starsBefore!: LocalizationLable
  starsAfter!: LocalizationLable
  breakBtn!: Node
  breakIcon!: LoadSpriteAtlas
  breakNum!: LocalizationCurrency
  confirm!: Node
  private data!: AttUpgradeData

  override onOpen(data: AttUpgradeData) {
    this.data = data
    // These two types are questions. The other three are results, which show the figure and the
    // confirm button instead of the price button.
    const asks = data.upType === UT_BREAKTHOUGH || data.upType === UT_DRONE_BREAKUP
    this.character.active = !asks
    this.confirm.active = !asks
    this.breakBtn.active = asks
    this.stars.active = data.upType === UT_STARUP_RESULT
    this.boxTitle.SetLangId(data.upType === UT_STARUP_RESULT ? 'att.StarUp' : 'att.breakThough')
    // Hides the skill line first, since the drone and a new star never set it and would otherwise
    // show the skill of an earlier opening.
    this.showSkill(0)
    // Only the drone's variants of AttUpgradeData carry a section. A partner's section is read
    // from his record instead.
    if ('section' in data) this.showDrone(data.section, asks)
    else this.showPartner(app.datamodel.Get('Partner').GetPartnerByID(data.partnerID)!, data)
    if (!asks) playSound('ui_upstar')
  }

  /** The question stays until the answer is there: asked again, it would keep the result away. */
  onBreak() {
    const { data } = this
    // The answer may come when the player has already left the box, so it is closed only while it
    // still runs.
    const leave = () => {
      if (this.isRunning) this.Close()
    }
    const show = (result: AttUpgradeData) => {
      leave()
      app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, result)
    }
    // The att of the answer serves as the values before. Those after are read from the partner's
    // record when the result opens, so the record must be up to date by then.
    if (data.upType === UT_BREAKTHOUGH) {
      app.net.ask(
        new CS_BREAK_LEVEL(data.partnerID),
        ({ id, att }) => show({ upType: UT_BREAKTHOUGH_RESULT, partnerID: id, prevAtts: att }),
        leave,
      )
    } else {
      app.net.ask(
        new CS_DRONE_BREAKUP(),
        ({ section }) => show({ upType: UT_DRONE_BREAKUP_RESULT, section }),
        leave,
      )
    }
  }

  /**
   * For a question, section counts the breakthroughs done, and the preview looks one ahead. For a
   * result it already includes the new one. So 2 in the question and 3 in the result both show the
   * step from 2 to 3.
   */
  private showDrone(section: number, asks: boolean) {
    if (asks) {
      const level = app.datamodel.Get('Drone').GetDroneLv()
      // The stage line is split off so that the level limit can stand between it and the bonuses.
      const [stage, ...bonuses] = droneChanges(section + 1)
      this.showCost(tables.player_level_break.get(section + 1)!)
      showEach(this.lines, [stage, ['att.LvLimit', level, droneLimit(section + 1)], ...bonuses])
    } else {
      const { name, quality, model } = tables.avatar_stencil.get(app.datamodel.Get('Drone').GetDrone().ava)!
      this.introduce(this.drone, name, quality)
      this.drone.show(tables.model_stencil.get(model)!.model)
      this.drone.cheer()
      showEach(this.lines, droneChanges(section))
    }
  }

  private showPartner(partner: PartnerData, data: AttUpgradeData) {
    const { cid, section, att } = partner
    // Only results carry prevAtts, so a partner's question falls to the last branch.
    if ('prevAtts' in data) {
      this.introduce(this.role, tables.pet.get(cid)!.name, partner.quality)
      this.role.show(GetSkinConfig(partner)!)
      this.role.cheer()
      const changes = attributeChanges(data.prevAtts, att)
      if (data.upType === UT_STARUP_RESULT) {
        this.showStars(partner.star)
        showEach(this.lines, changes)
      } else {
        // The record already holds the new section here, hence section itself and the line from
        // section - 1. The question below looks at section + 1.
        this.showSkill(GetSectionEnableSkill(partner, section))
        showEach(this.lines, [['att.Section', section - 1, section], ...changes])
      }
    } else {
      this.showSkill(GetSectionEnableSkill(partner, section + 1))
      // The question may only be opened for a partner who is due for a breakthrough, since
      // showCost takes the row apart without a check.
      this.showCost(dueBreak(partner)!)
      showEach(this.lines, breakPreview(partner))
    }
  }

  /**
   * Drone and partner share the name and the glow. Whichever isn't introduced is hidden, as it may
   * still be visible from an earlier result.
   */
  private introduce(who: DroneStage | PartnerStage, name: L10n | null, quality: number) {
    for (const stage of [this.drone, this.role]) stage.node.active = stage === who
    this.characterName.Setl10Text(name)
    this.glow.color = partnerTint(quality)
  }

  /**
   * Takes the new rating and derives the old one as one less. For a first star the old one is 0,
   * and its number is hidden.
   */
  private showStars(stars: number) {
    SetStarText(this.stars.getChildByName('before'), stars - 1, true)
    SetStarText(this.stars.getChildByName('after'), stars, true)
    // The marks begin anew after five.
    this.starsBefore.node.active = stars > 1
    this.starsBefore.SetParams(stars - 1)
    this.starsAfter.SetParams(stars)
  }

  /**
   * 0 stands for no skill and hides the line. Any other id must have a row in the skill table.
   */
  private showSkill(skill: number) {
    this.skillLine.active = skill !== 0
    if (skill) this.skillName.Setl10Text(tables.skill_stencil.get(skill)!.name)
  }

  /**
   * Reads the second entry of upgradeCosts as the item and the third as the amount. Drone and
   * partner rows both fit, as only this field is needed.
   */
  private showCost({ upgradeCosts: [, item, count] }: { upgradeCosts: number[] }) {
    this.breakIcon.Url = ConfigUtil.get_icon(item)
    this.breakNum.SetGoodNumber(count)
  }
}
