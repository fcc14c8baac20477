/*
 * Holds the hand-written data of the specials: how each is performed and aimed, its numbers before
 * growth, and its texts. In specialSkills.ts, make goes through the list in order and builds ten
 * skill rows from each entry, plus ten buff rows when there is a gift. The percentages in hit and
 * gift are those of version 0; make raises them by a tenth of that per version and writes the
 * results into the descriptions. Other figures quoted in a description are plain text and have to
 * be kept in step with the buffs by hand.
 */
import type { Words } from '../../wording'
import type { Arms } from './basics'
import { buffs, type Receivers } from './buffs'
import type { Aim, Chance, Way } from './skill'

/**
 * An entry may have a hit, a gift or both. A missing hit counts as 0 and gives a hurtRatio of 0;
 * in this list that is the case for the entries performed by call, and the rest all have a hit.
 * For example, wokAndRoll is third, so its place is 2. At version 3 its skill has the id 4202023
 * and its gift buff 4120023, and its shield is 10 * 1.3 = 13 percent, passed on as 1300.
 */
export interface Special {
  /**
   * Not a key: several entries may name the same arms, as haymaker, highVoltage, glitterBomb and
   * boulder do with fists. The skill row doesn't depend on it, so changing it alters no id and no
   * number there. It does matter to gathers, which is meant for fists alone. The type doesn't
   * check that pairing, so look at both when either changes.
   */
  arms: Arms
  /**
   * Any string passes the type check here, unlike way and aim, so a misspelt icon gives no compile
   * error. Icons may repeat, and one that shares its name with a way has no tie to it: homeRun has
   * the icon smash but is performed by slash.
   */
  icon: string
  /**
   * Picks the fields from ways in skill.ts that make lays over the defaults: skill_type, the
   * effects and, for slash and smash, an attack_range of 100, which the others leave at 0. It has
   * to suit the aim: lob sets effect_num to 1 for one thing dropped between all targets, and the
   * entries using it aim at enemies or frontRow. With call, attackType is none, so a hit added to
   * such an entry would raise hurtRatio and still hurt nobody.
   */
  way: Way
  /**
   * Becomes actionType, selectorType and count through aimAt. It says who the skill is aimed at,
   * not who gets the gift: wokAndRoll strikes the front row of the enemies and shields its own
   * caster. Mind frontRow, which means enemies as an aim but friends as a receiver in gift.to,
   * going by the description of timeIsUp. Two aims may differ in count alone: oneBehind and
   * backRow select alike, but ask for 1 and 99 targets.
   */
  aim: Aim
  /** Damage to each target in percent of the base damage; grows with breakthroughs. */
  hit?: number
  /** Healing or a shield in percent of the receiver's health; grows with breakthroughs. */
  gift?: { kind: 'heal' | 'shield'; percent: number; to: Receivers }
  /**
   * Goes into interval_damage as it stands; without it the row gets ['0']. It has no influence on
   * hurtRatio, which comes from hit alone: someDisassembly has 190 * 100 = 19000 at version 0,
   * with or without its beats. The strings aren't checked by the type, so a new list should follow
   * the form of the two below.
   */
  spread?: string[]
  /**
   * Each pair is a buff and its chance in percent, and the chance doesn't grow with the version.
   * Descriptions quote it as plain text, so changing the 40 of fellOffATruck means changing both
   * of its texts as well. A gift is put in front of these pairs with a chance of 100, so the order
   * here is the order in the row, after the gift. With neither buffs nor a gift, firing returns
   * nothing and the default [0] stays in both buff columns.
   */
  buffs?: Chance[]
  /**
   * Replaces the attackType for damage by ratio with the one that ignores armor, and is applied
   * after the way. Beside call it would therefore undo the none that makes such a special
   * harmless, so it belongs only on entries with a hit, such as greatestHits. The description has
   * to mention it by hand.
   */
  ignoresArmor?: boolean
  /** Its hits grow with the caster's damage ratio. */
  sharpens?: boolean
  /** Gathers strength first. Only for bare hands: the pose holds no weapon. */
  gathers?: boolean
  /**
   * Chinese comes first and English second, here as in desc and speak. Placeholders are filled in
   * desc only; in a name or a speak they would stay as written. Each is replaced once per text, so
   * a second {hit} in the same text would remain, and {gift} without a gift would read 0%. Name
   * and speak have one key for all ten versions, made from the id of version 0, while desc has a
   * key per version because its numbers differ.
   */
  name: Words
  /** `{hit}` and `{gift}` stand for the two numbers above. */
  desc: Words
  /** Said over the head while it happens. */
  speak?: Words
}

/**
 * Three parts whose numbers after the colon add up to 1: 0.3 + 0.3 + 0.4. Keep that sum when
 * changing one of them. The array itself is handed to every row of someDisassembly and riveting
 * without a copy, so changing it in place at run time would reach all twenty rows at once.
 */
const threeBeats = ['0:0.3', '0.15:0.3', '0.3:0.4']
/**
 * Five equal parts, 5 * 0.2 = 1, with the numbers before the colon rising by 0.1 from 0 to 0.4. A
 * sixth part would need smaller shares to keep the sum. It is shared in the same way, here by
 * confetti and meteorShower.
 */
const drumRoll = ['0:0.2', '0.1:0.2', '0.2:0.2', '0.3:0.2', '0.4:0.2']

/**
 * What units do when their anger is full. The position in this list makes the ids: add new ones at the end.
 * The first block goes with each kind of arms, the second belongs to one red partner each, the third to bosses.
 */
export const specials = {
  homeRun: {
    arms: 'bat',
    icon: 'smash',
    way: 'slash',
    aim: 'nearest',
    hit: 240,
    name: ['全垒打', 'Home Run'],
    desc: [
      '对最近的敌人造成 {hit} 伤害，然后目送它飞走。',
      'Deals {hit} damage to the nearest enemy. Waving it goodbye is optional.',
    ],
    speak: ['飞出去啦！', "And it's outta here!"],
  },
  someDisassembly: {
    arms: 'wrench',
    icon: 'repair',
    way: 'slash',
    aim: 'nearest',
    hit: 190,
    spread: threeBeats,
    buffs: [[buffs.exposed, 100]],
    name: ['拆了再说', 'Some Disassembly Required'],
    desc: [
      '对最近的敌人造成 {hit} 伤害，使其 2 回合内每次受击多受原始伤害的 20%。总会多出几颗螺丝。',
      'Deals {hit} damage to the nearest enemy, which takes another 20% of every hit for 2 rounds. There are always screws left over.',
    ],
    speak: ['说明书呢？', 'Who needs a manual?'],
  },
  wokAndRoll: {
    arms: 'pan',
    icon: 'food',
    way: 'smash',
    aim: 'frontRow',
    hit: 115,
    gift: { kind: 'shield', percent: 10, to: 'self' },
    name: ['颠勺', 'Wok and Roll'],
    desc: [
      '对前排敌人各造成 {hit} 伤害，自己获得生命 {gift} 的护盾。',
      'Deals {hit} damage to the front row, then hides behind the wok: a shield worth {gift} of their health.',
    ],
    speak: ['开饭啦！', 'Dinner is served!'],
  },
  deepClean: {
    arms: 'plunger',
    icon: 'plunger',
    way: 'slash',
    aim: 'oneBehind',
    hit: 210,
    buffs: [[buffs.weak, 100]],
    name: ['一吸到底', 'Deep Clean'],
    desc: [
      '对后排一个敌人造成 {hit} 伤害，并使其攻击降低 25%，持续 2 回合。',
      'Deals {hit} damage to an enemy in the back row and takes 25% off its attack for 2 rounds. Wash your hands.',
    ],
    speak: ['通了！', "There's your problem!"],
  },
  glowStick: {
    arms: 'sword',
    icon: 'laser',
    way: 'slash',
    aim: 'weakest',
    hit: 230,
    buffs: [[buffs.pumped, 100]],
    name: ['荧光棒', 'Glow Stick'],
    desc: [
      '对血最少的敌人造成 {hit} 伤害，自己攻击提高 15%，持续 3 回合。',
      'Deals {hit} damage to the weakest enemy and gains 15% attack for 3 rounds. Makes its own noises.',
    ],
    speak: ['嗡——', 'Vwoom, vwoom!'],
  },
  timeIsUp: {
    arms: 'sign',
    icon: 'shield_all',
    way: 'call',
    aim: 'self',
    gift: { kind: 'shield', percent: 18, to: 'frontRow' },
    name: ['咪表到点', 'Meter Running'],
    desc: [
      '为前排队友加上生命 {gift} 的护盾，持续 2 回合。停车费另算。',
      'Gives friends in the front row a shield worth {gift} of their health for 2 rounds. Parking is extra.',
    ],
    speak: ['此路不通！', 'No through road!'],
  },
  fellOffATruck: {
    arms: 'hammer',
    icon: 'quake',
    way: 'smash',
    aim: 'nearest',
    hit: 200,
    buffs: [[buffs.stun, 40]],
    name: ['天降铁砧', 'It Fell Off a Truck'],
    desc: [
      '对最近的敌人造成 {hit} 伤害，40% 几率砸晕。',
      'Deals {hit} damage to the nearest enemy and has a 40% chance to stun it. Anvils are like that.',
    ],
    speak: ['小心头顶！', 'Heads up!'],
  },
  axeSolo: {
    arms: 'axe',
    icon: 'sing',
    way: 'slash',
    aim: 'frontRow',
    hit: 135,
    name: ['电斧独奏', 'Axe Solo'],
    desc: [
      '对前排敌人各造成 {hit} 伤害。观众都躺下了。',
      'Deals {hit} damage to everyone in the front row. The best seats in the house.',
    ],
    speak: ['摇滚！', 'Thank you, good night!'],
  },
  splashZone: {
    arms: 'pistol',
    icon: 'water',
    way: 'shoot',
    aim: 'twoAnywhere',
    hit: 140,
    name: ['高压水枪', 'Splash Zone'],
    desc: [
      '对随机两个敌人各造成 {hit} 伤害。衣服自己拧干。',
      'Deals {hit} damage to two enemies. Bring a towel.',
    ],
    speak: ['湿透了吧！', 'You may get wet!'],
  },
  confetti: {
    arms: 'blaster',
    icon: 'burst',
    way: 'shoot',
    aim: 'enemies',
    hit: 90,
    spread: drumRoll,
    name: ['五彩纸屑', 'Confetti'],
    desc: [
      '对所有敌人各造成 {hit} 伤害。谁来扫地？',
      'Deals {hit} damage to every enemy. Somebody else can sweep up.',
    ],
    speak: ['惊喜！', 'Surprise!'],
  },
  oneBigArrow: {
    arms: 'crossbow',
    icon: 'arrow',
    way: 'shoot',
    aim: 'oneBehind',
    hit: 250,
    name: ['杀鸡用牛刀', 'A Bit Much'],
    desc: [
      '对后排一个敌人造成 {hit} 伤害。这箭原本是打城门的。',
      'Deals {hit} damage to an enemy in the back row. The arrow was made for castles.',
    ],
    speak: ['这支比较大', 'This one is bigger'],
  },
  fireworksPermit: {
    arms: 'bazooka',
    icon: 'rocket',
    way: 'lob',
    aim: 'enemies',
    hit: 95,
    name: ['烟花许可证', 'Fireworks Permit'],
    desc: [
      '对所有敌人各造成 {hit} 伤害。请保持安全距离。',
      'Deals {hit} damage to every enemy. Please stand well back. No, further.',
    ],
    speak: ['新年快乐！', 'Happy New Year!'],
  },
  letThemEatCake: {
    arms: 'can',
    icon: 'bomb',
    way: 'lob',
    aim: 'enemies',
    hit: 75,
    gift: { kind: 'heal', percent: 6, to: 'allies' },
    name: ['请你吃蛋糕', 'Let Them Eat Cake'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，全队恢复 {gift} 生命。蛋糕人人有份。',
      "Deals {hit} damage to every enemy and heals the squad by {gift} of their health. There's cake for everyone.",
    ],
    speak: ['生日快乐！', 'Make a wish!'],
  },
  comesAround: {
    arms: 'boomerang',
    icon: 'throw',
    way: 'shoot',
    aim: 'threeAnywhere',
    hit: 115,
    name: ['轮毂盖', 'What Goes Around'],
    desc: [
      '对随机三个敌人各造成 {hit} 伤害，然后飞回来。通常会。',
      'Deals {hit} damage to three enemies, then comes back. Usually.',
    ],
    speak: ['低头！', 'Duck!'],
  },
  doctorsOrders: {
    arms: 'horn',
    icon: 'heal',
    way: 'call',
    aim: 'self',
    gift: { kind: 'heal', percent: 22, to: 'twoWeakest' },
    name: ['遵医嘱', "Doctor's Orders"],
    desc: [
      '为血最少的两名队友恢复 {gift} 生命。喇叭喊的，不听不行。',
      'Heals the two friends with the least health by {gift} of the maximum. Orders are easier to follow through a megaphone.',
    ],
    speak: ['多喝热水！', 'Drink more water!'],
  },
  threeWishes: {
    arms: 'wand',
    icon: 'luck',
    way: 'call',
    aim: 'self',
    gift: { kind: 'heal', percent: 5, to: 'allies' },
    buffs: [[buffs.cheered, 100]],
    name: ['三个愿望', 'Two Wishes'],
    desc: [
      '全队攻击提高 25%，持续 2 回合，并恢复 {gift} 生命。第三个愿望是再来三个。',
      'The squad has 25% more attack for 2 rounds and gets {gift} of their health back. The third wish was for a sandwich.',
    ],
    speak: ['许个愿吧', 'Your wish is granted!'],
  },
  haymaker: {
    arms: 'fists',
    icon: 'punch',
    way: 'smash',
    aim: 'nearest',
    hit: 200,
    name: ['撒泼', 'Tantrum'],
    desc: [
      '对最近的对手造成 {hit} 伤害。',
      'Deals {hit} damage to the nearest opponent, kicking and screaming.',
    ],
    speak: ['哇啊啊啊！', 'Waaargh!'],
  },

  riveting: {
    arms: 'blaster',
    icon: 'shot',
    way: 'shoot',
    aim: 'fiercest',
    hit: 230,
    spread: threeBeats,
    buffs: [[buffs.stun, 100]],
    name: ['牢牢钉住', 'A Riveting Story'],
    desc: [
      '对攻击最高的敌人造成 {hit} 伤害，把它钉在原地直到回合结束。',
      'Deals {hit} damage to the fiercest enemy and pins it to the spot until the round ends.',
    ],
    speak: ['别动！', 'Hold still, please!'],
  },
  notToday: {
    arms: 'wrench',
    icon: 'shield_all',
    way: 'call',
    aim: 'allies',
    gift: { kind: 'shield', percent: 14, to: 'allies' },
    name: ['今天不行', 'Not Today'],
    desc: [
      '全队获得生命 {gift} 的护盾，持续 2 回合。明天也不行。',
      'Gives the whole squad a shield worth {gift} of their health for 2 rounds. Tomorrow looks bad, too.',
    ],
    speak: ['都躲我后面！', 'Behind me, everyone!'],
  },
  rabbitHole: {
    arms: 'plunger',
    icon: 'haste',
    way: 'call',
    aim: 'allies',
    gift: { kind: 'heal', percent: 8, to: 'allies' },
    buffs: [[buffs.allSlippery, 100]],
    name: ['兔子洞', 'Down the Rabbit Hole'],
    desc: [
      '全队恢复 {gift} 生命，2 回合内每次受击少受原始伤害的 20%。洞里还有胡萝卜。',
      'Heals the squad by {gift} of their health. Another 20% of every hit goes over their heads for 2 rounds. There are carrots down there.',
    ],
    speak: ['快跳进来！', 'Hop in, hop in!'],
  },
  meteorShower: {
    arms: 'blaster',
    icon: 'meteor',
    way: 'shoot',
    aim: 'enemies',
    hit: 125,
    spread: drumRoll,
    name: ['流星雨', 'Meteor Shower'],
    desc: [
      '对所有敌人各造成 {hit} 伤害。记得许愿。',
      'Deals {hit} damage to every enemy. Make a wish, quickly.',
    ],
    speak: ['休斯顿，看招！', 'Ground control, duck!'],
  },
  greatestHits: {
    arms: 'axe',
    icon: 'sing',
    way: 'slash',
    aim: 'healthiest',
    hit: 300,
    ignoresArmor: true,
    buffs: [[buffs.unhealable, 100]],
    name: ['维京金曲', 'Greatest Hits'],
    desc: [
      '对血最多的敌人造成 {hit} 伤害，无视护甲，2 回合内它无法回血。',
      "Deals {hit} damage to the healthiest enemy, whatever it's wearing, and it can't heal for 2 rounds. Sings along.",
    ],
    speak: ['一起唱！', 'You all know this one!'],
  },
  highVoltage: {
    arms: 'fists',
    icon: 'shock',
    way: 'smash',
    aim: 'enemies',
    hit: 120,
    buffs: [[buffs.exposed, 50]],
    gathers: true,
    name: ['高压危险', 'Danger, High Voltage'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，50% 几率使它们全部在 2 回合内每次受击多受原始伤害的 20%。',
      'Deals {hit} damage to every enemy. With a 50% chance they all take another 20% of every hit for 2 rounds, with very big hair.',
    ],
    speak: ['来电了！', "Shocking, isn't it?"],
  },
  moonSoup: {
    arms: 'wand',
    icon: 'heal_all',
    way: 'call',
    aim: 'allies',
    gift: { kind: 'heal', percent: 14, to: 'allies' },
    buffs: [[buffs.cleansed, 100]],
    name: ['月光浓汤', 'Moonlight Soup'],
    desc: [
      '全队恢复 {gift} 生命，并清除所有不良状态。配料别问。',
      "Heals the whole squad by {gift} of their health and washes off everything bad. Don't ask what's in it.",
    ],
    speak: ['趁热喝！', 'Drink it while it glows!'],
  },
  teaAndDynamite: {
    arms: 'bazooka',
    icon: 'fire',
    way: 'lob',
    aim: 'enemies',
    hit: 105,
    buffs: [
      [buffs.burn, 80],
      [buffs.slippery, 100],
    ],
    name: ['下午茶与火药', 'Tea and Dynamite'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，80% 几率把它们全部点燃 2 回合。自己 2 回合内每次受击少受原始伤害的 30%。',
      'Deals {hit} damage to every enemy, with an 80% chance to set them all on fire for 2 rounds. Meanwhile another 30% of every hit bounces off the Duke, who takes one sugar.',
    ],
    speak: ['失陪一下', 'Pardon my boom!'],
  },
  blinkAndMiss: {
    arms: 'sword',
    icon: 'double_slash',
    way: 'slash',
    aim: 'twoAnywhere',
    hit: 145,
    buffs: [[buffs.stun, 100]],
    name: ['眨眼之间', 'Blink and You Miss It'],
    desc: [
      '对随机两个敌人各造成 {hit} 伤害，让它们愣到回合结束。',
      'Deals {hit} damage to two random enemies, who spend the rest of the round wondering what happened.',
    ],
    speak: ['已经结束了', "It's already over"],
  },
  pianoDelivery: {
    arms: 'hammer',
    icon: 'smash',
    way: 'smash',
    aim: 'fiercest',
    hit: 310,
    gift: { kind: 'shield', percent: 12, to: 'self' },
    name: ['钢琴送货上门', 'Piano Delivery'],
    desc: [
      '对攻击最高的敌人造成 {hit} 伤害，自己获得生命 {gift} 的护盾。',
      'Deals {hit} damage to the fiercest enemy and keeps the packaging: a shield worth {gift} of his health.',
    ],
    speak: ['签收一下', 'Where do you want it?'],
  },
  secondOpinion: {
    arms: 'horn',
    icon: 'revive',
    way: 'call',
    aim: 'self',
    gift: { kind: 'heal', percent: 32, to: 'twoWeakest' },
    buffs: [[buffs.encouraged, 100]],
    name: ['会诊', 'Second Opinion'],
    desc: [
      '为血最少的两名队友恢复 {gift} 生命，全队增加 20 怒气。',
      'Heals the two friends with the least health by {gift} of the maximum and gives everyone 20 anger. Both opinions were "walk it off".',
    ],
    speak: ['张嘴，啊——', 'Say aaah!'],
  },
  hushNow: {
    arms: 'boomerang',
    icon: 'silence',
    way: 'shoot',
    aim: 'enemies',
    hit: 80,
    buffs: [
      [buffs.calmed, 100],
      [buffs.weak, 60],
    ],
    name: ['嘘——', 'Hush Now'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，减少 40 怒气，60% 几率使它们全部攻击降低 25%，持续 2 回合。',
      'Deals {hit} damage to every enemy and calms them by 40 anger. With a 60% chance they all lose 25% of their attack for 2 rounds. Library rules.',
    ],
    speak: ['……', '...'],
  },
  allHandsOnDeck: {
    arms: 'crossbow',
    icon: 'arrow',
    way: 'shoot',
    aim: 'enemies',
    hit: 100,
    buffs: [[buffs.cheered, 100]],
    name: ['全员上甲板', 'All Hands on Deck'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，全队攻击提高 25%，持续 2 回合。',
      "Deals {hit} damage to every enemy and gives the squad 25% more attack for 2 rounds. There's no deck. Nobody mentions it.",
    ],
    speak: ['开火！', 'Fire at will! Sorry, Will!'],
  },
  shakenAndOpened: {
    arms: 'can',
    icon: 'acid',
    way: 'lob',
    aim: 'enemies',
    hit: 85,
    gift: { kind: 'heal', percent: 6, to: 'allies' },
    buffs: [[buffs.allSlippery, 60]],
    name: ['摇一摇再开', 'Shaken, Then Opened'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，全队恢复 {gift} 生命。60% 几率使全队 2 回合内每次受击少受原始伤害的 20%。',
      'Deals {hit} damage to every enemy and refreshes the squad by {gift} of their health. With a 60% chance the floor gets sticky, and another 20% of every hit gets stuck for 2 rounds.',
    ],
    speak: ['干杯！', "Stand back, it's lemon!"],
  },
  glitterBomb: {
    arms: 'fists',
    icon: 'spin',
    way: 'smash',
    aim: 'fiercest',
    hit: 250,
    buffs: [
      [buffs.exposed, 100],
      [buffs.glitter, 100],
    ],
    gathers: true,
    name: ['亮片炸弹', 'Glitter Gets Everywhere'],
    desc: [
      '对攻击最高的敌人造成 {hit} 伤害，使其 2 回合内每次受击多受原始伤害的 20%。沾上三次亮片，它会滑倒。',
      'Deals {hit} damage to the fiercest enemy, which takes another 20% of every hit for 2 rounds. The third load of glitter makes it slip.',
    ],
    speak: ['闪起来！', 'Sparkle time!'],
  },
  freeHugs: {
    arms: 'hammer',
    icon: 'charge',
    way: 'smash',
    aim: 'nearest',
    hit: 190,
    gift: { kind: 'shield', percent: 16, to: 'frontRow' },
    name: ['免费拥抱', 'Free Hugs'],
    desc: [
      '对最近的敌人造成 {hit} 伤害，为前排队友加上生命 {gift} 的护盾。',
      'Deals {hit} damage to the nearest enemy and wraps the front row in a shield worth {gift} of their health. Same hug.',
    ],
    speak: ['抱一个！', 'Come here, you!'],
  },
  royalWave: {
    arms: 'sword',
    icon: 'slash',
    way: 'slash',
    aim: 'threeAnywhere',
    hit: 175,
    sharpens: true,
    buffs: [[buffs.untouchable, 100]],
    name: ['女王的挥手', 'The Royal Wave'],
    desc: [
      '对随机三个敌人各造成 {hit} 伤害，自己在本回合内不会受伤。纸冠也是皇冠。',
      'Deals {hit} damage to three enemies and may not be touched until the round ends. One does not touch royalty.',
    ],
    speak: ['免礼平身', 'You may faint now!'],
  },
  crashLanding: {
    arms: 'bazooka',
    icon: 'blast',
    way: 'lob',
    aim: 'frontRow',
    hit: 190,
    name: ['紧急迫降', 'Any Landing Is a Good One'],
    desc: [
      '对前排敌人各造成 {hit} 伤害。请收起小桌板。',
      'Deals {hit} damage to everyone in the front row. Please return your tray table to its upright position.',
    ],
    speak: ['系好安全带！', 'Brace, brace!'],
  },
  pillowStorm: {
    arms: 'wand',
    icon: 'sleep',
    way: 'zap',
    aim: 'enemies',
    hit: 80,
    buffs: [[buffs.stun, 45]],
    name: ['羽毛风暴', 'Pillow Storm'],
    desc: [
      '对所有敌人各造成 {hit} 伤害，45% 几率让它们全部睡到回合结束。',
      'Deals {hit} damage to every enemy, with a 45% chance that they all doze off until the round ends. So many feathers.',
    ],
    speak: ['晚安……', 'Sleep tight...'],
  },
  saunaNight: {
    arms: 'pan',
    icon: 'gas',
    way: 'call',
    aim: 'allies',
    gift: { kind: 'shield', percent: 9, to: 'allies' },
    buffs: [[buffs.allSlippery, 100]],
    name: ['桑拿之夜', 'Sauna Night'],
    desc: [
      '全队获得生命 {gift} 的护盾，2 回合内每次受击少受原始伤害的 20%。蒸汽里什么都看不见。',
      'Gives the squad a shield worth {gift} of their health for 2 rounds. Meanwhile another 20% of every hit gets lost in the steam.',
    ],
    speak: ['再加一勺水', 'One more ladle!'],
  },
  overcharged: {
    arms: 'blaster',
    icon: 'lightning',
    way: 'shoot',
    aim: 'weakest',
    hit: 370,
    buffs: [[buffs.drain, 100]],
    name: ['充电过头', 'Overcharged'],
    desc: [
      '对血最少的敌人造成 {hit} 伤害，并将其中 15% 化为自己的生命。',
      "Deals {hit} damage to the weakest enemy and keeps 15% of it as health. Don't try this with your phone.",
    ],
    speak: ['电量 110%！', 'At a hundred and ten percent!'],
  },

  boulder: {
    arms: 'fists',
    icon: 'meteor',
    way: 'lob',
    aim: 'enemies',
    hit: 110,
    name: ['乱扔东西', 'Throws Furniture'],
    desc: [
      '对所有对手各造成 {hit} 伤害。那张沙发还挺新的。',
      'Deals {hit} damage to every opponent. That sofa was nearly new.',
    ],
    speak: ['接着！', 'CATCH!'],
  },
  bellyFlop: {
    arms: 'hammer',
    icon: 'quake',
    way: 'smash',
    aim: 'frontRow',
    hit: 150,
    buffs: [[buffs.daze, 30]],
    name: ['泰山压顶', 'Belly Flop'],
    desc: [
      '对前排对手各造成 {hit} 伤害，30% 几率把它们全部压晕。',
      'Deals {hit} damage to the front row, with a 30% chance to leave them all flat and dazed.',
    ],
    speak: ['我来啦——', 'GERONIMO!'],
  },
} satisfies Record<string, Special>

/**
 * The satisfies above checks the entries against Special but keeps their literal keys, so this is
 * a union of the names in the list. With a Record<string, Special> annotation it would widen to
 * string, and specialAt would accept misspelt names. Renaming a key changes no id, because ids
 * follow the position; only code that uses the name has to follow. Taking an entry out is
 * different: those after it move up one place, which lowers their skill and gift ids by 10.
 */
export type SpecialName = keyof typeof specials
