import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, Layout, NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Arrange } from '@/engine/widgets/arrange'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Stretch } from '@/engine/widgets/stretch'
import { List as ListWidget, SelectedMode } from '@/ui/widgets/list'

interface ListProps extends NodeProps {
  /** A row or cell: what the list repeats. */
  item: Layout
  /** Method of the view: (node, index). */
  onRender: HandlerName
  /** Rows can be chosen; gets (node or null, index). */
  onSelect?: HandlerName
  onCreate?: HandlerName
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
  /** Takes the whole room of its parent. */
  fill?: boolean
  entrance?: boolean
}

/** Any number of rows or cells. `bind` gives the `List`; set its `numItems`. */
export const List = ({
  item,
  onRender,
  onSelect,
  onCreate,
  multiple = false,
  repeat = false,
  horizontal = false,
  across = 1,
  spacing = 8,
  padding = 4,
  centered = false,
  fill = false,
  entrance = true,
  ...props
}: ListProps) => (
  <ListWidget
    template={item}
    renderEvent={onRender}
    selectedEvent={onSelect}
    createItemAnimEvent={onCreate}
    selectedMode={multiple ? SelectedMode.MULT : onSelect ? SelectedMode.SINGLE : SelectedMode.NONE}
    repeatEventSingle={repeat}
    across={across}
    spacing={spacing}
    padding={padding}
    lackCenter={centered}
    entrance={entrance}
    {...props}
    use={[
      <ScrollView content="@content" horizontal={horizontal} vertical={!horizontal} />,
      <Mask />,
      ...(fill ? [<Stretch />] : []),
    ]}
  >
    <node name="content" />
  </ListWidget>
)

interface ScrollProps extends NodeProps {
  spacing?: number
  padding?: number
  children?: Children
}

/** A few different things below each other that may need scrolling. `bind` gives the `ScrollView`. */
export const Scroll = ({ spacing = 8, padding = 4, children, w = 600, h = 600, ...props }: ScrollProps) => (
  <ScrollView w={w} h={h} content="@content" {...props} use={<Mask />}>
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
