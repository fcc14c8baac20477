/*
 * Lays out the guild's hall as a room whose furniture works as buttons, each naming the handler it
 * calls on the surrounding GuildHallView. That view also fills the bound parts, such as the boss,
 * the flag, the guild's name and the member count. Most of the furniture comes from Thing, while
 * the gate, the name board, the table and the bell have layouts of their own. Red dots hang on
 * paths from RedDotConfig, apart from the view's bindings.
 */
import { Feature } from '@/config/feature'
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Button } from '@/engine/widgets/button'
import { GuildHallView } from '@/social/guild/guildHallView'
import { Flag, Tag } from '@/social/guild/layout'
import { Dweller } from '@/ui/figures/dweller'
import { Guest } from '@/ui/figures/guestLayout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Gate } from '@/ui/kit/gates'
import { HelpButton } from '@/ui/kit/help'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Bottom, Page, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOLD, INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * What Thing takes beyond the usual node props. Its name serves twice, as the button's name and as
 * the picture `Guild:${name}`, so renaming a thing changes its picture. The button is TAG taller
 * than the picture, and its anchor makes up for that: with h 127 it is 88.5 / 152, about 0.58, so
 * x and y still mean the picture's centre.
 */
interface ThingProps extends NodeProps {
  langId: string
  /**
   * Left out, it reaches Tag as undefined, and the width is up to Tag.
   */
  tagWidth?: number
  /**
   * Path of the red dot, set 12 in from the upper right corner; without a path no Badge is built.
   */
  badge?: string
  onClick: HandlerName
}

/** So far its tag hangs out below a thing, and takes taps too. */
const TAG = 25

/** A piece of furniture that opens a feature; its picture goes by its name. */
const Thing = ({ name, langId, tagWidth, badge, w = 146, h = 127, ...props }: ThingProps) => (
  <Button name={name} w={w} h={h + TAG} ay={(h / 2 + TAG) / (h + TAG)} {...props}>
    <Part part={`Guild:${name}`} w={w} h={h} />
    <Tag langId={langId} w={tagWidth} y={-h / 2 - 4} />
    {badge ? <Badge path={badge} x={w / 2 - 12} y={h / 2 - 12} /> : null}
  </Button>
)

/**
 * The boss comes before the button, so the gate's picture and the barricade are drawn over it, and
 * the mask cuts off whatever sticks out of the 322 by 340 opening. Put after the button, the boss
 * would stand in front of its own gate.
 */
const BossGate = () => (
  <node name="gate" x={2} y={155}>
    <node name="opening" y={-35} w={322} h={340} use={<Mask />}>
      <node x={-16} y={-143} scale={1.3}>
        <LoadNode bind="boss" />
      </node>
    </node>
    <Button name="bossEntry" w={404} h={470} onClick="openBoss" pressScale={0.98}>
      <Part part="Guild:gate" />
      <Part part="Guild:barricade" bindNode="barricade" y={-154} />
      <node bindNode="bossPlate">
        <LangTitle bind="bossName" y={197} w={360} h={32} size={23} />
        <Bar bind="health" color="red" bindText="healthText" y={163} w={340} h={30} />
      </node>
      <Badge path={RedDotConfig.GuildBoss()} x={190} y={222} />
    </Button>
  </node>
)

/**
 * The whole board is one button: the tag only labels it and has no handler of its own.
 */
const NameBoard = () => (
  <Button name="nameBar" y={470} w={470} h={156} onClick="openInfo" pressScale={0.98}>
    <Part part="Guild:name-board" />
    <Flag bind="flag" x={-176} y={-14} angle={3} />
    <Title bind="guildName" x={50} y={7} w={316} h={46} size={35} />
    <LangTitle bind="level" langId="Public.Lv" x={-48} y={-42} w={110} h={34} size={27} fill={GOLD} />
    <Tag langId="Guild.Information" x={104} y={-46} w={150} />
    <Badge path={RedDotConfig.GuildInfo()} x={222} y={30} />
  </Button>
)

/**
 * A fixed cast, whatever the number of members; the real count is the Amount on the tag. A turn of
 * -1 makes scaleX -1.1 and so mirrors the figure, while a missing turn counts as 1. Members takes
 * x, y and turn for the outer node and hands the rest to Dweller.
 */
const SITTING = [
  { who: 'mabel', x: -156, y: -4, ahead: 0 },
  { who: 'jet', x: -54, y: 4, ahead: 0.4, action: 'win' },
  { who: 'momo', x: 56, y: 4, ahead: 0.5, turn: -1 },
  { who: 'brick', x: 158, y: -4, ahead: 0.9, turn: -1 },
]

/** They stand behind the table, which hides their legs: so they seem to sit. */
const Members = () => (
  <Button name="membersEntry" y={-236} w={460} h={180} onClick="openMembers" pressScale={0.98}>
    {SITTING.map(({ x, y, turn = 1, ...somebody }) => (
      <LoadNode x={x} y={y} scale={1.1} scaleX={1.1 * turn} use={<Dweller {...somebody} />} />
    ))}
    <Part part="Guild:table" y={-24} />
    <Tag langId="Guild.MemberManage" y={-76} w={216} textX={-36}>
      <Amount bind="members" x={60} y={1} w={80} h={28} size={21} fill={INK} edge={0} />
    </Tag>
  </Button>
)

/**
 * The bell's picture hangs 82 below its node, so turning the node swings the bell from a point
 * above it instead of spinning it about its middle. At rest the picture's centre is at 126 - 82 =
 * 44, the height at which the page puts the shine.
 */
const Bell = () => (
  <Bottom h={330}>
    <Part part="Guild:bell-frame" y={40} w={340} h={224} />
    <node bindNode="bell" y={126}>
      <Part part="Guild:bell" y={-82} />
    </node>
    <Piece piece="shadow" x={-230} y={-66} w={130} h={30} />
    <Part part="Guild:dog" x={-230} y={8} />
    <Guest who="hank" action="win" x={228} y={-64} size={1.4} left />
    <GreenButton
      name="sign"
      bind="signButton"
      langId="GuildView.signin"
      y={-112}
      w={330}
      h={94}
      size={36}
      onClick="signIn"
    >
      <Badge path={RedDotConfig.GuildSign()} />
    </GreenButton>
  </Bottom>
)

/**
 * The order is the depth: the shine lies behind the room and the bell in front, which is why the
 * two need separate Bottom strips of the same height, 330. The shop's gate is 200 + 2 * TAG = 250
 * high, though the button within takes only 225. The spare 25 at the top keeps the gate's centre
 * on the picture's centre.
 */
export default (
  <GuildHallView>
    <Page background="Guild/hall" stands="middle">
      <Bottom h={330}>
        <node bindNode="shine" y={44}>
          <Piece piece="rays-white" w={440} h={440} opacity={150} use={<RotateAnim duration={24} />} />
        </node>
      </Bottom>
      <node name="room">
        <BossGate />
        <Thing name="log" langId="Guild.Log" x={-277} y={270} onClick="openLog" />
        <Thing
          name="technology"
          langId="Guild.technology"
          tagWidth={144}
          badge={RedDotConfig.GuildTech()}
          x={277}
          y={270}
          onClick="openTechnology"
        />
        <Gate
          feature={Feature.GUILD_SHOP}
          locked="grey"
          hint="SystemOpen.guildshop"
          x={-264}
          y={34}
          w={184}
          h={200 + 2 * TAG}
        >
          <Thing name="shop" langId="Guild.Shop" w={184} h={200} onClick="openShop" />
        </Gate>
        <Thing
          name="donate"
          langId="Guild.Donate"
          badge={RedDotConfig.GuildDonate()}
          x={266}
          y={34}
          w={168}
          h={200}
          onClick="openDonate"
        />
        <NameBoard />
        <Members />
      </node>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <ItemCount goodID={goods.guildCoin} x={-20} w={170} />
        <ItemCount goodID={goods.medal} x={170} w={170} />
        <HelpButton langId="Help.GuildView" x={314} />
      </Top>
      <Bell />
    </Page>
  </GuildHallView>
)
