/*
 * Lists recommended teams, one row for each, with five heads and a button for the details. The
 * list makes its rows from `Idea`, and `IdeaRow` fills them.
 */
import { IdeaRow, RecommendFormationView } from '@/partner/formation/recommendViews'
import { PieceButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { Window } from '@/ui/kit/windows'

/**
 * Heads are 124 apart from -248 to 248, which leaves 20 between them; their order in `heads` is
 * left to right.
 */
const Idea = () => (
  <Row of={IdeaRow} w={632} h={252}>
    <Piece piece="ribbon-blue" y={88} w={430} h={58} />
    <LangTitle name="title" bindNode="title" y={92} w={340} h={38} size={27} />
    {[0, 1, 2, 3, 4].map(place => (
      <HeadCell bind="heads" x={-248 + 124 * place} y={-32} size={104} named />
    ))}
    <PieceButton name="detailInfoBtn" piece="info" x={274} y={92} w={54} h={54} onClick="showDetails" />
  </Row>
)

export default (
  <RecommendFormationView>
    <Window title="Formation.recommand" onClose="Back" w={680} h={1120}>
      <List bind="formationList" y={-12} w={644} h={1044} item={<Idea />} />
    </Window>
  </RecommendFormationView>
)
