/*
 * Paints seven studio scenes, each a function that returns SVG markup for a picture 720 wide. A
 * scene is a string put together from back to front: a gradient down to FLOOR, light and scenery,
 * the floor, then the furniture and props that stand on it. Reordering the parts therefore changes
 * what hides what. The scenes share no state, and those that refer to a clip path or filter fetch
 * a new id on each call.
 */
import { line } from '../../draw/details'
import { figure, INK, newId, oval, randoms, rrect, shape, star } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { skyline } from '../../scenes/houses'
import { bunting, gradient, props, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { foe, hero } from '../../ui/stills'
import { FLOOR, floor, wedge } from './floor'

/** Programmes from the studio. */

/** A heavy cloud that rains presents. */
function shower(x: number, y: number, size: number, what: string, drops: [number, number, number][]) {
  // The cloud is drawn round the origin, as are the drops, so that the group's translate and scale
  // can place and size the whole shower at once.
  const puff = shape(
    'M-70,22A28,28 0 0 1 -54,-24A42,42 0 0 1 20,-40A34,34 0 0 1 64,-12A19,19 0 0 1 68,22Z',
    '#ffffff',
    { shade: 14, light: 0, line: 0 },
  )
  // Each drop trails a streak that starts 34 above its centre and runs 12 further up. For a drop
  // at 70 that is from 36 to 24, just under the cloud, whose flat base lies at 22.
  const streaks = drops.map(([dx, dy]) => `M${dx},${dy - 34}v-12`).join('')
  // The cloud goes last because streaks of high drops reach into it: at a dy of 50 the streak runs
  // from 16 to 4 and must stay hidden.
  return (
    `<g transform="translate(${x} ${y}) scale(${size})">${line(streaks, '#fff', 4, 0.8)}` +
    drops.map(([dx, dy, turn]) => drawSymbol(what, { x: dx, y: dy, size: 42, turn, line: 3.6 })).join('') +
    `${figure(puff, 4)}</g>`
  )
}

/** The morning show: a sleepy man before the map of the town, and what will fall from the sky today. */
function weather(): string {
  // url(#...) finds its target by id, so the clip needs one that no other drawing in the same
  // document uses.
  const clip = newId()
  // The opening of the board, from 262 to 668 across and from 336 to 580 down. The frame and the
  // sky follow these numbers, but the land, houses and figures on the map have page coordinates of
  // their own and must be moved by hand.
  const [x, y, w, h] = [262, 336, 406, 244]
  // The land reaches past the opening on the left, right and bottom, so the clip cuts off its
  // outline there and it seems to run on behind the frame.
  const land = shape(
    'M250,470C300,430,330,452,380,428C430,404,470,440,520,424C580,404,640,430,710,412V600H250Z',
    '#a4dc62',
    { shade: 0, light: 5, line: 0 },
  )
  const map =
    gradient(y, y + h, '#3fb2f0', '#8fe0fa') +
    halo(640, 350, 120, '#fff3a8', 0.9) +
    figure(land, 3, '#4f9a4a') +
    `<path d="M250,560C360,500,420,560,500,520S640,500,710,520" fill="none" stroke="#f6e6b8" stroke-width="15"/>` +
    props(['house', 330, 500, 60], ['derelict-house', 636, 500, 58], ['evergreen-tree', 400, 496, 46]) +
    foe('walker', { x: 466, y: 550, scale: 0.42, action: 'win', frame: 12 }) +
    foe('clerk', { x: 588, y: 552, scale: 0.42, action: 'win', frame: 20 })
  // Three filled plates, 12, 8 and 3 units larger than the opening on each side, make the frame.
  // Each covers the middle of the one before, which leaves an ink band of 4, a cream one of 5 and
  // an ink one of 3.
  const board =
    `<clipPath id="${clip}"><path d="${rrect(x, y, w, h, 20)}"/></clipPath>` +
    `<path d="${rrect(x - 12, y - 12, w + 24, h + 24, 30)}" fill="${INK}"/><path d="${rrect(x - 8, y - 8, w + 16, h + 16, 26)}" fill="#fff6e0"/><path d="${rrect(x - 3, y - 3, w + 6, h + 6, 22)}" fill="${INK}"/>` +
    `<g clip-path="url(#${clip})">${map}</g>`
  // The bars cross at 132,396, the exact middle of a pane that starts at 34,318 and measures 196
  // by 156. Moving the pane means moving them too.
  const window =
    figure([
      shape(rrect(34, 318, 196, 156, 16), '#7fd4f6', {
        shade: 0,
        in: '<circle cx="180" cy="380" r="60" fill="#fff3b0" opacity=".5"/><circle cx="180" cy="380" r="34" fill="#fff3b0"/><path d="M30,450Q90,420,140,446T240,436V480H30Z" fill="#8fd058"/>',
      }),
    ]) + line('M132,322V470M38,396H226', '#fff6e0', 8)
  // The showers follow the board and lie outside its clip. Their drops are scaled with the cloud:
  // the coin at 8,96 in a shower of size 0.86 at 350,386 lands near 357,469.
  return (
    gradient(0, FLOOR, '#ffb08a', '#ffc98e', '#ffe3a6') +
    wedge(130, 470, 18, '#fff3c0', 0.45) +
    halo(130, 450, 260, '#fff6c8', 0.9) +
    window +
    bunting(-10, 730, 40, 34, ['#f25a48', '#fff6e0', '#3fa6f5', '#ffce3a']) +
    floor('#d98a5a') +
    board +
    shower(350, 386, 0.86, 'fe:coin', [
      [-36, 70, 10],
      [8, 96, -14],
      [46, 62, 20],
    ]) +
    shower(530, 384, 1.12, 'fe:chocolate-bar', [
      [-52, 50, -20],
      [-4, 92, 16],
      [50, 52, -8],
    ]) +
    props(['bed', 62, 626, 160], ['seven-oclock', 132, 296, 76], ['framed-picture', 450, 296, 84])
  )
}

/** Teleshopping: a revolving stage full of parcels under bulbs. */
function shopping(): string {
  // Thirteen bulbs 60 apart span 0 to 720, so the outer two are cut in half by the edges. Odd ones
  // are paler and hang 6 lower, which makes the string look uneven.
  const bulbs = Array.from(
    { length: 13 },
    (_, i) =>
      `<circle cx="${i * 60}" cy="${330 + (i % 2) * 6}" r="10" fill="${i % 2 ? '#fff6c0' : '#ffce3a'}" stroke="${INK}" stroke-width="3"/>`,
  )
  // Strips 40 wide at every 80 leave gaps of the same width, through which the gradient shows as
  // the lighter fold.
  const curtain = Array.from(
    { length: 10 },
    (_, i) => `<path d="M${i * 80},0h40v640h-40Z" fill="#c83a78" opacity=".35"/>`,
  )
  return (
    gradient(0, FLOOR, '#e0508e', '#f27aa8', '#ffb0c4') +
    curtain.join('') +
    halo(480, 470, 260, '#fff0c8', 0.95) +
    figure(shape(star(480, 440, 16, 152, 124), '#ffce3a', { shade: 8, light: 5 })) +
    bulbs.join('') +
    floor('#8a4ab0') +
    figure(shape(oval(480, 566, 196, 26), '#fff6e0', { shade: 10 })) +
    props(
      ['teddy-bear', 480, 520, 170],
      ['wrapped-gift', 386, 566, 122],
      ['shopping-bags', 586, 564, 112],
      ['wrapped-gift', 478, 574, 92, { turn: 6 }],
    )
  )
}

/** The cooking show: tins, tins and a pan. */
function kitchen(): string {
  // A grid of 40, gathered into one path so that a single stroke draws it. The uprights stop at
  // 606.
  const tiles =
    Array.from({ length: 16 }, (_, i) => `M0,${i * 40}H720`).join('') +
    Array.from({ length: 18 }, (_, i) => `M${i * 40},0V606`).join('')
  // The step of 66 is less than the size of 78, so neighbours stand close. Each higher row starts
  // 33 further right, half a step, and has one tin fewer: 350, 416, 482 and so on below, 383, 449,
  // 515 above, which puts each tin over a gap.
  const tins = (y: number, from: number, count: number): [string, number, number, number][] =>
    Array.from({ length: count }, (_, i) => ['canned-food', from + i * 66, y, 78])
  return (
    gradient(0, FLOOR, '#8fe0c0', '#c8f2d0', '#f0f8d0') +
    line(tiles, '#fff', 4, 0.6) +
    floor('#c98a5a') +
    figure(shape(rrect(290, 572, 420, 60, 12), '#f0a860', { shade: 8 })) +
    props(...tins(576, 350, 5), ...tins(510, 383, 4), ...tins(444, 416, 3), [
      'fork-and-knife-with-plate',
      322,
      430,
      92,
    ])
  )
}

/** The magician's table. */
function magic(): string {
  // The control point lies 22 to the right, but a quadratic curve goes only half that far, so each
  // fold bulges by 11.
  const folds = Array.from({ length: 12 }, (_, i) => `M${i * 64},0Q${i * 64 + 22},330,${i * 64},606`).join('')
  // The rectangle is centred on the origin, so a card turns about its own middle and the symbol
  // stays centred. Symbols are passed without "fe:", which is added here.
  const card = (x: number, y: number, turn: number, symbol: string) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${figure(
      shape(rrect(-34, -48, 68, 96, 10), '#fffaf0', { shade: 5 }),
    )}${drawSymbol(`fe:${symbol}`, { x: 0, y: 0, size: 46, line: 3 })}</g>`
  // The rabbit is listed before the hat so that the hat covers its lower part. The hat is turned
  // by 180 degrees to stand with its opening up.
  return (
    gradient(0, FLOOR, '#123a5a', '#1f7f8c', '#4fc0b0') +
    line(folds, '#0f5a6a', 12, 0.5) +
    halo(480, 430, 260, '#fff6c8', 0.8) +
    floor('#6a4a9a') +
    card(330, 390, -22, 'coin') +
    card(424, 344, -8, 'wrapped-gift') +
    card(530, 344, 8, 'calendar') +
    card(624, 390, 22, 'gem-stone') +
    figure(shape(rrect(330, 540, 300, 90, 14), '#c83a6a', { shade: 10, light: 5 })) +
    props(['rabbit-face', 480, 496, 104], ['top-hat', 480, 566, 150, { turn: 180 }], ['dove', 660, 470, 70])
  )
}

/** The late show: a sofa above the roofs of the town. */
function lateShow(): string {
  const random = randoms(3)
  // The posts are drawn over the skyline but under the floor, which turns the town into a view
  // through a window.
  return (
    gradient(0, FLOOR, '#20235a', '#46408a', '#c8709a') +
    stars([
      [320, 250, 8],
      [420, 320, 6],
      [620, 270, 9],
      [540, 350, 6],
    ]) +
    skyline(600, '#5a4a9a', random, 190, 15) +
    line('M250,0V606M476,0V606M702,0V606', '#8a5a3a', 16) +
    floor('#a8433f') +
    figure(shape(oval(480, 612, 230, 20), '#f2b13a', { shade: 6 })) +
    props(
      ['couch-and-lamp', 480, 600, 230],
      ['crown', 412, 440, 84, { turn: -8 }],
      ['potted-plant', 664, 606, 116],
    )
  )
}

/** Who comes out of the heart? Nobody knows, but it shines. */
function blindDate(): string {
  // The outline is symmetrical about x 0, so a change on one side has to be repeated with the
  // opposite sign on the other. Scaled by 1.5 at y 446, its tip at 96 comes down to 590.
  const heart =
    'M0,96C-170,-20,-110,-130,-40,-118C-16,-114,-4,-100,0,-84C4,-100,16,-114,40,-118C110,-130,170,-20,0,96Z'
  const shadows = hero('tomas', { x: 480, y: 560, scale: 1.15, shadow: false })
  // The filter adds up red, green and blue, weighs the sum and adds a gold offset, while alpha
  // stays as it is. Black becomes .62 .42 .04, and white is capped at 1 1 and reaches .28 in blue,
  // so the figure keeps its shading but loses its own colours. SVG filters calculate in linearRGB
  // by default, so these numbers don't match hex values directly.
  const gold = newId()
  return (
    gradient(0, FLOOR, '#7a3aa8', '#c85ac0', '#ffa0c0') +
    wedge(480, 440, 20, '#fff', 0.16) +
    halo(480, 430, 230, '#fff0b8', 0.9) +
    `<g transform="translate(480 446) scale(1.5)">${figure(shape(heart, '#ff5a7a', { shade: 10, light: 6 }), 4)}</g>` +
    `<filter id="${gold}"><feColorMatrix values=".2 .2 .2 0 .62 .2 .2 .2 0 .42 .08 .08 .08 0 .04 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${gold})">${shadows}</g>` +
    floor('#8a4ab0') +
    props(
      ['bouquet', 320, 606, 100],
      ['rose', 640, 600, 90],
      ['sparkling-heart', 636, 380, 70],
      ['sparkling-heart', 322, 372, 54],
    )
  )
}

/** Morning gymnastics: fourteen days until the new you. */
function gym(): string {
  // Nine rungs, from 330 down to 586 in steps of 32, between the posts at 280 and 420.
  const bars = Array.from({ length: 9 }, (_, i) => `M280,${330 + i * 32}H420`).join('')
  // Both figures play the same action, and their different frame numbers keep them from striking
  // the same pose.
  return (
    gradient(0, FLOOR, '#ffd45a', '#ffe89a', '#fff6d0') +
    wedge(500, 400, 16, '#ffb43a', 0.35) +
    line('M280,300V606M420,300V606', '#b8733a', 12) +
    line(bars, '#d8935a', 9) +
    floor('#4fae8a') +
    foe('walker', { x: 500, y: 596, scale: 0.8, action: 'win', frame: 12 }) +
    foe('diva', { x: 620, y: 600, scale: 0.8, action: 'win', frame: 20 }) +
    props(['stopwatch', 560, 392, 84], ['soccer-ball', 360, 612, 60])
  )
}

/**
 * The shorthand makes each function's name its key, so renaming a function also renames the
 * programme. The functions are handed over uncalled, and a scene is drawn only when someone calls
 * it.
 */
export const STUDIO = { weather, shopping, kitchen, magic, lateShow, blindDate, gym }
