/** Where a battle's chance comes from: numbers from 0 up to but not including 1. */
export type Random = () => number

/** A whole number from 0 up to but not including `limit`. */
export const below = (random: Random, limit: number) => Math.floor(random() * limit)

/** Passive skills go off a little more often than their rate says: 0 is one time in 100, 99 is always. */
export const goesOff = (random: Random, rate: number) => below(random, 100) <= rate

/** Gives the same numbers again for the same seed. */
export function seeded(seed: number): Random {
  let state = seed | 0
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}
