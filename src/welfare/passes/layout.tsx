/*
 * Lays out the page of one battle pass and hands its `type` on to WarOrderComp. The score board
 * has a title and a reset text, and below them one of two things: a single line for a pass with an
 * entry in `hints`, or level, experience bar and progress for the others. Since just one branch is
 * built, the node bound as `warOrdeInfo` never exists together with those bound as `orderLv`,
 * `expProg` and `labelProg`. The reward tracks fill the tray.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { Bar } from '@/ui/kit/bars'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { PassTracks } from '@/ui/kit/passes'
import { GOLD, WHITE } from '@/ui/kit/style'
import { WarOrderComp } from '@/ui/passes/warOrderComp'
import { APPLAUSE } from '../centre/applause'
import { ScoreBoard, Tray } from '../centre/layout'
import { WAR_ORDER_TYPE } from '../rules'

/**
 * These serve as keys of `hints`. A pass without a key there, such as WOT_BOSS, falls through to
 * the experience bar.
 */
const { WOT_DUP, WOT_TOWER } = WAR_ORDER_TYPE

/** Passes that follow stages or floors have no experience: they say how one gets on. */
const hints: Partial<Record<WAR_ORDER_TYPE, string>> = {
  [WOT_DUP]: 'Welfare.StageNow',
  [WOT_TOWER]: 'Welfare.EveryFloor',
}

/** A battle pass: the score board tells how far it is. */
export const PassProgramme = ({ type }: { type: WAR_ORDER_TYPE }) => (
  <WarOrderComp warOrderType={type} applause={APPLAUSE} use={<Stretch />}>
    <ScoreBoard>
      <LangTitle bind="passTitle" langId="empty" align="left" x={-184} y={24} w={236} h={38} size={30} />
      <LangText
        bind="resetCD"
        langId="empty"
        align="right"
        x={186}
        y={24}
        w={126}
        h={28}
        size={20}
        fill={WHITE}
      />
      {hints[type] ? (
        <LangText
          bind="warOrdeInfo"
          langId={hints[type]}
          align="left"
          x={-184}
          y={-22}
          w={368}
          h={30}
          size={22}
          fill={GOLD}
        />
      ) : (
        <node y={-22}>
          <LangTitle
            bind="orderLv"
            langId="Public.Lv"
            align="left"
            x={-184}
            w={100}
            h={32}
            size={26}
            fill={GOLD}
          />
          <Bar bind="expProg" x={54} w={264} h={32} />
          <LangTitle bind="labelProg" langId="Pubiic.Prog" x={54} y={1} w={220} h={27} size={21} />
        </node>
      )}
    </ScoreBoard>
    <Tray>
      <PassTracks top={8} bottom={14} />
    </Tray>
  </WarOrderComp>
)
