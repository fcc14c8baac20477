import { LoadNode } from '@/core/res/loadNode'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ChestFigure } from '@/player/chest/chestFigure'
import { ChestTab } from '@/player/chest/chestTab'
import { Chest } from '@/player/chest/layout'
import { Score } from '@/player/chest/scoreLayout'
import { Stage } from '@/player/chest/stageLayout'
import { SupplyChest } from '@/player/chest/supplyChest'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { Checkbox } from '@/ui/kit/toggles'
import { TitlePlate } from '@/ui/kit/windows'
import { FlyerComp } from '@/ui/widgets/flyerComp'

const KINDS = [0, 1, 2, 3, 4]
const SHEET = 268

const Tab = ({ kind }: { kind: number }) => (
  <ChestTab
    name={`chest${kind + 1}`}
    bind="tabs"
    tag={`chest_checked_0${kind + 1}`}
    x={128 * (kind - 2)}
    w={120}
    h={128}
    use={<Toggle checkMark="@on" background="@off" onToggle={['onToggleCheck', kind]} />}
  >
    <Piece piece="row" name="off" w={120} h={128} />
    <Piece piece="row-on" name="on" w={120} h={128} active={false} />
    <Chest size={1.1} y={-14} />
    <Amount bind="LabelNum" y={-42} w={104} h={30} size={24} />
    <Badge bindNode="redDot" />
  </ChestTab>
)

const Choice = () => (
  <Piece piece="window" name="sheet" w={692} h={SHEET} use={<BlockInput />}>
    <ToggleGroup name="kinds" y={48} w={640} h={128}>
      {KINDS.map(kind => (
        <Tab kind={kind} />
      ))}
    </ToggleGroup>
    <HelpButton langId="Help.SupplyChest" x={-290} y={-72} />
    <GreenButton
      name="open"
      bind="openBtn"
      bindText="openLabel"
      tag="chest_open_chest_01"
      x={-30}
      y={-72}
      w={340}
      h={92}
      size={36}
      onClick="onClickOpenBox"
    />
    <Checkbox
      bind="skipToggle"
      langId="Chest.Skip"
      x={244}
      y={-72}
      w={150}
      onToggle="OnSkipAnimToggleCheck"
    />
  </Piece>
)

export default (
  <SupplyChest>
    <Page tab background="stage">
      <Top top={12} h={116}>
        <Score />
      </Top>
      <Top top={148} h={74}>
        <TitlePlate bindTitle="chestName" w={360} />
      </Top>
      <Top top={226} h={60}>
        <LangTitle bind="chestIntro" w={600} h={60} size={24} />
      </Top>
      <Bottom bottom={14} h={SHEET}>
        <Choice />
      </Bottom>
      <Bottom bottom={SHEET + 110} h={0}>
        <PieceButton
          name="previous"
          bindNode="previousBtn"
          piece="arrow"
          x={-290}
          y={140}
          scaleX={-1}
          w={64}
          h={74}
          onClick="onPreviousBtnClicked"
        />
        <PieceButton
          name="next"
          bindNode="nextBtn"
          piece="arrow"
          x={290}
          y={140}
          w={64}
          h={74}
          onClick="onNextBtnClicked"
        />
        <Stage />
      </Bottom>
    </Page>
    <FlyerComp bind="flyer" flyer={<LoadNode scale={1.3} use={<ChestFigure />} />} />
  </SupplyChest>
)
