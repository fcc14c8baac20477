/*
 * Shows one partner of the hand book in a window: a large sticker, level, race and specialization,
 * four attributes and the skills. The layout holds only places and fixed labels;
 * HandBookPartnerView supplies the values through the bind names.
 */
import type { NodeProps } from '@/engine/layout'
import { HandBookPartnerView } from '@/gear/handBook/handBookPartnerView'
import { LargeSticker } from '@/gear/handBook/stickerLayout'
import { MAX_SKILL_NUM } from '@/partner/partnerData'
import { Attribute } from '@/player/attributes'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { Card, Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Skill } from '@/ui/kit/skills'
import { GOLD } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'
import { AttributeIcon, AttributeName } from '@/ui/utils/looks'

/**
 * One attribute key picks both the icon and the name, so the two can't disagree; the number comes
 * through bind. The name's box ends at -78 + 96 = 18 and the number's begins at 114 - 90 = 24, so
 * wider boxes would meet.
 */
const Value = ({ attribute, bind, ...props }: NodeProps & { attribute: Attribute; bind: string }) => (
  <Card w={254} h={54} {...props}>
    <Icon icon={AttributeIcon[attribute]} x={-102} y={2} w={36} h={36} />
    <LangText langId={AttributeName[attribute]} align="left" x={-78} y={2} w={96} h={28} size={20} />
    <AmountText bind={bind} align="right" x={114} y={2} w={90} h={30} size={24} />
  </Card>
)

/**
 * Skills fill two columns row by row: index 0 goes to (-148, -182), 1 to (148, -182), 2 to (-148,
 * -256) and 3 to (148, -256). There are just these four places, and an index of 4 would land on
 * that of 2, so a larger MAX_SKILL_NUM needs another row here.
 */
export default (
  <HandBookPartnerView>
    <Window title="HandBook.Best" w={640} h={670} onClose="Back">
      <LargeSticker bind="poster" x={-140} y={72} />
      <Piece piece="crown" bindNode="goldMark" x={-272} y={252} w={72} h={60} angle={16} />
      <Icon bind="RaceIcon" x={56} y={230} w={54} h={54} />
      <LangText bind="SpecializationNode" align="left" x={92} y={230} w={110} h={32} size={24} />
      <LangTitle bind="LvNode" langId="Public.Lv" align="right" x={292} y={230} w={96} h={32} size={25} />
      <Glass x={166} y={172} w={254} h={48}>
        <Amount bind="FFNode" w={234} h={34} size={26} fill={GOLD} />
      </Glass>
      <Value attribute={Attribute.ATTACK} bind="attakNode" x={166} y={110} />
      <Value attribute={Attribute.HP} bind="hpNode" x={166} y={48} />
      <Value attribute={Attribute.ARMOR} bind="defendNode" x={166} y={-14} />
      <Value attribute={Attribute.SPEED} bind="speedNode" x={166} y={-76} />
      {Array.from({ length: MAX_SKILL_NUM }, (_, i) => (
        <Skill
          bind="SkillRoot"
          group="SkillBox"
          x={i % 2 ? 148 : -148}
          y={i < 2 ? -182 : -256}
          w={288}
          h={64}
          size={20}
        />
      ))}
    </Window>
  </HandBookPartnerView>
)
