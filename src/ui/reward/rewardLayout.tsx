import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Ribbon } from '@/ui/kit/badges'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { Glass, Shade } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { kit, WHITE } from '@/ui/kit/style'
import { adaptContent as AdaptContent } from '@/ui/widgets/adaptContent'
import { Entrance } from '@/ui/widgets/entrance'
import { rotateAnim as RotateAnim } from '@/ui/widgets/loops'

const CELL = 116
const GAP = 48
const MIDDLE = -30
const none = { width: 0, height: 0 }

/** One reward; light breaks out behind it when it appears. */
export const rewardCell = (
  <ItemCell size={CELL} named>
    <LoadNode name="effect_ui_boom" y={15} />
  </ItemCell>
)

const OneRow = () => (
  <node name="singleLine" bind="singleLine" y={MIDDLE}>
    <Glass w={700} h={206} />
    <Arrange
      name="singleContent"
      bindNode="singleContent"
      w={700}
      h={146}
      fit={false}
      centered
      spacingX={GAP}
    />
  </node>
)

/** Four in a row; the frame grows with the rows up to its limit, then they scroll. */
const Rows = () => (
  <node name="rows" y={MIDDLE}>
    <AdaptContent
      bind="adpapt"
      paddingTop={10}
      paddingBottom={10}
      isConstraint
      maxSize={{ width: 0, height: 600 }}
      minSize={none}
      w={680}
      h={400}
      use={<Sprite image={kit('glass')} sizeMode="fill" />}
    />
    <ScrollView name="mutiLine" bind="mutiLine" w={680} h={400} content="@mutiContent" use={<Mask />}>
      <Arrange
        name="mutiContent"
        bind="mutiContent"
        w={680}
        ay={1}
        direction="grid"
        paddingLeft={36}
        paddingTop={24}
        paddingBottom={10}
        spacingX={GAP}
        spacingY={22}
      />
    </ScrollView>
  </node>
)

/** All that a screen which reveals rewards is made of. */
export const RewardParts = () => (
  <node name="parts">
    <Shade strength={0.8} onClick="onCloseClick" tag="guideclose" />
    <Piece piece="rays" y={370} w={820} h={820} opacity={170} use={<RotateAnim duration={24} />} />
    <Ribbon langId="Public.RewardTitle" y={370} w={460} h={112} use={<Entrance />} />
    <OneRow />
    <Rows />
    <LangText
      name="closeTips"
      bindNode="closeTips"
      langId="Public.EmptyClickClose"
      y={-540}
      fill={WHITE}
      opacity={170}
      tag="rewardbox_close_01"
    />
    <YellowButton
      name="recruitAgain"
      bindNode="recruitAgain"
      langId="Public.RecruitOnceAgain"
      x={-150}
      y={-430}
      w={260}
      h={88}
      onClick="onRecruitAgain"
    />
    <GreenButton
      name="confirmBtn"
      bindNode="confirmBtn"
      langId="public.Confirm"
      x={150}
      y={-430}
      w={260}
      h={88}
      tag="rewardbox_close_02"
      onClick="Close"
    />
  </node>
)
