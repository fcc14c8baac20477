/*
 * Builds the page of privilege cards: a caption on the television's screen and four cards stacked
 * in its tray. `CardsPage` hands each `Card` its kind, colour and red dot path, and `Card` wraps
 * its widgets in a `PrivilegeCard` view. The widgets hold no data of their own: the `bind` and
 * `bindNode` names must match fields of that view, which fills them, and `onClick` names its
 * method. A `bind` used several times, as for perks and slots, reaches the view as one array.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { GreenButton } from '@/ui/kit/buttons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Slot } from '@/ui/kit/offers'
import { Part, Piece } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Caption, LINE, Tray } from '../centre/layout'
import { PRIVILEGE_CARD } from '../rules'
import { PrivilegeCard } from './privilegeCard'

const { P_MOON_CARD, P_LIFE_CARD, P_WEEK_CARD, P_DAY_CARD } = PRIVILEGE_CARD
/**
 * Root and background share this size. Four cards take 4 * 164 = 656 of the tray's 700, less 6
 * above and 6 below, which leaves 32 to spread between them.
 */
const CARD = { w: 648, h: 164 }
/**
 * Side of a slot and height of a row. Three slots with two gaps of 4 fill the row's 212 exactly.
 */
const CELL = 68

interface GivesProps {
  bind: string
  langId: string
  /**
   * Set only for the daily row, which the view hides when the card pays nothing by day.
   */
  bindNode?: string
}

/** What a card gives, and when. */
const Gives = ({ bind, langId, bindNode }: GivesProps) => (
  <node h={CELL} bindNode={bindNode}>
    <LangTitle langId={langId} align="right" x={-34} w={74} h={28} size={18} />
    <Arrange fit={false} spacingX={4} x={78} w={212} h={CELL}>
      <Slot bind={bind} size={CELL} />
      <Slot bind={bind} size={CELL} />
      <Slot bind={bind} size={CELL} />
    </Arrange>
  </node>
)

interface CardProps {
  card: PRIVILEGE_CARD
  /**
   * Ends the picture's name: `green` gives `Television:card-green`.
   */
  color: string
  badge: string
}

const Card = ({ card, color, badge }: CardProps) => (
  <PrivilegeCard card={card} name={`card${card}`} {...CARD}>
    <Part part={`Television:card-${color}`} {...CARD} />
    <LangTitle bind="cardName" align="left" x={-306} y={54} w={200} h={36} size={27} />
    <Arrange direction="column" fit={false} spacingY={1} x={-210} y={-23} w={196} h={108}>
      {[0, 1, 2, 3].map(() => (
        <LangText bind="perks" langId="empty" align="left" x={-97} w={192} h={25} size={18} />
      ))}
    </Arrange>
    <Arrange direction="column" fit={false} centered spacingY={6} y={1} h={CARD.h}>
      <Gives bind="atOnce" langId="Welfare.AtOnce" />
      <Gives bind="daily" bindNode="eachDay" langId="Welfare.EachDay" />
    </Arrange>
    <GreenButton
      bind="cardBtn"
      name="press"
      bindText="caption"
      x={253}
      w={120}
      h={76}
      size={26}
      onClick="press"
    >
      <Badge path={badge} />
    </GreenButton>
    <Piece piece="check" bindNode="taken" x={304} y={30} w={42} h={36} />
  </PrivilegeCard>
)

/**
 * The column's `h` of 1 only stands in until `Stretch` sets the height from the tray; the null
 * sides leave the width to `w`.
 */
export const CardsPage = () => (
  <node use={<Stretch />}>
    <Caption title="Welfare.show.cards">
      <LangText langId="Welfare.show.cardsLine" {...LINE} />
    </Caption>
    <Tray>
      <Arrange
        direction="column"
        fit={false}
        spread
        w={CARD.w}
        h={1}
        use={<Stretch left={null} right={null} top={6} bottom={6} />}
      >
        <Card card={P_DAY_CARD} color="green" badge={RedDotConfig.DayCard()} />
        <Card card={P_WEEK_CARD} color="blue" badge={RedDotConfig.WeekCard()} />
        <Card card={P_MOON_CARD} color="violet" badge={RedDotConfig.MoonCard()} />
        <Card card={P_LIFE_CARD} color="gold" badge={RedDotConfig.LifeCard()} />
      </Arrange>
    </Tray>
  </node>
)
