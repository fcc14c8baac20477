/*
 * Lays out the guild's log as one long sheet of diary paper with a writing dog in front. Every
 * list item carries three nodes, for an entry, a day heading and the sheet's end, and the row
 * class chooses among them through their bound nodes.
 */
import { DiaryLine, GuildLogView, LEAF } from '@/social/guild/guildLogView'
import { AboveForeground, Foreground, Room } from '@/social/guild/layout'
import { Icon } from '@/ui/kit/icons'
import { List } from '@/ui/kit/lists'
import { Part } from '@/ui/kit/pictures'
import { Text, Title } from '@/ui/kit/text'
import { FloatAnim } from '@/ui/widgets/loops'

/**
 * The paper is one unit taller than the row, so that neighbours overlap and no seam shows between
 * them.
 */
const Line = () => (
  <DiaryLine w={672} h={LEAF.line}>
    <node bindNode="line">
      <Part part="GuildDiary:middle" w={672} h={LEAF.line + 1} />
      <Part part="GuildDiary:frame" x={-284} />
      <Icon bind="face" x={-284} w={50} h={50} />
      <Part bind="sticker" part="GuildDiary:join" x={-256} y={-18} w={38} h={38} />
      <Text bind="words" align="left" x={-226} w={530} h={60} size={23} lineHeight={27} />
    </node>
    <node bindNode="top">
      <Part part="GuildDiary:top" />
      <Title bind="day" y={-6} w={300} h={42} size={31} />
    </node>
    <node bindNode="end">
      <Part part="GuildDiary:end" y={6} />
    </node>
  </DiaryLine>
)

/** The one who was here first keeps the diary. */
const Writer = () => (
  <Foreground h={236}>
    <node y={110} scale={1.28}>
      <Part part="Guild:dog" />
      <Part part="GuildDiary:glasses" x={-1} y={42} w={64} h={31} />
    </node>
    <Part part="GuildDiary:desk" />
    <node x={-66} y={56} use={<FloatAnim duration={0.13} height={9} />}>
      <Part part="GuildDiary:paw" />
    </node>
    <node x={66} y={64} use={<FloatAnim duration={0.17} height={-9} />}>
      <Part part="GuildDiary:paw" />
    </node>
  </Foreground>
)

/**
 * Spacing must stay 0 for the paper to look unbroken. The writer comes last, to be drawn over the
 * list. Its paws move by opposite heights at different speeds, so they do not beat together.
 */
export default (
  <GuildLogView>
    <Room background="case" stands="bottom" title="Guild.Log">
      <AboveForeground foreground={338}>
        <List bind="lines" fill item={<Line />} spacing={0} entrance={false} />
      </AboveForeground>
      <Writer />
    </Room>
  </GuildLogView>
)
