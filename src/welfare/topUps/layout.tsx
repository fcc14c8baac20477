/*
 * Lays out a programme of daily top-up gifts: caption, a line of explanation, the calendar and a
 * claim button. Recharge14DaysComp fills `days` and greys `claimBtn`. Three rows of five make
 * fifteen places for fourteen gifts, and the cup stands at the lower right, where the last place
 * stays free.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { GreenButton } from '@/ui/kit/buttons'
import { LangText } from '@/ui/kit/labels'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Picture } from '@/ui/kit/pictures'
import { TEXT } from '@/ui/kit/style'
import { Calendar } from '../centre/calendarLayout'
import { Caption, FOOT, Foot, LINE, Tray } from '../centre/layout'
import { Recharge14DaysComp } from './recharge14DaysComp'

interface TopUpsProps {
  /**
   * Handed to the component, where it replaces the default of TOP_UPS and decides whose rows are
   * shown.
   */
  group: number
  /** Text ids of the programme's name and the line below it. */
  title: string
  line: string
}

/**
 * The caption comes from the props, but the text above the calendar is fixed and speaks of 14
 * days.
 */
export const TopUpsPage = ({ group, title, line }: TopUpsProps) => (
  <Recharge14DaysComp group={group} use={<Stretch />}>
    <Caption title={title}>
      <LangText langId={line} {...LINE} />
    </Caption>
    <Tray>
      <Top top={14} h={36}>
        <LangText langId="welfareview.14日充值" w={640} h={34} size={21} fill={TEXT} />
      </Top>
      <Fill top={52} bottom={FOOT} side={12}>
        <Bottom bottom={30} h={110}>
          <Picture icon="atlas-Icons:cup" x={262} w={104} h={104} />
        </Bottom>
        <Calendar bind="days" across={5} w={126} h={174} rows={3} cell={96} langId="Welfare.Day" />
      </Fill>
      <Foot>
        <GreenButton
          bind="claimBtn"
          name="claim"
          langId="Public.canClaimed"
          w={360}
          h={92}
          size={40}
          onClick="claim"
        />
      </Foot>
    </Tray>
  </Recharge14DaysComp>
)
