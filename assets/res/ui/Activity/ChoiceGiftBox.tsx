/*
 * Lays out a gift box whose contents are chosen: three slots on top, the choices in a list below,
 * then the name and text of an item and the button to confirm. ChoiceGiftBox fills the bound nodes
 * and hears the confirmation.
 */
import { ChoiceCell, ChoiceGiftBox } from '@/activity/firstWeek/choiceGiftBox'
import { GreenButton } from '@/ui/kit/buttons'
import { Halo, ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Slot } from '@/ui/kit/offers'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'

/**
 * Slot and halo share this size. Slots stand 178 apart, which leaves 54 between them for a plus of
 * 40.
 */
const SLOT = 124

/**
 * The first slot has no plus before it, so pluses is bound twice, but frames and slots three
 * times: the plus before slot i is number i - 1.
 */
export default (
  <ChoiceGiftBox>
    <Window bindTitle="title" h={760}>
      {[0, 1, 2].map(i => (
        <node x={(i - 1) * 178} y={256}>
          {i ? <Piece piece="plus" bindNode="pluses" x={-89} w={40} h={40} /> : null}
          <Halo bindNode="frames" size={SLOT} />
          <Slot bind="slots" size={SLOT} />
        </node>
      ))}
      <ListPanel
        bind="choices"
        item={
          <ChoiceCell w={120} h={150}>
            <ItemCell bind="item" size={104} named />
          </ChoiceCell>
        }
        across={4}
        spacing={18}
        padding={12}
        centered
        y={60}
        w={600}
        h={206}
      />
      <Panel y={-118} w={600} h={116}>
        <LangText bind="itemName" y={30} w={560} h={34} size={25} />
        <LangText bind="itemText" y={-20} w={560} h={56} size={19} fill={QUIET} />
      </Panel>
      <GreenButton bind="confirm" langId="public.Confirm" y={-264} w={280} h={88} onClick="onClick_OK" />
    </Window>
  </ChoiceGiftBox>
)
