/*
 * Builds the friends page as an alley with washing lines: tabs on shirts, a line for each person,
 * and a terrace with the main button. One list and one kind of row serve all three tabs; the row
 * carries the controls for each tab, and the view and `FriendRow` choose among them through the
 * bound names. Presses in a row go to handlers such as `onGift`, `add` and `agree`, those below to
 * the view. Where controls share a place, just one of them should be active.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Button } from '@/engine/widgets/button'
import { FriendRow } from '@/social/friend/friendRow'
import { FriendView } from '@/social/friend/friendView'
import { Shirts } from '@/social/friend/laundryLayout'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton, YellowButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { SwayAnim } from '@/ui/widgets/loops'

/**
 * The badge paths are made once, when the module loads. The tab of recommended people has none, so
 * no red dot shows there.
 */
const TABS = [
  { name: 'tag01', langId: 'FriendView.gameTag.Title', badge: RedDotConfig.FriendList() },
  { name: 'tag02', langId: 'FriendView.recommendTag.Title' },
  { name: 'tag03', langId: 'FriendView.applyTag.Title', badge: RedDotConfig.FriendApply() },
]

/**
 * The three nodes bound to `actions` follow the order of the tabs: gift, add, then agree with
 * reject. They all lie around x 212 to 216, so a row should show one at a time, and a new one has
 * to be added in the matching position. Pane, sill and sheet start with their frame 0 and are
 * bound so that the row can change them. Name, level and last visit all begin at -142; the level
 * ends at -66, just before the power at -60.
 */
const Line = () => (
  <FriendRow w={720} h={152}>
    <Part part="Alley:rope" x={46} y={50} w={580} h={30} />
    <Part part="Alley:pulley" x={326} y={50} />
    <Button name="head" x={-276} w={150} h={146} onClick="openProfile">
      <Part part="Alley:pane-lit0" bind="pane" />
      <Icon bind="face" y={4} w={104} h={104} />
      <Part part="Alley:sill0" bind="sill" y={-48} />
    </Button>
    <Part part="Alley:sheet0" bind="sheet" x={-18}>
      <Text bind="friend" align="left" x={-142} y={32} w={284} h={34} size={26} fill={INK} />
      <LangText bind="level" langId="Public.Lv" align="left" x={-142} y={4} w={76} h={28} size={20} />
      <AmountText bind="power" align="left" x={-60} y={4} w={200} h={28} size={20} />
      <AmountText bind="seen" align="left" x={-142} y={-20} w={250} h={28} size={20} />
    </Part>
    <Button bindNode="actions" name="gift" x={212} y={-2} w={120} h={144} onClick="onGift">
      <Part part="Alley:sock-send" bind="sock" use={<SwayAnim duration={1.7} swing={1.6} />} />
    </Button>
    <node bindNode="actions" x={216}>
      <GreenButton name="add" langId="Friend.增加" w={124} h={76} onClick="add" />
    </node>
    <node bindNode="actions" x={216}>
      <GreenButton name="agree" langId="FriendView.agree_btn.Title" y={30} w={124} h={56} onClick="agree" />
      <PieceButton name="reject" piece="btn-steel" y={-32} w={124} h={56} onClick="reject">
        <Title langId="FriendView.reject_btn.Title" y={2} w={100} h={36} size={22} />
      </PieceButton>
    </node>
  </FriendRow>
)

/**
 * One box for the three main buttons, which take turns in the same place. Keeping it here stops
 * them from jumping when one gives way to another.
 */
const BUTTON = { x: 6, y: -62, w: 332, h: 106 }

/**
 * The shirts come after the list and reach from 74 to 200, while the list starts at 168, so rows
 * pass behind them. In the same way the terrace, 260 high, covers the last 20 of the list, which
 * ends 240 above the bottom. The dweller stands between terrace and basket, so the basket hides
 * the feet. Both refresh buttons call `onClick_free_refresh`, so that handler has to tell a free
 * refresh from a paid one. The paid one is built from separate labels because it shows a price and
 * a countdown as well.
 */
export default (
  <FriendView>
    <Page background="Friend/alley" stands="top" title="FriendView.Title">
      <Top h={80}>
        <Piece bindNode="count" piece="capsule" x={262} w={160} h={44}>
          <Picture icon="atlas-Icons:feature_friends" x={-66} w={50} h={50} />
          <Amount bind="num_max_lable" x={14} w={104} h={32} size={23} />
        </Piece>
      </Top>
      <Fill top={168} bottom={240}>
        <List bind="friendList" fill spacing={0} padding={24} item={<Line />} entrance={false} />
        <Piece bindNode="nobody" piece="tag" w={440} h={56}>
          <Text langId="FriendView.nobody" w={410} h={40} size={24} fill="#ffffff" />
        </Piece>
      </Fill>
      <Top top={74} h={126}>
        <Shirts bind="toggleContainer" tabs={TABS} onChoose="chooseTab" />
      </Top>
      <Bottom h={260}>
        <Part part="Alley:terrace" y={-4} w={728} h={268} />
        <LoadNode x={-262} y={-104} scale={1.36} use={<Dweller who="dot" />} />
        <Part part="Alley:basket" x={-254} y={-58} w={136} h={115} />
        <Part part="Alley:machine" x={268} y={6} w={170} h={197} />
        <Part part="Alley:cat" x={272} y={130} w={86} h={86} use={<SwayAnim duration={1.4} swing={2} />} />
        <GreenButton
          bind="one_give_gift_btn"
          langId="FriendView.one_give_gift.Title"
          {...BUTTON}
          size={37}
          onClick="onClick_one_give_gift"
        >
          <Badge path={RedDotConfig.FriendListReceivingGift()} />
        </GreenButton>
        <GreenButton
          bind="free_refresh_btn"
          langId="FriendView.free_refresh.Title"
          {...BUTTON}
          size={37}
          onClick="onClick_free_refresh"
        />
        <YellowButton bind="refresh_btn" {...BUTTON} onClick="onClick_free_refresh">
          <Title langId="FriendView.refresh.Title" y={24} w={290} h={44} size={32} />
          <Picture icon="atlas-Icons:gold" x={-92} y={-20} w={40} h={40} />
          <LangTitle bind="price" langId="FriendView.price" x={-40} y={-20} w={60} h={32} size={24} />
          <LangTitle bind="countdown" x={62} y={-20} w={130} h={32} size={24} />
        </YellowButton>
      </Bottom>
    </Page>
  </FriendView>
)
