/*
 * Maps the atlas and frame names that the game's code asks for to freshly drawn pictures. Most
 * entries are one call: a recipe turned into an icon, a symbol on a disc, or a cell, card, flag or
 * button borrowed from the neighbouring modules. A few helpers here draw what those lack, namely
 * status lights, speed badges and the speed key. The outer key of the table is the atlas, the
 * inner one the frame, and all pictures are drawn when the module loads.
 */
import type { Sprite } from '../draw/atlas'
import { figure, oval, shape } from '../draw/draw'
import { UI } from '../draw/palette'
import { drawIcon, ICON_SIZE } from '../icons/icon'
import { emoji, head, type Icon, own, shape as shapeIcon, skill, TONE } from '../icons/recipes'
import { button } from './buttons'
import { fragmentCell, gearCell, itemCell, partnerCard } from './cells'
import { emblem, flag } from './emblems'
import { lettering } from './lettering'
import { fixed } from './plates'
import { goldPile, pot } from './pots'

/** The frames that the game's code names, by atlas. Their names are fixed; a new one is one line. */

const icon = (recipe: Icon): Sprite => fixed(ICON_SIZE, ICON_SIZE, drawIcon(recipe))

/** A symbol on a round base, for small signs on cards and strips. */
const sign = (symbol: string, color: string, glyph = '#fff1cf', size = 0.62) =>
  icon({ symbol, color: glyph, size, back: { shape: 'disc', color } })

/**
 * A small lamp for the server states, where only the colour differs. Its white highlight lies up
 * and to the left of the middle, at (13, 12) against (16, 16), and the disc keeps 6 units free on
 * each side of the 32 wide canvas.
 */
const light = (color: string) =>
  fixed(
    32,
    32,
    figure(
      shape(oval(16, 16, 10), color, {
        shade: 4,
        light: 0,
        line: 0,
        in: '<ellipse cx="13" cy="12" rx="4" ry="2.5" fill="#fff" opacity=".8"/>',
      }),
      3.5,
    ),
  )

/** "x2" on a burst, beside a running battery. */
const speedBadge = (text: string, color: string) => {
  // The outline starts at (0, 0) on its base line and its width depends on the text, so it is
  // measured here before it can be centred.
  const { d, width } = lettering(text, 40)
  // The transforms apply from right to left: the letters first tilt by 6 degrees, right end up,
  // and then move into place. The pivot is given in the text's own coordinates, half its width
  // along and 14 above the base line, because y grows downwards. After the move it lies at (48, 62
  // - 14) = (48, 48), the middle of the canvas, whatever the width. A text 50 wide, for example,
  // starts at x 23 before the tilt.
  const letters = `<g transform="translate(${(96 - width) / 2} 62) rotate(-6 ${width / 2} -14)">${figure(shape(d, '#ffffff', { shade: 0, light: 0, line: 0 }), 4)}</g>`
  // The letters are joined on after the burst, since later SVG elements cover earlier ones.
  return fixed(
    96,
    96,
    figure(
      shape(
        'M48,6L59,21L77,15L77,34L93,44L81,58L87,76L68,77L58,92L45,79L27,85L24,66L6,56L18,42L13,24L32,23Z',
        color,
        { shade: 5, line: 0 },
      ),
    ) + letters,
  )
}

/** The speed key of a battle: one or two arrows. */
const speedKey = (arrows: number, color: string) => {
  const triangles = Array.from({ length: arrows }, (_, i) => {
    // Centres the row on x 48: each arrow is 26 wide, so the row starts 13 to the left for every
    // arrow. One arrow runs from 35 to 61; two run from 22 to 48 and from 48 to 74, tip touching
    // back. Three would run from 9 to 87 and no longer fit on the disc, which spans 10 to 86.
    const x = 48 - arrows * 13 + i * 26
    return shape(`M${x},28L${x + 26},48L${x},68Z`, '#fff', { shade: 4, light: 0, line: 0 })
  })
  // The disc and the arrows are two figures, one after the other, so that the arrows lie on top.
  return fixed(96, 96, figure(shape(oval(48, 46, 38), color, { shade: 9, light: 4 })) + figure(triangles, 4))
}

/** `names` run from grade `first` upwards. */
const grades = (draw: (grade: number) => Sprite, first: number, names: string[]) =>
  Object.fromEntries(names.map((name, i) => [name, draw(first + i)]))

/**
 * Makes names that count from 1 with at least two digits: 'tongbantubiao_di' and 7 give
 * 'tongbantubiao_di01' to 'tongbantubiao_di07'. Given to grades with a first grade of 1, the
 * number in the name equals the grade.
 */
const numbered = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, i) => `${prefix}${String(i + 1).padStart(2, '0')}`)

/**
 * Only the two runs at the top number their frames by grade. Elsewhere the number says nothing
 * about it: 'tongbankong_di11' is grade 1, 'tongbankong_di01' grade 6 and 'tongbankong_di04' grade
 * 7, so those are written out one by one and must not be sorted into a run. Fragments begin at
 * grade 4. Where sign gets undefined for its glyph colour, the default cream applies and only the
 * size after it is changed. Some names are repeated in FIRST, which has to follow if an entry
 * moves to another atlas.
 */
export const FRAMES: Record<string, Record<string, Sprite>> = {
  'atlas-Icons': {
    ...grades(itemCell, 1, numbered('tongbantubiao_di', 7)),
    ...grades(gearCell, 1, numbered('zhangbeitubiao_di', 7)),
    // jobs, also the resistances against their damage
    g_xiaotubiao_fangyuzhuanjing: sign('gi:shield', TONE.blue),
    g_xiaotubiao_gedouzhuanjing: sign('gi:punch', TONE.red),
    g_xiaotubiao_shejizhuanjing: sign('gi:crosshair', TONE.orange, '#fff', 0.7),
    g_xiaotubiao_shechunuzhuanjing: sign('gi:hospital-cross', TONE.green),
    // attributes
    g_xioatubiao_gongji: icon(emoji('dagger')),
    g_xioatubiao_shenming: icon(emoji('red-heart')),
    g_xioatubiao_fangyu: icon(emoji('shield')),
    g_xioatubiao_sudu: icon(emoji('running-shoe')),
    // kinds of skill: active, passive
    g_xiaotubiao_jinengzhu: sign('gi:power-lightning', TONE.orange, '#fff', 0.74),
    g_xiaotubiao_jinengbei: sign('gi:infinity', TONE.blue, '#fff', 0.68),
    // medicine
    daojutubiao018: icon(own('potion', 'green')),
    daojutubiao019: icon(own('potion', 'blue')),
    daojutubiao020: icon(own('potion', 'purple')),
    daojutubiao021: icon(own('potion', 'orange')),
    daojutubiao022: icon(own('potion', 'red')),
    g_Buff018: sign('gi:broadsword', TONE.red),
  },
  'atlas-Partner': {
    tongbankong_di11: partnerCard(1),
    tongbankong_di09: partnerCard(2),
    tongbankong_di10: partnerCard(3),
    tongbankong_di02: partnerCard(4),
    tongbankong_di03: partnerCard(5),
    tongbankong_di01: partnerCard(6),
    tongbankong_di04: partnerCard(7),
    g_xioatubiao_jiahao: fixed(
      96,
      96,
      figure(shape('M40,24H56V40H72V56H56V72H40V56H24V40H40Z', '#fffaf0', { shade: 6, line: 0 })),
    ),
  },
  'atlas-HeadFragments': {
    tongbansuipian02: fragmentCell(4),
    tongbansuipian03: fragmentCell(5),
    tongbansuipian01: fragmentCell(6),
    tongbansuipian04: fragmentCell(7),
  },
  'atlas-Public': {
    // medals of the first three, and the plain badge that carries a number
    g_xingxiangmu_haoyou004: icon(emoji('1st-place-medal', { size: 0.94 })),
    g_xingxiangmu_haoyou005: icon(emoji('2nd-place-medal', { size: 0.94 })),
    g_xingxiangmu_haoyou006: icon(emoji('3rd-place-medal', { size: 0.94 })),
    g_xingxiangmu_haoyou011: fixed(
      96,
      96,
      figure(shape('M48,10L82,20V48C82,68,66,80,48,88C30,80,14,68,14,48V20Z', UI.steelLight, { shade: 8 })),
    ),
    // waves of a stage: ordinary, marked, passed; the chest wave is in "atlas-MainLine"
    g_tubiao_dituxiaotubiao05: sign('fe:skull', UI.steel),
    g_tubiao_dituxiaotubiao05B: sign('head:hulk', TONE.red, undefined, 0.72),
    g_tubiao_dituxiaotubiao05D: sign('gi:check-mark', TONE.green, '#fff'),
  },
  'atlas-MainLine': {
    g_tubiao_dituxiaotubiao05C: sign('gi:locked-chest', '#8a5ac8', TONE.gold, 0.72),
    g_diban_guajijiangli001A: pot(0),
    g_diban_guajijiangli001B: pot(1),
    g_diban_guajijiangli001C: pot(2),
    g_diban_guajijiangli001D: pot(3),
    g_diban_guajijiangli001E: pot(4),
    'g_tubiao_dituxiaotubiaoX1.5': speedBadge('x1.5', TONE.blue),
    g_tubiao_dituxiaotubiaox2: speedBadge('x2', TONE.orange),
  },
  'atlas-GuildIcon': {
    qizhidiban004: flag(UI.red, 'plain'),
    qizhidiban002: flag(UI.blue, 'stripes'),
    qizhidiban003: flag(UI.green, 'bands'),
    qizhidiban007: flag(TONE.purple, 'cross'),
    qizhidiban005: flag(UI.yellow, 'slash'),
    qizhidiban006: flag(UI.teal, 'half'),
    qizhidiban001: flag(TONE.pink, 'chevron'),
    qizhidiban008: flag(TONE.dark, 'checks'),
    qizhidiban09: flag(TONE.orange, 'rim'),
    qizhitubiao001: emblem('fist'),
    qizhitubiao002: emblem('wolf-head'),
    qizhitubiao003: emblem('clover'),
    qizhitubiao004: emblem('crown'),
    qizhitubiao005: emblem('rocket'),
    qizhitubiao006: emblem('shark-jaws'),
    qizhitubiao007: emblem('hearts'),
    qizhitubiao008: emblem('crossed-axes'),
    qizhitubiao009: emblem('flat-star'),
  },
  'atlas-Equipment': {
    // backs of the piece buttons: go, pay, one step further or too dear, locked
    g_xingxiangmu_beijingdiban004: button(UI.green),
    g_xingxiangmu_beijingdiban004b: button(UI.blue),
    g_xingxiangmu_beijingdiban005: button(UI.yellow),
    g_xingxiangmu_beijingdiban006: button(UI.grey),
    'g_xingxiangmu_beijingdiban004-grey': button(UI.grey),
    'g_xingxiangmu_beijingdiban005-grey': button(UI.grey),
    // beside the medicine row and the relic row
    g_xingxiangmu_beijingdiban010: icon(emoji('pill')),
    g_xingxiangmu_beijingdiban011: icon(emoji('crystal-ball')),
  },
  'atlas-Task': {
    g_xiaotubiao06_renwu: icon(emoji('glowing-star')),
    g_xiaotubiao06_renwub: icon(emoji('sun')),
  },
  'atlas-City': {
    /** The empty place for a medicine. */
    g_datubiao002: icon(own('potion', 'grey')),
    // tabs of the navigation bar: battle, partners, gear, chests, bag, challenges
    g_anniu006: icon(emoji('crossed-swords', { size: 0.92 })),
    g_anniu004: icon(head('brick')),
    g_anniu005: icon(emoji('rescue-workers-helmet', { size: 0.92 })),
    g_anniu002: icon(shapeIcon('locked-chest', 'orange', { size: 0.92 })),
    g_anniu003: icon(emoji('backpack', { size: 0.92 })),
    g_anniu001: icon(emoji('world-map', { size: 0.92 })),
  },
  /** The empty place for a relic. */
  'atlas-Bag': { g_xiaotubiao006: icon(shapeIcon('crystal-ball', 'grey')) },
  'atlas-Camp': {
    g_yingdi_youxiang009: icon(shapeIcon('strongbox', 'steel', { size: 0.96 })),
    g_yingdi_youxiang010: icon(shapeIcon('strongbox', 'purple', { size: 0.96 })),
    g_yingdi_youxiang011: icon(shapeIcon('strongbox', 'gold', { size: 0.96 })),
  },
  /** The vehicle's assist skills, in the order of their groups. */
  'atlas-Car': {
    g_yingdi_ji003: icon(skill('rocket', 'red')),
    g_yingdi_ji006: icon(skill('shield-echoes', 'blue')),
    g_yingdi_ji001: icon(skill('auto-repair', 'green')),
    g_yingdi_ji005: icon(skill('electric', 'gold', { color: '#ffffff' })),
    g_yingdi_ji002: icon(skill('megaphone', 'orange')),
    g_yingdi_ji007: icon(skill('smoke-bomb', 'purple')),
    g_yingdi_ji004: icon(skill('radar-sweep', 'teal')),
  },
  'atlas-Login': {
    Server_green: light(UI.green),
    Server_red: light(UI.red),
    Server_ash: light('#a9a3b8'),
  },
  'atlas-Battle': {
    g_tiaoguo1: speedKey(1, UI.steelLight),
    g_X2: speedKey(2, UI.yellow),
  },
  'atlas-Activity': {
    jingzhuan006: goldPile(0),
    jingzhuan005: goldPile(1),
    jingzhuan004: goldPile(2),
    jingzhuan003: goldPile(3),
    jingzhuan002: goldPile(4),
    jingzhuan001: goldPile(5),
  },
}
