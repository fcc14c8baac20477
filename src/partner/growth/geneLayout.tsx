import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { CostButton } from '@/ui/kit/costs'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOOD, INK, kit } from '@/ui/kit/style'
import { GeneBox } from './geneBox'
import { GeneRow } from './geneRow'
import { GeneTab } from './geneTab'

const W = 470
const H = 126
const SIDE = 152

const Strand = ({ bind, ...props }: NodeProps & { bind: string }) => (
  <Part bind={bind} part="Genes:strand" w={22} {...props} />
)

const Choice = ({ idx }: { idx: number }) => (
  <Button
    bindNode="skills"
    name={`skill${idx + 1}`}
    x={idx ? SIDE : -SIDE}
    w={144}
    h={72}
    onClick={['openChoice', idx]}
    use={<Sprite image={kit('btn-yellow')} sizeMode="fill" />}
  >
    <LangText bind="names" y={4} w={128} h={52} size={18} lineHeight={20} fill={INK} overflow="shrink" />
    <Badge bindNode="skillBadges" x={62} y={28} />
  </Button>
)

const Gene = () => (
  <GeneRow name="gene" w={W} h={H}>
    <Strand bind="top" y={H / 2 - 6} h={30} />
    <Strand bind="bottom" y={6 - H / 2} h={30} />
    <Strand bind="left" x={-62} h={44} angle={90} />
    <Strand bind="right" x={62} h={44} angle={90} />
    <Choice idx={0} />
    <Choice idx={1} />
    <Button name="att" w={96} h={96} onClick="openGene">
      <Part bind="creature" part="Genes:attack-asleep" w={94} h={94} />
      <Icon bind="sign" x={-34} y={-28} w={36} h={36} />
      <Amount bind="Num" x={16} y={-34} w={70} h={28} size={22} />
      <Badge bindNode="reddot" x={38} y={36} />
    </Button>
    <Piece piece="capsule" x={-78} y={8 - H / 2} w={104} h={32}>
      <LangTitle bind="lv" langId="Public.Lv" w={92} h={24} size={18} />
    </Piece>
  </GeneRow>
)

/** Lies over everything; a tap beside the bubble closes it. */
const Bubble = () => (
  <GeneBox bind="geneActiveBox" active={false}>
    <Button name="aside" w={2000} h={4000} pressScale={1} disabledAudio onClick="onHideGeneActiveBox" />
    <node bindNode="widget" w={330} h={262}>
      <Part
        bindNode="bubble"
        part="Genes:bubble"
        w={330}
        h={262}
        use={<Button pressScale={1} disabledAudio />}
      />
      <LangTitle bind="Title" y={76} w={250} h={36} size={27} />
      <LangText bind="Desc" y={26} w={256} h={66} size={19} lineHeight={22} overflow="shrink" />
      <LangText bind="attName" align="left" x={-112} y={26} w={130} h={32} size={23} />
      <Amount bind="attValue" align="right" x={112} y={26} w={96} h={36} size={28} fill={GOOD} />
      <CostButton bind="CostButton" y={-52} w={230} h={84} onClick="activate" />
    </node>
  </GeneBox>
)

export const GenePanel = (props: NodeProps & { onWake: string }) => (
  <GeneTab name="GeneNode" {...props}>
    <Panel x={-76} y={-4} w={488} h={422} />
    <List
      bind="geneList"
      x={-76}
      y={-4}
      w={W}
      h={410}
      item={<Gene />}
      spacing={0}
      padding={0}
      entrance={false}
    />
    <ItemCount goodID={goods.cell} x={248} y={164} w={156} onAdd="onAddCell" />
    <ItemCount goodID={goods.virus} x={248} y={104} w={156} onAdd="onAddVirus" />
    <PieceButton
      name="geneAttributes"
      piece="power"
      x={214}
      y={36}
      w={66}
      h={66}
      onClick="onOpenGeneAttView"
    />
    <HelpButton langId="Help.Gene" x={286} y={36} />
    <node x={250} y={-206}>
      <Piece piece="shadow" w={120} h={24} />
      <LoadNode scale={1.2} use={<Dweller who="nora" action="idel06" holds="horn" />} />
    </node>
    <Bubble />
  </GeneTab>
)
