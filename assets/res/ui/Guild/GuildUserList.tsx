/*
 * Shows the guild's members in a scrolling list above a table with five seats. Managed is the
 * template for one row: its toggles report a new post through choosePost and its red button calls
 * kickOut. Seats, table and rows are reached by their bind names, so those strings must agree with
 * the view and row classes.
 */
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Company } from '@/social/guild/company'
import { GuildMembersView } from '@/social/guild/guildMembersView'
import { AboveForeground, Foreground, Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { ManagedRow } from '@/social/guild/memberRow'
import { Guest } from '@/ui/figures/guestLayout'
import { RedButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Part, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'

/** The leader's own post is given away, so that is no choice like the others. */
const POSTS = [
  { langId: 'Guild.President', color: 'blue', x: -75, y: -51 },
  { langId: 'Guild.VicePresident', color: 'steel', x: -75, y: 0 },
  { langId: 'Guild.成员', color: 'steel', x: 75, y: 0 },
]
/**
 * Shared by the posts and the kick button; centres 150 apart leave a gap of 8.
 */
const W = 142

/**
 * The first post hangs below the group's own box, at x 173 - 75 = 98 and y 25 - 51 = -26. The kick
 * button at (248, -26) fills the fourth place of that two by two grid, so it has to move whenever
 * the group does.
 */
const Managed = () => (
  <Member of={ManagedRow} h={116}>
    <ToggleGroup bind="posts" x={173} y={25} w={2 * W} h={46} onChoose="choosePost">
      {POSTS.map(({ langId, color, ...place }, i) => (
        <Toggle name={`post${i + 1}`} {...place} w={W} h={46} checkMark="@on" background="@off">
          <Piece piece={`btn-${color}`} name="off" w={W} h={46} />
          <Piece piece="btn-yellow" name="on" w={W} h={46} active={false} />
          <Title langId={langId} y={3} w={W - 16} h={30} size={20} />
        </Toggle>
      ))}
    </ToggleGroup>
    <RedButton
      bindNode="kick"
      name="kick"
      langId="Guild.kick"
      x={248}
      y={-26}
      w={W}
      h={46}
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

/**
 * Later children cover earlier ones: the outer seats come first, the middle one last, and the
 * table goes over them all.
 */
const Table = () => (
  <Foreground h={330}>
    <Company bind="table">
      {SEATS.map(seat => (
        <Guest bind="places" who="" y={-66} size={1.48} {...seat} />
      ))}
    </Company>
    <Part part="Guild:table" y={-70} w={684} h={212} />
  </Foreground>
)

export default (
  <GuildMembersView>
    <Room background="kitchen" stands="bottom" title="Guild.MemberManage">
      <Table />
      <AboveForeground foreground={320}>
        <List bind="members" fill item={<Managed />} spacing={2} />
      </AboveForeground>
    </Room>
  </GuildMembersView>
)
