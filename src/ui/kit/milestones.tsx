import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Milepost, MilepostBar } from '@/ui/widgets/milepostBar'
import { Icon } from './icons'
import { Piece } from './pictures'
import { Text } from './text'

interface MilestoneProps extends NodeProps {
  /** The values to reach, in rising order. */
  posts: number[]
  /** Gets the touch and the post's place. */
  onPost?: string
}

/**
 * A bar with a prize at each milestone, evenly spaced. `bind` gives the `MilepostBar`; set its `value`. The prizes
 * are the nodes "post1", "post2" … with the children "icon" and "num".
 */
export const MilestoneBar = ({ posts, onPost, w = 560, ...props }: MilestoneProps) => (
  <MilepostBar w={w} h={26} {...props} use={<ProgressBar totalLength={w - 8} minLength={18} bar="@bar" />}>
    <Piece piece="bar-back" w={w} h={26} />
    <Piece piece="bar-yellow" name="bar" ax={0} x={4 - w / 2} w={w - 8} h={18} />
    {posts.map((value, i) => (
      <Milepost name={`post${i + 1}`} x={-w / 2 + ((i + 1) * w) / posts.length - 22} value={value}>
        <Piece piece="milestone-off" w={44} h={44} />
        <Piece piece="milestone-on" name="on" w={44} h={44} active={false} />
        <Icon name="icon" y={44} w={58} h={58} use={onPost ? <Button onClick={[onPost, i]} /> : undefined} />
        <Text name="num" text={String(value)} y={-34} size={19} />
      </Milepost>
    ))}
  </MilepostBar>
)
