import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { ADButton } from '@/ui/ad/adButton'
import { Badge } from '@/ui/kit/badges'
import { Buttons, PieceButton } from '@/ui/kit/buttons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Bottom } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { kit } from '@/ui/kit/style'
import { FreeCountdown } from './freeCountdown'

interface DrawProps extends NodeProps {
  langId: string
  /** Of `atlas-Icons`: the ticket that pays. */
  ticket: string
  /** Field of the view that gets the price. */
  bindCost: string
  badge: string
  onClick: HandlerName
}

interface RowProps extends NodeProps {
  /** Row of `advertise` whose clip pays a draw, and the text of the button that shows it. */
  ad_cid: number
  clip: string
  /** Field of the view that gets the `FreeCountdown` of the small draw. */
  bindFree: string
  once: DrawProps
  /** What the screen wants to be pressed. */
  main: DrawProps
  /** A ribbon on the main button. */
  ribbon: Children
  /** Room below it. */
  bottom?: number
}

const Draw = ({
  color,
  langId,
  ticket,
  bindCost,
  badge,
  w = 0,
  h = 0,
  ...props
}: DrawProps & { color: string }) => (
  <PieceButton piece={`btn-${color}`} w={w} h={h} {...props}>
    <LangTitle langId={langId} y={h * 0.2} w={w - 36} h={h * 0.42} size={h * 0.31} />
    <Picture icon={`atlas-Icons:${ticket}`} x={-28} y={-h * 0.19} w={h * 0.38} h={h * 0.38} />
    <Amount bind={bindCost} align="left" x={4} y={-h * 0.2} w={90} h={h * 0.34} size={h * 0.27} />
    <Badge path={badge} />
  </PieceButton>
)

/** A clip, a small draw and the large one, on the lower edge of a page. Where there are no clips the others move in. */
export const DrawButtons = ({
  ad_cid,
  clip,
  bindFree,
  once,
  main,
  ribbon,
  bottom = 20,
  ...props
}: RowProps) => (
  <Bottom bottom={bottom} h={0}>
    <node name="draws" {...props}>
      <Buttons y={60} w={720} h={190}>
        <ADButton
          bind="clip"
          name="clip"
          ad_cid={ad_cid}
          w={150}
          h={100}
          use={[<Sprite image={kit('btn-blue')} sizeMode="fill" />, <Button onClick="press" />]}
        >
          <Piece piece="video" y={25} w={46} h={46} />
          <LangTitle bind="countText" langId={clip} y={-20} w={136} h={44} size={18} lineHeight={20} />
        </ADButton>
        <node w={206} h={190}>
          <LangTitle y={64} w={202} h={28} size={20} use={<FreeCountdown bind={bindFree} />} />
          <Draw color="green" w={206} h={100} {...once} />
        </node>
        <node w={320} h={190}>
          <Piece piece="glow-gold" y={4} w={480} h={290} opacity={170} />
          <Draw color="yellow" w={320} h={124} {...main} />
          {ribbon}
        </node>
      </Buttons>
    </node>
  </Bottom>
)
