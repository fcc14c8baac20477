import { LoadNode } from '@/core/res/loadNode'
import { Arrange } from '@/engine/widgets/arrange'
import { Scene } from '@/player/idle/scene'
import { FirstChargeView } from '@/shop/pay/firstChargeView'
import { BlueButton, PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Heading, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET, WHITE } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { alphaAnim as AlphaAnim } from '@/ui/widgets/loops'

const HEIGHT = 900

const Meeting = () => (
  <Scene y={174} h={330}>
    <Piece piece="glow-gold" x={-166} y={-20} w={420} h={420} />
    <Piece piece="shadow" x={-166} y={-122} w={190} h={30} />
    <node name="figure" x={-166} y={-120} scale={1.65}>
      <LoadNode name="Role" bind="figure" />
    </node>
    <LangTitle name="partnerName" bind="partnerName" x={-166} y={-140} w={240} h={36} size={27} />
    <Piece piece="bubble" x={110} y={68} w={350} h={130}>
      <LangText name="intro" bind="intro" y={12} w={316} size={25} />
    </Piece>
    <BlueButton
      name="try"
      bindNode="tryBtn"
      langId="FirstCharge.Frist.try"
      x={180}
      y={-112}
      w={210}
      h={66}
      onClick="tryHero"
    />
  </Scene>
)

const DAYS = [1, 2, 3].map(day => ({
  name: `day${day}`,
  langId: `FirstCharge.day${day}`,
  bindBadge: 'dayBadges',
}))

export default (
  <FirstChargeView>
    <Window title="FirstCharge.Frist.charge" gold h={HEIGHT}>
      <Tabs
        name="tabs"
        bind="tabs"
        tabs={[
          { name: 'parcel', langId: 'FirstCharge.parcel' },
          { name: 'packs', langId: 'FirstCharge.Frist.sell' },
        ]}
        onChoose="show"
        y={366}
        w={560}
        use={<Arrange fit={false} centered spacingX={6} />}
      />
      <Meeting />
      <Tabs name="days" bind="days" tabs={DAYS} onChoose="show" y={-30} w={540} h={56} />
      <Heading name="packTips" bind="packTips" langId="FirstCharge.Frist.tips" y={-30} w={600} />
      <Panel name="contents" y={-151} w={600} h={188}>
        <List
          bind="rewards"
          w={590}
          h={172}
          item={<ItemCell size={122} named />}
          onRender="onRewardRender"
          across={4}
          spacing={46}
          padding={4}
          centered
        />
      </Panel>
      <PieceButton piece="btn-green" name="buy" bind="buyBtn" y={-312} w={320} h={96} onClick="buy">
        <LangTitle name="Label" bind="price" langId="Vip.ChargePrice" y={5} w={280} h={64} size={40} />
      </PieceButton>
      <PieceButton piece="btn-yellow" name="claim" bind="claimBtn" y={-312} w={320} h={96} onClick="claim">
        <LangTitle name="Label" bind="claimLabel" y={5} w={280} h={64} size={36} />
      </PieceButton>
      <LangText name="later" bindNode="later" langId="FirstCharge.later" y={-312} w={540} size={25} />
      <Text text="Recharge only takes effect from this page" y={-388} w={560} h={26} size={18} fill={QUIET} />
    </Window>
    <LangText
      name="closeTips"
      langId="Public.EmptyClickClose"
      y={-HEIGHT / 2 - 42}
      fill={WHITE}
      use={<AlphaAnim duration1={0.7} duration2={0.7} duration3={0.3} alphaMin={110} />}
    />
  </FirstChargeView>
)
