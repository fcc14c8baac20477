import type { LoadNode } from '@/core/res/loadNode'
import { Skeleton } from '@/engine/skeleton/skeleton'

/** Shows an effect once at its place. */
export function playEffect(place: LoadNode, url: string, animation: string) {
  place.onDone = ({ attachNode }) => attachNode?.getComponent(Skeleton)?.setAnimation(animation)
  place.Url = url
}
