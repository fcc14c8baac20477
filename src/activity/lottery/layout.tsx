import { Shape } from '@/engine/pictures/shape'
import { Stretch } from '@/engine/widgets/stretch'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { Counter } from '@/ui/kit/inputs'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture } from '@/ui/kit/pictures'
import { GOLD, INK, QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Window } from '@/ui/kit/windows'
import { AlphaAnim } from '@/ui/widgets/loops'
import { LotteryPage } from './lotteryPage'
import { NumberBall } from './numberBall'
import { LotteryRewardBox, UseLottery } from './useLottery'

/** Of the drawer in which the cartons lie. */
const INSIDE = 0x1f3f78

/** A number in its place of the carton. */
const Ball = () => (
  <NumberBall w={94} h={102}>
    <node bind="egg" y={12}>
      <Part part="Lottery:ball" bind="ball" />
      <Part part="Lottery:spot" />
      <LangText bind="num" y={-1} w={46} h={30} size={25} fill={INK} />
    </node>
    <Part part="Lottery:carton" y={-21} />
  </NumberBall>
)

/** Lies above the whole parade. */
export const UseTickets = () => (
  <UseLottery bind="useLottery">
    <node bind="question" active={false}>
      <Window title="Activity.使用奖券" h={430} onClose="Hide">
        <Picture icon="atlas-Icons:lottery_ticket" y={122} w={96} h={96} />
        <LangText bind="descText" y={44} w={560} h={52} size={20} fill={QUIET} />
        <Counter bind="counter" y={-36} />
        <YellowButton langId="pView.All" x={-130} y={-136} w={220} h={84} onClick="onMaxClick" />
        <GreenButton name="use" langId="useItem.Use" x={130} y={-136} w={220} h={84} onClick="onUseClick" />
      </Window>
    </node>
    <LotteryRewardBox bind="lotteryRewardBox" active={false}>
      <Window title="Activity.抽中号码" h={620} onClose="Hide">
        <ListPanel
          bind="itemList"
          y={-10}
          w={612}
          h={520}
          across={6}
          spacing={4}
          padding={14}
          centered
          item={<Ball />}
        />
      </Window>
    </LotteryRewardBox>
  </UseLottery>
)

/** What can be won, when, and how likely that is. */
const Jackpot = () => (
  <Part part="Lottery:sign">
    <Part part="Lottery:even" use={<AlphaAnim alphaMin={40} duration3={0.2} />} />
    <Part part="Lottery:odd" use={<AlphaAnim alphaMin={255} alphaMax={40} duration3={0.2} />} />
    <LangTitle bind="issue" langId="Activity.第X期" align="left" x={-296} y={36} w={280} h={30} size={22} />
    <Picture icon="atlas-Icons:gold" x={-262} y={-13} w={68} h={68} />
    <Amount bind="pool" align="left" x={-220} y={-13} w={230} h={62} size={52} fill={GOLD} />
    <LangTitle langId="Activity.开奖剩余" align="left" x={24} y={25} w={130} h={30} size={21} />
    <LangTitle bind="countdown" align="right" x={298} y={25} w={140} h={32} size={24} />
    <LangTitle langId="Activity.中奖概率" align="left" x={24} y={-17} w={130} h={30} size={21} />
    <LangTitle bind="rate" align="right" x={298} y={-17} w={140} h={32} size={24} />
  </Part>
)

/** The page of the lottery in a parade. */
export const Lottery = () => (
  <LotteryPage bindNode="lottery" active={false} use={<Stretch />}>
    <Top top={22} h={156}>
      <Jackpot />
    </Top>
    <Top top={177} h={62}>
      <Tabs w={640} tabs={[{ name: 'held' }, { name: 'missing' }]} onChoose="chooseNumbers" />
      <LangTitle bind="held" langId="Activity.激活数量" x={-160} w={290} h={34} size={23} />
      <LangTitle bind="missing" langId="Activity.未激活数量" x={160} w={290} h={34} size={23} />
    </Top>
    <Fill top={237} bottom={108} side={18}>
      <Shape w={1} h={1} radius={18} color={INSIDE} strength={0.3} use={<Stretch />} />
      <List
        bind="numbers"
        fill
        item={<Ball />}
        across={7}
        spacing={0}
        padding={2}
        centered
        empty={
          <node name="nothing" active={false}>
            <Picture icon="atlas-Icons:lottery_ticket" y={44} w={170} h={170} angle={-12} />
            <LangTitle langId="Activity.noNumbers" y={-66} w={520} size={25} />
          </node>
        }
      />
    </Fill>
    <Bottom bottom={12} h={92}>
      <HelpButton langId="Help.Lotteryticket" x={-290} />
      <GreenButton name="useTickets" langId="Activity.使用奖券" w={380} h={92} onClick="useTickets" />
    </Bottom>
  </LotteryPage>
)
