/*
 * Lays out the box that asks for confirmation before composing in one go, with a list of the
 * resulting items between the question and the buttons.
 */
import { Buttons, GreenButton, SteelButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { List } from '@/ui/kit/lists'
import { Text } from '@/ui/kit/text'
import { ColumnWindow } from '@/ui/kit/windows'
import { FirmwareMsgBoxView } from '@/vehicle/chips/firmwareMsgBoxView'
import { Board } from '@/vehicle/chips/layout'

/**
 * Cancel names Back as its handler, while confirm goes through onConfirmBtnClicked. The list is 30
 * lower than its board, so 15 of the frame stay free above and below it.
 */
export default (
  <FirmwareMsgBoxView>
    <ColumnWindow title="Firmware.OneKeyCompose" w={580} host="gus">
      <Text langId="Firmware.OneKeyConfirm" w={500} size={24} lineHeight={30} />
      <Board name="bench" w={532} h={220}>
        <List bind="resultList" w={500} h={190} centered item={<ItemCell size={120} named />} />
      </Board>
      <Buttons w={532} h={92}>
        <SteelButton langId="public.Cancel" w={220} h={88} onClick="Back" />
        <GreenButton name="confirm" langId="public.Confirm" w={260} h={88} onClick="onConfirmBtnClicked" />
      </Buttons>
    </ColumnWindow>
  </FirmwareMsgBoxView>
)
