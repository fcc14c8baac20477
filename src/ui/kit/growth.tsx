import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { ChangeLine } from '@/ui/growth/changeLine'
import { Cost } from '@/ui/growth/cost'
import { Icon } from './icons'
import { AmountText, LangText } from './labels'
import { List } from './lists'
import { Piece } from './pictures'
import { Row } from './rows'
import { GOOD, kit, QUIET } from './style'

const LINE = 60

/** Attributes in two columns: `bind` gives the `List`, which takes `fill(AttributeLine, …)`. */
export const AttributeList = ({ lines, w = 552, ...props }: NodeProps & { bind: string; lines: number }) => {
  const width = (w - 16) / 2
  return (
    <List
      w={w}
      h={lines * LINE + 8}
      across={2}
      spacing={6}
      item={
        <Row of={AttributeLine} w={width} h={LINE - 6}>
          <LangText bind="attName" align="left" x={16 - width / 2} y={2} w={width * 0.6} h={30} size={21} />
          <AmountText
            bind="attValue"
            align="right"
            x={width / 2 - 16}
            y={2}
            w={width * 0.29}
            h={30}
            size={23}
          />
        </Row>
      }
      {...props}
    />
  )
}

/** One attribute on a quiet line. `bind` gives the `AttributeLine`, of several lines all of them: `showEach`. */
export const Bonus = ({ w = 206, h = 24, ...props }: NodeProps & { bind: string }) => (
  <AttributeLine w={w} h={h} {...props}>
    <LangText bind="attName" align="left" x={-w / 2} w={w * 0.6} h={h} size={h * 0.78} />
    <AmountText bind="attValue" align="right" x={w / 2} w={w * 0.38} h={h} size={h * 0.83} />
  </AttributeLine>
)

/** Value, arrow, better value. `bind` gives the `ChangeLine`, of several lines all of them. */
export const Changes = ({ w = 540, h = 60, bind = 'changes', ...props }: NodeProps & { bind?: string }) => (
  <ChangeLine bind={bind} w={w} h={h} {...props} use={<Sprite image={kit('row')} sizeMode="fill" />}>
    <LangText bind="what" align="left" x={20 - w / 2} y={2} w={w * 0.39} h={32} size={23} fill={QUIET} />
    <LangText bind="before" langId="empty" x={w * 0.04} y={2} w={w * 0.2} h={34} size={26} />
    <Piece piece="arrow" x={w * 0.196} y={2} w={26} h={30} />
    <LangText bind="after" langId="empty" x={w * 0.36} y={2} w={w * 0.22} h={36} size={29} fill={GOOD} />
  </ChangeLine>
)

/** Icon and "have/need" on a dark capsule. `bind` gives the `Cost`. */
export const Price = ({ bind = 'cost', w = 190, h = 48, ...props }: NodeProps) => (
  <Cost bind={bind} w={w} h={h} {...props} use={<Sprite image={kit('capsule')} sizeMode="fill" />}>
    <Icon bind="icon" x={-w / 2 + 18} w={h} h={h} />
    <LangText bind="amounts" langId="Pubiic.Prog" x={20} y={1} w={w - 68} h={32} size={23} />
  </Cost>
)
