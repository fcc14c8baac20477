/*
 * Turns the written score in SONG into one looping stereo track. The chords of all sections are
 * laid out first, two to a bar; then the signs of each bar become strokes for the `rhythm`
 * players, while the tunes of a section go whole to the `tunes` players at its first bar. All of
 * them mix into the same track at positions in samples, and what rings past the end wraps to the
 * start. Room and level come last because they work on the finished mix.
 */
import { randoms } from '../draw/randoms'
import { FRAME } from './encode'
import {
  bass,
  bell,
  blow,
  clarinet,
  marimba,
  rustle,
  strike,
  thump,
  ukulele,
  whistle,
  woodblock,
} from './instruments'
import { type Chord, chord, type TuneNote, tune } from './notation'
import { addRoom } from './room'
import { type Patterns, SONG, type Tunes } from './song'
import { Track } from './track'

/** 104 beats a minute. A whole number of MP3 frames, so the end of the loop is encoded as its start is. */
const BEAT = 16 * FRAME
const BAR = 4 * BEAT
/** Where the second eighth of a beat falls. */
const SWING = 0.57

/**
 * Even eighths fall on the beat, odd ones 0.57 of a beat after it: eighth 3 gives 1.57 beats,
 * sample 28938. Eighth 8 is exactly one BAR, so the count may run on through a whole section.
 */
const placeOf = (eighth: number) => Math.round((Math.floor(eighth / 2) + (eighth % 2 ? SWING : 0)) * BEAT)

interface Stroke {
  sign: string
  force: number
  /** In samples. */
  at: number
  /** Between two beats. */
  isOff: boolean
  chord: Chord
  /**
   * The chord of the following half bar, so in the first half of a bar with a single chord it
   * equals `chord`.
   */
  next: Chord
}

type TunePlayer = (track: Track, tune: TuneNote[], at: number) => void

/** The fingers reach one string after the other, upwards between the beats and without the lowest. */
function strum(track: Track, { chord, isOff, force, at }: Stroke, held: number) {
  const strings = isOff ? chord.strings.slice(1).reverse() : chord.strings
  for (const [i, note] of strings.entries())
    track.add(strike(ukulele, note, force, held), at + i * 330, 0.3, -0.35)
}

const rhythm: Record<keyof Patterns, (track: Track, stroke: Stroke) => void> = {
  strum: (track, stroke) => strum(track, stroke, 0.5),
  chop: (track, stroke) => strum(track, stroke, 0.09),
  pick: (track, { sign, chord, at }) =>
    track.add(strike(ukulele, chord.strings[Number(sign)], 0.7, 1), at, 0.38, -0.35),
  ripple: (track, { sign, chord, at }) =>
    track.add(strike(marimba, chord.strings[Number(sign)] + 12, 0.45), at, 0.3, 0.45),
  bass(track, { sign, chord, next, at }) {
    // Before Gm7, whose bass is 43, "<" plays 42. Number("<") makes the stroke's force NaN, so
    // this player has to use a fixed one.
    const note = sign === '1' ? chord.bass : sign === '5' ? chord.otherBass : next.bass - 1
    track.add(strike(bass, note, 0.8, sign === '<' ? 0.25 : 0.75), at, 0.42)
  },
  drum: (track, { force, at }) => track.add(thump(force), at, 0.45),
  snap(track, { force, at }) {
    track.add(rustle(3, 1100, 2600, 0.022), at, 2.6 * force, 0.2)
    track.add(strike(woodblock, 86, force), at, 0.09, 0.2)
  },
  shaker: (track, { force, at }) => track.add(rustle(at, 4200, 7500, 0.028, 0.012), at, 2 * force, 0.5),
}

const lead =
  (wind: typeof whistle, gain: number, pan: number): TunePlayer =>
  (track, tune, at) => {
    const notes = tune.map(({ start, end, midi }) => {
      const begin = placeOf(start)
      // A short breath parts a note from the next.
      return { at: begin, length: placeOf(end) - begin - 900, midi }
    })
    // A tune needs at least one note, or this is undefined and the next line throws. The extra
    // beat there gives the last note time to fade.
    const last = notes[notes.length - 1]
    track.add(blow(wind, notes, last.at + last.length + BEAT), at, gain, pan)
  }

const mallets =
  (body: typeof marimba, octave: number, force: number, gain: number, pan: number): TunePlayer =>
  (track, tune, at) => {
    for (const { start, midi } of tune)
      track.add(strike(body, midi + 12 * octave, force), at + placeOf(start), gain, pan)
  }

const tunes: Record<keyof Tunes, TunePlayer> = {
  whistle: lead(whistle, 0.2, 0.08),
  clarinet: lead(clarinet, 0.17, -0.15),
  marimba: mallets(marimba, 0, 0.7, 0.32, 0.45),
  bell: mallets(bell, 1, 0.5, 0.12, 0.6),
}

const keys = <T extends object>(of: T) => Object.keys(of) as (keyof T)[]

/** The music of the whole game, as a loop. */
export function music(): Track {
  const random = randoms(1)
  const bars = SONG.flatMap(section => section.chords.map((_, bar) => ({ section, bar })))
  // Two for each bar.
  const chords = bars.flatMap(({ section, bar }) => {
    // A lone chord fills both halves, which keeps bar n at entries 2n and 2n + 1.
    const [first, second = first] = section.chords[bar].split(' ').map(chord)
    return [first, second]
  })
  const track = new Track(bars.length * BAR, true)

  bars.forEach(({ section, bar }, index) => {
    if (bar === 0)
      for (const name of keys(section.tunes)) tunes[name](track, tune(section.tunes[name]!), index * BAR)
    for (const name of keys(section.rhythm)) {
      const patterns = section.rhythm[name]!
      for (const [eighth, sign] of [...patterns[bar % patterns.length]].entries()) {
        if (sign === '.') continue
        // Eighths 0 to 3 take the first chord of the bar, 4 to 7 the second: index 6 with eighth 5
        // gives entry 13.
        const half = index * 2 + (eighth >> 2)
        rhythm[name](track, {
          sign,
          force: (Number(sign) / 9) * (0.9 + 0.2 * random()),
          // Nobody plays quite on the beat.
          at: index * BAR + placeOf(eighth) + Math.round(random() * 250),
          isOff: eighth % 2 === 1,
          chord: chords[half],
          next: chords[(half + 1) % chords.length],
        })
      }
    }
  })
  addRoom(track, 0.16)
  return track.level(0.45)
}
