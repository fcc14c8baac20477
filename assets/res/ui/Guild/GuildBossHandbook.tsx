/*
 * Lays out a gallery of guild bosses as photo cards pinned to a board, two across. Each card is
 * filled through its own class with a number, a figure, a name and a mark for a beaten boss.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { BossPoster, GuildHandBookView } from '@/social/guild/guildHandBook'
import { Room } from '@/social/guild/layout'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'

/**
 * The mask cuts the figure to 308 by 330, inside the paper's edge. The number, name and check come
 * after the masked node and outside it, so they are neither cut nor covered.
 */
const Poster = () => (
  <BossPoster w={336} h={356}>
    <Part bind="paper" part="Guild:note" w={328} h={350} />
    <node name="photo" w={308} h={330} use={<Mask />}>
      <node y={-86} scale={0.8}>
        <LoadNode bind="figure" />
      </node>
    </node>
    <Title bind="number" align="left" x={-140} y={122} w={80} h={44} size={32} fill={INK} edge={0} />
    <Shape y={-132} w={300} h={42} radius={10} color={0x1f102b} />
    <LangTitle bind="bossName" y={-132} w={284} h={34} size={24} edge={0} />
    <Piece piece="check" bindNode="beaten" x={112} y={112} w={76} h={66} />
  </BossPoster>
)

/**
 * One card is the template for each boss.
 */
export default (
  <GuildHandBookView>
    <Room background="cork" title="Guild.HandBookTitle">
      <Fill top={146} bottom={10} side={18}>
        <List bind="bosses" fill item={<Poster />} across={2} spacing={6} />
      </Fill>
    </Room>
  </GuildHandBookView>
)
