import { RaceTabs } from '@/partner/raceTabs'
import { PartnerInherit } from '@/partner/roster/partnerInherit'
import { GreenButton, GreyButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Window } from '@/ui/kit/windows'

export default (
  <PartnerInherit>
    <Window title="Formation.change" w={680} h={960}>
      <HeadCell name="srcHead" bind="srcHead" x={-124} y={322} size={124} named />
      <Piece piece="arrow" y={336} w={56} h={64} />
      <HeadCell name="dstHead" bind="dstHead" x={124} y={322} size={124} named />
      <LangText
        name="inheritDetails"
        bind="inheritDetails"
        langId="pView.inheritDetail"
        y={222}
        w={600}
        h={34}
        size={24}
      />
      <RaceTabs bind="toggles" y={166} w={600} h={56} onChoose="onProfessionToggleCheck" />
      <Panel y={-120} w={632} h={520} />
      <List
        name="PartnerList"
        bind="PartnerList"
        y={-120}
        w={620}
        h={506}
        item={<HeadCell size={100} named />}
        across={5}
        spacing={20}
        padding={12}
        repeat
        onRender="onPartnerListRender"
        onSelect="onPartnerItemSelected"
      />
      <LangText bindNode="nobody" langId="Formation.nobody" y={-120} w={560} h={60} size={26} />
      <GreyButton
        name="leave"
        langId="pView.LeftFormation"
        x={-150}
        y={-424}
        w={276}
        h={84}
        onClick="onLeftFormationClick"
      />
      <GreenButton
        name="inherit"
        langId="pView.Inherit"
        x={150}
        y={-424}
        w={276}
        h={84}
        onClick="onInheritBtnClick"
      />
    </Window>
  </PartnerInherit>
)
