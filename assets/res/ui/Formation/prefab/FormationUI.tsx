import { FormationView } from '@/partner/formation/formationView'
import { BlueButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { RaceTabs } from '@/ui/kit/raceTabs'
import { GOLD } from '@/ui/kit/style'
import { FormationSlot } from '@/ui/squad/formationSlot'
import { SquadPlaces } from '@/ui/squad/placeLayout'
import { dragItem as DragItem } from '@/ui/widgets/dragItem'
import { Grow } from '@/ui/widgets/grow'

const BAR = 80
const STAGE = 548
const TABS = 62
const ROSTER = BAR + STAGE + TABS - 8
/** The place of a node so far below the upper edge of the screen. */
const down = (y: number) => 640 - y

export default (
  <FormationView>
    <Page title="PView.Formation" background="Formation/garden" stands="top" onBack="Close">
      <Top h={BAR}>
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
      <node y={down(BAR + STAGE / 2)} use={<Grow above={0.2} zoom={0.05} />}>
        <SquadPlaces
          of={FormationSlot}
          bind="slots"
          use={<DragItem bind="dragSlots" />}
          empty={
            <Icon name="SpriteSB" icon="atlas-Partner:g_xioatubiao_jiahao" w={56} h={56} opacity={190} />
          }
        />
      </node>
      <node y={down(BAR + STAGE + TABS / 2)} use={<Grow above={0.4} />}>
        <RaceTabs bind="raceContainer" w={664} onChoose="onRaceToggleChecked" />
      </node>
      <node y={down((ROSTER + 1266) / 2)} w={720} h={1266 - ROSTER} use={<Grow above={0.4} share={0.6} />}>
        <Sheet>
          <Fill top={16} bottom={16} side={16}>
            <List
              bind="heroList"
              fill
              item={<HeadCell size={104} named />}
              across={5}
              spacing={20}
              padding={10}
              repeat
              onRender="onHeroListRender"
              onSelect="onHeroListItemClick"
            />
          </Fill>
          <LangText bindNode="nobody" langId="Formation.nobody" w={560} h={60} size={26} />
        </Sheet>
      </node>
      <node bind="dragLayer" />
    </Page>
  </FormationView>
)
