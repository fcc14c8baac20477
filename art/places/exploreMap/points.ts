/*
 * Builds the markers of the exploration map as sprites, once, while the module loads. A marker is
 * a person, a foe or an icon near the lower edge of a shared canvas, with a coloured sign over it:
 * person, monster and thing prepare the lower part and hand it to point, which adds the sign and
 * fixes the size. HOME is a larger picture put together by camp and joins the markers in the same
 * atlas.
 */
import type { Sprite } from '../../draw/atlas'
import { dark, figure, oval, pole, rrect, shape } from '../../draw/draw'
import type { PartnerKey } from '../../figures/cast'
import type { MonsterKey } from '../../figures/foes'
import { drawSymbol } from '../../icons/icon'
import { fixed } from '../../ui/plates'
import { foe, hero, vehicleStill } from '../../ui/stills'

/** What waits on the map. Somebody or something stands on the tile; the sign above tells what it means. */

const WIDTH = 124
const HEIGHT = 164
/**
 * Ground level, 12 units above the lower edge. The shadow of a thing reaches down to 151 + 7 = 158
 * and so stays inside the frame.
 */
const FOOT = 152

/** One colour for one meaning. */
const KIND = {
  talk: ['#3fa6f5', 'fe:speech-balloon'],
  fight: ['#f25a48', 'fe:crossed-swords'],
  prize: ['#ffc22e', 'fe:wrapped-gift'],
  friend: ['#6ccb45', 'fe:handshake'],
  elite: ['#b068f2', 'fe:crown'],
} as const
type Kind = keyof typeof KIND

/**
 * Here y is the centre of the disc, and the tip of the tail hangs 28 below it. At the usual 24 the
 * disc spans 3 to 45 and the tip ends at 52.
 */
function sign(kind: Kind, y: number): string {
  const [color, symbol] = KIND[kind]
  const drop = [
    shape(`M-9,14L0,28L9,14Z`, dark(color, 0.12), { shade: 0, light: 0, line: 0 }),
    shape(oval(0, 0, 21), color, { shade: 5, light: 3, line: 0 }),
  ]
  return `<g transform="translate(${WIDTH / 2} ${y})">${figure(drop, 3.4)}<circle r="15.5" fill="#fff8e6"/>${drawSymbol(symbol, { x: 0, y: 0, size: 25, line: 1.9 })}</g>`
}

const point = (kind: Kind, standing: string, top = 24): Sprite =>
  fixed(WIDTH, HEIGHT, standing + sign(kind, top))
const person = (kind: Kind, key: PartnerKey, action = 'idle', frame = 8) =>
  point(kind, hero(key, { x: WIDTH / 2, y: FOOT, scale: 0.4, action, frame }))
const monster = (kind: Kind, key: MonsterKey) =>
  point(kind, foe(key, { x: WIDTH / 2, y: FOOT, scale: 0.4, action: 'idle', frame: 8 }))
/**
 * The sign follows the size. For 56 it sits at 152 - 56 - 26 = 70 with its tip at 98, while the
 * icon is centred at 126.24, so a square of 56 starts at 98.24 and the two just meet.
 */
const thing = (kind: Kind, symbol: string, size = 62, color?: string) =>
  point(
    kind,
    `<ellipse cx="${WIDTH / 2}" cy="${FOOT - 1}" rx="${size * 0.46}" ry="7" fill="#3b2447" opacity=".28"/>` +
      drawSymbol(symbol, { x: WIDTH / 2, y: FOOT - size * 0.46, size, color, line: 3 }),
    FOOT - size - 26,
  )

/** A brass telescope. */
const telescope = figure(
  [
    shape(rrect(2, -9, 30, 18, 4), '#8a5a3c', { shade: 4 }),
    shape(rrect(28, -12, 32, 24, 4), '#ffc22e', { shade: 5 }),
    shape(rrect(56, -15, 12, 30, 5), '#d9902e', { shade: 5 }),
  ],
  4,
)

/** The squad's bus and its soup; the reporter looks out for what hides in the clouds. */
function camp(): string {
  const mast = [
    pole('M30,126V44', '#8a94b8', 5),
    shape('M33,42L72,54L33,67Z', '#f25a48', { shade: 3, light: 2 }),
  ]
  // The arm has to be added after the telescope, so that the hand at 139,89 lies over the tube.
  const arm = [
    pole('M116,106L137,92', '#e8d2a0', 10),
    shape(oval(139, 89, 7), '#9a5a3c', { shade: 2, light: 0 }),
  ]
  return (
    '<ellipse cx="122" cy="230" rx="112" ry="16" fill="#3b2447" opacity=".26"/>' +
    figure(mast, 3.4) +
    hero('nina', { x: 100, y: 142, scale: 0.46, held: ' ' }) +
    `<g transform="translate(121 82) rotate(-12) scale(.56)">${telescope}</g>` +
    figure(arm, 2) +
    `<g transform="translate(116 224) scale(.56)">${vehicleStill('bus', 0)}</g>` +
    '<ellipse cx="242" cy="238" rx="26" ry="7" fill="#3b2447" opacity=".26"/>' +
    drawSymbol('fe:wood', { x: 242, y: 232, size: 34, turn: 90, line: 2.6 }) +
    drawSymbol('fe:fire', { x: 242, y: 208, size: 46, line: 3 })
  )
}

export const HOME: Sprite = fixed(276, 250, camp())

/** Who has something to say on the trips. */
const PERSONS = ['kai', 'bella', 'nora', 'poppy', 'tyrell', 'wyatt', 'sal', 'ollie'] as const
/**
 * The const tuples keep the literal names; widened to string they would not pass as MonsterKey.
 */
const CREATURES = [
  ...([
    'jelly',
    'papery',
    'clerk',
    'washer',
    'teddy',
    'diva',
    'panda',
    'prickle',
    'fungo',
    'ratty',
    'binny',
  ] as const),
  ...([
    'guard',
    'pigeon',
    'jack',
    'builder',
    'walker',
    'chef',
    'vacuum',
    'toadie',
    'gobbo',
    'cheesy',
    'toaster',
  ] as const),
]

/**
 * Generated names look like talk-kai. A later entry replaces an earlier one of the same name, here
 * and again where the atlas spreads this table after MAP and CLOUDS.
 */
export const POINTS: Record<string, Sprite> = {
  ...Object.fromEntries(PERSONS.map(key => [`talk-${key}`, person('talk', key)])),
  ...Object.fromEntries(CREATURES.map(key => [`talk-${key}`, monster('talk', key)])),
  task001: person('talk', 'mabel'),
  task002: monster('fight', 'walker'),
  task003: thing('prize', 'fe:wrapped-gift', 56),
  task004: person('friend', 'connor', 'win', 10),
  task005: monster('elite', 'chef'),
  task006: monster('talk', 'toaster'),
  task007: monster('talk', 'guard'),
  task008: monster('talk', 'chef'),
  task009: monster('talk', 'pigeon'),
  task010: person('talk', 'nina'),
  task011: monster('fight', 'gobbo'),
  task012: monster('fight', 'pigeon'),
  task015: thing('prize', 'gi:locked-chest', 58, '#ff9a2e'),
  task023: person('friend', 'gus'),
}
