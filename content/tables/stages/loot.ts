import * as goods from '@/config/goods'
import { all, type Entry } from '../../drops'
import { range } from '../../rows'
import { stageCount } from './strength'

/** What the squad finds on a stage: once for clearing it, and again and again while it idles there. */
export const finds = (stage: number) => ({
  // Late levels cost ever more.
  coins: 100 + 9 * stage + Math.floor(Math.max(0, stage - 1500) ** 2 / 50),
  wrenches: 4 + Math.floor(stage / 20),
  mushrooms: 1 + Math.floor(stage / 50),
  cans: 10 + Math.floor(stage / 15),
})

/** Seconds of idling that bring each of the finds once more. A squad that fights earns more, at first much more. */
export const secondsAt = (stage: number) => [10 * Math.round(17 + 53 * Math.exp(-stage / 60)), 122, 360, 7200]

/** Late stages share their finds by tens. */
const purse = (stage: number) => (stage > 2000 ? 10 * Math.ceil(stage / 10) : stage)
export function findsInHalfAnHour(stage: number) {
  const { coins, wrenches, mushrooms } = finds(stage)
  const [coinTime, wrenchTime, mushroomTime] = secondsAt(stage)
  const times = (count: number, seconds: number) => Math.round((count * 1800) / seconds)
  return {
    coins: times(coins, coinTime),
    wrenches: times(wrenches, wrenchTime),
    mushrooms: times(mushrooms, mushroomTime),
  }
}

const coinDrop = (stage: number) => 8600000 + purse(stage)
const wrenchDrop = (count: number) => 8610000 + count
const mushroomDrop = (count: number) => 8620000 + count
const canDrop = (count: number) => 8630000 + count
const bossDrop = 8640001
const milestoneDrop = 8640002
const lessonDrop = (stage: number) => 8640100 + stage

/** What a tutorial soon after the stage is about. */
const lessons: Record<number, Entry> = {
  3: [goods.chests[0], 10],
  4: [goods.chests[1], 3],
  5: [goods.recruitTicket, 3],
  10: [goods.batteries[0], 2],
  20: [goods.batteries[0], 1],
  40: [goods.batteries[0], 1],
  50: [goods.batteries[0], 1],
}

export const findDrops = (stage: number) => {
  const { wrenches, mushrooms, cans } = finds(stage)
  return [coinDrop(stage), wrenchDrop(wrenches), mushroomDrop(mushrooms), canDrop(cans)]
}

/** The reward for clearing a stage; bosses add something of their own. The last one is fought again and again for its coins. */
export const clearDrops = (stage: number) => {
  const found = [coinDrop(stage)]
  if (stage === stageCount) return found
  if (stage % 10 === 0) found.push(milestoneDrop)
  else if (stage % 5 === 0) found.push(bossDrop)
  if (stage in lessons) found.push(lessonDrop(stage))
  return found
}

/** Stages whose passing is rewarded once more. */
const marked = [...range(1, 10, i => 10 * i), ...range(3, stageCount / 50, i => 50 * i)]
const markedDrop = (stage: number) => 8650000 + stage
export const rewards = marked.map(stage => ({ id: 6099999 + stage, dupReward: markedDrop(stage) }))

const last = finds(stageCount)
const upTo = (most: number, id: (count: number) => number, item: number) =>
  range(1, most, count => all(id(count), [item, count] as Entry))

export const drops = [
  ...range(1, stageCount, stage => stage)
    .filter(stage => purse(stage) === stage)
    .map(stage => all(coinDrop(stage), [goods.cash, finds(stage).coins])),
  ...upTo(last.wrenches, wrenchDrop, goods.wrench),
  ...upTo(last.mushrooms, mushroomDrop, goods.mushroom),
  ...upTo(last.cans, canDrop, goods.can),
  ...Object.entries(lessons).map(([stage, item]) => all(lessonDrop(Number(stage)), item)),
  all(bossDrop, [goods.chests[0], 2]),
  all(milestoneDrop, [goods.chests[1], 1], [goods.recruitTicket, 1], [goods.gold, 20]),
  ...marked.map(stage =>
    all(
      markedDrop(stage),
      [goods.gold, Math.min(80, 50 + Math.floor(stage / 10))],
      [goods.recruitTicket, 1 + Math.floor(stage / 100)],
      [goods.chests[2], 1 + Math.floor(stage / 200)],
    ),
  ),
]
