import { Component } from '@/engine/component'
import { tween } from '@/engine/tween'
import { GoodItem } from '@/ui/items/goodItem'
import { Badge } from '@/ui/kit/badges'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { INK, PLAIN_FRAME } from '@/ui/kit/style'

/** Eyes that shut for a moment now and then. */
class Blink extends Component {
  override start() {
    tween(this.node).delay(2.6).to(0.06, { scaleY: 0.08 }).to(0.09, { scaleY: 1 }).repeatForever().start()
  }
}

const POCKET = { w: 168, h: 174 }
const SIZE = 112
/** Middle of the item above that of the pocket. */
const UP = 28

/** A pocket with an item in it, or with nothing. The name stands on a woven tape, in ink whatever the grade. */
export const Pocket = () => (
  <GoodItem name="pocket" {...POCKET}>
    <Part name="glow" part="Rucksack:glow" w={POCKET.w + 12} h={POCKET.h + 12} active={false} />
    <Part name="cloth" part="Rucksack:pocket" {...POCKET} />
    {[0, 1, 2].map(kind => (
      <Part name={`shut${kind}`} part={`Rucksack:shut-${kind}`} {...POCKET} active={false} />
    ))}
    <Part name="eyes" part="Rucksack:eyes" y={-14} w={100} h={54} active={false} use={<Blink />} />
    <Icon name="quality" icon={PLAIN_FRAME} y={UP} w={SIZE} h={SIZE} />
    <Icon name="icon" y={UP + 1} w={SIZE * 0.76} h={SIZE * 0.76} />
    <Stars y={UP + 40} scale={0.54} active={false} />
    <LangTitle
      name="level"
      langId="Public.Lv"
      align="left"
      x={-44}
      y={UP + 36}
      w={76}
      h={26}
      size={20}
      active={false}
    />
    <Amount name="num" align="right" x={46} y={UP - 34} w={92} h={30} size={23} />
    <Part name="name" part="Rucksack:tape" y={-56} w={162} h={56}>
      <LangTitle name="title" y={1} w={152} size={20} lineHeight={22} edge={0} fill={INK} />
    </Part>
    <Piece piece="btn-green" name="synthesis" y={76} w={116} h={34} active={false}>
      <LangTitle langId="public.CanSynthesis" y={2} w={96} h={24} size={17} edge={3} />
    </Piece>
    <Badge x={POCKET.w / 2 - 16} y={POCKET.h / 2 - 14} />
  </GoodItem>
)
