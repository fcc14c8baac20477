import type { NodeProps } from '@/engine/layout'
import { Icon } from '@/ui/kit/icons'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { VehicleCells } from './vehicleCells'

/** The assist skills of the vehicle. */
export const Assists = (props: NodeProps) => (
  <VehicleCells active={false} {...props}>
    {[0, 1, 2, 3].map(slot => (
      <Piece piece="cell-grey" x={(slot - 1.5) * 66} w={58} h={58}>
        <Icon name="icon" w={48} h={48} />
        <Glass name="SpriteSplash" w={54} h={54} />
        <Title name="Label" w={50} h={40} size={28} />
      </Piece>
    ))}
  </VehicleCells>
)
