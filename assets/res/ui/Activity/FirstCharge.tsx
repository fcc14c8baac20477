/*
 * Lays out the window for a first payment, with a partner to meet on top, rewards by day below and
 * a button at the foot. The upper tabs and the days both call show on FirstChargeView, so one
 * method answers for either choice. Buying, claiming and the note for later are separate nodes on
 * the same spot, and the view decides which of them is seen.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Arrange } from '@/engine/widgets/arrange'
import { FirstChargeView } from '@/shop/pay/firstChargeView'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Heading } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Scene } from '@/ui/kit/scene'
import { QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text } from '@/ui/kit/text'
import { CloseTips } from '@/ui/kit/tips'
import { offered, Window } from '@/ui/kit/windows'

/**
 * The closing hint is placed from it, at -450 - 30 = -480, just under the window.
 */
const HEIGHT = 900
/**
 * Shared by the buy button, the claim button and the later note, and handed to offered as well, so
 * that the four stay together when it changes.
 */
const BUTTON = -312

/**
 * Glow, shadow, figure and name share x -166, so the partner moves only if the four change
 * together. To the right, bubble and button both end at 285 (110 + 175 and 180 + 105).
 */
const Meeting = () => (
  <Scene y={174} h={330}>
    <Piece piece="glow-gold" x={-166} y={-20} w={420} h={420} />
    <Piece piece="shadow" x={-166} y={-122} w={190} h={30} />
    <node name="figure" x={-166} y={-120} scale={1.65}>
      <LoadNode name="Role" bind="figure" />
    </node>
    <LangTitle bind="partnerName" x={-166} y={-140} w={240} h={36} size={27} />
    <Piece piece="bubble" x={110} y={68} w={350} h={130}>
      <LangText bind="intro" y={12} w={316} size={25} />
    </Piece>
    <BlueButton
      name="try"
      bindNode="tryBtn"
      langId="FirstCharge.Frist.try"
      x={180}
      y={-112}
      w={210}
      h={66}
      onClick="tryHero"
    />
  </Scene>
)

/**
 * Day 2 becomes day2 with the text FirstCharge.day2. The three entries name the same bindBadge, so
 * their badges are told apart by order, not by name.
 */
const DAYS = [1, 2, 3].map(day => ({
  name: `day${day}`,
  langId: `FirstCharge.day${day}`,
  bindBadge: 'dayBadges',
}))

/**
 * Days and packTips both sit at y -30 and would cover each other if shown at once.
 */
export default (
  <FirstChargeView {...offered(BUTTON)}>
    <Window title="FirstCharge.Frist.charge" onClose="Back" gold h={HEIGHT}>
      <Tabs
        bind="tabs"
        tabs={[
          { name: 'parcel', langId: 'FirstCharge.parcel' },
          { name: 'packs', langId: 'FirstCharge.Frist.sell' },
        ]}
        onChoose="show"
        y={366}
        w={560}
        use={<Arrange fit={false} centered spacingX={6} />}
      />
      <Meeting />
      <Tabs bind="days" tabs={DAYS} onChoose="show" y={-30} w={540} h={56} />
      <Heading bind="packTips" langId="FirstCharge.Frist.tips" y={-30} w={600} />
      <ListPanel
        y={-157}
        w={600}
        h={200}
        bind="rewards"
        item={<ItemCell size={122} named />}
        across={4}
        spacing={46}
        padding={4}
        centered
      />
      <GreenButton
        name="buy"
        bind="buyBtn"
        bindText="price"
        y={BUTTON}
        w={320}
        h={96}
        size={40}
        onClick="buy"
      />
      <YellowButton
        name="claim"
        bind="claimBtn"
        bindText="claimLabel"
        y={BUTTON}
        w={320}
        h={96}
        size={36}
        onClick="claim"
      />
      <LangText bindNode="later" langId="FirstCharge.later" y={BUTTON} w={540} size={25} />
      <Text text="Recharge only takes effect from this page" y={-388} w={560} h={26} size={18} fill={QUIET} />
    </Window>
    <CloseTips y={-HEIGHT / 2 - 30} />
  </FirstChargeView>
)
