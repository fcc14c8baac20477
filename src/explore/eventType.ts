/** What waits at a point of a map, and what the `eventData` of its row names. */
export enum EventType {
  /** A stage. */
  BATTLE = 1,
  /** A talk whose answer leads on. */
  TALK = 2,
  /** A drop. */
  FIND = 3,
  /** Somebody who joins. */
  PARTNER = 5,
}
