/*
 * Puts the wall and then the stage inside the holy view.
 */
import { HolyView } from '@/gear/relics/holyView'
import { Stage } from '@/gear/relics/stageLayout'
import { Wall } from '@/gear/relics/wallLayout'

export default (
  <HolyView>
    <Wall />
    <Stage />
  </HolyView>
)
