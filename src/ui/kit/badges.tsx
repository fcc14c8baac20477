import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Piece } from './pictures'
import { Title } from './text'

/** The red dot, with a number when somebody binds one. Its usual place is the upper right corner. */
export const Badge = ({
  bindText,
  children,
  ...props
}: NodeProps & { bindText?: string; children?: Children }) => (
  <Piece piece="badge" name="reddot" w={34} h={34} {...props}>
    {bindText ? <Title name="Label" bind={bindText} w={26} h={24} size={17} edge={3} /> : null}
    {children}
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
