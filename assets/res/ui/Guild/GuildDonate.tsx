/*
 * Lays out the donation screen: a pig above two cards, one paid with gold and one with an advert.
 * Both cards come from one template, and what differs between them is passed in as children. A
 * fully clear shade behind it all closes the screen when tapped, and input blockers laid over it
 * keep taps on the scene from reaching it. The large blocker is anchored by its lower edge at
 * -450, which is also where the cards end: -50 - 200 - 200.
 */
import type { Children } from '@/engine/jsx-runtime'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Donation, GuildDonateView } from '@/social/guild/guildDonateView'
import { Room } from '@/social/guild/layout'
import { RewardedButton } from '@/ui/ad/rewardedButtonLayout'
import { GreenButton } from '@/ui/kit/buttons'
import { Amount, LangText } from '@/ui/kit/labels'
import { Shade } from '@/ui/kit/panels'
import { Part, Picture } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { CloseTips } from '@/ui/kit/tips'
import { Entrance } from '@/ui/widgets/entrance'

/**
 * Each card repeats these lines, with bind naming the amount inside that card's Donation. They are
 * 60 apart; a third at -70 would run into the count line that the gold card has at -58.
 */
const REWARDS = [
  { bind: 'coins', icon: 'guild_coin', langId: 'Guild.Contribute', y: 50 },
  { bind: 'medals', icon: 'medal', langId: 'Guild.Medal', y: -10 },
]

/**
 * The height is fixed in the template so that the cards stay level.
 */
interface KindProps {
  bind: string
  /**
   * The cards are 312 wide and stand at -166 and 166, which leaves 20 between them.
   */
  x: number
  langId: string
  /**
   * Placed beside the Donation node, not inside it, yet measured from the same centre.
   */
  children?: Children
}

/** One way to feed the pig. */
const Kind = ({ bind, x, langId, children }: KindProps) => (
  <node x={x} y={-200}>
    <Donation bind={bind}>
      <Part bind="paper" part="Guild:tag" w={312} h={400} use={<BlockInput />} />
      <Title langId={langId} y={160} w={270} h={40} size={28} fill={INK} edge={0} />
      <LangText bind="experience" langId="Guild.AddExp" y={114} w={270} h={34} size={24} />
      {REWARDS.map(({ bind, icon, langId, y }) => (
        <node y={y}>
          <Picture icon={`atlas-Icons:${icon}`} x={-112} w={50} h={50} />
          <LangText langId={langId} align="left" x={-80} w={130} h={32} size={21} />
          <Amount bind={bind} align="right" x={132} w={80} h={34} size={27} fill={INK} edge={0} />
        </node>
      ))}
    </Donation>
    {children}
  </node>
)

/** Pig, wall and lamps are there to be looked at: only the bare floor below them closes the room. */
export default (
  <GuildDonateView>
    <Room background="hallway" title="Guild.Donate">
      <Shade strength={0} onClick="Back" />
      <node y={-450} ay={0} w={720} h={1400} use={<BlockInput />} />
    </Room>
    <node y={-50} use={<Entrance />}>
      <Part part="Guild:donate" y={190} w={336} h={400} />
      <Kind bind="gold" x={-166} langId="Guild.LuxuryDonate">
        <LangText bind="goldCount" langId="Guild.LuxuryTime" y={-58} w={260} h={30} size={21} />
        <GreenButton
          name="donateGold"
          bind="goldButton"
          y={-128}
          w={272}
          h={92}
          onClick="onGoldDonateClicked"
        >
          <Picture icon="atlas-Icons:gold" x={-40} y={4} w={54} h={54} />
          <Amount bind="price" align="left" x={-6} y={4} w={100} h={42} size={34} />
        </GreenButton>
      </Kind>
      <Kind bind="clip" x={166} langId="Guild.clip">
        <RewardedButton bind="adButton" ad_cid={6} countId="GuildDonate.adlimit" y={-128} w={272} h={92} />
      </Kind>
    </node>
    <CloseTips y={-510} />
  </GuildDonateView>
)
