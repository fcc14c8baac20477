/*
 * Puts the stage tables together: one row for each stage, filled by asking the loot and wave
 * modules for that stage's ids, next to the rewards, waves, monster levels and drops those ids
 * refer to.
 */
import { range, type Tables } from '../../rows'
import { clearDrops, drops, findDrops, rewards, secondsAt } from './loot'
import { monsterLevels, stageCount } from './strength'
import { waves, wavesOf } from './waves'
import { say } from './words'

export { texts } from './words'

/**
 * Stages 1 to 10 show picture 1, stages 31 to 40 picture 4, and stage 41 starts again with 1.
 */
const backgrounds = 4
/** The scenery changes every ten stages. */
const background = (stage: number) =>
  `Battle/texture/c_beijing00${1 + (Math.floor((stage - 1) / 10) % backgrounds)}`

/** Tutorials that start with a wave of a stage: wave from 0, "#", first step. */
const tutorials: Record<number, string> = {
  1: '0#9700000,3#9700010',
  2: '1#9700015',
  3: '0#9700020',
  4: '0#9700040',
  5: '0#9700050',
  6: '0#9700060',
  7: '0#9700140,1#9700120',
  10: '0#9700110',
  11: '0#9700070',
  12: '0#9700140',
  16: '0#9700140',
  21: '0#9710050',
  22: '0#9700140',
  26: '0#9700110',
  28: '0#9700110',
  29: '0#9700090,1#9700070',
  30: '0#9700090,1#9700070,2#9700110',
  31: '0#9710060',
  32: '0#9700140',
  35: '0#9700110',
  40: '0#9700110',
  42: '0#9700140',
  45: '0#9700110',
  46: '0#9700070',
  50: '0#9700110',
  52: '0#9700140',
  53: '0#9700070',
  55: '0#9700110',
  62: '0#9700140',
  72: '0#9700140',
}

/**
 * Stage 1 has id 6100000; the reward rows use the same offset, so both must change together. The
 * entries of drop and time pair up by place: coins, wrenches, mushrooms, cans. Stages without a
 * tutorial get an empty guide_id.
 */
export const tables: Tables = {
  main_dup: range(1, stageCount, stage => ({
    id: 6099999 + stage,
    name: say(`main_dup.name.${stage}`, [`第${stage}关`, `Stage ${stage}`]),
    background: background(stage),
    bgm: 7200100,
    guide_id: tutorials[stage] ?? '',
    groupId: wavesOf(stage),
    guardsdropIds: clearDrops(stage),
    drop: findDrops(stage),
    time: secondsAt(stage),
  })),
  main_dup_reward: rewards,
  monster_group: waves,
  home_monster_level: monsterLevels,
  monster_level: [],
  drop_c: drops,
}
