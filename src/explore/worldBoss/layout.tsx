/*
 * Builds the place of a boss from a scene, a head with name and clock, and a sheet with prizes and
 * the fight button. The names in `bind` and `bindNode` have to match fields of the surrounding
 * component, and those in `onClick` and `onClose` its methods, so renaming one side alone breaks
 * the link. A name that is bound several times, such as `squad` or `skills`, belongs to an array
 * field, which `BossPage` fills in order. The scene grows with the screen, while the sheet keeps
 * its height at the lower edge. The reward box stands beside the main area and starts hidden.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { GreenButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { Entry } from '@/ui/kit/entries'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { Bottom, Fill, OVER_PAGE, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Skill } from '@/ui/kit/skills'
import { GOLD } from '@/ui/kit/style'
import { TitlePlate, Window } from '@/ui/kit/windows'
import { Countdown } from '@/ui/widgets/countdown'
import { Grow, TALL } from '@/ui/widgets/grow'
import { FloatAnim } from '@/ui/widgets/loops'
import { BossPage } from './bossPage'
import { BossPrize } from './bossPrize'
import { DamageReward, WorldBossRewardBoxView } from './bossRewardBox'

/**
 * Height of the lower sheet, from which its surroundings are placed: the squad stands 36 above it,
 * at 388, and the capsule with the best damage sits across its upper edge. The window behind it is
 * 28 higher and 14 lower, so its top meets the sheet's top and the surplus hangs out below.
 */
const SHEET = 352
/**
 * Width of one prize and of its piece of the bar. The list has neither spacing nor padding, so the
 * pieces join into one long bar. Six prizes take 672 and just fit the list's 676; more have to be
 * scrolled.
 */
const PRIZE = 112

/** Scenery counts from the upper left corner of the shortest screen. */
const at = (x: number, y: number) => ({ x: x - 360, y: 640 - y })

/** As much larger as the screen is taller. */
const Scene = () => (
  <node use={<Grow above={0.5} zoom={TALL / 1280} />}>
    <Piece piece="shadow" {...at(388, 848)} w={430} h={64} />
    <LoadNode bind="bossPoint" {...at(388, 848)} scale={2.5} />
    <Picture
      icon="atlas-Giant:helicopter"
      {...at(120, 424)}
      w={92}
      h={92}
      use={<FloatAnim height={16} duration={1.4} />}
    />
    <Picture icon="atlas-Giant:flags" {...at(360, 752)} w={520} h={90} />
    <Picture icon="atlas-Giant:town" {...at(360, 780)} w={720} h={270} />
  </node>
)

/**
 * One cell of the prize strip, filled by `BossPrize`. The yellow bar is anchored at its left end
 * and starts at -56, half the cell's width, so that it grows to the right towards the chest. Its
 * back is 8 wider than the cell and reaches 4 into each neighbour, which hides the seams. The
 * progress bar's full length has to equal `PRIZE`, or a full piece would not meet the next one.
 */
const Prize = (
  <BossPrize w={PRIZE} h={142}>
    <node y={-22} use={<ProgressBar bind="way" totalLength={PRIZE} bar="@bar" />}>
      <Piece piece="bar-back" w={PRIZE + 8} h={24} />
      <Piece piece="bar-yellow" name="bar" ax={0} x={-PRIZE / 2} w={PRIZE} h={16} />
    </node>
    <Piece piece="glow-gold" bindNode="glow" y={26} w={150} h={150} />
    <Button y={26} w={100} h={96} onClick="look">
      <Icon bind="box" w={82} h={82} />
    </Button>
    <Piece piece="check" bindNode="yes" x={28} y={-2} w={44} h={40} />
    <Amount bind="damageLable" y={-54} w={104} h={30} size={22} />
  </BossPrize>
)

/**
 * One row of the reward box, filled by `DamageReward`. Its columns stand at -208 and 90, the same
 * as the two titles in `RewardBox`, so they have to be moved together.
 */
const Threshold = (
  <DamageReward w={592} h={118}>
    <Piece piece="row" w={592} h={118} />
    <Amount bind="Damage" x={-208} w={160} h={44} size={32} />
    <Goods bind="RewardLayout" x={90} w={400} h={92} size={84} horizontal />
  </DamageReward>
)

/** What every threshold of damage brings. */
const RewardBox = () => (
  <WorldBossRewardBoxView bind="worldBossRewardBox" active={false} use={OVER_PAGE}>
    <Window title="WorldBoss.DamageReward.Title" h={960} onClose="Hide">
      <LangTitle langId="WorldBoss.DamageReward.Damage" x={-208} y={406} w={180} h={36} size={25} />
      <LangTitle langId="WorldBoss.DamageReward.Reward" x={90} y={406} w={360} h={36} size={25} />
      <ListPanel bind="itemList" y={-36} w={612} h={836} item={Threshold} />
    </Window>
  </WorldBossRewardBoxView>
)

/**
 * Props other than these two go on to the `BossPage` node. That is how an owner gives the page its
 * `bind` and so gets hold of it.
 */
interface PlaceProps extends NodeProps {
  /** Room that it leaves below. */
  bottom?: number
  /**
   * They are laid out in the same strip as the skills, 130 below the top, and count their
   * positions from there.
   */
  children?: Children
}

/** The place of a boss; `children` are what a page adds, such as the way out. */
export const BossPlace = ({ bottom = 0, children, ...props }: PlaceProps) => (
  <BossPage {...props}>
    <Page background="WorldBoss/town">
      <Fill bottom={bottom}>
        <Scene />
        <Bottom bottom={SHEET + 36} h={0}>
          {[0, 1, 2, 3, 4].map(i => (
            <LoadNode bind="squad" x={i * 48 - 96} y={i % 2 ? -8 : 2} scale={0.54} />
          ))}
        </Bottom>
        <Top h={84}>
          <HelpButton langId="Help.WorldBoss" x={-250} />
        </Top>
        <Top top={20} h={130}>
          <TitlePlate bindTitle="bossTitle" w={340} y={28} />
          <Piece piece="capsule" y={-34} w={190} h={44}>
            <Icon icon="atlas-Kit:clock" x={-78} y={2} w={50} h={50} />
            <LangTitle langId="empty" x={16} w={130} h={32} size={24} use={<Countdown bind="timeLable" />} />
          </Piece>
        </Top>
        <Top top={130} h={0}>
          <node x={-268} y={0}>
            {[0, 1, 2, 3].map(i => (
              <Skill bind="skills" y={-i * 66} />
            ))}
          </node>
          {children}
        </Top>
        <Bottom h={SHEET}>
          <Piece piece="window" y={-14} w={744} h={SHEET + 28} use={<BlockInput />} />
          <Piece piece="capsule" y={SHEET / 2 - 6} w={400} h={62}>
            <Amount
              bind="MaxDamage"
              langId="WorldBoss.MaxDamage"
              y={1}
              w={350}
              h={44}
              size={30}
              fill={GOLD}
            />
          </Piece>
          <LangText langId="WorldBoss.提示" y={123} w={500} h={26} size={20} />
          <Panel y={32} w={688} h={150} />
          <List bind="prizes" y={32} w={676} h={142} item={Prize} horizontal spacing={0} padding={0} />
          <Entry
            name="rewards"
            icon="atlas-Icons:feature_welfare"
            langId="WorldBoss.DamageReward.Title"
            x={-282}
            y={-100}
            onClick="onClick_rewardInfo"
          />
          <GreenButton
            name="challenge"
            bind="fight"
            langId="WorldBoss.挑战"
            x={60}
            y={-104}
            w={520}
            h={106}
            size={44}
            onClick="onClick_Challage"
          />
        </Bottom>
      </Fill>
      <RewardBox />
    </Page>
  </BossPage>
)
