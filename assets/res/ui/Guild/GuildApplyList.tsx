import { GuildApplyView } from '@/social/guild/guildApplyView'
import { Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { ApplicantRow } from '@/social/guild/memberRow'
import { GreenButton, GreyButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Fill } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'

const Applicant = () => (
  <Member of={ApplicantRow}>
    <GreyButton name="ignore" langId="Guild.Ignore" x={108} w={136} h={70} onClick="ignore" />
    <GreenButton name="accept" langId="Guild.Agree" x={250} w={140} h={76} onClick="accept" />
  </Member>
)

export default (
  <GuildApplyView>
    <Room background="hallway" title="Guild.ApplyList">
      <Fill top={150} bottom={20}>
        <List bind="applicants" fill item={<Applicant />} spacing={2} />
        <Part bindNode="nobody" part="Guild:tag" w={430} h={90}>
          <Text langId="FriendView.nobody" w={390} h={44} size={27} fill={INK} />
        </Part>
      </Fill>
    </Room>
  </GuildApplyView>
)
