import { report } from './complain'

/** A fault in it must not end the game for all. It may concern one player only. */
export function guard(work: () => void, player?: { pid: number }) {
  try {
    work()
  } catch (error) {
    report(player, error)
  }
}
