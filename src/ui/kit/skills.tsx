import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import type { GroupName } from '@/ui/groups'
import { SkillButton } from '@/ui/growth/skillButton'
import { Icon } from './icons'
import { LangText } from './labels'
import { kit } from './style'

/** A skill of a partner. `bind` gives the `SkillButton`, of several all of them: `showEach`. */
export const Skill = ({
  w = 155,
  h = 58,
  size = 17,
  ...props
}: NodeProps & { size?: number; group?: GroupName }) => (
  <SkillButton
    w={w}
    h={h}
    {...props}
    use={[<Sprite image={kit('inner')} sizeMode="fill" />, <Button onClick="press" />]}
  >
    <Icon bind="icon" x={20 - w / 2} w={34} h={34} />
    <LangText
      bind="skillName"
      align="left"
      x={40 - w / 2}
      y={1}
      w={w - 46}
      size={size}
      lineHeight={size + 2}
    />
  </SkillButton>
)
