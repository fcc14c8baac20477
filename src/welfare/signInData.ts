import { tables } from '@/core/app'

/** Days of the sign-in calendar. It begins anew once all of its gifts are taken. */
export class SignInData {
  constructor(
    readonly LoginDays: number,
    public SignDays: number,
  ) {}

  static get SIGNIN_CIRCLE() {
    return tables.sign_prize.getDataList().length
  }

  /** Days signed and days that can be, within the calendar that is not yet whole. */
  get place() {
    const cycle = SignInData.SIGNIN_CIRCLE
    const within = (days: number) => (days > cycle ? days % cycle : days)
    const isBehind = Math.floor(this.SignDays / cycle) < Math.floor(this.LoginDays / cycle)
    return { signed: within(this.SignDays), logins: isBehind ? cycle : within(this.LoginDays) }
  }

  get isWaiting() {
    return this.place.signed < this.place.logins
  }
}
