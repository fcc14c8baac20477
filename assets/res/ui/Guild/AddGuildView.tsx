/*
 * Lays out the screen where a player without a guild either joins one or founds one. Two
 * full-screen pages lie in the same room: a list of guilds with a search strip, and a charter form
 * with a priced button. The founding page starts inactive, so the joining page is what shows
 * first, in step with the first tab. The layout holds no logic: bind names and handler names tie
 * it to the classes that wrap each page and row.
 */
import { CharterTable } from '@/social/guild/charterLayout'
import { GuildCreate } from '@/social/guild/guildCreate'
import { GuildRecommand, GuildRow } from '@/social/guild/guildRecommand'
import { GuildJoinView } from '@/social/guild/joinView'
import { Flag, Room } from '@/social/guild/layout'
import { Guest } from '@/ui/figures/guestLayout'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { Input } from '@/ui/kit/inputs'
import { Amount } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text, Title } from '@/ui/kit/text'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * The row is 132 high and its paper 124, which leaves a thin gap between neighbours. The ask
 * button and the asked tag both sit at x 222, so only one may be active at a time. The name starts
 * at -196 and is 310 wide, ending at 114, just short of the button's left edge at 127.
 */
const Guild = () => (
  <GuildRow w={672} h={132}>
    <Part part="Guild:tag" w={672} h={124} />
    <Flag bind="flag" x={-264} y={2} size={104} />
    <Text bind="guildName" align="left" x={-196} y={22} w={310} h={42} size={30} fill={INK} />
    <Picture icon="atlas-Icons:feature_friends" x={-176} y={-24} w={44} h={44} />
    <Amount bind="members" align="left" x={-146} y={-24} w={160} h={32} size={25} fill={INK} edge={0} />
    <GreenButton bindNode="ask" name="ask" langId="Guild.Apply" x={222} w={190} h={78} onClick="apply" />
    <Piece bindNode="asked" name="asked" piece="tag" x={222} w={180} h={54}>
      <Text langId="Guild.Applied" w={150} h={34} size={24} fill="#ffffff" />
    </Piece>
  </GuildRow>
)

/**
 * The list stops 250 from the bottom, 10 above the 240-high search strip. The notice for an empty
 * result starts inactive and has to be switched on through its node.
 */
const Recommand = () => (
  <GuildRecommand bind="recommand" use={<FullScreen />}>
    <Fill top={250} bottom={250}>
      <List bind="guilds" fill stretch={1.2} item={<Guild />} spacing={2} />
      <Part bindNode="nothing" part="Guild:tag" w={430} h={90} active={false}>
        <Text langId="Guild.nothingFound" w={390} h={44} size={27} fill={INK} />
      </Part>
    </Fill>
    <Bottom h={240}>
      <Input bind="searchBox" placeholder="Guild.search" x={-84} y={54} w={460} h={72} />
      <BlueButton name="search" langId="Guild.Find" x={246} y={54} w={180} h={76} onClick="search" />
      <YellowButton name="refresh" langId="Guild.Refresh" y={-48} w={300} h={92} onClick="refresh" />
    </Bottom>
  </GuildRecommand>
)

/**
 * Its inactive start must stay paired with the tab order below.
 */
const Create = () => (
  <GuildCreate bindNode="create" active={false} use={<FullScreen />}>
    <Fill top={236} bottom={290}>
      <CharterTable bind="charter" />
    </Fill>
    <Bottom h={280}>
      <Guest who="hank" x={-262} y={-96} size={1.5} />
      <Part part="Guild:dog" x={262} y={-36} />
      <GreenButton name="found" y={-40} w={350} h={118} onClick="found">
        <Title langId="Guild.Create" y={24} w={310} h={50} size={38} />
        <Picture icon="atlas-Icons:gold" x={-50} y={-22} w={44} h={44} />
        <Amount bind="price" align="left" x={-22} y={-22} w={120} h={34} size={27} />
      </GreenButton>
    </Bottom>
  </GuildCreate>
)

/**
 * The tabs come after both pages so that they are drawn over them. Their strip ends at 160 + 62 =
 * 222 from the top, above the 236 and 250 where the pages begin.
 */
export default (
  <GuildJoinView>
    <Room background="hallway" bindTitle="heading">
      <Recommand />
      <Create />
      <Top top={160} h={62}>
        <Tabs
          bind="tabs"
          tabs={[
            { name: 'joining', langId: 'Guild.Recommand' },
            { name: 'founding', langId: 'Guild.Create' },
          ]}
          w={520}
          onChoose="choose"
        />
      </Top>
    </Room>
  </GuildJoinView>
)
