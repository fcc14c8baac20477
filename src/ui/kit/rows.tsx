import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { ItemSelectedMode, ListItem } from '@/ui/widgets/listItem'
import { kit } from './style'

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
      onClick ? <Button onClick={onClick} pressScale={0.98} /> : null,
    ]}
  />
)
