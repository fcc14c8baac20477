import { createMp3Encoder } from 'wasm-media-encoders'
import { RATE, type Track } from './track.ts'

/** Samples in an MP3 frame. */
export const FRAME = 1152

/** Where a player turns back, in seconds. */
export interface Loop {
  loopStart: number
  loopEnd: number
}

const LEAD = 4 * FRAME

/**
 * Decoders put silence of different lengths before an MP3. So the file of a loop goes on into its second round,
 * and the player turns back inside: wherever that falls, a whole round lies between the two points.
 */
export function loopOf(track: Track): Loop {
  return { loopStart: LEAD / RATE, loopEnd: (LEAD + track.length) / RATE }
}

export async function mp3(track: Track, bitrate: 64 | 80 | 96): Promise<Buffer> {
  const encoder = await createMp3Encoder()
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 2, bitrate })
  const parts = [[track.left, track.right]]
  if (track.loops) parts.push(parts[0].map(channel => channel.subarray(0, 2 * LEAD)))
  // The encoder reuses its buffer, so each piece is copied.
  const pieces = parts.map(part => Buffer.from(encoder.encode(part)))
  return Buffer.concat([...pieces, Buffer.from(encoder.finalize())])
}
