/*
 * Draws the two kinds of task row, one headed by an icon with its points, the other by the item it
 * pays. Both are rows of TaskRow and share the text, bar and buttons below. Each bind names the
 * TaskRow field that receives the piece, so renaming one side means renaming the other; the
 * onClick names are methods of TaskPage.
 */
import { Bar } from '@/ui/kit/bars'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Amount, LangText } from '@/ui/kit/labels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { TaskRow } from './taskRow'

/**
 * One spot for both buttons and the received mark, as TaskRow switches between them.
 */
const BUTTON = { x: 240, w: 140, h: 74 }

/** A task that earns activity points, drawn as `icon`. */
export const ActivityTask = ({ icon }: { icon: string }) => (
  <Row of={TaskRow} w={650} h={116}>
    <Picture name="activeIcon" icon={`atlas-Task:${icon}`} x={-272} y={12} w={62} h={62} />
    <LangText name="labelHuoyue" bind="score" langId="Task.Score" x={-272} y={-34} w={92} h={24} size={18} />
    <Progress w={350} />
    <Part part="Fridge:magnet-avocado" x={-306} y={40} angle={16} />
    <Buttons />
  </Row>
)

/** An achievement with what it pays. */
export const Achievement = () => (
  <Row of={TaskRow} w={650} h={116}>
    <ItemCell bind="GoodsItem" x={-270} size={84} />
    <Progress w={244} />
    <Part part="Fridge:magnet-avocado" x={-306} y={40} angle={16} />
    <LangText
      name="scoreDesp"
      bind="score"
      langId="Task.AchievementScore"
      align="left"
      x={50}
      y={-22}
      w={100}
      h={26}
      size={19}
      fill={QUIET}
    />
    <Buttons />
  </Row>
)

const LEFT = -212

/**
 * Text and bar share the left edge LEFT. Adding w / 2 gives the bar's middle: a width of 350 puts
 * it at -37, and 244 at -90, which leaves an achievement room for its points on the right.
 */
const Progress = ({ w }: { w: number }) => (
  <node name="way">
    <LangText bind="taskDesp" align="left" x={LEFT} y={24} w={360} h={36} size={25} />
    <Bar bind="ProgressBar" color="yellow" x={LEFT + w / 2} y={-22} w={w} h={32} />
    <Amount name="Label" bind="progress" x={LEFT + w / 2} y={-21} w={w - 40} h={26} size={20} />
  </node>
)

/** One of them shows. */
const Buttons = () => (
  <node name="buttons">
    <BlueButton bind="btnGoto" langId="Activity.Goto" {...BUTTON} onClick="onClickGoto" />
    <GreenButton
      name="btnReward"
      bindNode="btnReward"
      langId="Public.canClaimed"
      {...BUTTON}
      onClick="onClickReward"
    />
    <node bind="received" x={BUTTON.x}>
      <Piece piece="check" y={12} w={58} h={50} />
      <LangText langId="public.Awarded" y={-32} w={130} h={24} size={19} fill={QUIET} />
    </node>
  </node>
)
