/*
 * Draws the vehicles and builds their skeletons from one table. Each entry of `VEHICLES` gives a
 * body drawing, the axles and the places for armour. `vehicleDrawings` makes the pictures that
 * belong to one vehicle, while the wheel is drawn once for all of them. `vehicle` turns the same
 * axles and places into bones, slots, animations and a map from slot to picture. The names 车身, 轮罩
 * and 轮 tie the parts together, so a renamed slot needs its picture renamed too.
 */
import { bolt, glint, hazard, line, tape } from '../../draw/details'
import { dark, detail, figure, oval, pole, rrect, shape } from '../../draw/draw'
import type { Body, Bones, Slot } from '../rig/armature'
import { type PartPlace, partSlot } from './parts'
import { vehicleAnimations } from './vehicleAnimations'

const STEEL = '#9fb0cf'
const GUNMETAL = '#6c7898'
const YELLOW = '#ffbe2e'
const RED = '#f25a48'
const TEAL = '#2fb3b5'
const CREAM = '#fff4dc'

/**
 * A pane with a slanted streak of light. The streak's width follows `w`, and it keeps 3 to 5 units
 * away from the edges, so panes of other sizes need no new numbers.
 */
const glass = (x: number, y: number, w: number, h: number) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="7" fill="#7ed8f7" stroke="#3b2447" stroke-width="4"/><path d="M${x + 5},${y + h - 4}L${x + w * 0.5},${y + 3}h${w * 0.22}L${x + w * 0.3},${y + h - 4}Z" fill="#fff" opacity=".55"/>`
/**
 * The pane is not a rectangle here, so the caller passes the streak as a path of its own, which
 * has to lie inside `d`.
 */
const windscreen = (d: string, light: string) =>
  `<path d="${d}" fill="#7ed8f7" stroke="#3b2447" stroke-width="4" stroke-linejoin="round"/><path d="${light}" fill="#fff" opacity=".55"/>`
/**
 * A half ring over a wheel: the outer arc runs left to right with radius r + 10, the inner one
 * back with radius r, and both end at y -38. For x -102 and r 36 it spans -148 to -56 outside and
 * -138 to -66 inside.
 */
const arch = (x: number, r: number) =>
  shape(
    `M${x - r - 10},-38A${r + 10},${r + 10} 0 0 1 ${x + r + 10},-38H${x + r}A${r},${r} 0 0 0 ${x - r},-38Z`,
    GUNMETAL,
    { shade: 3 },
  )

/**
 * Later shapes cover earlier ones. The flagpole comes before the body, so its foot at y -168
 * disappears behind the roof at -178, while the rack and the luggage come after and lie on top.
 * The stripes run past both ends of the body and count on being cut at its outline. The grey beam
 * covers the body's lower edge at y -44.
 */
const bus = () =>
  figure(
    [
      pole('M-150,-168V-208', STEEL, 6),
      shape('M-148,-208L-112,-198L-148,-186Z', RED, { shade: 3 }),
      shape(
        'M-168,-44V-158C-168,-172,-160,-178,-148,-178H84C100,-178,108,-170,114,-156L130,-112L168,-104C180,-100,184,-92,184,-80V-44Z',
        YELLOW,
        {
          shade: 14,
          light: 4,
          in: [
            `<rect x="-180" y="-104" width="380" height="16" fill="${TEAL}"/><rect x="-180" y="-88" width="380" height="5" fill="${CREAM}"/>`,
            glass(-152, -150, 44, 34),
            glass(-98, -150, 44, 34),
            glass(-44, -150, 44, 34),
            windscreen('M18,-150H82L108,-110H18Z', 'M30,-114L58,-147H72L46,-114Z'),
            line('M12,-150V-46M12,-46H70V-100', dark(YELLOW, 0.5), 3),
            '<rect x="20" y="-92" width="14" height="5" rx="2" fill="#3b2447"/>',
            tape(-126, -66, 40, 15, -14) + tape(-112, -60, 34, 13, 18),
          ].join(''),
        },
      ),
      shape(rrect(-176, -54, 366, 16, 6), GUNMETAL, {
        in:
          hazard(-176, -54, 60, 16, '#ffce3a', '#3b2447', 9) +
          hazard(140, -54, 60, 16, '#ffce3a', '#3b2447', 9),
      }),
      shape(oval(176, -84, 9, 12), '#fff6c0', { in: glint(173, -88, 3, 4) }),
      shape(rrect(-150, -190, 230, 14, 6), STEEL),
      shape(rrect(-138, -214, 46, 26, 6), '#c98a4b', { in: line('M-138,-201H-92', '#8a5a30', 3) }),
      shape(rrect(-88, -206, 40, 18, 9), '#62b84a'),
    ],
    5,
  )

/**
 * The cone stands behind the body: its foot at y -178 is below the roof at -186, so no gap shows.
 * The scoop follows the cone and hides its tip. The awning and the counter come after the body
 * because they overlap the top and bottom of the serving window, which spans y -152 to -100. The
 * five sprinkles turn by 0, 50, 100, 150 and 200 degrees round their own corners.
 */
const iceCreamVan = () =>
  figure(
    [
      shape('M-128,-178L-92,-262L-56,-178Z', '#e8a860', {
        in: line(
          'M-120,-190L-84,-240M-104,-180L-74,-220M-64,-190L-100,-240M-80,-180L-110,-220',
          '#b87838',
          3,
        ),
      }),
      shape(
        'M-130,-244C-134,-272,-110,-280,-104,-284C-100,-304,-76,-304,-74,-284C-60,-280,-50,-268,-56,-244C-70,-232,-80,-246,-92,-236C-104,-246,-118,-232,-130,-244Z',
        '#ff9ac0',
        {
          in: glint(-108, -266, 7, 10, 30, 0.7),
        },
      ),
      shape(oval(-90, -302, 10), RED, { in: glint(-93, -305, 3, 3) }),
      shape(
        'M-168,-44V-170C-168,-180,-162,-186,-152,-186H70C86,-186,96,-178,104,-164L132,-116L170,-106C180,-102,184,-94,184,-82V-44Z',
        CREAM,
        {
          shade: 14,
          light: 4,
          in: [
            '<path d="M-180,-76Q-160,-92,-140,-76T-100,-76T-60,-76T-20,-76T20,-76T60,-76T100,-76T140,-76T180,-76T220,-76V0H-180Z" fill="#ff9ac0"/>',
            glass(-140, -152, 124, 52),
            windscreen('M20,-156H74L106,-112H20Z', 'M32,-116L58,-153H70L46,-116Z'),
            line('M12,-160V-46', dark(CREAM, 0.4), 3),
            '<rect x="20" y="-98" width="14" height="5" rx="2" fill="#3b2447"/>',
            [
              [-60, -58, RED],
              [-20, -64, TEAL],
              [30, -60, YELLOW],
              [96, -66, TEAL],
              [-112, -66, YELLOW],
            ]
              .map(
                ([x, y, c], i) =>
                  `<rect x="${x}" y="${y}" width="16" height="6" rx="3" fill="${c}" transform="rotate(${i * 50} ${x} ${y})"/>`,
              )
              .join(''),
          ].join(''),
        },
      ),
      shape(
        'M-154,-160H-2L6,-138Q-6,-126,-16,-138Q-28,-126,-40,-138Q-52,-126,-64,-138Q-76,-126,-88,-138Q-100,-126,-112,-138Q-124,-126,-136,-138Q-148,-126,-162,-138Z',
        RED,
        {
          in: `<path d="M-130,-164H-106L-108,-120H-134ZM-82,-164H-58V-120H-84ZM-34,-164H-10L-6,-120H-36Z" fill="#fff"/>`,
        },
      ),
      shape(rrect(-146, -104, 136, 10, 4), STEEL),
      shape(rrect(-176, -54, 366, 16, 6), GUNMETAL, {
        in: hazard(130, -54, 60, 16, '#ffce3a', '#3b2447', 9),
      }),
      shape(oval(176, -86, 9, 12), '#fff6c0', { in: glint(173, -90, 3, 4) }),
    ],
    5,
  )

/**
 * The ladder is two rails with eight rungs laid over them. Its post is drawn before the body, so
 * the foot at y -176 is hidden behind the roof at -194. Body and cab are separate shapes with a
 * gap from x 44 to 48, and the pale beam along the bottom spans both and ties them together.
 */
const fireEngine = () =>
  figure(
    [
      shape(rrect(-170, -232, 250, 9, 4), STEEL),
      shape(rrect(-170, -212, 250, 9, 4), STEEL),
      [-150, -120, -90, -60, -30, 0, 30, 56].map(x => shape(rrect(x, -230, 7, 24, 3), STEEL, { shade: 2 })),
      shape(rrect(-44, -206, 14, 30, 4), GUNMETAL),
      shape(rrect(110, -212, 30, 18, 8), '#5ac8f0', { in: glint(118, -207, 5, 3) }),
      shape('M-174,-44V-178C-174,-188,-168,-194,-158,-194H44V-44Z', RED, {
        shade: 14,
        light: 4,
        in: [
          `<rect x="-180" y="-104" width="240" height="13" fill="${CREAM}"/>`,
          `<path d="${rrect(-156, -180, 86, 62, 8)}" fill="#8a2f3a"/><path d="${rrect(-62, -180, 86, 62, 8)}" fill="#8a2f3a"/>`,
          line('M-150,-166H-76M-150,-152H-76M-150,-138H-76', '#c9d3e4', 5),
          `<circle cx="-19" cy="-149" r="24" fill="${YELLOW}" stroke="#3b2447" stroke-width="4"/><circle cx="-19" cy="-149" r="15" fill="none" stroke="#b87838" stroke-width="4"/><circle cx="-19" cy="-149" r="6" fill="#3b2447"/>`,
        ].join(''),
      }),
      shape(
        'M48,-44V-184C48,-192,54,-198,62,-198H128C146,-198,158,-190,164,-174L182,-118C186,-108,188,-100,188,-90V-44Z',
        RED,
        {
          shade: 14,
          light: 4,
          in: [
            `<rect x="40" y="-104" width="160" height="13" fill="${CREAM}"/>`,
            glass(60, -180, 46, 52),
            windscreen(
              'M116,-180H136C146,-180,150,-176,154,-166L168,-126H116Z',
              'M122,-132L142,-176H150L132,-132Z',
            ),
            line('M110,-194V-46', dark(RED, 0.5), 3),
            '<rect x="64" y="-116" width="14" height="5" rx="2" fill="#3b2447"/>',
          ].join(''),
        },
      ),
      shape(rrect(-184, -58, 384, 20, 7), '#c9d3e4', {
        in:
          hazard(-184, -58, 60, 20, '#ffce3a', '#3b2447', 9) +
          hazard(150, -58, 60, 20, '#ffce3a', '#3b2447', 9),
      }),
      shape(oval(178, -78, 11, 12), '#fff6c0', { in: glint(174, -82, 3, 4) }),
      detail(bolt(-160, -84, 4) + bolt(30, -84, 4)),
    ],
    5,
  )

/** The tyres are turned by code, so their light doesn't come from above. */
export const wheelDrawing = () =>
  figure(
    [
      shape(oval(0, 0, 36), '#565072', {
        shade: 0,
        light: 0,
        in: Array.from(
          { length: 12 },
          (_, i) =>
            `<rect x="-4" y="-38" width="8" height="9" rx="2" fill="#3b3352" transform="rotate(${i * 30})"/>`,
        ).join(''),
      }),
      shape(oval(0, 0, 21), '#dfe6f3', { shade: 0, light: 0 }),
      shape(oval(0, 0, 9), RED, { shade: 0, light: 0 }),
      detail(
        [0, 72, 144, 216, 288]
          .map(turn => `<circle r="2.8" cx="0" cy="-15" fill="${GUNMETAL}" transform="rotate(${turn})"/>`)
          .join(''),
      ),
    ],
    5,
  )

/**
 * What differs from one vehicle to the next. The positions use the units of the drawing, with the
 * ground at about y 0, so they must be adjusted when the drawn body changes.
 */
interface Vehicle {
  draw: () => string
  /** Axles as x and the size of the wheel. */
  wheels: [x: number, size: number][]
  /** Where armour can be fitted, in the order of the chip slots. */
  places: Partial<Record<PartPlace, [x: number, y: number]>>
}
/**
 * `satisfies` checks the entries but keeps their exact keys, from which `VehicleKey` is made; a
 * plain type annotation would widen them to string. A place that is left out gets no bone and no
 * slots, so the bus has neither side plate nor turret.
 */
export const VEHICLES = {
  bus: {
    draw: bus,
    wheels: [
      [-102, 1],
      [116, 1],
    ],
    places: { Q: [184, -16], H: [-166, -44] },
  },
  icecream: {
    draw: iceCreamVan,
    wheels: [
      [-102, 1],
      [116, 1],
    ],
    places: { Q: [184, -16], C: [10, -66], H: [-166, -44] },
  },
  fire_engine: {
    draw: fireEngine,
    wheels: [
      [-116, 1.14],
      [-30, 1.14],
      [120, 1.14],
    ],
    places: { Q: [192, -14], C: [-62, -106], H: [-176, -46], D: [4, -228] },
  },
} satisfies Record<string, Vehicle>
export type VehicleKey = keyof typeof VEHICLES

/** The drawings that a vehicle has for itself. */
export const vehicleDrawings = ({ draw, wheels }: Vehicle): Record<string, string> => ({
  车身: draw(),
  轮罩: figure(
    wheels.map(([x, size]) => arch(x, 36 * size)),
    4,
  ),
})

/** The skeleton of a vehicle, with the picture that each slot shows. */
export function vehicle({ wheels, places }: Vehicle) {
  // Bones and slots are numbered from 1, so the first axle is `wheel1` with slot 轮1.
  const axles = wheels.map(([x, size], i) => ({ bone: `wheel${i + 1}`, slot: `轮${i + 1}`, x, size }))
  // The wheels hang on the root, so they stay on the road while the body bounces, whereas the
  // armour hangs on the body and rides along. The tyre has radius 36 but its axle is only 34 up,
  // both times the size, so it sinks slightly into the ground: 2 units at size 1, about 2.3 at
  // 1.14.
  const bones: Bones = {
    root: [null, 0, 0],
    血条: ['root', 0, -270],
    中心点: ['root', 0, -110],
    飞行: ['root', 130, -222],
    body: ['root', 0, 0],
    ...Object.fromEntries(axles.map(({ bone, x, size }) => [bone, ['root', x, -34 * size, size]])),
    ...Object.fromEntries(Object.entries(places).map(([place, [x, y]]) => [place, ['body', x, y]])),
  }
  // One hidden slot for each of the seven grades, on the same bone, so that whoever shows the
  // figure can reveal the fitted one. Each needs a picture of the same name from `partDrawings`.
  const parts = (place: PartPlace): Slot[] =>
    place in places
      ? Array.from({ length: 7 }, (_, i) => ({ name: partSlot(place, i + 1), bone: place, hidden: true }))
      : []
  // The order runs from back to front. Engine and turret go behind the body, the side plate in
  // front of it but under the arches, then the wheels, and the ram over everything.
  const slots: Slot[] = [
    ...parts('H'),
    ...parts('D'),
    { name: '车身', bone: 'body' },
    ...parts('C'),
    { name: '轮罩', bone: 'body' },
    ...axles.map(({ slot, bone }) => ({ name: slot, bone })),
    ...parts('Q'),
  ]
  // The numbered wheel slots share the picture 轮. The arches 轮罩 begin with the same character and
  // must be excepted, or they would show a wheel: 轮2 becomes 轮, while 轮罩 and Q3 keep their names.
  const pictures = Object.fromEntries(
    slots.map(({ name }) => [name, name.startsWith('轮') && name !== '轮罩' ? '轮' : name]),
  )
  // The animations get the bone names from the axles, so the rolling tracks fit two wheels as well
  // as three.
  const body: Body = { bones, slots, animations: vehicleAnimations(axles.map(axle => axle.bone)) }
  return { body, pictures }
}
