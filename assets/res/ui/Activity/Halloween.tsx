import { HalloweenView } from '@/activity/halloween/halloweenView'
import { EventRecruiting } from '@/shop/recruit/eventLayout'
import { RecruitType } from '@/shop/recruit/messages'
import { Guest } from '@/ui/figures/guest'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { breatheAnim as BreatheAnim } from '@/ui/widgets/loops'

const GOLD = 2000000
const TICKET = 2001052

const picture = (name: string) => `res/ui/Activity/texture/${name}`

/** Little Jack and two bed sheets wait for sweets. */
const Children = () => (
  <>
    <Guest who="jack" x={-284} y={-18} size={1.62} />
    <node x={308} y={26} use={<BreatheAnim duration={1.2} swell={0.02} />}>
      <Part part="Halloween:ghost-mint" ay={0} w={104} h={146} />
    </node>
    <node x={244} y={-22} use={<BreatheAnim duration={1.4} swell={0.02} />}>
      <Part part="Halloween:ghost-white" ay={0} w={134} h={188} />
    </node>
  </>
)

export default (
  <HalloweenView>
    <node name="Page" use={<FullScreen />}>
      <EventRecruiting
        recruitID={RecruitType.RT_HALLOWEEN}
        badges={[RedDotConfig.HalloweenRecruitFree(), RedDotConfig.HalloweenRecruitTen()]}
        place={picture('pumpkin-night')}
        open={picture('pumpkin')}
        full={picture('pumpkin-chewing')}
        tongue={picture('tongue')}
      >
        <Children />
      </EventRecruiting>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <LangTitle langId="Activity.万圣节标题" align="left" x={-276} w={200} h={46} size={33} />
        <ItemCount name="assetTicketNum" goodID={TICKET} x={66} w={166} />
        <ItemCount name="assetGoldNum" goodID={GOLD} x={256} w={184} onAdd="onAddGold" />
      </Top>
    </node>
  </HalloweenView>
)
