/*
 * Lays out a guild's main page: a header with flag, level, experience and notice, the member list,
 * and a bar of actions. The view fills the bound fields and can show or hide each action by its
 * own node, as well as the settings button. Red dots on the applicants button come from the shared
 * red dot path, not from this layout.
 */
import { GuildInfoView } from '@/social/guild/guildInfoView'
import { Flag, Room } from '@/social/guild/layout'
import { Member } from '@/social/guild/memberLayout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { BlueButton, Buttons, PieceButton, RedButton, YellowButton } from '@/ui/kit/buttons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture } from '@/ui/kit/pictures'
import { GOLD, INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'

/**
 * One size for the whole action bar, which is 700 wide. Three buttons take 648 of it, while four
 * would need 864, so the bar has room for three at this size.
 */
const BUTTON = { w: 216, h: 88 }

/**
 * The header ends at 150 + 260 = 410 and the list starts at 420; at the foot the bar reaches 14 +
 * 100 = 114 and the list stops at 124. Change a strip's height and the list's margin has to
 * follow. The level label runs from -146 to -56 and the experience bar starts at -57, so neither
 * can grow towards the other.
 */
export default (
  <GuildInfoView>
    <Room background="hallway" title="Guild.Information">
      <Top top={150} h={260}>
        <Part part="Guild:tag" w={680} h={256} />
        <Flag bind="flag" x={-246} y={20} size={160} />
        <Text bind="guildName" align="left" x={-146} y={84} w={370} h={46} size={35} fill={INK} />
        <LangTitle
          bind="level"
          langId="Public.Lv"
          align="left"
          x={-146}
          y={42}
          w={90}
          size={26}
          fill={GOLD}
        />
        <Bar bind="experience" color="yellow" bindText="experienceText" x={128} y={42} w={370} h={32} />
        <Text bind="notice" align="left" x={-146} y={-26} w={460} h={84} size={22} lineHeight={27} />
        <Picture icon="atlas-Icons:feature_friends" x={-280} y={-98} w={40} h={40} />
        <Amount bind="count" align="left" x={-252} y={-98} w={130} h={30} size={24} fill={INK} edge={0} />
        <PieceButton
          bindNode="settings"
          name="settings"
          piece="btn-yellow"
          x={290}
          y={91}
          w={72}
          h={62}
          onClick="openSettings"
        >
          <Picture icon="atlas-Icons:wrench" y={3} w={46} h={46} />
        </PieceButton>
      </Top>
      <Fill top={420} bottom={124}>
        <List bind="members" fill item={<Member />} spacing={2} />
      </Fill>
      <Bottom bottom={14} h={100}>
        <Buttons w={700} h={100}>
          <YellowButton
            bindNode="applicants"
            name="applicants"
            langId="Guild.ApplyList"
            {...BUTTON}
            onClick="openApplicants"
          >
            <Badge path={RedDotConfig.GuildApply()} />
          </YellowButton>
          <BlueButton
            bindNode="manage"
            name="manage"
            langId="Guild.MemberManage"
            {...BUTTON}
            onClick="openManagement"
          />
          <RedButton bindNode="quit" name="quit" langId="Guild.Quit" {...BUTTON} onClick="leave" />
          <RedButton bindNode="disband" name="disband" langId="Guild.Disband" {...BUTTON} onClick="close" />
        </Buttons>
      </Bottom>
    </Room>
  </GuildInfoView>
)
