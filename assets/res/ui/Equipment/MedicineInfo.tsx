/*
 * Shows one medicine in a window that closes through `Back`: a figure at a bar above, and below it
 * a card for the view to fill.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Card } from '@/gear/medicine/cardLayout'
import { MedicineInfoView } from '@/gear/medicine/medicineInfoView'
import { Dweller } from '@/ui/figures/dweller'
import { Part } from '@/ui/kit/pictures'
import { Window } from '@/ui/kit/windows'

/**
 * The counter follows the figure so that it covers the figure's lower part.
 */
export default (
  <MedicineInfoView>
    <Window title="Medicine.Att" w={660} h={580} onClose="Back">
      <Part part="Bar:bar" y={108} w={612} h={250} />
      <node y={22} scale={1.5}>
        <LoadNode use={<Dweller who="nora" action="idel03" />} />
      </node>
      <Part part="Bar:counter" y={16} w={612} h={66} />
      <Card bind="medicine" y={-140} w={560} />
    </Window>
  </MedicineInfoView>
)
