import { IdeaRow, RecommendFormationView } from '@/partner/formation/recommendViews'
import { PieceButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Row } from '@/ui/kit/rows'
import { Window } from '@/ui/kit/windows'

const Idea = () => (
  <Row of={IdeaRow} w={620} h={204}>
    <LangTitle name="title" bindNode="title" align="left" x={-284} y={72} w={480} h={38} size={27} />
    {[0, 1, 2, 3, 4].map(place => (
      <HeadCell bind="heads" x={-236 + 118 * place} y={-24} size={86} named />
    ))}
    <PieceButton name="detailInfoBtn" piece="info" x={270} y={70} w={52} h={52} onClick="showDetails" />
  </Row>
)

export default (
  <RecommendFormationView>
    <Window title="Formation.recommand" onClose="Back" w={680} h={900}>
      <List bind="formationList" y={-14} w={632} h={824} item={<Idea />} />
    </Window>
  </RecommendFormationView>
)
