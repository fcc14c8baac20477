/*
 * Lays out the payment screen: a choice between two ways to pay, a web page, and a waiting sign.
 * These three start inactive and are reached through their binds, whereas the bar with the close
 * button starts active and belongs to none of them, so leaving does not depend on which one is up.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { WebPage } from '@/engine/widgets/webPage'
import { PayView } from '@/shop/pay/payView'
import { BlueButton, GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Top } from '@/ui/kit/pages'
import { Glass, Shade } from '@/ui/kit/panels'
import { QUIET } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * Both numbers are the argument handed to the pay handler, so they must stay equal to what PayView
 * expects.
 */
const TON = 1
const CARD = 4
/**
 * Used twice: as the height of the bar with the close button and as the top inset of the web page,
 * so that the page begins right below the bar.
 */
const BAR = 84

const Choices = () => (
  <node bind="choices" active={false}>
    <Window title="Pay.title" w={600} h={470} onClose="">
      <GreenButton name="xsolla" langId="Pay.card" y={96} w={420} h={100} size={34} onClick={['pay', CARD]} />
      <BlueButton name="ton" text="TON" y={-24} w={420} h={100} size={34} onClick={['pay', TON]} />
      <Text
        text="We recommend using a global credit card for payment.The credit card processing company is Xsolla"
        y={-142}
        w={480}
        size={21}
        fill={QUIET}
      />
    </Window>
  </node>
)

const Web = () => (
  <node bind="web" active={false} use={<FullScreen />}>
    <Shade strength={1} />
    <WebPage bind="page" onLoading="pageLoading" onLoaded="pageLoaded" use={<Stretch top={BAR} />} />
  </node>
)

/**
 * An angle of -360 is one whole turn, so the gear ends each round where it began and repeats
 * without a jump.
 */
export default (
  <PayView>
    <Choices />
    <Web />
    <node bind="waiting" active={false}>
      <Shade strength={0.3} />
      <Glass w={250} h={190}>
        <Icon icon="atlas-Icons:gear" y={24} w={92} h={92} use={<RotateAnim duration={2} angle={-360} />} />
        <Title text="Loading..." y={-58} size={27} />
      </Glass>
    </node>
    <node name="leave" use={<FullScreen />}>
      <Top h={BAR}>
        <PieceButton name="close" piece="close" x={310} w={68} h={68} onClick="Close" />
      </Top>
    </node>
  </PayView>
)
