/*
 * Lays out the screen on which a battle is replayed: the scene with its places and ground layers,
 * a header, the controls at the lower edge and the result boxes. The header exists twice, as Duel
 * for two sides and as Boss for one large enemy. Duel starts visible and Boss inactive, and
 * BattleUI reaches them through the bindings top and top2. Results receives one box per outcome,
 * keyed by name, and stands beside the screen node rather than in it, so the boxes are not part of
 * what that node covers.
 */
import { Assists } from '@/battle/field/assistLayout'
import { Backdrop } from '@/battle/field/backdrop'
import { at, Field, groundLayers, Place } from '@/battle/field/groundLayout'
import { headBar } from '@/battle/hud/headBarLayout'
import { BattleUI } from '@/battle/replay/battleUI'
import {
  ArenaLoseBox,
  ArenaWinBox,
  BossRecordBox,
  BossResultBox,
  LoseBox,
  WinBox,
} from '@/battle/replay/resultLayout'
import { Results } from '@/battle/replay/results'
import { SideBar } from '@/battle/replay/sideBar'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Cover } from '@/ui/sight/cover'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'

/** The fight stands lower and larger than on the main screen: here no bars need the lower edge. */
const NEARER = 1.05
/**
 * Portraits on each side.
 */
const FIGHTERS = 6
/**
 * Step between portraits. Six cells of 46 at this step span 5 * 50 + 46 = 296, exactly the width
 * of the health bar above them.
 */
const CELL = 50
/** In front of the screen below until the place of the battle is there. */
const SKY = 0x7fd3f7

/** Health, power and portraits of one side. The right one is laid out as in a mirror. */
const Side = ({ bind, isLeft }: { bind: string; isLeft: boolean }) => {
  // 1 on the left and -1 on the right; multiplying by it mirrors positions.
  const way = isLeft ? 1 : -1
  // Portrait 0 stands at x -125 on the left and 125 on the right, so on both sides the first one
  // is at the outer edge and the sixth nearest the middle. The bar is flipped with scaleX so that
  // it runs the other way on the right. The labels are left unscaled, since a flip would make them
  // unreadable.
  return (
    <SideBar bind={bind} x={-192 * way} use={<Entrance way={isLeft ? 'right' : 'left'} />}>
      <Bar bind="hpBar" color={isLeft ? 'green' : 'red'} progress={1} y={-106} w={296} h={36} scaleX={way} />
      <Title bind="hpLabel" y={-106} w={240} h={28} size={21} />
      <Amount bind="ff" langId="Public.FF" y={-70} w={280} h={28} size={20} />
      {Array.from({ length: FIGHTERS }, (_, k) => (
        <ItemCell bind="portraits" x={way * (k - (FIGHTERS - 1) / 2) * CELL} y={-154} size={46} />
      ))}
      <Assists bind="assists" y={-208} scale={0.7} />
    </SideBar>
  )
}

/**
 * bind goes to the label, not to the surrounding node, so each header has its own round text:
 * roundTitle and roundTitle2.
 */
const Round = ({ bind, x, y }: { bind: string; x?: number; y: number }) => (
  <node x={x} y={y}>
    <Piece piece="clock" y={15} w={28} h={28} />
    <Title bind={bind} y={-11} w={84} h={26} size={19} />
  </node>
)

/**
 * The y values here and in Boss count down from one line, because the Top around them has no
 * height.
 */
const Duel = () => (
  <node bind="top">
    <Piece piece="title" y={-32} w={330} h={62}>
      <LangTitle bind="title" y={3} w={250} h={40} size={27} />
    </Piece>
    <Side bind="left" isLeft />
    <Side bind="right" isLeft={false} />
    <Round bind="roundTitle" y={-110} />
    <LangTitle bind="title02" y={-68} w={180} h={24} size={18} />
  </node>
)

/**
 * Bars and labels sit 28 to the right to make room for the portrait. The health bar starts at x
 * -222 and the portrait ends at -198, so the portrait, which comes later, covers the bar's left
 * end.
 */
const Boss = () => (
  <node bind="top2" active={false}>
    <Piece piece="title" y={-36} w={400} h={68}>
      <LangTitle bind="bossTitle" y={3} w={310} h={44} size={30} />
    </Piece>
    <Bar bind="bossHp" color="red" progress={1} x={28} y={-112} w={500} h={44} />
    <Title bind="bossHpLabel" x={28} y={-112} w={420} h={32} size={24} />
    <Bar bind="bossAnger" color="yellow" x={28} y={-148} w={440} h={24} />
    <Icon bind="boss_icon" x={-256} y={-118} w={116} h={116} />
    <Round bind="roundTitle2" x={318} y={-118} />
  </node>
)

/**
 * NEARER scales the scene and is also passed to groundLayers, so both have to use the same value.
 * BlockInput keeps touches away from the screen below. The back button and the two arena boxes
 * share the Close handler; the other boxes get no onClose here. The floating node comes last in
 * the screen, so what is put there appears over the scene and the controls.
 */
export default (
  <BattleUI headBarPrefab={headBar}>
    <Shape name="Screen" color={SKY} use={[<FullScreen />, <BlockInput />, <Cover bind="cover" />]}>
      <node bind="scene" ay={1} scale={NEARER} use={<Stretch />}>
        <Fill>
          <node name="place" use={<Backdrop bind="background" />} />
          <Field>
            <Place bind="enemyMCV" {...at(550, 690)} />
            <Place bind="giant" {...at(500, 734)} scale={2.15} />
            <Place bind="champion" {...at(524, 826)} scale={1.5} />
            {groundLayers(NEARER)}
          </Field>
        </Fill>
      </node>
      <Top top={12} h={0}>
        <Duel />
        <Boss />
      </Top>
      <Bottom bottom={36} h={100}>
        <PieceButton name="back" piece="back" x={-310} w={64} h={64} onClick="Close" />
        <PieceButton name="speed" piece="btn-blue" x={-186} w={150} h={92} onClick="onClick_X2">
          <Icon bind="speedIcon" x={-34} y={4} w={56} h={56} />
          <LangTitle bind="X2_ff" langId="Battle.X2.title" x={32} y={4} w={60} h={40} size={30} />
        </PieceButton>
        <PieceButton name="skip" piece="btn-green" x={246} w={190} h={92} onClick="onClick_Skip">
          <LangTitle langId="Battle.skip.title" y={4} w={150} h={44} size={32} />
        </PieceButton>
      </Bottom>
      <node bind="floating" />
    </Shape>
    <Results
      bind="results"
      boxes={{
        win: <WinBox />,
        lose: <LoseBox />,
        arenaWin: <ArenaWinBox onClose="Close" />,
        arenaLose: <ArenaLoseBox onClose="Close" />,
        bossRecord: <BossRecordBox />,
        bossResult: <BossResultBox />,
      }}
    />
  </BattleUI>
)
