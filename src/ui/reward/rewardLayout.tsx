import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { ScrollView } from '@/engine/widgets/scrollView'
import { GuideItem } from '@/ui/guide/guideItem'
import { Ribbon } from '@/ui/kit/badges'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Glass, Shade } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { kit } from '@/ui/kit/style'
import { CloseTips } from '@/ui/kit/tips'
import { adaptContent as AdaptContent } from '@/ui/widgets/adaptContent'
import { Entrance } from '@/ui/widgets/entrance'
import { rotateAnim as RotateAnim } from '@/ui/widgets/loops'

const CELL = 116
const GAP = 48

/** One reward; light breaks out behind it when it appears. */
export const rewardCell = (
  <ItemCell size={CELL} named>
    <LoadNode name="effect_ui_boom" y={15} />
  </ItemCell>
)

const OneRow = () => (
  <node bind="singleLine" w={700} h={212}>
    <Glass w={700} h={212} />
    <Arrange bind="singleContent" h={152} fit={false} spacingX={GAP} />
  </node>
)

/** Four in a row; the frame grows with the rows up to its limit, then they scroll. */
const Rows = () => (
  <AdaptContent
    bind="adpapt"
    paddingTop={10}
    paddingBottom={10}
    isConstraint
    maxSize={{ width: 0, height: 730 }}
    minSize={{ width: 0, height: 0 }}
    w={680}
    h={400}
    use={<Sprite image={kit('glass')} sizeMode="fill" />}
  >
    <ScrollView bind="mutiLine" w={680} h={400} content="@mutiContent" use={<Mask />}>
      <Arrange
        bind="mutiContent"
        w={680}
        ay={1}
        direction="grid"
        paddingLeft={36}
        paddingTop={24}
        paddingBottom={10}
        spacingX={GAP}
        spacingY={18}
      />
    </ScrollView>
  </AdaptContent>
)

/** What the player can do when all is revealed. */
const Foot = () => (
  <node name="foot" w={700} h={110}>
    <node bind="closeTips" w={460} h={84} use={<GuideItem tag="rewardbox_close_01" delay={1} />}>
      <CloseTips />
    </node>
    <YellowButton
      bindNode="recruitAgain"
      langId="Public.RecruitOnceAgain"
      x={-150}
      w={260}
      h={88}
      onClick="onRecruitAgain"
    />
    <GreenButton
      bindNode="confirmBtn"
      langId="public.Confirm"
      x={150}
      w={260}
      h={88}
      onClick="Close"
      use={<GuideItem tag="rewardbox_close_02" delay={1} />}
    >
      {/* While chests are left, this is the only way out. */}
      <node w={260} h={88} use={<GuideItem tag="rewardbox_close_01" delay={1} />} />
    </GreenButton>
  </node>
)

/** All that a screen which reveals rewards is made of. */
export const RewardParts = ({ title = 'Public.RewardTitle' }: { title?: string }) => (
  <node name="parts">
    <Shade strength={0.8} onClick="onCloseClick" use={<GuideItem tag="guideclose" />} />
    <Piece piece="rays" w={1100} h={1100} opacity={120} use={<RotateAnim duration={24} />} />
    <Arrange name="column" w={700} direction="column" spacingY={14}>
      <node name="head" w={460} h={112}>
        <Ribbon langId={title} w={460} h={112} use={<Entrance />} />
      </node>
      <OneRow />
      <Rows />
      <Foot />
    </Arrange>
  </node>
)
