import { assets } from '@/engine/assets'
import { AudioClip } from '@/engine/audio'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { app } from './app'
import { logger } from './logger'

/** The short sounds of the game, those of the fight first. */
const sounds = ['shot', 'hit', 'button', 'won', 'burst', 'ui_upstar', 'reward', 'lost', 'chest'] as const

export type Sound = (typeof sounds)[number]

/** Milliseconds from one sound to the next of its kind: blows that fall together are heard as one. */
const GAP = 90

/** When each was last heard. In one frame it is heard once, however long that took. */
const last = new Map<Sound, { time: number; frame: number }>()

const fileOf = (name: Sound) => `audio/${name}`

/** Fetches all sounds. They stay from then on. */
export function holdSounds() {
  for (const name of sounds) hold(name)
}

/** Silent while its file is on its way: late, a sound only surprises. */
export function playSound(name: Sound, volume = 1) {
  if (!assets.get('res', fileOf(name), AudioClip)) return hold(name)
  const before = last.get(name)
  const time = host.now()
  const frame = director.totalFrames
  if (before && (time - before.time < GAP || frame === before.frame)) return
  last.set(name, { time, frame })
  app.audio.Play('effect', fileOf(name), false, volume)
}

function hold(name: Sound) {
  const keep = (clip: AudioClip) => void (clip.refCount || clip.addRef())
  assets.load('res', fileOf(name), AudioClip).then(keep, error => logger.error(error))
}
