import type { Layout, NodeProps } from '@/engine/layout'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Milepost, MilepostBar } from '@/ui/widgets/milepostBar'
import { Piece } from './pictures'

interface MilestoneProps extends NodeProps {
  count: number
  /** What stands at each milestone; its `bind` fills a list. */
  prize: Layout
}

/**
 * A bar with a prize at each milestone, evenly spaced. `bind` gives the `MilepostBar`: give the entries of its
 * `mileposNode` their values, then set its own `value`.
 */
export const MilestoneBar = ({ count, prize, w = 560, ...props }: MilestoneProps) => (
  <MilepostBar w={w} h={26} {...props} use={<ProgressBar totalLength={w - 8} minLength={18} bar="@bar" />}>
    <Piece piece="bar-back" w={w} h={26} />
    <Piece piece="bar-yellow" name="bar" ax={0} x={4 - w / 2} w={w - 8} h={18} />
    {Array.from({ length: count }, (_, i) => (
      <Milepost name={`post${i + 1}`} x={((i + 1) / count - 0.5) * w - 30}>
        <Piece piece="milestone-off" w={40} h={40} />
        <Piece piece="milestone-on" name="on" w={40} h={40} active={false} />
        {prize}
      </Milepost>
    ))}
  </MilepostBar>
)
