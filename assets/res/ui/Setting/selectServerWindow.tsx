import { Icon } from '@/ui/kit/icons'
import { Amount } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { SelectServerWindow, ServerGroupRow, ServerRow } from '@/ui/login/selectServerWindow'

const Group = () => (
  <Row of={ServerGroupRow} w={168} h={74}>
    <Text name="title" bind="tag" w={144} h={44} size={21} />
  </Row>
)

const Server = () => (
  <Row of={ServerRow} w={416} h={112}>
    <Icon name="state_icon" bind="stateIcon" x={-178} w={36} h={36} />
    <Title
      name="title"
      bind="serverName"
      align="left"
      x={-148}
      w={150}
      h={40}
      size={25}
      fill={INK}
      edge={0}
    />
    <node name="HeadIconItem" bind="role" x={50}>
      <Piece piece="inner" w={76} h={76} />
      <Icon name="icon" bind="roleHead" w={68} h={68} />
      <Text name="Name" bind="roleName" align="left" x={46} y={15} w={104} h={28} size={20} />
      <Amount name="CP" bind="roleForce" align="left" x={46} y={-15} w={104} h={26} size={18} />
    </node>
  </Row>
)

export default (
  <SelectServerWindow>
    <Window title="SelectServer.title" onClose="Back" w={680} h={480}>
      <ListPanel
        x={-222}
        y={-16}
        w={188}
        h={380}
        bind="severGroupList"
        item={<Group />}
        onSelect="onServerGroupSelected"
        repeat
      />
      <ListPanel
        x={98}
        y={-16}
        w={436}
        h={380}
        bind="serverList"
        item={<Server />}
        onSelect="onServerListSelected"
        repeat
      />
    </Window>
  </SelectServerWindow>
)
