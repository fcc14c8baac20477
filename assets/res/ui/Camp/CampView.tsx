/*
 * Lays out the camp: energy and player plate at the top, six seats in two groups, a campfire scene
 * with three box slots, and a foot row for the log, scouting and relics. `CampView` wraps the page
 * and its six panels, and reaches their parts by bind name. One icon table feeds both the slots
 * and the counters, so a box looks the same in each. The panels follow the page in the tree, which
 * puts them above it.
 */
import { LoadNode } from '@/core/res/loadNode'
import { CampView } from '@/pvp/camp/campView'
import { Seat, Slot } from '@/pvp/camp/layout'
import {
  BoxPanel,
  ChallengePanel,
  LinePanel,
  LogDetailPanel,
  LogPanel,
  ScoutPanel,
} from '@/pvp/camp/panelLayout'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Entry } from '@/ui/kit/entries'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Countdown } from '@/ui/widgets/countdown'

/**
 * Atlas keys for the three box pictures. Padding turns 9 into `09`, so after the fixed `0` the
 * keys end in `009`, `010` and `011`. The index in this array is also the slot index, so
 * reordering it changes which picture a slot shows.
 */
const SAFES = [9, 10, 11].map(number => `atlas-Camp:g_yingdi_youxiang0${String(number).padStart(2, '0')}`)

/**
 * Icon with a number to its right. Every counter binds its amount to the same name, `Boxlist`, so
 * only their order tells the amounts apart; add or move one with care.
 */
const Count = ({ x, icon }: { x: number; icon: string }) => (
  <node x={x}>
    <Picture icon={icon} x={-24} w={40} h={40} />
    <Amount bind="Boxlist" align="left" w={52} h={28} size={21} />
  </node>
)

/**
 * Bands are stacked by hand. The foot row covers 26 to 146 from the bottom, the campfire 160 to
 * 720, and the upper seats begin at 744, so changing one height means checking its neighbours.
 * Slots stand 166 apart at x -232, -66 and 100. Counters stand 112 apart: the camp icon at -160,
 * then the boxes at -48, 64 and 176 in slot order. Greta's negative `scaleX` mirrors her without
 * changing her size. The `tips` row starts hidden.
 */
export default (
  <CampView>
    <Page background="Camp/meadow" stands="top" title="battleUI001.营地">
      <Top h={80}>
        <HelpButton langId="Help.CampView" x={-130} />
        <Piece piece="capsule" name="energyBar" x={236} w={190} h={44}>
          <Picture icon="atlas-Icons:camp_energy" x={-80} w={54} h={54} />
          <Amount bind="energy" x={-4} w={84} h={32} size={23} />
          <PieceButton name="buy" piece="plus" x={76} y={1} w={42} h={42} onClick="onClick_Buy" />
        </Piece>
        <Piece piece="tag" bindNode="restoreBar" x={236} y={-38} w={104} h={28}>
          <LangTitle langId="empty" w={96} h={22} size={18} use={<Countdown bind="restore_time" />} />
        </Piece>
      </Top>
      <Top top={84} h={84}>
        <Part part="Campfire:board" x={-206} w={280} h={92}>
          <Icon bind="playerHead" x={-96} y={4} w={64} h={64} />
          <LangText
            bind="playerName"
            langId="empty"
            align="left"
            x={-54}
            y={18}
            w={170}
            h={28}
            size={23}
            fill={INK}
          />
          <AmountText bind="ff" align="left" x={-54} y={-10} w={170} h={26} size={19} fill={INK} />
        </Part>
      </Top>
      <Top>
        <Seat i={0} />
        <Seat i={1} />
        <Seat i={2} />
      </Top>
      <Fill top={360} bottom={744}>
        <Seat i={3} />
        <Seat i={4} />
        <Seat i={5} />
      </Fill>
      <Bottom bottom={160} h={560}>
        <Part part="Campfire:bulbs" y={254} w={720} h={90} />
        <Part part="Campfire:clearing" y={-118} w={716} h={230} />
        <Part part="Campfire:warmth" x={-60} y={-40} w={860} h={640} />
        <Part part="Campfire:spit" x={-68} y={26} w={570} h={400} />
        {SAFES.map((icon, i) => (
          <Slot i={i} icon={icon} x={-232 + 166 * i} />
        ))}
        <node x={266} y={-166} scale={1.3} scaleX={-1.3}>
          <LoadNode use={<Dweller who="greta" />} />
        </node>
        <Piece piece="row" bindNode="tips" x={-66} y={-146} w={430} h={60} active={false}>
          <LangText langId="CampView.提示" y={2} w={400} h={40} size={23} fill={INK} />
        </Piece>
        <Part part="Campfire:board" name="Boxlist" y={-230} w={470} h={74}>
          <Count x={-160} icon="atlas-Icons:feature_camp" />
          {SAFES.map((icon, i) => (
            <Count x={-48 + 112 * i} icon={icon} />
          ))}
        </Part>
      </Bottom>
      <Bottom bottom={26} h={120}>
        <Entry
          name="log"
          icon="atlas-Icons:feature_tasks"
          langId="Arena.Record"
          badge={RedDotConfig.CampLogRoot()}
          x={-262}
          size={96}
          onClick="onClick_Log"
        />
        <GreenButton name="scout" w={330} h={110} onClick="onClick_Explore">
          <Part part="Campfire:binoculars" x={-88} y={6} w={80} h={80} />
          <Title langId="CampView.Find" x={42} y={5} w={186} h={70} size={46} />
          <Badge path={RedDotConfig.CampBoxExplore()} />
        </GreenButton>
        <Entry
          name="makeHoly"
          icon="atlas-Icons:feature_relics"
          langId="CampView.relics"
          x={262}
          size={96}
          onClick="onClick_MakeHoly"
        />
      </Bottom>
    </Page>
    <ScoutPanel />
    <BoxPanel />
    <LinePanel />
    <ChallengePanel />
    <LogPanel />
    <LogDetailPanel />
  </CampView>
)
