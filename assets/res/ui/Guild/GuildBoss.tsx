/*
 * Lays out the guild boss fight as a ring on top, a damage ranking on a sheet below it and the
 * challenge button at the foot. The boss, its health and the fighters' rows are filled in through
 * bind names, while the crowd at the ringside is fixed here. The two side buttons use their name
 * twice, as the node's name and as the picture part, so renaming one also needs a picture of that
 * name. One height constant sets both the end of the ring and the start of the sheet.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { FighterRow, GuildBossView } from '@/social/guild/guildBossView'
import { Mark, Tag } from '@/social/guild/layout'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { GreenButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { GOLD, INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'

/**
 * A row of the ranking, read from left to right as place, head, name and damage. The name runs
 * from -178 to 132 and the right-aligned damage from 160 to 300, so 28 units keep long names and
 * large numbers apart.
 */
const Fighter = () => (
  <Row of={FighterRow} w={644} h={66}>
    <Mark bind="place" x={-284} size={54} />
    <Icon bind="head" x={-222} w={58} h={58} />
    <Text bind="fighter" align="left" x={-178} w={310} h={34} size={25} />
    <Amount bind="damage" align="right" x={300} w={140} h={36} size={26} fill={INK} edge={0} />
  </Row>
)

/** Something at the ringside that opens another screen. */
const Side = ({
  name,
  langId,
  onClick,
  ...props
}: NodeProps & { name: string; langId: string; onClick: HandlerName }) => (
  <Button name={name} w={124} h={130} onClick={onClick} {...props}>
    <Part part={`Guild:${name}`} y={12} w={112} h={112} />
    <Tag langId={langId} y={-56} w={128} />
  </Button>
)

/** At the ringside, in front of the ropes. */
const CROWD = [
  { who: 'jet', x: -250, y: -420, ahead: 0.5 },
  { who: 'momo', x: -140, y: -432, ahead: 0.15 },
  { who: 'hank', x: 150, y: -432, ahead: 0.7 },
  { who: 'mabel', x: 256, y: -420, ahead: 0.35 },
]

/** Height of the ring and all that stands round it. */
const RING = 776

/**
 * Order is depth here: the boss comes before the ropes and the crowd after them. Figures left of
 * the centre keep scaleX 1.25 and those on the right get -1.25, which mirrors them; x and y stay
 * on the outer node and the rest goes to the figure. The sheet ends 138 from the bottom, 12 above
 * the button strip, which reaches 14 + 112 = 126. On the button, the free title and the cost node
 * share y -26 and both start active, so the view must leave just one showing.
 */
export default (
  <GuildBossView>
    <Page background="Guild/yard" stands="top" title="Guild.Boss">
      <Top h={RING}>
        <Piece piece="shadow" y={-236} w={300} h={50} />
        <node x={-14} y={-240} scale={1.6}>
          <LoadNode bind="boss" />
        </node>
        <Part part="Guild:scoreboard" y={222} />
        <LangTitle bind="bossName" y={226} w={460} h={36} size={28} />
        <Bar bind="health" color="red" bindText="healthText" y={188} w={456} h={34} />
        <Part part="Guild:ropes" y={-222} />
        <Side name="prizes" langId="GuildBoss.reward" x={-286} y={40} onClick="onBossRewardClicked" />
        <Side name="handbook" langId="GuildBoss.Level" x={286} y={40} onClick="onBossHandBookClicked" />
        <Part part="Guild:dog" x={4} y={-334} w={116} h={143} />
        {CROWD.map(({ x, y, ...somebody }) => (
          <LoadNode
            x={x}
            y={y}
            scale={1.25}
            scaleX={x < 0 ? 1.25 : -1.25}
            use={<Dweller action="win" {...somebody} />}
          />
        ))}
      </Top>
      <Sheet top={RING} bottom={138}>
        <Fill top={16} bottom={74} side={18}>
          <List bind="ranking" item={<Fighter />} spacing={4} padding={0} fill />
          <LangText bindNode="nobody" langId="Guild.BossNoDmg" w={560} size={26} active={false} />
        </Fill>
        <Bottom bottom={14} h={58} w={652}>
          <Piece piece="row-on" w={652} h={58} />
          <LangTitle
            bind="myPlace"
            align="left"
            x={-304}
            y={1}
            w={240}
            h={36}
            size={28}
            fill={INK}
            edge={0}
          />
          <Amount bind="myDamage" align="right" x={304} y={1} w={160} h={36} size={28} fill={INK} edge={0} />
        </Bottom>
      </Sheet>
      <Bottom bottom={14} h={112}>
        <GreenButton name="fight" bind="fightButton" x={-60} w={420} h={110} onClick="onChanllengeBtnClicked">
          <Title langId="Arena.challenge" y={20} w={340} h={54} size={46} />
          <Title langId="GuildBoss.Free" bindNode="free" y={-26} w={200} h={34} size={26} fill={GOLD} />
          <node bindNode="cost" y={-26}>
            <Picture icon="atlas-Icons:gold" x={-24} w={40} h={40} />
            <Amount bind="price" x={20} w={60} h={34} size={28} />
          </node>
          <Badge path={RedDotConfig.GuildBossFreeChallenge()} />
        </GreenButton>
        <Part part="Guild:tag" x={244} w={158} h={64}>
          <Part part="Guild:glove" x={-42} y={3} w={64} h={64} />
          <Amount bind="times" x={30} y={1} w={76} h={36} size={29} fill={INK} edge={0} />
        </Part>
      </Bottom>
    </Page>
  </GuildBossView>
)
