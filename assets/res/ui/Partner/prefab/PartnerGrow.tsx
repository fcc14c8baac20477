/*
 * Lays out the screen where one partner is improved. A row of heads picks the partner, the stage
 * in the middle shows the figure with name, stars and power, and six tabs choose what fills the
 * sheet at the bottom. The panels are handed to PartnerGrow as a prop instead of being placed in
 * the page, where the sheet stays an empty bound node. Panels report success by the name of a
 * handler, which four of them give as "celebrate".
 */
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { Arrange } from '@/engine/widgets/arrange'
import { GearPanel } from '@/partner/growth/gearLayout'
import { GemPanel } from '@/partner/growth/gemLayout'
import { GenePanel } from '@/partner/growth/geneLayout'
import { LevelPanel } from '@/partner/growth/levelLayout'
import { PartnerGrow } from '@/partner/growth/partnerGrow'
import { SkinPanel } from '@/partner/growth/skinLayout'
import { StarPanel } from '@/partner/growth/starLayout'
import { PartnerStage } from '@/ui/figures/partnerStage'
import { PieceButton } from '@/ui/kit/buttons'
import { HeadCell, ItemCount } from '@/ui/kit/cells'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { GOLD } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Grow } from '@/ui/widgets/grow'

/**
 * Height of the bottom sheet, from which the parts above are placed. The sheet covers 14 to 490
 * from the bottom, the tabs 484 to 546 and the stage area starts at 538, so each overlaps its
 * neighbour slightly and no gap shows. Changing this one number moves all three together.
 */
const SHEET = 476

/**
 * The keys of panels are the same words as the tab names, so a tab renamed or added needs its key
 * changed too. On the stage the order matters: shadow and sparks come before the figure and the
 * arrows after it, which puts the arrows in front. The figure's scale sits on a node around its
 * LoadNode, apart from whatever gets loaded. The previous button is the next button's arrow
 * mirrored by scaleX -1. Only the Gene tab has a lock, with its own handler for taps while locked.
 */
export default (
  <PartnerGrow
    panels={{
      LvUp: <LevelPanel onLevelUp="celebrate" />,
      Equip: <GearPanel onEnhanced="celebrate" />,
      UpStar: <StarPanel />,
      Gem: <GemPanel />,
      Gene: <GenePanel onWake="celebrate" />,
      Skin: <SkinPanel onPreview="showLook" onWear="celebrate" />,
    }}
  >
    <Page title="PView.Survival" background="Partner/room1" stands="middle" bindBackground="background">
      <Top h={80}>
        <ItemCount goodID={goods.cash} x={86} w={170} />
        <ItemCount goodID={goods.can} x={268} w={150} />
      </Top>
      <Top top={70} h={112}>
        <List
          bind="heads"
          w={692}
          h={112}
          item={<HeadCell size={92} />}
          horizontal
          centered
          spacing={18}
          padding={8}
          onSelect="ShowBaseInfo"
        />
      </Top>
      <Fill top={176} bottom={SHEET + 62}>
        <PartnerStage bind="stage" y={-180} use={<Grow above={0.5} zoom={0.2} />}>
          <Piece piece="shadow" w={230} h={42} />
          <LoadNode bind="sparks" y={150} scale={2.2} />
          <node scale={2.3}>
            <LoadNode bind="figure" />
          </node>
          <LoadNode bind="arrows" y={20} scale={2.2} />
        </PartnerStage>
        <node name="sign" use={<Grow above={0.12} />}>
          <Shape y={244} w={370} h={56} radius={20} color={0x3b2447} strength={0.85} />
          <LangTitle bind="partnerName" y={244} w={330} h={46} size={34} edge={0} />
          <Piece piece="check" bindNode="inFormationMark" x={176} y={226} w={40} h={34} />
          <Piece piece="crown" bindNode="goldMark" x={-178} y={268} w={56} h={46} angle={16} />
          <Stars bind="starLabel" y={194} />
          <LangTitle
            bind="starNum"
            langId="pView.StarNum"
            align="left"
            x={98}
            y={194}
            w={92}
            h={32}
            size={24}
          />
        </node>
        <PieceButton
          bindNode="previous"
          piece="arrow"
          scaleX={-1}
          x={-300}
          y={-64}
          onClick="ToPreviousPartner"
        />
        <PieceButton name="next" bindNode="next" piece="arrow" x={300} y={-64} onClick="ToNextPartner" />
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
        <Sheet bindNode="sheet" />
      </Bottom>
    </Page>
  </PartnerGrow>
)
