import { GuildLogView, LogDay } from '@/social/guild/guildLogView'
import { Room } from '@/social/guild/layout'
import { List } from '@/ui/kit/lists'
import { Fill } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'

const Paper = () => (
  <LogDay w={640} h={200}>
    <Part bind="paper" part="Guild:note" w={640} h={200} />
    <Text bind="day" align="left" x={-270} w={540} h={36} size={29} fill={INK} />
    <Text bind="lines" align="left" ay={1} x={-270} w={540} size={23} lineHeight={36} />
  </LogDay>
)

export default (
  <GuildLogView>
    <Room background="cork" title="Guild.Log">
      <Fill top={146} bottom={10}>
        <List bind="days" fill item={<Paper />} spacing={10} />
      </Fill>
    </Room>
  </GuildLogView>
)
