/*
 * Keeps the handle of the current play and passes volume, pause and stop on to it. Changing `clip`
 * or `loop` takes effect at the next `play()`.
 */
import { type AudioClip, type AudioHandle, audioDevice } from './audio'
import { Component } from './component'

export const AUDIO_ENDED = 'audio-ended'

/** Plays one clip at a time. Its node hears when a sound that does not loop ends. */
export class AudioSource extends Component {
  clip: AudioClip | null = null
  loop = false
  private handle: AudioHandle | null = null
  private loudness = 1

  get volume() {
    return this.loudness
  }

  set volume(value: number) {
    this.loudness = value
    if (this.handle) this.handle.volume = value
  }

  play() {
    this.stop()
    if (!this.clip) return
    const handle = audioDevice.current.play(this.clip, { loop: this.loop, volume: this.loudness })
    this.handle = handle
    handle.onended = () => {
      // A replaced or stopped sound may still report its end; that must not clear the newer
      // handle.
      if (this.handle !== handle) return
      // Cleared before the event, so a listener can call `play()` and keep its new handle.
      this.handle = null
      this.node.emit(AUDIO_ENDED, this)
    }
  }

  pause() {
    this.handle?.pause()
  }

  resume() {
    this.handle?.resume()
  }

  stop() {
    const handle = this.handle
    this.handle = null
    handle?.stop()
  }

  override onDestroy() {
    this.stop()
  }
}
