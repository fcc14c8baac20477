/*
 * Puts a battle together from a ground that is laid out elsewhere and from the drone, the tap hint
 * and the stage board, which are declared here. Bind names connect the nodes with fields of the
 * mounted classes, and onClick names the method that a tap calls, so renaming a field or method in
 * DroneFire means renaming it here too. Inside the field the drone comes first, then the layers of
 * the ground, then the hint. The drone's tap area is far taller than the field and therefore
 * relies on that order to leave taps to whatever lies in front.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { GOLD, kit } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Battle } from '../battle'
import { DroneFire } from '../drone/droneFire'
import { TapHint } from '../drone/tapHint'
import { Coin_fly_to_wallet } from '../hud/coinFlight'
import { headBar } from '../hud/headBarLayout'
import { Assists } from './assistLayout'
import { at, Field, groundLayers, WIDTH } from './groundLayout'
import { MARK_DISTANCE, StageBoard } from './stageBoard'

/** One wave on the stage board. */
const WaveMark = (
  <node>
    <Piece piece="thin-back" name="Layout-001" x={MARK_DISTANCE / 2} w={52} h={10} />
    <Piece piece="thin-yellow" name="Layout-002" x={MARK_DISTANCE / 2} w={52} h={10} />
    <Icon name="icon" w={52} h={52} />
  </node>
)

/**
 * The pieces around the health bar are fitted to its edges. Its back is 216 wide around x -14 and
 * so reaches from -122 to 94; the clock, 26 wide around 108, begins at 95, right beside it, and
 * the boss icon overlaps the left end by 19. Moving or widening the bar means moving these too.
 * The node bound as won starts inactive, so neither its rays nor its title shows at first.
 */
const Board = () => (
  <StageBoard bind="board" dupItemPrefab={WaveMark}>
    <node name="title" use={<Entrance />}>
      <Piece piece="title" w={248} h={64} />
      <LangTitle bind="dupTitle" y={4} w={200} h={40} size={30} />
    </node>
    <node name="waves" y={-62} w={300} h={64} use={<Mask />}>
      <node bind="dupLink" />
    </node>
    <ProgressBar
      bind="enemy_hp_prog"
      x={-14}
      y={-112}
      w={216}
      h={26}
      totalLength={208}
      minLength={18}
      bar="@bar"
      progress={1}
    >
      <Piece piece="bar-back" w={216} h={26} />
      <Piece piece="bar-red" name="bar" ax={0} x={-104} w={208} h={18} />
    </ProgressBar>
    <LangTitle bind="groupTitle" langId="Pubiic.Prog" x={-10} y={-112} w={90} h={24} size={18} />
    <Icon bind="BossIcon" x={-126} y={-111} w={46} h={46} />
    <Piece piece="clock" x={108} y={-112} w={26} h={26} />
    <LangTitle bind="roundTitle" langId="Pubiic.Prog" align="left" x={123} y={-112} w={60} h={28} size={17} />
    <node bind="won" y={-262} active={false}>
      <Piece piece="rays" w={250} h={250} />
      <LangTitle langId="battleUI001.won" w={460} h={64} size={48} fill={GOLD} />
    </node>
    <Amount bind="ffTitle" langId="Public.FF" y={-140} w={240} h={24} size={18} />
  </StageBoard>
)

/** The drone, with everything that a tap on the field sets off. */
const Drone = () => (
  <DroneFire bind="drone">
    {/* Whatever lies in front of it takes the tap first. */}
    <Button name="click" w={WIDTH} h={4000} y={-160} pressScale={1} disabledAudio onClick="onClick_Attack" />
    <node name="click_attack_point" {...at(364, 572)}>
      <Button
        name="figure"
        w={150}
        h={96}
        onClick="onClickDrone"
        use={[
          <LoadNode bind="drone" ignoreGTimeScale={false} />,
          <Lesson tag="battleui001_clickattack_open_01" show={[160, 130]} />,
        ]}
      />
      <node name="angerEffect" active={false} use={<LoadNode bind="angerEffect" />} />
      <Energy bind="energyProgress" color="green" />
      <Energy bind="energyMaxProgress" color="yellow" active={false} />
      <Title bind="downcountLable" y={66} w={120} h={26} size={20} />
      <Icon bind="gamespeed" x={70} y={36} w={48} h={48} />
    </node>
  </DroneFire>
)

/**
 * The name picks the field of DroneFire that receives the bar, and the color completes the name of
 * the picture, so green needs a piece called thin-green. The bar starts at -40 and is 80 long like
 * totalLength, which leaves 2 units of the back free at each end. Both bars lie on the same spot;
 * this works because DroneFire never has the two active together, and a running battery hides
 * both.
 */
const Energy = ({ bind, color, ...props }: NodeProps & { bind: string; color: string }) => (
  <ProgressBar
    name={bind}
    bind={bind}
    y={54}
    w={84}
    h={14}
    totalLength={80}
    minLength={10}
    bar="@bar"
    {...props}
  >
    <Piece piece="thin-back" w={84} h={14} />
    <Piece piece={`thin-${color}`} name="bar" ax={0} x={-40} w={80} h={10} />
  </ProgressBar>
)

/**
 * TapHint moves this node to the last free place of the squad, so the position here counts only
 * when all places are taken. The hand sits 34 to the right of the ring and 34 below it; shift both
 * by the same amount to keep it pointing at the same part of the ring.
 */
const Hint = () => (
  <TapHint bind="tapHint" name="clickGuide" {...at(372, 876)}>
    <Sprite name="ring" image={kit('hand-ring')} y={28} scale={0.7} />
    <Sprite name="hand" image={kit('hand')} x={34} y={-6} scale={0.7} />
  </TapHint>
)

/** All of a battle, for the middle of a screen: the field at its lower edge, the board at its upper one. */
export const BattleField = () => (
  <Battle name="Battle" headBarPrefab={headBar} use={<FullScreen />}>
    <Field>
      <Drone />
      {groundLayers()}
      <Hint />
    </Field>
    <Top top={80} h={64}>
      <node bind="coinToPos" x={166} y={72} />
      <Board />
      <Assists bind="vehicleCells" name="VehicleSkill" y={-172} scale={0.76} />
    </Top>
    <Coin_fly_to_wallet
      bind="coin_fly_to_wallet"
      coinPrefab={<Icon icon="atlas-Icons:cash" w={56} h={56} />}
    />
    <node bind="floating" />
  </Battle>
)
