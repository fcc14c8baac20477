/*
 * Lays out the tower screen: a stack of floors, a lift hanging beside it, and a sheet along the
 * lower edge with prizes, power, remaining tries and the fight button. The layout holds no game
 * logic; nodes reach `TowerView` through their bind names, and taps reach it through handler names
 * given as strings, so a rename must be made on both sides. Floors, guards, clouds and floor
 * buttons each repeat one bind name over several nodes. The floors and the pavement sit in
 * `storeys` while the lift stands outside it, so moving `storeys` shifts the building and leaves
 * the lift in place.
 */
import { Shortcut } from '@/config/shortcut'
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Guard, TowerFloor } from '@/explore/tower/towerFloor'
import { TowerView } from '@/explore/tower/towerView'
import { ChestFigure } from '@/ui/figures/chestFigure'
import { Dweller } from '@/ui/figures/dweller'
import { JumpButton } from '@/ui/jump'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { Entry } from '@/ui/kit/entries'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Countdown } from '@/ui/widgets/countdown'
import { FloatAnim, RotateAnim } from '@/ui/widgets/loops'

/**
 * Size of one storey, in layout units. `slab` is the strip at the foot of the picture that
 * residents, light and chest stand above: the light gets 372 - 84 = 288 of height and starts at y
 * 84. `h` is also the distance between storeys, so changing it restacks the tower.
 */
const FLOOR = { w: 588, h: 372, slab: 84 }
/**
 * Height of the sheet at the lower edge. Clouds, floors, lift and rope are all measured up from
 * it: the floors start at 330 + 44 = 374 and the hook comes to 330 + 44 + 84 + 230 = 688, so a
 * taller sheet lifts the whole scene together.
 */
const PANEL = 330
/** Height of the hook above the tub, from the screen's lower edge. */
const HOOK = PANEL + 44 + FLOOR.slab + 230
/** Floors that a tall phone shows, from the one below the current to the highest. */
const FLOORS = [0, 1, 2, 3, 4]
/** They drift past the lift. */
const CLOUDS = [
  [-322, 480, 0.62, 190],
  [-262, 670, 0.5, 150],
  [-268, 78, 0.72, 235],
  [-330, 24, 0.9, 255],
]

/** `i` counts from the left; every other one stands a step further back. */
const Resident = ({ i }: { i: number }) => (
  <Guard bind="guards" name={`p${i + 1}`} x={(i - 2) * 113 - 3}>
    <node y={FLOOR.slab + (i % 2 ? 50 : 20)}>
      <Piece piece="shadow" w={96} h={22} />
      <LoadNode bind="model" scale={1.22} />
    </node>
    <Piece piece="row" y={37} w={108} h={64}>
      <Shape bind="quality" y={-28} w={88} h={4} />
      <LangText bind="guardName" langId="empty" y={-7} w={96} size={17} lineHeight={17} />
      <Piece piece="capsule" x={8} y={32} w={78} h={26}>
        <LangTitle bind="lv" langId="Public.Lv" x={6} w={58} h={22} size={17} edge={0} />
      </Piece>
      <Icon bindNode="job" x={-34} y={32} w={32} h={32} />
    </Piece>
  </Guard>
)

/**
 * One storey, from the room at the back to the darkness in front. Residents are placed in the
 * order 1, 3, 0, 2, 4 so that the two standing further back (y 134 against 104) come before the
 * front three and are overlapped by them; the names p1 to p5 still run from left to right, at x
 * -229, -116, -3, 110 and 223. The chest button covers the whole floor and starts inactive. Its
 * rays are masked to 574 by 282, which keeps the 640 wide turning picture inside the room. Eyes
 * appear in the dark from `i` 2 up, mirrored on odd floors.
 */
const Floor = ({ i, ...props }: NodeProps & { i: number }) => (
  <TowerFloor bind="floors" {...props}>
    <Sprite bind="room" sizeMode="fit" ay={0} w={FLOOR.w} h={FLOOR.h} />
    <Picture
      bindNode="light"
      icon="atlas-Tower:light"
      ay={0}
      y={FLOOR.slab}
      w={FLOOR.w}
      h={FLOOR.h - FLOOR.slab}
    />
    <node bind="point">
      {[1, 3, 0, 2, 4].map(k => (
        <Resident i={k} />
      ))}
    </node>
    <Button bindNode="RewardBoxPoint" active={false} w={FLOOR.w} h={FLOOR.h} ay={0} onClick="onClick_Chest">
      <Piece piece="glow-gold" y={190} w={520} h={330} />
      <node y={FLOOR.slab + 144} w={FLOOR.w - 14} h={282} use={<Mask />}>
        <Piece piece="rays" y={-36} w={640} h={640} opacity={150} use={<RotateAnim duration={24} />} />
      </node>
      <Piece piece="shadow" y={FLOOR.slab + 28} w={260} h={46} />
      <LoadNode y={FLOOR.slab + 32} scale={2.3} use={<ChestFigure bind="chest" />} />
    </Button>
    <Piece piece="title" y={FLOOR.h - 30} w={176} h={52}>
      <LangTitle
        bind="title"
        langId="Tower.Item.floorTitle"
        y={1}
        w={130}
        h={34}
        size={25}
        fill={INK}
        edge={0}
      />
    </Piece>
    <node bind="mask">
      <Picture icon="atlas-Tower:night" ay={0} w={FLOOR.w} h={FLOOR.h} />
      {i > 1 ? (
        <Picture
          icon="atlas-Tower:eyes"
          ay={0}
          y={FLOOR.slab}
          w={FLOOR.w}
          h={FLOOR.h - FLOOR.slab}
          scaleX={i % 2 ? -1 : 1}
        />
      ) : null}
    </node>
  </TowerFloor>
)

/**
 * The order gives depth: tub back, rider, tub front, then the duck, so the rider appears to sit
 * inside the tub. All four share the floating node and bob as one. The x of -291 is repeated by
 * the rope and the arm on the page, and the three must move together to stay in line.
 */
const Lift = () => (
  <node x={-291} use={<FloatAnim height={7} duration={1.6} />}>
    <Picture icon="atlas-Tower:tub-back" ay={0} y={78} w={148} h={184} />
    <Dweller who="rex" holds="plunger" x={-6} y={44} scale={1.2} />
    <Picture icon="atlas-Tower:tub" ay={0} w={148} h={98} />
    <Picture icon="atlas-Tower:duck" x={-50} y={100} w={44} h={44} />
  </node>
)

/**
 * Ten numbered floors and a chest as the eleventh. The numbered ones are 61.5 apart, from x -314
 * for 1F to 239.5 for 10F; the chest is set by hand at 310, since its 66 wide picture needs more
 * room than the formula's 301 would leave. The child named `on` is the larger picture laid over
 * the plain one.
 */
const Buttons = () => (
  <node name="floor" y={124}>
    <Piece piece="capsule" w={696} h={66} />
    {Array.from({ length: 11 }, (_, i) => (
      <node bind="buttons" x={i === 10 ? 310 : i * 61.5 - 314} w={58} h={58}>
        <Picture icon="atlas-Tower:g_xingxiangmu_wjt002" w={58} h={58} />
        <Picture name="on" icon="atlas-Tower:g_xingxiangmu_wjt003" w={64} h={64} />
        {i === 10 ? (
          <Picture icon="atlas-Icons:chest_gold" y={6} w={66} h={66} />
        ) : (
          <Title text={`${i + 1}F`} y={2} w={40} h={26} size={19} fill={INK} edge={0} />
        )}
      </node>
    ))}
  </node>
)

/**
 * Later children lie over earlier ones, so the arm covers the top of the rope and the sheet covers
 * the scene's foot. Floors are placed at (i - 1) * 372: floor 0 at -372, floor 1 at 0, floor 4 at
 * 1116. The rope is 1200 long and is cut by a mask reaching from 128 below the top edge down to
 * `HOOK`, so it fits differing screen heights. The sheet's window is 28 taller than `PANEL` and
 * shifted down by 14, which hides the surplus below the screen. The inactive `top` text shares its
 * row with the prizes and power panels.
 */
export default (
  <TowerView>
    <Page background="Tower/evening">
      <Top top={130} h={200}>
        <Picture icon="atlas-Tower:moon" x={-284} w={200} h={200} />
      </Top>
      <Bottom bottom={PANEL} h={0}>
        {CLOUDS.map(([x, y, size, opacity]) => (
          <Picture
            bindNode="clouds"
            icon="atlas-Tower:cloud"
            x={x}
            y={y}
            w={180}
            h={80}
            scale={size}
            opacity={opacity}
          />
        ))}
      </Bottom>
      <Bottom bottom={PANEL + 44} h={0}>
        <Piece piece="glow-gold" x={-250} y={200} w={520} h={520} opacity={200} />
        <node bind="storeys">
          <Picture bindNode="pavement" icon="atlas-Tower:pavement" ay={1} y={4} w={760} h={130} />
          {FLOORS.map(i => (
            <Floor i={i} x={66} y={(i - 1) * FLOOR.h} />
          ))}
        </node>
      </Bottom>
      <node w={16} x={-291} use={[<Stretch left={null} right={null} top={128} bottom={HOOK} />, <Mask />]}>
        <Bottom w={16} h={0}>
          <Picture icon="atlas-Tower:rope" ay={0} w={16} h={1200} />
        </Bottom>
      </node>
      <Top top={92} h={84}>
        <Picture icon="atlas-Tower:arm" x={-291} w={132} h={84} />
      </Top>
      <Bottom bottom={PANEL + 44 + FLOOR.slab - 6} h={0}>
        <Lift />
      </Bottom>
      <Top h={84}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <HelpButton langId="Help.Tower" x={-250} />
      </Top>
      <Top top={20} h={120}>
        <Entry
          icon="atlas-Icons:feature_ranking"
          langId="Arena.Ranking"
          x={306}
          onClick="onTowerRankClicked"
        />
        <Entry
          name="battlePass"
          icon="atlas-Icons:feature_pass"
          langId="Welfare.BattlePassTower"
          x={196}
          use={<JumpButton jumpId={Shortcut.TOWER_PASS} />}
        />
      </Top>
      <Bottom h={PANEL}>
        <node bind="sheet">
          <Piece piece="window" y={-14} w={744} h={PANEL + 28} use={<BlockInput />} />
          <Buttons />
          <Panel bindNode="prizes" x={-112} y={32} w={452} h={104}>
            <LangText langId="Tower.Reward.title" x={-148} w={140} size={22} />
            <Goods bind="rewardList" x={72} w={310} h={88} size={80} horizontal />
          </Panel>
          <Panel bindNode="power" x={230} y={32} w={216} h={104}>
            <Icon icon="atlas-Kit:power" x={-77} w={50} h={50} />
            <Amount bind="ff_lable" x={24} w={136} h={40} size={24} fill={INK} edge={0} />
          </Panel>
          <LangText bindNode="top" active={false} langId="Tower.Top" y={32} w={640} h={50} size={32} />
          <node x={-226} y={-86}>
            <Piece piece="capsule" w={214} h={60} y={16} />
            <Icon icon="atlas-Icons:key" x={-78} y={18} w={66} h={66} />
            <LangTitle bind="timesLable" langId="empty" y={17} w={80} h={46} size={36} />
            <PieceButton
              name="buy"
              piece="plus"
              x={78}
              y={17}
              w={54}
              h={54}
              onClick="onClick_Buy_endless_times"
            />
            <LangText
              langId="empty"
              y={-34}
              w={160}
              h={28}
              size={22}
              use={<Countdown bind="restore_time" />}
            />
          </node>
          <GreenButton
            name="challageBtn"
            bindNode="fight"
            langId="WorldBoss.挑战"
            x={112}
            y={-86}
            w={448}
            h={112}
            size={44}
            onClick="onClick_Challage"
          />
        </node>
      </Bottom>
    </Page>
  </TowerView>
)
