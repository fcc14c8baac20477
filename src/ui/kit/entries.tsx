import type { HandlerName, NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Badge } from './badges'
import { Icon } from './icons'
import { Piece } from './pictures'
import { Title } from './text'

interface EntryProps extends NodeProps {
  /** "atlas-Icons:feature_mail" */
  icon: string
  langId?: string
  text?: string
  onClick?: HandlerName
  /** Path of its red dot in the badge tree. */
  badge?: string
  size?: number
}

/** A way into a feature: an icon on a round base with its name below. */
export const Entry = ({ icon, langId, text, onClick, badge, size = 84, ...props }: EntryProps) => (
  <Button name="Entry" w={size} h={size + 12} onClick={onClick} {...props}>
    <Piece piece="pad" y={4} w={size} h={size} />
    <Icon name="icon" icon={icon} y={7} w={size * 0.72} h={size * 0.72} />
    <Title name="title" langId={langId} text={text} y={-size / 2 + 3} w={size + 40} h={26} size={18} />
    {badge ? <Badge path={badge} /> : null}
  </Button>
)
