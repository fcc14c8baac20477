import { assets, Prefab, SpriteFrame } from '@/engine/assets'
import { drawing } from '@/engine/pictures/picture'
import { UIID } from '@/ui/uiid'
import { listChineseFont } from './fonts'

const CURTAIN = 'effect/curtain'
/** What every player sees first, with its pictures. */
const FIRST = [UIID.CITY_BATTLE, UIID.NavigationBar, 'model/bus', 'model/drone']
const STREET = 'ui/Battle/texture/c_beijing001'
/** How the files begin that are needed next, in this order. */
const NEXT = [
  'ui/atlas/atlas-HeadIcon',
  'ui/atlas/atlas-MainLine',
  'spine/effects',
  'spine/partners_',
  'spine/foes_',
  'model/arms',
  'ui/atlas/',
]

/** While the player looks at the title, the fight gets ready behind it. What fails here is tried again when needed. */
export async function prepareFight() {
  await assets.load('res', CURTAIN, Prefab).catch(() => {})
  drawing.warmUp()
  const res = await assets.bundle('res')
  res.fetchAhead?.(NEXT)
  await Promise.allSettled([
    ...FIRST.map(path => assets.load('res', path, Prefab)),
    assets.loadDir('res', STREET, SpriteFrame),
  ])
  await listChineseFont().catch(() => {})
}
