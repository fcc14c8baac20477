/*
 * Lays out the vehicle page: the car on its lift, a bench below it with the garage or workshop
 * controls, an assist page, and a bar of three tabs. A tab choice goes to onBottomToggleChecked of
 * VehicleView, which reaches the pages through their bind names. The arrows beside the name step
 * to the previous or next vehicle through the same view.
 */
import * as goods from '@/config/goods'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { AssistPage } from '@/vehicle/garage/assistLayout'
import { Lift } from '@/vehicle/garage/liftLayout'
import { GaragePage, WorkshopPage } from '@/vehicle/garage/pageLayout'
import { VehicleView } from '@/vehicle/garage/vehicleView'

/**
 * Height of the bench. The lift stands at BENCH - 4 = 432, so it overlaps the bench's edge by 4
 * and no gap shows.
 */
const BENCH = 436

/**
 * Listed from left to right; the position becomes the tab's name and place. The size applies to
 * the picture of a chosen tab, while an unchosen one is drawn at 66.
 */
const TABS = [
  {
    langId: 'BaseCar.garage',
    icon: 'atlas-HeadIcon:fire_engine',
    size: 124,
    badge: RedDotConfig.VehicleGarageToggle(),
  },
  { langId: 'BaseCar.modification', icon: 'atlas-Car:part_Q6', size: 108 },
  {
    langId: 'BaseCar.SkillAssist',
    icon: 'atlas-Car:g_yingdi_ji003',
    size: 86,
    badge: RedDotConfig.VehicleAssistToggle(),
  },
]

/**
 * Place counts from 0 but names count from 1: place 0 is page1 at x -240, place 2 is page3 at 240.
 * The badge lies outside the on and off nodes, so switching them does not hide it.
 */
const PageTab = ({ langId, icon, size, badge, place }: (typeof TABS)[number] & { place: number }) => (
  <Toggle name={`page${place + 1}`} x={(place - 1) * 240} w={240} h={132} checkMark="@on" background="@off">
    <node name="off">
      <Piece piece="nav-off" y={-12} w={222} h={96} />
      <Picture icon={icon} x={-64} y={-10} w={66} h={66} />
      <Title langId={langId} x={30} y={-12} w={116} h={34} size={24} />
    </node>
    <node name="on">
      <Piece piece="nav-on" y={9} w={244} h={150} />
      <Picture icon={icon} y={30} w={size} h={size} />
      <Title langId={langId} y={-38} w={200} h={36} size={28} />
    </node>
    {badge ? <Badge path={badge} x={96} y={28} /> : null}
  </Toggle>
)

/**
 * The bench picture is 20 higher than its strip and moved down by 10, so its upper edge stays at
 * the strip's and the surplus hangs below. The tab bar comes last and lies over bench and assist
 * page; its BlockInput stops touches from falling through to them.
 */
export default (
  <VehicleView>
    <Page background="BaseVehicle/garage" title="BaseCar.garage">
      <Top h={80}>
        <ItemCount goodID={goods.vehiclePart} x={190} w={170} />
        <HelpButton langId="Help.Car" x={322} />
      </Top>
      <Bottom bottom={BENCH - 4} h={0}>
        <Lift bind="lift" />
      </Bottom>
      <Top top={84} h={70}>
        <Piece piece="title" w={420} h={70} />
        <LangTitle bind="nameLoc" y={1} w={350} h={44} size={30} fill={INK} edge={0} />
        <PieceButton piece="arrow" bindNode="previousBtn" scaleX={-1} x={-250} onClick="onPreviousClicked" />
        <PieceButton piece="arrow" bindNode="nextBtn" x={250} onClick="onNextClicked" />
      </Top>
      <Bottom h={BENCH}>
        <Part part="Garage:bench" w={740} h={BENCH + 20} y={-10} use={<BlockInput />} />
        <GaragePage bind="garageNode" />
        <WorkshopPage bind="modifyNode" y={(616 - BENCH) / 2} />
      </Bottom>
      <AssistPage bind="skillNode" />
      <Bottom h={132}>
        <Piece piece="nav-bar" w={720} h={132} use={<BlockInput />} />
        <ToggleGroup bind="carTC" onChoose="onBottomToggleChecked">
          {TABS.map((tab, place) => (
            <PageTab {...tab} place={place} />
          ))}
        </ToggleGroup>
      </Bottom>
    </Page>
  </VehicleView>
)
