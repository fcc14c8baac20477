/*
 * Composes the relic drawing screen as one element tree inside MakeHolyView: furnace and score bar
 * at the bottom, close, help and ticket counters at the top, then the two draw buttons. Bound
 * parts and handlers are given as strings, so renaming one here means renaming it where the name
 * is looked up. The RedDotConfig calls in the exported tree run when the module loads, so that
 * config must be able to build its paths by then.
 */
import * as goods from '@/config/goods'
import { Button } from '@/engine/widgets/button'
import { Forge, HALL } from '@/shop/forge/furnaceLayout'
import { MakeHolyView } from '@/shop/forge/makeHolyView'
import { DrawButtons } from '@/shop/recruit/layout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Shade } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { CloseTips } from '@/ui/kit/tips'
import { RedDotConfig } from '@/ui/redDotConfig'

/**
 * Hangs 54 units below HALL, so it follows the furnace layout when that constant changes. The 420
 * wide bar ends at x 210 and the 84 wide button begins at 236 - 42 = 194, so the button covers the
 * last 16 units of the bar.
 */
const Score = () => (
  <node name="score" y={HALL - 54}>
    <Bar bind="rewardProg" bindText="progLabel" langId="Pubiic.Prog" color="yellow" w={420} h={38} />
    <Button bind="scoreRewardBtn" x={236} w={84} h={84} onClick="claimScore">
      <Piece piece="pad" w={84} h={84} />
      <Picture icon="atlas-Icons:coupon" y={2} w={60} h={60} />
      <Badge path={RedDotConfig.HolyScoreReward()} />
    </Button>
  </node>
)

/**
 * Tapping the Shade and tapping the back button run the same handler; with strength 0 the Shade
 * serves as a tap area rather than as dimming. Forge and Score share a Bottom of height 0, which
 * makes their y values count from one common line. DrawButtons takes one set of props for each
 * draw, so the common and the luxury draw differ in their bindings, ticket picture, badge and
 * handler but not in layout.
 */
export default (
  <MakeHolyView>
    <Page background="MakeHoly/cellar" stands="bottom">
      <Shade strength={0} onClick="onCloseClick" />
      <Bottom h={0}>
        <Forge />
        <Score />
      </Bottom>
      <Top top={14} h={56}>
        <PieceButton name="closeBtn" piece="back" x={-316} w={60} h={60} onClick="onCloseClick" />
        <HelpButton langId="Help.MakeHoly" x={-250} />
        <ItemCount name="commonNum" goodID={goods.relicTicket} x={66} w={170} onAdd="onClickAddCommonItem" />
        <ItemCount
          name="luxuryNum"
          goodID={goods.luxuryRelicTicket}
          x={262}
          w={170}
          onAdd="onClickAddLuxuryItem"
        />
      </Top>
      <DrawButtons
        bottom={38}
        ad_cid={3}
        clip="MakeHoly.adlimit"
        bindFree="freeCDTime"
        once={{
          bind: 'makeCommonBtn',
          langId: 'MakeHoly.common',
          ticket: 'relic_ticket',
          bindCost: 'onceCost',
          badge: RedDotConfig.CommonHoly(),
          onClick: 'makeCommon',
        }}
        main={{
          bind: 'makeLuxuryBtn',
          langId: 'MakeHoly.luxury',
          ticket: 'coupon',
          bindCost: 'tenCost',
          badge: RedDotConfig.LuxuryHoly(),
          onClick: 'makeLuxury',
        }}
        ribbon={
          <Piece piece="ribbon-red" x={-20} y={82} w={304} h={52}>
            <LangTitle bind="shouGetTime" y={5} w={224} h={30} size={21} />
          </Piece>
        }
      />
      <Bottom bottom={4} h={28}>
        <CloseTips scale={0.8} />
      </Bottom>
    </Page>
  </MakeHolyView>
)
