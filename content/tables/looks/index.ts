/*
 * Assembles the tables around partner looks: the looks themselves, the sets they belong to, the
 * handbook's score rewards, suggested formations and the drone's avatar. Ids of sets and
 * formations come from their position in the lists, while looks.ts and the `shows` column refer to
 * sets and looks by plain number, so the two modules have to be changed together. Score steps and
 * their drops are tied by `scoreDrop`.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { droneModel } from '../monsters/models'
import { looks } from './looks'
import { say } from './words'

export { texts } from './words'

/**
 * A set without an `icon` gets '0' in that column and quality 1; with one it gets quality 6.
 * `score` and `shows` fall back to 0.
 */
interface SkinSet {
  name: Words
  shipped: string
  icon?: string
  score?: number
  model: number
  /** The look that shops show. */
  shows?: number
}

/**
 * The index makes the id, 1690000 + i: the general's set stands at index 6 and is 1690006, the
 * number that the suits in looks.ts use. Add new sets at the end, or the suits move to the wrong
 * set.
 */
const sets: SkinSet[] = [
  { name: ['日常穿搭', 'Own Clothes'], shipped: 'Default skin', model: 7007000 },
  { name: ['水管工套装', "Plumber's Overalls"], shipped: 'plumber suit', model: 7007000 },
  { name: ['学生套装', 'School Uniform'], shipped: 'Student suit', model: 7007001 },
  { name: ['教师套装', "Teacher's Tweed"], shipped: 'teacher set', model: 7007002 },
  { name: ['院长套装', "Dean's Gown"], shipped: 'Dean suit', model: 7007003 },
  { name: ['兽骨套装', 'Beast Skull Outfit'], shipped: 'Beast Skull Suit', model: 7007004 },
  {
    name: ['将军套装', "General's Uniform"],
    shipped: 'general suit',
    icon: 'general',
    score: 3,
    model: 7000500,
    shows: 1600821,
  },
  {
    name: ['僵尸套装', 'Zombie Costume'],
    shipped: 'zombie suit',
    icon: 'zombie',
    score: 3,
    model: 7000501,
    shows: 1600822,
  },
  {
    name: ['机甲套装', 'Mecha Suit'],
    shipped: 'Mecha suit',
    icon: 'mecha',
    score: 3,
    model: 7000502,
    shows: 1600801,
  },
  {
    name: ['女巫套装', 'Witch Costume'],
    shipped: 'witch suit',
    icon: 'witch',
    score: 3,
    model: 7000503,
    shows: 1600942,
  },
]

/**
 * Five partner ids each, all of quality 3. A partner may stand in several formations, as 3520200
 * does.
 */
const formations: [partners: number[], name: Words, shipped: string][] = [
  [
    [3520210, 3520206, 3520216, 3520201, 3520215],
    ['无脑推图流', 'Forward Is That Way'],
    'Brainless push flow',
  ],
  [[3520209, 3520204, 3520220, 3520200, 3520214], ['单体秒杀流', 'One at a Time'], 'Single kill flow'],
  [
    [3520205, 3520207, 3520217, 3520203, 3520212],
    ['群体输出流', 'Something for Everyone'],
    'Group output stream',
  ],
  [[3520208, 3520214, 3520218, 3520200, 3520211], ['控制流', 'Nobody Moves'], 'Control flow'],
  [[3520207, 3520216, 3520219, 3520202, 3520213], ['闪避流', 'Catch Us If You Can'], 'Dodge flow'],
]

const scoreSteps = 101
/**
 * Step 1 gives 8130000 and step 101 gives 8130100. As an example of the rewards, step 20 pays 60
 * gold, 2 red shards and 120 cans, and step 21 pays 62 gold, 2 tickets and 125 cans.
 */
const scoreDrop = (step: number) => 8129999 + step
/** Every fifth step of the handbook pays with shards, the others with tickets. */
const scoreReward = (step: number) =>
  all(
    scoreDrop(step),
    [goods.gold, 20 + 2 * step],
    step % 5 === 0 ? [goods.redShards, 2] : [goods.recruitTicket, 1 + Math.floor(step / 20)],
    [goods.can, 20 + 5 * step],
  )

/**
 * Both score tables run over the same steps, so each `dropId` has its drop. The first two steps
 * have scores of 20 and 30, all later ones 50.
 */
export const tables: Tables = {
  pet_skin: looks,

  pet_skin_bag: sets.map(({ name, shipped, icon, score = 0, model, shows = 0 }, i) => ({
    id: 1690000 + i,
    name: say(`pet.skinbag.${1690000 + i}`, name, shipped),
    icon: icon ? `atlas-HeadIcon:${icon}` : '0',
    quality: icon ? 6 : 1,
    score,
    model,
    shop_show: shows,
  })),

  pet_score_reward: range(1, scoreSteps, id => ({
    id,
    score: [20, 30][id - 1] ?? 50,
    dropId: scoreDrop(id),
  })),
  drop_c: range(1, scoreSteps, scoreReward),

  recommend_pet: formations.map(([pet_id, name, shipped], i) => ({
    id: i + 1,
    pet_id,
    title: say(`pet.formation.${i + 1}`, name, shipped),
  })),

  avatar_stencil: [
    {
      id: 9310000,
      name: say('avatar.name', ['无人机', 'Drone']),
      intro: 'r1(9310000,2)',
      icon: '',
      quality: 1,
      order_id: 1,
      liveshow: 0,
      model: droneModel,
      attTypes: [0],
      attValues: [0],
      attPercent: [0],
      type2: [0],
      value2: [0],
      rank: 1,
    },
  ],

  avatar_intimacy: range(1, 4, id => ({ id, part: id })),
}
