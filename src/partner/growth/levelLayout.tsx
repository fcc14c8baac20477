/*
 * Lays out the level tab, from the level and its progress bar at the top down to the button that
 * raises it. The strings in `bind` and `bindNode` name fields of `LevelTab`, and its methods are
 * named by the click and `onLevelUp` strings.
 */
import type { NodeProps } from '@/engine/layout'
import { BESIDE_FIGURE, LevelButton } from '@/ui/growth/levelButtonLayout'
import { ValueCard } from '@/ui/growth/valueCardLayout'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Skill } from '@/ui/kit/skills'
import { PartnerLevelButton } from '../levelButton'
import { MAX_SKILL_NUM } from '../partnerData'
import { LevelTab } from './levelTab'

/**
 * Serves the attribute cards as well as the skills. `LevelTab` writes to four cards, so fewer than
 * four places would leave it without one.
 */
const places = Array.from({ length: MAX_SKILL_NUM }, (_, i) => i)

/**
 * Cards fill two rows, 0 and 1 above 2 and 3, with odd ones on the right. Skills stand 162 apart:
 * -243, -81, 81, 243.
 */
export const LevelPanel = (props: NodeProps & { onLevelUp: string }) => (
  <LevelTab name="LvUpNode" {...props}>
    <LangTitle name="level" bind="levelLabel" langId="Public.Lv" align="left" x={-318} y={186} size={40} />
    <Bar bind="progress" color="yellow" x={86} y={186} w={470} h={40} />
    <LangTitle bind="toBreak" x={86} y={187} w={434} h={32} size={21} />
    {places.map(i => (
      <ValueCard bindNode="atts" x={i % 2 ? 162 : -162} y={i < 2 ? 112 : 28} />
    ))}
    {places.map(i => (
      <Skill bind="skills" name={`skill${i + 1}`} x={-243 + 162 * i} y={-50} />
    ))}
    <Icon name="jobIcon" bindNode="jobIcon" x={-270} y={-138} w={64} h={64} />
    <LangText name="job" bind="jobText" x={-270} y={-186} w={120} h={28} size={20} />
    <PieceButton
      name="attributes"
      piece="info"
      x={270}
      y={-152}
      w={72}
      h={72}
      onClick="onAttributeIconClick"
    />
    <LevelButton
      of={PartnerLevelButton}
      bind="levelButton"
      y={-152}
      w={400}
      h={124}
      gains={BESIDE_FIGURE}
      onLevelUp="levelledUp"
    />
  </LevelTab>
)
