/*
 * Lays out the supply chest screen: five chests on parachutes to choose from, a sheet with the
 * chosen chest's name and intro, a stage, and the button that opens. The parachutes are toggles in
 * one group and report their index, while the arrows on both sides of the sheet offer a second way
 * to step through them. Most rows are placed by their distance from the bottom edge, so their
 * offsets and heights have to be changed together.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ChestTab } from '@/player/chest/chestTab'
import { Chest } from '@/player/chest/layout'
import { Score } from '@/player/chest/scoreLayout'
import { Stage } from '@/player/chest/stageLayout'
import { SupplyChest } from '@/player/chest/supplyChest'
import { ChestFigure } from '@/ui/figures/chestFigure'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Checkbox } from '@/ui/kit/toggles'
import { FlyerComp } from '@/ui/widgets/flyerComp'
import { Grow } from '@/ui/widgets/grow'

/** Heights of the parachutes, and the share of a tall phone's extra sky above each. */
const PARACHUTES = [
  { y: 306, above: 0.42 },
  { y: 334, above: 0.16 },
  { y: 312, above: 0.5 },
  { y: 338, above: 0.2 },
  { y: 308, above: 0.46 },
]

/**
 * The kind counts from 0, and so does the argument of onToggleCheck, but names, canopy parts and
 * lesson tags count from 1: kind 0 is chest1, canopy-1 and chest_checked_01. Subtracting 2 centres
 * exactly five, from x = -276 to 276; a sixth would land at 414, outside the width of 720. The off
 * node is empty but has to stay, because the Toggle names it as its background.
 */
const Parachute = ({ kind }: { kind: number }) => (
  <ChestTab
    name={`chest${kind + 1}`}
    bind="tabs"
    x={138 * (kind - 2)}
    y={PARACHUTES[kind].y}
    w={134}
    h={256}
    ay={0.57}
    use={[
      <Toggle checkMark="@on" background="@off" onToggle={['onToggleCheck', kind]} />,
      <Grow above={PARACHUTES[kind].above} />,
      <Lesson tag={`chest_checked_0${kind + 1}`} show={[140, 270]} />,
    ]}
  >
    <node name="off" />
    <node name="on" y={-20} active={false}>
      <Piece piece="glow-gold" w={270} h={330} />
      <Piece piece="rays" y={-50} w={220} h={220} />
    </node>
    <Part part={`Drop:canopy-${kind + 1}`} y={16} w={126} h={181} />
    <Chest size={0.82} y={-100} />
    <Piece piece="capsule" y={-112} w={84} h={34}>
      <Amount bind="LabelNum" w={72} h={28} size={22} />
    </Piece>
    <Badge bindNode="redDot" x={46} y={-40} />
  </ChestTab>
)

/**
 * The rows stack up from the bottom: buttons from 146 to 254, the sheet from 272 to 390. The
 * arrows have a row of height 0 at 334, close to the middle of the sheet at 331, so move them
 * along with it. The left arrow is the same piece mirrored by scaleX = -1. The Lesson repeats the
 * size of the open button, 380 by 104, and must follow it. The flyer is handed over as a template
 * outside the Page, so it is not part of the page's layout.
 */
export default (
  <SupplyChest>
    <Page background="SupplyChest/drop-zone" stands="bottom">
      <Top top={52} h={116}>
        <Score />
      </Top>
      <ToggleGroup name="kinds" w={720} h={220}>
        {PARACHUTES.map((_, kind) => (
          <Parachute kind={kind} />
        ))}
      </ToggleGroup>
      <Bottom bottom={272} h={118}>
        <Part part="Drop:post-note" name="sheet">
          <LangTitle bind="chestName" y={22} w={390} h={40} size={32} fill="#3b2447" edge={0} />
          <LangTitle bind="chestIntro" y={-16} w={390} h={46} size={20} fill="#7a5468" edge={0} />
        </Part>
      </Bottom>
      <Bottom bottom={146} h={108}>
        <HelpButton langId="Help.SupplyChest" x={-310} />
        <GreenButton
          name="open"
          bind="openBtn"
          bindText="openLabel"
          x={-30}
          w={380}
          h={104}
          size={40}
          onClick="onClickOpenBox"
          use={<Lesson bind="openGuide" tag="chest_open_chest_01" show={[380, 104]} />}
        />
        <Piece piece="row" x={262} w={172} h={66} />
        <Checkbox bind="skipToggle" langId="Chest.Skip" x={264} w={150} onToggle="OnSkipAnimToggleCheck" />
      </Bottom>
      <Bottom bottom={334} h={0}>
        <PieceButton
          name="previous"
          bindNode="previousBtn"
          piece="arrow"
          x={-320}
          scaleX={-1}
          w={64}
          h={74}
          onClick="onPreviousBtnClicked"
        />
        <PieceButton
          name="next"
          bindNode="nextBtn"
          piece="arrow"
          x={320}
          w={64}
          h={74}
          onClick="onNextBtnClicked"
        />
      </Bottom>
      <Bottom bottom={438} h={0}>
        <node use={<Grow above={0.5} zoom={0.07} />}>
          <Stage />
        </node>
      </Bottom>
    </Page>
    <FlyerComp bind="flyer" flyer={<LoadNode scale={1.3} use={<ChestFigure />} />} />
  </SupplyChest>
)
