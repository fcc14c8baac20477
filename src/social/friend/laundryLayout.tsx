/*
 * Lays out a row of toggles shaped like shirts on a rope, centred around the middle and shrunk
 * together when they would grow too wide. The first tab starts as the chosen one, in the toggle
 * and in its on and off pictures alike.
 */
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Badge } from '@/ui/kit/badges'
import { Part } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'

/**
 * From one shirt to the next at full size: the toggle's width of 232 and a gap of 2.
 */
const SHIRT = 234

interface ShirtsProps extends NodeProps {
  tabs: { name: string; langId: string; badge?: string }[]
  onChoose: HandlerName
}

/** Tabs that hang on a line. */
export const Shirts = ({ tabs, onChoose, ...props }: ShirtsProps) => {
  // Three shirts fill 702 exactly and keep scale 1. Four would need 936, so scale is 0.75, and
  // they stand 175.5 apart from x = -263.25 on.
  const scale = Math.min(1, 702 / (SHIRT * tabs.length))
  return (
    <ToggleGroup w={720} h={126} onChoose={onChoose} {...props}>
      <Part part="Alley:rope" y={46 * scale} w={740} h={30} />
      {tabs.map(({ name, langId, badge }, i) => (
        <Toggle
          name={name}
          x={(i - (tabs.length - 1) / 2) * SHIRT * scale}
          scale={scale}
          w={232}
          h={126}
          checkMark="@on"
          background="@off"
          isChecked={!i}
        >
          <Part part="Alley:shirt-on" name="on" active={!i} />
          <Part part="Alley:shirt-off" name="off" active={!!i} />
          <Title name="title" langId={langId} y={-8} w={142} h={40} size={27} />
          {badge ? <Badge path={badge} x={80} y={34} /> : null}
        </Toggle>
      ))}
    </ToggleGroup>
  )
}
