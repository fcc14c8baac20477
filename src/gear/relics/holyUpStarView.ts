/*
 * Leads through a star-up in two stages on one screen: a preview that compares the relic's row
 * with that of its next star, then the result with a short animation. `onOpen` keeps the relic in
 * `entry`, `starUp` sends the request, and its answer hands the old and the new row to
 * `celebrate`, which swaps the two panels.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { tween } from '@/engine/tween'
import { CS_HOLY_STAR_UP } from '@/gear/messages'
import { showFigure } from '@/ui/figures/showFigure'
import { bonusChanges, type ChangeLine } from '@/ui/growth/changeLine'
import { Cost } from '@/ui/growth/cost'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { EquipQualityColor } from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'
import { type HolyData, starPrices } from './holyData'
import type { RelicOnShow } from './relicOnShow'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.HolyUpStar]: [relic: HolyData]
  }
}

type Relic = TableRecord<'holy'>

/** Sven cheers for relics that nobody wears. */
const FAN = 3520219
/** Between two stars of the large rating. */
const STAR_STEP = 69
const STARS_Y = 570

/** What another star brings, and then the star itself. */
export class HolyUpStarView extends UIView {
  upStarPreview!: Node
  relic!: RelicOnShow
  previewAtts: ChangeLine[] = []
  StarUpCost: Cost[] = []
  upStarResult!: Node
  backgroud!: Sprite
  curStar!: Node
  newStar!: Node
  holyName!: LocalizationLable
  holyIcon!: LoadSpriteAtlas
  afterAtts: ChangeLine[] = []
  wearer!: LoadNode
  private entry!: HolyData

  override onOpen(entry: HolyData) {
    const { cfg } = entry
    // A `nextCid` of 0 means the last star is reached, so there is no next row to compare with.
    if (!cfg.nextCid) return this.Close()
    this.entry = entry
    const next = tables.holy.get(cfg.nextCid)!
    this.upStarPreview.active = true
    this.upStarResult.active = false
    this.relic.show(cfg)
    showEach(this.previewAtts, [['Holy.StarDesp', cfg.star, next.star], ...bonusChanges(cfg, next)])
    Cost.fill(this.StarUpCost, starPrices(entry).slice(0, 1))
  }

  starUp() {
    const { entry } = this
    const { cid, owner, cfg } = entry
    app.net.ask(new CS_HOLY_STAR_UP(owner?.id, cid), ({ holy }) => {
      // The answer can come after the screen was closed or opened for another relic, and must not
      // start the animation there. `cfg` is still the row from before the star-up. An answer
      // without `holy` falls back to the next row of the config.
      if (this.isRunning && entry === this.entry) this.celebrate(cfg, tables.holy.get(holy ?? cfg.nextCid)!)
    })
  }

  private celebrate(before: Relic, relic: Relic) {
    this.upStarPreview.active = false
    this.upStarResult.active = true
    // The colour is a text with a leading sign, while the sprite takes a number: '#d2ca86' would
    // become 0xd2ca86.
    this.backgroud.color = Number.parseInt(EquipQualityColor[relic.quality].slice(1), 16)
    this.holyName.SetLangId(relic.name)
    this.holyIcon.Url = relic.icon
    showEach(this.afterAtts, bonusChanges(before, relic))
    const { owner } = this.entry
    const fan = owner ? GetSkinConfig(owner) : GetSkinConfig(FAN)
    showFigure(this.wearer, fan!, ({ skeleton }) => skeleton.setAnimation('win', true))
    playSound('ui_upstar')

    // The row starts one star short, and the missing one is added when the falling star has
    // landed.
    SetStarText(this.curStar, relic.star - 1, true)
    const { newStar, holyIcon } = this
    // It falls into the next empty place.
    SetStarText(newStar, 1)
    newStar.active = true
    // Star 3 sits at the centre: star 1 lands at x -138, star 5 at x 138. The fall starts 400
    // above the row.
    newStar.setPosition((relic.star - 3) * STAR_STEP, STARS_Y + 400)
    tween(newStar)
      .to(0.3, { y: STARS_Y }, { easing: 'quadIn' })
      .call(() => {
        // The falling star vanishes in the same step in which the row shows its full count, so the
        // star is not seen twice.
        newStar.active = false
        SetStarText(this.curStar, relic.star, true)
      })
      .start()
    // The delay equals the time of the fall, so the icon jumps as the star lands. The two moves
    // cancel out and leave the icon where it was.
    tween(holyIcon.node)
      .delay(0.3)
      .by(0.13, { y: 50 }, { easing: 'quadOut' })
      .by(0.17, { y: -50 }, { easing: 'bounceOut' })
      .start()
  }
}
