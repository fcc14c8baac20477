import type { Feature } from '@/config/feature'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { SYSTEM_OPEN_CHECK_TYPE, SystemOpenCheck } from '@/ui/systemOpenCheck'
import { Piece } from './pictures'
import { GOLD } from './style'
import { Title } from './text'

interface GateProps extends NodeProps {
  feature: Feature
  /** While locked: not there at all, there once it is the next to open, or always there in grey. */
  locked?: 'hidden' | 'next' | 'grey'
  /** Text id of what the player has to do, shown below the lock. */
  hint?: string
  /** The way in: a button, an `Entry`. */
  children?: Children
}

const types = {
  hidden: SYSTEM_OPEN_CHECK_TYPE.HIDE,
  next: SYSTEM_OPEN_CHECK_TYPE.LOCK,
  grey: SYSTEM_OPEN_CHECK_TYPE.LOCKSHOW,
}

/** The way into a feature that opens later. A tap on its lock tells the player to be patient. */
export const Gate = ({ feature, locked = 'next', hint, children, w = 84, h = 96, ...props }: GateProps) => (
  <node
    name={`feature${feature}`}
    w={w}
    h={h}
    {...props}
    use={<SystemOpenCheck openId={feature} check_type={types[locked]} lockNode="@lock" />}
  >
    {children}
    <Button name="lock" w={w} h={h} active={false}>
      <Piece piece="lock" y={6} w={46} h={52} />
      {hint ? <Title langId={hint} y={-h / 2 - 14} w={w + 44} h={28} size={17} fill={GOLD} /> : null}
    </Button>
  </node>
)
