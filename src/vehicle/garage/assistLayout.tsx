/*
 * Lays out the assist skill page: four launchers and two tabs above, a window with the list of
 * skills below. The names in `bind`, `bindNode` and `onClick` match fields and methods of
 * `AssistPage`, `AssistSlot` and `AssistRow`, so a rename has to happen on both sides. The
 * launchers stand 176 apart around the middle, at -264, -88, 88 and 264. `AssistPage` numbers them
 * by their index in `skillSlotNode`, plus one, so they must stay in the order of their `slot`. The
 * order of the tabs counts as well: index 0 is taken as the bag, any other as the selection.
 */
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, RedButton, YellowButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { DragItem } from '@/ui/widgets/dragItem'
import { AssistPage as AssistView } from './assistPage'
import { AssistRow } from './assistRow'
import { AssistSlot } from './assistSlot'

/** A launch key: what lies on it goes off in this turn. */
const Launcher = ({ slot, ...props }: NodeProps & { slot: number }) => (
  <AssistSlot
    bind="skillSlotNode"
    name={`launcher${slot}`}
    w={126}
    h={126}
    {...props}
    use={<Button onClick="tellLock" />}
  >
    <Part part="Garage:launcher" w={126} h={126} />
    <Piece piece="lock" bindNode="locked" y={2} w={46} h={54} />
    <node bindNode="icons" name={`assist${slot}`} y={3} w={100} h={100} use={<DragItem bind="drag" />}>
      <Icon bind="quality" w={100} h={100} />
      <Icon bind="icon" w={70} h={70} />
    </node>
    <Shape x={-48} y={42} w={36} h={36} radius={18} color={0x3b2447} />
    <Title text={String(slot)} x={-48} y={42} size={24} edge={0} />
    <Badge path={RedDotConfig.AssistSkillSlot(slot)} x={48} y={46} />
    <LangTitle bind="skillName" y={-82} w={168} h={42} size={18} lineHeight={20} />
  </AssistSlot>
)

/**
 * The four buttons share one spot, x 246 and y -14, because `AssistRow.show` activates at most one
 * of them; a further button there needs a condition that excludes the others. The spaces are
 * tight: the description starts at -228 and is 384 wide, so it ends at 156, while a button of
 * width 150 begins at 246 - 75 = 171, which leaves 15 between them. The cost stands above the
 * buttons and is filled in both tabs. The level has no width of its own and ends at 156 as well,
 * just before the cost icon, whose left edge is at 196 - 17 = 179.
 */
const SkillRow = () => (
  <Row of={AssistRow} w={674} h={118}>
    <Icon bind="quality" x={-282} y={3} w={92} h={92} />
    <Icon bind="picture" x={-282} y={3} w={64} h={64} />
    <LangText bind="skillName" align="left" x={-228} y={36} w={310} h={32} size={24} />
    <LangText bind="lv" langId="Public.Lv" align="right" x={156} y={36} size={21} fill={QUIET} />
    <LangText bind="desp" align="left" x={-228} y={-14} w={384} size={18} lineHeight={20} fill="#80606c" />
    <Icon bind="costIcon" x={196} y={37} w={34} h={34} />
    <LangText bind="costLabel" x={258} y={36} w={104} h={30} size={22} />
    <YellowButton
      bindNode="lvupBtn"
      langId="BaseCar.SkillLvUp"
      x={246}
      y={-14}
      w={150}
      h={66}
      size={25}
      onClick="onLvUp"
    />
    <GreenButton
      bindNode="activeBtn"
      langId="BaseCar.SkillActive"
      x={246}
      y={-14}
      w={150}
      h={66}
      size={25}
      onClick="onActive"
    />
    <RedButton
      bindNode="removeBtn"
      langId="BaseCar.SkillRemove"
      x={246}
      y={-14}
      w={150}
      h={66}
      size={25}
      onClick="onRemove"
    />
    <GreenButton
      bindNode="equipBtn"
      langId="BaseCar.SkillEquip"
      x={246}
      y={-14}
      w={150}
      h={66}
      size={25}
      onClick="onEquip"
    />
    <Badge bindNode="reddot" x={316} y={14} />
  </Row>
)

/** Below the car, which the page shows as on a screen of 1280: all that is added goes to the list. */
const TOP = 528

/** Loads the assist skills and puts them in order. */
export const AssistPage = (props: NodeProps) => (
  <AssistView {...props} use={<Stretch top={TOP} />}>
    <Fill top={2} bottom={-2} side={-10}>
      <Part part="Garage:console" w={1} h={1} use={[<Stretch />, <BlockInput />]} />
    </Fill>
    <Top h={0}>
      {[1, 2, 3, 4].map(slot => (
        <Launcher slot={slot} x={(slot - 2.5) * 176} y={-74} />
      ))}
      <Title langId="BaseCar.SkillPs" y={-194} w={640} h={26} size={19} />
      <Tabs
        bind="skillTC"
        y={-238}
        w={640}
        h={56}
        onChoose="onCarSkillToggleChecked"
        tabs={[
          { langId: 'BaseCar.SkillBag', badge: RedDotConfig.AssistSkillBagToggle() },
          { langId: 'BaseCar.SkillSelect', badge: RedDotConfig.AssistSkillSelectToggle() },
        ]}
      />
    </Top>
    <Fill top={264} bottom={88} side={-2}>
      <Piece piece="window" w={1} h={1} use={<Stretch />} />
    </Fill>
    <Fill top={273} bottom={125} side={15}>
      <List bind="skillList" fill item={<SkillRow />} />
    </Fill>
    <node bind="dragLayer" />
  </AssistView>
)
