import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Bonus } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { INK, WHITE } from '@/ui/kit/style'
import { ExclusiveBonus } from './exclusiveBonus'
import { RelicOnShow } from './relicOnShow'

/** Behind names in the colours of grades. */
export const DARK = 0x2a1636

/** The place of honour: its plinth stands on y 0. `bind` gives the `RelicOnShow`. */
export const PlaceOfHonour = ({ ropes = true, ...props }: NodeProps & { ropes?: boolean }) => (
  <RelicOnShow {...props}>
    <Part bind="alcove" part="Museum:alcove-4" y={280} w={460} h={512} />
    {ropes ? <Part part="Museum:rope" x={-250} y={84} w={220} h={120} /> : null}
    {ropes ? <Part part="Museum:rope" x={250} y={84} w={220} h={120} /> : null}
    <Piece piece="shadow" w={340} h={50} />
    <Part part="Museum:plinth" y={76} w={270} h={190} />
    <Icon bind="picture" y={286} w={250} h={250} />
    <Part part="Museum:dome" y={322} w={286} h={316} />
    <Shape y={116} w={152} h={42} radius={21} color={DARK}>
      <LangText bind="qualityDesp" w={136} h={38} size={28} />
    </Shape>
    <Part part="Museum:brass" y={68} w={314} h={54}>
      <LangText bind="relicName" w={292} h={42} size={29} fill={INK} />
    </Part>
    <Stars bindNode="relicStars" y={20} />
  </RelicOnShow>
)

/** What it does for one partner only. `bind` gives the `ExclusiveBonus`. */
export const Exclusive = ({ w = 652, ...props }: NodeProps) => (
  <ExclusiveBonus w={w} h={112} {...props} use={<Shape radius={18} color={DARK} />}>
    <Icon bind="friend" x={58 - w / 2} w={92} h={92} />
    <LangText
      bind="exclusiveTitle"
      align="left"
      x={120 - w / 2}
      y={24}
      w={w - 140}
      h={32}
      size={24}
      fill={WHITE}
    />
    <Bonus bind="exclusiveList" x={48} y={-20} w={w - 144} h={30} />
  </ExclusiveBonus>
)
