// biome-ignore-all format: two lines a person read as a table
import type { ArmsName } from './arms'
import { DYE, SKIN } from './dyes'
import type { Look } from './people/look'

/**
 * The job is chosen apart from the arms and can't be worked out from them. A wrench is carried by
 * `gus`, who defends, and by `marv`, who fights; a boomerang by `finn`, who shoots, and by `lulu`
 * and `hugo`, who fight. Whoever adds a partner must therefore set both fields. The union is
 * closed, so a misspelt job in the table below is a type error, and a new job has to be added here
 * before a partner can have it.
 */
export type Job = 'defend' | 'fight' | 'shoot' | 'survive'

/** A partner: who it is and what it looks like. The record's key names its figure and head picture. */
export interface Partner {
  /** Row of the table `pet`; the third digit from the end is the quality, 0 to 3 for 1 to 4. */
  id: number
  /**
   * Position alone tells the languages apart: index 0 is Chinese and index 1 is English. The
   * labels `zh` and `en` exist only for the reader and the type checker and are gone at run time.
   * Both entries are plain strings, so swapping them still compiles and would show each name in
   * the wrong language. A missing or a third entry, on the other hand, is a type error, because
   * this is a tuple and not a list.
   */
  name: [zh: string, en: string]
  job: Job
  arms: ArmsName
  look: Partial<Look>
}

/**
 * Colours are unpacked into plain names so that a whole look fits on a line or two. This has to
 * stand above the tables, which read the names as soon as the module loads; a `const` that is read
 * before its declaration throws. Skin tones come from `SKIN` and all other named colours from
 * `DYE`, so changing one there changes each look that uses it. Colours that only one look needs
 * are written as hex text instead, such as the skin of the `zombie` suit. A look may also leave
 * its skin out, as `dot` does.
 */
const { pale, fair, rosy, tan, brown, deep } = SKIN
const {
  ink, coal, slate, denim, steel, white, cream, sand, oak, bark, rust, red, coral, orange, amber, yellow, blond,
  lime, green, forest, mint, teal, sky, blue, navy, violet, purple, plum, pink, rose,
} = DYE

/** The seven whom a stronger form exists of. */
const ELITE = {
  max: {
    nose: 'long', mouth: 'grin', skin: rosy, face: 'square', eye: 'sharp', eyes: sky, hair: 'flame', hairColor: yellow, wear: 'rivets', wearColor: steel,
    top: 'armour', c1: coal, c2: steel, pants: ink, shoes: red, glove: red,
  },
  luna: {
    mouth: 'lips', skin: pale, face: 'heart', eye: 'lashes', eyes: purple, hair: 'wavy', hairColor: navy, hat: 'witch', hatColor: violet,
    top: 'robe', c1: violet, c2: cream, pants: ink, shoes: ink, offHand: 'book',
  },
  duke: {
    nose: 'long', bushy: true, skin: fair, face: 'long', eye: 'sleepy', eyes: green, hair: 'slick', hairColor: bark, beard: 'moustache', hat: 'top', hatColor: ink,
    wear: 'monocle', wearColor: yellow, top: 'suit', c1: plum, c2: red, pants: ink, shoes: ink, glove: white,
  },
  saki: {
    mouth: 'flat', skin: pale, face: 'round', eye: 'almond', eyes: rose, hair: 'samurai', hairColor: ink, top: 'gi', c1: white, c2: rose, pants: navy,
    shoes: bark, back: 'tank', backColor: rose,
  },
  tomas: {
    skin: deep, face: 'square', eye: 'button', nose: 'wide', bushy: true, hair: 'buzz', hairColor: steel, beard: 'moustache',
    hat: 'knight', hatColor: steel, top: 'armour', c1: steel, c2: orange, pants: denim, shoes: oak, glove: orange, offHand: 'door',
  },
  mira: {
    skin: tan, face: 'heart', eye: 'lashes', eyes: teal, hair: 'bob', hairColor: mint, wear: 'glasses', hat: 'nurse', hatColor: white,
    top: 'lab', c1: white, c2: mint, pants: teal, shoes: white, offHand: 'medkit',
  },
  cleo: {
    nose: 'wide', mouth: 'smirk', skin: deep, face: 'round', eye: 'lashes', eyes: yellow, hair: 'doll', hairColor: ink, hat: 'crown', hatColor: sand,
    top: 'dress', c1: red, c2: cream, pants: plum, shoes: yellow, back: 'cape', backColor: blue,
  },
} satisfies Record<string, Partial<Look>>

/**
 * A stronger form has the id of its base plus 100: `max` is 3520205 and `max2` 3520305. That is
 * why the last block jumps from 3520310 to 3520316, for `cleo` is 3520216. Job and arms are
 * repeated by hand and agree in each pair. The base uses the `ELITE` look itself, while the
 * stronger form spreads it first and then overrides, so the order matters: `max2` gets sky hair
 * instead of yellow and gains a cape, but keeps the flame hairstyle and the armour. An edit in
 * `ELITE` reaches both forms unless the stronger one overrides that field. Equal ids would still
 * compile.
 */
export const PARTNERS = {
  // quality 1
  dot: { id: 3520001, name: ['拖把小朵', 'Dot Mopper'], job: 'fight', arms: 'plunger',
    look: { mouth: 'gap', face: 'cheeky', eye: 'button', hair: 'knot', hairColor: rust, hat: 'bandana', hatColor: sky, top: 'apron', c1: yellow, c2: sky, pants: denim, shoes: white, freckles: true } },
  gus: { id: 3520002, name: ['螺丝老高', 'Gus Bolt'], job: 'defend', arms: 'wrench',
    look: { nose: 'ball', bushy: true, skin: rosy, face: 'square', eye: 'button', hair: 'buzz', hairColor: oak, beard: 'moustache', hat: 'cap', hatColor: blue, top: 'overall', c1: blue, c2: sand, pants: blue, shoes: bark, patch: sand } },
  tilly: { id: 3520003, name: ['收银蒂莉', 'Tilly Till'], job: 'survive', arms: 'can',
    look: { mouth: 'grin', skin: fair, face: 'heart', eye: 'lashes', eyes: green, hair: 'pony', hairColor: blond, top: 'apron', c1: white, c2: green, pants: slate, shoes: red } },
  ollie: { id: 3520004, name: ['滑板奥利', 'Ollie Kick'], job: 'fight', arms: 'bat',
    look: { nose: 'wide', mouth: 'smirk', skin: tan, eye: 'sleepy', eyes: oak, hair: 'short', hairColor: bark, hat: 'beanie', hatColor: green, top: 'hoodie', c1: coal, c2: lime, pants: oak, shoes: red, plaster: true } },
  mabel: { id: 3520005, name: ['毛线奶奶', 'Mabel Purl'], job: 'survive', arms: 'wand',
    look: { nose: 'ball', skin: pale, face: 'cheeky', eye: 'happy', hair: 'knot', hairColor: white, wear: 'glasses', wrinkles: true, top: 'dress', c1: plum, c2: pink, pants: coal, shoes: bark, scarf: pink } },
  finn: { id: 3520006, name: ['钓鱼阿芬', 'Finn Reel'], job: 'shoot', arms: 'boomerang',
    look: { nose: 'long', mouth: 'gap', skin: fair, face: 'long', eye: 'wide', eyes: blue, hair: 'curly', hairColor: orange, hat: 'straw', hatColor: sand, top: 'vest', c1: forest, c2: cream, pants: oak, shoes: green, freckles: true } },
  bao: { id: 3520007, name: ['包子阿蒸', 'Bao Bun'], job: 'defend', arms: 'pan',
    look: { nose: 'ball', mouth: 'grin', bushy: true, skin: fair, face: 'cheeky', eye: 'happy', hair: 'buzz', hairColor: ink, hat: 'chef', hatColor: white, top: 'apron', c1: red, c2: white, pants: slate, shoes: ink } },
  zed: { id: 3520008, name: ['瞌睡泽德', 'Zed Snooze'], job: 'shoot', arms: 'pistol',
    look: { mouth: 'pout', skin: pale, face: 'long', eye: 'sleepy', eyes: slate, hair: 'bowl', hairColor: slate, top: 'stripes', c1: sky, c2: white, pants: sky, shoes: pink, offHand: 'teddy' } },
  nina: { id: 3520009, name: ['记者妮娜', 'Nina Lens'], job: 'shoot', arms: 'pistol',
    look: { nose: 'wide', mouth: 'lips', skin: brown, eye: 'almond', eyes: amber, hair: 'afro', hairColor: ink, hat: 'beret', hatColor: red, top: 'vest', c1: sand, c2: teal, pants: denim, shoes: oak, back: 'pack', backColor: oak } },
  hank: { id: 3520010, name: ['消防汉克', 'Hank Hose'], job: 'defend', arms: 'axe',
    look: { nose: 'wide', bushy: true, skin: rosy, face: 'square', eye: 'sharp', eyes: blue, hair: 'buzz', hairColor: rust, beard: 'goatee', hat: 'hard', hatColor: red, top: 'coat', c1: amber, c2: coal, pants: coal, shoes: ink, glove: ink } },
  lulu: { id: 3520011, name: ['跳绳露露', 'Lulu Skip'], job: 'fight', arms: 'boomerang',
    look: { mouth: 'fang', skin: fair, eye: 'lashes', eyes: sky, hair: 'curls', hairColor: bark, top: 'jersey', c1: pink, c2: white, pants: rose, shoes: white, bareArms: true, plaster: true } },
  otto: { id: 3520012, name: ['书虫奥托', 'Otto Page'], job: 'survive', arms: 'wand',
    look: { nose: 'long', mouth: 'flat', bushy: true, skin: pale, face: 'long', eye: 'almond', eyes: oak, hair: 'monk', hairColor: slate, wear: 'square', wrinkles: true, top: 'suit', c1: forest, c2: amber, pants: oak, shoes: bark, offHand: 'book' } },
  rex: { id: 3520013, name: ['检票雷克斯', 'Rex Ticket'], job: 'defend', arms: 'sign',
    look: { nose: 'wide', mouth: 'flat', skin: deep, face: 'square', eye: 'sleepy', eyes: bark, hair: 'buzz', hairColor: ink, hat: 'police', hatColor: navy, top: 'coat', c1: navy, c2: white, pants: navy, shoes: ink, glove: white } },
  ivy: { id: 3520014, name: ['花匠艾薇', 'Ivy Sprout'], job: 'survive', arms: 'horn',
    look: { mouth: 'gap', skin: tan, face: 'heart', eye: 'happy', hair: 'braid', hairColor: green, hat: 'straw', hatColor: amber, top: 'overall', c1: forest, c2: pink, pants: forest, shoes: amber, freckles: true } },
  marv: { id: 3520015, name: ['机车小马', 'Marv Muffler'], job: 'fight', arms: 'wrench',
    look: { nose: 'ball', skin: rosy, face: 'cheeky', hair: 'dreads', hairColor: bark, beard: 'full', hat: 'tin', hatColor: coal, wear: 'shades', top: 'vest', c1: ink, c2: red, pants: denim, shoes: ink, bareArms: true } },

  // quality 2
  momo: { id: 3520100, name: ['创可贴莫莫', 'Momo Patch'], job: 'survive', arms: 'horn',
    look: { eye: 'lashes', eyes: purple, hair: 'twin', hairColor: pink, top: 'overall', c1: violet, c2: cream, pants: violet, shoes: red, back: 'pack', backColor: red, offHand: 'medkit', plaster: true } },
  jet: { id: 3520101, name: ['噪音杰特', 'Jet Racket'], job: 'fight', arms: 'bat',
    look: { nose: 'long', mouth: 'fang', eye: 'sharp', eyes: orange, hair: 'mohawk', hairColor: green, top: 'vest', c1: coal, c2: red, pants: oak, shoes: ink, bareArms: true, glove: coal, paint: red } },
  olga: { id: 3520102, name: ['弹链欧嘉', 'Olga Gatling'], job: 'shoot', arms: 'blaster',
    look: { mouth: 'smirk', skin: rosy, eyes: sky, hair: 'bob', hairColor: navy, wear: 'glasses', top: 'coat', c1: rust, c2: cream, pants: denim, shoes: oak, glove: denim } },
  pip: { id: 3520103, name: ['快递皮普', 'Pip Parcel'], job: 'shoot', arms: 'bazooka',
    look: { nose: 'ball', mouth: 'grin', skin: tan, face: 'cheeky', eye: 'wide', eyes: forest, hair: 'curly', hairColor: oak, hat: 'headset', hatColor: red, top: 'hoodie', c1: amber, c2: orange, pants: blue, shoes: cream, back: 'pack', backColor: green } },
  connor: { id: 3520104, name: ['路锥康纳', 'Connor Cone'], job: 'fight', arms: 'sign',
    look: { mouth: 'gap', eye: 'wide', eyes: blue, hair: 'short', hairColor: blond, hat: 'cone', hatColor: orange, top: 'hoodie', c1: coral, c2: cream, pants: denim, shoes: cream, plaster: true, patch: sand } },
  kai: { id: 3520105, name: ['冲浪阿凯', 'Kai Swell'], job: 'fight', arms: 'boomerang',
    look: { mouth: 'grin', skin: brown, eye: 'sleepy', eyes: teal, hair: 'spiky', hairColor: blond, wear: 'shades', wearColor: rust, top: 'hawaii', c1: teal, c2: coral, pants: sand, shoes: orange, bareArms: true } },
  greta: { id: 3520106, name: ['烧烤格蕾塔', 'Greta Grill'], job: 'defend', arms: 'pan',
    look: { nose: 'ball', mouth: 'grin', skin: rosy, face: 'cheeky', eye: 'happy', hair: 'braid', hairColor: orange, hat: 'pot', hatColor: steel, top: 'apron', c1: cream, c2: red, pants: coal, shoes: rust, offHand: 'potlid', freckles: true } },
  vince: { id: 3520107, name: ['摇滚文斯', 'Vince Quiff'], job: 'fight', arms: 'axe',
    look: { nose: 'long', mouth: 'smirk', skin: fair, face: 'square', eye: 'sleepy', eyes: blue, hair: 'quiff', hairColor: ink, top: 'jacket', c1: white, c2: red, pants: white, shoes: sky, scarf: red, back: 'guitar', backColor: amber } },
  yuki: { id: 3520108, name: ['雪球小雪', 'Yuki Flurry'], job: 'shoot', arms: 'can',
    look: { mouth: 'pout', skin: pale, face: 'heart', eye: 'lashes', eyes: sky, hair: 'doll', hairColor: steel, hat: 'beanie', hatColor: sky, top: 'coat', c1: sky, c2: white, pants: slate, shoes: white, scarf: white, glove: red } },
  dex: { id: 3520109, name: ['黑客德克斯', 'Dex Circuit'], job: 'shoot', arms: 'pistol',
    look: { mouth: 'flat', skin: brown, face: 'long', hair: 'dreads', hairColor: violet, wear: 'visor', wearColor: lime, top: 'hoodie', c1: ink, c2: lime, pants: coal, shoes: lime } },
  bella: { id: 3520110, name: ['熊抱贝拉', 'Bella Hugs'], job: 'defend', arms: 'hammer',
    look: { mouth: 'gap', skin: fair, face: 'cheeky', eye: 'button', hair: 'bowl', hairColor: rust, hat: 'bear', hatColor: oak, top: 'stripes', c1: pink, c2: cream, pants: oak, shoes: oak, glove: oak } },
  tyrell: { id: 3520111, name: ['轮胎泰瑞', 'Tyrell Tread'], job: 'defend', arms: 'fists',
    look: { nose: 'wide', mouth: 'grin', skin: deep, face: 'square', eye: 'sharp', eyes: amber, hair: 'mohawk', hairColor: orange, beard: 'goatee', top: 'tyre', c1: orange, c2: coal, pants: denim, shoes: ink, bareArms: true, glove: red } },
  poppy: { id: 3520112, name: ['花环波比', 'Poppy Petal'], job: 'survive', arms: 'wand',
    look: { mouth: 'lips', skin: fair, face: 'heart', eye: 'lashes', eyes: rose, hair: 'long', hairColor: coral, hat: 'flowers', hatColor: red, top: 'dress', c1: lime, c2: white, pants: forest, shoes: pink, freckles: true } },
  sal: { id: 3520113, name: ['拾荒萨尔', 'Sal Salvage'], job: 'shoot', arms: 'crossbow',
    look: { skin: tan, face: 'long', eyes: amber, hair: 'spiky', hairColor: slate, hat: 'goggles', wear: 'respirator', wearColor: rust, top: 'jacket', c1: oak, c2: sand, pants: slate, shoes: bark, back: 'pack', backColor: sand } },
  wyatt: { id: 3520114, name: ['牛仔怀特', 'Wyatt Dust'], job: 'shoot', arms: 'pistol',
    look: { nose: 'long', skin: rosy, face: 'square', eye: 'sharp', eyes: teal, hair: 'slick', hairColor: sand, beard: 'moustache', hat: 'cowboy', hatColor: oak, top: 'vest', c1: rust, c2: white, pants: denim, shoes: oak, scarf: red } },
  nora: { id: 3520115, name: ['夜班诺拉', 'Nora Nightshift'], job: 'survive', arms: 'horn',
    look: { skin: deep, eye: 'sleepy', eyes: purple, hair: 'buns', hairColor: ink, hat: 'nurse', hatColor: white, top: 'dress', c1: white, c2: rose, pants: rose, shoes: white, wear: 'mask', wearColor: sky } },

  // quality 3
  rosa: { id: 3520200, name: ['铆钉罗莎', 'Rosa Rivet'], job: 'shoot', arms: 'blaster',
    look: { eyes: forest, hair: 'pony', hairColor: '#d9502e', hat: 'goggles', top: 'jacket', c1: teal, c2: cream, pants: plum, shoes: orange, glove: oak, scarf: yellow, freckles: true } },
  brick: { id: 3520201, name: ['砖头布里克', 'Brick Wallace'], job: 'defend', arms: 'wrench',
    look: { nose: 'wide', skin: brown, face: 'square', eyes: amber, hair: 'buzz', hairColor: ink, beard: 'full', hat: 'hard', hatColor: yellow, top: 'plate', c1: slate, c2: amber, pants: denim, shoes: coal, glove: amber, offHand: 'roadsign' } },
  hattie: { id: 3520202, name: ['兔耳哈蒂', 'Hattie Warren'], job: 'defend', arms: 'plunger',
    look: { mouth: 'gap', eye: 'lashes', eyes: rose, hair: 'long', hairColor: '#f4e6d0', hat: 'bunny', hatColor: white, top: 'jacket', c1: pink, c2: white, pants: plum, shoes: cream, offHand: 'roadsign' } },
  toby: { id: 3520203, name: ['宇航托比', 'Toby Comet'], job: 'shoot', arms: 'blaster',
    look: { mouth: 'grin', skin: fair, eye: 'wide', eyes: purple, hair: 'bowl', hairColor: coral, hat: 'space', hatColor: white, top: 'armour', c1: white, c2: coral, pants: white, shoes: coral, back: 'tank', backColor: steel, glove: coral } },
  hilda: { id: 3520204, name: ['维京希尔达', 'Hilda Horns'], job: 'fight', arms: 'axe',
    look: { nose: 'wide', mouth: 'grin', skin: rosy, face: 'square', eye: 'sharp', eyes: blue, hair: 'braid', hairColor: blond, hat: 'viking', hatColor: steel, top: 'armour', c1: oak, c2: steel, pants: bark, shoes: oak, bareArms: true, back: 'cape', backColor: rust, paint: blue } },
  max: { id: 3520205, name: ['高压麦克斯', 'Max Voltage'], job: 'fight', arms: 'fists', look: ELITE.max },
  luna: { id: 3520206, name: ['提灯露娜', 'Luna Lantern'], job: 'survive', arms: 'wand', look: ELITE.luna },
  duke: { id: 3520207, name: ['爆竹公爵', 'Duke Fusewick'], job: 'shoot', arms: 'bazooka', look: ELITE.duke },
  saki: { id: 3520208, name: ['剑客小咲', 'Saki Slice'], job: 'fight', arms: 'sword', look: ELITE.saki },
  tomas: { id: 3520209, name: ['铁塔托马斯', 'Tomas Tower'], job: 'defend', arms: 'hammer', look: ELITE.tomas },
  mira: { id: 3520210, name: ['妙手米拉', 'Mira Mend'], job: 'survive', arms: 'horn', look: ELITE.mira },
  hugo: { id: 3520211, name: ['无声雨果', 'Hugo Hush'], job: 'fight', arms: 'boomerang',
    look: { skin: fair, eye: 'sharp', eyes: red, hair: 'spiky', hairColor: ink, wear: 'kerchief', wearColor: ink, top: 'gi', c1: coal, c2: red, pants: ink, shoes: ink, scarf: red, glove: red } },
  pearl: { id: 3520212, name: ['珍珠船长', 'Captain Pearl'], job: 'shoot', arms: 'crossbow',
    look: { mouth: 'smirk', skin: brown, face: 'heart', eye: 'lashes', eyes: sky, hair: 'wavy', hairColor: rust, hat: 'bandana', hatColor: red, wear: 'patch', top: 'coat', c1: navy, c2: white, pants: sand, shoes: bark, back: 'cape', backColor: red } },
  fitz: { id: 3520213, name: ['汽水菲茨', 'Fitz Fizz'], job: 'survive', arms: 'can',
    look: { nose: 'long', mouth: 'grin', skin: pale, face: 'long', eye: 'wide', eyes: forest, hair: 'flame', hairColor: mint, wear: 'square', top: 'lab', c1: white, c2: lime, pants: forest, shoes: ink, glove: green, back: 'tank', backColor: lime } },
  gala: { id: 3520214, name: ['闪亮佳拉', 'Gala Glitter'], job: 'fight', arms: 'fists',
    look: { mouth: 'lips', skin: deep, eye: 'lashes', eyes: yellow, hair: 'afro', hairColor: violet, wear: 'shades', wearColor: rose, top: 'dress', c1: yellow, c2: rose, pants: rose, shoes: white, glove: rose, bareArms: true } },
  boris: { id: 3520215, name: ['大熊鲍里斯', 'Boris Bearhug'], job: 'defend', arms: 'hammer',
    look: { nose: 'ball', bushy: true, skin: rosy, face: 'cheeky', eye: 'button', hair: 'slick', hairColor: steel, beard: 'long', hat: 'bear', hatColor: slate, top: 'tyre', c1: red, c2: rust, pants: ink, shoes: bark, glove: slate, wrinkles: true } },
  cleo: { id: 3520216, name: ['纸冠克莱奥', 'Cleo Crown'], job: 'fight', arms: 'sword', look: ELITE.cleo },
  remy: { id: 3520217, name: ['冲天雷米', 'Remy Rocket'], job: 'shoot', arms: 'bazooka',
    look: { nose: 'ball', mouth: 'smirk', skin: tan, face: 'round', eye: 'sharp', eyes: blue, hair: 'short', hairColor: rust, hat: 'aviator', hatColor: oak, top: 'jacket', c1: oak, c2: cream, pants: denim, shoes: red, scarf: white, back: 'wings', backColor: red } },
  wren: { id: 3520218, name: ['羽毛雯雯', 'Wren Whisper'], job: 'survive', arms: 'wand',
    look: { nose: 'long', mouth: 'pout', skin: brown, face: 'heart', eye: 'almond', eyes: mint, hair: 'dreads', hairColor: teal, top: 'robe', c1: mint, c2: white, pants: teal, shoes: oak, back: 'wings', backColor: white, paint: white } },
  sven: { id: 3520219, name: ['桑拿斯文', 'Sven Steam'], job: 'defend', arms: 'pan',
    look: { nose: 'ball', bushy: true, skin: rosy, face: 'square', eye: 'happy', hair: 'samurai', hairColor: blond, beard: 'full', hat: 'bucket', hatColor: oak, top: 'gi', c1: white, c2: sky, pants: white, shoes: oak, bareArms: true, offHand: 'potlid' } },
  tess: { id: 3520220, name: ['闪电泰丝', 'Tess Spark'], job: 'shoot', arms: 'blaster',
    look: { mouth: 'fang', skin: fair, face: 'heart', eye: 'sharp', eyes: yellow, hair: 'buns', hairColor: sky, hat: 'goggles', top: 'jersey', c1: ink, c2: yellow, pants: coal, shoes: yellow, glove: yellow, back: 'tank', backColor: yellow } },

  // quality 4: stronger forms of the elite
  max2: { id: 3520305, name: ['雷神麦克斯', 'Max Overdrive'], job: 'fight', arms: 'fists',
    look: { ...ELITE.max, hairColor: sky, wearColor: yellow, c1: yellow, c2: white, pants: navy, shoes: yellow, glove: yellow, back: 'cape', backColor: sky } },
  luna2: { id: 3520306, name: ['满月露娜', 'Luna Fullmoon'], job: 'survive', arms: 'wand',
    look: { ...ELITE.luna, hairColor: white, hatColor: yellow, c1: navy, c2: yellow, shoes: yellow, back: 'wings', backColor: violet } },
  duke2: { id: 3520307, name: ['焰火大公', 'Grand Duke Bang'], job: 'shoot', arms: 'bazooka',
    look: { ...ELITE.duke, hairColor: white, hatColor: white, c1: white, c2: yellow, pants: yellow, shoes: white, glove: yellow, back: 'cape', backColor: red } },
  saki2: { id: 3520308, name: ['剑圣小咲', 'Saki Stormblade'], job: 'fight', arms: 'sword',
    look: { ...ELITE.saki, hairColor: rose, hat: 'flowers', hatColor: pink, c1: ink, c2: yellow, pants: ink, shoes: yellow, back: 'wings', backColor: pink } },
  tomas2: { id: 3520309, name: ['堡垒托马斯', 'Tomas Fortress'], job: 'defend', arms: 'hammer',
    look: { ...ELITE.tomas, hatColor: yellow, c1: yellow, c2: red, pants: navy, shoes: yellow, glove: red, back: 'cape', backColor: navy } },
  mira2: { id: 3520310, name: ['奇迹米拉', 'Mira Miracle'], job: 'survive', arms: 'horn',
    look: { ...ELITE.mira, hair: 'long', hairColor: blond, hatColor: yellow, c1: white, c2: yellow, pants: yellow, shoes: yellow, back: 'wings', backColor: white } },
  cleo2: { id: 3520316, name: ['女王克莱奥', 'Cleo the Great'], job: 'fight', arms: 'sword',
    look: { ...ELITE.cleo, hairColor: blue, hatColor: yellow, c1: white, c2: yellow, pants: yellow, back: 'wings', backColor: yellow, paint: yellow } },
} satisfies Record<string, Partner>
/**
 * The union of the exact keys, from 'dot' to 'cleo2'. It works because the table is checked with
 * `satisfies`; a declared type of `Record<string, Partner>` would turn this into plain `string`,
 * and misspelt keys would pass. A base and its stronger form are two separate keys, and nothing in
 * the types links `max` to `max2`. The names of the suits below are not part of it. Adding a
 * partner extends the union by itself, while renaming one makes code that uses the old key through
 * this type fail to compile.
 */
export type PartnerKey = keyof typeof PARTNERS

/** Costumes that any partner can wear, by the name of their set. */
export const SUITS = {
  plumber: { hair: 'curly', hairColor: rust, freckles: true, hat: 'bucket', hatColor: teal, top: 'overall', c1: teal, c2: orange, pants: teal, shoes: orange, glove: orange, back: 'tank', backColor: steel },
  student: { hair: 'pixie', hairColor: ink, eye: 'lashes', wear: 'square', top: 'suit', c1: navy, c2: red, pants: slate, shoes: ink, back: 'pack', backColor: red },
  teacher: { hair: 'knot', hairColor: oak, eye: 'lashes', wear: 'glasses', top: 'coat', c1: forest, c2: cream, pants: oak, shoes: bark, offHand: 'book' },
  dean: { hair: 'monk', hairColor: white, beard: 'goatee', hat: 'grad', hatColor: ink, wrinkles: true, top: 'robe', c1: ink, c2: red, pants: ink, shoes: ink },
  beast: { skin: tan, hair: 'dreads', hairColor: rust, hat: 'viking', hatColor: white, paint: red, top: 'gi', c1: oak, c2: sand, pants: bark, shoes: sand, bareArms: true },
  general: { face: 'square', eye: 'sharp', hair: 'buzz', hairColor: steel, beard: 'moustache', hat: 'police', hatColor: forest, top: 'coat', c1: forest, c2: amber, pants: forest, shoes: ink, glove: white, back: 'cape', backColor: red },
  zombie: { skin: '#a5d65c', eye: 'sleepy', eyes: red, hair: 'spiky', hairColor: plum, wear: 'bandage', wearColor: white, top: 'stripes', c1: rust, c2: sand, pants: slate, shoes: bark, patch: sand },
  mecha: { eye: 'sharp', eyes: sky, hair: 'buns', hairColor: white, wear: 'visor', wearColor: sky, hat: 'space', hatColor: blue, top: 'armour', c1: white, c2: blue, pants: slate, shoes: blue, glove: blue, back: 'tank', backColor: blue },
  witch: { skin: pale, eye: 'lashes', eyes: orange, hair: 'curls', hairColor: orange, hat: 'witch', hatColor: ink, top: 'dress', c1: ink, c2: orange, pants: plum, shoes: ink, back: 'cape', backColor: purple },
} satisfies Record<string, Partial<Look>>
