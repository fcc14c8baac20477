/*
 * Lays out the recharge window: VIP progress on top, the gold count beneath it, then a two-column
 * list of offers. `ChargeMoneyView` gets the list by bind name and `Offer` is the template for its
 * rows, each driven by `ChargeItem`. `VipProgress` looks after its own labels and bar.
 */
import * as goods from '@/config/goods'
import { ChargeItem, ChargeMoneyView } from '@/shop/pay/chargeMoneyView'
import { VipProgress } from '@/shop/pay/vipProgress'
import { Bar } from '@/ui/kit/bars'
import { BlueButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { GOLD, QUIET } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'

/** The item that is sold here. */

const Vip = () => (
  <VipProgress name="vip" y={402}>
    <Panel w={612} h={128} />
    <Piece piece="crown" x={-252} y={16} w={76} h={66} />
    <LangTitle bind="level" langId="Vip.VipLv" x={-252} y={-36} w={110} h={32} size={25} />
    <Bar bind="bar" bindText="progress" color="yellow" x={-34} y={18} w={310} h={36} />
    <LangText bind="next" langId="Vip.NextLvRemain" x={-34} y={-28} w={310} h={28} size={20} />
    <BlueButton name="goVip" langId="Chargemoney.前往vip" x={218} w={150} h={76} onClick="onVipClick" />
  </VipProgress>
)

/**
 * The whole tile is the button; the green price plate is only a picture with a label. Ticket and
 * extra diamonds sit together under `bonus`, so hiding that one node removes both.
 */
const Offer = () => (
  <Row of={ChargeItem} w={300} h={232} onClick="onItemClick">
    <Icon bind="picture" name="icon" x={-58} y={44} w={128} h={110} />
    <LangTitle bind="diamond" langId="Vip.ChargeDesp" y={-25} w={270} h={34} size={26} />
    <node bind="bonus" x={76} y={46}>
      <Piece piece="capsule" y={20} w={134} h={40}>
        <LangTitle bind="give" langId="Vip.ChargeGive" w={116} h={28} size={20} fill={GOLD} />
      </Piece>
      <Picture icon="atlas-Icons:lottery_ticket" x={-24} y={-26} w={44} h={44} />
      <LangTitle bind="ticket" langId="Public.itemNum" x={26} y={-26} w={56} h={28} size={22} />
    </node>
    <Piece piece="btn-green" name="price" y={-78} w={252} h={60}>
      <LangTitle name="Label" bind="price" langId="Vip.ChargePrice" y={3} w={220} h={40} size={29} />
    </Piece>
  </Row>
)

/**
 * Two tiles of 300 and a gap of 10 need 610 of the list's 620. Three rows with two gaps need 716
 * of its 732. The list spans y 274 to -458, leaving room for the note at -484.
 */
export default (
  <ChargeMoneyView>
    <Window title="ChargeMoney.title" host="duke" onClose="Back" h={1040} y={-50}>
      <Vip />
      <ItemCount goodID={goods.gold} y={306} w={210} />
      <List bind="list" y={-92} w={620} h={732} item={<Offer />} across={2} spacing={10} />
      <Text text="Recharge only takes effect from this page" y={-484} w={560} h={26} size={18} fill={QUIET} />
    </Window>
  </ChargeMoneyView>
)
