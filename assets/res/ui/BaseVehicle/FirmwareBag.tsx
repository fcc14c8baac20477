/*
 * Shows the chips in the bag as a grid in a window, where a tap reports to
 * onFirmwareListItemSelected and the button below to onEquipBtnClicked.
 */
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { INK } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'
import { FirmwareBagView } from '@/vehicle/chips/firmwareBagView'
import { Board } from '@/vehicle/chips/layout'

/**
 * Board, list and the notice for an empty bag share the centre at y 44. Four cells of 108 with
 * gaps of 26 take 510 of the list's 560.
 */
export default (
  <FirmwareBagView>
    <Window title="Firmware.bag" w={640} h={830} host="gus" onClose="Back">
      <Board y={44} w={592} h={620} />
      <List
        bind="firmwareList"
        y={44}
        w={560}
        h={584}
        across={4}
        spacing={26}
        item={<ItemCell size={108} named />}
        onSelect="onFirmwareListItemSelected"
        repeat
      />
      <LangText bindNode="empty" langId="Firmware.noChips" y={44} w={440} size={26} fill={INK} />
      <GreenButton
        bindText="equipBtn"
        name="equipBtn"
        y={-332}
        w={320}
        h={96}
        size={36}
        onClick="onEquipBtnClicked"
      />
    </Window>
  </FirmwareBagView>
)
