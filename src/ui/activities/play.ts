import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Shape } from '@/engine/pictures/shape'
import type { Dweller } from '@/ui/figures/dweller'
import { RedDotConfig } from '@/ui/redDotConfig'
import type { GroupClock } from './groupClock'

/** What a travelling theatre plays for an event, with the event's tab. */
export interface PlayShow {
  /** The activity group. */
  group: number
  title: string
  /** Of its tab. */
  icon: string
  /** Who presents it. */
  who: string
  /** Of somebody too tall for the stage. */
  size?: number
  /** What stands behind him. */
  props: [large: string, left: string, right: string]
  sky: number
}

export const playBadge = ({ group }: PlayShow) => app.reddot.getAllValue(RedDotConfig.ActivityGroup(group))

/** The stage on which somebody presents an event. */
export class Play extends View {
  sky!: Shape
  presenter!: Dweller
  props: LoadSpriteAtlas[] = []
  title!: LocalizationLable
  clock!: GroupClock
  rounds!: LocalizationLable

  show(play: PlayShow) {
    const { group, title, who, size = 1, props, sky } = play
    this.sky.color = sky
    this.presenter.who = who
    this.presenter.node.scale = size
    this.props.forEach((prop, i) => {
      prop.Url = `atlas-Icons:${props[i]}`
    })
    this.title.SetLangId(title)
    this.clock.group = group
    this.showRound(play)
  }

  /** Some events begin anew once all is claimed. */
  showRound({ group }: PlayShow) {
    const [round, count] = app.datamodel.Get('Activity').getActivityRound(group)
    this.rounds.node.parent!.active = count > 0
    this.rounds.SetParams(round + 1, count)
  }
}
