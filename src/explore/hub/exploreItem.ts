import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Id, SC_Base } from '@/net/messages'
import { Jump } from '@/ui/jump'
import type { Countdown } from '@/ui/widgets/countdown'

/** One mode: its place in the land, and the road sign that tells how the player stands there. */
export class ExploreItem extends View {
  Icon!: LoadSpriteAtlas
  sign!: Sprite
  modeName!: LocalizationLable
  /** What the sign tells, or what opens the mode. */
  lines!: Node
  locked!: LocalizationLable
  /** How far he is, or when something ends. */
  step!: LocalizationCurrency
  seasonCD!: Countdown
  rankNum!: LocalizationLable
  score!: LocalizationCurrency
  reddot!: Node
  glow!: Node
  row!: TableRecord<'duplication_root_cfg'>

  get jumpId() {
    return this.row.jumpId
  }

  show(row: TableRecord<'duplication_root_cfg'>) {
    this.row = row
    const missing = Jump.missing(row.jumpId)
    const isOpen = !missing
    this.lines.active = isOpen
    this.locked.node.active = !isOpen
    if (missing) this.locked.SetLangId(...missing)
    this.Icon.Url = row.icon
    this.Icon.getComponent(Sprite)!.gray = !isOpen
    this.sign.gray = !isOpen
    this.modeName.Setl10Text(tables.jumpto_ui.get(row.jumpId)!.name)
    this.call('')
  }

  /** Shines while something waits under a path of the badge tree. */
  call(path: string) {
    const isCalling = !!path && app.reddot.getAllValue(path) > 0
    this.reddot.active = isCalling
    this.glow.active = isCalling
  }

  showRank(place?: number) {
    if (place && place > 0) this.rankNum.SetLangId('public.RankNum', place)
    else this.rankNum.SetLangId('public.NotInRank')
  }

  /** Counts down to the end of a season; 0 while none runs. */
  showSeason(end: number) {
    const pattern = `^3${app.localization.get_text('Public.DayHour')}`
    this.countDown('Arena.CDTime', end, pattern, () => this.label.SetLangId('Arena.seaonCompleted'))
  }

  /** Counts down to the end of an opening; 0 while nothing is open. */
  showEnd(end: number, ended?: () => void) {
    this.countDown('ResourceGrab.倒计时', end, '{hh}:{mm}:{ss}', ended)
  }

  /** Asks for what the sign lacks, and shows what there is then. The answer may come after the screen closed. */
  ask(request: { mi: Id<SC_Base> }, then: () => void) {
    const answered = () => {
      if (this.node.activeInHierarchy) then()
    }
    app.net.ask(request, answered, answered)
  }

  private get label() {
    return this.seasonCD.getComponent(LocalizationLable)!
  }

  private countDown(langId: string, end: number, pattern: string, ended?: () => void) {
    this.seasonCD.stop()
    this.label.SetLangId(langId, '--:--:--')
    if (end <= 0) return
    this.seasonCD.pattern = pattern
    this.seasonCD.until(end, ended)
  }
}
