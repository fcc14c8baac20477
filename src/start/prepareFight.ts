import { assets, Prefab, SpriteFrame } from '@/engine/assets'
import { UIID } from '@/ui/uiid'
import { listChineseFont } from './fonts'

/** What every player sees first, with its pictures. */
const FIRST = ['effect/curtain', UIID.CITY_BATTLE, UIID.NavigationBar, 'model/bus', 'model/drone']
const STREET = 'ui/Battle/texture/c_beijing001'
/** How the files begin that are needed next, in this order. */
const NEXT = ['spine/partners_', 'spine/foes_', 'model/arms', 'ui/atlas/']

/** While the player looks at the title, the fight gets ready behind it. What fails here is tried again when needed. */
export async function prepareFight() {
  for (const path of FIRST) await assets.load('res', path, Prefab).catch(() => {})
  await assets.loadDir('res', STREET, SpriteFrame).catch(() => {})
  const res = await assets.bundle('res')
  res.fetchAhead?.(NEXT)
  await listChineseFont().catch(() => {})
}
