/*
 * Runs the sign-in calendar. `place` gives two numbers, days signed and days that can be signed,
 * and SetSignDay redraws the caption, the button and the gifts from them. It runs when the page
 * opens, when the server sends new sign-in data and after a sign-in is answered. The button and
 * the waiting gifts both end in SignIn.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { rewardAfterApplause } from '../centre/applause'
import { type DayGift, GiftLeaf } from '../centre/giftLeaf'
import { CS_SIGNIN, MsgId_SignInInfo } from '../messages'
import { SignInData } from '../signInData'

/** A month of gifts, one for each day with a login. */
export class SignInComp extends View {
  signInList!: List
  signDayDesp!: LocalizationLable
  signInBtn!: Button
  signInLabel!: LocalizationLable

  /** Nothing is signed until the server tells. */
  private get place() {
    return app.datamodel.Get('WelFare').GetSignInData()?.place ?? { signed: 0, logins: 0 }
  }

  override onEnable() {
    app.net.hear(MsgId_SignInInfo, this.SetSignDay, this)
    this.SetSignDay()
    // Comes after the list is filled. The index counts from 0, so with 3 days signed it points at
    // day 4, the next to sign.
    this.signInList.scrollTo(this.place.signed)
  }

  override onDisable() {
    app.net.node.targetOff(this)
  }

  SignIn() {
    const { signed, logins } = this.place
    if (signed >= logins) return tip('Welfare.SignInAlready')
    app.net.ask(new CS_SIGNIN(), ({ drop }) => {
      rewardAfterApplause(drop)
      this.SetSignDay()
    })
  }

  private SetSignDay() {
    const { signed, logins } = this.place
    this.signDayDesp.SetParams(signed, SignInData.SIGNIN_CIRCLE)
    this.signInLabel.SetLangId(signed < logins ? 'Welfare.SignIn' : 'Welfare.SignInAlready')
    this.signInBtn.gray = signed >= logins
    const isWhole = signed === SignInData.SIGNIN_CIRCLE
    const gifts = tables.sign_prize.getDataList().map(({ dropId }, i): DayGift => {
      const day = i + 1
      if (isWhole || day > logins) return { day, dropId, state: 'locked' }
      if (day <= signed) return { day, dropId, state: 'taken' }
      // With 3 signed and 5 logins, days 4 and 5 wait. The request names no day, so a tap on
      // either asks for the same thing.
      return { day, dropId, state: 'waiting', claim: () => this.SignIn() }
    })
    this.signInList.fill(GiftLeaf, gifts)
  }
}
