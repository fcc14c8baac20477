/*
 * Exchanges gold for cash, once or ten times, with a free turn and a rewarded advert as further
 * ways. The window shows a loadable spine and the yield above, and the controls below. Taps go to
 * `ExchangeMoneyView` by handler name.
 */
import { LoadNode } from '@/core/res/loadNode'
import { ExchangeMoneyView } from '@/shop/cash/exchangeMoneyView'
import { RewardedButton } from '@/ui/ad/rewardedButtonLayout'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Picture, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'
import { RotateAnim } from '@/ui/widgets/loops'

interface PayProps {
  name: string
  color: string
  langId: string
  /**
   * Given only when the view must rewrite the caption, as for the button that exchanges ten times.
   */
  bindText?: string
  bindCost: string
  x: number
  onClick: 'OnExchangeOnce' | 'OnExchangeTen'
}

/**
 * Both buttons share the bind name `payButtons`, while `bindCost` gives each price a field of its
 * own. `color` completes the piece name, so "green" becomes `btn-green`.
 */
const Pay = ({ name, color, langId, bindText, bindCost, x, onClick }: PayProps) => (
  <PieceButton bind="payButtons" name={name} piece={`btn-${color}`} x={x} w={262} h={104} onClick={onClick}>
    <LangTitle bind={bindText} langId={langId} y={22} w={230} h={40} size={29} />
    <Picture icon="atlas-Icons:gold" x={-34} y={-18} w={38} h={38} />
    <Amount bind={bindCost} align="left" x={-6} y={-18} w={110} h={34} size={27} />
  </PieceButton>
)

/**
 * The free button and the paid pair occupy the same height, y 38, under separate binds, so the
 * view is to show one or the other. Free and single paid turns call the same `OnExchangeOnce`. At
 * x -140 and 140 with a width of 262, the paid buttons keep a gap of 18.
 */
const Controls = () => (
  <node bind="infoBox" y={-230}>
    <Piece piece="capsule" y={125} w={360} h={50}>
      <LangTitle bind="todayRemain" w={330} h={34} size={24} />
    </Piece>
    <node bind="freeExchange" y={38}>
      <GreenButton
        name="free"
        langId="Cash.Free"
        w={360}
        h={104}
        size={42}
        onClick="OnExchangeOnce"
        use={<Lesson tag="cash_free_01" show={[360, 104]} />}
      />
    </node>
    <node bind="goldExchange" y={38}>
      <Pay
        name="once"
        color="green"
        langId="Cash.Exchange"
        bindCost="goldOnceCostNum"
        x={-140}
        onClick="OnExchangeOnce"
      />
      <Pay
        name="ten"
        color="yellow"
        langId="Cash.ExchangeTen"
        bindText="goldTenTitle"
        bindCost="goldTenCostNum"
        x={140}
        onClick="OnExchangeTen"
      />
    </node>
    <RewardedButton ad_cid={4} countId="CashExchange.adlimit" y={-66} w={420} h={72} />
    <LangText name="resetCD" langId="Public.ZeroReset" y={-124} w={540} h={28} size={19} fill={QUIET} />
  </node>
)

/**
 * `progNode` starts inactive and overlaps the upper part of the controls, which are bound as
 * `infoBox`, so the two are not meant to be seen together.
 */
export default (
  <ExchangeMoneyView>
    <Window title="CashExchange.gold.title" h={860} onClose="OnCloseClicked" closeTag="cash_close_01">
      <Piece piece="rays" y={170} w={600} h={480} opacity={120} use={<RotateAnim duration={24} />} />
      <Piece piece="shadow" y={0} w={330} h={50} />
      <LoadNode bind="spine" y={0} scale={0.95} />
      <Piece piece="capsule" y={-45} w={360} h={54}>
        <Picture icon="atlas-Icons:cash" x={-150} w={50} h={50} />
        <Amount bind="exchangeNum" langId="Cash.LeastGet" x={18} w={270} h={36} size={25} />
      </Piece>
      <Piece bindNode="progNode" piece="capsule" y={-170} w={420} h={96} active={false}>
        <Picture icon="atlas-Icons:cash" x={-150} w={74} h={74} />
        <Amount bind="progLabel" x={34} w={280} h={60} size={48} fill="#b8f090" />
      </Piece>
      <Controls />
    </Window>
  </ExchangeMoneyView>
)
