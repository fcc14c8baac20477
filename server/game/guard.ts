import { report } from './complain'

/** Does work whose faults must not end the game for all. They may concern one player only. */
export function guard(work: () => void, player?: { pid: number }) {
  try {
    work()
  } catch (error) {
    report(player, error)
  }
}
