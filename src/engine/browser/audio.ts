import type { Sound, webaudio } from '@pixi/sound'
import type { AudioClip, AudioDevice, AudioHandle, ClipTimes, PlayOptions } from '../audio'
import { director } from '../director'
import { decodeSong } from './song'

/** In seconds. What is longer has a melody, which belongs to the key of the music. */
const LONGEST_NOISE = 0.3
/** The share by which the pitch of a noise strays: always the same, rapid fire sounds like a sewing machine. */
const DETUNING = 0.05

/** Plays sounds on the page. A browser lets them be heard from the player's first tap on. */
export class PageAudio implements AudioDevice {
  private library: ReturnType<typeof loadLibrary> | null = null
  private readonly buffers = new WeakMap<AudioClip, Promise<AudioBuffer>>()

  /** The library has to be there to notice that tap. */
  prepare() {
    this.library ??= loadLibrary().catch(error => {
      this.library = null
      throw error
    })
    return this.library
  }

  play(clip: AudioClip, options: PlayOptions) {
    const play = new PagePlay(options)
    this.begin(clip, options, play).catch(error => {
      director.onError(error)
      play.end()
    })
    return play
  }

  private async begin(clip: AudioClip, options: PlayOptions, play: PagePlay) {
    let buffer = this.buffers.get(clip)
    if (!buffer) {
      buffer = this.decode(clip)
      this.buffers.set(clip, buffer)
      // The next play tries again.
      buffer.catch(() => this.buffers.delete(clip))
    }
    const source = await buffer
    const { Sound, audioContext } = await this.prepare()
    // Whatever is asked for before the first tap would sound with it, all at once.
    if (!options.loop && audioContext.state !== 'running') return play.end()
    // Each play has a sound of its own, because the library can't stop a paused part of a shared one.
    play.start(() => Sound.from({ source, preload: true }))
  }

  private async decode({ name, times, data }: AudioClip) {
    if (!data) throw new Error(`The sound "${name}" has no data`)
    const { audioContext } = await this.prepare()
    if (times.loopStart !== undefined) return decodeSong(audioContext, data, times as Required<ClipTimes>)
    const whole = await audioContext.decodeAudioData(data)
    const silence = firstHeard(whole)
    const { numberOfChannels, length, sampleRate } = whole
    const part = audioContext.createBuffer(numberOfChannels, length - silence, sampleRate)
    for (let channel = 0; channel < numberOfChannels; channel++) {
      part.copyToChannel(whole.getChannelData(channel).subarray(silence), channel)
    }
    return part
  }
}

async function loadLibrary() {
  const { Sound, sound } = await import('@pixi/sound')
  const { audioContext } = sound.context as webaudio.WebAudioContext
  // The library's own pause in the background starts some sounds a second time.
  sound.disableAutoPause = true
  document.addEventListener('visibilitychange', () =>
    document.hidden ? audioContext.suspend() : audioContext.resume(),
  )
  const wake = () => {
    if (audioContext.state !== 'running') audioContext.resume().catch(() => {})
  }
  // A system may take the sound away, an iPhone for a call, and gives it back to those who ask while they are touched.
  for (const gesture of ['touchend', 'click', 'keydown']) document.addEventListener(gesture, wake)
  return { Sound, audioContext }
}

/** An MP3 has a little silence and a faint echo before its sound; a click of a button must not wait for them. */
function firstHeard(buffer: AudioBuffer) {
  const loudness = buffer.getChannelData(0).map(Math.abs)
  const audible = loudness.reduce((most, value) => Math.max(most, value), 0) / 10
  return loudness.findIndex(value => value >= audible)
}

class PagePlay implements AudioHandle {
  onended: (() => void) | null = null
  private sound: Sound | null = null
  private isPaused = false
  private isOver = false
  private loudness: number
  private readonly loop: boolean

  constructor({ loop, volume }: PlayOptions) {
    this.loop = loop
    this.loudness = volume
  }

  /** The clip may have been stopped, paused or made quiet while it was decoded. */
  start(create: () => Sound) {
    if (this.isOver) return
    this.sound = create()
    this.sound.volume = this.loudness
    const isNoise = this.sound.duration < LONGEST_NOISE
    const speed = isNoise ? 1 + DETUNING * (2 * Math.random() - 1) : 1
    this.sound.play({ loop: this.loop, speed, complete: () => this.end() })
    if (this.isPaused) this.sound.paused = true
  }

  end() {
    if (this.isOver) return
    this.isOver = true
    this.sound = null
    this.onended?.()
  }

  get volume() {
    return this.loudness
  }

  set volume(value: number) {
    this.loudness = value
    if (this.sound) this.sound.volume = value
  }

  pause() {
    this.isPaused = true
    if (this.sound) this.sound.paused = true
  }

  resume() {
    // To the library, a resumed sound that was never paused is one more to start.
    if (this.isPaused && this.sound) this.sound.paused = false
    this.isPaused = false
  }

  stop() {
    this.isOver = true
    this.sound?.destroy()
    this.sound = null
  }
}
