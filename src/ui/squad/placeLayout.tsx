/*
 * Builds the five places of a line-up, each a `SquadPlace` or a subclass with its picture, figure
 * and labels bound to the fields of that class. The podiums form a layer of their own before
 * `SlotRoot`, so none is drawn over a figure. The order of `PLACES` is the place number by which a
 * squad's partners are matched to their slots.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Layout, NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { PLATE } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { SquadPlace } from './squadPlace'

/**
 * Height of the figure's feet within a place; the other parts are set relative to it, so they move
 * along when it changes.
 */
const FLOOR = -70

interface PlaceProps extends NodeProps {
  of?: new () => SquadPlace
  /** Marks a place where nobody stands. */
  empty: Layout
}

/**
 * Glow, figure and empty mark stay outside `slotInfo`, so hiding the labels during a drag leaves
 * them alone.
 */
const Place = ({ of: Slot = SquadPlace, empty, ...props }: PlaceProps) => (
  <Slot w={210} h={230} {...props}>
    <Piece bind="quality" piece="glow" y={FLOOR + 70} w={230} h={230} />
    <node bind="empty" y={FLOOR + 18}>
      {empty}
    </node>
    <node scale={1.2} y={FLOOR}>
      <LoadNode bind="model" />
    </node>
    <node bind="slotInfo">
      <Shape y={FLOOR - 46} w={206} h={34} radius={12} color={PLATE} />
      <LangTitle name="name" bind="partnerName" y={FLOOR - 46} w={194} h={28} size={20} edge={0} />
      <Piece piece="capsule" x={6} y={FLOOR - 18} w={98} h={30} />
      <Icon name="Job" bindNode="job" x={-34} y={FLOOR - 18} w={38} h={38} />
      <Title name="Lv" bind="level" x={18} y={FLOOR - 18} w={60} h={28} size={20} />
      <Stars name="Star" bind="star" y={FLOOR - 67} scale={0.66} />
    </node>
  </Slot>
)

/** Two in front, three behind them. */
const PLACES = [
  { x: -122, y: -118 },
  { x: 122, y: -118 },
  { x: -232, y: 130 },
  { x: 0, y: 130 },
  { x: 232, y: 130 },
]

/** All places of a line-up on their podiums; `bind` collects them. */
export const SquadPlaces = (props: PlaceProps) => (
  <node name="places">
    {PLACES.map(({ x, y }) => (
      <Piece piece="podium" x={x} y={y + FLOOR - 12} w={220} h={70} />
    ))}
    <node name="SlotRoot">
      {PLACES.map((place, i) => (
        <Place name={`slot${i + 1}`} {...props} {...place} />
      ))}
    </node>
  </node>
)
