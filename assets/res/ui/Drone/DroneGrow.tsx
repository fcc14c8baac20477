/*
 * Lays out the drone's growth page, with the figure in the upper part and a sheet below it for
 * level, values, bonuses and the upgrade button. `DroneView` fills the sheet through bind names;
 * the value cards and bonuses come in groups under one bound parent. The upgrade button runs on
 * `DroneLevelButton` and reports through `onLevelUp`.
 */
import * as goods from '@/config/goods'
import type { NodeProps } from '@/engine/layout'
import { BlockInput } from '@/engine/widgets/blockInput'
import { DroneView } from '@/player/drone/droneView'
import { DroneFigure } from '@/ui/figures/droneFigureLayout'
import { DroneLevelButton } from '@/ui/growth/droneLevelButton'
import { BESIDE_FIGURE, LevelButton } from '@/ui/growth/levelButtonLayout'
import { ValueCard } from '@/ui/growth/valueCardLayout'
import { Bar } from '@/ui/kit/bars'
import { ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { TitlePlate } from '@/ui/kit/windows'
import { Grow } from '@/ui/widgets/grow'

/**
 * Height of the lower sheet. It stands 14 above the bottom, so its top is at 560, exactly where
 * the figure's area ends. Both are computed from this value.
 */
const SHEET = 546

/**
 * One small bonus: icon, label and value. The parts carry plain names instead of binds, since the
 * block is repeated; keep those names. Props come last, so a caller may override the size.
 */
const Bonus = (props: NodeProps) => (
  <node w={140} h={50} {...props}>
    <Icon name="Icon" x={-50} w={38} h={38} />
    <LangText name="Label" align="left" x={-26} y={11} w={90} h={22} size={17} fill={QUIET} />
    <LangText name="Value" langId="Public.AddPercent" align="left" x={-26} y={-11} w={90} h={26} size={22} />
  </node>
)

/**
 * `toBreak` lies over the progress bar at the same x, so the two share one strip. The click damage
 * card stands outside `upLvAtts` yet completes a two-by-two grid with its three cards. Bonuses are
 * 140 wide and 150 apart, and the last ends at x 310, inside the panel's 321.
 */
export default (
  <DroneView>
    <Page title="Drone.title" background="growth">
      <Top h={80}>
        <ItemCount goodID={goods.cash} x={86} w={170} />
        <ItemCount goodID={goods.can} x={268} w={150} />
      </Top>
      <Fill top={80} bottom={SHEET + 14}>
        <Top top={24} h={74}>
          <TitlePlate bindTitle="droneName" w={300} />
        </Top>
        <DroneFigure bind="stage" y={-12} use={<Grow above={0.5} zoom={0.2} />} />
      </Fill>
      <Bottom bottom={14} h={SHEET}>
        <Piece piece="window" w={692} h={SHEET} use={<BlockInput />}>
          <LangTitle bind="droneLv" langId="Public.Lv" x={-236} y={216} size={42} />
          <Bar bind="progress" color="yellow" x={91} y={216} w={460} h={42} />
          <LangTitle bind="toBreak" x={91} y={217} w={430} h={34} size={22} />
          <ValueCard
            name="clickDmg"
            bindNode="clickDmg"
            icon="atlas-HeadIcon:drone"
            langId="Drone.shot"
            x={-162}
            y={142}
          />
          <node bind="upLvAtts">
            <ValueCard x={162} y={142} />
            <ValueCard x={-162} y={56} />
            <ValueCard x={162} y={56} />
          </node>
          <Panel w={642} h={72} y={-28}>
            <LangText langId="Drone.bonus" align="left" x={-300} w={150} h={52} size={20} />
            <node bind="breakLvAtts">
              <Bonus name="bonus1" x={-60} />
              <Bonus x={90} />
              <Bonus x={240} />
            </node>
          </Panel>
          <LevelButton
            of={DroneLevelButton}
            y={-152}
            w={430}
            h={124}
            gains={BESIDE_FIGURE}
            onLevelUp="onLevelUp"
          />
        </Piece>
      </Bottom>
    </Page>
  </DroneView>
)
