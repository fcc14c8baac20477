import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Toggle } from '@/engine/widgets/toggle'
import { GoodItem } from '@/ui/items/goodItem'
import { HeadIcon } from '@/ui/items/headIcon'
import { ItemAssetBarComp } from '@/ui/items/itemAssetBar'
import { WordsFit } from '@/ui/widgets/wordsFit'
import { Badge } from './badges'
import { PieceButton } from './buttons'
import { Icon } from './icons'
import { Amount, LangTitle } from './labels'
import { List } from './lists'
import { Piece } from './pictures'
import { Stars } from './stars'
import { kit, PLAIN_FRAME, PLATE } from './style'
import { Title } from './text'

const CELL = 96
/** Room for the two lines of a name below a cell, which are larger on large ones. */
const nameRoom = (size: number) => 44 * nameScale(size)
const nameScale = (size: number) => Math.max(1, size / CELL)
/** Letters stay readable on the smallest cell. */
const letters = (size: number) => Math.max(17, size)

interface CellProps extends NodeProps {
  /** Side of the square. */
  size?: number
  /** With a name below it, which makes it taller. */
  named?: boolean
  /** What lies behind it. */
  children?: Children
}

/** Hangs from the cell, which lies over its upper edge. */
const NamePlate = ({ size, bind, ...props }: NodeProps & { size: number }) => {
  const at = nameScale(size)
  return (
    <Shape
      ay={1}
      w={size + 14}
      radius={14 * at}
      color={PLATE}
      {...props}
      use={<WordsFit words="@title:Label" above={17 * at} below={4 * at} />}
    >
      <LangTitle
        name="title"
        bind={bind}
        w={size + 6}
        h={38 * at}
        size={17 * at}
        lineHeight={18 * at}
        edge={0}
      />
    </Shape>
  )
}

/** Shines round a cell, from behind: the count of the goods stays free. */
export const Halo = ({ size, ...props }: NodeProps & { size: number }) => (
  <Piece piece="cell-on" w={size + 16} h={size + 16} {...props} />
)

/**
 * The square that shows an item. `bind` gives the `GoodItem`, which fills it; as the `item` of a list it is a
 * cell that can be chosen.
 */
export const ItemCell = ({ size = CELL, named = false, children, ...props }: CellProps) => {
  const at = size / CELL
  const y = named ? nameRoom(size) / 2 : 0
  return (
    <GoodItem w={size} h={size + 2 * y} {...props}>
      {children}
      <Halo name="selected" y={y} size={size} active={false} />
      <NamePlate name="name" size={size} y={y - size / 2 + 13 * nameScale(size)} active={named} />
      <Icon name="quality" icon={PLAIN_FRAME} y={y} w={size} h={size} />
      <Icon name="icon" y={y + 1} w={size * 0.74} h={size * 0.74} />
      <Stars y={y + 35 * at} scale={0.46 * at} active={false} />
      <LangTitle
        name="level"
        langId="Public.Lv"
        align="left"
        x={-41 * at}
        y={y - 33 * at}
        w={76 * at}
        h={32 * nameScale(size)}
        size={letters(19 * at)}
        active={false}
      />
      <Amount
        name="num"
        align="right"
        x={45 * at}
        y={y - 33 * at}
        w={88 * at}
        h={32 * nameScale(size)}
        size={letters(21 * at)}
      />
      <Piece piece="btn-red" name="times" x={-24 * at} y={y + 35 * at} w={58 * at} h={34 * at} active={false}>
        <LangTitle name="label" langId="Cash.txtTime" y={2} w={48 * at} h={24 * at} size={19 * at} />
      </Piece>
      <Piece piece="btn-green" name="synthesis" y={y - 37 * at} w={92 * at} h={34 * at} active={false}>
        <LangTitle
          langId="public.CanSynthesis"
          y={2}
          w={78 * at}
          h={22 * at}
          size={letters(15 * at)}
          edge={3}
        />
      </Piece>
      <Toggle name="ToggleBtn" y={y} w={size} h={size} checkMark="@check" active={false}>
        <Piece piece="check" name="check" x={22 * at} y={22 * at} w={46 * at} h={40 * at} active={false} />
      </Toggle>
      <Badge x={size / 2 - 6} y={y + size / 2 - 6} />
    </GoodItem>
  )
}

/**
 * The portrait of a partner. `bind` gives the `HeadIcon`, which fills it. Trade, level and stars lie on the frame's edges, so
 * that the face stays free.
 */
export const HeadCell = ({ size = CELL, named = false, ...props }: CellProps) => {
  const at = size / CELL
  const above = 13 * at
  const below = named ? 31 : 6 * at
  const y = (below - above) / 2
  return (
    <HeadIcon w={size} h={above + size + below} {...props}>
      <Shape
        bindNode="namePlate"
        y={y - size / 2 - 6}
        w={size + 16}
        h={50}
        radius={12}
        color={PLATE}
        active={named}
      >
        <LangTitle name="title" bind="labelName" y={-11} w={size + 6} h={26} size={18} edge={0} />
      </Shape>
      <Halo name="selected" y={y} size={size} active={false} />
      <Icon bind="spQuality" name="quality" icon={PLAIN_FRAME} y={y} w={size} h={size} />
      <Icon bind="spIcon" name="icon" y={y - 2} w={size * 0.82} h={size * 0.82} />
      <node bindNode="tag" y={y + 45 * at} active={false}>
        <Piece piece="capsule" bindNode="levelPlate" x={-6 * at} w={84 * at} h={28 * at}>
          <Title bind="labelLv" name="lv" x={12 * at} w={52 * at} h={32 * at} size={letters(18 * at)} />
        </Piece>
        <Icon bind="jobIcon" name="job" x={-36 * at} w={32 * at} h={32 * at} />
      </node>
      <Stars bind="starLabel" y={y - 46 * at} scale={0.5 * at} />
      <Piece
        piece="check"
        bindNode="inFormationNode"
        name="inFormation"
        x={40 * at}
        y={y + 28 * at}
        w={36 * at}
        h={32 * at}
        active={false}
      />
      <Badge bindNode="reddot" x={size / 2 + 2} y={y + size / 2 - 6} />
    </HeadIcon>
  )
}

interface CountProps extends NodeProps {
  /** Item id. */
  goodID: number
  /** Adds a "+" that calls this. */
  onAdd?: HandlerName
}

/** How many of an item the player has, always up to date. */
export const ItemCount = ({ goodID, onAdd, w = 150, ...props }: CountProps) => (
  <ItemAssetBarComp
    goodID={goodID}
    w={w}
    h={44}
    {...props}
    use={<Sprite image={kit('capsule')} sizeMode="fill" />}
  >
    <Icon bind="icon" x={-w / 2 + 16} w={48} h={48} />
    <Amount bind="num" x={onAdd ? -2 : 12} w={w - (onAdd ? 92 : 62)} h={32} size={22} />
    {onAdd ? (
      <PieceButton name="add" piece="plus" x={w / 2 - 20} y={1} w={40} h={40} onClick={onAdd} />
    ) : null}
  </ItemAssetBarComp>
)

/** A grid of goods, such as a reward: `bind` gives the `List`, which takes `fill(GoodItem, drops)`. */
export const Goods = ({ size = CELL, ...props }: NodeProps & { size?: number; horizontal?: boolean }) => (
  <List item={<ItemCell size={size} />} across={props.horizontal ? 1 : 0} spacing={12} centered {...props} />
)
