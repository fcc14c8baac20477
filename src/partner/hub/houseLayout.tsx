/*
 * Lays out the hub as a house: the drone in the attic, a partner in each room, and a hall that
 * leads elsewhere. Storeys share out the height of the page, so rooms grow on tall phones while
 * walls stretch and figures zoom with them. The same view classes as on the upright cards fill the
 * bound fields, so a name in `bind` has to match a field there. Taps on a partner or the drone go
 * to its card, and those on a vacant place to the hub around it.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { DroneStage } from '@/ui/figures/droneStage'
import { PartnerStage } from '@/ui/figures/partnerStage'
import { LevelButton } from '@/ui/growth/levelButtonLayout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Bottom, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { GOLD, PLUS } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Grow } from '@/ui/widgets/grow'
import { Storey } from '@/ui/widgets/storey'
import { DroneCard as DroneCardView } from './droneCard'
import { CardLevelButton, DroneCardButton } from './levelButtons'
import { PartnerCard as PartnerCardView } from './partnerCard'

/** The rooms of the squad's house. */

const WIDTH = 246
/** From the attic's floor to the upper edge of the page, and its share of a tall phone's extra height. */
const ATTIC = { top: 240, sky: 0.26 }
/** Where feet stand, above the lower edge of a room. */
const FEET = 196

/**
 * `x` counts from the middle of the room. `piece` is the name within the House pictures, without
 * the prefix that Room adds.
 */
type Thing = [piece: string, x: number, y: number]

interface RoomProps {
  /**
   * Name of a House picture, which Room stretches over the full height.
   */
  wall: string
  /**
   * Row 0 takes the share from 0 to 0.5 of the height below the attic, row 1 that from 0.5 to 1.
   * The attic itself ends at 0, so the three meet without a gap.
   */
  row: 0 | 1
  x: number
  /** On the floor, and on the wall: `y` counts from the ceiling. */
  things?: Thing[]
  /**
   * Distances downward are positive here: a `y` of 30 ends up at -30 below the ceiling.
   */
  hung?: Thing[]
  children?: Children
}

/**
 * Wall, hung things, furniture and children follow each other from back to front, so whoever lives
 * here stands before his furniture. The wall reaches 3 beyond the room above and below, which lets
 * it overlap its neighbours. Furniture stands at 196 + 14 = 210 above the lower edge, a little
 * higher than the feet and thus further back. The height of 400 is only a start, as the storey
 * sets the real one.
 */
const Room = ({ wall, row, x, things = [], hung = [], children }: RoomProps) => (
  <node x={x} w={WIDTH} h={400} use={<Storey {...ATTIC} from={row / 2} to={(row + 1) / 2} />}>
    <Part part={`House:${wall}`} w={WIDTH} h={400} use={<Stretch top={-3} bottom={-3} />} />
    <Top w={WIDTH} h={0}>
      {hung.map(([piece, left, y]) => (
        <Part part={`House:${piece}`} x={left} y={-y} />
      ))}
    </Top>
    <Bottom w={WIDTH} h={0} bottom={FEET + 14}>
      <node use={<Grow above={0.5} zoom={0.12} />}>
        {things.map(([piece, left, y]) => (
          <Part part={`House:${piece}`} x={left} y={y} />
        ))}
      </node>
    </Bottom>
    {children}
  </node>
)

/** Gains stay below the face of whoever grew, and beside his numbers. */
const SMALL_GAINS = { scale: 0.74, rise: 12 }

/**
 * A room with a partner's card in it. The button for a vacant place lies beside the card and not
 * within, so it remains when the hub switches the card off. The card's own button starts 120 above
 * the room's edge, hence its figure stands at 196 - 120 = 76 inside it to keep its feet at 196. A
 * `drawer` of 10 moves the name by 10 and narrows it from 194 to 174: its right end stays at 97
 * while the left one moves from -97 to -77.
 */
interface PartnerRoomProps extends RoomProps {
  /**
   * Only goes into the name of the node, such as `partnerCard1`, by which tests find it. Which
   * partner moves in depends on the card's position among the hub's `partners`.
   */
  index: number
  /** How far words make way for the handle of the side bar. */
  drawer?: number
}

/** A tap on somebody leads to the growth screen. */
export const PartnerRoom = ({ index, drawer = 0, ...room }: PartnerRoomProps) => (
  <Room {...room}>
    <Bottom w={WIDTH} h={0} bottom={FEET}>
      <PieceButton
        piece="btn-blue"
        name="empty"
        bind="vacancies"
        y={-102}
        w={104}
        h={84}
        onClick="onFormationClicked"
      >
        <Icon icon={PLUS} y={4} w={58} h={58} />
      </PieceButton>
    </Bottom>
    <PartnerCardView name={`partnerCard${index}`} bind="partners" w={WIDTH} h={400} use={<Stretch />}>
      <Button
        name="card"
        w={WIDTH}
        h={200}
        pressScale={0.98}
        onClick="onPartnerCardClick"
        use={<Stretch bottom={120} />}
      >
        <Bottom w={WIDTH} h={0} bottom={FEET - 120}>
          <node use={<Grow above={0.5} zoom={0.36} />}>
            <Piece piece="shadow" y={2} w={120} h={24} />
            <PartnerStage bind="stage">
              <LoadNode bind="sparks" y={80} scale={1.3} />
              <node name="size" scale={1.14}>
                <LoadNode name="Role" bind="figure" />
              </node>
              <LoadNode bind="arrows" y={10} scale={1.3} />
            </PartnerStage>
          </node>
        </Bottom>
        <Top w={WIDTH} h={0} top={32}>
          <LangTitle bind="LabelLv" langId="Public.Lv" align="left" x={-102} w={110} h={30} size={24} />
          <Badge name="growthDot" bindNode="growthDot" x={96} y={4} />
        </Top>
      </Button>
      <Bottom w={WIDTH} h={0}>
        <Icon bind="ImgQuality" y={149} w={216} h={62} sizeMode="fill" />
        <LangTitle bind="LabelName" x={drawer} y={160} w={194 - 2 * drawer} h={28} size={21} edge={0} />
        <Piece piece="power" x={drawer - 46} y={138} w={24} h={24} />
        <Amount bind="LabelFF" x={drawer + 14} y={138} w={92} h={26} size={20} fill={GOLD} />
        <Stars name="LabelStar" bind="LabelStar" y={184} scale={0.7} />
        <Bar bind="ProgressBar" color="yellow" y={105} w={212} h={26} />
        <Title bind="levels" y={105} w={190} h={26} size={18} edge={4} />
        <LevelButton
          of={CardLevelButton}
          name="BtnUpLv"
          bind="BtnUpLv"
          y={52}
          w={212}
          h={78}
          gains={{ y: 206, ...SMALL_GAINS }}
          onLevelUp="levelledUp"
          use={<Lesson show={[218, 84]} />}
        />
        <Badge bindNode="redDot" x={96} y={84} />
      </Bottom>
    </PartnerCardView>
  </Room>
)

/** Nobody's level gets higher than the drone's: it lives under the roof. */
export const Attic = () => (
  <node use={<Storey {...ATTIC} to={0} />}>
    <Part part="House:roof" y={171} />
    <DroneCardView name="droneCard" bind="drone" w={700} h={220}>
      <Button name="card" x={-142} y={112} w={220} h={190} pressScale={0.98} onClick="onDroneCardClick">
        <Part part="House:nest" y={-56} />
        <DroneStage bind="stage" y={12}>
          <LoadNode bind="sparks" y={20} scale={1.2} />
          <node name="size" scale={1.5}>
            <LoadNode name="Role" bind="figure" />
          </node>
          <LoadNode bind="arrows" y={-30} scale={1.2} />
        </DroneStage>
        <LangTitle bind="LabelLv" langId="Public.Lv" y={78} w={140} h={32} size={26} />
      </Button>
      <node x={118} y={0}>
        <Part part="House:sign3" y={176} w={292} h={62} />
        <LangTitle bind="LabelName" y={187} w={262} h={28} size={23} edge={0} />
        <Amount bind="LabelFF" langId="pView.DroneDmg" y={164} w={262} h={26} size={19} fill={GOLD} />
        <Bar bind="ProgressBar" color="yellow" y={130} w={286} h={28} />
        <Title bind="levels" y={130} w={190} h={26} size={18} edge={4} />
        <LevelButton
          of={DroneCardButton}
          name="BtnUpLv"
          bind="BtnUpLv"
          y={66}
          w={300}
          h={96}
          gains={{ x: -260, y: 16, ...SMALL_GAINS }}
          onLevelUp="levelledUp"
          use={<Lesson tag="pet_level_up_01" show={[306, 102]} />}
        />
        <Badge bindNode="redDot" x={140} y={104} />
      </node>
    </DroneCardView>
  </node>
)

interface WayProps extends NodeProps {
  icon: string
  langId: string
  onClick: string
  /**
   * Path of the red dot to watch. Without it the button gets no badge at all.
   */
  badge?: string
}

/**
 * The remaining props come last, so a caller can replace the size as well as set place and click.
 * Whoever makes the button narrower must mind the fixed insides: the icon spans -98 to -50 and the
 * words -42 to 90, within edges at -106 and 106.
 */
export const Way = ({ icon, langId, badge, ...props }: WayProps) => (
  <PieceButton piece="btn-blue" w={212} h={72} {...props}>
    <Picture icon={`atlas-Icons:${icon}`} x={-74} y={4} w={48} h={48} />
    <Title langId={langId} x={24} y={4} w={132} h={40} size={27} />
    {badge ? <Badge path={badge} x={96} y={26} /> : null}
  </PieceButton>
)

/** The way to everybody else. Somebody rang. */
export const Hall = ({ children }: { children: Children }) => (
  <Room wall="hall" row={1} x={0}>
    <Bottom w={WIDTH} h={0} bottom={60}>
      <node use={<Grow above={0.5} zoom={0.2} />}>
        <Part part="House:door" y={165} />
        <Picture icon="atlas-HeadIcon:zombie" y={240} w={82} h={82} />
        <Part part="House:glass" y={248} />
      </node>
    </Bottom>
    <Bottom w={WIDTH} h={0}>
      {children}
    </Bottom>
  </Room>
)
