import * as goods from '@/config/goods'
import type { Children } from '@/engine/jsx-runtime'
import { Shape } from '@/engine/pictures/shape'
import { Stretch } from '@/engine/widgets/stretch'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import type { FloatShow } from '@/ui/activities/paradeFloat'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { Counter } from '@/ui/kit/inputs'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { OfferList } from '@/ui/kit/offers'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { ParadePage } from '@/ui/kit/parade'
import { Picture } from '@/ui/kit/pictures'
import { QUIET, WHITE } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Window } from '@/ui/kit/windows'
import { LotteryPage, NumberBall } from '../lottery/lotteryPage'
import { DrawnNumber, LotteryRewardBox, UseLottery } from '../lottery/useLottery'
import { ActivityView } from './activityView'

const Ball = () => (
  <NumberBall w={84} h={84}>
    <Shape bind="ball" w={78} h={78} radius={39} />
    <Shape y={10} w={62} h={44} radius={22} strength={0.22} />
    <LangTitle bind="num" w={66} h={40} size={26} edge={3} fill={WHITE} />
  </NumberBall>
)

const UseTickets = () => (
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
          w={600}
          h={520}
          across={6}
          spacing={10}
          padding={14}
          centered
          item={
            <DrawnNumber w={84} h={84}>
              <Shape w={78} h={78} radius={39} color={0xff7416} />
              <LangTitle bind="num" w={66} h={40} size={26} edge={3} />
            </DrawnNumber>
          }
        />
      </Window>
    </LotteryRewardBox>
  </UseLottery>
)

const Lottery = () => (
  <LotteryPage bindNode="lottery" active={false} use={<Stretch />}>
    <Top top={28} h={150}>
      <Panel w={660} h={146}>
        <LangText
          bind="issue"
          langId="Activity.第X期"
          align="left"
          x={-312}
          y={44}
          w={230}
          h={30}
          size={22}
          fill={QUIET}
        />
        <Picture icon="atlas-Icons:gold" x={-280} y={-14} w={70} h={70} />
        <Amount bind="pool" align="left" x={-236} y={-14} w={230} h={60} size={46} />
        <LangText langId="Activity.开奖剩余" align="left" x={20} y={34} w={160} h={30} size={21} />
        <LangText bind="countdown" align="right" x={312} y={34} w={150} h={32} size={24} />
        <LangText langId="Activity.中奖概率" align="left" x={20} y={-24} w={160} h={30} size={21} />
        <LangText bind="rate" align="right" x={312} y={-24} w={150} h={32} size={24} />
      </Panel>
    </Top>
    <Top top={184} h={62}>
      <Tabs w={640} tabs={[{ name: 'held' }, { name: 'missing' }]} onChoose="chooseNumbers" />
      <LangTitle bind="held" langId="Activity.激活数量" x={-160} w={290} h={34} size={23} />
      <LangTitle bind="missing" langId="Activity.未激活数量" x={160} w={290} h={34} size={23} />
    </Top>
    <Fill top={244} bottom={122} side={26}>
      <Panel w={1} h={1} use={<Stretch />} />
      <Fill top={8} bottom={8} side={8}>
        <List
          bind="numbers"
          fill
          item={<Ball />}
          across={7}
          spacing={8}
          padding={8}
          centered
          empty={
            <node name="nothing" active={false}>
              <Picture icon="atlas-Icons:lottery_ticket" y={44} w={170} h={170} angle={-12} opacity={150} />
              <LangText langId="Activity.noNumbers" y={-66} w={520} size={25} />
            </node>
          }
        />
      </Fill>
    </Fill>
    <Bottom bottom={16} h={96}>
      <HelpButton langId="Help.Lotteryticket" x={-290} />
      <GreenButton name="useTickets" langId="Activity.使用奖券" w={380} h={92} onClick="useTickets" />
    </Bottom>
    <UseTickets />
  </LotteryPage>
)

/** All events of a screen; `children` are pages that only one of them has. */
export const EventParade = ({
  floats,
  title,
  children,
}: {
  floats: FloatShow[]
  title: string
  children?: Children
}) => (
  <ActivityView floats={floats}>
    <ParadePage
      floats={floats}
      title={title}
      counts={
        <>
          <ItemCount bindNode="gold" goodID={goods.gold} x={268} w={170} onAdd="onAddGold" />
          <ItemCount bindNode="lotteryTickets" goodID={goods.lotteryTicket} x={90} active={false} />
          <ItemCount bindNode="matches" goodID={goods.wishMatch} x={90} active={false} />
        </>
      }
    >
      <ActivityGroupComp bind="list" name="list" use={<Stretch />}>
        <Fill top={30} bottom={16} side={16}>
          <OfferList bind="renderList" w={684} />
        </Fill>
      </ActivityGroupComp>
      {children}
      <Lottery />
    </ParadePage>
  </ActivityView>
)
