/*
 * Builds the stage of a play and the row of tickets that chooses between plays. The stage is
 * layered from the back to the front: sky, rays, swelling props, the presenter on his shadow, then
 * the frame with the texts. Three icons share the bind "props", one large and two small. In
 * `Tickets` each play's `group` leads to its red dot and its `icon` to its picture, while the
 * `ToggleGroup` sits on the `Arrange` itself and takes the `bind`. Eight tickets of 85 with 4
 * between need 708 of the 712.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Arrange } from '@/engine/widgets/arrange'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Play, type PlayShow } from '@/ui/activities/play'
import { Dweller } from '@/ui/figures/dweller'
import { RedDotConfig } from '@/ui/redDotConfig'
import { breatheAnim as Breathe } from '@/ui/widgets/loops'
import { Badge } from './badges'
import { Icon } from './icons'
import { LangTitle } from './labels'
import { ActivityClock } from './offers'
import { Part, Picture, Piece } from './pictures'

/**
 * Exported for layouts that place something next to the stage. Its edges lie 186 from the middle;
 * the sky, 340 high and raised by 10, covers -160 to 180.
 */
export const STAGE_HEIGHT = 372

/** The stage of the travelling theatre. `bind` gives the `Play`: call `show`. */
export const Stage = (props: NodeProps) => (
  <Play w={720} h={STAGE_HEIGHT} {...props}>
    <Shape bind="sky" y={10} w={700} h={340} />
    <Piece piece="rays-white" y={20} w={900} h={900} opacity={70} />
    <node use={<Breathe duration={1.6} swell={0.03} />}>
      <Icon bind="props" x={70} y={0} w={170} h={170} />
      <Icon bind="props" x={-40} y={44} w={84} h={84} angle={14} />
      <Icon bind="props" x={190} y={48} w={84} h={84} angle={-12} />
    </node>
    <node x={-150} y={-134} scale={1.9}>
      <Piece piece="shadow" w={96} h={24} />
      <LoadNode use={<Dweller bind="presenter" />} />
    </node>
    <Part part="Theatre:frame" />
    <LangTitle bind="title" y={-148} x={-78} w={350} h={44} size={32} />
    <ActivityClock bind="clock" x={230} y={-148} w={222} units="^3>" />
    <Piece piece="capsule" x={236} y={118} w={190} h={44}>
      <LangTitle bind="rounds" langId="Activity.轮次" w={160} h={30} size={21} />
    </Piece>
  </Play>
)

/** One ticket a play; `bind` gives the `ToggleGroup`. */
export const Tickets = ({ plays, ...props }: NodeProps & { plays: PlayShow[] }) => (
  <Arrange
    fit={false}
    centered
    spacingX={4}
    w={712}
    h={96}
    use={<ToggleGroup bind={props.bind as never} onChoose="onChoose" />}
  >
    {plays.map(({ group, icon }, i) => (
      <Toggle name={`play${i + 1}`} w={85} h={94} checkMark="@on" background="@off">
        <Part part="Theatre:ticket-off" name="off" w={82} h={82} />
        <Part part="Theatre:ticket-on" name="on" w={90} h={90} active={false} />
        <Picture icon={`atlas-Icons:${icon}`} y={4} w={52} h={52} />
        <Badge path={RedDotConfig.ActivityGroup(group)} x={32} y={32} />
      </Toggle>
    ))}
  </Arrange>
)
