import { centre } from '@/activity/centre/plays'
import { SkinEntry, SkinShop } from '@/activity/centre/skinShop'
import { Theatre } from '@/activity/centre/theatreLayout'
import { WishPage } from '@/activity/centre/wishPage'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { Checkbox } from '@/ui/kit/toggles'

const Wish = () => (
  <WishPage name="wish" bindNode="wish" active={false} use={<Stretch />}>
    <node y={70}>
      <Piece piece="glow-gold" bindNode="glow" w={620} h={620} />
      <node bind="cake">
        <Picture icon="atlas-Icons:cake" w={380} h={380} />
        <Piece piece="glow-gold" bindNode="flame" y={140} w={230} h={150} />
      </node>
    </node>
    <Bottom bottom={112} h={56}>
      <Checkbox bind="skip" langId="Activity.跳过" onToggle="onSkip" />
    </Bottom>
    <Bottom bottom={16} h={92}>
      <GreenButton name="once" langId="Activity.许愿1" x={-160} w={300} h={90} onClick={['wish', 1]} />
      <YellowButton name="tenTimes" langId="Activity.许愿10" x={160} w={300} h={90} onClick={['wish', 10]} />
    </Bottom>
    <node bind="mask" w={2000} h={3000} active={false} use={<BlockInput />} />
  </WishPage>
)

const Skins = () => (
  <SkinShop name="skins" bindNode="skins" active={false} use={<Stretch />}>
    <Fill top={14} bottom={14} side={14}>
      <List
        bind="entries"
        fill
        item={
          <Row of={SkinEntry} w={660} h={168}>
            <HeadCell bind="head" x={-256} size={112} />
            <LangText bind="heading" align="left" x={-180} y={52} w={300} h={36} size={26} />
            <LangText bind="praise" align="left" x={-180} y={18} w={300} h={26} size={18} fill={QUIET} />
            <Bonus bind="bonuses" x={-70} y={-20} w={220} />
            <Bonus bind="bonuses" x={-70} y={-50} w={220} />
            <YellowButton bind="buy" bindText="price" x={212} w={190} h={84} onClick="onBuy" />
          </Row>
        }
      />
    </Fill>
  </SkinShop>
)

export default (
  <Theatre plays={centre} title="Activity.限时活动">
    <Wish />
    <Skins />
  </Theatre>
)
