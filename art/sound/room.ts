import { RATE, type Track } from './track'

const ECHOES = [0.0297, 0.0371, 0.0411, 0.0437].map(seconds => Math.round(seconds * RATE))
const WARM_UP = 3 * RATE

/** Puts the track into a small wooden room: four echoes that feed each other and lose their highs. */
export function addRoom(track: Track, amount: number, feedback = 0.78) {
  const lines = ECHOES.map(length => new Float32Array(length))
  const places = ECHOES.map(() => 0)
  const dulled = [0, 0, 0, 0]
  let low = 0

  const step = (at: number, wet: number) => {
    const dry = (track.left[at] + track.right[at]) / 2
    // Bass and drum stay dry, or the room booms.
    low += (dry - low) * 0.06
    const heard = lines.map((line, i) => {
      dulled[i] += (line[places[i]] - dulled[i]) * 0.45
      return dulled[i]
    })
    const half = (heard[0] + heard[1] + heard[2] + heard[3]) / 2
    for (let i = 0; i < 4; i++) {
      lines[i][places[i]] = dry - low + (heard[i] - half) * feedback
      if (++places[i] === lines[i].length) places[i] = 0
    }
    track.left[at] += (heard[0] - heard[2]) * wet
    track.right[at] += (heard[1] - heard[3]) * wet
  }

  // A loop begins with the echoes of its own end.
  if (track.loops) for (let i = track.length - WARM_UP; i < track.length; i++) step(i, 0)
  for (let i = 0; i < track.length; i++) step(i, amount)
}
