import type { NodeProps } from '@/engine/layout'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Amount } from './labels'
import { Piece } from './pictures'

interface BarProps extends NodeProps {
  color?: 'green' | 'yellow' | 'red' | 'blue' | 'purple'
  progress?: number
  /** Field of the view that gets the `LocalizationCurrency` of a text on the bar, and the id of that text. */
  bindText?: string
  langId?: string
}

/** A thick bar, with a text on it when somebody binds one. */
export const Bar = ({
  color = 'green',
  progress = 0,
  bindText,
  langId,
  w = 240,
  h = 28,
  ...props
}: BarProps) => (
  <ProgressBar w={w} h={h} totalLength={w - 8} minLength={20} bar="@bar" progress={progress} {...props}>
    <Piece piece="bar-back" w={w} h={h} />
    <Piece piece={`bar-${color}`} name="bar" ax={0} x={4 - w / 2} w={w - 8} h={h - 8} />
    {bindText ? (
      <Amount name="Label" bind={bindText} langId={langId} w={w - 24} h={h} size={h * 0.62} edge={3} />
    ) : null}
  </ProgressBar>
)
