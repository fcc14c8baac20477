/*
 * Lays out one medicine with icon, name and level above its attributes, measuring from the left
 * edge by `w` so that wider cards line up too.
 */
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Bonus } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { kit } from '@/ui/kit/style'
import { MedicineCard } from './medicineCard'

/**
 * Lines that a card has to fill. They stand 34 apart, at -6, -40 and -74, which leaves 20 below
 * the last.
 */
const MOST_ATTRIBUTES = 3

/** A medicine and what is in it. `bind` gives the `MedicineCard`. */
export const Card = ({ w = 298, ...props }: NodeProps) => (
  <MedicineCard w={w} h={216} {...props} use={<Sprite image={kit('row')} sizeMode="fill" />}>
    <Icon bind="quality" x={54 - w / 2} y={58} w={76} h={76} />
    <Icon bind="icon" x={54 - w / 2} y={59} w={58} h={58} />
    <LangText bind="medName" align="left" x={102 - w / 2} y={72} w={w - 116} h={32} size={22} />
    <LangTitle bind="Lv" langId="Public.Lv" align="left" x={102 - w / 2} y={42} w={100} h={30} size={24} />
    {Array.from({ length: MOST_ATTRIBUTES }, (_, i) => (
      <Bonus bind="atts" y={-6 - 34 * i} w={w - 36} h={28} />
    ))}
  </MedicineCard>
)
