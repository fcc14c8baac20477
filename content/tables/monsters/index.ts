/*
 * Collects the rows for monsters, models, tutorial talks and taunts into one table set, and builds
 * those of the player's batteries from a short list.
 */
import type { Tables } from '../../rows'
import { monsters } from './bestiary'
import { models } from './models'
import { tutorialTalks } from './talks'
import { tauntRows } from './taunts'

export { texts } from './words'

/** Attack bonus, minutes, shots a second, game speed and speed badge of each battery. */
const batteries: [attack: number, minutes: number, shots: number, speed: number, badge: string][] = [
  [200, 10, 7, 1.5, 'X1.5'],
  [800, 20, 8, 2, 'x2'],
  [2000, 30, 9, 2, 'x2'],
]

/**
 * Battery ids count from 1 in list order and also name the text key. Minutes become seconds, so 10
 * gives 600.
 */
export const tables: Tables = {
  monster_stencil: monsters,
  model_stencil: models,
  talk_stencil: tutorialTalks,
  dup_monster_talk: tauntRows,
  player_battery: batteries.map(([attack, minutes, shots, speed, badge], i) => ({
    id: i + 1,
    name: `player_battery.name.${i + 1}`,
    attribute: [1],
    value: [attack],
    duration: [60 * minutes],
    frequency: [shots],
    multiple: [speed],
    speed_icon: `atlas-MainLine:g_tubiao_dituxiaotubiao${badge}`,
  })),
}
