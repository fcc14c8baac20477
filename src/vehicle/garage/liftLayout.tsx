import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Dweller } from '@/ui/figures/dweller'
import { LangTitle } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { GainTips } from '@/ui/kit/tips'
import { Lift as LiftView } from './lift'

/** Stands on the floor behind the bench. `bind` gives the `Lift`. */
export const Lift = (props: NodeProps) => (
  <LiftView {...props}>
    {[1, 2, 3, 4].map(() => (
      <Sprite bind="cables" />
    ))}
    <Piece piece="shadow" y={18} w={300} h={52} />
    <LoadNode y={18} scale={1.14} use={<Dweller who="hulk" action="carry" />} />
    <node bind="load">
      <Part part="Garage:lift" y={228} w={640} h={140} />
      <node y={290} scale={1.53}>
        <LoadNode bind="model" />
      </node>
      <Part part="Garage:plate" x={196} y={270} w={216} h={64} />
      <LangTitle
        bind="lvLoc"
        langId="BaseCar.lv"
        x={208}
        y={271}
        w={146}
        h={38}
        size={28}
        fill={INK}
        edge={0}
      />
    </node>
    <LoadNode x={-262} y={6} scale={1.72} use={<Dweller who="gus" action="idel01" holds="wrench" />} />
    <GainTips bind="attTip" x={-210} y={430} />
  </LiftView>
)
