/*
 * Lays out the sign-in page: a caption with the number of signed days, a calendar six days across,
 * and one large button at the foot. The `bind` names match fields of SignInComp, which fills them,
 * and `onClick` names its `SignIn` method, so a rename has to be made on both sides.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { GreenButton } from '@/ui/kit/buttons'
import { LangText } from '@/ui/kit/labels'
import { Fill } from '@/ui/kit/pages'
import { Calendar } from '../centre/calendarLayout'
import { Caption, FOOT, Foot, LINE, Tray } from '../centre/layout'
import { SignInComp } from './signInComp'

export const SignInPage = () => (
  <SignInComp use={<Stretch />}>
    <Caption title="Welfare.show.signIn">
      <LangText bind="signDayDesp" langId="Welfare.SignedDays" {...LINE} />
    </Caption>
    <Tray>
      <Fill top={14} bottom={FOOT} side={12}>
        <Calendar
          bind="signInList"
          across={6}
          w={105}
          h={108}
          rows={5}
          cell={72}
          langId="Welfare.DayNumber"
        />
      </Fill>
      <Foot>
        <GreenButton
          bind="signInBtn"
          name="signIn"
          bindText="signInLabel"
          w={360}
          h={92}
          size={40}
          onClick="SignIn"
        />
      </Foot>
    </Tray>
  </SignInComp>
)
