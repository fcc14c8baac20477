/*
 * Holds the letters that the game sends by mail and the gifts that go with some of them. Each
 * letter is keyed by its mail id and becomes one mail_stencil row, with its texts registered under
 * keys made from that id. Gifts are built first, so that a letter can point to one by its drop id.
 * The drops are exported apart from the tables, and the index of this folder puts them into
 * drop_c.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/**
 * Each pair is an item and its amount. The first number is the drop id and must not be used by
 * another drop.
 */
const welcomeGift = all(8000200, [goods.chests[0], 5], [goods.can, 20], [goods.cash, 200])
const repairGift = all(8000201, [goods.gold, 100], [goods.cash, 20000])

/** What lies in a friend's sock. */
export const friendGift = all(8000202, [goods.gold, 3], [goods.cash, 100])

/**
 * A letter without a drop gets dropId 0.
 */
interface Letter {
  /**
   * Chinese first, then English, as in the body.
   */
  title: Words
  body: Words
  drop?: number
}

/**
 * Numbers in braces are placeholders, and both languages must use the same ones in the same roles:
 * in 9430200, {0} is who fell and {1} the rank. The passes add letters of their own from 9430601
 * on, so new ids here should stay clear of those.
 */
const letters: Record<number, Letter> = {
  9430000: {
    title: ['欢迎来到末世', 'Welcome to the end of the world'],
    body: [
      '别担心，这里的邻居都很热情，只是有点饿。\n带上这些，路上用得着。',
      "Don't worry, the neighbours are lovely. Just a little hungry.\nTake these, you'll need them on the road.",
    ],
    drop: welcomeGift.id,
  },
  9430001: {
    title: ['停机补偿', 'Sorry for the wait'],
    body: [
      '服务器刚刚去修了个轮胎，这是一点心意。',
      'The server had a flat tyre. Here is something for your patience.',
    ],
    drop: repairGift.id,
  },
  9430100: {
    title: ['跨服竞技场每日奖励', 'Cross-server Arena: daily prize'],
    body: [
      '你今天的排名是第{0}名。拿好奖励，明天再战！',
      'You finished the day at No. {0}. Here is your prize. Same time tomorrow?',
    ],
  },
  9430101: {
    title: ['跨服竞技场赛季奖励', 'Cross-server Arena: season prize'],
    body: ['赛季结束，你最终获得第{0}名！', 'The season is over and you finished at No. {0}. Take a bow!'],
  },
  9430102: {
    title: ['本服竞技场每日奖励', 'Local Arena: daily prize'],
    body: ['你今天的排名是第{0}名。', 'You finished the day at No. {0}. The neighbours are impressed.'],
  },
  9430103: {
    title: ['本服竞技场赛季奖励', 'Local Arena: season prize'],
    body: ['赛季结束，你最终获得第{0}名！', 'The season is over and you finished at No. {0}. Take a bow!'],
  },
  9430200: {
    title: ['公会首领奖励', 'Guild boss: your share'],
    body: [
      '{0}倒下了！你的伤害排名第{1}名。',
      '{0} is down! Your damage ranked No. {1}. Here is your share.',
    ],
  },
  9430201: {
    title: ['你已离开公会', 'Your guild said goodbye'],
    body: [
      '{0}将你移出了公会。别难过，总有更好的归宿。',
      '{0} let you go. Chin up, there are nicer campfires out there.',
    ],
  },
  9430300: {
    title: ['你忘了的保险箱', 'The safe you forgot'],
    body: [
      '保险箱开了一整天，一直没人来拿。邻居要腾地方，就把里面的东西寄给你了。',
      'It stood open for a whole day and nobody came. The neighbours needed the room, so here is what was in it.',
    ],
  },
  9430500: {
    title: ['活动排行奖励', 'Event ranking: your prize'],
    body: ['你在活动中获得第{0}名！', 'You came in at No. {0}. Well played!'],
  },
  9430501: {
    title: ['抽奖中奖通知', 'Your ticket won!'],
    body: ['你的{0}号奖券中奖了！', "Number {0} was drawn, and it's yours. Drinks are on you!"],
  },
  9430502: {
    title: ['活动：剩下的奖励', 'Events: the rest of it'],
    body: [
      '活动已经结束。这些奖励你一直可以领取，现在都给你送来了。',
      'The event is over. These rewards were yours to claim all along, so here they are.',
    ],
  },
  9430700: {
    title: ['我们的来信', 'A word from the crew'],
    body: ['{0}', '{0}'],
  },
}

/**
 * A drop named by a letter has to be listed here too, or its row won't reach drop_c.
 */
export const drops = [welcomeGift, repairGift, friendGift]

export const tables: Tables = {
  mail_stencil: Object.entries(letters).map(([id, { title, body, drop }]) => ({
    id: +id,
    tit: say(`mail.title.${id}`, title),
    cont: say(`mail.body.${id}`, body),
    dropId: drop ?? 0,
  })),
}
