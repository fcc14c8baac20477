import { PartnerInherit } from '@/partner/roster/partnerInherit'
import { Buttons, GreenButton, RedButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { RaceTabs } from '@/ui/kit/raceTabs'
import { Window } from '@/ui/kit/windows'

export default (
  <PartnerInherit>
    <Window title="Formation.change" w={680} h={1000}>
      <HeadCell bind="srcHead" x={-124} y={322} size={124} named />
      <Piece piece="arrow" y={336} w={56} h={64} />
      <HeadCell bind="dstHead" x={124} y={322} size={124} named />
      <LangText bind="inheritDetails" langId="pView.inheritDetail" y={222} w={600} h={34} size={24} />
      <RaceTabs bind="toggles" y={166} w={600} h={56} onChoose="onProfessionToggleCheck" />
      <ListPanel
        y={-120}
        w={632}
        h={520}
        bind="PartnerList"
        item={<HeadCell size={100} named />}
        across={5}
        spacing={20}
        padding={12}
        repeat
        onSelect="onPartnerItemSelected"
      />
      <LangText bindNode="nobody" langId="Formation.nobody" y={-120} w={560} h={60} size={26} />
      <Buttons y={-424}>
        <RedButton name="leave" langId="pView.LeftFormation" w={276} h={84} onClick="onLeftFormationClick" />
        <GreenButton bind="inherit" langId="pView.Inherit" w={276} h={84} onClick="onInheritBtnClick" />
      </Buttons>
    </Window>
  </PartnerInherit>
)
