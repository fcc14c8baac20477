/*
 * Turns short dialogues into the linked rows of the tutorial talk table. A dialogue is stored
 * under the id of its first line; each of its lines becomes one row that names the next, and the
 * last one names 0. The speaker decides which figure and which name a row carries: partners come
 * from the roster, while the player has no entry there and appears as the drone. Text keys contain
 * the row id, so moving a dialogue to other ids changes its keys too.
 */
import type { Row } from '@/config/schema'
import type { PartnerKey } from '../../../art/figures/cast'
import type { Words } from '../../wording'
import { roster } from '../partners/roster'
import { weaponsFor } from '../partners/weapons'
import { droneModel, modelOf } from './models'
import { say } from './words'

/**
 * The player as a speaker. The constant keeps the literal type 'you', so the line type takes it
 * next to the partner keys and a misspelt speaker doesn't compile.
 */
const you = 'you'
type Line = [speaker: PartnerKey | typeof you, words: Words]

/** Dialogues of the tutorial by the id of their first line; the lines after it take the next ids. */
const talks: Record<number, Line[]> = {
  // the very first fight
  1001: [
    [
      'dot',
      ['你醒啦！外面全是怪物，地我刚拖过。', "You're up! There are monsters outside, and I'd just mopped."],
    ],
    [
      'dot',
      ['点一点屏幕，无人机就会开火。点哪儿都行！', "Tap anywhere and your drone will shoot. It isn't picky."],
    ],
  ],
  // partners gain levels
  1011: [
    [
      'nina',
      ['捡到钱了！钱能买什么？更大的螺旋桨！', 'We found money! And what does money buy? Bigger propellers!'],
    ],
    ['nina', ['来，给无人机升升级。', 'Come on, level up the drone.']],
  ],
  1015: [
    [
      'dot',
      [
        '又有零钱了。再给无人机升一级，它扬起的灰我来扫。',
        'More change in your pocket. Give the drone another level. I sweep up what it blows about.',
      ],
    ],
  ],
  // the drone's burst
  1021: [
    [
      'nina',
      [
        '独家消息：连点十下，无人机就会发狂。',
        'Scoop of the day: ten taps drive your drone completely wild.',
      ],
    ],
    [
      'nina',
      [
        '发狂的时候继续点，它停不下来。',
        "Keep tapping while it lasts, and it lasts longer. You didn't hear it from me.",
      ],
    ],
  ],
  // chests
  1031: [
    ['dot', ['我们攒了一堆箱子。打开看看？', 'We have a whole pile of chests. Shall we peek?']],
    [
      'dot',
      ['有时候里面坐着人。别问为什么。', "Sometimes there's a person inside. We've stopped asking why."],
    ],
  ],
  1051: [['dot', ['队伍越来越热闹了。接着走！', "It's getting cosy around here. On we go!"]]],
  1060: [
    [
      'nina',
      ['看，铁箱子！上锁的东西最有意思。', 'Look, an iron chest! Locked things make the best stories.'],
    ],
  ],
  1065: [['nina', ['头版头条就它了。继续赶路吧。', 'That goes on the front page. Back to the road!']]],
  // recruiting
  1071: [
    ['dot', ['你有一张X卡！肯定有人想入伙。', 'You have an X-Card! Somebody out there must want to join.']],
    ['dot', ['要求很低：会呼吸就行。', "We're not fussy. Breathing is a plus."]],
  ],
  1075: [['dot', ['欢迎新朋友！拖把给你留了一把。', 'Welcome aboard! I saved you a mop.']]],
  // batteries
  1081: [['nina', ['手指累了吧？给无人机装块电池。', 'Tired finger? Put a battery in the drone.']]],
  1083: [
    ['nina', ['它自己打，我们看戏。这才叫生活！', "It shoots by itself while we watch. Now that's living!"]],
  ],
  // cash that nobody spends
  1091: [
    [
      'dot',
      [
        '你一走路就叮当响，怪物都听见了。快把钱花掉！',
        'You jingle when you walk, and the monsters hear it. Spend that cash!',
      ],
    ],
    [
      'dot',
      [
        '谁掉队就先升谁。等大家都追上无人机，再升它！',
        'Start with whoever lags behind. Once all have caught up with the drone, level that!',
      ],
    ],
  ],
  // a defeat, and the cash machine
  1101: [
    [
      'dot',
      [
        '被拍扁过吧？别怕，提款机每天白送三次钱。先拿钱，再升级，再报仇！',
        'Ever been flattened? The cash machine pays three times a day for nothing. Cash, levels, revenge!',
      ],
    ],
  ],
  // idle loot that nobody claims
  1111: [
    [
      'nina',
      [
        '挂机收益堆成山了，怪物都来拍照。快去收！',
        'Our idle loot is piled so high that monsters take pictures of it. Go and claim it!',
      ],
    ],
  ],
  // somebody better at home
  1121: [
    [
      'dot',
      [
        '家里坐着一位高手，光吃豆子不干活。快请出来！',
        'A real champion sits at home and eats our beans. Out here, please!',
      ],
    ],
    ['dot', ['点一位队员，再选谁来顶替。', 'Tap whoever may go home, then pick who takes over.']],
  ],
  // places to explore
  2060: [
    [
      'dot',
      ['门上写着“别进来”。那就是请进的意思。', 'The sign says "keep out". That\'s basically an invitation.'],
    ],
  ],
  2090: [
    [
      'nina',
      [
        '有人在墙上画了地图，还画了只猫。先看地图。',
        "Somebody drew a map on this wall. And a cat. Let's start with the map.",
      ],
    ],
  ],
  2150: [
    [
      'dot',
      ['这条路我们还没走过，也没拖过。', "We've never been down this road. Just look at the state of it!"],
    ],
  ],
  2200: [
    ['nina', ['消息可靠：附近藏着补给。', 'A reliable source says there are supplies nearby.']],
    [you, ['什么来源？', 'Which source?']],
    ['nina', ['一只鸽子。它看起来很诚实。', 'A pigeon. It had an honest face.']],
  ],
  2240: [
    ['dot', ['地图上又多了几个叉。', 'There are new crosses on the map.']],
    ['dot', ['不是宝藏就是果酱。都不亏！', "Either treasure or jam. I'm happy with both."]],
  ],
}

/**
 * Looks the speaker up in the roster and treats a miss as the player, who gets the drone's model
 * and weapon 0. A miss can't hide a wrong partner key, because the line type admits no other
 * speakers.
 */
const figure = (speaker: Line[0]) => {
  const partner = roster.find(({ key }) => key === speaker)
  // The player speaks through the drone.
  if (!partner) return { model: droneModel, anim: 0, weapon_id: 0 }
  // `weaponsFor` gives the ordinary weapon first and the anger weapon second, so the 0 picks the
  // ordinary one. The arms are those of the partner's special.
  return { model: modelOf('partners', partner.key), anim: 0, weapon_id: weaponsFor(partner.special)[0] }
}

/**
 * The player is tested first, since the roster has nobody of that name. For the others the `!`
 * holds because the roster has an entry for each key of the cast. Whoever speaks several lines
 * passes the same key and words each time.
 */
const speakerName = (speaker: Line[0]) =>
  speaker === you
    ? say('talk.name.you', ['#playerName', '#playerName'])
    : say(`talk.name.${speaker}`, roster.find(({ key }) => key === speaker)!.name)

/**
 * Links stay within one dialogue: 2200 has three lines, so 2200 leads to 2201, that to 2202, and
 * 2202 to 0. Integer keys of an object come out in ascending order, however they are written
 * above.
 */
export const tutorialTalks: Row<'talk_stencil'>[] = Object.entries(talks).flatMap(([first, lines]) =>
  lines.map(([speaker, words], i) => {
    // Object keys arrive as strings; without `Number` the second line of 1001 would get '10011'. A
    // dialogue has to end before the next key: a third line under 1081 would take 1083, which is
    // in use.
    const id = Number(first) + i
    return {
      id,
      name: speakerName(speaker),
      text: say(`talk.text.${id}`, words),
      background: 'a',
      text_background: 'dialogue',
      spine: figure(speaker),
      next_talk: i === lines.length - 1 ? 0 : id + 1,
      next_talk_opt: [],
    }
  }),
)
