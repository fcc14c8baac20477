import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { SwitchButton, SwitchFlag, SwitchType } from '@/ui/widgets/switchButton'
import { Picture, Piece } from './pictures'
import { Text, Title } from './text'

interface SwitchProps extends NodeProps {
  on?: boolean
  /** Gets the touch and the `SwitchButton`; read its `switchState`. */
  onSwitch?: HandlerName
}

/** On or off, with a knob that slides to the right for "on". `bind` gives the `SwitchButton`. */
export const Switch = ({ on = false, onSwitch, ...props }: SwitchProps) => (
  <SwitchButton
    w={92}
    h={48}
    switchType={SwitchType.HORIZONTAL_OPEN_RIGHT}
    switchFlag="@knob:SwitchFlag"
    light="@on"
    clickEvents={onSwitch}
    switchState={on}
    {...props}
  >
    <Piece piece="switch-off" w={92} h={48} />
    <Piece piece="switch-on" name="on" w={92} h={48} active={on} />
    <SwitchFlag name="knob" w={48} h={48}>
      <Piece piece="switch-knob" />
    </SwitchFlag>
  </SwitchButton>
)

interface CheckboxProps extends NodeProps {
  langId?: string
  text?: string
  on?: boolean
  /** Gets the `Toggle`. */
  onToggle?: HandlerName
}

/** A box to tick, with its words to the right. `bind` gives the `Toggle`. */
export const Checkbox = ({ langId, text, on = false, onToggle, w = 240, ...props }: CheckboxProps) => (
  <Toggle w={w} h={52} checkMark="@on" isChecked={on} onToggle={onToggle} {...props}>
    <Piece piece="check-off" x={-w / 2 + 24} w={46} h={46} />
    <Piece piece="check-on" name="on" x={-w / 2 + 24} w={46} h={46} active={on} />
    <Text name="title" langId={langId} text={text} align="left" x={-w / 2 + 56} w={w - 56} h={46} size={22} />
  </Toggle>
)

interface Choice {
  name?: string
  /** Reference of a picture: "atlas-Icons:star". */
  icon?: string
  langId?: string
  text?: string
}

interface ChoicesProps extends NodeProps {
  choices: Choice[]
  /** Gets the toggle that was chosen and its index. */
  onChoose?: HandlerName
  chosen?: number
  /** Height of one choice, and its width too unless `wide` names one. */
  size?: number
  wide?: number
  children?: Children
}

/** A row of small keys of which one is on: filters, kinds. `bind` gives the `ToggleGroup`. */
export const Choices = ({
  choices,
  onChoose,
  chosen = 0,
  size = 60,
  wide = size,
  ...props
}: ChoicesProps) => {
  const step = wide + 10
  return (
    <ToggleGroup w={step * choices.length - 10} h={size} onChoose={onChoose} {...props}>
      {choices.map(({ name, icon, langId, text }, i) => (
        <Toggle
          name={name ?? `choice${i + 1}`}
          x={(i - (choices.length - 1) / 2) * step}
          w={wide}
          h={size}
          checkMark="@on"
          background="@off"
          isChecked={i === chosen}
        >
          <Piece piece="btn-steel" name="off" w={wide} h={size} active={i !== chosen} />
          <Piece piece="btn-yellow" name="on" w={wide} h={size} active={i === chosen} />
          {icon ? <Picture name="icon" icon={icon} y={3} w={size - 20} h={size - 20} /> : null}
          {langId || text ? (
            <Title langId={langId} text={text} y={3} w={wide - 16} h={size - 20} size={23} />
          ) : null}
        </Toggle>
      ))}
    </ToggleGroup>
  )
}
