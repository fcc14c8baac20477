import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { holdSounds } from '@/core/sounds'
import { assets, Prefab, SpriteFrame } from '@/engine/assets'
import { audioDevice } from '@/engine/audio'
import { BEFORE_UPDATE, director } from '@/engine/director'
import { drawing } from '@/engine/pictures/picture'
import { FIRST_SCREENS } from './firstScreens'
import { listChineseFont } from './fonts'

/** Who fights the first battle. */
const FIGHTERS = ['bus', 'drone', 'dot', 'nina', 'walker', 'clerk']
const STREET = 'ui/Battle/texture/c_beijing001'
/** How the files of the clouds and of a newcomer's first fight begin, in the order of need. */
const FIRST_FILES = [
  'spine/curtain/',
  `${STREET}/`,
  'ui/atlas/atlas-Kit.webp',
  'ui/atlas/atlas-Icons.webp',
  'ui/atlas/atlas-HeadIcon.webp',
  'ui/atlas/atlas-MainLine.webp',
  'ui/atlas/atlas-Public.webp',
  'spine/partners_',
  'spine/foes_',
  'spine/effects_',
  'spine/partners/dot',
  'spine/partners/nina',
  'spine/foes/walker',
  'spine/foes/clerk',
  'model/arms/plunger',
  'model/arms/can',
  'model/arms/pistol',
  'spine/effects',
]
/** Reading them would make the first battle stumble. */
const LARGE_TABLES = [
  'main_dup',
  'drop_c',
  'equip_level',
  'player_level',
  'pet_gene',
  'pet_level_cost',
  'skill_stencil',
  'weapon_star',
  'monster_group',
  'home_monster_level',
] as const
const STORY_FILES = ['ui/Battle/texture/story-', 'ui/atlas/atlas-Story', 'ui/atlas/atlas-Cab', 'ui/a.webp']
/** The pieces of all screens come while the squad fights. */
const OTHER_FILES = ['ui/atlas/']

const nextFrame = () => new Promise<void>(begin => director.once(BEFORE_UPDATE, begin))

/** While the player looks at the title, the fight gets ready behind it. What fails here is tried again when needed. */
export async function prepareFight() {
  const res = await assets.bundle('res')
  app.gameEvent.once(GameEvent.CURTAIN_OPENS, () => {
    holdSounds()
    res.fetchAhead?.(OTHER_FILES)
  })
  const files = res.fetchAhead?.(FIRST_FILES)
  // One by one, since the start button is just coming.
  for (const name of LARGE_TABLES) {
    await nextFrame()
    app.tables[name].prepare()
  }
  await nextFrame()
  drawing.warmUp()
  audioDevice.current.prepare?.()
  for (const path of FIRST_SCREENS) app.node.prepare(path)
  await Promise.allSettled([
    ...FIGHTERS.map(name => assets.load('res', `model/${name}`, Prefab)),
    assets.loadDir('res', STREET, SpriteFrame),
    files,
  ])
  await listChineseFont().catch(() => {})
  await res.fetchAhead?.(STORY_FILES)
}
