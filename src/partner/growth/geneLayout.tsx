/*
 * Lays out the gene tab: a ladder of rows that scrolls, two goods counters with buttons and a
 * figure beside it, and a bubble on top. The strings in `bind` and `bindNode` name fields of the
 * enclosing row, box or tab, and those in `onClick` name methods, so a rename there has to be
 * repeated here.
 */
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { BlueButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { CostButton } from '@/ui/kit/costs'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOOD, INK, kit } from '@/ui/kit/style'
import { GeneBox } from './geneBox'
import { GeneRow } from './geneRow'
import { GeneTab } from './geneTab'

const W = 474
/** Three of them fill the list. */
const H = 136
/**
 * How far the skill buttons stand from the middle of a row. Being 150 wide, the right one spans 83
 * to 233 and so stays within the half row of 237.
 */
const SIDE = 158

/**
 * Half of the line that joins the genes, 68 high. The halves sit at 34 and -34, the lower one
 * turned round, so that they meet the halves of the neighbouring rows at the row's edges.
 */
const Turn = (props: NodeProps & { bind: string }) => <Part part="Genes:turn" w={316} h={H / 2} {...props} />

/**
 * Turned by 90 degrees it is 44 wide. Placed at 66 it spans 44 to 88, which bridges the gap
 * between the gene, ending at 56, and the skill button, starting at 83.
 */
const Strand = (props: NodeProps & { bind: string }) => (
  <Part part="Genes:strand" w={22} h={44} angle={90} {...props} />
)

/**
 * Both choices bind to the same names, which are arrays in `GeneRow`. They must be placed in the
 * order of `idx`, as the row fills them by position while the click passes `idx` on.
 */
const Choice = ({ idx }: { idx: number }) => (
  <Button
    bindNode="skills"
    name={`skill${idx + 1}`}
    x={idx ? SIDE : -SIDE}
    w={150}
    h={78}
    onClick={['openChoice', idx]}
    use={<Sprite image={kit('btn-yellow')} sizeMode="fill" />}
  >
    <LangText bind="names" y={4} w={132} h={56} size={20} lineHeight={22} fill={INK} overflow="shrink" />
    <Badge bindNode="skillBadges" x={62} y={30} />
  </Button>
)

/**
 * `openGene` and `openChoice` are methods of the tab and not of the row; the tab finds the row
 * again from the touch.
 */
const Gene = () => (
  <GeneRow name="gene" w={W} h={H}>
    <Turn bind="top" y={H / 4} />
    <Turn bind="bottom" y={-H / 4} angle={180} />
    <Strand bind="left" x={-66} />
    <Strand bind="right" x={66} />
    <Choice idx={0} />
    <Choice idx={1} />
    <Button name="att" w={112} h={112} onClick="openGene">
      <Part bind="creature" part="Genes:attack-asleep" w={112} h={112} />
      <Icon bind="sign" x={-40} y={-34} w={42} h={42} />
      <Amount bind="Num" x={22} y={-40} w={84} h={34} size={27} />
      <Badge bindNode="reddot" x={44} y={42} />
    </Button>
    <Piece piece="capsule" x={-170} y={18 - H / 2} w={122} h={36}>
      <LangTitle bind="lv" langId="Public.Lv" w={106} h={28} size={20} />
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

/**
 * Spacing and padding stay 0, because the halves of the line join only where rows touch. The
 * bubble is the last child, which lets it cover the others.
 */
export const GenePanel = (props: NodeProps & { onWake: string }) => (
  <GeneTab name="GeneNode" {...props}>
    <Part part="Genes:slide" x={-78} w={488} h={430} />
    <List bind="geneList" x={-78} w={W} h={3 * H} item={<Gene />} spacing={0} padding={0} entrance={false} />
    <ItemCount goodID={goods.cell} x={248} y={186} w={156} onAdd="onAddCell" />
    <ItemCount goodID={goods.virus} x={248} y={134} w={156} onAdd="onAddVirus" />
    <BlueButton
      name="geneAttributes"
      langId="pView.GeneAttTitle"
      x={246}
      y={64}
      w={156}
      h={76}
      size={21}
      onClick="onOpenGeneAttView"
    />
    <HelpButton langId="Help.Gene" x={298} y={-2} />
    <node x={234} y={-206}>
      <Piece piece="shadow" w={120} h={24} />
      <LoadNode scale={1.2} use={<Dweller who="nora" action="idel06" holds="horn" />} />
    </node>
    <Bubble />
  </GeneTab>
)
