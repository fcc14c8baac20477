/*
 * Lays out a window that offers one pushed gift at a time: its goods, a countdown and a button
 * with the price. PushGiftView fills the bound nodes; the arrows at the sides call showPrevious
 * and showNext to change the gift in the same window.
 */
import { PushGiftView } from '@/shop/pushGift/pushGiftView'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { CloseTips } from '@/ui/kit/tips'
import { offered, Window } from '@/ui/kit/windows'
import { Countdown } from '@/ui/widgets/countdown'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * The closing hint is counted from it: -280 - 42 = -322.
 */
const HEIGHT = 560
/**
 * Given to offered too, so the button must not be moved on its own. Its upper edge, -130, is 20
 * below the countdown.
 */
const BUTTON = -180

/**
 * The rays come before the window so that they turn behind it. Both arrows use one piece, and
 * scaleX -1 mirrors it for the left side.
 */
export default (
  <PushGiftView {...offered(BUTTON)}>
    <Piece piece="rays" w={1100} h={1100} opacity={150} use={<RotateAnim duration={24} />} />
    <Window title="Activity.超值礼包" onClose="Back" gold host="jack" h={HEIGHT}>
      <LangTitle bind="dup" langId="GiftCharge.dup" y={196} w={560} h={46} size={33} />
      <LangText langId="GiftCharge.tips" y={150} w={560} h={34} size={22} />
      <Goods bind="goods" y={30} w={560} h={140} size={110} horizontal />
      <Piece piece="capsule" y={-86} w={230} h={48}>
        <Piece piece="clock" x={-100} w={50} h={50} />
        <LangTitle langId="empty" x={18} w={160} h={34} size={26} use={<Countdown bind="countdown" />} />
      </Piece>
      <GreenButton
        name="buy"
        bind="buyBtn"
        bindText="price"
        y={BUTTON}
        w={340}
        h={100}
        size={38}
        onClick="buy"
      />
      <PieceButton
        name="previous"
        bindNode="previous"
        piece="arrow"
        x={-330}
        scaleX={-1}
        w={64}
        h={74}
        onClick="showPrevious"
      />
      <PieceButton name="next" bindNode="next" piece="arrow" x={330} w={64} h={74} onClick="showNext" />
    </Window>
    <CloseTips y={-HEIGHT / 2 - 42} />
  </PushGiftView>
)
