/*
 * Asks for a new player name of at most 16 characters and submits it with one button.
 */
import { ReNameView } from '@/player/profile/reNameView'
import { GreenButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Input } from '@/ui/kit/inputs'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Window } from '@/ui/kit/windows'

/**
 * The button carries two faces, `free` with the caption alone and `buy` with caption and gold
 * price. They overlap, so the view must show just one; either way the tap calls `onClick_ReName`.
 */
export default (
  <ReNameView>
    <Window title="rename.title" onClose="Back" w={580} h={330}>
      <Input bind="editName" placeholder="rename.tips" y={48} w={470} h={72} maxLength={16} />
      <GreenButton name="btnCheck" y={-76} w={290} h={96} onClick="onClick_ReName">
        <LangTitle bindNode="free" langId="setting.改名字" y={4} w={250} h={44} size={32} />
        <node bind="buy">
          <LangTitle langId="setting.改名字" y={20} w={250} h={34} size={27} />
          <Icon icon="atlas-Icons:gold" x={-36} y={-16} w={38} h={38} />
          <Amount
            name="goldCost"
            bind="goldCostLabel"
            align="left"
            x={-10}
            y={-16}
            w={110}
            h={30}
            size={25}
          />
        </node>
      </GreenButton>
    </Window>
  </ReNameView>
)
