import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Icon } from '@/ui/kit/icons'
import { Amount } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { rotateAnim as RotateAnim } from '@/ui/widgets/loops'
import { ChestStage } from './chestStage'
import { Chest } from './layout'

const PRIZES = Array.from({ length: 10 })

/** The dark lies above the page and below the chest. */
export const Stage = () => (
  <ChestStage bind="stage">
    <Shape
      bindNode="chestBlack"
      w={2000}
      h={4000}
      color={0x1c0d26}
      strength={0.82}
      active={false}
      use={<BlockInput />}
    />
    <Piece
      piece="rays"
      bindNode="rays"
      y={130}
      w={1000}
      h={1000}
      active={false}
      use={<RotateAnim duration={16} />}
    />
    <Piece piece="podium" y={-30} w={420} h={134} />
    <Piece piece="shadow" y={8} w={370} h={48} />
    <LoadNode bind="light" y={150} scale={3} />
    <Chest size={4.4} y={14} />
    {PRIZES.map(() => (
      <Icon bind="prizes" w={110} h={110} active={false} />
    ))}
    <Piece piece="capsule" y={-50} w={150} h={52}>
      <Amount name="num" bind="numLabel" w={126} h={40} size={32} />
    </Piece>
  </ChestStage>
)
