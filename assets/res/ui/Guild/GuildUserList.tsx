import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Company } from '@/social/guild/company'
import { GuildMembersView } from '@/social/guild/guildMembersView'
import { Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { ManagedRow } from '@/social/guild/memberRow'
import { Guest } from '@/ui/figures/guestLayout'
import { RedButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'

const POSTS = ['Guild.President', 'Guild.VicePresident', 'Guild.成员']
const W = 96

const Managed = () => (
  <Member of={ManagedRow} h={134}>
    <ToggleGroup bind="posts" x={170} y={30} w={3 * W} h={48} onChoose="choosePost">
      {POSTS.map((langId, i) => (
        <Toggle name={`post${i + 1}`} x={(i - 1) * (W + 4)} w={W} h={48} checkMark="@on" background="@off">
          <Piece piece="btn-grey" name="off" w={W} h={48} />
          <Piece piece="btn-yellow" name="on" w={W} h={48} active={false} />
          <Title langId={langId} y={3} w={W - 16} h={30} size={20} />
        </Toggle>
      ))}
    </ToggleGroup>
    <RedButton
      bindNode="kick"
      name="kick"
      langId="Guild.kick"
      x={248}
      y={-31}
      w={142}
      h={48}
      onClick="kickOut"
    />
  </Member>
)

/** The leader sits in the middle, those who rank next beside him. */
const SEATS = [
  { x: 256, ahead: 0.7, left: true },
  { x: -256, ahead: 0.3 },
  { x: 128, ahead: 0.9, left: true },
  { x: -128, ahead: 0.5 },
  { x: 0 },
]

const Table = () => (
  <Bottom h={330}>
    <Company bind="table">
      {SEATS.map(seat => (
        <Guest bind="places" who="" y={-66} size={1.48} {...seat} />
      ))}
    </Company>
    <Part part="Guild:table" y={-70} w={684} h={212} />
  </Bottom>
)

export default (
  <GuildMembersView>
    <Room background="kitchen" stands="bottom" title="Guild.MemberManage">
      <Table />
      <Fill top={146} bottom={320}>
        <List bind="members" fill item={<Managed />} spacing={2} />
      </Fill>
    </Room>
  </GuildMembersView>
)
