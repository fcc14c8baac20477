/*
 * Lays out the equipment page as a toy package: partner toggles on top, a printed card with the
 * figure and its gear fixed to it, and a foot with the reset and enhance buttons. `EquipmentView`
 * wraps it all and receives the medicine, relic, partner name and buttons by bind name, while
 * partner toggles and gear are told apart by number. The page leaves a strip free at the top, and
 * its own bar is placed there to show wrenches and mushrooms. Later siblings lie in front, so the
 * card comes before whatever is fixed to it.
 */
import * as goods from '@/config/goods'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { ToggleGroup } from '@/engine/widgets/toggle'
import { EquipmentView } from '@/gear/equipment/equipmentView'
import { Boxed, Packed, PackedMedicine, PackedRelic, Toy } from '@/gear/equipment/layout'
import { Badge } from '@/ui/kit/badges'
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { Fill, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'

/**
 * Height of the top strip. The page is inset by this much and the bar is then moved up by the same
 * amount, so both must use this value or a gap or overlap appears.
 */
const BAR = 80

/** Takes the place of the assets bar: here wrenches and mushrooms count. */
const Bar = () => (
  <Top top={-BAR} h={BAR}>
    <Piece piece="nav-bar" scaleY={-1} w={720} h={BAR} use={<BlockInput />} />
    <Title langId="NavigationBar.Equip.Title" align="left" x={-334} w={220} h={46} size={33} />
    <ItemCount name="banshouNum" goodID={goods.wrench} x={32} w={190} onAdd="onAddBanShouBtnClicked" />
    <ItemCount name="moguNum" goodID={goods.mushroom} x={248} w={190} onAdd="onAddMoguBtnClicked" />
  </Top>
)

/** The printed card on which everything is fixed. */
const Card = () => (
  <node name="card" y={-92} w={700} h={876} use={<Grow above={0.55} share={0.45} />}>
    <Fill top={10} bottom={10} side={10}>
      <node use={[<Stretch />, <Mask />]}>
        <Sprite image="res/ui/Equipment/texture/package" y={60} w={720} h={1400} sizeMode="fill" />
      </node>
    </Fill>
    <Part part="Toys:rim" w={700} h={876} use={<Stretch />} />
  </node>
)

/**
 * Most positions here depend on the card, which spans y 346 down to -530. The toggles end at 364,
 * just above it, and the logo straddles its top edge. Gear places 0 and 1 form the upper row, 2
 * and 3 the lower, with the even numbers on the left; the numbers, not the positions, identify
 * them. Foot pieces are placed relative to y -440, so the coupon ends at -506, still on the card.
 * The background blocks input, so touches beside the buttons go no further. The red dot on the
 * enhance button starts hidden. `Bar` is last and lies in front of the rest.
 */
export default (
  <EquipmentView>
    <node name="Page" use={<FullScreen top={BAR} bottom={132} />}>
      <Sprite
        name="background"
        image="res/ui/Equipment/texture/shop"
        ay={1}
        y={818}
        w={720}
        h={1700}
        sizeMode="fill"
        use={[<BlockInput />, <Cover />, <Grow above={0.55} />]}
      />
      <Fill bindNode="package">
        <ToggleGroup
          name="formationToggles"
          y={446}
          w={700}
          h={164}
          onChoose="onPartnerToggleCheck"
          use={<Grow above={0.55} />}
        >
          {[0, 1, 2, 3, 4].map(slot => (
            <Boxed slot={slot} />
          ))}
        </ToggleGroup>
        <Card />
        <Toy y={34} use={<Grow above={0.55} share={0.4} />} />
        <Packed place={0} x={-233} y={156} use={<Grow above={0.55} share={0.2} />} />
        <Packed place={1} x={233} y={156} use={<Grow above={0.55} share={0.2} />} />
        <Packed place={2} x={-233} y={-88} use={<Grow above={0.75} share={0.2} />} />
        <Packed place={3} x={233} y={-88} use={<Grow above={0.75} share={0.2} />} />
        <Part part="Toys:logo" y={312} w={430} h={78} use={<Grow above={0.55} />}>
          <LangTitle bind="partnerName" y={1} w={376} h={52} size={42} angle={2} />
        </Part>
        <PackedMedicine bind="medicine" x={-171} y={-288} use={<Grow above={0.95} />} />
        <PackedRelic bind="relic" x={171} y={-288} use={<Grow above={0.95} />} />
        <node name="foot" y={-440} use={<Grow above={0.98} />}>
          <Part part="Toys:burst" x={102} w={452} h={150} />
          <Picture icon="atlas-HeadIcon:gobbo" x={-222} y={36} w={112} h={112} angle={4} />
          <Button name="resetBtn" x={-244} y={-30} w={170} h={72} onClick="onClickEquipReset">
            <Part part="Toys:coupon" w={170} h={72} />
            <Picture
              bindNode="scissors"
              icon="atlas-Toys:scissors"
              x={-62}
              y={22}
              w={44}
              h={44}
              angle={-20}
            />
            <Title langId="Equip.ResetAll" x={8} w={124} size={18} fill={INK} edge={0} />
          </Button>
          <GreenButton
            name="enHangceBtn"
            bindNode="enHangceBtn"
            bindText="onKeyEnhanceLabel"
            langId="Equip.EnhanceAll"
            x={102}
            w={380}
            h={96}
            size={38}
            onClick="onEnhanceAll"
          >
            <Badge bindNode="enhanceDot" active={false} />
          </GreenButton>
        </node>
      </Fill>
      <Bar />
    </node>
  </EquipmentView>
)
