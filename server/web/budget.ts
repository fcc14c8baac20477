/** What each request takes of an account's time, in ms. */
const PACE = 100
/** So many requests may come at once. A login and a midnight bring 60 each. */
const AT_ONCE = 200

/** Lets everybody ask as often as play needs. An account that has asked for more waits, on whatever line it comes. */
export class Budgets<Account> {
  /** Up to when the time of those who asked lately is taken, on a clock that nobody sets back. */
  private readonly taken = new Map<Account, number>()

  /** How long the account's next request has to wait, in ms. */
  wait(account: Account) {
    return Math.max(0, this.takenBy(account) - (AT_ONCE - 1) * PACE - performance.now())
  }

  spend(account: Account) {
    this.taken.set(account, this.takenBy(account) + PACE)
  }

  /** Forgets those who have all their time again. */
  tidy() {
    const now = performance.now()
    for (const [account, until] of this.taken) if (until <= now) this.taken.delete(account)
  }

  private takenBy(account: Account) {
    return Math.max(performance.now(), this.taken.get(account) ?? 0)
  }
}
