import type { NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { GuildSkillView, TechCell, TechEffect } from '@/social/guild/guildSkillView'
import { Room } from '@/social/guild/layout'
import { GreenButton, RedButton } from '@/ui/kit/buttons'
import { Price } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOOD, INK } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Switch } from '@/ui/kit/toggles'
import { RedDotConfig } from '@/ui/redDotConfig'

const JOBS = ['pView.Defend', 'pView.Fight', 'pView.Shoot', 'PView.Survive']

interface PlanProps extends NodeProps {
  kind: 'common' | 'advanced'
  count: number
  across: number
  onChoose: string
}

/** The technologies of a kind, drawn on the plan. */
const Plan = ({ kind, count, across, ...props }: PlanProps) => (
  <ToggleGroup bind={kind} w={across * 166} {...props}>
    {Array.from({ length: count }, (_, i) => {
      const row = Math.floor(i / across)
      const inRow = Math.min(across, count - row * across)
      return (
        <Toggle
          name={`${kind}${i}`}
          x={((i % across) - (inRow - 1) / 2) * 166}
          y={94 - row * 188}
          w={156}
          h={176}
          checkMark="@on"
          isChecked={!i}
        >
          <Piece piece="cell-on" name="on" w={166} h={184} active={!i} />
          <TechCell bind={`${kind}Cells`}>
            <Part part="Guild:tech" />
            <Part part={`Guild:${kind}${i}`} y={20} />
            <Amount bind="level" y={-60} w={120} h={32} size={25} fill={INK} edge={0} />
          </TechCell>
        </Toggle>
      )
    })}
  </ToggleGroup>
)

const Effect = () => (
  <TechEffect bind="effects" w={620} h={52}>
    <Piece piece="row" w={620} h={52} />
    <LangText bind="now" langId="Guild.SkillAtt" align="left" x={-290} y={2} w={330} h={34} size={25} />
    <node bindNode="step" x={150}>
      <Piece piece="arrow" x={-60} y={2} w={28} h={32} />
      <LangText bind="next" x={50} y={2} w={150} h={36} size={28} fill={GOOD} />
    </node>
    <LangText bindNode="most" langId="Guild.SkillMaxLv" x={200} y={2} w={190} h={34} size={25} fill={GOOD} />
  </TechEffect>
)

export default (
  <GuildSkillView>
    <Room background="blueprint" title="Guild.technology">
      <Top top={152} h={62}>
        <Tabs
          bind="jobs"
          tabs={JOBS.map((langId, i) => ({ langId, badge: RedDotConfig.GuildJobTech(i + 1) }))}
          w={690}
          onChoose="onJobToggleSelected"
        />
      </Top>
      <Top top={224} h={60}>
        <Icon bind="jobIcon" x={-310} w={58} h={58} />
        <Switch bind="kindSwitch" x={-218} onSwitch="onTeckSwichSelected" />
        <LangTitle bind="kindName" align="left" x={-156} w={240} h={40} size={30} />
        <RedButton
          name="reset"
          langId="GuildSkill.reset"
          x={254}
          w={180}
          h={60}
          onClick="onSkillResetButtonClicked"
        />
      </Top>
      <Fill top={290} bottom={416}>
        <Plan kind="common" count={8} across={4} onChoose="onCommonSkillSelected" />
        <Plan kind="advanced" count={5} across={3} onChoose="onAdvanceSkillSelected" active={false} />
      </Fill>
      <Bottom bottom={10} h={400}>
        <Part part="Guild:tag" w={692} h={400} />
        <LangTitle
          bind="techName"
          langId="Guild.SkillTitleLv"
          y={158}
          w={600}
          h={46}
          size={34}
          fill={INK}
          edge={0}
        />
        <Arrange direction="column" fit={false} centered spacingY={6} y={66} w={620} h={114}>
          <Effect />
          <Effect />
        </Arrange>
        <Arrange bindNode="costArea" fit={false} centered spacingX={12} y={-32} w={620} h={52}>
          <Price w={200} h={52} bind="costs" />
          <Price w={200} h={52} bind="costs" />
        </Arrange>
        <GreenButton
          bind="learnButton"
          name="learn"
          bindText="learnText"
          y={-124}
          w={380}
          h={104}
          size={42}
          onClick="onLvUpBtnClicked"
        />
      </Bottom>
    </Room>
  </GuildSkillView>
)
