import { app } from '@/core/app'

const SWITCHES = { background: 'muteMusic', effect: 'muteSound' }

/** Music and sounds play unless the player switched them off. */
export function applyVolumes() {
  for (const [group, key] of Object.entries(SWITCHES)) {
    app.audio.GetGroup(group)!.volume = app.storage.getNumber(key, 1) >= 1 ? 1 : 0
  }
}

export function silence() {
  for (const group of Object.keys(SWITCHES)) app.audio.GetGroup(group)!.volume = 0
}
