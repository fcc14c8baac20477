import { LoadNode } from '@/core/res/loadNode'
import type { Layout, NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { Title } from '@/ui/kit/text'
import { SquadPlace } from './squadPlace'

const FLOOR = -70

interface PlaceProps extends NodeProps {
  of?: new () => SquadPlace
  /** Marks a place where nobody stands. */
  empty: Layout
}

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
      <Piece piece="capsule" x={-56} y={FLOOR - 21} w={98} h={30} />
      <Icon name="Job" bindNode="job" x={-92} y={FLOOR - 20} w={38} h={38} />
      <Title name="Lv" bind="level" x={-42} y={FLOOR - 20} w={62} h={28} size={21} />
      <Stars name="Star" bind="star" x={49} y={FLOOR - 21} scale={0.54} />
      <Shape y={FLOOR - 48} w={206} h={30} radius={12} color={0x3b2447} strength={0.85} />
      <LangTitle name="name" bind="partnerName" y={FLOOR - 48} w={190} h={28} size={21} edge={0} />
    </node>
  </Slot>
)

/** Two in front, three behind them. */
const PLACES = [
  { x: -122, y: -130 },
  { x: 122, y: -130 },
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
