import { addRoom } from './room.ts'
import { type Chord, chord, tune } from './score.ts'
import { bass, bell, blow, clarinet, marimba, rustle, strike, thump, ukulele, whistle, woodblock } from './instruments.ts'
import { randomFrom, Track } from './track.ts'

/** Patterns have one sign for each eighth of a bar, taken in turn. A digit is the force of the stroke. */
interface Section {
  /** One entry a bar; two chords share it. */
  chords: string[]
  strum?: string[]
  /** Strings plucked one by one, numbered from the lowest. */
  pick?: string[]
  /** The same on the marimba, an octave higher. */
  ripple?: string[]
  /** "1" the bass note, "5" its companion, "<" half a tone below the next chord. */
  bass: string[]
  drum: string[]
  snap: string[]
  shaker: string[]
  whistle?: string
  clarinet?: string
  marimba?: string
  bell?: string
}

/** Whistling about the house while nobody is at home. */
const opening: Section = {
  chords: ['F', 'Dm7', 'Gm7', 'C7', 'F', 'F7/A', 'Bb Bdim', 'F/C C7'],
  strum: ['6..46.45'],
  bass: ['1...5...', '1...5..<'],
  drum: ['6...5...'],
  snap: ['..5...5.'],
  shaker: ['31413141'],
  whistle: `C5 . F5 G5 A5 - F5 - | D5 - - . . . . . | D5 . G5 A5 Bb5 - G5 - | E5 - - . . . . .
    | F5 . A5 Bb5 C6 - A5 - | F5 - . A5 C6 A5 Eb5 - | D5 - F5 - G#5 - F5 - | A5 - G5 F5 G5 - . .`,
  marimba: `. . . . . . . . | . . . . F5 A5 C6 A5 | . . . . . . . . | . . . . G5 Bb5 C6 E5
    | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . E5 G5`,
}

const daydream: Section = {
  chords: ['Bb', 'Bbm6', 'F/A', 'D7', 'Gm7', 'C7', 'F', 'C7'],
  pick: ['0.213.21'],
  bass: ['1.....5.', '1...5..<'],
  drum: ['5.......'],
  snap: ['....4...'],
  shaker: ['3.213.21'],
  clarinet: `D5 - - F5 - - D5 - | Db5 - - F5 - - Db5 - | C5 - - A4 - - C5 - | F#4 - A4 - C5 - . .
    | Bb4 - - D5 - - Bb4 - | G4 - Bb4 - E5 - D5 - | C5 - - - - - . . | . . . . . . . .`,
  whistle: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
    | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . G5 - E5 D5`,
  bell: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . A5 C6
    | . . . . . . . . | . . . . . . . . | . . . . F5 A5 C6 - | . . . . . . . .`,
}

const again: Section = {
  ...opening,
  chords: ['F', 'Dm7', 'Gm7', 'C7', 'F', 'F7/A', 'Bb C7', 'F'],
  strum: ['6..46.45', '6.4.6.45'],
  ripple: ['..2.1.3.', '0.2.3.1.'],
  whistle: `C5 . F5 G5 A5 - F5 - | D5 - . . . . D5 E5 | D5 . G5 A5 Bb5 - G5 - | E5 - . . . . E5 G5
    | F5 . A5 Bb5 C6 - A5 - | F5 - . A5 C6 A5 Eb5 - | D5 F5 Bb5 - A5 G5 E5 - | F5 - - - . . . .`,
  marimba: undefined,
  clarinet: `. . . . . . . . | . . A4 - C5 - . . | . . . . . . . . | . . G4 - Bb4 - . .
    | A4 - - - - - . . | A4 - - - - - . . | Bb4 - - - Bb4 - - - | A4 - - - . . . .`,
}

/** On tiptoe past the kitchen. */
const mischief: Section = {
  chords: ['Dm', 'Dm/C#', 'Dm/C', 'G7/B', 'Bb', 'F/A', 'Gm7', 'A7'],
  strum: ['..5...5.'],
  bass: ['1...1...', '1...1.5.'],
  drum: ['5.......', '5.....3.'],
  snap: ['..6...6.'],
  shaker: ['2.2.2.21'],
  clarinet: `D4 . F4 . A4 . G#4 A4 | . . . . . . . . | D4 . F4 . C5 . B4 C5 | . . . . . . . .
    | D5 - C5 Bb4 . D5 - . | C5 - A4 F4 . C5 - . | Bb4 - A4 G4 . Bb4 - . | A4 - . . . . . .`,
  marimba: `. . . . . . . . | . . D5 . C#5 . A4 . | . . . . . . . . | . . D5 . B4 . G4 .
    | . . . . F5 . D5 . | . . . . F5 . C5 . | . . . . D5 . Bb4 . | . . C#5 . E5 . G5 A5`,
}

const homecoming: Section = {
  chords: ['Bb', 'Bdim', 'F/C', 'D7', 'Gm7', 'C7', 'F Dm7', 'Gm7 C7'],
  strum: ['6..45.45'],
  bass: ['1...5...', '1...5..<'],
  drum: ['6...5...'],
  snap: ['..5...5.', '..5...53'],
  shaker: ['31413142'],
  whistle: `F5 - - D5 - - F5 - | F5 - - D5 - - G#5 - | A5 - - - G5 - F5 - | F#5 - - - . . . .
    | G5 - - A5 - - Bb5 - | C6 - Bb5 - G5 - E5 - | F5 - - - . . . . | . . . . . . . .`,
  clarinet: `D5 - - Bb4 - - D5 - | D5 - - B4 - - F5 - | F5 - - - E5 - C5 - | D5 - - - . . . .
    | D5 - - F5 - - G5 - | E5 - G5 - E5 - C5 - | A4 - - - . . . . | . . . . . . . .`,
  marimba: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . F#5 A5 C6 A5
    | . . . . . . . . | . . . . . . . . | . . . . F5 A5 D5 F5 | Bb4 . D5 F5 E5 . G5 Bb5`,
}

const SECTIONS = [opening, daydream, again, mischief, homecoming]

/** 104 beats a minute. A whole number of MP3 frames, so the end of the loop is encoded as its start is. */
const BEAT = 16 * 1152
const SWING = 0.57

const eighthAt = (eighth: number) => Math.round((Math.floor(eighth / 2) + (eighth % 2 ? SWING : 0)) * BEAT)

/** The music of the whole game, as a loop. */
export function music(): Track {
  const bars = SECTIONS.flatMap(section => section.chords.map((names, index) => ({ section, names, index })))
  const track = new Track(bars.length * 4 * BEAT, true)
  const random = randomFrom(1)
  const human = () => Math.round(random() * 250)
  const chords = bars.flatMap(bar => {
    const [first, second = first] = bar.names.split(' ').map(chord)
    return [first, second]
  })

  bars.forEach(({ section, index }, bar) => {
    const play = (patterns: string[] | undefined, stroke: (sign: string, at: number, now: Chord, eighth: number) => void) => {
      const pattern = patterns?.[index % patterns.length] ?? ''
      for (const [eighth, sign] of [...pattern].entries())
        if (sign !== '.') stroke(sign, eighthAt(bar * 8 + eighth) + human(), chords[bar * 2 + (eighth >> 2)], eighth)
    }
    const force = (sign: string) => (Number(sign) / 9) * (0.9 + 0.2 * random())

    play(section.strum, (sign, at, { strings }, eighth) => {
      const up = eighth % 2 === 1
      const order = up ? strings.slice(1).reverse() : strings
      order.forEach((note, i) => {
        track.add(strike(ukulele, note, force(sign), section === mischief ? 0.09 : 0.5), at + i * 330, 0.3, -0.35)
      })
    })
    play(section.pick, (sign, at, { strings }) => {
      track.add(strike(ukulele, strings[Number(sign)], 0.7, 1), at, 0.5, -0.35)
    })
    play(section.ripple, (sign, at, { strings }) => {
      track.add(strike(marimba, strings[Number(sign)] + 12, 0.45), at, 0.3, 0.45)
    })
    play(section.bass, (sign, at, now, eighth) => {
      const next = chords[(bar * 2 + (eighth >> 2) + 1) % chords.length]
      const note = sign === '1' ? now.bass : sign === '5' ? now.otherBass : next.bass - 1
      track.add(strike(bass, note, 0.8, sign === '<' ? 0.25 : 0.75), at, 0.42)
    })
    play(section.drum, (sign, at) => track.add(thump(force(sign)), at, 0.45))
    play(section.snap, (sign, at) => {
      track.add(rustle(3, 1100, 2600, 0.022), at, 2.6 * force(sign), 0.2)
      track.add(strike(woodblock, 86, force(sign)), at, 0.09, 0.2)
    })
    play(section.shaker, (sign, at) => track.add(rustle(at, 4200, 7500, 0.028, 0.012), at, 2 * force(sign), 0.5))
  })

  SECTIONS.forEach((section, index) => {
    const start = SECTIONS.slice(0, index).reduce((sum, before) => sum + before.chords.length * 4 * BEAT, 0)
    const notesOf = (text = '') => tune(text).map(n => ({ midi: n.midi, at: eighthAt(n.start), end: eighthAt(n.end) }))
    const length = (section.chords.length * 4 + 1) * BEAT
    for (const [wind, text, gain, pan] of [
      [whistle, section.whistle, 0.2, 0.08],
      [clarinet, section.clarinet, 0.15, -0.15],
    ] as const) {
      if (!text) continue
      const notes = notesOf(text).map(n => ({ ...n, length: n.end - n.at - 900 }))
      track.add(blow(wind, notes, length), start, gain, pan)
    }
    if (section.marimba)
      for (const note of notesOf(section.marimba)) track.add(strike(marimba, note.midi, 0.7), start + note.at + human(), 0.32, 0.45)
    if (section.bell)
      for (const note of notesOf(section.bell)) track.add(strike(bell, note.midi + 12, 0.5), start + note.at + human(), 0.12, 0.6)
  })

  addRoom(track, 0.16)
  return track.level(0.45)
}
