/** Signs for the eighths of a bar. A digit is the force of a stroke unless said otherwise, "." is a rest. */
export interface Patterns {
  /** The ukulele, all strings. */
  strum: string
  /** The same, damped at once. */
  chop: string
  /** Strings plucked one by one, numbered from the lowest. */
  pick: string
  /** The same on the marimba, an octave higher. */
  ripple: string
  /** "1" the bass note, "5" its companion, "<" half a tone below the next chord. */
  bass: string
  drum: string
  snap: string
  shaker: string
}

export interface Tunes {
  whistle: string
  clarinet: string
  marimba: string
  bell: string
}

/** Part of a piece. */
export interface Section {
  /** One entry a bar; two chords share it. */
  chords: string[]
  /** The bars take the patterns of a list in turn. */
  rhythm: Partial<Record<keyof Patterns, string[]>>
  tunes: Partial<Tunes>
}

/** Whistling about the house while nobody is at home. */
const opening: Section = {
  chords: ['F', 'Dm7', 'Gm7', 'C7', 'F', 'F7/A', 'Bb Bdim', 'F/C C7'],
  rhythm: {
    strum: ['6..46.45'],
    bass: ['1...5...', '1...5..<'],
    drum: ['6...5...'],
    snap: ['..5...5.'],
    shaker: ['31413141'],
  },
  tunes: {
    whistle: `C5 . F5 G5 A5 - F5 - | D5 - - . . . . . | D5 . G5 A5 Bb5 - G5 - | E5 - - . . . . .
    | F5 . A5 Bb5 C6 - A5 - | F5 - . A5 C6 A5 Eb5 - | D5 - F5 - G#5 - F5 - | A5 - G5 F5 G5 - . .`,
    marimba: `. | . . . . F5 A5 C6 A5 | . | . . . . G5 Bb5 C6 E5
    | . | . | . | . . . . . . E5 G5`,
  },
}

const daydream: Section = {
  chords: ['Bb', 'Bbm6', 'F/A', 'D7', 'Gm7', 'C7', 'F', 'C7'],
  rhythm: {
    pick: ['0.213.21'],
    bass: ['1.....5.', '1...5..<'],
    drum: ['5.......'],
    snap: ['....4...'],
    shaker: ['3.213.21'],
  },
  tunes: {
    clarinet: `D5 - - F5 - - D5 - | Db5 - - F5 - - Db5 - | C5 - - A4 - - C5 - | F#4 - A4 - C5 - . .
    | Bb4 - - D5 - - Bb4 - | G4 - Bb4 - E5 - D5 - | C5 - - - - - . . | .`,
    whistle: `. | . | . | .
    | . | . | . | . . . . G5 - E5 D5`,
    bell: `. | . | . | . . . . . . A5 C6
    | . | . | . . . . F5 A5 C6 - | .`,
  },
}

const again: Section = {
  chords: ['F', 'Dm7', 'Gm7', 'C7', 'F', 'F7/A', 'Bb C7', 'F'],
  rhythm: {
    ...opening.rhythm,
    strum: ['6..46.45', '6.4.6.45'],
    ripple: ['..2.1.3.', '0.2.3.1.'],
  },
  tunes: {
    whistle: `C5 . F5 G5 A5 - F5 - | D5 - . . . . D5 E5 | D5 . G5 A5 Bb5 - G5 - | E5 - . . . . E5 G5
    | F5 . A5 Bb5 C6 - A5 - | F5 - . A5 C6 A5 Eb5 - | D5 F5 Bb5 - A5 G5 E5 - | F5 - - - . . . .`,
    clarinet: `. | . . A4 - C5 - . . | . | . . G4 - Bb4 - . .
    | A4 - - - - - . . | A4 - - - - - . . | Bb4 - - - Bb4 - - - | A4 - - - . . . .`,
  },
}

/** On tiptoe past the kitchen. */
const mischief: Section = {
  chords: ['Dm', 'Dm/C#', 'Dm/C', 'G7/B', 'Bb', 'F/A', 'Gm7', 'A7'],
  rhythm: {
    chop: ['..7...7.'],
    bass: ['1...1...', '1...1.5.'],
    drum: ['5.......', '5.....3.'],
    snap: ['..6...6.'],
    shaker: ['2.2.2.21'],
  },
  tunes: {
    clarinet: `D4 . F4 . A4 . G#4 A4 | . | D4 . F4 . C5 . B4 C5 | .
    | D5 - C5 Bb4 . D5 - . | C5 - A4 F4 . C5 - . | Bb4 - A4 G4 . Bb4 - . | A4 - . . . . . .`,
    marimba: `. | . . D5 . C#5 . A4 . | . | . . D5 . B4 . G4 .
    | . . . . F5 . D5 . | . . . . F5 . C5 . | . . . . D5 . Bb4 . | . . C#5 . E5 . G5 A5`,
  },
}

const homecoming: Section = {
  chords: ['Bb', 'Bdim', 'F/C', 'D7', 'Gm7', 'C7', 'F Dm7', 'Gm7 C7'],
  rhythm: {
    strum: ['6..45.45'],
    bass: ['1...5...', '1...5..<'],
    drum: ['6...5...'],
    snap: ['..5...5.', '..5...53'],
    shaker: ['31413142'],
  },
  tunes: {
    whistle: `F5 - - D5 - - F5 - | F5 - - D5 - - G#5 - | A5 - - - G5 - F5 - | F#5 - - - . . . .
    | G5 - - A5 - - Bb5 - | C6 - Bb5 - G5 - E5 - | F5 - - - . . . . | .`,
    clarinet: `D5 - - Bb4 - - D5 - | D5 - - B4 - - F5 - | F5 - - - E5 - C5 - | D5 - - - . . . .
    | D5 - - F5 - - G5 - | E5 - G5 - E5 - C5 - | A4 - - - . . . . | .`,
    marimba: `. | . | . | . . . . F#5 A5 C6 A5
    | . | . | . . . . F5 A5 D5 F5 | Bb4 . D5 F5 E5 . G5 Bb5`,
  },
}

export const SONG: Section[] = [opening, daydream, again, mischief, homecoming]
