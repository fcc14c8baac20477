import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { kit } from './style'

interface PieceProps extends NodeProps {
  children?: Children
}

/** A piece of the interface kit. With a size it stretches or shrinks to it. */
export const Piece = ({ piece, children, ...props }: PieceProps & { piece: string }) => (
  <Sprite image={kit(piece)} sizeMode={props.w || props.h ? 'fill' : 'frame'} {...props}>
    {children}
  </Sprite>
)

/** A piece of a place: "House:roof" of the atlas "atlas-House". With a size it stretches or shrinks to it. */
export const Part = ({ part, children, ...props }: PieceProps & { part: string }) => (
  <Sprite image={`res/ui/atlas/atlas-${part}`} sizeMode={props.w || props.h ? 'fill' : 'frame'} {...props}>
    {children}
  </Sprite>
)

/** A picture that stays the same, such as "atlas-Icons:gold". It keeps its shape within its box. */
export const Picture = ({ icon, children, ...props }: PieceProps & { icon: string }) => (
  <Sprite image={`res/ui/atlas/${icon}`} sizeMode="fit" {...props}>
    {children}
  </Sprite>
)
