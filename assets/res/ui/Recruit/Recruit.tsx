/*
 * Composes the recruiting screen: the premiere stage fills the back, a row with back, help and the
 * two counters lies at the top, and DrawButtons offers a single and a tenfold draw. The buttons
 * are the same component as on the relic screen, set up here with other bindings, tickets and
 * handlers.
 */
import * as goods from '@/config/goods'
import { BlockInput } from '@/engine/widgets/blockInput'
import { DrawButtons } from '@/shop/recruit/layout'
import { PremiereStage } from '@/shop/recruit/premiereLayout'
import { RecruitView } from '@/shop/recruit/recruitView'
import { Ribbon } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { Lesson } from '@/ui/kit/lesson'
import { Top } from '@/ui/kit/pages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * The top row and DrawButtons share the bind name "bars", so both can be hidden and shown as one
 * group, leaving the stage alone. BlockInput on the page keeps taps from reaching screens beneath.
 * Both draws show the same ticket but bind separate cost labels, and only the single draw carries
 * a Lesson.
 */
export default (
  <RecruitView>
    <node name="Page" use={[<FullScreen />, <BlockInput />]}>
      <PremiereStage title="SideBar.recruit" />
      <Top top={14} h={56}>
        <node bind="bars">
          <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="onBackCilcked" />
          <HelpButton langId="Help.Recruit" x={-250} />
          <ItemCount name="Card" goodID={goods.recruitTicket} x={62} w={176} onAdd="onAddBanShou" />
          <ItemCount name="Gold" goodID={goods.gold} x={252} w={186} onAdd="onAddGold" />
        </node>
      </Top>
      <DrawButtons
        bind="bars"
        ad_cid={2}
        clip="Recruit.adlimit"
        bindFree="freeCD"
        once={{
          bind: 'recruitOnceSP',
          langId: 'Public.RecruitOnce',
          ticket: 'recruit_ticket',
          bindCost: 'onceCostLabel',
          badge: RedDotConfig.RecruitFree(),
          onClick: 'recruitOnce',
          use: <Lesson tag="recruit_once_01" show={[226, 106]} />,
        }}
        main={{
          bind: 'recruitTenSP',
          langId: 'Public.RecruitTen',
          ticket: 'recruit_ticket',
          bindCost: 'tenCostLabel',
          badge: RedDotConfig.RecruitTen(),
          onClick: 'recruitTen',
        }}
        ribbon={<Ribbon langId="Public.MustHave" y={82} w={230} h={50} />}
      />
    </node>
  </RecruitView>
)
