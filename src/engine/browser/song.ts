import type { ClipTimes } from '../audio'

/** Seconds of one frame of an MP3 at 32000 samples a second. */
const FRAME = 0.036
/** Frames that are decoded at once. Five of them are whole samples at any rate that browsers play at. */
const PIECE = 30
/** Frames around a piece, which the decoder needs to join it to its neighbours. */
const EDGE = 5

/** A whole song at once would hold up the game for long: it is decoded piece by piece. */
export async function decodeSong(
  context: BaseAudioContext,
  data: ArrayBuffer,
  { frameBytes, loopStart, loopEnd }: Required<ClipTimes>,
) {
  const samples = (frames: number) => Math.round(frames * FRAME * context.sampleRate)
  const begin = Math.round(loopStart * context.sampleRate)
  const end = Math.round(loopEnd * context.sampleRate)
  const song = context.createBuffer(2, end - begin, context.sampleRate)
  const count = data.byteLength / frameBytes
  for (let first = 0; first < count; first += PIECE) {
    const next = Math.min(count, first + PIECE)
    const last = Math.min(count, next + EDGE)
    const bytes = data.slice(Math.max(0, first - EDGE) * frameBytes, last * frameBytes)
    const piece = await context.decodeAudioData(bytes)
    // Counted from its end, because decoders differ in what they make of its beginning.
    const stop = piece.length - samples(last - next)
    const start = stop - samples(next - first)
    const skip = Math.max(0, begin - samples(first))
    for (let channel = 0; channel < 2; channel++) {
      const part = piece.getChannelData(channel).subarray(start + skip, stop)
      song.copyToChannel(part, channel, samples(first) + skip - begin)
    }
  }
  return song
}
