import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { Tween, tween } from '@/engine/tween'
import type { Dweller } from '@/ui/figures/dweller'
import { RedDotConfig } from '@/ui/redDotConfig'
import { whenSeen } from '@/ui/sight/whenSeen'
import type { GroupClock } from './groupClock'

/** How an event comes by in the parade, with its tab. */
export interface FloatShow {
  /** The activity group. */
  group: number
  title: string
  /** Of its tab. */
  icon: string
  color: number
  /** Who rides on it. */
  who: string
  /** Of somebody too tall for it. */
  size?: number
  /** Icons: a large thing and two small ones, or six that make a pile. */
  load: string[]
  /** Icon of something round. */
  wheels: string
  /** Each day brings something: who took it has done enough until tomorrow. */
  isDaily?: boolean
}

export const floatBadge = ({ group }: FloatShow) => app.reddot.getAllValue(RedDotConfig.ActivityGroup(group))

type Spot = [x: number, y: number, size: number, angle?: number]
/** On the bed of the truck. */
const LARGE: Spot[] = [
  [120, 104, 204],
  [-14, 196, 84, 14],
  [232, 170, 84, -12],
]
const PILE: Spot[] = [
  [26, 50, 104],
  [122, 50, 104],
  [218, 50, 104],
  [74, 128, 104],
  [170, 128, 104],
  [122, 206, 104],
]

/** Out of sight, to either side. */
const AWAY = 740
/** Degrees that a wheel turns on its way, for each unit. */
const TURN = 180 / (Math.PI * 48)

/** The part of the street where the chosen float stops. */
export class ParadeFloat extends View {
  truck!: Node
  painted: Sprite[] = []
  rider!: Dweller
  load: LoadSpriteAtlas[] = []
  wheels: LoadSpriteAtlas[] = []
  title!: LocalizationLable
  clock!: GroupClock
  rounds!: LocalizationLable
  audience!: Node
  /** What the parade leaves behind. */
  leftovers!: Node
  farewell!: LocalizationLable
  private float?: FloatShow
  private over = false

  override onDisable() {
    Tween.stopAll(this.truck)
    this.float = undefined
  }

  /** The last one makes room. When all is done, nothing comes by any more. */
  show(float: FloatShow, isOver: boolean) {
    const isThere = !!this.float && !this.over
    this.float = float
    this.over = isOver
    this.clock.group = float.group
    this.showRound()
    const next = () => (isOver ? this.clear() : this.arrive())
    if (isThere) this.drive(AWAY, next)
    else next()
  }

  refresh(isOver: boolean) {
    if (!this.float) return
    this.showRound()
    if (isOver !== this.over) this.show(this.float, isOver)
  }

  /** Until the player has put the rewards away and looks up again. */
  cheer() {
    this.rider.play('win', 5)
  }

  /** Some events begin anew once all is claimed. */
  private showRound() {
    const [round, count] = app.datamodel.Get('Activity').getActivityRound(this.float!.group)
    this.rounds.node.parent!.active = count > 0
    this.rounds.SetParams(round + 1, count)
  }

  private fill(isOver: boolean) {
    this.leftovers.active = isOver
    this.audience.active = !isOver
    this.truck.active = !isOver
  }

  private clear() {
    this.fill(true)
    const { isDaily, group } = this.float!
    const hasMore = isDaily && app.datamodel.Get('Activity').goesOnTomorrow(group)
    this.farewell.SetLangId(hasMore ? 'Activity.tomorrow' : 'Activity.nextTime')
  }

  private arrive() {
    const { title, color, who, size = 1, load, wheels } = this.float!
    this.fill(false)
    this.title.SetLangId(title)
    for (const part of this.painted) part.color = color
    this.rider.who = who
    this.rider.node.scale = size
    const spots = load.length > LARGE.length ? PILE : LARGE
    this.load.forEach(({ node }, i) => {
      node.active = i < spots.length
      if (!node.active) return
      const [x, y, edge, angle = 0] = spots[i]
      this.load[i].Url = `atlas-Icons:${load[i]}`
      node.setContentSize(edge, edge)
      node.setPosition(x, y)
      node.angle = angle
    })
    for (const wheel of this.wheels) wheel.Url = `atlas-Icons:${wheels}`
    this.truck.x = -AWAY
    whenSeen(this, () => this.drive(0))
  }

  private drive(x: number, then?: () => void) {
    const { truck } = this
    Tween.stopAll(truck)
    const leaves = x !== 0
    tween(truck)
      .to(
        leaves ? 0.18 : 0.45,
        { x },
        {
          easing: leaves ? 'quadIn' : 'backOut',
          onUpdate: () => {
            for (const { node } of this.wheels) node.angle = -truck.x * TURN
          },
        },
      )
      .call(() => then?.())
      .unTimeScale()
      .start()
  }
}
