/*
 * Lays out the window for one vehicle chip as a static tree. FirmwareView is the root, and the
 * names given to bind, bindNode and onClick tie the nodes below it to the view. From top to bottom
 * come the chip with its quality and description, the attribute lines, the skill lines, the lock
 * checkbox and the row of actions. Nodes that repeat, such as the Bonus and Skill lines, share one
 * bind name, so their order here is the order in which they are met.
 */
import { Badge } from '@/ui/kit/badges'
import { BlueButton, Buttons, GreenButton, RedButton, YellowButton } from '@/ui/kit/buttons'
import { Bonus } from '@/ui/kit/growth'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Heading, Panel } from '@/ui/kit/panels'
import { INK } from '@/ui/kit/style'
import { Checkbox } from '@/ui/kit/toggles'
import { ColumnWindow } from '@/ui/kit/windows'
import { FirmwareView } from '@/vehicle/chips/firmwareView'
import { Board, Plugged, Skill } from '@/vehicle/chips/layout'

/** Amounts on the left, shares on the right. */
const ATTRIBUTES = [0, 1, 2, 3, 4, 5]

/**
 * Attributes 0 to 2 go left at x -138 and 3 to 5 right at 138, while i % 3 picks the row, so index
 * 4 lands at x 138, y 0. A seventh index would fall on the first row of the right half, over index
 * 3. The four buttons take 528 of the 564 in their row, leaving 36 for the gaps between them.
 */
export default (
  <FirmwareView>
    <ColumnWindow bindTitle="firmName" w={612} spacing={12} host="gus">
      <Board name="bench" w={564} h={170}>
        <Plugged bind="chip" x={-196} y={2} />
        <LangTitle bind="firmQuality" align="left" x={-116} y={44} w={370} h={40} size={30} />
        <LangText
          bind="desp"
          align="left"
          x={-116}
          y={-20}
          w={370}
          h={74}
          size={22}
          lineHeight={26}
          fill={INK}
        />
      </Board>
      <Heading langId="BasePart.attTitle" w={540} />
      <Panel name="attributes" w={564} h={128}>
        {ATTRIBUTES.map(i => (
          <Bonus bind="attList" x={i < 3 ? -138 : 138} y={38 - (i % 3) * 38} w={244} h={30} />
        ))}
      </Panel>
      <Heading bindNode="skillTitle" langId="BasePart.skillTitle" w={540} />
      {[1, 2, 3].map(() => (
        <Skill bind="skillList" />
      ))}
      <Checkbox bind="lockToggle" langId="BaseVehicle.锁定" w={250} onToggle="onLockToggleChecked" />
      <Buttons bindNode="opBtns" w={564} h={84}>
        <GreenButton
          bindNode="composeBtn"
          langId="Firmware.compose"
          w={132}
          h={80}
          onClick="onComposeClicked"
        >
          <Badge bindNode="composeReddot" />
        </GreenButton>
        <YellowButton bindNode="debugBtn" langId="BasePart.debug" w={132} h={80} onClick="onDebugClicked" />
        <BlueButton name="change" langId="BasePart.change" w={132} h={80} onClick="onChangeClicked">
          <Badge bindNode="replaceReddot" />
        </BlueButton>
        <RedButton name="remove" langId="BasePart.remove" w={132} h={80} onClick="onRemoveClicked" />
      </Buttons>
    </ColumnWindow>
  </FirmwareView>
)
