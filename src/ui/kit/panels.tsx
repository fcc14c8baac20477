import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { Piece } from './pictures'
import { Title } from './text'

interface PanelProps extends NodeProps {
  children?: Children
}

/** A sunken area of a window, behind cells and lists. */
export const Panel = (props: PanelProps) => <Piece piece="inner" {...props} />
/** A raised paper, as rows have. */
export const Card = (props: PanelProps) => <Piece piece="row" {...props} />
/** A dark, see-through plate for texts on a picture. */
export const Glass = (props: PanelProps) => <Piece piece="glass" {...props} />

/** A quiet heading between two lines. */
export const Heading = ({
  langId,
  text,
  w = 560,
  ...props
}: NodeProps & { langId?: string; text?: string }) => (
  <node w={w} h={40} {...props}>
    <Piece piece="separator" x={-w / 2} ax={0} w={w * 0.27} h={8} />
    <Piece piece="separator" x={w / 2} ax={1} w={w * 0.27} h={8} />
    <Title name="Label" langId={langId} text={text} w={w * 0.42} h={36} size={25} />
  </node>
)

/** Darkens all that lies behind a box and keeps touches from it. */
export const Shade = ({
  onClick,
  strength = 0.62,
  use,
}: {
  onClick?: HandlerName
  strength?: number
  use?: NodeProps['use']
}) => (
  <Button
    name="Shade"
    w={2000}
    h={4000}
    pressScale={1}
    disabledAudio
    onClick={onClick}
    use={[<Shape color={0x2a1636} strength={strength} />, use]}
  />
)
