/*
 * Lays out the parts of the gear screen as node trees: shelf boxes for the squad, the large
 * figure, the gear pieces, and the medicine and relic boxes. The bind names must match fields of
 * the component around them, and the onClick names its methods: Packed fills the fields of
 * PieceBox and calls onPieceInfo and onPieceUp. Where a field holds a Node, bindNode is used
 * instead of bind, as for suitPlate. A name bound repeatedly, such as bonuses, fills a list. Shelf
 * boxes stand 140 apart around slot 2, so slot 0 lies at -280.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle } from '@/engine/widgets/toggle'
import { PartnerStage } from '@/ui/figures/partnerStage'
import { Badge } from '@/ui/kit/badges'
import { Bonus } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK, QUIET } from '@/ui/kit/style'
import { MedicineSlot, RelicSlot } from '@/ui/kit/wornSlots'
import { Grow } from '@/ui/widgets/grow'
import { RotateAnim } from '@/ui/widgets/loops'
import { MedicineBox, RelicBox } from './extraBoxes'
import { PieceBox } from './pieceBox'
import { ToyBox } from './toyBox'

// Packages of the toy shop.

/** Somebody of the squad, in a box on the shelf. */
export const Boxed = ({ slot }: { slot: number }) => (
  <ToyBox
    name={`slot${slot}`}
    bind="boxes"
    x={(slot - 2) * 140}
    w={138}
    h={164}
    use={<Toggle checkMark="@on" background="@off" />}
  >
    <Part part="Toys:box-off" name="off" w={138} h={164} />
    <Part part="Toys:box-on" name="on" w={138} h={164} active={false} />
    <node y={15} w={104} h={86} use={<Mask />}>
      <PartnerStage bind="stage" y={-39} scale={0.53}>
        <LoadNode bind="figure" />
      </PartnerStage>
    </node>
    <Part part="Toys:plastic" y={15} w={112} h={94} />
    <LangTitle bind="label" y={-53} w={117} h={38} size={17} lineHeight={18} edge={0} />
    <Badge bindNode="redDot" x={56} y={62} active={false} />
  </ToyBox>
)

/** The chosen one, wired to the card; a burst is printed behind the head. */
export const Toy = (props: NodeProps) => (
  <node w={258} h={480} {...props}>
    <Part part="Toys:hollow" w={258} h={480} use={<Stretch />} />
    <node w={250} h={470} use={[<Stretch left={5} right={5} top={5} bottom={5} />, <Mask />]}>
      <Bottom h={120} w={250}>
        <node y={262} use={<Grow above={0.5} zoom={0.4} />}>
          <Part part="Toys:boom" w={300} h={300} use={<RotateAnim duration={40} />} />
        </node>
        <Piece piece="shadow" y={-16} w={210} h={44} />
        <PartnerStage bind="stage" x={14} y={-14} use={<Grow above={0.5} zoom={0.04} />}>
          <LoadNode bind="sparks" y={150} scale={2.2} />
          <node scale={2.5}>
            <LoadNode bind="figure" />
          </node>
          <Part part="Toys:tie" x={-8} y={88} w={155} h={42} />
          <LoadNode bind="arrows" y={40} scale={2} />
        </PartnerStage>
      </Bottom>
    </node>
    <Part part="Toys:plastic" w={258} h={480} use={<Stretch />} />
  </node>
)

/** Title, what it adds and the button, below the plastic. */
const LABELS = 126

/** A piece of gear in its plastic, what it does, and the way to make it better. */
export const Packed = ({ place, ...props }: NodeProps & { place: number }) => (
  <PieceBox name={`piece${place + 1}`} bind="pieces" w={202} h={236} {...props}>
    <Fill bottom={LABELS}>
      <Part part="Toys:hollow" w={202} h={110} use={<Stretch />} />
      <Part part="Toys:plastic" w={202} h={110} use={<Stretch />} />
      <Button name="Equip" x={-47} w={96} h={96} onClick="onPieceInfo" use={<Grow above={0.5} zoom={0.04} />}>
        <Icon bind="frame" w={98} h={98} />
        <Part part="Toys:shine" w={84} h={84} />
        <Icon bind="icon" w={78} h={78} />
      </Button>
      <LangTitle bind="level" langId="Public.Lv" x={50} y={33} w={92} h={30} size={24} />
      <Part part="Toys:plate" bindNode="suitPlate" x={50} y={-15} w={94} h={52}>
        <LangTitle bind="suit" y={11} w={88} h={22} size={17} edge={0} />
        <Amount bind="worn" y={-12} w={90} h={22} size={19} edge={0} />
      </Part>
    </Fill>
    <Bottom h={LABELS} w={202}>
      <Part part="Toys:label" y={34} w={202} h={60} />
      <LangTitle bind="pieceName" y={47} w={190} h={24} size={19} fill={INK} edge={0} />
      <Icon bind="gainIcon" x={-80} y={22} w={26} h={26} />
      <LangTitle bind="gain" x={13} y={23} w={158} h={24} size={18} fill={INK} edge={0} />
      <Button name="BtnLvUp" bind="button" y={-30} w={202} h={66} onClick="onPieceUp">
        <Icon bind="back" sizeMode="fill" w={202} h={66} />
        <LangTitle bind="step" y={15} w={190} h={28} size={22} />
        <LangTitle bindNode="maxLv" langId="pView.MaxLv" y={3} w={190} h={34} size={25} active={false} />
        <Icon bind="material" x={-34} y={-11} w={28} h={28} />
        <Amount bind="cost" align="left" x={-16} y={-11} w={100} h={24} size={19} />
      </Button>
    </Bottom>
  </PieceBox>
)

/** The parts that medicine and relic have in common. */
const extra = (hint: string) => [
  <Part part="Toys:label" x={57} y={28} w={212} h={90} />,
  <LangTitle bind="boxName" x={57} y={57} w={200} h={22} size={19} fill={INK} edge={0} />,
  ...[38, 20, 2].map(y => <Bonus bind="bonuses" x={57} y={y} w={194} h={21} />),
  <LangText bind="hint" langId={hint} x={57} y={15} w={194} h={50} size={18} lineHeight={21} fill={QUIET} />,
  <Button name="BtnLvUpMedicine" bind="button" x={57} y={-46} w={212} h={52} onClick="press">
    <Icon bind="back" sizeMode="fill" w={212} h={52} />
    <LangTitle bind="caption" y={2} w={190} h={30} size={22} />
    <Badge bindNode="badge" x={102} y={20} active={false} />
  </Button>,
]

/**
 * The width of 326 is split in two. The plastic, 112 wide around -106, reaches from -162 to -50
 * and covers just the slot; the label and the button, 212 wide around 57, reach from -49 to 163
 * and stay uncovered. Moving one side means moving the other. The hint lies where the three bonus
 * lines are, so the two must not show together, which ExtraBox.fill sees to. The hint text given
 * here is a first value: MedicineBox sets it again in both states without medicine.
 */
export const PackedMedicine = (props: NodeProps) => (
  <MedicineBox w={326} h={146} {...props}>
    <Part part="Toys:hollow" w={326} h={146} />
    <MedicineSlot bind="slot" x={-106} />
    {extra('Medicine.hint')}
    <Part part="Toys:plastic" x={-106} w={112} h={144} />
  </MedicineBox>
)

/**
 * Has the same measures as the medicine box, since the shared parts carry fixed positions. Unlike
 * there, RelicBox never changes the hint text, so the id given here is what the player reads while
 * no relic is worn. The props come after w and h and can override them, but the children keep
 * their own numbers and wouldn't follow a new size. The button in the shared parts is named
 * BtnLvUpMedicine in both boxes, so that name alone doesn't tell them apart.
 */
export const PackedRelic = (props: NodeProps) => (
  <RelicBox w={326} h={146} {...props}>
    <Part part="Toys:hollow" w={326} h={146} />
    <RelicSlot bind="slot" x={-106} group="Box" />
    {extra('Holy.hint')}
    <Part part="Toys:plastic" x={-106} w={112} h={144} />
  </RelicBox>
)
