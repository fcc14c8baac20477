/*
 * Lays out a window with a list of skills, where a row reports its choice through
 * onSkillItemSelected and the green button confirms it.
 */
import { Buttons, GreenButton, SteelButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Window } from '@/ui/kit/windows'
import { FirmwareSkilBoxView } from '@/vehicle/chips/firmwareSkillBoxView'
import { Board, Skill } from '@/vehicle/chips/layout'

/**
 * Board and List share y 44 and must move together: 608 inside 640 leaves a rim of 16 above and
 * below.
 */
export default (
  <FirmwareSkilBoxView>
    <Window bindTitle="title" w={650} h={850}>
      <Board y={44} w={606} h={640} />
      <List bind="skillList" y={44} w={576} h={608} item={<Skill />} onSelect="onSkillItemSelected" />
      <Buttons y={-342} w={580} h={96}>
        <SteelButton langId="public.Cancel" w={220} h={92} onClick="Back" />
        <GreenButton name="confirm" langId="public.Confirm" w={300} h={92} onClick="onConfirmClicked" />
      </Buttons>
    </Window>
  </FirmwareSkilBoxView>
)
