/*
 * Draws a calendar of daily gifts as a `List` whose item is a `Leaf`. `Calendar` splits its props:
 * the leaf's own go to `Leaf`, all others to the list. `GiftLeaf` then fills the bound widgets for
 * each day, takes the tap, and keeps fitting the leaf's height to the list.
 */
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { ItemCell } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Beckon } from '@/ui/widgets/loops'
import { GiftLeaf } from './giftLeaf'

interface LeafProps {
  w: number
  /**
   * Only the height to begin with, as `GiftLeaf` computes its own.
   */
  h: number
  /**
   * With 5 rows, a list 512 high gives (512 - 16 + 4) / 5 - 4 = 96 for each leaf.
   */
  rows: number
  /**
   * Side of the gift's cell; the check mark scales with it, 72 by 62 for 100.
   */
  cell: number
  /** Text of the day. */
  langId: string
}

const Leaf = ({ w, h, rows, cell, langId }: LeafProps) => (
  <GiftLeaf ay={1} w={w} h={h} rows={rows} adaptiveSize use={<Button onClick="tap" pressScale={0.98} />}>
    <node name="leaf" use={[<Stretch />, <Beckon bind="beckon" />]}>
      <Part part="Television:leaf-next" bind="paper" w={w} h={h} use={<Stretch />} />
      <Top w={w} h={30}>
        <LangTitle bind="day" langId={langId} w={w - 20} h={28} size={21} />
        <Badge bindNode="reddot" x={w / 2 - 14} y={8} w={32} h={32} />
        <Piece piece="lock" bindNode="lock" x={w / 2 - 14} y={-15} w={24} h={28} />
      </Top>
      <ItemCell bind="item" y={-13} size={cell} />
      <Piece piece="check" bindNode="check" y={-6} w={cell * 0.72} h={cell * 0.62} />
    </node>
  </GiftLeaf>
)

/** Gifts by days, in all the room of their parent. `bind` gives the `List`: fill it with `GiftLeaf`. */
export const Calendar = ({ across, ...props }: NodeProps & LeafProps & { across: number }) => {
  const { w, h, rows, cell, langId, ...list } = props
  return (
    <List
      {...list}
      fill
      across={across}
      spacing={4}
      padding={8}
      pace={0.025}
      item={<Leaf w={w} h={h} rows={rows} cell={cell} langId={langId} />}
    />
  )
}
