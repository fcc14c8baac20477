import type { Row } from '@/config/schema'
import { noText } from '../../rows'
import type { Words } from '../../wording'
import { waves, wavesOf } from '../stages/waves'
import { say } from './words'

/** What the first monster of a wave shouts, and perhaps the next ones: stage, wave from 0, lines. */
const taunts: [stage: number, wave: number, ...lines: Words[]][] = [
  [1, 0, ['脑子？', 'Brains?'], ['午饭？', 'Lunch?']],
  [1, 2, ['排队！排队！', 'No pushing!']],
  [1, 4, ['别砸我！', "Don't open me!"]],
  [2, 1, ['他们有拖把！', 'They have a mop!'], ['快跑！慢慢跑！', 'Run! Slowly!']],
  [4, 0, ['这是我们的路！', 'This is our road!']],
  [5, 3, ['谁在敲门？', 'WHO RANG THE BELL?']],
  [8, 1, ['我们是来做客的', 'We only want a hug'], ['还有零食', 'And snacks']],
  [10, 3, ['你们有预约吗？', 'DO YOU HAVE AN APPOINTMENT?']],
  [12, 2, ['我加班三百年了', "I've been working late for years"]],
  [15, 3, ['小不点们！', 'AWW, TINY PEOPLE!']],
  [20, 3, ['午睡时间到了！', 'YOU WOKE ME UP!']],
  [30, 3, ['老大专吃60级以下的！', 'Boss eats everybody below level 60!']],
]

/** Every monster of the wave needs an entry, so the silent ones get an empty one. */
export const tauntRows: Row<'dup_monster_talk'>[] = taunts.map(([stage, wave, ...lines]) => {
  const id = 10 * (6099999 + stage) + wave
  const { monsterId } = waves[wavesOf(stage)[wave] - 1]
  let next = 0
  return {
    id,
    talk_list: monsterId.map(monster => {
      const line = monster === 0 ? undefined : lines[next++]
      return { text: line ? say(`monster.taunt.${id}.${next}`, line) : noText }
    }),
  }
})
