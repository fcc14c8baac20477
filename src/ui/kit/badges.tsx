import type { NodeProps } from '@/engine/layout'
import { Stretch } from '@/engine/widgets/stretch'
import { BadgeWatch } from '@/ui/watchBadge'
import { Amount } from './labels'
import { Piece } from './pictures'
import { Title } from './text'

interface BadgeProps extends NodeProps {
  /** Of `RedDotConfig`: the badge shows by itself while anything there calls. Without it the screen shows it. */
  path?: string
  /** Field of the view that gets the `LocalizationCurrency` of a number on it. */
  bindText?: string
}

/** The red dot, in the upper right corner of what it stands in unless it has a place of its own. */
export const Badge = ({ path, bindText, ...props }: BadgeProps) => (
  <Piece
    piece="badge"
    name="reddot"
    w={34}
    h={34}
    active={!!path}
    {...props}
    use={[
      path ? <BadgeWatch path={path} /> : null,
      props.x === undefined && <Stretch left={null} right={-9} top={-9} bottom={null} />,
    ]}
  >
    {bindText ? <Amount name="Label" bind={bindText} w={28} h={24} size={17} edge={3} /> : null}
  </Piece>
)

/** Its folded ends keep their shape only at this height, so larger ones are scaled. */
const RIBBON_HEIGHT = 52

interface RibbonProps extends NodeProps {
  color?: 'red' | 'blue' | 'green' | 'grey'
  text?: string
  langId?: string
}

/** A ribbon for headings and cries: "NEW", "SOLD OUT". */
export const Ribbon = ({ color = 'red', text, langId, w = 220, h = 60, ...props }: RibbonProps) => {
  const scale = h / RIBBON_HEIGHT
  return (
    <node name="Ribbon" w={w} h={h} {...props}>
      <Piece piece={`ribbon-${color}`} w={w / scale} h={RIBBON_HEIGHT} scale={scale} />
      <Title name="Label" text={text} langId={langId} y={h * 0.1} w={w * 0.62} h={h * 0.56} size={h * 0.42} />
    </node>
  )
}
