/** A fault in what concerns one player must not end the game for all. */
export function guard(work: () => void) {
  try {
    work()
  } catch (error) {
    console.error(error)
  }
}
