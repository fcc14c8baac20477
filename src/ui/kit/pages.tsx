import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Complete } from '@/ui/sight/complete'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { PieceButton } from './buttons'
import { LangTitle } from './labels'
import { Piece } from './pictures'

/** `use` of a panel that opens over its page: nobody sees it before all of it is there. */
export const OVER_PAGE = [<FullScreen />, <Complete />]

interface PlaceProps extends NodeProps {
  children?: Children
}

/** Hangs from the upper edge of a page: its middle lies `h` / 2 below it, or `top` further down. */
export const Top = ({ top = 0, w = 720, children, ...props }: PlaceProps & { top?: number }) => (
  <node w={w} {...props} use={<Stretch left={null} right={null} top={top} bottom={null} />}>
    {children}
  </node>
)

/** Stands on the lower edge of a page. */
export const Bottom = ({ bottom = 0, w = 720, children, ...props }: PlaceProps & { bottom?: number }) => (
  <node w={w} {...props} use={<Stretch left={null} right={null} top={null} bottom={bottom} />}>
    {children}
  </node>
)

interface FillProps extends PlaceProps {
  top?: number
  bottom?: number
  side?: number
}

/** Takes all the room between two distances from the edges, so that tall phones show more. */
export const Fill = ({ top = 0, bottom = 0, side = 0, children, ...props }: FillProps) => (
  <node {...props} use={<Stretch left={side} right={side} top={top} bottom={bottom} />}>
    {children}
  </node>
)

/** A framed panel between two distances from the edges; `Tabs` stand on its upper edge. */
export const Sheet = ({ top = 0, bottom = 0, side = 14, children, ...props }: FillProps) => (
  <Piece
    piece="window"
    name="Sheet"
    w={1}
    h={1}
    {...props}
    use={[<Stretch left={side} right={side} top={top} bottom={bottom} />, <BlockInput />]}
  >
    {children}
  </Piece>
)

type Backdrop =
  'screen' | 'growth' | 'stage' | 'tower' | 'rays-gold' | 'rays-purple' | 'rays-red' | 'rays-white'

interface PageProps extends PlaceProps {
  title?: string
  /** Method that the back arrow calls; an empty text leaves it out. */
  onBack?: HandlerName
  /** A backdrop, or a place such as "Friend/alley" (`ui/Friend/texture/alley`). */
  background?: Backdrop | `${string}/${string}`
  /** A place in which figures stand keeps its size, from this edge on: taller phones see more of it. */
  stands?: 'top' | 'middle' | 'bottom'
  /** Short screens hide so much of a place's lower end. */
  sinks?: number
  /** Field of the view that gets the background's `Sprite`, to tint it. */
  bindBackground?: string
  /** A page of the navigation bar: it leaves room for the assets above and the tabs below. */
  tab?: boolean
}

interface GroundProps extends NodeProps {
  picture: string
  stands: PageProps['stands']
  sinks: number
}

const edges = { top: Top, middle: Fill, bottom: Bottom }
const anchors = { top: 1, middle: 0.5, bottom: 0 }

/**
 * The picture behind a page. A window that is taller than a place sees it go on as in a mirror; pictures that the view
 * exchanges reach far enough.
 */
const Ground = ({ picture, stands, sinks, bind }: GroundProps) => {
  const [mode, name] = picture.includes('/') ? picture.split('/') : ['Public', picture]
  const image = `res/ui/${mode}/texture/${name}`
  const Edge = edges[stands ?? 'top']
  const isMirrored = stands && !bind
  const mirrored = (ay: number) => <Sprite image={image} ay={ay} scaleY={-1} use={<BlockInput />} />
  return (
    <Edge>
      <Sprite
        name="background"
        bind={bind}
        ay={anchors[stands ?? 'top']}
        image={image}
        sizeMode={stands ? 'frame' : 'fill'}
        use={[
          stands ? <Grow above={0.5} sinks={sinks} /> : <FullScreen ratio={720 / 1280} />,
          <BlockInput />,
          <Cover />,
        ]}
      >
        {isMirrored && <Top h={0}>{mirrored(1)}</Top>}
        {isMirrored && <Bottom h={0}>{mirrored(0)}</Bottom>}
      </Sprite>
    </Edge>
  )
}

const ASSETS_HEIGHT = 80
const TABS_HEIGHT = 132

/** A screen that fills the window. Put its parts into `Top`, `Fill` and `Bottom`. */
export const Page = ({
  title,
  onBack = 'Back',
  background = 'screen',
  bindBackground,
  stands,
  sinks = 0,
  tab = false,
  children,
  ...props
}: PageProps) => (
  <node
    name="Page"
    {...props}
    use={<FullScreen top={tab ? ASSETS_HEIGHT : 0} bottom={tab ? TABS_HEIGHT : 0} />}
  >
    <Ground bind={bindBackground} picture={background} stands={stands} sinks={sinks} />
    {children}
    {title ? (
      <Top h={80}>
        {onBack ? <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick={onBack} /> : null}
        <LangTitle
          name="title"
          langId={title}
          align="left"
          x={onBack ? -276 : -334}
          w={270}
          h={46}
          size={33}
        />
      </Top>
    ) : null}
  </node>
)
