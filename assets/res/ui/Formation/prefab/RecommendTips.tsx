/*
 * Explains a recommended team, one partner to a row with a head and a tip beside it.
 */
import { RecommendInfoView } from '@/partner/formation/recommendViews'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Row } from '@/ui/kit/rows'
import { Window } from '@/ui/kit/windows'

/**
 * Nothing is bound here: the parts carry just names, `HeadIcon` and `Tips`, which must stay as
 * they are for a lookup by name.
 */
const Member = () => (
  <Row w={600} h={178}>
    <HeadCell name="HeadIcon" x={-218} y={2} size={116} named />
    <LangText name="Tips" align="left" x={-124} w={404} h={120} size={23} />
  </Row>
)

export default (
  <RecommendInfoView>
    <Window bindTitle="title" onClose="Back" w={660} h={1000}>
      <List bind="partnerList" y={-14} w={612} h={924} item={<Member />} />
    </Window>
  </RecommendInfoView>
)
