import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { GuildMembersView } from '@/social/guild/guildMembersView'
import { Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { ManagedRow } from '@/social/guild/memberRow'
import { RedButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Fill } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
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

export default (
  <GuildMembersView>
    <Room background="hallway" title="Guild.MemberManage">
      <Fill top={150} bottom={20}>
        <List bind="members" fill item={<Managed />} spacing={2} />
      </Fill>
    </Room>
  </GuildMembersView>
)
