import { createMp3Encoder } from 'wasm-media-encoders'
import { RATE, type Track } from './track'

/** Samples in an MP3 frame. */
export const FRAME = 1152

const LEAD = 4 * FRAME

/** Kilobits a second. All frames of a track have the same length. */
const bitrateOf = ({ loops }: Track) => (loops ? 64 : 96)

/**
 * What a player has to know beside the MP3, in seconds. Decoders put silence of different lengths before it, so the
 * file of a loop begins with its last moments and ends with its first, and the player turns back inside: wherever
 * that falls, a whole round lies between the two points.
 */
export function timesOf(track: Track) {
  const { length, loops } = track
  const duration = length / RATE
  if (!loops) return { duration }
  const frameBytes = (bitrateOf(track) * 125 * FRAME) / RATE
  return { duration, loopStart: LEAD / RATE, loopEnd: (LEAD + length) / RATE, frameBytes }
}

export async function mp3(track: Track): Promise<Buffer> {
  const encoder = await createMp3Encoder()
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 2, bitrate: bitrateOf(track) })
  const whole = [track.left, track.right]
  const parts = track.loops
    ? [whole.map(channel => channel.slice(-LEAD)), whole, whole.map(channel => channel.slice(0, LEAD))]
    : [whole]
  // The encoder reuses its buffer, so each piece is copied.
  const pieces = parts.map(part => Buffer.from(encoder.encode(part)))
  return Buffer.concat([...pieces, Buffer.from(encoder.finalize())])
}
