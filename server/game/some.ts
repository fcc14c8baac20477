/** How far apart in the list those are that are looked at in turn. A prime number, so that none is missed. */
const LEAP = 7919

/** At most so many of those who are meant, by chance. It looks no further than it has to: the list may hold thousands. */
export function some<T>(
  list: readonly T[],
  most: number,
  random: () => number,
  isMeant: (one: T) => boolean,
) {
  const { length } = list
  const leap = length % LEAP ? LEAP : 1
  const found: T[] = []
  let at = Math.floor(random() * length)
  for (let seen = 0; seen < length && found.length < most; seen++) {
    if (isMeant(list[at])) found.push(list[at])
    at = (at + leap) % length
  }
  return found
}
