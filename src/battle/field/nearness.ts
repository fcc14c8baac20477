import { clamp } from '@/engine/math'
import { screen } from '@/engine/screen'
import { Fitted } from '@/ui/widgets/fitted'

/** Height over the lower edge that stays where it is while all else grows: the near side of the road. */
export const FIXED_HEIGHT = 262
const MOST = 1.3
/** Half of what a fighter takes up, with hat and weapon. */
const FIGHTER = 64

/** How much larger a tall screen shows the fight. */
export const nearness = () => clamp(screen.height / screen.designHeight, 1, MOST)

/** Shows what it holds nearer on a tall screen. Its node lies in the middle of the design's height. */
export class Nearer extends Fitted {
  protected align() {
    const { node } = this
    node.scale = nearness()
    node.y = (screen.designHeight / 2 - FIXED_HEIGHT) * (node.scale - 1)
  }
}

/** A place of the field that moves inwards, so that the larger fighter on it is still seen whole. */
export class InSight extends Fitted {
  /** How much larger the whole field is shown, on any phone. */
  nearer = 1
  private designX?: number

  protected align() {
    this.designX ??= this.node.x
    const size = nearness() * this.nearer
    const half = screen.designWidth / 2
    this.node.x = (this.designX * (half / size - FIGHTER)) / (half - FIGHTER)
  }
}
