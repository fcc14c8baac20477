import { PartnerListView } from '@/partner/roster/partnerListView'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { RaceTabs } from '@/ui/kit/raceTabs'

const BAR = 86
const TABS = 62

export default (
  <PartnerListView>
    <Page title="PView.Survival">
      <Top top={BAR} h={TABS}>
        <RaceTabs bind="toggles" w={664} onChoose="onProfessionToggleCheck" />
      </Top>
      <Fill top={BAR + TABS - 8} bottom={14}>
        <Sheet>
          <Fill top={18} bottom={18} side={16}>
            <List
              bind="PartnerList"
              fill
              item={<HeadCell size={130} named />}
              across={4}
              spacing={26}
              padding={12}
              repeat
              onSelect="onPartnerItemSelected"
            />
          </Fill>
          <LangText bindNode="nobody" langId="Formation.nobody" w={560} h={60} size={26} />
        </Sheet>
      </Fill>
    </Page>
  </PartnerListView>
)
