/*
 * Lays out the window for debugging the skills of a chip: three clickable skill lines, a counter
 * with a progress bar, the price and two buttons. Clicks go to FirmwareSkillDebugView by handler
 * name, and the texts and the bar are bound to it as well.
 */
import { Bar } from '@/ui/kit/bars'
import { Buttons, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { Price } from '@/ui/kit/growth'
import { LangText } from '@/ui/kit/labels'
import { INK } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { FirmwareSkillDebugView } from '@/vehicle/chips/firmwareSkillDebugView'
import { Board, Skill } from '@/vehicle/chips/layout'

/**
 * The lines are named skill1 to skill3 but share the binding skillList and the handler
 * OnToggleChecked, so the handler has to tell from the event or the node which one was clicked.
 * The two buttons fill 540 of the 564 in their row.
 */
export default (
  <FirmwareSkillDebugView>
    <ColumnWindow title="Firmware.skillDebug" w={612} host="gus" onClose="Back">
      {[1, 2, 3].map(line => (
        <Skill name={`skill${line}`} bind="skillList" onClick="OnToggleChecked" />
      ))}
      <Board name="counter" w={564} h={112}>
        <LangText
          bind="remaining"
          langId="Firmware.debugTimeDesp"
          y={22}
          w={480}
          h={32}
          size={24}
          fill={INK}
        />
        <Bar bind="progress" color="yellow" y={-22} w={460} h={30} />
      </Board>
      <Price />
      <Buttons w={564} h={100}>
        <YellowButton
          bindNode="selectBtn"
          bindText="selectTimes"
          langId="Firmware.skillSelTimes"
          w={250}
          h={92}
          size={27}
          onClick="OnSkillSelectBtnClicked"
        />
        <GreenButton
          name="reroll"
          bindNode="debugBtn"
          langId="BasePart.debug"
          w={290}
          h={96}
          size={36}
          onClick="OnDebugClicked"
        />
      </Buttons>
    </ColumnWindow>
  </FirmwareSkillDebugView>
)
