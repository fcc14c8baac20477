import type { NodeProps } from '@/engine/layout'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Piece } from './pictures'
import { Title } from './text'

interface BarProps extends NodeProps {
  color?: 'green' | 'yellow' | 'red' | 'blue' | 'purple'
  progress?: number
  /** Field of the view that gets the text on the bar. */
  bindText?: string
}

/** A thick bar, with a text on it when somebody binds one. */
export const Bar = ({ color = 'green', progress = 0, bindText, w = 240, h = 28, ...props }: BarProps) => (
  <ProgressBar w={w} h={h} totalLength={w - 8} minLength={20} bar="@bar" progress={progress} {...props}>
    <Piece piece="bar-back" w={w} h={h} />
    <Piece piece={`bar-${color}`} name="bar" ax={0} x={4 - w / 2} w={w - 8} h={h - 8} />
    {bindText ? <Title name="Label" bind={bindText} w={w - 24} h={h} size={h * 0.62} edge={3} /> : null}
  </ProgressBar>
)
