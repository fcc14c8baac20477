/*
 * Lays out the page where the team is arranged: the power and two buttons on top, then the picnic
 * and the board of places. `SwapAdvice` is attached to the view itself, beside the page and not
 * inside it.
 */
import { FormationView } from '@/partner/formation/formationView'
import { SwapAdvice } from '@/partner/formation/swapAdvice'
import { BlueButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { Amount } from '@/ui/kit/labels'
import { Page, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { GOLD } from '@/ui/kit/style'
import { LineUpBoard, Picnic } from '@/ui/squad/lineUpLayout'

/**
 * The top row is set by hand: the glass ends at 116 and the button starts at 131.
 */
export default (
  <FormationView use={<SwapAdvice tag="formation_weakest_01" />}>
    <Page title="PView.Formation" background="Formation/garden" stands="top" onBack="Close">
      <Top h={80}>
        <Glass x={16} w={200} h={46}>
          <Piece piece="power" x={-74} w={44} h={44} />
          <Amount bind="ffPoint" x={16} w={126} h={38} size={28} fill={GOLD} />
        </Glass>
        <BlueButton
          name="ideas"
          langId="Formation.recommand"
          x={206}
          w={150}
          h={62}
          onClick="onRecommandFormationClicked"
        />
        <HelpButton langId="Help.Formation" x={322} />
      </Top>
      <Picnic />
      <LineUpBoard />
    </Page>
  </FormationView>
)
