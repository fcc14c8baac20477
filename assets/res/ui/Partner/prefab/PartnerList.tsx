/*
 * Shows the partners as a scrolling grid of portraits, filtered by the race tabs above it. The
 * list fills what the fixed strips leave free, and the tabs, rail and floor come after it in the
 * tree, so portraits slide beneath them.
 */
import { PartnerListView } from '@/partner/roster/partnerListView'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { RaceTabs } from '@/ui/kit/raceTabs'

/**
 * Space kept at the top, where the race tabs begin.
 */
const BAR = 86
/**
 * Height of the tab strip, which so covers 86 to 148 from the top.
 */
const TABS = 62
/**
 * The rail starts 6 above the end of the tabs, at 142, and reaches 164. The list begins at 86 + 62
 * + 11 = 159, so its edge stays hidden behind the rail.
 */
const RAIL = 22
/**
 * Both the height of the floor strip and the list's distance from the bottom; the two must stay
 * equal for the list to end at the floor.
 */
const FLOOR = 74

/** Everybody's portrait hangs in the hall of the squad's house. */
export default (
  <PartnerListView>
    <Page title="PView.Survival" background="Partner/hall" stands="top">
      <Fill top={BAR + TABS + RAIL / 2} bottom={FLOOR} side={14}>
        <List
          bind="PartnerList"
          fill
          item={<HeadCell size={146} named />}
          across={4}
          spacing={22}
          padding={24}
          repeat
          onSelect="onPartnerItemSelected"
        />
      </Fill>
      <LangText bindNode="nobody" langId="Formation.nobody" w={560} h={60} size={26} />
      <Top top={BAR} h={TABS}>
        <RaceTabs bind="toggles" w={680} onChoose="onProfessionToggleCheck" />
      </Top>
      <Top top={BAR + TABS - 6} h={RAIL}>
        <Part part="House:rail" w={728} h={RAIL} />
      </Top>
      <Bottom h={FLOOR}>
        <Part part="House:floor" w={720} h={FLOOR} />
        <Part part="House:plant" x={-306} y={30} />
        <Part part="House:teddy" x={-232} y={12} />
        <Part part="House:duck" x={190} y={0} />
        <Part part="House:guitar" x={300} y={24} />
      </Bottom>
    </Page>
  </PartnerListView>
)
