import { assets } from '@/engine/assets'

/** How the files of the first fight and of the screens after it begin, the first needed first. */
const SOON = [
  'spine/effects',
  'spine/partners_',
  'spine/foes_',
  'spine/machines',
  'ui/Battle/texture/c_beijing001/',
  'ui/atlas/atlas-Kit',
  'model/arms',
  'ui/atlas/atlas-City',
  'ui/atlas/atlas-MainLine',
  'ui/atlas/atlas-Public',
  'ui/atlas/atlas-Fonts',
  'ui/atlas/',
]

/** While the player looks at the title, the line is free. */
export async function fetchAhead() {
  const res = await assets.bundle('res')
  res.fetchAhead?.(SOON)
}
