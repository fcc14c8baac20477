import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Dweller } from '@/ui/figures/dweller'
import { Entrance } from '@/ui/widgets/entrance'
import { Grow } from '@/ui/widgets/grow'
import { Surround } from '@/ui/widgets/surround'
import { PieceButton } from './buttons'
import { LangTitle } from './labels'
import { Lesson } from './lesson'
import { Shade } from './panels'
import { Piece } from './pictures'
import { INK } from './style'

interface TitleProps extends NodeProps {
  /** Text id. */
  title?: string
  /** Field of the view that gets the title's `LocalizationLable`. */
  bindTitle?: string
}

/** The yellow plate that names a window. */
export const TitlePlate = ({ title, bindTitle, w = 330, ...props }: TitleProps) => (
  <Piece piece="title" w={w} h={74} {...props}>
    <LangTitle
      name="title"
      langId={title}
      bind={bindTitle}
      y={2}
      w={w - 84}
      h={46}
      size={31}
      fill={INK}
      edge={0}
    />
  </Piece>
)

interface WindowProps extends TitleProps {
  /** Method that the close button and the dark around the window call; an empty text leaves both out. */
  onClose?: HandlerName
  /** Tag of the close button, for the tutorial. */
  closeTag?: string
  /** Frame for special occasions. */
  gold?: boolean
  /** Somebody of the cast who looks over the upper edge. */
  host?: string
  children?: Children
}

/** He stands behind the window, on the left of its title. */
const Host = ({ who }: { who: string }) => (
  <node h={0} use={<Stretch left={74} right={null} top={88} bottom={null} />}>
    <node scale={1.5}>
      <Dweller who={who} action="idel03" />
    </node>
  </node>
)

const Frame = ({ title, bindTitle, onClose, closeTag, gold, use, children, ...props }: WindowProps) => (
  <Piece piece={gold ? 'window-gold' : 'window'} name="frame" {...props} use={[<BlockInput />, use]}>
    {title || bindTitle ? (
      <TitlePlate
        title={title}
        bindTitle={bindTitle}
        use={<Stretch left={null} right={null} top={-35} bottom={null} />}
      />
    ) : null}
    {children}
    {onClose ? (
      <node w={68} h={68} use={<Stretch left={null} right={-20} top={-20} bottom={null} />}>
        <PieceButton
          name="close"
          piece="close"
          onClick={onClose}
          use={<Lesson tag={closeTag} show={[76, 76]} />}
        />
      </node>
    ) : null}
  </Piece>
)

/** A framed box over the dark. Children count from its middle; keep 24 free inside its edges. It pops in by itself. */
export const Window = ({ onClose = 'Close', w = 660, h = 800, host, ...props }: WindowProps) => (
  <node name="Window">
    <Shade onClick={onClose || undefined} />
    <node name="body" w={w} h={h} x={props.x} y={props.y} use={<Entrance />}>
      {host ? <Host who={host} /> : null}
      <Frame onClose={onClose} w={w} h={h} {...props} x={0} y={0} />
    </node>
  </node>
)

/** From the middle of the design to the heads of the squad. */
const HEADS = -440

/**
 * For the root of an offer that comes up by itself: its main button, so far from its middle, lies on the squad's heads,
 * where nobody taps the fight.
 */
export const offered = (button: number) => ({ y: HEADS - button, use: <Grow above={1} /> })

interface ColumnProps extends WindowProps {
  spacing?: number
}

/** A window as high as what stands in it, from top to bottom. Hidden children take no room. */
export const ColumnWindow = ({
  onClose = 'Close',
  w = 600,
  spacing = 16,
  title,
  bindTitle,
  gold,
  host,
  children,
  ...props
}: ColumnProps) => (
  <node name="Window">
    <Shade onClick={onClose || undefined} />
    <node name="body" {...props} use={<Entrance />}>
      {host ? (
        <node use={<Surround content="@column" />}>
          <Host who={host} />
        </node>
      ) : null}
      <Frame
        onClose={onClose}
        title={title}
        bindTitle={bindTitle}
        gold={gold}
        use={<Surround content="@column" />}
      />
      <Arrange
        name="column"
        w={w}
        direction="column"
        paddingTop={title || bindTitle ? 58 : 40}
        paddingBottom={34}
        spacingY={spacing}
      >
        {children}
      </Arrange>
    </node>
  </node>
)
