import { assets, JsonAsset } from '@/engine/assets'
import { director } from '@/engine/director'
import type { Layout } from '@/engine/layout'
import { SkeletonAsset } from '@/engine/skeleton/data'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Figure } from '@/ui/figures/skin'

/** What the art says of a model or an effect. */
interface Drawn {
  skeleton: string
  armature: string
  skin?: string
  scale?: number
}

/** Models and effects have no layout of their own: the art lists what each is drawn from. */
export async function openFigure(path: string): Promise<Layout | null> {
  const catalogue = await assets.load('res', 'figures', JsonAsset)
  const figure = (catalogue.json as Record<string, Drawn>)[path]
  if (!figure) return null
  const data = await assets.load('res', figure.skeleton, SkeletonAsset)
  // All figures share a few skeleton files, so these stay.
  if (!data.refCount) data.addRef()
  // Without its pictures a figure fights unseen, which is better than nobody.
  await data.show(figure.armature, figure.skin ?? '').catch(error => director.onError(error))
  return (
    <node
      scale={figure.scale}
      use={[<Skeleton data={data} armatureName={figure.armature} skin={figure.skin ?? ''} />, <Figure />]}
    />
  )
}
