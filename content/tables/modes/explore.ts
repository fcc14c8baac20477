/*
 * Builds the rows of the exploration mode from two sources: chains written out by hand here, and
 * missions computed from the list in trips.ts. An event names the next events by id, and its
 * eventData points to a talk line, a drop, a partner or an ambush stage, so the wiring is by
 * number and a wrong id still compiles. journeys turns a trip into events, lines and a mission,
 * which tables then joins to the handwritten rows. stages and drops are exported on their own,
 * because index.ts merges them with those of other modes.
 */
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { EventType } from '@/explore/eventType'
import { PARTNERS } from '../../../art/figures/cast'
import { MONSTERS } from '../../../art/figures/foes'
import { all } from '../../drops'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { pack } from '../items/packs'
import { monsterIds } from '../monsters/bestiary'
import { modelOf } from '../monsters/models'
import { road, stage } from './stage'
import { type Outcome, type Speaker, trips } from './trips'
import { say } from './words'

type Event = Row<'dup_explorer_event'>
type Line = Row<'talk_stencil'>

/**
 * A nextEvents of [0] ends a chain. Callers change icon or jump_id by spreading the finished row
 * and naming the column after it; named before the spread, it would be overwritten by the value
 * set here.
 */
const event = (
  id: number,
  eventType: EventType,
  eventData: number,
  icon: string,
  nextEvents: number[] = [0],
): Event => ({
  id,
  eventType,
  eventData,
  preEid: 0,
  lv: [0],
  time: [0],
  morality: [0],
  step: [0],
  nextEvents,
  icon,
  jump_id: 0,
})
/**
 * The place of a key in this list is its number: battle adds it to 6000000, and stages builds its
 * rows in the same order. A key that is not in MONSTERS gives -1 and so 5999999, for which stages
 * has no row.
 */
const foes = Object.keys(MONSTERS)
/** Whoever is provoked fights, with some friends. */
const battle = (id: number, foe: Speaker, next = 0) =>
  event(id, EventType.BATTLE, 6000000 + foes.indexOf(foe), 'task002', [next])
/**
 * The ids stand in the order of the answers in the matching line: in 7200110 the first answer
 * leads to 7200111, a find, and the second to 7200112, a fight.
 */
const talk = (id: number, line: number, ...answersLeadTo: number[]) =>
  event(id, EventType.TALK, line, 'task001', answersLeadTo.length > 0 ? answersLeadTo : [0])
/**
 * A find names no next event and so closes its chain; newPartner does the same.
 */
const find = (id: number, drop: number) => event(id, EventType.FIND, drop, 'task003')
const newPartner = (id: number, partner: number) => event(id, EventType.PARTNER, partner, 'task004')

/** Who may wait behind the clouds, with weights. The one of no weight ends the mission. */
const neighbours = [
  [7200110, 40],
  [7200120, 40],
  [7200130, 20],
  [7200140, 40],
  [7200150, 40],
  [7200160, 20],
  [7200170, 40],
  [7200180, 20],
]

/** Chains that points of the map run through; the answers to a talk choose the way. */
const events: Event[] = [
  // the first look around
  talk(7200101, 1000101),

  // a toaster on the run
  { ...talk(7200110, 1000110, 7200111, 7200112), icon: 'task006' },
  find(7200111, 8412001),
  battle(7200112, 'toaster', 7200113),
  find(7200113, 8412002),

  // no parking
  { ...talk(7200120, 1000120, 7200121, 7200122), icon: 'task007' },
  find(7200121, 8412003),
  battle(7200122, 'guard', 7200111),

  // soup of the day
  { ...talk(7200130, 1000130, 7200131, 7200132), icon: 'task008' },
  newPartner(7200131, 3520001),
  battle(7200132, 'chef', 7200113),

  // post for everybody
  { ...talk(7200140, 1000150, 7200141, 7200142), icon: 'task009' },
  find(7200141, 8412004),
  battle(7200142, 'pigeon', 7200143),
  newPartner(7200143, PARTNERS.wyatt.id),

  // out of order
  { ...talk(7200150, 1000160, 7200151, 7200152), icon: 'task006' },
  find(7200151, 8412001),
  battle(7200152, 'toaster', 7200113),

  // somebody lost
  { ...talk(7200160, 1000170, 7200161, 7200162), icon: 'task004' },
  newPartner(7200161, PARTNERS.connor.id),
  find(7200162, 8412003),

  // a quiet place
  talk(7200170, 1000180, 7200171, 7200172),
  find(7200171, 8412005),
  battle(7200172, 'clerk', 7200171),

  // the fountain
  { ...talk(7200180, 1000190, 7200181, 7200182), icon: 'task023' },
  newPartner(7200181, PARTNERS.gus.id),
  battle(7200182, 'toadie', 7200111),

  // what lies about, and who does
  { ...find(7200300, 8412006), icon: 'task015' },
  { ...battle(7200310, 'gobbo', 7200311), icon: 'task011' },
  find(7200311, 8412006),

  // the kitchen that never closes
  { ...talk(7200400, 1000200, 7200401), icon: 'task005' },
  battle(7200401, 'chef', 7200402),
  find(7200402, 8412005),

  // the way home
  { ...talk(7200500, 1000210, 7200501, 7200501), icon: 'task010' },
  battle(7200501, 'walker', 7200502),
  talk(7200502, 1000211, 7200503),
  find(7200503, 8412007),

  // what the main screen points to
  { ...talk(7000010, 1000140), jump_id: Shortcut.ROAD },
]

/** Those of the squad, and monsters that would rather talk. */
const look = (speaker: Speaker) =>
  speaker in PARTNERS
    ? { name: PARTNERS[speaker as keyof typeof PARTNERS].name, model: modelOf('partners', speaker) }
    : { name: MONSTERS[speaker as keyof typeof MONSTERS].name, model: modelOf('ordinary', speaker) }

const line = (id: number, speaker: Speaker, words: Words, ...answers: Words[]): Line => ({
  id,
  name: say(`talk.speaker.${speaker}`, look(speaker).name),
  text: say(`talk.${id}`, words),
  background: 'a',
  text_background: 'dialogue',
  spine: { model: look(speaker).model, anim: 0, weapon_id: 0 },
  next_talk: 0,
  next_talk_opt: answers.map((answer, i) => ({ text: say(`talk.${id}.${i}`, answer) })),
})

const lines: Line[] = [
  line(1000101, 'rosa', [
    '家里只剩番茄酱了。出去找找吧！',
    'All we have left at home is ketchup. Time to look around!',
  ]),
  line(
    1000110,
    'toaster',
    ['我辞职了！你知道面包屑有多痒吗？', 'I quit! Do you have any idea how much crumbs itch?'],
    ['帮它倒掉面包屑', 'Shake the crumbs out'],
    ['其实，我想吃吐司', 'Actually, I could eat some toast'],
  ),
  line(
    1000120,
    'guard',
    ['世界末日也不能乱停车。罚款还是单挑？', 'End of the world or not, no parking here. Fine or fight?'],
    ['交罚款', 'Pay with a button'],
    ['单挑', 'Roll up the sleeves'],
  ),
  line(
    1000130,
    'chef',
    ['今天的例汤！客人都跑了，就剩一位。', 'Soup of the day! All my guests ran off. Well, all but one.'],
    ['请那位客人一起走', 'Ask the last guest to come along'],
    ['汤里好像有东西在动', 'Did that soup just wink at me?'],
  ),
  line(
    1000150,
    'pigeon',
    ['您的包裹！运费到付，面包也行。', 'Parcel for you! Cash on delivery. Or bread.'],
    ['用面包付', 'Pay with bread'],
    ['追上去抢包裹', 'Chase it round the block'],
  ),
  line(
    1000160,
    'toaster',
    ['售货机故障。请踢我一脚。不，轻一点！', 'Out of order. Please kick me. No, gently!'],
    ['轻轻踢一脚', 'Kick it gently'],
    ['用力踢一脚', 'Kick it properly'],
  ),
  line(
    1000170,
    'connor',
    [
      '我在这里指挥交通三年了。一辆车也没来过。',
      "I've directed traffic here for three years. Not one car came.",
    ],
    ['我们有辆大巴', 'We have a bus, you know'],
    ['那你的路锥能送我吗？', 'May we have your cones, then?'],
  ),
  line(
    1000180,
    'mabel',
    ['嘘！图书馆里保持安静。僵尸在看书。', 'Shhh! This is a library. The zombies are reading.'],
    ['小声借一本', 'Whisper, and borrow a book'],
    ['大声打个喷嚏', 'Sneeze'],
  ),
  line(
    1000190,
    'gus',
    [
      '许愿池里的硬币归我管。你许了什么愿？',
      'I look after the coins in this fountain. What did you wish for?',
    ],
    ['多一个朋友', 'One more friend'],
    ['更多硬币', 'More coins'],
  ),
  line(
    1000200,
    'chef',
    ['厨房重地！想进来，先洗盘子。', 'My kitchen never closes. Want in? Wash the plates first.'],
    ['卷起袖子', 'Roll up the sleeves'],
  ),
  line(
    1000210,
    'nina',
    [
      '找到了，一整仓库的罐头！可是有人先到了。',
      'There it is, a whole store of cans! But somebody was faster.',
    ],
    ['礼貌地请他们离开', 'Ask them nicely to leave'],
    ['不礼貌地请他们离开', 'Ask them less nicely'],
  ),
  line(
    1000211,
    'walker',
    [
      '好吧，好吧，都给你们。反正我不会用开罐器。',
      'Fine, take them all. I never learned how a tin opener works.',
    ],
    ['装车，回家！', 'Load the bus. We are going home!'],
  ),
  line(1000140, 'rosa', [
    '路上的怪物越来越多，先回去帮大家！',
    'The road is filling up again. Back to the others!',
  ]),
]

/**
 * Partial, because 'fight' and the partner keys have no drop; outcome deals with those before it
 * looks here.
 */
const finds: Partial<Record<Outcome, number>> = {
  food: 8412001,
  tickets: 8412002,
  tools: 8412003,
  chests: 8412004,
  mushrooms: 8412005,
}
/** The victory over an ambush, and over the last one of a trip. */
const SPOILS = 7200113
/**
 * Like SPOILS, this is the id of a handwritten find in events that the trips share, so a change to
 * that row also reaches the first mission.
 */
const LAST_SPOILS = 7200503

const outcome = (id: number, who: Speaker, what: Outcome) => {
  if (what === 'fight') return battle(id, who, SPOILS)
  // What is left after both tests must be a key of finds. The exclamation mark silences the
  // compiler, so a new Outcome without an entry there would get an undefined eventData.
  return what in PARTNERS
    ? newPartner(id, PARTNERS[what as keyof typeof PARTNERS].id)
    : find(id, finds[what]!)
}

/** The rows of a trip: its events and its talks, and its mission. */
const journeys = trips.map(({ goal, start, meets, end }, i) => {
  // A trip owns a hundred event ids: the start at +0, meetings at +10, +20 and so on, the last
  // talk at +90 and its battle at +91. A ninth meeting would also land on +90, so eight is the
  // limit.
  const first = 7210000 + 100 * i
  // Ten line ids for a trip: +0 for the start, +1 onwards for the meetings, +9 for the last talk.
  // The third trip has i = 2, so its lines begin at 1001020 and its events at 7210200.
  const talks = 1001000 + 10 * i
  const [last, threat, answer] = end
  const points = meets.map(({ who, answers }, k) => {
    const id = first + 10 * (k + 1)
    // Answers take the ids right after their talk. For the washer of the third trip the talk is
    // 7210210, 'tools' becomes find 7210211 and 'fight' becomes battle 7210212.
    const ways = answers.map(([, what], way) => outcome(id + 1 + way, who, what))
    // The talk has to come first, because searchEvents below takes the first row of each point and
    // leaves out the answers behind it.
    return [{ ...talk(id, talks + k + 1, ...ways.map(way => way.id)), icon: `talk-${who}` }, ...ways]
  })
  // The lines repeat the id arithmetic of the events, so change both together. The four neighbours
  // of a mission start at place 3 * i and wrap round at eight: the first trip has places 0 to 3,
  // the third has 6, 7, 0 and 1.
  return {
    events: [
      talk(first, talks),
      ...points.flat(),
      { ...talk(first + 90, talks + 9, first + 91), icon: `talk-${last}` },
      battle(first + 91, last, LAST_SPOILS),
    ],
    lines: [
      line(talks, ...start),
      ...meets.map(({ who, says, answers }, k) =>
        line(talks + k + 1, who, says, ...answers.map(([words]) => words)),
      ),
      line(talks + 9, last, threat, answer),
    ],
    mission: {
      id: 7200002 + i,
      eventDesc: say(`explore.mission.${i + 2}`, goal),
      startEvent: first,
      searchEvents: [
        ...points.map(([{ id }]) => [id, 40]),
        // Some of the neighbours are out, too.
        ...range(0, 3, k => neighbours[(3 * i + k) % neighbours.length]),
        [first + 90, 0],
      ],
      energy: 0,
      mainEventRate: [0, 0, 0],
    },
  }
})

export const drops = [
  all(8412001, [goods.can, 60], [goods.cash, 500]),
  all(8412002, [goods.recruitTicket, 2], [goods.relicTicket, 1]),
  all(8412003, [goods.vehiclePart, 30], [goods.wrench, 80]),
  all(8412004, [goods.chests[1], 2], [goods.cash, 500]),
  all(8412005, [goods.mushroom, 30], [pack.gems, 1]),
  all(8412006, [goods.cash, 200], [goods.can, 20]),
  all(8412007, [goods.can, 200], [goods.recruitTicket, 3]),
  // the boss of the kitchen, and the mission
  all(8412010, [goods.relicTicket, 3], [goods.luxuryRelicTicket, 1]),
  all(8412011, [goods.gold, 30], [goods.recruitTicket, 14], [goods.chests[2], 5], [pack.gems, 2]),
]

/** An ambush by each of the monsters. */
export const stages = foes.map((_, i) => {
  // The provoked monster comes first, since ordinary runs in the same order as foes. For i = 4
  // there are four guards from ordinary[4] on, one empty place, level 50 and the first road again.
  const { ordinary } = monsterIds
  return stage(
    6000000 + i,
    say('explore.ambush', ['遭遇战', 'Ambush']),
    range(0, 4, place => (place < 3 + (i % 3) ? ordinary[(i + place) % ordinary.length] : 0)),
    10 + 10 * i,
    road[i % road.length],
  )
})

/**
 * A mission needs its id in mainEvents and its row in dup_explorer_main. index.ts spreads these
 * tables beside those of other modes, where a later table replaces an earlier one of the same
 * name, so two modes must not both fill one.
 */
export const tables: Tables = {
  talk_stencil: [...lines, ...journeys.flatMap(({ lines }) => lines)],
  dup_explorer: [
    {
      id: 10002,
      type: 2,
      map: 'map001',
      homePos: 100,
      icon: '',
      initPos: [108, 109, 110],
      mainEvents: [7200001, ...journeys.map(({ mission }) => mission.id)],
    },
  ],
  dup_explorer_main: [
    {
      id: 7200001,
      eventDesc: say('explore.mission.1', ['找到补给，带大家回家', 'Find supplies and bring everybody home']),
      startEvent: 7200101,
      searchEvents: [...neighbours, [7200500, 0]],
      energy: 0,
      mainEventRate: [0, 0, 0],
    },
    ...journeys.map(({ mission }) => mission),
  ],
  dup_explorer_event: [...events, ...journeys.flatMap(({ events }) => events)],
  dup_explorer_reward: [
    [1, 10],
    [11, 50],
    [51, 99999],
  ].map((times, i) => ({ id: i + 1, drop: 8000000, times })),
}
