/*
 * Lays out a line of an activity's ranking and the window that tells what each place pays. The
 * names in `bind` and `onClick` match fields and methods of `RankLine` and `TierLine`, so a change
 * of name must be made on both sides. `rank` and `unranked` lie on nearly the same spot, because
 * `RankLine` turns on just one of them. The strip with the player's own place stands outside the
 * list of tiers, and the window starts inactive.
 */
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'
import { GroupClock } from './groupClock'
import { RankLine, TierLine } from './rankLine'

/**
 * The three cells share one bind name, as the line classes keep `prizes` in an array. A size of 66
 * puts them at 0, 72 and 144 from `x`; in `Ranked` the last is then at 288, short of half the
 * row's width, 330.
 */
const Prizes = ({ bind, x, size = 72 }: { bind: string; x: number; size?: number }) => (
  <node x={x}>
    {[0, 1, 2].map(i => (
      <ItemCell bind={bind} x={i * (size + 6)} size={size} />
    ))}
  </node>
)

/** A player in the ranking of an activity. */
export const Ranked = ({ bind }: { bind?: string }) => (
  <Row of={RankLine} bind={bind} w={660} h={82}>
    <LangTitle bind="rank" x={-284} w={76} h={44} size={34} />
    <LangText bindNode="unranked" langId="Activity.NoRank" x={-279} w={82} h={28} size={18} fill={QUIET} />
    <PieceButton name="profile" piece="inner" x={-200} w={70} h={70} onClick="openPlayer">
      <Icon bind="head" w={60} h={60} />
    </PieceButton>
    <LangText bind="player" align="left" x={-150} y={15} w={230} h={30} size={23} />
    <LangText bind="score" align="left" x={-150} y={-15} w={230} h={26} size={20} fill={QUIET} />
    <Prizes bind="prizes" x={144} size={66} />
  </Row>
)

/** What each place pays. */
export const Tiers = ({ onClose }: { onClose: string }) => (
  <node bind="preview" active={false}>
    <Window bindTitle="previewTitle" h={900} onClose={onClose}>
      <ListPanel
        bind="tiers"
        y={76}
        w={606}
        h={652}
        item={
          <Row of={TierLine} w={580} h={92}>
            <LangTitle bind="places" x={-190} w={160} h={40} size={29} />
            <Prizes bind="prizes" x={60} />
          </Row>
        }
      />
      <GroupClock bind="prizeClock" langId="Arena.RewardCD" units="^3" y={-276}>
        <LangText bind="label" w={560} h={28} size={20} fill={QUIET} />
      </GroupClock>
      <Piece piece="row-on" y={-352} w={606} h={96}>
        <LangTitle bind="ownPlace" x={-200} w={160} h={40} size={29} />
        <Prizes bind="ownPrizes" x={60} />
      </Piece>
    </Window>
  </node>
)
