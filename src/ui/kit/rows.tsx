import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { ItemSelectedMode, ListItem } from '@/ui/widgets/listItem'
import { LangText } from './labels'
import { kit, QUIET } from './style'

interface RowProps extends NodeProps {
  /** The row's own class, to whose fields its parts bind. */
  of?: new () => ListItem
  /** Gets the touch; `ListItem.of(touch)` is the row. */
  onClick?: HandlerName
  /** Its height follows what it holds. */
  adaptive?: boolean
  children?: Children
}

/** A paper row of a list. The chosen one turns yellow. */
export const Row = ({
  of: Item = ListItem,
  onClick,
  adaptive = false,
  w = 612,
  h = 104,
  ...props
}: RowProps) => (
  <Item
    name="Row"
    w={w}
    h={h}
    selectedMode={ItemSelectedMode.SWITCH}
    selectedSpriteFrame={kit('row-on')}
    adaptiveSize={adaptive}
    {...props}
    use={[
      <Sprite image={kit('row')} sizeMode="fill" />,
      ...(onClick ? [<Button onClick={onClick} pressScale={0.98} />] : []),
    ]}
  />
)

interface WordsProps extends NodeProps {
  /** Text ids, for words that never change. */
  title?: string
  text?: string
  bindTitle?: string
  bindText?: string
}

/** The two lines of a row: what it is, and a quiet word about it. Its x is where they begin. */
export const Words = ({ title, text, bindTitle, bindText, w = 300, ...props }: WordsProps) => (
  <node name="words" {...props}>
    <LangText name="title" langId={title} bind={bindTitle} align="left" y={16} w={w} h={32} size={24} />
    <LangText
      name="desp"
      langId={text}
      bind={bindText}
      align="left"
      y={-17}
      w={w}
      h={28}
      size={19}
      fill={QUIET}
    />
  </node>
)
