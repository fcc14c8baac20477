import { plain } from './watched'

/** In a list that has its best first, brings one whose worth changed to its place: behind those who had as much before. */
export function toItsPlace<T extends object>(list: T[], at: number, worth: (member: T) => number) {
  const seen = plain(list) as readonly T[]
  const member = list[at]
  const value = worth(member)
  const move = (step: 1 | -1) => {
    list[at] = list[at + step]
    at += step
  }
  while (at > 0 && worth(seen[at - 1]) < value) move(-1)
  while (at < seen.length - 1 && worth(seen[at + 1]) >= value) move(1)
  list[at] = member
}
