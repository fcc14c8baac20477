import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Page, Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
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

interface RoomProps extends NodeProps {
  stands?: 'top' | 'middle' | 'bottom'
  background: 'hallway' | 'kitchen' | 'doorstep' | 'cork' | 'case' | 'gym' | 'store'
  title?: string
  bindTitle?: string
  children?: Children
}

/** A room behind the hall. Its name hangs on a board below the roof; what is in it begins 170 below the edge. */
export const Room = ({ background, stands = 'top', title, bindTitle, children, ...props }: RoomProps) => (
  <Page background={`Guild/${background}`} stands={stands} {...props}>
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

/** `bind` gives the `PlaceMark`. */
export const Mark = ({ size = 54, ...props }: NodeProps & { size?: number }) => (
  <PlaceMark w={size} h={size} {...props}>
    <Icon bind="medal" w={size} h={size} />
    <Title bind="number" y={size * 0.04} w={size * 0.74} h={size * 0.56} size={size * 0.44} />
  </PlaceMark>
)
