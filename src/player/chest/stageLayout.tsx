/*
 * Lays out the spotlight for the chosen chest and binds its nodes to the fields of ChestStage,
 * which moves them. The dark, the rays and the prizes start inactive: open() and the burst after
 * it switch them on, close() switches them off again. The order of the children matters, as it
 * puts the chest in front of the dark.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Dweller } from '@/ui/figures/dweller'
import { Icon } from '@/ui/kit/icons'
import { Amount } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { RotateAnim } from '@/ui/widgets/loops'
import { ChestStage } from './chestStage'
import { Chest } from './layout'

/**
 * Sets how many things can fly out at once: ChestStage cuts its list to the number of bound
 * prizes, so of 12 it shows 10.
 */
const PRIZES = Array.from({ length: 10 })

/** The chest has landed on somebody. The dark lies above the page and below the chest. */
export const Stage = () => (
  <ChestStage bind="stage">
    <node name="marshal" x={-276} y={44} scale={1.45}>
      <Piece piece="shadow" w={110} h={26} />
      <LoadNode use={<Dweller who="connor" action="win" />} />
    </node>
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
    <Part bindNode="flattened" part="Drop:flattened" y={63} />
    <LoadNode bind="light" y={150} scale={3} />
    <Chest size={4.15} y={36} />
    {PRIZES.map(() => (
      <Icon bind="prizes" w={110} h={110} active={false} />
    ))}
    <Piece piece="capsule" y={-34} w={140} h={50}>
      <Amount name="num" bind="numLabel" w={116} h={38} size={32} />
    </Piece>
  </ChestStage>
)
