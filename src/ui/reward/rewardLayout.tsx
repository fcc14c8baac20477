import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Stretch } from '@/engine/widgets/stretch'
import { GuideItem } from '@/ui/guide/guideItem'
import { Ribbon } from '@/ui/kit/badges'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Lesson } from '@/ui/kit/lesson'
import { Glass, Shade } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { kit } from '@/ui/kit/style'
import { CloseTips } from '@/ui/kit/tips'
import { adaptContent as AdaptContent } from '@/ui/widgets/adaptContent'
import { Entrance } from '@/ui/widgets/entrance'
import { RotateAnim } from '@/ui/widgets/loops'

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
    <Button bindNode="plate" h={212} pressScale={1} disabledAudio onClick="onCloseClick">
      <Glass use={<Stretch />} />
      {/* Without the dark around them, a few things lie on paper. */}
      <Piece piece="window" bindNode="paper" use={<Stretch />} />
    </Button>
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

/** From below it hides nothing that was won. */
const Hand = ({ tag, x }: { tag: string; x: number }) => (
  <node x={x} y={8} use={<Lesson tag={tag} show="all" delay={2} isClearBelow />} />
)

/** What the player can do when all is revealed. */
const Foot = () => (
  <node name="foot" bindNode="around" w={700} h={110}>
    <node bind="closeTips" w={460} h={84}>
      <CloseTips />
      <Hand tag="rewardbox_close_01" x={90} />
    </node>
    <YellowButton
      bindNode="recruitAgain"
      langId="Public.RecruitOnceAgain"
      x={-150}
      w={260}
      h={88}
      onClick="onRecruitAgain"
    />
    <GreenButton bindNode="confirmBtn" langId="public.Confirm" x={150} w={260} h={88} onClick="Close">
      {/* While chests are left, this is the only way out. */}
      <Hand tag="rewardbox_close_01" x={20} />
      <Hand tag="rewardbox_close_02" x={20} />
    </GreenButton>
  </node>
)

/** All that a screen which reveals rewards is made of. */
export const RewardParts = ({ title = 'Public.RewardTitle' }: { title?: string }) => (
  <node name="parts">
    <node bind="around">
      <Shade strength={0.8} onClick="onCloseClick" use={<GuideItem tag="guideclose" />} />
      <Piece piece="rays" w={1100} h={1100} opacity={120} use={<RotateAnim duration={24} />} />
    </node>
    <Arrange bindNode="column" w={700} direction="column" spacingY={14}>
      <Button
        name="loot"
        bindNode="ribbon"
        w={460}
        h={112}
        pressScale={1}
        disabledAudio
        onClick="onCloseClick"
      >
        <Ribbon langId={title} w={460} h={112} use={<Entrance />} />
      </Button>
      <OneRow />
      <Rows />
      <Foot />
    </Arrange>
  </node>
)
