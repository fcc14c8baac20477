/*
 * Lays out the upright cards on which the hub shows a partner, the drone or a vacant place. The
 * two cards for fighters share the portrait, the progress bar, the level button and its dot, and
 * differ in the figure's stage and in what stands on the portrait. Nothing here holds data: a
 * `bind` names a field of the card's view class, whose `show` fills it, and a click names a method
 * there. Whoever renames such a field or method must change the string here as well.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { ComponentClass } from '@/engine/component'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { DroneStage } from '@/ui/figures/droneStage'
import { PartnerStage } from '@/ui/figures/partnerStage'
import type { Stage } from '@/ui/figures/stage'
import { LevelButton } from '@/ui/growth/levelButtonLayout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { GOLD } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { DroneCard as DroneCardView } from './droneCard'
import { CardLevelButton, DroneCardButton } from './levelButtons'
import { PartnerCard as PartnerCardView } from './partnerCard'

const WIDTH = 226
const PORTRAIT = 316
/**
 * Portrait and card share their upper edge, and positive `y` leads upward. The portrait takes 316
 * of the 440, which leaves 124 below it for the bar and the level button.
 */
export const CARD_HEIGHT = 440
/** The portrait's middle, counted from that of the card. */
const TOP = (CARD_HEIGHT - PORTRAIT) / 2

/** Where feet stand in the portrait. */
const FLOOR = -56

interface PortraitProps {
  onClick: string
  /**
   * A fixed picture behind the figure. Partners leave it out, because their `show` sets the
   * picture by quality.
   */
  frame?: string
  of: ComponentClass<Stage>
  /** Of the figure, and how high it floats. */
  size: number
  /**
   * Lifts the figure but not its shadow: with 82 the drone is at -56 + 82 = 26, while the shadow
   * stays on the floor at -54.
   */
  height?: number
  children?: Children
}

/** Who it is. A tap leads to the growth screen. */
const Portrait = ({ onClick, frame, of: Figure, size, height = 0, children }: PortraitProps) => (
  <Button name="card" y={TOP} w={WIDTH} h={PORTRAIT} pressScale={0.98} onClick={onClick}>
    <Icon bind="ImgQuality" icon={frame} w={WIDTH} h={PORTRAIT} />
    <Piece piece="shadow" y={FLOOR + 2} w={130} h={26} />
    <Figure bind="stage" y={FLOOR + height}>
      <LoadNode bind="sparks" y={80} scale={1.3} />
      <node name="size" scale={size}>
        <LoadNode name="Role" bind="figure" />
      </node>
      <LoadNode bind="arrows" y={10} scale={1.3} />
    </Figure>
    <LangTitle bind="LabelLv" langId="Public.Lv" align="left" x={-98} y={132} size={24} />
    <Shape y={-112} w={198} h={66} radius={12} color={0x3b2447} strength={0.85} />
    <LangTitle bind="LabelName" y={-103} w={184} h={28} size={23} edge={0} />
    {children}
  </Button>
)

/**
 * At 62 - 176 = -114 a bar 28 high reaches up to -100, just short of the portrait's lower edge at
 * 62 - 158 = -96.
 */
const Way = () => (
  <node y={TOP - 176}>
    <Bar bind="ProgressBar" color="yellow" w={214} h={28} />
    <Title bind="levels" w={190} h={26} size={18} edge={4} />
  </node>
)

/**
 * Spread into the level buttons of both cards, which can share `levelledUp` because both views
 * inherit it from HubCard. At 62 - 238 = -176 and 86 high, the button ends at -219, just inside
 * the card's edge at -220.
 */
const button = { name: 'BtnUpLv', bind: 'BtnUpLv', y: TOP - 238, w: 214, h: 86, onLevelUp: 'levelledUp' }
const LevelDot = () => <Badge bindNode="redDot" x={98} y={TOP - 204} />

export const PartnerCard = (props: NodeProps) => (
  <PartnerCardView bind="partners" w={WIDTH} h={CARD_HEIGHT} {...props}>
    <Portrait onClick="onPartnerCardClick" of={PartnerStage} size={1.3}>
      <Stars name="LabelStar" bind="LabelStar" y={-76} scale={0.72} />
      <Piece piece="power" x={-46} y={-128} w={26} h={26} />
      <Amount bind="LabelFF" x={14} y={-128} w={92} h={26} size={20} fill={GOLD} />
      <Badge name="growthDot" bindNode="growthDot" x={102} y={146} />
    </Portrait>
    <Way />
    <LevelButton of={CardLevelButton} {...button} />
    <LevelDot />
  </PartnerCardView>
)

export const DroneCard = (props: NodeProps) => (
  <DroneCardView bind="drone" w={WIDTH} h={CARD_HEIGHT} {...props}>
    <Portrait
      onClick="onDroneCardClick"
      frame="atlas-Partner:tongbankong_di10"
      of={DroneStage}
      size={1.55}
      height={82}
    >
      <Amount bind="LabelFF" langId="pView.DroneDmg" y={-128} w={184} h={26} size={19} fill={GOLD} />
    </Portrait>
    <Way />
    <LevelButton of={DroneCardButton} tag="pet_level_up_01" {...button} />
    <LevelDot />
  </DroneCardView>
)

/** Where nobody stands yet. */
export const EmptyCard = (props: NodeProps & { onClick: string }) => (
  <Button name="empty" y={TOP} w={WIDTH} h={PORTRAIT} pressScale={0.98} {...props}>
    <Icon icon="atlas-Partner:tongbankong_di11" w={WIDTH} h={PORTRAIT} opacity={120} />
    <Icon icon="atlas-Partner:g_xioatubiao_jiahao" y={20} w={70} h={70} />
  </Button>
)
