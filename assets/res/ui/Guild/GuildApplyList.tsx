/*
 * Lays out the list of players who ask to join a guild. Each row is the common member row built on
 * another class, with two answer buttons added. Below the list stands a queue of figures, tied to
 * the view apart from the rows.
 */
import { Company } from '@/social/guild/company'
import { GuildApplyView } from '@/social/guild/guildApplyView'
import { AboveForeground, Foreground, Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { ApplicantRow } from '@/social/guild/memberRow'
import { Guest } from '@/ui/figures/guestLayout'
import { GreenButton, SteelButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'

/**
 * The buttons nearly touch: ignore spans 40 to 176 and accept 180 to 320, so widening one means
 * moving the other.
 */
const Applicant = () => (
  <Member of={ApplicantRow}>
    <SteelButton name="ignore" langId="Guild.Ignore" x={108} w={136} h={70} onClick="ignore" />
    <GreenButton name="accept" langId="Guild.Agree" x={250} w={140} h={76} onClick="accept" />
  </Member>
)

/**
 * Each entry is spread onto one figure, and all the figures share the bind name places. The last
 * entry has no ahead, so that prop is left out for it.
 */
const PLACES = [
  { x: 122, y: 54, ahead: 0.8 },
  { x: -152, y: 50, ahead: 0.4 },
  { x: -14, y: 4 },
]

/** Those who ask wait in the door. Hank has the sign, so he stops them. */
const Queue = () => (
  <Foreground h={330}>
    <Company bind="queue">
      {PLACES.map(place => (
        <Guest bind="places" who="" size={1.55} {...place} />
      ))}
    </Company>
    <Part part="Guild:dog" x={-276} y={-32} w={150} h={184} />
    <Guest who="hank" action="idel01" holds="sign" x={262} y={-126} size={1.5} left />
  </Foreground>
)

/**
 * The 330 given to the list must equal the height of the queue's foreground, or the two overlap or
 * part. The nobody notice starts visible, so the view has to hide it when there are applicants.
 */
export default (
  <GuildApplyView>
    <Room background="doorstep" stands="bottom" title="Guild.ApplyList">
      <Queue />
      <AboveForeground foreground={330}>
        <List bind="applicants" fill item={<Applicant />} spacing={2} />
      </AboveForeground>
      <Top top={166} h={90}>
        <Part bindNode="nobody" part="Guild:tag" w={430} h={90}>
          <Text langId="FriendView.nobody" w={390} h={44} size={27} fill={INK} />
        </Part>
      </Top>
    </Room>
  </GuildApplyView>
)
