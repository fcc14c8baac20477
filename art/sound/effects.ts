import { bell, marimba, rustle, strike, thump, ukulele, woodblock } from './instruments'
import { midi } from './notation'
import { addRoom } from './room'
import { RATE, Track } from './track'

const seconds = (time: number) => Math.round(time * RATE)

/** Sounds share the key of the music, so that they belong to it. */
const notes = (text: string) => text.split(' ').map(midi)

/** Every touch of a button: a small wooden toy. */
function button(): Track {
  const track = new Track(seconds(0.12))
  track.add(strike(woodblock, midi('F5'), 0.6), 0, 1)
  track.add(strike(marimba, midi('C6'), 0.4, 0.05), seconds(0.004), 0.5)
  return ended(track, 0.05).level(0.35)
}

/** The drone fires: a cork from a toy gun. */
function shot(): Track {
  const track = new Track(seconds(0.16))
  track.add(thump(0.8, 900, 240), 0, 0.7)
  track.add(strike(woodblock, midi('C6'), 0.5), 0, 0.5)
  track.add(rustle(21, 1200, 6000, 0.02), 0, 0.3)
  return ended(track, 0.08).level(0.3)
}

/** A blow lands: something soft on something hollow. A phone plays nothing of what is deep. */
function hit(): Track {
  const track = new Track(seconds(0.2))
  track.add(thump(1, 900, 330), 0, 0.5)
  track.add(strike(woodblock, midi('F5'), 0.7), 0, 0.5)
  track.add(rustle(22, 700, 3500, 0.025), 0, 0.9)
  return ended(track, 0.08).level(0.36)
}

/** The drone is charged and fires by itself: a spring is wound up and let go. */
function burst(): Track {
  const track = new Track(seconds(0.6))
  notes('F5 G5 A5 C6 D6 F6').forEach((note, i) => {
    track.add(strike(woodblock, note, 0.5 + i * 0.1), seconds(i * 0.035), 0.5, i % 2 ? 0.3 : -0.3)
  })
  track.add(strike(marimba, midi('C7'), 0.8), seconds(0.21), 0.5)
  track.add(rustle(23, 1500, 6000, 0.05, 0.01), seconds(0.2), 0.3)
  addRoom(track, 0.2, 0.5)
  return ended(track, 0.2).level(0.28)
}

/** A stage is cleared: three quick steps up. */
function won(): Track {
  const track = new Track(seconds(0.9))
  notes('C5 F5 A5 C6').forEach((note, i) => {
    track.add(strike(marimba, note + 12, 0.7), seconds(i * 0.08), 0.4, -0.3 + i * 0.2)
    track.add(strike(ukulele, note, 0.7, i < 3 ? 0.1 : 2), seconds(i * 0.08), 0.4, 0.2)
  })
  addRoom(track, 0.2, 0.5)
  return ended(track, 0.3).level(0.32)
}

/** The squad is beaten: three slow steps down, and the last one gives way. */
function lost(): Track {
  const track = new Track(seconds(1.2))
  notes('C5 A4 F4 E4').forEach((note, i) => {
    const time = seconds([0, 0.16, 0.32, 0.42][i])
    track.add(strike(ukulele, note, 0.6, i < 2 ? 0.14 : 2), time, 0.4, -0.2)
    track.add(strike(marimba, note + 12, 0.5), time, 0.3, 0.2)
  })
  addRoom(track, 0.2, 0.5)
  return ended(track, 0.4).level(0.3)
}

/** A star more: a quick rise that ends in sparkles. */
function upstar(): Track {
  const track = new Track(seconds(1.7))
  notes('F4 A4 C5 D5 F5 A5').forEach((note, i) => {
    track.add(strike(marimba, note + 12, 0.5 + i * 0.08), seconds(i * 0.062), 0.5, -0.4 + i * 0.12)
  })
  track.add(rustle(5, 3000, 7000, 0.16, 0.3), seconds(0.05), 0.12)
  notes('C7 F6 A6 F7 C7 A6').forEach((note, i) => {
    track.add(
      strike(bell, note, 0.8 - i * 0.1),
      seconds(0.4 + i * 0.075),
      0.34 - i * 0.03,
      i % 2 ? 0.6 : -0.6,
    )
  })
  addRoom(track, 0.2, 0.7)
  return ended(track, 0.5).level(0.3)
}

/** Something won: two short notes and a bright chord. */
function reward(): Track {
  const track = new Track(seconds(1.6))
  const chords: [time: number, strings: number[], force: number][] = [
    [0, notes('C5 F5 A5'), 0.6],
    [0.13, notes('C5 F5 A5'), 0.5],
    [0.26, notes('F4 C5 F5 A5 C6'), 0.9],
  ]
  for (const [time, strings, force] of chords)
    strings.forEach((note, i) => {
      track.add(strike(ukulele, note, force, time < 0.2 ? 0.1 : 2), seconds(time + i * 0.012), 0.4, -0.3)
      track.add(strike(marimba, note + 12, force * 0.7), seconds(time), 0.16, 0.3)
    })
  notes('F6 A6 C7').forEach((note, i) => {
    track.add(strike(bell, note, 0.6), seconds(0.34 + i * 0.09), 0.22, 0.5 - i * 0.5)
  })
  addRoom(track, 0.2, 0.7)
  return ended(track, 0.5).level(0.4)
}

/** A chest rattles faster and faster until its lid flies open, in time with the skeleton's "fire1". */
function chest(): Track {
  const track = new Track(seconds(2.1))
  const knocks = [0, 4, 8, 12, 15, 18, 21, 24, 27]
  knocks.forEach((frame, i) => {
    const force = 0.4 + i * 0.06
    track.add(strike(woodblock, midi('A3') + i, force), seconds(frame / 30), 0.8, i % 2 ? 0.25 : -0.25)
    track.add(thump(force * 0.5, 150, 80), seconds(frame / 30), 0.5)
  })
  track.add(thump(1, 320, 60), seconds(1), 0.9)
  track.add(rustle(11, 1500, 6000, 0.12, 0.01), seconds(1), 0.35)
  notes('F5 A5 C6 F6 A6 C7 F7').forEach((note, i) => {
    track.add(strike(bell, note, 0.8 - i * 0.06), seconds(1.02 + i * 0.055), 0.4, i % 2 ? 0.5 : -0.5)
    track.add(strike(marimba, note, 0.6), seconds(1.02 + i * 0.055), 0.3)
  })
  addRoom(track, 0.2, 0.7)
  return ended(track, 0.5).level(0.36)
}

/** Lets the last seconds of a sound fade to silence. */
function ended(track: Track, fade: number) {
  const length = seconds(fade)
  for (const channel of [track.left, track.right])
    for (let i = 0; i < length; i++) channel[track.length - 1 - i] *= i / length
  return track
}

export const effects: Record<string, () => Track> = {
  button,
  shot,
  burst,
  hit,
  won,
  lost,
  ui_upstar: upstar,
  reward,
  chest,
}
