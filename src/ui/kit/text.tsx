import { LocalizationLable } from '@/core/localizationLable'
import type { NodeProps } from '@/engine/layout'
import { Label, type Overflow } from '@/engine/pictures/label'
import { type Align, ANCHOR } from '@/engine/pictures/textPicture'
import { INK, TEXT, TEXT_FONT, TITLE_FONT, WHITE } from './style'

interface TextProps extends NodeProps {
  text?: string
  /** Id of a text of the game. */
  langId?: string
  size?: number
  fill?: string
  align?: Align
  /** With a width and a height the text shrinks into them, with a width alone it wraps. */
  overflow?: Overflow
  lineHeight?: number
}

const overflowOf = ({ w, h, overflow }: TextProps): Overflow =>
  overflow ?? (w && h ? 'shrink' : w ? 'wrap' : 'grow')

/** A text starts, ends or has its middle at its x. */
const anchorOf = ({ align = 'center', ax = ANCHOR[align] }: TextProps) => ax

const uses = ({ langId, use }: TextProps) => [langId ? <LocalizationLable langId={langId} /> : null, use]

/** Big letters with an ink edge: titles, buttons, amounts. An `edge` of 0 leaves it out. */
export const Title = ({ langId, edge, size = 28, ...props }: TextProps & { edge?: number }) => {
  const width = edge ?? Math.max(4, size * 0.2)
  return (
    <Label
      family={TITLE_FONT}
      fill={WHITE}
      letterSpacing={size * 0.02}
      {...props}
      size={size}
      edge={width ? { color: INK, width, shadow: Math.max(1.5, size * 0.07) } : null}
      ax={anchorOf(props)}
      overflow={overflowOf(props)}
      use={uses({ langId, ...props })}
    />
  )
}

/** Quiet letters for everything that is read. */
export const Text = ({ langId, size = 22, ...props }: TextProps) => (
  <Label
    family={TEXT_FONT}
    fill={TEXT}
    {...props}
    size={size}
    ax={anchorOf(props)}
    overflow={overflowOf(props)}
    use={uses({ langId, ...props })}
  />
)
