/*
 * Builds the strip along the top of the screen: the player's card on the left, then gold and cash
 * with their add buttons. The card's capsule reaches well past the 92 wide head button, so it
 * carries a Button of its own with the same handler, and a tap on the name works like a tap on the
 * portrait.
 */
import * as goods from '@/config/goods'
import { Button } from '@/engine/widgets/button'
import { AssetsBarView } from '@/player/bars/assetsBarView'
import { Badge } from '@/ui/kit/badges'
import { ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'

/** Portrait, name and level of the player. */
const Card = () => (
  <Button name="head" x={51} y={-52} w={92} h={104} onClick="onHeadClicked">
    <Piece piece="capsule" x={126} y={16} w={194} h={44} use={<Button onClick="onHeadClicked" />} />
    <Title name="name" bind="name_lable" align="left" x={56} y={17} w={158} h={40} size={22} />
    <Piece piece="cell-blue" y={6} w={92} h={92} />
    <Icon bind="headIcon" y={14} w={72} h={72} />
    <Glass y={-31} w={98} h={28} />
    <LangTitle bind="level" langId="Public.Lv" y={-30} w={96} h={34} size={22} />
    <Badge path={RedDotConfig.AssetBarHead()} />
  </Button>
)

/**
 * The band and the coin tips start inactive and stay unseen until something activates them through
 * their bindings. The card's node at x -356 plus the head's 51 puts the portrait's centre at -305,
 * its left edge at -351, just inside a 720 wide bar. The node with the Lesson is empty: it marks
 * the right end of the cash counter, which spans 153 to 343, for the tutorial.
 */
export default (
  <AssetsBarView>
    <node name="Screen" use={<FullScreen />}>
      <Top h={80}>
        <Piece piece="nav-bar" bindNode="band" scaleY={-1} w={720} h={80} active={false} />
        <node bind="card" x={-356} y={36}>
          <Card />
        </node>
        <ItemCount name="gold" goodID={goods.gold} x={32} w={190} onAdd="addGold" />
        <ItemCount name="cash" bind="jitui" goodID={goods.cash} x={248} w={190} onAdd="addCash" />
        <node x={323} y={1} w={52} h={52} use={<Lesson tag="assetsbar_cash_01" show={[64, 64]} />} />
        <Badge path={RedDotConfig.ExchangeMoney()} x={338} y={18} />
        <node bind="coinTips" x={252} y={-38} active={false}>
          <Glass w={110} h={28} />
          <Picture icon="atlas-Icons:cash" x={-40} w={26} h={26} />
          <Amount name="title" bind="coinCount" langId="Public.attVal" x={10} w={76} h={28} size={17} />
        </node>
      </Top>
    </node>
  </AssetsBarView>
)
