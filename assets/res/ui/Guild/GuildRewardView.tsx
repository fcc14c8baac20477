/*
 * Lays out the boss reward window: the reward for one fight, the player's current rank with its
 * reward, and a list of rewards by rank.
 */
import { GuildBossRewardView, RangeRow } from '@/social/guild/guildBossRewardView'
import { Mark } from '@/social/guild/layout'
import { Goods } from '@/ui/kit/cells'
import { ListPanel } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Row } from '@/ui/kit/rows'
import { INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'

/**
 * Shared by the fixed rows and the list, so the goods look alike throughout.
 */
const GOODS = { w: 330, h: 88, size: 80, horizontal: true }
/**
 * The const assertion keeps align as the literal 'left' instead of a plain string.
 */
const WORDS = { align: 'left', x: -282, w: 220, h: 32, size: 24, fill: INK } as const

/**
 * A row is 588 wide, inside the 612 of its panel.
 */
const Range = () => (
  <Row of={RangeRow} w={588} h={104}>
    <Mark bind="place" x={-226} size={84} />
    <Goods bind="goods" x={70} {...GOODS} />
  </Row>
)

/**
 * The ranked and unranked nodes lie on the same panel, so just one may show. The ranked caption
 * narrows to 130, ending at -152, because the mark starts at -144; its w must follow the spread to
 * win.
 */
export default (
  <GuildBossRewardView>
    <Window title="Guild.KilledReward" y={-40} h={1080} host="jet" onClose="Back">
      <Panel y={422} w={612} h={110} />
      <Text langId="Guild.OnceReward" y={422} {...WORDS} />
      <Goods bind="once" x={120} y={422} {...GOODS} />
      <Panel y={300} w={612} h={110} />
      <node bindNode="ranked" y={300}>
        <Text langId="Guild.CurRank" {...WORDS} w={130} />
        <Mark bind="myPlace" x={-106} size={76} />
        <Goods bind="mine" x={120} {...GOODS} />
      </node>
      <node bindNode="unranked" y={300}>
        <Text langId="Guild.CurRank" {...WORDS} />
        <Text langId="public.NotInRank" x={120} w={300} h={36} size={27} />
      </node>
      <Text langId="Guild.RankReward" y={214} w={500} h={38} size={27} fill={INK} />
      <ListPanel bind="ranges" y={-164} w={612} h={706} item={<Range />} spacing={6} />
    </Window>
  </GuildBossRewardView>
)
