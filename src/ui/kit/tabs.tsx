import type { HandlerName, NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Badge } from './badges'
import { Piece } from './pictures'
import { Title } from './text'

interface Tab {
  /** Of the toggle's node. */
  name?: string
  langId?: string
  text?: string
  /** Path of its red dot in the badge tree, or else the field of the view that gets the dot's node. */
  badge?: string
  bindBadge?: string
  /** Field of the view that gets the node of a lock, which takes the taps, and what a tap on it calls. */
  bindLock?: string
  onLock?: HandlerName
}

interface TabsProps extends NodeProps {
  tabs: Tab[]
  /** Gets the toggle that was chosen and its index. */
  onChoose?: HandlerName
  /** Which one is on at first. */
  chosen?: number
}

/** Tabs that stand on the upper edge of a panel. `bind` gives the `ToggleGroup`. */
export const Tabs = ({ tabs, onChoose, chosen = 0, w = 640, h = 62, ...props }: TabsProps) => {
  const gap = 6
  const width = (w - gap * (tabs.length - 1)) / tabs.length
  return (
    <ToggleGroup w={w} h={h} onChoose={onChoose} {...props}>
      {tabs.map(({ name, langId, text, badge, bindBadge, bindLock, onLock }, i) => (
        <Toggle
          name={name ?? `tab${i + 1}`}
          x={-w / 2 + width / 2 + i * (width + gap)}
          w={width}
          h={h}
          checkMark="@on"
          background="@off"
          isChecked={i === chosen}
        >
          <Piece piece="tab-on" name="on" w={width} h={h} active={i === chosen} />
          <Piece piece="tab-off" name="off" w={width} h={h} active={i !== chosen} />
          <Title name="title" langId={langId} text={text} y={-3} w={width - 20} h={36} size={24} />
          {badge || bindBadge ? <Badge path={badge} bindNode={bindBadge} /> : null}
          {bindLock ? (
            <Button name="lock" bindNode={bindLock} w={width} h={h} onClick={onLock} active={false}>
              <Piece piece="lock" x={width / 2 - 16} y={h / 2 - 12} w={32} h={37} />
            </Button>
          ) : null}
        </Toggle>
      ))}
    </ToggleGroup>
  )
}
