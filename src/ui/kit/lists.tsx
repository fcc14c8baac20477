import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, Layout, NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Arrange } from '@/engine/widgets/arrange'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Stretch } from '@/engine/widgets/stretch'
import { List as ListWidget, SelectedMode } from '@/ui/widgets/list'
import { ScrollFit } from '@/ui/widgets/scrollFit'
import { Surround } from '@/ui/widgets/surround'
import { LangText } from './labels'
import { Piece } from './pictures'

interface ListProps extends NodeProps {
  /** A row or cell: what the list repeats. */
  item: Layout
  /** Method of the view: (node, index). Rows that show one thing each need none: see `List.fill`. */
  onRender?: HandlerName
  /** Rows can be chosen; gets (node or null, index). */
  onSelect?: HandlerName
  /** Several at once. */
  multiple?: boolean
  /** A tap on the chosen row counts again. */
  repeat?: boolean
  horizontal?: boolean
  /** Side by side; 0 for as many as fit. */
  across?: number
  spacing?: number
  padding?: number
  /** A few items stand in the middle. */
  centered?: boolean
  /** A few rows grow up to so many times their height, to fill the list. */
  stretch?: number
  /** Text that it shows while there are no rows, or a node "nothing". */
  empty?: string | Layout
  /** Takes the whole room of its parent. */
  fill?: boolean
  entrance?: boolean
  /** Seconds between two rows that come in. */
  pace?: number
  /** Whoever sees the last row keeps it in sight when the list becomes shorter. */
  keepsEnd?: boolean
}

/** Any number of rows or cells. `bind` gives the `List`: `fill` it. */
export const List = ({
  item,
  onRender,
  onSelect,
  multiple = false,
  repeat = false,
  horizontal = false,
  across = 1,
  spacing = 8,
  padding = 4,
  centered = false,
  stretch = 1,
  empty,
  fill = false,
  entrance = true,
  ...props
}: ListProps) => (
  <ListWidget
    template={item}
    renderEvent={onRender}
    selectedEvent={onSelect}
    selectedMode={multiple ? SelectedMode.MULT : onSelect ? SelectedMode.SINGLE : SelectedMode.NONE}
    repeatEventSingle={repeat}
    across={across}
    spacing={spacing}
    padding={padding}
    lackCenter={centered}
    stretch={stretch}
    nothing={empty ? '@nothing' : null}
    entrance={entrance}
    {...props}
    use={[
      <ScrollView content="@content" horizontal={horizontal} vertical={!horizontal} />,
      <Mask />,
      fill && <Stretch />,
    ]}
  >
    <node name="content" />
    {typeof empty === 'string' ? (
      <LangText name="nothing" langId={empty} w={480} size={25} active={false} />
    ) : (
      empty
    )}
  </ListWidget>
)

const LIST_MARGIN = 6

/** The same on a panel. */
export const ListPanel = ({ x, y, w = 552, h = 300, ...props }: ListProps) => (
  <Piece piece="inner" x={x} y={y} w={w} h={h}>
    <List w={w - 2 * LIST_MARGIN} h={h - 2 * LIST_MARGIN} {...props} />
  </Piece>
)

interface ScrollProps extends NodeProps {
  spacing?: number
  padding?: number
  children?: Children
}

/** A few different things below each other that may need scrolling. `bind` gives the `ScrollView`. */
export const Scroll = ({
  spacing = 8,
  padding = 4,
  children,
  w = 600,
  h = 600,
  use,
  ...props
}: ScrollProps) => (
  <ScrollView w={w} h={h} content="@content" {...props} use={[<Mask />, use]}>
    <Arrange
      name="content"
      y={h / 2}
      w={w}
      ay={1}
      direction="column"
      spacingY={spacing}
      paddingTop={padding}
      paddingBottom={padding}
    >
      {children}
    </Arrange>
  </ScrollView>
)

const MARGIN = 12

/** The same on a panel, as high as what stands on it: from a height of `h` on it scrolls. */
export const ScrollPanel = ({ spacing, padding, children, w = 552, h = 600, ...props }: ScrollProps) => (
  <Piece
    piece="inner"
    w={w}
    h={h}
    {...props}
    use={<Surround content="@scroll" marginX={MARGIN} marginY={MARGIN} />}
  >
    <Scroll
      name="scroll"
      spacing={spacing}
      padding={padding}
      w={w - 2 * MARGIN}
      h={h - 2 * MARGIN}
      use={<ScrollFit most={h - 2 * MARGIN} />}
    >
      {children}
    </Scroll>
  </Piece>
)
