import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { LangTitle } from './labels'
import { kit } from './style'

interface ButtonProps extends NodeProps {
  onClick?: HandlerName
  children?: Children
}

interface TextButtonProps extends ButtonProps {
  text?: string
  langId?: string
  size?: number
  /** Field of the view that gets the caption's `LocalizationLable`. */
  bindText?: string
}

type Color = 'green' | 'yellow' | 'red' | 'blue' | 'purple' | 'steel' | 'grey'

/** A picture of the kit that can be pressed: close, plus, back, arrows. */
export const PieceButton = ({ piece, children, onClick, use, ...props }: ButtonProps & { piece: string }) => (
  <Button
    onClick={onClick}
    {...props}
    use={[<Sprite image={kit(piece)} sizeMode={props.w ? 'fill' : 'frame'} />, use]}
  >
    {children}
  </Button>
)

/** A button with words on it. The caption shrinks before it leaves the button. */
const TextButton = ({
  color,
  text,
  langId,
  bindText,
  size,
  w = 200,
  h = 76,
  children,
  ...props
}: TextButtonProps & { color: Color }) => (
  <PieceButton piece={`btn-${color}`} w={w} h={h} {...props}>
    <LangTitle
      name="Label"
      bind={bindText}
      text={text}
      langId={langId}
      y={4}
      w={w - 32}
      h={h - 16}
      size={size ?? Math.min(30, h * 0.38)}
    />
    {children}
  </PieceButton>
)

/** Go: the one thing that a screen wants to be pressed. */
export const GreenButton = (props: TextButtonProps) => <TextButton color="green" {...props} />
/** Something special: upgrades, rewards, more at once. */
export const YellowButton = (props: TextButtonProps) => <TextButton color="yellow" {...props} />
/** Stop, give up, delete. */
export const RedButton = (props: TextButtonProps) => <TextButton color="red" {...props} />
/** Information and ways to other screens. */
export const BlueButton = (props: TextButtonProps) => <TextButton color="blue" {...props} />
/** No, later, cancel. */
export const SteelButton = (props: TextButtonProps) => <TextButton color="steel" {...props} />
/** There is nothing to do here, or not yet. */
export const GreyButton = (props: TextButtonProps) => <TextButton color="grey" {...props} />

/** Buttons side by side, in the middle of the row. Hidden ones take no room. */
export const Buttons = ({ w = 600, h = 84, ...props }: NodeProps & { children?: Children }) => (
  <Arrange name="buttons" fit={false} centered spacingX={12} w={w} h={h} {...props} />
)
