/*
 * Lays out two pages of the garage as node trees: the workbench with its sockets and buttons, and
 * the workshop where the looks of the car's parts are chosen. State and decisions stay in the view
 * classes. The `bind` and `bindNode` names tie nodes to fields there, and the strings in `onClick`
 * and `onChoose` name handlers, so a rename has to be made on both sides. Where several nodes
 * share a name, as with `slotNames` and `skinList`, the field is a list whose order follows the
 * layout.
 */
import type { NodeProps } from '@/engine/layout'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { GoodItem } from '@/ui/items/goodItem'
import { Badge } from '@/ui/kit/badges'
import { BlueButton, GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Card } from '@/ui/kit/panels'
import { Part, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { GaragePage as GarageView } from './garagePage'
import { Look as LookView, WorkshopPage as WorkshopView } from './workshopPage'

/**
 * Slots count from 1, both for the sockets and for the tabs of the workshop. All four tabs are
 * built for any car; `WorkshopPage.show` turns off those beyond the car's `holeSize`.
 */
const FOUR = [1, 2, 3, 4]

/** A chip in its socket. */
const Socket = ({ slot }: { slot: number }) => (
  <GoodItem bind="comps" name={`slot${slot}`} w={124} h={140} use={<Button />}>
    <Part part="Garage:socket" />
    <Icon name="quality" y={-5} w={96} h={96} />
    <Icon name="icon" y={-4} w={80} h={80} />
    <node bind="calls" w={112} h={108}>
      <Badge path={RedDotConfig.FirmwareSlot(slot)} />
    </node>
  </GoodItem>
)

/** The workbench, whose middle is y 0. */
export const GaragePage = (props: NodeProps) => (
  <GarageView {...props}>
    <node y={150}>
      {FOUR.map(slot => (
        <Socket slot={slot} />
      ))}
    </node>
    <Card y={146} w={560} h={108}>
      <Piece piece="lock" x={-232} y={2} w={46} h={54} />
      <LangText bind="unLockCond" x={30} y={2} w={440} h={72} size={26} />
    </Card>
    <PieceButton piece="btn-green" name="lvUpBtn" bindNode="lvUpBtn" w={400} h={112} onClick="onLvUpClicked">
      <Title langId="BaseCar.upLv" y={24} w={340} h={46} size={38} />
      <Icon bind="itemIcon" x={-44} y={-22} w={46} h={46} />
      <Amount bind="num" align="left" x={-14} y={-22} w={180} h={36} size={30} />
      <Badge path={RedDotConfig.CarLvUp()} />
    </PieceButton>
    <LangTitle bindNode="maxLv" langId="pView.MaxLv" w={340} h={50} size={36} />
    <GreenButton bindNode="useBtn" langId="Battery.Use" w={400} h={112} size={38} onClick="onUseClicked">
      <Badge path={RedDotConfig.UseCar()} />
    </GreenButton>
    <BlueButton
      bindNode="gotoBtn"
      langId="BaseVehicle.goto"
      w={400}
      h={112}
      size={38}
      onClick="onGotoClicked"
    />
    <PieceButton
      piece="info"
      name="attributeBtn"
      x={276}
      y={2}
      w={72}
      h={72}
      onClick="onAttributeBtnClicked"
    />
  </GarageView>
)

/**
 * Must rise from 1 without gaps, since the workshop takes a look's index in `skinList` plus one as
 * its grade. The first four fill a row at x -246, -82, 82 and 246; the other three are centred
 * below at -164, 0 and 164.
 */
const LOOKS = [1, 2, 3, 4, 5, 6, 7]

/**
 * `worn` is bound twice, so the frame and the check mark go on and off together. The caller's
 * props come after the defaults and may replace them, but `use` comes last and stays as it is.
 */
const Look = (props: NodeProps) => (
  <LookView bind="skinList" w={150} h={150} {...props} use={<Button onClick="OnSkinListItemSelected" />}>
    <Icon bind="itemBg" w={150} h={150} />
    <Piece piece="close" bindNode="empty" w={60} h={60} opacity={150} />
    <Icon bind="skinIcon" y={2} w={120} h={120} />
    <Piece piece="lock" bindNode="lock" x={48} y={-44} w={46} h={53} />
    <Piece piece="cell-on" bindNode="worn" w={164} h={164} />
    <Piece piece="check" bindNode="worn" x={48} y={-46} w={56} h={49} />
  </LookView>
)

/**
 * Shared by a tab and its two pictures, so that they cover the same area. Tabs stand 164 apart,
 * which leaves a gap of 6 between them.
 */
const TAB = { w: 158, h: 62 }

/** Seven looks for each part of the car. Low enough for the carrier to look over its edge. */
export const WorkshopPage = ({ h = 616, ...props }: NodeProps) => (
  <WorkshopView h={h} {...props}>
    <ToggleGroup bind="modifyTC" y={h / 2 - 36} onChoose="OnCarStyleToggleChecked">
      {FOUR.map((slot, i) => (
        <Toggle name={`part${slot}`} x={(i - 1.5) * 164} {...TAB} checkMark="@on" background="@off">
          <Piece piece="tab-on" name="on" {...TAB} />
          <Piece piece="tab-off" name="off" {...TAB} />
          <LangTitle bind="slotNames" name="Label" y={-3} w={138} h={36} size={24} />
        </Toggle>
      ))}
    </ToggleGroup>
    <Piece piece="window" y={h / 2 - 294} w={724} h={460} use={<BlockInput />} />
    {LOOKS.map((grade, i) => (
      <Look
        name={`look${grade}`}
        x={i < 4 ? (i - 1.5) * 164 : (i - 5) * 164}
        y={h / 2 - (i < 4 ? 178 : 360)}
      />
    ))}
  </WorkshopView>
)
