/** Samples a second. A multiple of what browsers play at makes loop points fall on whole samples there. */
export const RATE = 32000

/** Two channels that sounds are mixed into. What runs past the end of a looping track comes in at its start. */
export class Track {
  readonly left: Float32Array
  readonly right: Float32Array

  constructor(
    readonly length: number,
    readonly loops = false,
  ) {
    this.left = new Float32Array(length)
    this.right = new Float32Array(length)
  }

  /** `pan` goes from -1 (left) to 1 (right). */
  add(sound: Float32Array, at: number, gain = 1, pan = 0) {
    const angle = ((pan + 1) * Math.PI) / 4
    const left = gain * Math.cos(angle)
    const right = gain * Math.sin(angle)
    const end = this.loops ? sound.length : Math.min(sound.length, this.length - at)
    let to = (at + this.length) % this.length
    for (let i = 0; i < end; i++) {
      this.left[to] += sound[i] * left
      this.right[to] += sound[i] * right
      if (++to === this.length) to = 0
    }
  }

  get peak() {
    let peak = 0
    for (const channel of [this.left, this.right])
      for (const value of channel) peak = Math.max(peak, Math.abs(value))
    return peak
  }

  /** Brings the loudest sample to `peak`. */
  level(peak: number) {
    const gain = peak / this.peak
    for (const channel of [this.left, this.right]) for (let i = 0; i < this.length; i++) channel[i] *= gain
    return this
  }
}
