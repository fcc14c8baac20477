/*
 * Lays out the gem tab: four sockets to choose from, the bonuses of the gems and a row of buttons.
 * GemTab holds the behaviour and is reached through bind names and through method names given as
 * text. A table describes the sockets, so they share one component and differ in colour, caption
 * and gem.
 */
import type { NodeProps } from '@/engine/layout'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Badge } from '@/ui/kit/badges'
import { BlueButton, Buttons, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { HelpButton } from '@/ui/kit/help'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { GemTab } from './gemTab'

/** By colour of the socket: its frame, its name and the gem that it waits for. */
const SOCKETS = [
  ['red', 'pGrow.gem.red', 'ruby'],
  ['gold', 'pGrow.gem.yellow', 'topaz'],
  ['blue', 'pGrow.gem.blue', 'sapphire'],
  ['green', 'pGrow.gem.green', 'emerald'],
]

/**
 * Side of a socket. The sockets stand 158 apart, which leaves gaps of 18.
 */
const SIZE = 140

interface SocketProps extends NodeProps {
  color: string
  langId: string
  gem: string
}

/**
 * A socket has two faces in one place: "empty", with a faint gem and a plus, and "GoodsItem",
 * which starts hidden. The mark "on" is 18 larger than the socket, so it stands out by 9 on each
 * side when chosen.
 */
const Socket = ({ color, langId, gem, ...props }: SocketProps) => (
  <Toggle name={color} w={SIZE} h={SIZE} checkMark="@on" {...props}>
    <node name="empty">
      <Piece piece={`cell-${color}`} w={SIZE} h={SIZE} />
      <Picture icon={`atlas-Gem:${gem}_5`} w={104} h={104} opacity={130} />
      <Piece piece="plus" name="plus" x={46} y={-46} w={50} h={50} />
    </node>
    <ItemCell name="GoodsItem" size={SIZE} active={false} />
    <Piece piece="cell-on" name="on" w={SIZE + 18} h={SIZE + 18} active={false} />
    <LangTitle name="title" langId={langId} y={-96} w={150} h={34} size={26} />
    <Badge x={62} y={62} />
  </Toggle>
)

/**
 * Sockets stand at x -237, -79, 79 and 237, in the order red, gold, blue, green. The badge rules
 * list blue before yellow, so an index from there does not fit here. The four bonuses fill two
 * columns, k 2 being on the left of the second line. The text noGemEquiped lies across the same
 * area and would overlap them if both were visible.
 */
export const GemPanel = (props: NodeProps) => (
  <GemTab name="GemNode" {...props}>
    <Panel y={87} w={644} h={248}>
      <ToggleGroup bind="gemsTC" onChoose="OnGemToggleChecked">
        {SOCKETS.map(([color, langId, gem], i) => (
          <Socket color={color} langId={langId} gem={gem} x={-237 + 158 * i} y={20} />
        ))}
      </ToggleGroup>
    </Panel>
    <LangText bind="noGemEquiped" y={-80} w={600} h={44} size={28} />
    {[0, 1, 2, 3].map(k => (
      <Bonus bind="gemAtts" x={k % 2 ? 164 : -164} y={k < 2 ? -62 : -94} w={300} h={32} />
    ))}
    <Buttons y={-170} w={640} h={84}>
      <BlueButton
        name="gemAttributes"
        langId="GemsAtt.Title"
        w={186}
        h={84}
        size={24}
        onClick="OnGemAttViewClicked"
      />
      <GreenButton
        name="gemEquip"
        bindNode="gemEquip"
        langId="GemsBag.Replace"
        w={172}
        h={84}
        onClick="onReplace"
      >
        <Badge bindNode="reddotReplace" />
      </GreenButton>
      <YellowButton
        name="gemOneKeyCompose"
        bindNode="gemOneKeyCompose"
        langId="pGrow.gem.upgrade"
        w={172}
        h={84}
        onClick="onCompose"
      >
        <Badge bindNode="reddotOneKey" />
      </YellowButton>
      <HelpButton langId="Help.Gem" />
    </Buttons>
  </GemTab>
)
