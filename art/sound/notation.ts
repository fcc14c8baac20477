const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }
const QUALITIES: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  m6: [0, 3, 7, 9],
  dim: [0, 3, 6, 9],
}

/** The MIDI number of a name such as "Bb4"; without an octave that of the lowest one. */
export function midi(name: string) {
  const [, step, sign, octave] = /^([A-G])([#b]?)(\d?)$/.exec(name) ?? fail(name)
  return STEPS[step] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + (octave ? 12 * (Number(octave) + 1) : 0)
}

export interface Chord {
  /** What the four strings of the ukulele play, from low to high. */
  strings: number[]
  bass: number
  /** The second note of the bass: the fifth, or the root below an inversion. */
  otherBass: number
}

/** Reads "F", "Gm7" or "F/C". */
export function chord(name: string): Chord {
  const [, root, quality, under] = /^([A-G][#b]?)([^/]*)(?:\/(.+))?$/.exec(name) ?? fail(name)
  const tones = (QUALITIES[quality] ?? fail(name)).map(tone => (midi(root) + tone + 12) % 12)
  const strings = Array.from({ length: 16 }, (_, i) => 60 + i).filter(note => tones.includes(note % 12))
  const low = (tone: number) => 40 + ((tone + 8) % 12)
  return {
    strings: strings.slice(0, 4),
    bass: low(midi(under ?? root) + 12),
    otherBass: low(under ? tones[0] : tones[2]),
  }
}

/** A note of a tune, from one eighth to another. */
export interface TuneNote {
  start: number
  end: number
  midi: number
}

/**
 * A tune in eighths: a name starts a note, "-" holds it, "." is a rest. Bars are split by "|"; a bar with one "."
 * rests all through.
 */
export function tune(text: string): TuneNote[] {
  const notes: TuneNote[] = []
  text.split('|').forEach((written, index) => {
    const bar = written.trim().split(/\s+/)
    if (bar.length !== 8 && written.trim() !== '.') fail(written)
    bar.forEach((token, eighth) => {
      const now = index * 8 + eighth
      if (token === '-') notes[notes.length - 1].end = now + 1
      else if (token !== '.') notes.push({ start: now, end: now + 1, midi: midi(token) })
    })
  })
  return notes
}

function fail(text: string): never {
  throw new Error(`The score can't be read at "${text}"`)
}
