import { ItemId } from '@/config/itemIds'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { GearSlots } from '@/partner/growth/gearSlots'
import { GemPanel } from '@/partner/growth/gemLayout'
import { LevelPanel } from '@/partner/growth/levelLayout'
import { PartnerGrow } from '@/partner/growth/partnerGrow'
import { SkinPanel } from '@/partner/growth/skinLayout'
import { StarPanel } from '@/partner/growth/starLayout'
import { PartnerFigure } from '@/ui/figures/partnerFigure'
import { PieceButton } from '@/ui/kit/buttons'
import { HeadCell, ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { GOLD } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'

const SHEET = 476

const Slot = ({ empty, ...props }: NodeProps & { empty?: string }) => (
  <Button w={96} h={96} onClick="onGearClick" {...props}>
    <Icon name="frame" w={96} h={96} />
    <Icon name="empty" icon={empty} w={62} h={62} opacity={110} />
    <Icon name="icon" w={72} h={72} />
    {empty ? null : (
      <LangTitle name="level" langId="Public.attVal1" align="right" x={42} y={-32} w={80} h={28} size={22} />
    )}
  </Button>
)

const SIDE = 294

export default (
  <PartnerGrow>
    <Page title="PView.Survival" background="growth">
      <Top h={80}>
        <ItemCount goodID={ItemId.CASH} x={86} w={170} />
        <ItemCount goodID={ItemId.CAN} x={268} w={150} />
      </Top>
      <Top top={82} h={96}>
        <List
          bind="heads"
          w={692}
          h={96}
          item={<HeadCell size={80} />}
          horizontal
          centered
          spacing={22}
          padding={8}
          onRender="onHeadRender"
          onSelect="ShowBaseInfo"
        />
      </Top>
      <Fill top={176} bottom={SHEET + 62}>
        <Shape y={244} w={370} h={56} radius={20} color={0x3b2447} strength={0.85} />
        <LangTitle bind="partnerName" y={244} w={330} h={46} size={34} edge={0} />
        <Piece piece="check" bindNode="inFormationMark" x={176} y={226} w={40} h={34} />
        <Piece piece="crown" bindNode="goldMark" x={-178} y={268} w={56} h={46} angle={16} />
        <Stars bind="starLabel" y={194} />
        <PartnerFigure bind="stage" y={-180} />
        <GearSlots bind="gear">
          <Slot bindNode="pieces" x={-SIDE} y={130} />
          <Slot bindNode="pieces" x={SIDE} y={130} />
          <Slot bindNode="pieces" x={-SIDE} y={18} />
          <Slot bindNode="pieces" x={SIDE} y={18} />
          <Slot bindNode="medicine" empty="atlas-Icons:feature_medicine" x={-SIDE} y={-94} />
          <Slot bindNode="relic" empty="atlas-Holy:relic_teddy" x={SIDE} y={-94} />
        </GearSlots>
        <PieceButton
          bindNode="previous"
          piece="arrow"
          scaleX={-1}
          x={-196}
          y={-64}
          onClick="ToPreviousPartner"
        />
        <PieceButton name="next" bindNode="next" piece="arrow" x={196} y={-64} onClick="ToNextPartner" />
        <Glass y={-243} w={220} h={46}>
          <Piece piece="power" x={-84} w={44} h={44} />
          <Amount bind="force" x={18} w={140} h={38} size={29} fill={GOLD} />
        </Glass>
      </Fill>
      <Bottom bottom={SHEET + 8} h={62}>
        <Tabs
          bind="tabs"
          w={664}
          tabs={[
            { name: 'LvUp', langId: 'PView.Grow' },
            { name: 'Equip', langId: 'PView.Equip', bindBadge: 'equipBadge' },
            { name: 'UpStar', langId: 'pView.UpStar', bindBadge: 'starBadge' },
            { name: 'Gem', langId: 'pView.Gem', bindBadge: 'gemBadge' },
            {
              name: 'Gene',
              langId: 'pView.Jiyin',
              bindBadge: 'geneBadge',
              bindLock: 'geneLock',
              onLock: 'onGeneLockBtnClicked',
            },
            { name: 'Skin', langId: 'pView.Skin' },
          ]}
          onChoose="onSubUIToggleChecked"
          use={<Arrange spacingX={6} fit={false} centered />}
        />
      </Bottom>
      <Bottom bottom={14} h={SHEET}>
        <Sheet>
          <LevelPanel bind="LvUpNode" onLevelUp="celebrate" />
          <StarPanel bind="UpStarNode" />
          <GemPanel bind="GemNode" />
          <SkinPanel bind="SkinNode" onPreview="showLook" onWear="celebrate" />
        </Sheet>
      </Bottom>
    </Page>
  </PartnerGrow>
)
