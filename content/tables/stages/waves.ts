import type { Row } from '@/config/schema'
import { range } from '../../rows'
import { monsterIds, prowessOfOrdinary } from '../monsters/bestiary'
import { levelAt, levelLike, stageCount } from './strength'

type Wave = Row<'monster_group'>

const ordinaryWave = 0
const markedWave = 1
const chestWave = 2

/** Stages of a band share their waves. At first every stage has new ones, later more and more keep together. */
const firstStages = [
  ...range(1, 20, stage => stage),
  ...range(4, 19, i => 5 * i + 1),
  ...range(10, 199, i => 10 * i + 1),
  ...range(40, Math.floor((stageCount - 1) / 50), i => 50 * i + 1),
]

/** Everybody gets a tutorial here, so nobody may lose. */
const lessons = [1, 2, 3, 4, 5, 6, 11]

/** The first monsters hardly dare to hit. */
const attackAt = (stage: number) => {
  const courage = lessons.includes(stage) ? 0.25 / (stage + 2) : 0.9 - 0.72 * Math.exp(-stage / 12)
  return Math.round(courage * 100) / 100
}

/** On the first stage one blow is enough, so a newcomer soon sees the second. */
const healthAt = (stage: number) => [0.4, 0.7][stage - 1] ?? 1

/** The boss of stage 30 beats most squads once. The guide then shows them the cash machine, which is enough to win. */
const firstWall = { band: 26, level: 144 }

/** Any other boss is as strong as what waits some stages further on. */
const bossLevelAt = (stage: number) =>
  stage === firstWall.band
    ? firstWall.level
    : levelAt(Math.min(stageCount, 3 + stage + Math.min(stage / 4, 500)))

/** Kinds by place: 0 to 2 turn with the band, 'boss' and 'chest' speak for themselves, null leaves it empty. */
type Place = 0 | 1 | 2 | 'boss' | 'chest' | null

interface Pattern {
  places: Place[]
  health: number
  type: number
}

const patterns: Pattern[] = [
  { places: [0, 0, null, 1], health: 1, type: ordinaryWave },
  { places: [0, 1, 0], health: 1, type: ordinaryWave },
  { places: [1, 0, 2, null, 2], health: 0.9, type: ordinaryWave },
  { places: [0, 1, 0, 2, 1], health: 0.7, type: ordinaryWave },
  { places: [0, 'boss', 0], health: 1, type: markedWave },
  { places: [null, 'chest'], health: 1, type: chestWave },
]
const boss = 4
const chest = 5

const pick = (list: number[], i: number) => list[i % list.length]

/** Up to here all monsters of a stage have its level. */
const firstSteps = 60

/** Later the weaker kinds have a higher one, so that the road rises evenly, whoever waits there. */
const levelOf = (place: Place | undefined, stage: number, band: number) => {
  if (place === 'boss') return bossLevelAt(stage)
  if (typeof place !== 'number' || stage <= firstSteps) return levelAt(stage)
  return levelLike(stage, 1 / pick(prowessOfOrdinary, band + place))
}

const wave = (id: number, stage: number, band: number, { places, health, type }: Pattern): Wave => {
  const { ordinary, bosses, chests } = monsterIds
  const fights = type !== chestWave
  return {
    id,
    monsterId: places.map(place => {
      if (place === null) return 0
      if (place === 'boss') return pick(bosses, band)
      if (place === 'chest') return chests[band < 5 ? 0 : 1]
      return pick(ordinary, band + place)
    }),
    monster_level: range(0, 5, i => levelOf(places[i], stage, band)),
    attr_times: [fights ? attackAt(stage) : 0, 0, health * healthAt(stage), fights ? 1 : 0, 1, 1, 1, 1, 1],
    monster_type: type,
  }
}

export const waves = firstStages.flatMap((stage, band) =>
  patterns.map((pattern, i) => wave(band * patterns.length + i + 1, stage, band, pattern)),
)

/**
 * Waves of a stage in fighting order: a boss in every fifth stage, a chest at the end. From one band to the next they change one
 * by one, the last ones first, so that no stage is much harder than the one before.
 */
export const wavesOf = (stage: number) => {
  const band = firstStages.findLastIndex(first => first <= stage)
  const [first, next = Infinity] = firstStages.slice(band)
  const fights = stage < 50 ? 4 : 6
  const order = range(0, fights - 1, i => (stage + i) % boss)
  if (stage % 5 === 0) order[fights - 1] = boss
  order.push(chest)
  // In the middle of a band all waves are its own.
  const from = stage > firstSteps ? band - 0.5 + (stage - first) / (next - first) : band
  return order.map((pattern, i) => Math.floor(from + i / order.length) * patterns.length + pattern + 1)
}
