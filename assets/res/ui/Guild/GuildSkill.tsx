/*
 * Lays out the guild technology screen as a turning wheel with technologies on a ring round it.
 * Tabs choose a job and a switch chooses between the basic and the advanced ring; both rings are
 * built here, and the advanced one starts inactive. Choosing a toggle on a ring calls that ring's
 * handler in the view, which fills the panel below with name, effects and costs. The runner is
 * placed between the wheel and its rim, and those two turn with the same speed and angle so that
 * they look like one thing.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { GuildSkillView, TechCell, TechEffect } from '@/social/guild/guildSkillView'
import { Room } from '@/social/guild/layout'
import { Dweller } from '@/ui/figures/dweller'
import { Guest } from '@/ui/figures/guestLayout'
import { GreenButton, RedButton } from '@/ui/kit/buttons'
import { Price } from '@/ui/kit/growth'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOOD, INK } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Switch } from '@/ui/kit/toggles'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Grow } from '@/ui/widgets/grow'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * The order matters: each tab's red dot uses its index plus one, so these get job numbers 1 to 4.
 * Inserting a job in the middle shifts the numbers after it.
 */
const JOBS = ['pView.Defend', 'pView.Fight', 'pView.Shoot', 'PView.Survive']

/** From the hub of the wheel to the technologies round it. */
const REACH = 262

/**
 * Sine gives x and cosine gives y, so that 0 degrees is the top and angles grow clockwise: 0 gives
 * (0, 262) and 90 gives (262, 0).
 */
const onRing = (degrees: number) => ({
  x: REACH * Math.sin((degrees * Math.PI) / 180),
  y: REACH * Math.cos((degrees * Math.PI) / 180),
})

interface LampsProps extends NodeProps {
  /**
   * Absolute degrees on the ring, not offsets from a technology. Each lamp is also turned by minus
   * its degrees, to follow the curve. An empty list draws nothing.
   */
  at: number[]
  /**
   * Picks the lit picture; without it the lamps are dark.
   */
  on?: boolean
}

/** Lamps on the ring, at so many degrees from its top. */
const Lamps = ({ at, on = false, ...props }: LampsProps) => (
  <node {...props}>
    {at.map(degrees => (
      <Part part={`GuildGym:lamps-${on ? 'on' : 'off'}`} {...onRing(degrees)} angle={-degrees} />
    ))}
  </node>
)

interface RoundProps extends NodeProps {
  /**
   * Goes into the group's bind, the toggle names, the cells' bind and the picture names, so a new
   * kind needs all of these to match.
   */
  kind: 'common' | 'advanced'
  /**
   * Sets the step between neighbours, 45 degrees for 8 and 72 for 5. Each index also needs a
   * picture of its own, from common0 to common7 for the basic ring.
   */
  count: number
  /**
   * Scale of each technology. The ring's radius does not change with it.
   */
  size: number
  /** Where the lamps on the way to a technology hang, counted from it. */
  way: number[]
  /**
   * Handed on to the toggle group with the remaining props.
   */
  onChoose: string
}

/** The technologies of a kind round the wheel, clockwise from the top. */
const Round = ({ kind, count, size, way, ...props }: RoundProps) => (
  <ToggleGroup bind={kind} {...props}>
    {Array.from({ length: count }, (_, i) => {
      // With 8 technologies the third, i = 2, stands at 2 * 360 / 8 = 90 degrees, at the right of
      // the wheel.
      const turn = (i * 360) / count
      // The lamps are children of the toggle but are placed from the hub, so its shift and scale
      // must be undone. At size 1.15, an offset of -x / 1.15 is scaled back to -x, which lands on
      // the hub, and 1 / 1.15 restores full size. For the second advanced one, turn is 72, so its
      // lamps hang at 26 and 46 degrees.
      const { x, y } = onRing(turn)
      // The first basic one needs no other.
      const lamps = {
        x: -x / size,
        y: -y / size,
        scale: 1 / size,
        at: i || kind === 'advanced' ? way.map(d => turn + d) : [],
      }
      // The first toggle starts checked, and its chosen mark must start active to agree. The lamps
      // are drawn twice in the same place, dark below and lit above, so the cell lights the way by
      // showing one node.
      return (
        <Toggle name={`${kind}${i}`} x={x} y={y} scale={size} w={130} h={130} checkMark="@on" isChecked={!i}>
          <Part part="GuildGym:chosen" name="on" active={!i} />
          <TechCell bind={`${kind}Cells`}>
            <Lamps {...lamps} />
            <Lamps {...lamps} on bindNode="lamps" />
            <node bindNode="socket">
              <Part part="GuildGym:socket" />
              <Part part="GuildGym:lit" bindNode="lit" />
              <Part part={`GuildGym:${kind}${i}`} bindNode="thing" y={8} w={88} h={88} />
              <Part part="GuildGym:count" y={-50} />
            </node>
            <Amount bind="level" y={-49} w={80} h={26} size={20} edge={0} />
          </TechCell>
        </Toggle>
      )
    })}
  </ToggleGroup>
)

/** Somebody of the job runs in it. */
const Wheel = () => (
  <node name="hub">
    <node bindNode="wheel">
      <Part part="GuildGym:wheel" use={<RotateAnim duration={3.4} angle={-360} />} />
    </node>
    <Piece piece="shadow" y={-150} w={160} h={28} />
    <LoadNode y={-156} scale={1.72} use={<Dweller bind="runner" action="run01" />} />
    <node bindNode="rim">
      <Part part="GuildGym:rim" use={<RotateAnim duration={3.4} angle={-360} />} />
    </node>
  </node>
)

/**
 * The step and most nodes take up the same right-hand space, roughly 76 to 236, so an effect shows
 * either its next value or the notice that it is at its highest level.
 */
const Effect = () => (
  <TechEffect bind="effects" w={500} h={46}>
    <Piece piece="row" w={500} h={46} />
    <LangText bind="now" langId="Guild.SkillAtt" align="left" x={-234} y={2} w={270} h={32} size={24} />
    <node bindNode="step" x={140}>
      <Piece piece="arrow" x={-64} y={2} w={28} h={32} />
      <LangText bind="next" x={30} y={2} w={130} h={36} size={28} fill={GOOD} />
    </node>
    <LangText bindNode="most" langId="Guild.SkillMaxLv" x={156} y={2} w={160} h={34} size={24} fill={GOOD} />
  </TechEffect>
)

/**
 * Two effects and two prices share their bind names, so the view gets room for two of each and no
 * more. The panel's picture starts as common0, the same technology that the basic ring has checked
 * at first. The cost column and the learn button take 210 + 22 + 410 = 642 of the 660 in their
 * row. As the row centres what it holds, a hidden cost area can let the button move to the middle.
 * The dog and the guest come before the panel's paper, so it covers their lower parts.
 */
export default (
  <GuildSkillView>
    <Room background="gym" stands="middle" title="Guild.technology" bindTitle="heading">
      <Part part="GuildGym:idea" y={430} use={<Grow above={0.5} from={240} />} />
      <node name="round" y={43}>
        <Wheel />
        <Round kind="common" count={8} size={1} way={[-22.5]} onChoose="onCommonSkillSelected" />
        <Round
          kind="advanced"
          count={5}
          size={1.15}
          way={[-46, -26]}
          onChoose="onAdvanceSkillSelected"
          active={false}
        />
      </node>
      <Top top={204} h={30}>
        <Part part="GuildGym:ledge" />
      </Top>
      <Top top={148} h={62}>
        <Tabs
          bind="jobs"
          tabs={JOBS.map((langId, i) => ({ langId, badge: RedDotConfig.GuildJobTech(i + 1) }))}
          w={690}
          onChoose="onJobToggleSelected"
        />
      </Top>
      <Top top={240} h={60}>
        <Icon bind="jobIcon" x={-318} w={54} h={54} />
        <Switch bind="kindSwitch" x={-236} onSwitch="onTeckSwichSelected" />
        <LangTitle bind="kindName" align="left" x={-180} w={120} h={40} size={26} />
        <HelpButton langId="Help.Attributes" x={158} />
        <RedButton
          name="reset"
          langId="GuildSkill.reset"
          x={270}
          w={150}
          h={58}
          onClick="onSkillResetButtonClicked"
        />
      </Top>
      <Bottom bottom={10} h={300}>
        <Part part="Guild:dog" x={-282} y={214} w={112} h={138} />
        <Guest who="hank" action="win" x={296} y={148} size={0.95} left />
        <Part part="Guild:tag" w={692} h={300} />
        <node x={-256} y={66}>
          <Part part="GuildGym:socket" />
          <Part part="GuildGym:lit" bindNode="glow" />
          <Part bind="picture" part="GuildGym:common0" y={4} w={92} h={92} />
        </node>
        <LangTitle
          bind="techName"
          langId="Guild.SkillTitleLv"
          align="left"
          x={-176}
          y={114}
          w={490}
          h={42}
          size={32}
          fill={INK}
          edge={0}
        />
        <Arrange direction="column" fit={false} centered spacingY={6} x={72} y={36} w={500} h={100}>
          <Effect />
          <Effect />
        </Arrange>
        <Arrange fit={false} centered spacingX={22} y={-80} w={660} h={110}>
          <Arrange bindNode="costArea" direction="column" fit={false} centered spacingY={6} w={210} h={110}>
            <Price w={210} h={50} bind="costs" />
            <Price w={210} h={50} bind="costs" />
          </Arrange>
          <GreenButton
            bind="learnButton"
            name="learn"
            bindText="learnText"
            w={410}
            h={104}
            size={42}
            onClick="onLvUpBtnClicked"
          />
        </Arrange>
      </Bottom>
    </Room>
  </GuildSkillView>
)
