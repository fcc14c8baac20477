import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { kit } from '@/ui/kit/style'
import { GainTips } from '@/ui/kit/tips'
import type { LevelButton as LevelButtonView } from './levelButton'

interface LevelButtonProps extends NodeProps {
  /** Whose growth it is about. */
  of: new () => LevelButtonView
  /** Gets the level before. */
  onLevelUp?: HandlerName
  /** Where the gains rise. Without it right above the button, so that its price stays free. */
  gains?: { x?: number; y: number; scale?: number; rise?: number }
}

/** For pages whose figure stands above the button, with free space beside it. */
export const BESIDE_FIGURE = { x: 200, y: 700 }

/** The button that makes somebody stronger. `bind` gives its view. */
export const LevelButton = ({
  of: View,
  onLevelUp,
  gains,
  w = 400,
  h = 112,
  use,
  ...props
}: LevelButtonProps) => (
  <View
    name="lvUpBtn"
    w={w}
    h={h}
    onLevelUp={onLevelUp}
    {...props}
    use={[<Sprite image={kit('btn-green')} sizeMode="fill" />, <Button onClick="press" />, use]}
  >
    <LangTitle bind="labelLvUp" y={h * 0.2} w={w - 40} h={h * 0.4} size={h * 0.33} />
    <Icon bind="imgCurrency" x={-w * 0.12} y={-h * 0.19} w={h * 0.4} h={h * 0.4} />
    <Amount
      bind="labelMoney"
      align="left"
      x={-w * 0.045}
      y={-h * 0.19}
      w={w * 0.4}
      h={h * 0.34}
      size={h * 0.27}
    />
    <LangTitle
      name="maxLv"
      bindNode="maxLv"
      langId="pView.MaxLv"
      y={4}
      w={w - 40}
      h={h * 0.5}
      size={h * 0.34}
    />
    <GainTips bind="AttributeTips" {...(gains ?? { y: h / 2 + 76 })} />
  </View>
)
