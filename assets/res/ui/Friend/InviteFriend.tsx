/*
 * Builds the page for inviting friends: tabs on shirts, a list of tasks with prizes, and a board
 * of ranks in the same space. The chosen tab goes to `Toggle_Selectd_Callback`, and the view has
 * the task list, the board and the node of rank prizes bound to switch between. A task can be
 * claimed or shared from its row, and the large button at the bottom shares as well. The box of
 * reward tiers is last, so it opens over the rest of the page.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { InviteFriendView } from '@/social/friend/inviteFriendView'
import { InviteRow } from '@/social/friend/inviteRow'
import { Shirts } from '@/social/friend/laundryLayout'
import { GroupClock } from '@/ui/activities/groupClock'
import { Ranked, Tiers } from '@/ui/activities/rankLayout'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { Text } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { SwayAnim } from '@/ui/widgets/loops'

/**
 * The first three tabs each watch the red dot of their own group, 9 to 11; the fourth has no
 * badge.
 */
const TABS = [
  { name: 'tag01', langId: 'InviteFriend.Tag.Title1', badge: RedDotConfig.InviteFriendGroup(9) },
  { name: 'tag02', langId: 'InviteFriend.Tag.Title2', badge: RedDotConfig.InviteFriendGroup(10) },
  { name: 'tag03', langId: 'InviteFriend.Tag.Title3', badge: RedDotConfig.InviteFriendGroup(11) },
  { name: 'tag04', langId: 'InviteFriend.Tag.Title4' },
]
/**
 * Claim and go use the same box in a task row, so one replaces the other without moving.
 */
const BUTTON = { x: 250, w: 126, h: 62 }

/** Prizes stand in a row, and the words after them. */
const Task = () => (
  <Row of={InviteRow} w={670} h={142}>
    <Arrange x={-60} w={520} h={116} fit={false} spacingX={10}>
      {[0, 1, 2, 3].map(() => (
        <ItemCell bind="prizes" size={112} />
      ))}
      <node w={370} h={112}>
        <LangText bind="intro" align="left" x={-185} y={24} w={370} h={34} size={22} />
        <Bar bind="bar" bindText="progress" color="yellow" x={-5} y={-22} w={360} h={34} />
      </node>
    </Arrange>
    <GreenButton bind="claimBtn" name="claim" langId="CampView.point.receive" {...BUTTON} onClick="claim">
      <Badge bindNode="claimBadge" />
    </GreenButton>
    <BlueButton bindNode="goBtn" name="go" langId="InviteFriend.button" {...BUTTON} onClick="share" />
  </Row>
)

/**
 * The node is 1 by 1 just to begin with, and `Stretch` gives it the size of its parent. The
 * player's own rank uses the same `Ranked` row as the list but stays fixed below it: it reaches
 * from 60 to 164, and the list stops at 172, which leaves 8 between them. `nobody` lies in the
 * middle of the list's space, for when there are no ranks.
 */
const Board = () => (
  <node bind="board" w={1} h={1} use={<Stretch />}>
    <Fill bottom={172}>
      <List bind="ranks" fill item={<Ranked />} entrance={false} />
      <Piece bindNode="nobody" piece="tag" w={500} h={56}>
        <Text langId="Public.NoRankData" w={470} h={40} size={24} fill="#ffffff" />
      </Piece>
    </Fill>
    <Bottom bottom={60} h={104}>
      <Ranked bind="own" />
    </Bottom>
  </node>
)

/**
 * Tasks and board share one space, so one of them must be hidden while the other shows. The tasks
 * stop 70 higher, clear of the terrace, while the board keeps its own margins. In a task row the
 * words take up 370, and every prize shown before them moves them right by 122, its 112 and the
 * gap of 10. The second `Bottom` has no height, so y counts from the lower edge: the rewards
 * button reaches up to 124, and the clock starts above it at 132.
 */
export default (
  <InviteFriendView>
    <Page background="Friend/alley" stands="top" title="battleUI001.邀请好友">
      <Top top={76} h={110}>
        <Shirts bind="toggleContainer" tabs={TABS} onChoose="Toggle_Selectd_Callback" />
      </Top>
      <Fill top={196} bottom={196} side={20}>
        <Fill bottom={70}>
          <List bind="taskList" fill stretch={1.4} spacing={10} item={<Task />} />
        </Fill>
        <Board />
      </Fill>
      <Bottom h={260}>
        <Part part="Alley:terrace" y={-4} w={728} h={268} />
        <LoadNode x={-262} y={-104} scale={1.36} use={<Dweller who="pip" action="win" />} />
        <Part part="Alley:cat" x={290} y={130} w={86} h={86} use={<SwayAnim duration={1.4} swing={2} />} />
        <Piece piece="tag" x={6} y={25} w={330} h={38}>
          <LangText bind="number" langId="InviteFriend.number" w={306} h={32} size={22} fill="#ffffff" />
        </Piece>
        <GreenButton
          name="share"
          langId="InviteFriend.button"
          x={6}
          y={-54}
          w={332}
          h={100}
          size={37}
          onClick="share"
        />
      </Bottom>
      <Bottom h={0}>
        <node bind="prizes">
          <GroupClock bind="clock" units="^3" x={266} y={150}>
            <Piece piece="tag" w={150} h={36}>
              <LangText bind="label" w={136} h={30} size={20} fill="#ffffff" />
            </Piece>
          </GroupClock>
          <YellowButton name="rewards" x={266} y={76} w={110} h={96} onClick="onClickedRankRewardButton">
            <Picture icon="atlas-Icons:gift" y={4} w={64} h={64} />
          </YellowButton>
        </node>
      </Bottom>
      <Tiers onClose="onClickCloseRewardBox" />
    </Page>
  </InviteFriendView>
)
