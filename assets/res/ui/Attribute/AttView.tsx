/*
 * Lays out the window that shows what an upgrade has changed: the figure, the stars before and
 * after, rows of changed values, a newly gained skill and a button to go on. It serves drones as
 * well as partners, since both figures are present in the same block and AttUpgradeView decides
 * through the bindings what is shown. The layout itself holds no state.
 */
import { AttUpgradeView } from '@/partner/upgrade/attUpgradeView'
import { DroneFigure } from '@/ui/figures/droneFigureLayout'
import { PartnerFigure } from '@/ui/figures/partnerFigureLayout'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { Changes } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Card } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { GOLD, QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * Number of rows made in advance. They share the bind name lines, and the view fills them; there
 * is no seventh row for a longer set of changes.
 */
const LINES = 6

/**
 * The break button and the confirm button have no x or y, so both lie in the middle of the same
 * node and would overlap; the view has to show one of them at a time. The star row is drawn
 * smaller before, at scale 0.8, than after, which draws the eye to the gain. The rays are 520 high
 * in a block of 380 and come first, so they reach out behind the figure and its name.
 */
export default (
  <AttUpgradeView>
    <ColumnWindow bindTitle="boxTitle" gold w={612} spacing={10}>
      <node bind="character" w={540} h={380}>
        <Piece piece="rays" y={20} w={520} h={520} opacity={190} use={<RotateAnim duration={20} />} />
        <Piece piece="glow" bind="glow" y={20} w={420} h={420} opacity={150} />
        <DroneFigure bind="drone" y={45} scale={0.82} />
        <PartnerFigure bind="role" y={-104} scale={0.74} />
        <LangTitle bind="characterName" y={-168} w={400} h={44} size={34} />
      </node>
      <node bind="stars" w={540} h={78}>
        <Stars name="before" x={-140} y={14} scale={0.8} />
        <LangTitle bind="starsBefore" langId="pView.StarNum" x={-140} y={-20} w={160} h={28} size={22} />
        <Piece piece="arrow" w={26} h={30} />
        <Stars name="after" x={140} y={14} />
        <LangTitle bind="starsAfter" langId="pView.StarNum" x={140} y={-20} w={160} h={30} size={24} />
      </node>
      {Array.from({ length: LINES }, () => (
        <Changes bind="lines" />
      ))}
      <Card name="skillLine" bindNode="skillLine" w={540} h={64}>
        <LangText
          langId="att.unlockSkill"
          align="left"
          x={-250}
          y={2}
          w={210}
          h={32}
          size={23}
          fill={QUIET}
        />
        <LangTitle bind="skillName" x={120} y={2} w={270} h={40} size={28} fill={GOLD} />
      </Card>
      <node name="buttons" w={540} h={112}>
        <YellowButton name="breakBtn" bindNode="breakBtn" w={340} h={104} onClick="onBreak">
          <LangTitle langId="pView.Tupo" y={24} w={290} h={38} size={32} />
          <Icon bind="breakIcon" x={-36} y={-20} w={42} h={42} />
          <Amount bind="breakNum" align="left" x={-8} y={-20} w={130} h={34} size={27} />
        </YellowButton>
        <GreenButton
          name="confirm"
          bindNode="confirm"
          langId="public.Confirm"
          w={300}
          h={88}
          size={32}
          onClick="Close"
        />
      </node>
    </ColumnWindow>
  </AttUpgradeView>
)
