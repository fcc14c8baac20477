/*
 * Puts two lists side by side: server groups on the left, the servers of one group on the right.
 * The names in bind and onSelect are members of ServerListView and its row classes, so a rename
 * must be made on both sides. With roles the right list gets higher rows that carry a role, which
 * suits a view whose row is HomeRow.
 */
import { Icon } from '@/ui/kit/icons'
import { AmountText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { HomeRow, ServerGroupRow, ServerRow } from './serverListView'

const Group = () => (
  <Row of={ServerGroupRow} w={130} h={74}>
    <Text name="title" bind="tag" w={114} h={44} size={21} />
  </Row>
)

const Role = () => (
  <node name="HeadIconItem" bind="role" x={21}>
    <Piece piece="inner" w={76} h={76} />
    <Icon name="icon" bind="roleHead" w={68} h={68} />
    <Text name="Name" bind="roleName" align="left" x={46} y={15} w={142} h={28} size={20} />
    <AmountText name="CP" bind="roleForce" align="left" x={46} y={-15} w={142} h={26} size={18} />
  </node>
)

/**
 * The title gives way to the role: from x -167 a width of 150 ends at -17, just where the 76 wide
 * plate around x 21 begins.
 */
const Server = ({ roles }: { roles: boolean }) => (
  <Row of={roles ? HomeRow : ServerRow} w={454} h={roles ? 112 : 74}>
    <Icon name="state_icon" bind="stateIcon" x={-197} w={36} h={36} />
    <Title
      name="title"
      bind="serverName"
      align="left"
      x={-167}
      w={roles ? 150 : 378}
      h={40}
      size={25}
      fill={INK}
      edge={0}
    />
    {roles ? <Role /> : null}
  </Row>
)

/** The groups and the servers of the chosen one, for a window of 680 × 480. */
export const ServerLists = ({ roles = false }: { roles?: boolean }) => (
  <node name="servers" y={-16}>
    <ListPanel
      x={-241}
      w={150}
      h={380}
      bind="severGroupList"
      item={<Group />}
      onSelect="onServerGroupSelected"
      repeat
    />
    <ListPanel
      x={79}
      w={474}
      h={380}
      bind="serverList"
      item={<Server roles={roles} />}
      onSelect="onServerListSelected"
      repeat
    />
  </node>
)
