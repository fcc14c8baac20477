/*
 * Lays out the window where a medicine is levelled up or converted, with one set of nodes serving
 * both tabs. A tab reports to `onToggleCheck`, and the view then works through the bound names:
 * title, description, the cards before and after, prices and buttons. Pressing a button calls
 * `levelUp`, `convert` or `save` on the view; nothing here decides which of them is on show.
 */
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import { Card } from '@/gear/medicine/cardLayout'
import { MedicineView } from '@/gear/medicine/medicineView'
import { Dweller } from '@/ui/figures/dweller'
import { Buttons, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Price } from '@/ui/kit/growth'
import { LangText } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text } from '@/ui/kit/text'
import { Checkbox } from '@/ui/kit/toggles'
import { Window } from '@/ui/kit/windows'

/**
 * `name` is the key of a tab and `langId` its wording, so a tab can be reworded without touching
 * its key.
 */
const TABS = [
  { name: 'levelUp', langId: 'Medicine.OpenLvUp' },
  { name: 'convert', langId: 'Medicine.Convert' },
]

/**
 * Order makes the depth: wall, barkeeper, counter, then the patient in front with a shadow
 * underfoot. The barkeeper has a figure from the start, while `patient` is an empty loader until
 * the view gives it one. Wall and counter both end at y 87 in the window (212 - 125 and 212 - 92 -
 * 33), just above the tabs, whose top is at 83.
 */
const Bar = () => (
  <node y={212}>
    <Part part="Bar:bar" w={612} h={250} />
    <node y={-86} scale={1.5}>
      <LoadNode use={<Dweller bind="barkeeper" who="nora" action="idel03" />} />
    </node>
    <Part part="Bar:counter" y={-92} w={612} h={66} />
    <node x={-214} y={-120} scale={1.45}>
      <Piece piece="shadow" w={96} h={20} />
      <LoadNode bind="patient" />
    </node>
  </node>
)

/**
 * The three big buttons are not meant to stand together: 400 + 300 + 300 is 1000, but their row is
 * 640 wide. One of 400 fits, or the two of 300 with 40 to spare. Both prices bind to `costs`, so
 * their order here is their order in that list. `unkownedAtt` lies over the `after` card, at the
 * same x, for a result that is not known yet.
 */
export default (
  <MedicineView>
    <Window bindTitle="titleLabel" w={672} h={960}>
      <ItemCount goodID={goods.gold} x={-208} y={402} w={188} onAdd="onAddGoldBtnCliced" />
      <ItemCount goodID={goods.cash} y={402} w={188} onAdd="onAddCashBtnClicked" />
      <ItemCount goodID={goods.mushroom} x={208} y={402} w={188} onAdd="onAddMoguBtnClicked" />
      <Bar />
      <Tabs bind="toggles" tabs={TABS} y={54} w={600} h={58} onChoose="onToggleCheck" />
      <Text langId="Medicine.Now" x={-155} y={4} w={290} h={30} size={21} fill={QUIET} />
      <LangText bind="despLabel" x={155} y={4} w={290} h={30} size={21} fill={QUIET} />
      <Card bind="before" x={-155} y={-122} />
      <Card bind="after" x={155} y={-122} />
      <Text bindNode="unkownedAtt" langId="Medicine.unkownAtt" x={155} y={-164} w={260} h={40} size={28} />
      <Piece piece="arrow" y={-122} w={36} h={40} />
      <Checkbox
        bind="LvUpLock"
        langId="Medicine.Lock"
        x={-186}
        y={-270}
        w={250}
        onToggle="onAttLockChecked"
      />
      <node bindNode="prices" y={-270}>
        <Buttons w={400} h={52}>
          <Price bind="costs" w={192} />
          <Price bind="costs" w={192} />
        </Buttons>
      </node>
      <Buttons y={-378} w={640} h={120}>
        <GreenButton
          name="lvUpBtn"
          bindNode="lvUpBtn"
          langId="Medicine.OpenLvUp"
          w={400}
          h={106}
          size={38}
          onClick="levelUp"
        />
        <YellowButton
          name="convertBtn"
          bindNode="convertBtn"
          langId="Medicine.Mix"
          w={300}
          h={106}
          size={32}
          onClick="convert"
        />
        <GreenButton
          name="saveBtn"
          bindNode="saveBtn"
          langId="Medicine.Save"
          w={300}
          h={106}
          size={32}
          onClick="save"
        />
      </Buttons>
    </Window>
  </MedicineView>
)
