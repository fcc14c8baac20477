/*
 * Layout of the window that offers two ways out above each other's consequences: a row of items
 * and two buttons, one for leaving directly and one for the rebirth. The window has a fixed height
 * of 520, so text and buttons are placed by their own y around the list.
 */
import { ReBornView } from '@/partner/roster/reBornView'
import { Buttons, SteelButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Window } from '@/ui/kit/windows'

export default (
  <ReBornView>
    <Window title="ReBorn.title" onClose="Back" w={620} h={520}>
      <LangText langId="ReBorn.info" y={142} w={540} size={24} />
      <ListPanel
        w={572}
        h={150}
        bind="goodsList"
        item={<ItemCell size={104} />}
        horizontal
        centered
        spacing={16}
      />
      <Buttons y={-158} h={88}>
        <SteelButton name="leave" langId="ReBorn.DirectOut" w={258} h={88} onClick="OnDirectQuitClicked" />
        <YellowButton name="reborn" langId="ReBOrn.RebornOut" w={258} h={88} onClick="OnRebornClicked" />
      </Buttons>
    </Window>
  </ReBornView>
)
