/*
 * Draws a pumpkin on tyres in two states, and the tongue that belongs to it. Both states go
 * through one function that shares the body, nose and hat and swaps the rest of the face: open
 * eyes and a lit mouth with heads in it, or shut eyes, cheeks and a shoe. Holes in the rind are
 * made by one helper, which the hippo uses too, together with the mouth's outline. Pieces are
 * joined from back to front, so their order is their depth.
 */
import { glint, tape } from '../../draw/details'
import { figure, INK, newId, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { haze } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** A hole in the rind with light behind it; its upper edge shows how thick the rind is. */
export function carved(d: string, light = '#ffe45a', deep = 10): string {
  // The clip stays in place while the light is moved down by deep, so a strip of rind stays bare
  // along the upper edge: with deep 16, light that would begin at y 432 begins at 448. Every hole
  // needs an id of its own, because a picture holds several and a repeated id would clip one hole
  // with another's outline.
  const clip = newId()
  return (
    `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="10" stroke-linejoin="round"/>` +
    `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})"><path d="${d}" fill="#c9552a"/>` +
    `<path d="${d}" transform="translate(0 ${deep})" fill="${light}"/></g>`
  )
}

/**
 * Mirrored around x 380, with corners at 166 and 594 and its lowest point at y 724. It serves both
 * as a hole and as a clip for what stands inside, here and in the hippo, so a change moves both
 * mouths.
 */
export const MOUTH =
  'M166,432Q176,408,204,420Q380,478,556,420Q584,408,594,432Q612,560,540,650Q470,724,380,724Q290,724,220,650Q148,560,166,432Z'

/** Cheeks, shut eyes and somebody's shoe. */
function fullMouth(): string[] {
  // The glint is always 36 left of the middle, so both cheeks are lit from the same side: at x 170
  // for the cheek at 206, and at 518 for the one at 554.
  const cheek = (x: number) =>
    figure(
      shape(oval(x, 566, 118, 104), '#ffab45', {
        shade: 16,
        light: 10,
        line: 3,
        in: `<ellipse cx="${x}" cy="570" rx="62" ry="44" fill="#ff6f4a" opacity=".45"/>`,
      }),
      0,
    ) + glint(x - 36, 506, 26, 12, -24, 0.55)
  const shut = (side: number) => {
    // Distance from the middle to a real x: at(46) is 334 for side -1 and 426 for side 1, so one
    // path gives both eyes.
    const at = (x: number) => 380 + side * x
    return carved(
      `M${at(46)},372Q${at(120)},286,${at(204)},362Q${at(212)},384,${at(192)},386Q${at(122)},330,${at(62)},392Q${at(42)},392,${at(46)},372Z`,
      '#ffe45a',
      7,
    )
  }
  const crumb = (name: string, x: number, y: number, size: number, turn: number) =>
    drawSymbol(`fe:${name}`, { x, y, size, turn, line: 3.4 })
  // The order matters: the cheeks cover the corners of the face before the closed mouth is cut,
  // and the shoe comes after the mouth so that it sticks out of it.
  return [
    shut(-1),
    shut(1),
    cheek(206),
    cheek(554),
    carved(
      'M262,580Q300,548,336,576Q380,606,424,576Q462,548,498,580Q506,604,482,606Q452,588,424,610Q380,636,336,610Q306,588,278,606Q254,604,262,580Z',
      '#ffd23a',
      8,
    ),
    `<g transform="translate(418 600) rotate(24)">${figure(
      [
        shape('M-26,-24H26V22H-26Z', '#4a6ac0', { shade: 4 }),
        shape('M-30,18H30V44Q66,44,74,66Q76,82,62,82H-30Q-38,82,-38,72V28Q-38,18,-30,18Z', '#f25a48', {
          shade: 9,
          light: 4,
          in: '<path d="M-40,70H80V84H-40Z" fill="#fff6e6"/><path d="M20,40l14,-8M32,48l14,-8" stroke="#fff" stroke-width="6" stroke-linecap="round"/>',
        }),
      ],
      5,
    )}</g>`,
    crumb('candy', 262, 672, 54, -20),
    crumb('lollipop', 548, 704, 62, 40),
    crumb('candy', 330, 724, 44, 30),
  ]
}

/** 760 x 800; it stands on y 770, and whoever is wished for stands in its mouth. */
export const pumpkin = () => drawn(false)
/** Its mouth is full: the draw is on. */
export const chewing = () => drawn(true)

/**
 * The body comes first and the hat last in both states; full decides what is put between them.
 */
function drawn(full: boolean): string {
  // The outer lobes are listed first and the middle one last, so each inner lobe overlaps its
  // neighbours and the ribs of the pumpkin appear. The middle one is also the tallest, from y 250
  // to 750.
  const lobe = (x: number, rx: number, ry: number, color: string) =>
    shape(oval(x, 500, rx, ry), color, { shade: 26, light: 9, line: 3 })
  // The tread marks start at x - 70 and are 140 wide, 4 more on either side than the tyre, so they
  // reach its edges. Seven of them, 24 apart, run from y 622 to 766.
  const tyre = (x: number) => [
    shape(rrect(x - 66, 610, 132, 164, 44), '#575080', {
      shade: 12,
      light: 6,
      in: Array.from(
        { length: 7 },
        (_, i) =>
          `<path d="M${x - 70},${622 + i * 24}l70,12l70,-12" fill="none" stroke="#3d3566" stroke-width="7"/>`,
      ).join(''),
    }),
  ]
  const body: Shapes = [
    tyre(120),
    tyre(640),
    lobe(166, 130, 206, '#f07a24'),
    lobe(594, 130, 206, '#f07a24'),
    lobe(252, 164, 238, '#fa8c2a'),
    lobe(508, 164, 238, '#fa8c2a'),
    lobe(380, 170, 250, '#ff9e35'),
  ]
  const hat: Shapes = [
    shape(oval(392, 262, 158, 34), '#5b3a9a', { shade: 9, light: 5 }),
    shape(
      'M296,254Q330,130,372,44Q398,2,448,20Q470,30,452,46Q428,52,430,78Q452,170,488,252Q392,290,296,254Z',
      '#6a45b4',
      {
        shade: 12,
        light: 6,
        in:
          '<path d="M270,206Q392,250,500,204V250Q392,292,270,250Z" fill="#ff8a2e"/>' +
          '<path d="M320,138Q392,164,470,134V160Q392,192,310,164Z" fill="#fff4dc"/>',
      },
    ),
  ]
  // The outline and pupil are mirrored through at, but the gleam's 8 is taken off afterwards. It
  // therefore sits left of the pupil in both eyes, at 268 and 476.
  const eye = (side: number) => {
    const at = (x: number) => 380 + side * x
    const d = `M${at(56)},396Q${at(60)},316,${at(112)},302Q${at(178)},292,${at(196)},362Q${at(200)},392,${at(184)},396Q${at(120)},412,${at(56)},396Z`
    return (
      carved(d) +
      figure(shape(oval(at(104), 368, 23, 27), '#4a2a5a', { shade: 0, light: 0, line: 0 }), 0) +
      glint(at(104) - 8, 357, 8, 9, 0, 0.95)
    )
  }
  // Here x is the middle and y the top. A tooth narrows by 5 on each side: 58 wide at x 250 goes
  // from 221..279 to 226..274. Its top at y 424 lies above the lip, which passes there at about
  // 433, so the mouth's clip cuts it to fit.
  const tooth = (x: number, y: number, w: number, h: number) =>
    shape(
      `M${x - w / 2},${y}H${x + w / 2}L${x + w / 2 - 5},${y + h}Q${x},${y + h + 8},${x - w / 2 + 5},${y + h}Z`,
      '#ffab4a',
      {
        shade: 7,
        light: 0,
        line: 0,
      },
    )
  // The id inside carved isn't handed out, so what stands in the mouth needs a second clip with
  // the same outline.
  const clip = newId()
  // The clip group opens in one entry and closes in a later one, so anything put between them is
  // cut to the mouth, and neither may go without the other. The inner halo is moved down by 16 to
  // match the depth given to carved. The table of heads mixes names and numbers without being
  // constant, so its values are turned into numbers with a plus.
  return [
    figure(body, 6),
    glint(96, 420, 15, 52, 14, 0.4),
    glint(214, 318, 13, 34, 26, 0.45),
    glint(664, 430, 11, 44, -14, 0.3),
    tape(612, 330, 66, 24, 38, '#ffd9b0'),
    tape(612, 330, 66, 24, -38, '#ffd9b0'),
    // light that falls out of the mouth onto the rind
    halo(380, 560, 185, '#ffe27a', 0.55),
    carved('M380,384L404,416Q380,428,356,416Z', '#ffe45a', 6),
    ...(full
      ? fullMouth()
      : [
          eye(-1),
          eye(1),
          carved(MOUTH, '#ffb93a', 16),
          `<clipPath id="${clip}"><path d="${MOUTH}"/></clipPath><g clip-path="url(#${clip})">`,
          `<g transform="translate(0 16)">${halo(380, 580, 250, '#fff6c0', 1, 0.2)}</g>`,
          // the party inside
          haze(
            [
              ['max', 232, 604, 150],
              ['walker', 300, 560, 112],
              ['luna', 528, 600, 160],
              ['toadie', 455, 566, 110],
            ]
              .map(([who, x, y, size]) => drawSymbol(`head:${who}`, { x: +x, y: +y, size: +size }))
              .join(''),
            '#d9702a',
            0.66,
          ),
          figure([tooth(250, 424, 58, 52), tooth(510, 424, 58, 52)], 5),
          '</g>',
        ]),
    figure(hat, 6),
    figure(pole('M448,26q34,10,26,42', '#8fd05a', 9), 4),
  ].join('')
}

/** 700 x 300, from the mouth to its tip: the prizes lie on it. */
export const tongue = () =>
  figure(
    shape(
      'M236,6Q350,34,464,6C486,60,676,56,684,150C692,246,560,290,350,290C140,290,8,246,16,150C24,56,214,60,236,6Z',
      '#d94a86',
      {
        shade: 18,
        light: 8,
        line: 0,
        in:
          '<path d="M350,20V262" stroke="#a82c6a" stroke-width="10" stroke-linecap="round" opacity=".6"/>' +
          '<ellipse cx="150" cy="108" rx="60" ry="13" transform="rotate(-22 150 108)" fill="#fff" opacity=".35"/>',
      },
    ),
    6,
  )
