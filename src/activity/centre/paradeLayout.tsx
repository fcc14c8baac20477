/*
 * Builds the tree of an event screen: the parade with its counters, the shared list of offers, the
 * extra pages, the lottery, and beside the parade the ticket box. The names gold, lotteryTickets,
 * matches and list are fields of ActivityView, which switches these nodes whenever it shows
 * another float.
 */
import * as goods from '@/config/goods'
import type { Children } from '@/engine/jsx-runtime'
import { Stretch } from '@/engine/widgets/stretch'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import type { FloatShow } from '@/ui/activities/paradeFloat'
import { ItemCount } from '@/ui/kit/cells'
import { OfferList } from '@/ui/kit/offers'
import { Fill } from '@/ui/kit/pages'
import { ParadePage } from '@/ui/kit/parade'
import { Lottery, UseTickets } from '../lottery/layout'
import { ActivityView } from './activityView'

/** All events of a screen; `children` are pages that only one of them has. */
export const EventParade = ({
  floats,
  title,
  children,
}: {
  /**
   * Goes both to the view and to the page, because ActivityView pairs floats and tabs by index and
   * needs the same order in both.
   */
  floats: FloatShow[]
  title: string
  children?: Children
}) => (
  <ActivityView floats={floats}>
    <ParadePage
      floats={floats}
      title={title}
      counts={
        <>
          <ItemCount bindNode="gold" goodID={goods.gold} x={268} w={170} onAdd="onAddGold" />
          <ItemCount bindNode="lotteryTickets" goodID={goods.lotteryTicket} x={90} active={false} />
          <ItemCount bindNode="matches" goodID={goods.wishMatch} x={90} active={false} />
        </>
      }
    >
      <ActivityGroupComp bind="list" name="list" use={<Stretch />}>
        <Fill top={30} bottom={16} side={16}>
          <OfferList bind="renderList" w={684} />
        </Fill>
      </ActivityGroupComp>
      {children}
      <Lottery />
    </ParadePage>
    <UseTickets />
  </ActivityView>
)
