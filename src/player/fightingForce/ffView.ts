import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadNode } from '@/core/res/loadNode'
import type { Animation } from '@/engine/clips'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { Skeleton } from '@/engine/skeleton/skeleton'
import type { FFData } from '@/player/playerDataModel'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { PlayAnimation } from '@/ui/utils/animations'
import { rollNumber } from '@/ui/utils/rollNumber'

/** How long it stays after the last rise, in ms. */
const HOLD = 1000
/** Larger totals are shortened. */
const MOST_DIGITS = 100_000_000

/** How far it makes way for the drone, which grows where it would be. */
const BELOW_ATTIC = -82
/** In the guild's gym only the board with its name has room: so far up it is at least. */
const ON_BOARD = 156

/** Cheers whenever the squad's fighting force rises. It is open all the time and mostly hidden. */
export class FFView extends UIView {
  curFFLabel!: LocalizationCurrency
  offsetFFLabel!: Label
  /** Light behind the numbers, "open" and "close". */
  sk!: LoadNode
  animNode!: Animation
  place!: Node
  /** A rise that came while a chest opened: told at once, it would tell what is inside. */
  private later: FFData | null = null
  private isHeldBack = false
  private holdTimer = 0
  private closeTimer = 0

  /** Does it show a rise? */
  get isCheering() {
    return this.animNode.node.active
  }

  override onOpen() {
    this.animNode.node.active = false
    app.gameEvent.on(GameEvent.UPDATE_FF, this.OnFFUpdate, this)
    app.gameEvent.on(GameEvent.NAVIGATION_BAR_ENABLE, this.holdBack, this)
    this.sk.Url = 'effect/power'
  }

  OnFFUpdate({ curFF, offset }: FFData) {
    if (this.isHeldBack) {
      this.later = { curFF, offset: offset + (this.later?.offset ?? 0) }
      return
    }
    if (curFF > MOST_DIGITS) this.curFFLabel.SetCurrencyNum(curFF)
    else this.curFFLabel.SetLangId('empty', curFF)
    rollNumber(this.offsetFFLabel.node, 0, offset, gain => {
      this.offsetFFLabel.text = `+${gain}`
    })
    this.place.y = this.wayOut()
    const { animNode } = this
    const isLeaving = animNode.playing === 'animFFOver'
    if (!animNode.node.active || isLeaving) {
      animNode.node.active = true
      animNode.play('animFFStar')
    }
    if (!this.holdTimer) this.skeleton?.setAnimation('open')
    this.delTimer(this.holdTimer)
    this.delTimer(this.closeTimer)
    this.holdTimer = this.addTimer(HOLD, 0, () => this.fade())
  }

  /** How far it moves, so that it doesn't cover what makes the force rise. */
  private wayOut() {
    if (app.ui.IsOpen('Box', UIID.GuildTech)) return ON_BOARD + (screen.height - screen.designHeight) / 2
    const isInAttic = app.ui.IsOpen('UI', UIID.PARTNER) && !app.ui.hasGroupOpen('Box')
    return isInAttic ? BELOW_ATTIC : 0
  }

  /** The tabs rest as long as a chest opens. */
  private holdBack(isOver: boolean) {
    this.isHeldBack = !isOver
    const { later } = this
    if (!isOver || !later) return
    this.later = null
    this.OnFFUpdate(later)
  }

  private get skeleton() {
    return this.sk.attachNode?.getComponent(Skeleton)
  }

  private fade() {
    this.holdTimer = 0
    this.skeleton?.setAnimation('close')
    const length = this.skeleton?.duration('close') ?? 0
    this.closeTimer = this.addTimer(length * 1000, 0, () => {
      PlayAnimation(this.animNode, 'animFFOver', () => {
        // A rise in the last moment keeps it open.
        if (!this.holdTimer) this.animNode.node.active = false
      })
    })
  }
}
