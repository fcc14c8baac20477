import { randoms } from '../draw/randoms'
import { RATE } from './track'

/** Something struck or plucked: each partial has its ratio to the pitch, its level and its seconds to fade. */
interface Body {
  partials: [ratio: number, level: number, seconds: number][]
  /** Seconds until the sound is full. */
  attack: number
}

/** A string plucked at `place` of its length; `bright` tells how much of the high partials it has. */
function string(count: number, place: number, bright: number, seconds: number, attack: number): Body {
  const partials = Array.from({ length: count }, (_, i): [number, number, number] => {
    const n = i + 1
    const level = Math.abs(Math.sin(Math.PI * n * place)) / n ** (2 - bright)
    return [n * Math.sqrt(1 + 0.0002 * n * n), level, seconds / (1 + 0.45 * i)]
  })
  return { partials, attack }
}

export const ukulele = string(12, 0.22, 0.95, 0.62, 0.002)
export const bass = string(7, 0.23, 0.6, 0.75, 0.007)
export const marimba: Body = {
  partials: [
    [1, 1, 0.42],
    [3.95, 0.22, 0.12],
    [9.3, 0.05, 0.04],
  ],
  attack: 0.002,
}
export const bell: Body = {
  partials: [
    [1, 1, 0.7],
    [2.004, 0.25, 0.5],
    [2.76, 0.18, 0.3],
    [5.4, 0.06, 0.12],
  ],
  attack: 0.002,
}
export const woodblock: Body = {
  partials: [
    [1, 1, 0.045],
    [1.51, 0.5, 0.03],
    [2.9, 0.15, 0.015],
  ],
  attack: 0.001,
}

const pitch = (midi: number) => 440 * 2 ** ((midi - 69) / 12)

/** One note; `force` from 0 to 1 makes it louder and brighter, `held` seconds later a finger damps it. */
export function strike(body: Body, midi: number, force: number, held = 4): Float32Array {
  const frequency = pitch(midi)
  const ring = (440 / frequency) ** 0.35
  const longest = Math.max(...body.partials.map(p => p[2])) * ring * 5
  const sound = new Float32Array(Math.round(Math.min(longest, held + 0.06) * RATE))
  for (const [ratio, level, seconds] of body.partials) {
    const turn = (2 * Math.PI * frequency * ratio) / RATE
    if (turn > 2.4) continue
    const fade = Math.exp(-1 / (seconds * ring * RATE))
    const next = 2 * Math.cos(turn) * fade
    let before = 0
    let now = Math.sin(turn) * level * force * (ratio > 1 ? 0.4 + 0.6 * force : 1)
    for (let i = 0; i < sound.length; i++) {
      sound[i] += now
      const after = next * now - fade * fade * before
      before = now
      now = after
    }
  }
  return shape(sound, body.attack, 0.05)
}

/** Fades the ends of a sound, so that neither clicks. */
export function shape(sound: Float32Array, attack: number, release: number) {
  const ends = [Math.round(attack * RATE), Math.round(release * RATE)]
  for (let i = 0; i < ends[0]; i++) sound[i] *= i / ends[0]
  for (let i = 0; i < ends[1] && i < sound.length; i++) sound[sound.length - 1 - i] *= i / ends[1]
  return sound
}

/** Noise between two pitches in Hz that fades within `seconds`: shakers, brushes, finger snaps. */
export function rustle(
  seed: number,
  from: number,
  to: number,
  seconds: number,
  attack = 0.002,
): Float32Array {
  const random = randoms(seed)
  const sound = new Float32Array(Math.round(seconds * 5 * RATE))
  const [slow, fast] = [from, to].map(f => 1 - Math.exp((-2 * Math.PI * f) / RATE))
  let [high, higher, low] = [0, 0, 0]
  for (let i = 0; i < sound.length; i++) {
    high += (random() * 2 - 1 - high) * fast
    higher += (high - higher) * fast
    low += (higher - low) * slow
    sound[i] = (higher - low) * Math.exp(-i / (seconds * RATE))
  }
  return shape(sound, attack, 0.01)
}

/** A soft drum whose pitch falls as it fades. */
export function thump(force: number, from = 120, to = 52): Float32Array {
  const sound = new Float32Array(0.4 * RATE)
  let phase = 0
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE
    phase += (2 * Math.PI * (to + (from - to) * Math.exp(-time / 0.03))) / RATE
    sound[i] = force * Math.sin(phase) * Math.exp(-time / 0.09)
  }
  return shape(sound, 0.003, 0.05)
}

/** Something blown: the levels of its harmonics, and how breath and lips colour it. */
interface Wind {
  harmonics: number[]
  breath: number
  vibrato: number
  /** Seconds that the pitch takes to slide to the next note. */
  slide: number
  attack: number
}

export const whistle: Wind = {
  harmonics: [1, 0.05, 0.015],
  breath: 0.35,
  vibrato: 0.006,
  slide: 0.018,
  attack: 0.03,
}
export const clarinet: Wind = {
  harmonics: [1, 0.06, 0.42, 0.05, 0.2, 0.03, 0.07],
  breath: 0.1,
  vibrato: 0.002,
  slide: 0.006,
  attack: 0.022,
}

export interface Note {
  /** In samples. */
  at: number
  length: number
  midi: number
}

/** A whole line in one breath after the other: neighbouring notes flow into each other. */
export function blow(wind: Wind, notes: Note[], length: number): Float32Array {
  const sound = new Float32Array(length)
  const random = randoms(7)
  const rate = (seconds: number) => 1 - Math.exp(-1 / (seconds * RATE))
  const [slide, attack, release, swell] = [wind.slide, wind.attack, 0.035, 0.25].map(rate)
  let [frequency, loud, held, phase, air] = [0, 0, 0, 0, 0]
  let index = 0
  for (let i = notes[0].at; i < length; i++) {
    while (index < notes.length - 1 && i >= notes[index + 1].at) index++
    const note = notes[index]
    const since = i - note.at
    const sounding = since < note.length
    const aim = pitch(note.midi)
    // After a rest the lips start a little below the note.
    if (sounding && since === 0 && loud < 0.05) frequency = aim * 0.965
    frequency += (aim - frequency) * slide
    loud += ((sounding ? 1 : 0) - loud) * (sounding ? attack : release)
    held += ((sounding && since > 0.2 * RATE ? 1 : 0) - held) * swell
    air += (random() * 2 - 1 - air) * 0.04
    const sway = Math.sin((2 * Math.PI * 5.3 * i) / RATE) * held
    phase += (2 * Math.PI * frequency * (1 + wind.vibrato * sway)) / RATE
    if (loud < 1e-4) continue
    let value = 0
    for (let h = 0; h < wind.harmonics.length; h++)
      value += wind.harmonics[h] * loud ** (h * 0.5) * Math.sin(phase * (h + 1))
    sound[i] = value * loud * (1 + wind.breath * air * 4 + 0.08 * sway)
  }
  return sound
}
