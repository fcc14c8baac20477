import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Grow, TALL } from '@/ui/widgets/grow'
import { GuildFlag } from './guildFlag'
import { PlaceMark } from './placeMark'

// What the rooms of the fire station have in common.

/** `bind` gives the `GuildFlag`. */
export const Flag = ({ size = 126, ...props }: NodeProps & { size?: number }) => (
  <GuildFlag w={size} h={size * 1.13} {...props}>
    <Icon bind="cloth" w={size} h={size * 1.13} />
    <Icon bind="sign" y={size * 0.02} w={size * 0.73} h={size * 0.73} />
  </GuildFlag>
)

interface TagProps extends NodeProps {
  langId: string
  textX?: number
  children?: Children
}

/** The wooden tag that tells what a thing in the room is for. */
export const Tag = ({ langId, textX = 0, w = 130, children, ...props }: TagProps) => (
  <Part part="Guild:tag" w={w} h={42} {...props}>
    <LangTitle langId={langId} x={textX} y={1} w={w - 20 + 2 * textX} h={30} size={21} fill={INK} edge={0} />
    {children}
  </Part>
)

/** Lists need room: on a screen of 1280, people at the lower edge are seen from the chest up. */
const SINKS = 130
/** Where lists begin, below the board. */
const LIST = 144

interface RoomProps extends NodeProps {
  stands?: 'top' | 'middle' | 'bottom'
  background: 'hallway' | 'kitchen' | 'doorstep' | 'cork' | 'case' | 'gym' | 'store'
  title?: string
  bindTitle?: string
  children?: Children
}

/** A room behind the hall. Its name hangs on a board below the roof. */
export const Room = ({ background, stands = 'top', title, bindTitle, children, ...props }: RoomProps) => (
  <Page background={`Guild/${background}`} stands={stands} sinks={stands === 'bottom' ? SINKS : 0} {...props}>
    {children}
    <Top top={6} h={130}>
      <Part part="Guild:sign" />
      <LangTitle name="title" langId={title} bind={bindTitle} y={-14} w={330} h={50} size={36} />
    </Top>
    <Top h={80}>
      <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
    </Top>
  </Page>
)

/** Who stands or sits at the lower edge of a room that `stands` there. */
export const Foreground = ({ h, children }: { h: number; children: Children }) => (
  <Bottom h={h}>
    <node use={<Grow above={0.5} sinks={SINKS} />}>{children}</node>
  </Bottom>
)

/** All between the board and a foreground of which a tall screen shows so much. */
export const AboveForeground = ({ foreground, children }: { foreground: number; children: Children }) => {
  const h = 1280 - LIST - foreground + SINKS
  return (
    <node y={640 - LIST - h / 2} w={720} h={h} use={<Grow share={1 - SINKS / TALL} />}>
      {children}
    </node>
  )
}

/** `bind` gives the `PlaceMark`. */
export const Mark = ({ size = 54, ...props }: NodeProps & { size?: number }) => (
  <PlaceMark w={size} h={size} {...props}>
    <Icon bind="medal" w={size} h={size} />
    <Title bind="number" y={size * 0.04} w={size * 0.74} h={size * 0.56} size={size * 0.44} />
  </PlaceMark>
)
