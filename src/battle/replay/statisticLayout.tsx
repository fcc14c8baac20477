/*
 * Lays out the battle statistics as a sheet of paper with one column for each side, inactive at
 * first. `Statistics` hands the `Deeds` row to `BattleStatistic` as `statisticItem` and leaves
 * both list roots empty for such rows. The shade and the close button name the same `Hide` handler
 * by string, so a renamed method must be changed in both places.
 */
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { OVER_PAGE } from '@/ui/kit/pages'
import { Shade } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { BattleStatistic, DeedRow, SideName } from './battleStatistic'

/** Damage dealt, healing done, damage taken. */
const DEEDS = [
  { color: 'red', icon: 'gongji' },
  { color: 'green', icon: 'shenming' },
  { color: 'blue', icon: 'fangyu' },
] as const

/**
 * An element, not a component, since it is passed on as a value. The three lines stand at y 36, 0
 * and -36 and repeat the bind names `bars` and `numbers`, so only the order of `DEEDS` tells them
 * apart.
 */
const Deeds = (
  <DeedRow w={322} h={124}>
    <ItemCell bind="Hero" x={-110} size={94} />
    {DEEDS.map(({ color, icon }, i) => (
      <node x={58} y={36 - i * 36}>
        <Bar bind="bars" color={color} x={12} w={184} h={30} />
        <Amount bind="numbers" x={14} w={130} h={26} size={20} edge={4} />
        <Icon icon={`atlas-Icons:g_xioatubiao_${icon}`} x={-84} w={36} h={36} />
      </node>
    ))}
  </DeedRow>
)

/**
 * Takes the same x as the list root of its side, -172 or 172, so the name heads its column. `mark`
 * comes after `icon` to lie over its lower right corner.
 */
const Side = ({ bind, x }: { bind: string; x: number }) => (
  <SideName bind={bind} x={x} y={388}>
    <Icon bind="icon" x={-108} w={96} h={96} />
    <Icon bind="mark" x={-62} y={-26} w={58} h={64} />
    <LangTitle bind="label" align="left" x={-26} w={186} h={36} size={24} fill={INK} edge={0} />
  </SideName>
)

/** What everybody did in a battle: `Show` of the `BattleStatistic`. */
export const Statistics = () => (
  <BattleStatistic bind="battleStatisticBox" active={false} statisticItem={Deeds} use={OVER_PAGE}>
    <Shade onClick="Hide" />
    <node bind="paper" y={10}>
      <Sprite image="res/ui/atlas/atlas-Photo:back" sizeMode="fill" w={704} h={1010} />
      <Piece piece="tape" y={494} w={170} h={58} angle={-3} />
      <Side bind="selfName" x={-172} />
      <Side bind="enemyName" x={172} />
      <Shape w={4} h={880} y={-40} radius={2} color={0xcfae7c} />
      <node bind="selfListRoot" x={-172} y={320} />
      <node bind="enemyListRoot" x={172} y={320} />
      <PieceButton name="closeStatistic" piece="close" x={326} y={478} w={68} h={68} onClick="Hide" />
    </node>
  </BattleStatistic>
)
