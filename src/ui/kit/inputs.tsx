import type { HandlerName, NodeProps } from '@/engine/layout'
import { EditBox } from '@/engine/widgets/editBox'
import { CountPicker } from '@/ui/widgets/countPicker'
import { PieceButton } from './buttons'
import { Piece } from './pictures'
import { QUIET } from './style'
import { Text, Title } from './text'

interface InputProps extends NodeProps {
  /** Text id of the words that invite. */
  placeholder?: string
  /** Display width: wide letters count two. */
  maxLength?: number
  multiline?: boolean
  /** Height that the words leave free at the lower edge, for what counts them. */
  foot?: number
  digitsOnly?: boolean
  /** Gets the text. */
  onChange?: HandlerName
  onEnd?: HandlerName
}

/** Where the player types. `bind` gives the `EditBox`. */
export const Input = ({ placeholder, maxLength = -1, w = 360, h = 62, foot = 0, ...props }: InputProps) => {
  const room = { x: 22 - w / 2, y: foot / 2 - 2, w: w - 44, h: h - 16 - foot }
  return (
    <EditBox w={w} h={h} label="@text:Label" placeholder="@placeholder" maxLength={maxLength} {...props}>
      <Piece piece="input" w={w} h={h} />
      <Text name="text" align="left" size={23} {...room} />
      <Text name="placeholder" langId={placeholder} align="left" size={23} fill={QUIET} {...room} />
    </EditBox>
  )
}

const STEPS = [
  { step: -10, x: -226, name: 'decTen' },
  { step: -1, x: -150, name: 'decOne' },
  { step: 1, x: 150, name: 'addOne' },
  { step: 10, x: 226, name: 'addTen' },
]

/** A number with keys that change it by one and by ten. `bind` gives the `CountPicker`. */
export const Counter = (props: NodeProps & { onPick?: HandlerName }) => (
  <CountPicker name="Counter" w={520} h={64} {...props}>
    <EditBox name="count" bind="box" w={200} h={62} label="@text:Label" digitsOnly onEnd="onTyped">
      <Piece piece="input" w={200} h={62} />
      <Text name="text" y={-2} w={170} h={44} size={28} />
    </EditBox>
    {STEPS.map(({ step, x, name }) => (
      <PieceButton
        name={name}
        piece={step < 0 ? 'btn-red' : 'btn-green'}
        x={x}
        w={68}
        h={64}
        onClick={['onStep', step]}
      >
        <Title name="Label" text={step > 0 ? `+${step}` : `−${-step}`} y={4} w={56} h={40} size={25} />
      </PieceButton>
    ))}
  </CountPicker>
)
