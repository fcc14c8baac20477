/*
 * Lays out the guild shop: a keeper at the top, a list of offers, and a strip with the player's
 * guild coins and the time to the next refresh. Each offer joins an item display, which can be
 * tapped for details, with a separate button that buys it. The item's inner nodes are found by
 * name while the offer's own fields use bind, so both kinds of name must be kept.
 */
import * as goods from '@/config/goods'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { GuildShopView, OfferRow } from '@/social/guild/guildShopView'
import { Room } from '@/social/guild/layout'
import { Guest } from '@/ui/figures/guestLayout'
import { GoodItem } from '@/ui/items/goodItem'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, Discount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK, PLAIN_FRAME } from '@/ui/kit/style'
import { Countdown } from '@/ui/widgets/countdown'

/**
 * Positions inside the item count from its own centre at -264. The title therefore starts at -264
 * + 228 - 158 = -194, in line with the remaining count at -196. The discount is a child of the
 * burst, so hiding the burst hides both. The burst reaches x 340, a little past the row's edge at
 * 336.
 */
const Offer = () => (
  <OfferRow w={672} h={128}>
    <Part bind="paper" part="Guild:tag" w={672} h={122} />
    <GoodItem bind="item" x={-264} y={2} w={96} h={96} use={<Button onClick="tellMore" />}>
      <Icon name="quality" icon={PLAIN_FRAME} w={96} h={96} />
      <Icon name="icon" y={1} w={74} h={74} />
      <Amount name="num" align="right" x={43} y={-32} w={86} h={30} size={22} />
      <node name="name" x={228} y={22}>
        <Shape x={-22} w={296} h={42} radius={10} color={0x1f102b} />
        <LangTitle name="title" align="left" x={-158} w={272} h={36} size={25} edge={0} />
      </node>
    </GoodItem>
    <LangText
      bind="left"
      langId="Guild.ShopLimitNum"
      align="left"
      x={-196}
      y={-22}
      w={220}
      h={30}
      size={22}
    />
    <PieceButton name="buy" piece="btn-yellow" x={220} y={1} w={188} h={80} onClick="buy">
      <Icon bind="coin" x={-48} y={4} w={56} h={56} />
      <Amount bind="price" x={28} y={4} w={96} h={40} size={32} fill={INK} edge={0} />
    </PieceButton>
    <Part bind="burst" part="Market:burst" x={306} y={38} w={68} h={68} angle={12}>
      <Discount bind="discount" w={58} h={28} size={21} />
    </Part>
  </OfferRow>
)

/**
 * The coin and countdown strip is a second top block, written last so that it is drawn over the
 * keeper. The keeper's block ends at 330 and the offers begin at 346.
 */
export default (
  <GuildShopView>
    <Room background="store" title="GuildView.商店">
      <Top top={150} h={180}>
        <Guest who="tilly" x={0} y={-84} size={1.7} />
      </Top>
      <Fill top={346} bottom={10}>
        <List bind="offers" fill stretch={1.2} item={<Offer />} spacing={2} />
      </Fill>
      <Top top={140} h={60}>
        <ItemCount goodID={goods.guildCoin} x={-256} y={-20} w={170} />
        <Piece piece="capsule" x={236} y={-20} w={230} h={44}>
          <LangTitle
            langId="Guild.ShopRefreshCD"
            w={210}
            h={30}
            size={20}
            use={<Countdown bind="countdown" />}
          />
        </Piece>
      </Top>
    </Room>
  </GuildShopView>
)
