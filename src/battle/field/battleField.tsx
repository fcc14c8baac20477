/*
 * Declares the node tree of a whole battle, with the drone, the places of both teams, the stage
 * board and the layers for effects. The mounted classes reach their parts by the bind names, which
 * have to match fields such as angerEffect and energyProgress in DroneFire. Taps travel by name
 * too: the wide area over the field names onClick_Attack, the figure of the drone onClickDrone.
 * Points on the ground are measured in the art's picture and converted by one helper, while the
 * parts of the board are given as plain offsets.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { kit } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { DynamicRender } from '@/ui/widgets/dynamicRender'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Battle } from '../battle'
import { DroneFire } from '../drone/droneFire'
import { TapHint } from '../drone/tapHint'
import { Coin_fly_to_wallet } from '../hud/coinFlight'
import { headBar } from '../hud/headBarLayout'
import { MARK_DISTANCE, StageBoard } from './stageBoard'
import { VehicleCells } from './vehicleCells'

/**
 * The area that takes taps on the field is just as wide.
 */
const WIDTH = 720
/**
 * The Bottom that holds the field gets this same height, so offsets counted from its middle agree
 * with the art: a y of 796 becomes 640 - 796 = -156, which is below the middle.
 */
const HEIGHT = 1280

/** A place on the field, as the art measures it: from the upper left corner. */
const at = (x: number, y: number) => ({ x: x - WIDTH / 2, y: HEIGHT / 2 - y })

/** Where feet stand. The first two, and the last monster, are the front row. */
const SQUAD = [at(294, 796), at(290, 944), at(178, 742), at(66, 844), at(170, 964)]
/**
 * The index is the number of the place, so changing the order moves whoever stands there. The
 * first entry becomes x 430 - 360 = 70 and y 640 - 794 = -154.
 */
const MONSTERS = [at(430, 794), at(524, 930), at(586, 742), at(664, 850), at(650, 972), at(408, 916)]

/**
 * Makes one empty child for each point, in the order of the list. TapHint depends on that order
 * for the squad: it compares the index of a child with the keys of team1 to find a free place.
 */
const Places = ({ bind, places }: { bind: string; places: ReturnType<typeof at>[] }) => (
  <node name={bind} bind={bind}>
    {places.map(place => (
      <node {...place} />
    ))}
  </node>
)
/**
 * A single named point without content or size; only its position counts.
 */
const Place = ({ bind, ...place }: { bind: string; x: number; y: number }) => (
  <node name={bind} bind={bind} {...place} />
)
/**
 * An empty container with no offset of its own. DroneFire adds its bullets to effect_draw or
 * dynamic_draw, depending on the layer that the effect asks for.
 */
const Layer = ({ bind }: { bind: string }) => <node name={bind} bind={bind} />

/** One wave on the stage board. */
const WaveMark = (
  <node>
    <Piece piece="thin-back" name="Layout-001" x={MARK_DISTANCE / 2} w={52} h={10} />
    <Piece piece="thin-yellow" name="Layout-002" x={MARK_DISTANCE / 2} w={52} h={10} />
    <Icon name="icon" w={52} h={52} />
  </node>
)

/**
 * The numbers of the health bar belong together. The red piece is anchored at its left edge, at
 * -104, and is 208 wide like totalLength, which leaves 4 units of the 216 wide back free at both
 * ends. A change to one of them needs the others changed as well.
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
    <LangTitle bind="roundTitle" langId="Pubiic.Prog" align="left" x={123} y={-112} w={60} h={24} size={17} />
    <Amount bind="ffTitle" langId="Public.FF" y={-140} w={240} h={24} size={18} />
  </StageBoard>
)

/** The drone, with everything that a tap on the field sets off. */
const Drone = () => (
  <DroneFire bind="drone">
    <Button name="click" w={WIDTH} h={620} y={-160} pressScale={1} disabledAudio onClick="onClick_Attack" />
    <node name="click_attack_point" {...at(364, 572)}>
      <Button
        name="figure"
        tag="battleui001_clickattack_open_01"
        w={150}
        h={96}
        onClick="onClickDrone"
        use={<LoadNode bind="drone" ignoreGTimeScale={false} />}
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
 * Both energy bars share this shape and the same spot, and update_drone_energy in DroneFire shows
 * at most one of them. The green one fills with taps, the yellow one runs empty during a burst:
 * with a maxEnergyTime of 10, 3 taps give 0.3, and 4 seconds of burst leave 0.6. The remaining
 * props come last, so they win over the defaults here.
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

/** The assist skills of the vehicle. */
const Assists = () => (
  <VehicleCells bind="vehicleCells" name="VehicleSkill" y={-172} scale={0.76} active={false}>
    {[0, 1, 2, 3].map(slot => (
      <Piece piece="cell-grey" x={(slot - 1.5) * 66} w={58} h={58}>
        <Icon name="icon" w={48} h={48} />
        <Glass name="SpriteSplash" w={54} h={54} />
        <Title name="Label" w={50} h={40} size={28} />
      </Piece>
    ))}
  </VehicleCells>
)

/**
 * This position holds only while the squad has no free place, because Show of TapHint moves the
 * node to the last free one. With places 0 to 3 taken, that is the fifth, at x -190 and y -324.
 * Ring and hand have to stay direct children, since the hint is switched by setting those active
 * or not.
 */
const Hint = () => (
  <TapHint bind="tapHint" name="clickGuide" {...at(372, 876)}>
    <Sprite name="ring" image={kit('hand-ring')} scale={0.7} />
    <Sprite name="hand" image={kit('hand')} x={34} y={-34} scale={0.7} />
  </TapHint>
)

/** All of a battle, for the middle of a screen: the field at its lower edge, the board at its upper one. */
export const BattleField = () => (
  <Battle name="Battle" headBarPrefab={headBar} use={<FullScreen />}>
    <Bottom h={HEIGHT}>
      <Drone />
      <node bind="selfMCV" {...at(170, 690)} />
      <DynamicRender name="dynamic_draw" bindNode="dynamic_draw" />
      <Layer bind="effect_draw" />
      <Layer bind="HP" />
      <Places bind="self" places={SQUAD} />
      <Places bind="enemy" places={MONSTERS} />
      <Place bind="attack_point_01" {...at(400, 850)} />
      <Place bind="attack_point_02" {...at(320, 850)} />
      <Place bind="castPoint01" {...at(360, 850)} />
      <Place bind="castPoint02" {...at(360, 850)} />
      <Hint />
    </Bottom>
    <Top top={80} h={64}>
      <Place bind="coinToPos" x={166} y={72} />
      <Board />
      <Assists />
    </Top>
    <Coin_fly_to_wallet
      bind="coin_fly_to_wallet"
      coinPrefab={<Icon icon="atlas-Icons:cash" w={56} h={56} />}
    />
    <Layer bind="floating" />
  </Battle>
)
