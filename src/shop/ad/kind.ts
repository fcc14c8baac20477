/** What watching the clip of an `advertise` row gives for its `param`. */
export enum AdKind {
  /** A drop. */
  GOODS = 1,
  /** Idle profit of some minutes at once. */
  IDLE_PROFIT,
  /** Exchanges at the cash machine, beyond those of the day. */
  CASH,
  /** Idle profit gathers for some minutes longer, from now on. */
  LONGER_IDLE,
}
