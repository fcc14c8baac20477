// biome-ignore-all format: a line a monster reads as a table
import type { ArmsName } from './arms'
import { DYE } from './dyes'
import type { Kind, MonsterLook } from './monsters/look'

/** A monster: what it is called, carries and looks like. The record's key names its figure and head picture. */
export interface Foe {
  /**
   * The order is fixed, Chinese before English. Both are strings, so the compiler does not notice
   * when they are swapped.
   */
  name: [zh: string, en: string]
  /**
   * Several foes may carry the same arms: `fists` belongs to walker, toaster, teddy, papery, jelly
   * and dumpster, so a change to that entry concerns all six.
   */
  arms: ArmsName
  /**
   * `Partial` makes the fields of the look optional, and the second half makes `kind` required
   * again, so a foe without a kind does not compile. Other fields may be left out, as `walker`
   * does with `top` and `hat`, and code that reads a look has to cope with their absence.
   */
  look: Partial<MonsterLook> & { kind: Kind }
}

/**
 * Unpacked so that the rows below can use bare names. A row that names a dye follows a change in
 * `DYE`, while a row with a hex value keeps its own colour. `plum`, for example, is hair on one
 * foe and pants on another.
 */
const {
  ink, coal, slate, denim, steel, white, cream, sand, oak, bark, rust, red, coral, orange, amber, yellow, lime,
  forest, mint, teal, sky, blue, navy, violet, purple, plum, pink, rose,
} = DYE

/**
 * `satisfies` checks each row against `Foe`, so a misspelt field is an error, yet keeps the exact
 * keys for `MonsterKey`. It also keeps each row's own narrow type: to read an optional field such
 * as `hat` from whichever row, treat the row as a `Foe` first. Some rows repeat the skin's hex
 * value in `c1`, `shoes` or `glove`, as `teddy` does; change those together, or the parts stop
 * matching.
 */
export const MONSTERS = {
  walker: { name: ['慢吞吞', 'Slowpoke'], arms: 'fists', look: { kind: 'zombie', skin: '#a5d65c', hairColor: plum, c1: coral, c2: sand, pants: denim, patch: sand } },
  clerk: { name: ['加班僵尸', 'Overtimer'], arms: 'can', look: { kind: 'zombie', skin: '#7fcfb0', hairColor: ink, top: 'suit', c1: slate, c2: red, pants: ink } },
  chef: { name: ['夜宵厨子', 'Midnight Cook'], arms: 'pan', look: { kind: 'zombie', skin: '#c7db60', hairColor: rust, top: 'apron', c1: pink, c2: white, pants: rose, hat: 'chef', hatColor: white } },
  builder: { name: ['停工大叔', 'Off-Duty Joe'], arms: 'sign', look: { kind: 'zombie', skin: '#9cc4d8', hairColor: bark, top: 'vest', c1: orange, c2: yellow, pants: denim, hat: 'hard', hatColor: yellow } },
  diva: { name: ['走音歌后', 'Flat Diva'], arms: 'horn', look: { kind: 'zombie', skin: '#d8a0d8', hairColor: yellow, top: 'dress', c1: purple, c2: yellow, pants: plum, hat: 'flowers', hatColor: pink } },
  gobbo: { name: ['独眼小紫', 'Peeper'], arms: 'bat', look: { kind: 'cyclops', skin: '#a878e8', top: 'vest', c1: '#a878e8', c2: mint, pants: mint, shoes: violet, bareArms: true } },
  jack: { name: ['南瓜头', 'Jack Sour'], arms: 'pan', look: { kind: 'pumpkin', skin: '#ff9a3a', top: 'overall', c1: plum, c2: lime, pants: plum, shoes: bark, patch: amber } },
  toaster: { name: ['跳闸吐司', 'Toasty'], arms: 'fists', look: { kind: 'robot', skin: amber, c1: steel, pants: slate, glove: slate } },
  guard: { name: ['保安七频道', 'Channel Seven'], arms: 'blaster', look: { kind: 'tv', skin: '#d88a5a', top: 'suit', c1: navy, c2: red, pants: navy, shoes: ink, glove: white } },
  vacuum: { name: ['扫地主任', 'Dust Marshal'], arms: 'plunger', look: { kind: 'robot', skin: '#f08a9a', c1: steel, pants: slate, glove: slate, hat: 'police', hatColor: navy } },
  teddy: { name: ['掉棉小熊', 'Stuffless Ted'], arms: 'fists', look: { kind: 'teddy', skin: '#c98a4b', hairColor: '#b8763a', c1: '#c98a4b', c2: '#f0cf9a', pants: red, shoes: '#c98a4b', glove: '#c98a4b' } },
  panda: { name: ['熬夜熊', 'Sleepless Bear'], arms: 'hammer', look: { kind: 'teddy', skin: '#eef0f8', hairColor: coal, c1: slate, c2: white, pants: sky, shoes: slate, glove: slate } },
  fungo: { name: ['蘑菇丁', 'Fungo'], arms: 'wand', look: { kind: 'mushroom', skin: red, c1: cream, c2: orange, pants: oak, top: 'gi', glove: cream } },
  toadie: { name: ['跳跳蛙', 'Croaker'], arms: 'boomerang', look: { kind: 'frog', skin: '#7ccf5a', c2: '#e4f4a8', pants: blue, shoes: orange, glove: '#7ccf5a' } },
  ratty: { name: ['下水道鼠', 'Sewer Rat'], arms: 'crossbow', look: { kind: 'rat', skin: '#9a94b8', c1: '#9a94b8', c2: '#e8dcf0', pants: forest, shoes: pink, glove: pink } },
  cheesy: { name: ['偷酪鼠', 'Cheese Thief'], arms: 'can', look: { kind: 'rat', skin: '#d8a878', c1: '#d8a878', c2: cream, pants: plum, shoes: pink, glove: pink, hat: 'beanie', hatColor: ink } },
  binny: { name: ['桶桶', 'Binny'], arms: 'plunger', look: { kind: 'bin', skin: '#7fa8b8', c1: forest, c2: sand, pants: slate, top: 'stripes', glove: slate } },
  washer: { name: ['滚筒怪', 'Spin Cycle'], arms: 'bat', look: { kind: 'washer', skin: '#e8eef8', c1: steel, pants: slate, glove: slate } },
  papery: { name: ['卷纸木乃伊', 'Papertomb'], arms: 'fists', look: { kind: 'mummy', skin: '#f4ecd8', c1: '#f4ecd8', c2: steel, pants: '#d8ccb0', shoes: '#d8ccb0', top: 'gi' } },
  prickle: { name: ['带刺的', 'Prickle'], arms: 'boomerang', look: { kind: 'cactus', skin: '#6cba5a', c1: '#6cba5a', c2: '#b8e08a', pants: amber, shoes: rust } },
  jelly: { name: ['果冻怪', 'Wobbles'], arms: 'fists', look: { kind: 'slime', skin: '#5fd8c0', c1: '#5fd8c0', c2: '#b8f4e4', pants: teal, shoes: teal } },
  pigeon: { name: ['面包屑大盗', 'Crumb Raider'], arms: 'wand', look: { kind: 'pigeon', skin: '#9aa8c8', c1: '#9aa8c8', c2: '#6fd0b0', pants: coal, shoes: coral, back: 'wings', backColor: '#8a98b8' } },
} satisfies Record<string, Foe>
/**
 * Follows the table, so adding a row extends the union, and removing one breaks the code that
 * still names it. Keys written as plain strings, such as `model/walker` in the figure tests, are
 * not covered by this.
 */
export type MonsterKey = keyof typeof MONSTERS

/**
 * Rows have the same form as those of `MONSTERS`, and nothing in them marks a boss; only the table
 * does. Keep the keys different from the ones above, since a key names a figure and the compiler
 * finds duplicates only within one table. The kinds used here also occur among the monsters, so a
 * change to how `rat` is drawn, for example, concerns `ratking` as well as `ratty` and `cheesy`.
 */
export const BOSSES = {
  kingcone: { name: ['路锥大王', 'King Cone'], arms: 'sign', look: { kind: 'zombie', skin: '#8fd05a', hairColor: plum, c1: red, pants: plum, shoes: ink, hat: 'cone', hatColor: orange, glove: yellow } },
  hulk: { name: ['粉拳巨人', 'Pink Knuckles'], arms: 'axe', look: { kind: 'cyclops', skin: '#e86a9a', top: 'stripes', c1: teal, c2: cream, pants: navy, shoes: ink, glove: yellow } },
  vendor: { name: ['吞币机', 'Coin Gobbler'], arms: 'bazooka', look: { kind: 'robot', skin: '#f0604a', top: 'armour', c1: steel, pants: slate, shoes: slate, glove: yellow, hat: 'crown', hatColor: yellow } },
  grizzle: { name: ['抱抱暴君', 'Count Cuddles'], arms: 'hammer', look: { kind: 'teddy', skin: '#b88ad0', hairColor: '#a070c0', top: 'suit', c1: navy, c2: rose, pants: ink, shoes: ink, glove: rose, hat: 'top', hatColor: ink } },
  truffle: { name: ['松露教父', 'Don Truffle'], arms: 'wand', look: { kind: 'mushroom', skin: '#b068d8', top: 'suit', c1: ink, c2: red, pants: ink, shoes: bark, glove: yellow } },
  ratking: { name: ['下水道王', 'Rat Royal'], arms: 'sword', look: { kind: 'rat', skin: '#8a94a8', top: 'robe', c1: red, c2: yellow, pants: plum, shoes: bark, glove: yellow, hat: 'crown', hatColor: yellow } },
  dumpster: { name: ['大垃圾箱', 'Big Dumpster'], arms: 'fists', look: { kind: 'bin', skin: '#5a9a6a', c1: orange, pants: slate, shoes: ink, glove: orange } },
  sultan: { name: ['仙人掌苏丹', 'Sultan of Sting'], arms: 'boomerang', look: { kind: 'cactus', skin: '#4fae7a', top: 'robe', c1: teal, c2: amber, pants: coal, shoes: oak, glove: amber } },
} satisfies Record<string, Foe>
/**
 * Kept apart from `MonsterKey`, so a function that takes one rejects the other; code that serves
 * both needs the union of the two.
 */
export type BossKey = keyof typeof BOSSES
