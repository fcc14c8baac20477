/*
 * Lets the player pick another partner to take over from the present one. The two heads at the top
 * show source and target with an arrow between, the race tabs and the grid below supply the
 * candidates, and the last button confirms. Leaving the formation is a separate action under the
 * source head.
 */
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { PartnerInherit } from '@/partner/roster/partnerInherit'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { RaceTabs } from '@/ui/kit/raceTabs'
import { Window } from '@/ui/kit/windows'

/**
 * The Mask cuts the garden picture to 626 by 244; the frame, 632 by 250 at the same centre, covers
 * the cut edge by 3 on each side. Four heads of 128 with three gaps of 20 and padding of 12 on
 * both sides need 596 of the list's 632. The nobody text has the list's centre, so it should show
 * only when the list is empty.
 */
export default (
  <PartnerInherit>
    <Window title="Formation.change" w={680} h={1120}>
      <node y={386} w={626} h={244} use={<Mask />}>
        <Sprite image="res/ui/Formation/texture/garden" ay={1} y={262} />
      </node>
      <Piece piece="picture-frame" y={386} w={632} h={250} />
      <HeadCell bind="srcHead" x={-166} y={384} size={146} named />
      <Piece piece="arrow" y={392} w={70} h={80} />
      <HeadCell bind="dstHead" x={166} y={384} size={146} named />
      <BlueButton
        name="leave"
        langId="pView.LeftFormation"
        x={-166}
        y={224}
        w={204}
        h={62}
        onClick="onLeftFormationClick"
      />
      <LangText bind="inheritDetails" langId="pView.inheritDetail" x={130} y={224} w={340} h={58} size={23} />
      <RaceTabs bind="toggles" y={162} w={600} h={56} onChoose="onProfessionToggleCheck" />
      <ListPanel
        y={-144}
        w={632}
        h={560}
        bind="PartnerList"
        item={<HeadCell size={128} named />}
        across={4}
        spacing={20}
        padding={12}
        repeat
        onSelect="onPartnerItemSelected"
      />
      <LangText bindNode="nobody" langId="Formation.nobody" y={-144} w={560} h={60} size={26} />
      <GreenButton
        bind="inherit"
        langId="pView.Inherit"
        y={-482}
        w={400}
        h={90}
        onClick="onInheritBtnClick"
      />
    </Window>
  </PartnerInherit>
)
