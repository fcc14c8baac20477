/*
 * Draws two square slots from the same layers: the quality, a smaller icon over it, a label and a
 * red dot.
 */
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { HolyComp } from '@/ui/growth/holyComp'
import { MedicineComp } from '@/ui/growth/medicineComp'
import type { GroupName } from '../groups'
import { Badge } from './badges'
import { Icon } from './icons'
import { LangTitle } from './labels'
import { Stars } from './stars'

// What a partner wears besides his gear. `bind` gives the component that fills the slot.

const SIZE = 96

/**
 * `use` follows the props, so the tap on "press" stays whatever a caller passes. The label's
 * middle lies at -64, below the slot's edge at -48, so leave about 30 free underneath.
 */
export const MedicineSlot = (props: NodeProps) => (
  <MedicineComp w={SIZE} h={SIZE} {...props} use={<Button onClick="press" />}>
    <Icon bind="quality" w={SIZE} h={SIZE} />
    <Icon bind="icon" w={72} h={72} />
    <LangTitle bind="level" langId="Public.Lv" align="left" x={-42} y={-32} w={84} h={26} size={20} />
    <LangTitle bind="label" y={-64} w={140} h={26} size={19} />
    <Badge bindNode="reddot" x={42} y={42} />
  </MedicineComp>
)

/**
 * Shows stars at half size where the other slot has a level. `group` passes to the `HolyComp` with
 * the props.
 */
export const RelicSlot = (props: NodeProps & { group?: GroupName }) => (
  <HolyComp w={SIZE} h={SIZE} {...props} use={<Button onClick="press" />}>
    <Icon bind="quality" w={SIZE} h={SIZE} />
    <Icon bind="icon" w={72} h={72} />
    <Stars bindNode="star" y={-34} scale={0.5} />
    <LangTitle bind="label" y={-64} w={140} h={26} size={19} />
    <Badge bindNode="reddot" x={42} y={42} />
  </HolyComp>
)
