/*
 * Joins the wording of fights with the rows from the battle tables, as pairs of Chinese and
 * English.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/battle'

/**
 * Entries below the spread replace table rows with the same key.
 */
export const texts: Texts = {
  ...rows,

  'Battle.X2.title': ['x{0}', 'x{0}'],
  'Battle.skip.title': ['跳过', 'Skip'],
  'Battle.跳过战斗': ['跳过战斗', 'Skip fights'],
  'Battle.StatisticBtn.title': ['战斗统计', 'Stats'],
  'Battle.victory': ['胜利！', 'Victory!'],
  'Battle.defeat': ['失败', 'Defeat'],
  'Battle.bossOver': ['打得好！', 'Good hit!'],
  'Battle.bossUnhurt': ['毫发无伤！', 'No dent!'],
  切磋: ['切磋', 'Friendly match'],
  'lose.加油': ['别灰心，提升一下再来！', 'So close! Get stronger and have another go.'],
}
