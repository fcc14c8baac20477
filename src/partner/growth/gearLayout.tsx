/*
 * Lays out the gear tab of the growth screen: six slots in a row with captions, three cards for
 * what the gear adds, and the buttons below. GearTab does the work and finds the nodes by their
 * bind names and children's names, while taps name its methods as text. Renaming either side alone
 * breaks the connection.
 */
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Badge } from '@/ui/kit/badges'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Card, Panel } from '@/ui/kit/panels'
import { Text } from '@/ui/kit/text'
import { MedicineSlot, RelicSlot } from '@/ui/kit/wornSlots'
import { GearTab } from './gearTab'

const STEP = 106
/**
 * Centres six places around 0: k 0 gives -2.5 * 106 = -265 and k 5 gives 265.
 */
const place = (k: number) => (k - 2.5) * STEP

/**
 * Parts count from 1 and places from 0. The four slots share the bind name "pieces" and must be
 * made in the order of their parts, because GearTab looks up part 1 at index 0.
 */
const Slot = ({ part }: { part: number }) => (
  <Button
    bindNode="pieces"
    name={`piece${part}`}
    x={place(part - 1)}
    y={14}
    w={98}
    h={98}
    onClick="OnEquipClick"
  >
    <Icon name="frame" w={98} h={98} />
    <Icon name="icon" w={74} h={74} />
    <LangTitle name="level" langId="Public.Lv" y={-34} w={92} h={28} size={21} />
  </Button>
)

/**
 * Takes the place directly, so it stands under the slot made with the same k.
 */
const Caption = ({ langId, k }: { langId: string; k: number }) => (
  <Text langId={langId} x={place(k)} y={-58} w={100} h={26} size={20} />
)

/**
 * The order of the cards decides which bonus they show, as GearTab fills them by index.
 */
const Gain = (props: NodeProps) => (
  <Card bindNode="gains" w={204} h={58} {...props}>
    <Icon name="icon" x={-72} y={2} w={38} h={38} />
    <Amount name="value" x={20} y={2} w={130} h={34} size={26} fill="#8df06a" />
  </Card>
)

/**
 * The handler for onEnhanced is required and reaches GearTab with the other properties; it hears
 * when enhancing has succeeded.
 */
export const GearPanel = (props: NodeProps & { onEnhanced: string }) => (
  <GearTab name="EquipNode" {...props}>
    <Panel y={122} w={648} h={180}>
      {[1, 2, 3, 4].map(part => (
        <Slot part={part} />
      ))}
      <MedicineSlot bind="medicine" x={place(4)} y={14} />
      <RelicSlot bind="relic" x={place(5)} y={14} />
      {[1, 2, 3, 4].map(part => (
        <Caption langId={`Equip.Part${part}`} k={part - 1} />
      ))}
      <Caption langId="Medicine.Att" k={4} />
      <Caption langId="Holy.HolyAddition" k={5} />
    </Panel>
    {[-216, 0, 216].map(x => (
      <Gain x={x} y={-16} />
    ))}
    <node bindNode="buttons" y={-140}>
      <BlueButton
        name="resetBtn"
        langId="Equip.ResetAll"
        x={-226}
        w={180}
        h={84}
        size={22}
        onClick="onClickEquipReset"
      />
      <GreenButton
        name="enhanceAll"
        bindNode="enhanceBtn"
        bindText="enhanceLabel"
        langId="Equip.EnhanceAll"
        x={98}
        w={430}
        h={108}
        size={40}
        onClick="onEnhanceAll"
      >
        <Badge bindNode="enhanceBadge" x={204} y={42} active={false} />
      </GreenButton>
    </node>
  </GearTab>
)
