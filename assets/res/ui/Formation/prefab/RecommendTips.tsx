import { RecommendInfoView } from '@/partner/formation/recommendViews'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Row } from '@/ui/kit/rows'
import { Window } from '@/ui/kit/windows'

const Member = () => (
  <Row w={600} h={138}>
    <HeadCell name="HeadIcon" x={-226} size={92} named />
    <LangText name="Tips" align="left" x={-144} w={420} h={100} size={23} />
  </Row>
)

export default (
  <RecommendInfoView>
    <Window bindTitle="title" onClose="Back" w={660} h={840}>
      <List bind="partnerList" y={-14} w={612} h={764} item={<Member />} />
    </Window>
  </RecommendInfoView>
)
