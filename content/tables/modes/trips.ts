/*
 * Holds the script of the generated exploration missions as plain data: who speaks, what is said
 * and what an answer leads to. There are no ids here. explore.ts walks the list and derives the
 * ids of events, talk lines, missions and text keys from the place of a trip, of a meeting in it
 * and of an answer in that. Order is therefore part of the data: a trip put in the middle
 * renumbers those after it, while one added at the end leaves the others as they are.
 */
import type { PartnerKey } from '../../../art/figures/cast'
import type { MonsterKey } from '../../../art/figures/foes'
import type { Words } from '../../wording'

/**
 * A key from either cast may speak. explore.ts looks among the partners first to find the name and
 * model, and takes a key that is not there for a monster. Speaking is all that a partner can do,
 * though: a battle needs a place in MONSTERS, so whoever fights must be a MonsterKey. The type
 * does not enforce this.
 */
export type Speaker = PartnerKey | MonsterKey
/** What an answer leads to: something to find, a fight, or somebody who comes along. */
export type Outcome = 'food' | 'tickets' | 'tools' | 'chests' | 'mushrooms' | 'fight' | PartnerKey

interface Meeting {
  /**
   * Gives the line its name and model and the map its icon, talk- followed by the key. The same
   * key is handed to battle when an answer is 'fight', so a meeting with such an answer needs a
   * monster here. A partner would still compile, but the battle would point to stage 5999999, one
   * below the first ambush.
   */
  who: Speaker
  /**
   * The languages stand in a fixed order, Chinese before English, and nothing but the position
   * tells them apart. The text is stored under the id of the line, so the first meeting of the
   * first trip has the key talk.1001001.
   */
  says: Words
  /**
   * Each pair holds what the player says and what comes of it. explore.ts reads the list twice,
   * once for the words and once for the events, and the position alone joins the two, so keep a
   * pair together when moving it. 'fight' starts a battle whose victory leads to the shared find
   * 7200113, a partner key brings that partner along, and the other outcomes are looked up in
   * finds. Ids leave room for nine answers to a meeting.
   */
  answers: [Words, Outcome][]
}

/** A mission of the exploration map: why the squad sets out, whom it meets and who stands in its way at last. */
interface Trip {
  /**
   * The description of the mission. Its text key counts from 2, because the handwritten mission in
   * explore.ts has explore.mission.1. The third trip, about the sock, is therefore mission 7200004
   * with the key explore.mission.4.
   */
  goal: Words
  /**
   * Spoken as the mission begins, at the first event id of the trip. The pair is spread straight
   * into the arguments of line, so the speaker must stay in front of the words. There is no room
   * for answers: the talk has no next event and its chain ends at once. Since nobody fights here,
   * a partner may speak.
   */
  start: [Speaker, Words]
  /**
   * These are laid out on the map, not played in a row: each gets the weight 40 in searchEvents,
   * beside four of the neighbours from explore.ts. The order decides only the ids. A meeting
   * should therefore make sense whether or not the player has seen another one before it.
   */
  meets: Meeting[]
  end: [who: Speaker, says: Words, answer: Words]
}

/** In the order in which a player sets out on them. */
export const trips: Trip[] = [
  {
    goal: ['找到只会放一首歌的冰淇淋车', 'Find the ice cream van that knows one song'],
    start: [
      'yuki',
      ['听见了吗？那首歌已经放了三年了。', 'Hear that jingle? It has been playing for three years.'],
    ],
    meets: [
      {
        who: 'jelly',
        says: ['别吃我！我是果冻，不是冰淇淋。', "Don't eat me! I'm jelly, not ice cream."],
        answers: [
          [['道歉，放下勺子', 'Say sorry, drop the spoon'], 'food'],
          [['就尝一小口', 'Just one small taste'], 'fight'],
        ],
      },
      {
        who: 'kai',
        says: ['浪没了，我在雨棚上冲了三年。', 'No waves left. I have surfed this awning for three years.'],
        answers: [
          [['我们的车顶更快', 'Our bus roof is faster'], 'kai'],
          [['借块冲浪板', 'Borrow a board'], 'tools'],
        ],
      },
    ],
    end: [
      'chef',
      ['一个球还是两个球？付钱，付拳头也行。', 'One scoop or two? Pay with money or with fists.'],
      ['两个球，谢谢', 'Two scoops, please'],
    ],
  },
  {
    goal: ['还一本过期三年的书', 'Return a library book, three years late'],
    start: [
      'otto',
      [
        '这本书三年前就该还了。罚款比大巴还贵！',
        'This was due three years ago. The fine costs more than our bus!',
      ],
    ],
    meets: [
      {
        who: 'papery',
        says: ['我不是木乃伊，我是没人借的诗集。', "I'm no mummy. I'm the poetry that nobody borrowed."],
        answers: [
          [['听它念一首', 'Let it read a poem'], 'tickets'],
          [['撕一页擦鼻子', 'Blow your nose on a page'], 'fight'],
        ],
      },
      {
        who: 'clerk',
        says: ['要借书证？填表。要表？排队。', 'A library card? Fill in a form. A form? Join the queue.'],
        answers: [
          [['排队', 'Join the queue'], 'chests'],
          [['插队', 'Jump the queue'], 'fight'],
        ],
      },
    ],
    end: [
      'guard',
      ['过期三年。罚款，或者一场安静的决斗。', 'Three years late! A fine, or a very quiet duel.'],
      ['小声地打', 'Fight, but whisper'],
    ],
  },
  {
    goal: ['救出洗衣店里的另一只袜子', 'Rescue the other sock from the laundrette'],
    start: [
      'hattie',
      ['每双袜子都少一只。我知道它们去哪儿了。', 'One sock of every pair is gone. I know where to look.'],
    ],
    meets: [
      {
        who: 'washer',
        says: ['我没吃袜子。嗝。', 'I have never eaten a sock. Burp.'],
        answers: [
          [['拍拍它的背', 'Pat it on the back'], 'tools'],
          [['伸手进去找', 'Reach inside'], 'fight'],
        ],
      },
      {
        who: 'teddy',
        says: ['我在掉棉花。有针线吗？', "I'm losing my stuffing. Have you got a needle?"],
        answers: [
          [['给它缝好', 'Sew it up'], 'mushrooms'],
          [['拿棉花做枕头', 'Make a pillow of it'], 'fight'],
        ],
      },
    ],
    end: [
      'vacuum',
      ['地上的都归我。袜子也是。', 'What lies on the floor is mine. Socks included.'],
      ['那可是左脚的！', 'But that is my left one!'],
    ],
  },
  {
    goal: ['找齐乐队，今晚开演唱会', 'Find a band, the show is tonight'],
    start: [
      'vince',
      ['我有吉他，有发型，就缺乐队。', 'I have the guitar and the hair. All I need is a band.'],
    ],
    meets: [
      {
        who: 'diva',
        says: ['我一唱歌，窗户就鼓掌，然后碎掉。', 'When I sing, the windows clap. Then they crack.'],
        answers: [
          [['戴上耳塞鼓掌', 'Clap, with ear plugs in'], 'tickets'],
          [['请她换个调', 'Ask for another key'], 'fight'],
        ],
      },
      {
        who: 'bella',
        says: ['我抱谁，谁就能唱高音。', 'Whoever I hug sings the high notes.'],
        answers: [
          [['欢迎加入合唱团', 'Welcome to the choir'], 'bella'],
          [['保持安全距离', 'Keep a safe distance'], 'food'],
        ],
      },
    ],
    end: [
      'toadie',
      ['呱！独唱是我的，麦克风也是。', 'Ribbit! The solo is mine. So is the microphone.'],
      ['那就乐队对决！', 'Battle of the bands, then!'],
    ],
  },
  {
    goal: ['找到全城最后一杯咖啡', 'Find the last cup of coffee in town'],
    start: [
      'zed',
      ['我三天没睡了。不对，是三天没醒。', "I haven't slept for three days. No, I haven't woken up."],
    ],
    meets: [
      {
        who: 'panda',
        says: ['嘘，我在数羊。数到四万了。', "Shhh, I'm counting sheep. Forty thousand so far."],
        answers: [
          [['帮它数', 'Help it count'], 'mushrooms'],
          [['四万零一……还是零二？', 'Was that one or two?'], 'fight'],
        ],
      },
      {
        who: 'nora',
        says: ['我的夜班三年后才结束。带零食了吗？', 'My night shift ends in three years. Any snacks?'],
        answers: [
          [['送她下班', 'Give her a lift home'], 'nora'],
          [['一起吃零食', 'Share the snacks'], 'food'],
        ],
      },
    ],
    end: [
      'clerk',
      ['这杯是开会喝的。会还没开完。', 'That cup is for the meeting. The meeting never ended.'],
      ['我提议散会', 'I say we close the meeting'],
    ],
  },
  {
    goal: ['找回自己走丢的盆栽', 'Find the pot plant that walked off'],
    start: ['ivy', ['我的盆栽走丢了。对，用脚走的。', 'My pot plant has left me. Yes, on foot.']],
    meets: [
      {
        who: 'prickle',
        says: ['抱一个？大家都说不要。', 'A hug? Everybody always says no.'],
        answers: [
          [['戴上手套抱', 'Hug it, with gloves on'], 'food'],
          [['也说不要', 'Say no as well'], 'fight'],
        ],
      },
      {
        who: 'fungo',
        says: ['我是蘑菇，不是凳子！', "I'm a mushroom, not a stool!"],
        answers: [
          [['站起来，道歉', 'Get up and say sorry'], 'mushrooms'],
          [['可是真的很软', 'But you are so comfy'], 'fight'],
        ],
      },
    ],
    end: [
      'gobbo',
      ['这盆花是我的新发型。不还。', 'This plant is my new hairdo. You are not having it.'],
      ['换顶帽子怎么样？', 'How about a hat instead?'],
    ],
  },
  {
    goal: ['查清楚谁偷了奶酪', 'Find out who took the cheese'],
    start: [
      'bao',
      ['包子里的奶酪不见了！只剩下洞。', 'The cheese in my buns is gone! They left me the holes.'],
    ],
    meets: [
      {
        who: 'ratty',
        says: ['我只吃素。去问我表弟。', "I'm a vegetarian. Ask my cousin."],
        answers: [
          [['相信他', 'Believe him'], 'tools'],
          [['检查他的口袋', 'Check his pockets'], 'fight'],
        ],
      },
      {
        who: 'binny',
        says: ['找线索？随便翻，记得盖盖子。', 'Looking for clues? Dig in, and close my lid after.'],
        answers: [
          [['翻一翻', 'Dig in'], 'chests'],
          [['捏着鼻子走开', 'Hold your nose and go'], 'tools'],
        ],
      },
    ],
    end: [
      'cheesy',
      ['什么奶酪？嗝。哦，那个奶酪。', 'What cheese? Burp. Oh, that cheese.'],
      ['放下饼干，举起爪子', 'Drop the crackers, paws up'],
    ],
  },
  {
    goal: ['修好天线，看完大结局', 'Fix the aerial and see how the show ends'],
    start: [
      'dex',
      ['还差一集就大结局，结果世界先结局了。', 'One episode to go, and then the world ended first.'],
    ],
    meets: [
      {
        who: 'guard',
        says: ['广告之后马上回来。大概三小时。', 'Back after the adverts. In three hours or so.'],
        answers: [
          [['看完广告', 'Watch them all'], 'tickets'],
          [['换台', 'Change the channel'], 'fight'],
        ],
      },
      {
        who: 'pigeon',
        says: ['天线？那是我家阳台。', 'Aerial? That is my balcony.'],
        answers: [
          [['用面包付房租', 'Pay some rent in bread'], 'tools'],
          [['叫房东来', 'Call the landlord'], 'fight'],
        ],
      },
    ],
    end: [
      'toaster',
      ['我能收到信号！可惜只有美食节目。', 'I do get a signal! Cooking shows only, sadly.'],
      ['借你的弹簧一用', 'May we borrow your spring?'],
    ],
  },
  {
    goal: ['莫莫过生日，去找个蛋糕', "It's Momo's birthday. Find a cake"],
    start: [
      'momo',
      [
        '今天我生日，没人记得吧？等等，你们藏了什么？',
        'My birthday, and nobody remembered. Wait, what are you hiding?',
      ],
    ],
    meets: [
      {
        who: 'jack',
        says: ['我能当灯笼，也能当馅饼。别选馅饼。', 'I can be a lantern or a pie. Please not the pie.'],
        answers: [
          [['当灯笼！', 'A lantern, then!'], 'mushrooms'],
          [['谁带了叉子？', 'Who brought a fork?'], 'fight'],
        ],
      },
      {
        who: 'poppy',
        says: ['三个花环，换一块蛋糕。', 'Three garlands for one slice of cake.'],
        answers: [
          [['一起来吃吧', 'Come and have some'], 'poppy'],
          [['能先欠着吗？', 'Can we owe you one?'], 'food'],
        ],
      },
    ],
    end: [
      'chef',
      ['蛋糕有三层。第三层是我的。', 'The cake has three layers. The third is mine.'],
      ['先吹蜡烛再说', 'Candles first, then we talk'],
    ],
  },
  {
    goal: ['大巴少了个轮子，找回来', 'The bus is one wheel short. Get it back'],
    start: [
      'marv',
      ['少了一个轮子。难怪我们一直右转。', 'One wheel is gone. No wonder we kept turning right.'],
    ],
    meets: [
      {
        who: 'builder',
        says: ['施工三年了。明天开工。', 'Roadworks, for three years now. We start tomorrow.'],
        answers: [
          [['帮他搬块砖', 'Carry a brick for him'], 'tools'],
          [['问他几点开工', 'Ask at what time'], 'fight'],
        ],
      },
      {
        who: 'tyrell',
        says: ['轮胎？我有八个。我就住在里面。', 'Tyres? I have eight. I live in them.'],
        answers: [
          [['搬来大巴住吧', 'Move into our bus'], 'tyrell'],
          [['买他的客厅', 'Buy his living room'], 'tools'],
        ],
      },
    ],
    end: [
      'washer',
      ['我转得比什么轮子都快。不服？', 'I spin faster than any wheel. Want to bet?'],
      ['比一圈', 'One lap, then'],
    ],
  },
  {
    goal: ['找到自己遛自己的狗', 'Find the dog that walks itself'],
    start: [
      'lulu',
      ['绳子在，狗不在。它自己散步去了。', 'Here is the lead. The dog took itself for a walk.'],
    ],
    meets: [
      {
        who: 'wyatt',
        says: ['我在追一匹马。追上才发现是自行车。', 'I chased a horse all day. It was a bicycle.'],
        answers: [
          [['跟我们走吧', 'Ride along with us'], 'wyatt'],
          [['送他一个车铃', 'Give him a bell for it'], 'tickets'],
        ],
      },
      {
        who: 'walker',
        says: ['狗？它叼走了我的拖鞋。两次。', 'A dog? It ran off with my slippers. Twice.'],
        answers: [
          [['把拖鞋找回来', 'Bring his slippers back'], 'food'],
          [['夸它是好狗', 'Say what a good dog it is'], 'fight'],
        ],
      },
    ],
    end: [
      'teddy',
      ['它抱着我不放。我也不想放。', "The dog won't let go of me. I don't mind at all."],
      ['拿饼干换', 'Swap you for a biscuit'],
    ],
  },
  {
    goal: ['把恐龙骨头送回博物馆', 'Bring the dinosaur its bone back'],
    start: ['rex', ['门票两枚纽扣。恐龙半价。', 'Museum tickets are two buttons. Dinosaurs pay half.']],
    meets: [
      {
        who: 'papery',
        says: ['三千年了，没人给我倒过一杯水。', 'Three thousand years, and nobody offered me a drink.'],
        answers: [
          [['倒一杯水', 'Pour a glass of water'], 'chests'],
          [['纸不怕湿吗？', "Won't you go soggy?"], 'fight'],
        ],
      },
      {
        who: 'sal',
        says: ['这不是垃圾，是明天的文物。', "That's no rubbish. That's tomorrow's museum."],
        answers: [
          [['收藏家，请上车', 'All aboard, collector'], 'sal'],
          [['拿旧罐头换', 'Trade it for an old can'], 'tools'],
        ],
      },
    ],
    end: [
      'vacuum',
      ['闭馆打扫！恐龙只是一堆灰。', 'Closed for cleaning! That dinosaur is all dust.'],
      ['别吸它的尾巴！', 'Not the tail!'],
    ],
  },
  {
    goal: ['请所有人来吃晚饭', 'Ask everybody to dinner'],
    start: [
      'greta',
      [
        '今晚烧烤！朋友、邻居、怪物，都请来。',
        'Barbecue tonight! Friends, neighbours, monsters, ask them all.',
      ],
    ],
    meets: [
      {
        who: 'walker',
        says: ['晚饭？我可以带沙拉吗？', 'Dinner? May I bring a salad?'],
        answers: [
          [['当然可以', 'Of course you may'], 'food'],
          [['沙拉不是烧烤！', 'Salad is no barbecue!'], 'fight'],
        ],
      },
      {
        who: 'ollie',
        says: ['有轮子的烤肉吗？我只吃快餐。', 'Does it come on wheels? I only eat fast food.'],
        answers: [
          [['给你留了座位', 'We saved you a seat'], 'ollie'],
          [['给他一个纸盘', 'Hand him a paper plate'], 'tickets'],
        ],
      },
    ],
    end: [
      'chef',
      ['在我的街上烧烤，居然没请我？', 'A barbecue in my street, and nobody asked me?'],
      ['现在就请你', 'We are asking you now'],
    ],
  },
]
