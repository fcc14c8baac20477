/*
 * Covers the screen with a shade, a turning gear and a loading text while something is awaited.
 */
import { PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Glass, Shade } from '@/ui/kit/panels'
import { Title } from '@/ui/kit/text'
import { Waiting } from '@/ui/overlays/waiting'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * Both `background` and `wayBack` start inactive. The button lies inside the background, so it
 * shows only when both are active.
 */
export default (
  <Waiting>
    <node bind="background" active={false}>
      <Shade strength={0.3} />
      <Glass w={250} h={190}>
        <Icon icon="atlas-Icons:gear" y={24} w={92} h={92} use={<RotateAnim duration={2} angle={-360} />} />
        <Title text="Loading..." y={-58} size={27} />
      </Glass>
      <PieceButton
        bindNode="wayBack"
        name="giveUp"
        piece="back"
        y={-150}
        w={76}
        h={76}
        active={false}
        onClick="giveUp"
      />
    </node>
  </Waiting>
)
