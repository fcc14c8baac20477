import type { NodeProps } from '@/engine/layout'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Badge } from '@/ui/kit/badges'
import { Buttons, GreenButton, PieceButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { HelpButton } from '@/ui/kit/help'
import { LangText } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { GemTab } from './gemTab'

/** By colour of the socket: its frame and its name. */
const SOCKETS = [
  ['red', 'pGrow.gem.red'],
  ['gold', 'pGrow.gem.yellow'],
  ['blue', 'pGrow.gem.blue'],
  ['green', 'pGrow.gem.green'],
]

const Socket = ({ color, langId, ...props }: NodeProps & { color: string; langId: string }) => (
  <Toggle name={color} w={128} h={128} checkMark="@on" {...props}>
    <node name="empty">
      <Piece piece={`cell-${color}`} w={120} h={120} opacity={150} />
      <Piece piece="plus" name="plus" w={48} h={48} />
    </node>
    <ItemCell name="GoodsItem" size={120} active={false} />
    <Piece piece="cell-on" name="on" w={136} h={136} active={false} />
    <LangText name="title" langId={langId} y={-84} w={140} h={30} size={22} />
    <Badge x={52} y={52} />
  </Toggle>
)

export const GemPanel = (props: NodeProps) => (
  <GemTab name="GemNode" {...props}>
    <Panel y={95} w={640} h={230}>
      <ToggleGroup bind="gemsTC" onChoose="OnGemToggleChecked">
        {SOCKETS.map(([color, langId], i) => (
          <Socket color={color} langId={langId} x={-231 + 154 * i} y={18} />
        ))}
      </ToggleGroup>
    </Panel>
    <LangText bind="noGemEquiped" y={-70} w={560} h={40} size={24} />
    <PieceButton
      name="gemAttributes"
      piece="power"
      x={-284}
      y={-160}
      w={68}
      h={68}
      onClick="OnGemAttViewClicked"
    />
    <HelpButton langId="Help.Gem" x={284} y={-160} />
    {[0, 1, 2, 3].map(k => (
      <Bonus bind="gemAtts" x={k % 2 ? 160 : -160} y={k < 2 ? -46 : -80} w={286} h={30} />
    ))}
    <Buttons y={-160} w={470} h={96}>
      <GreenButton
        name="gemEquip"
        bindNode="gemEquip"
        langId="GemsBag.Replace"
        w={226}
        h={96}
        onClick="onReplace"
      >
        <Badge bindNode="reddotReplace" />
      </GreenButton>
      <YellowButton
        name="gemOneKeyCompose"
        bindNode="gemOneKeyCompose"
        langId="pGrow.gem.upgrade"
        w={226}
        h={96}
        onClick="onCompose"
      >
        <Badge bindNode="reddotOneKey" />
      </YellowButton>
    </Buttons>
  </GemTab>
)
