/*
 * Shows a level-up cheer: ribbon and bound level number share one node, so the entrance animation
 * carries both, while the rays behind turn on their own.
 */
import { UpgradeBoxView } from '@/ui/boxes/upgradeBox'
import { Ribbon } from '@/ui/kit/badges'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Entrance } from '@/ui/widgets/entrance'
import { RotateAnim } from '@/ui/widgets/loops'

export default (
  <UpgradeBoxView>
    <Piece piece="rays" w={560} h={560} use={<RotateAnim duration={9} />} />
    <node name="cheer" use={<Entrance />}>
      <Ribbon text="Level up!" y={-92} w={380} h={80} />
      <Title bind="level" y={20} size={120} fill="#ffcf33" />
    </node>
  </UpgradeBoxView>
)
