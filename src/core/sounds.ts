import { assets } from '@/engine/assets'
import { AudioClip } from '@/engine/audio'
import { app } from './app'
import { logger } from './logger'

/** The short sounds of the game, those of the fight first. */
const sounds = ['shot', 'hit', 'button', 'won', 'burst', 'ui_upstar', 'reward', 'lost', 'chest'] as const

export type Sound = (typeof sounds)[number]

const fileOf = (name: Sound) => `audio/${name}`

/** Fetches all sounds. They stay from then on. */
export function holdSounds() {
  for (const name of sounds) hold(name)
}

/** Silent while its file is on its way: a sound that comes late only surprises, and ten at once hurt. */
export function playSound(name: Sound, volume = 1) {
  if (assets.get('res', fileOf(name), AudioClip)) app.audio.Play('effect', fileOf(name), false, volume)
  else hold(name)
}

function hold(name: Sound) {
  const keep = (clip: AudioClip) => void (clip.refCount || clip.addRef())
  assets.load('res', fileOf(name), AudioClip).then(keep, error => logger.error(error))
}
