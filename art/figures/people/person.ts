/*
 * Assembles a whole person from a partial look and returns one SVG string per slot name. `person`
 * fills in the defaults, then collects the head, the eyes, the mouths and the clothes, each drawn
 * round the origin of its own bone. Within a drawing the order of the list decides what covers
 * what. Optional slots are left out of the result when the look does not ask for them.
 */
import { line, tape } from '../../draw/details'
import { dark, detail, figure, oval, rrect, type Shapes, shape } from '../../draw/draw'
import { BACKS, OFF_HAND, top } from './clothes'
import { BEARDS, GLASSES, WEAR } from './extras'
import { blush, eyeParts, MOUTH, MOUTHS } from './eyes'
import { FACE, NOSE, warm } from './face'
import { hair } from './hair'
import { HATS, type HatName } from './hats'
import { type Look, PLAIN_LOOK } from './look'

/** SVG drawings by the slot that shows them. */
export type Parts = Record<string, string>

/**
 * These hats leave no room for the ear, so `head` drops it when one of them is worn. A new hat
 * that covers the ears has to be added here.
 */
const OVER_THE_EARS: HatName[] = ['headset', 'bear', 'aviator', 'space', 'knight']
const TRUNK = 'M-25,0C-31,-26,-27,-50,-16,-60C-4,-65,10,-65,20,-60C30,-48,31,-24,26,0C14,7,-12,7,-25,0Z'

/** Draws a person, each part round the origin of its bone, looking to the right. */
export function person(given: Partial<Look>): Parts {
  // A key that is present but undefined still overrides the default, so leave out what should stay
  // plain.
  const look = { ...PLAIN_LOOK, ...given }
  return { pifu头: head(look), ...eyeParts(look), pifu嘴: MOUTH[look.mouth], ...MOUTHS, ...clothes(look) }
}

function head(look: Look): string {
  const { back, front, coversEar } = hair(look.hair, look.hairColor)
  // Yields markup just for names in GLASSES; other wear is drawn in `clothes`, in the hat's slot.
  const wear = look.wear && look.wear in GLASSES && GLASSES[look.wear as keyof typeof GLASSES]
  const earless = coversEar || (look.hat && OVER_THE_EARS.includes(look.hat))
  const ear = shape(oval(-24, -42, 10, 13), look.skin, {
    light: 0,
    shade: 4,
    in: line('M-27,-47Q-20,-42,-26,-37', warm(look.skin, 0.4), 3),
  })
  // Back hair lies behind the face, and glasses and beard lie under the front hair. The ear comes
  // last and would show on top of hair that is meant to cover it, hence the `earless` test.
  return figure([
    back,
    shape(FACE[look.face], look.skin, { shade: 8, over: complexion(look) }),
    wear && detail(wear),
    look.beard && BEARDS[look.beard](look.hairColor),
    front,
    !earless && ear,
  ])
}

function complexion(look: Look): string {
  const { skin } = look
  // Unset flags leave gaps that must be filtered out, as `join` would write a flag of false as the
  // word "false". The nose is last, so face paint stays beneath it.
  return [
    `<g fill="${blush(skin)}" opacity=".7"><ellipse cx="-7" cy="-24" rx="9" ry="6"/><ellipse cx="52" cy="-25" rx="6" ry="6"/></g>`,
    look.freckles &&
      `<g fill="${warm(skin, 0.4)}"><circle cx="-10" cy="-30" r="1.8"/><circle cx="-4" cy="-27" r="1.8"/><circle cx="-12" cy="-23" r="1.8"/></g>`,
    look.wrinkles &&
      line('M-8,-29Q4,-25,16,-29M34,-29Q42,-26,52,-29M6,-82Q26,-86,44,-82', warm(skin, 0.35), 2.5),
    look.plaster && tape(2, -72, 24, 10, -18, '#ffd9a0'),
    look.paint && `<path d="M-20,-32L8,-28V-22L-20,-25ZM34,-29L62,-32V-26L34,-23Z" fill="${look.paint}"/>`,
    NOSE[look.nose](skin),
  ]
    .filter(Boolean)
    .join('')
}

function clothes(look: Look): Parts {
  // Bare arms are the same sleeve shapes in skin colour; there is no separate drawing.
  const sleeve = look.bareArms ? look.skin : look.c1
  const glove = look.glove ?? look.skin
  const upperArm = figure(
    shape('M-10,-6C-10,-13,10,-13,11,-5L9,22C8,29,-8,29,-9,22Z', sleeve, { shade: 4 }),
    4,
  )
  // The sleeve ends at y 13 and the hand starts at 6.5, so the hand covers the cuff without a gap.
  const forearm = figure(
    [
      shape('M-8,-4C-8,-9,8,-9,8.5,-4L8.5,13H-8.5Z', sleeve, { shade: 0 }),
      shape(oval(0, 17, 11.5, 10.5), glove, {
        shade: 5,
        in: line('M2,12V19M-4,13V19', dark(glove, 0.35), 2),
      }),
    ],
    4,
  )
  // Shares the hand's centre (0, 17) but is a unit smaller each way, so it fits over the open
  // hand.
  const fist = figure(
    shape(oval(0, 17, 10.5, 9.5), glove, { shade: 4, in: line('M-3,21V15M3,21V15', dark(glove, 0.4), 2.5) }),
    3.5,
  )
  // The shoe starts at y 22 and hides the trouser hem at 24. The sole's rectangle overruns the
  // shoe on purpose and is clipped to it.
  const leg = figure(
    [
      shape('M-13,-8H12L11,24H-12Z', look.pants, {
        shade: 0,
        in: look.patch && tape(-1, 8, 15, 10, 8, look.patch),
      }),
      shape('M-14,22C-14,18,8,18,11,22C22,25,27,33,25,41H-14Z', look.shoes, {
        in: `<path d="M-20,36H30V44H-20Z" fill="#fff3d9"/>${line('M6,24L12,29M2,27L8,32', '#fff3d9', 2.5)}`,
      }),
    ],
    4,
  )
  // both sides share their drawings; the rig darkens the far ones
  const parts: Parts = {
    yifu右脚: leg,
    yifu左脚: leg,
    yifu右臂: upperArm,
    yifu左臂: upperArm,
    yifu右手: forearm,
    yifu左手: forearm,
    yifu右手前: fist,
    yifu躯体: trunk(look),
  }
  // The key is missing, not empty, when nothing is worn on the back; the same holds for the left
  // hand.
  if (look.back) parts.tk001 = figure(BACKS[look.back](look.backColor))
  if (look.offHand) parts.yifu左手前 = OFF_HAND[look.offHand]()
  // The hat follows the face gear and so lies over its straps.
  const onHead: Shapes = [
    look.wear && look.wear in WEAR && WEAR[look.wear as keyof typeof WEAR](look.wearColor),
    look.hat && HATS[look.hat](look.hatColor),
  ]
  // Repeats the tests above so that no empty drawing is made. Plain glasses do not count, being
  // part of the head already.
  if (look.hat || (look.wear && look.wear in WEAR)) parts.帽子 = figure(onHead)
  return parts
}

function trunk(look: Look): string {
  // `out` may be undefined and goes into the list as it is.
  const { in: pattern, out, noBelt } = top(look.top, look.c1, look.c2)
  const leather = dark(look.pants, 0.35)
  // Wider than the trunk, whose clip trims it. It is added after the pattern, so it covers the
  // lower ends of panels and stripes.
  const belt = `<path d="M-40,-9H40V0H-40Z" fill="${leather}"/><rect x="4" y="-11" width="14" height="12" rx="3" fill="#ffce3a" stroke="#8a5a20" stroke-width="2"/>`
  return figure([
    shape(TRUNK, look.c1, { shade: 7, in: pattern + (noBelt ? '' : belt) }),
    out,
    look.scarf && scarf(look.scarf),
  ])
}

/**
 * The hanging end comes first and slightly darker, so that the band round the neck covers where it
 * starts.
 */
const scarf = (color: string): Shapes => [
  shape('M-14,-62C-30,-56,-44,-46,-50,-34C-38,-34,-24,-42,-12,-52Z', dark(color, 0.12)),
  shape(rrect(-22, -68, 50, 17, 8), color, {
    in: line('M-10,-66L-6,-52M8,-66L10,-52', dark(color, 0.3), 2.5),
  }),
]
