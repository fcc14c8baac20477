/*
 * Draws what the player presses or switches: keys, tabs, toggles, check boxes, slider knobs and
 * the backs of the navigation bar. Small helpers stack SVG layers from back to front, usually an
 * ink silhouette first, then the colour inset by the width of the outline, then gloss or a sign.
 * Pictures of two states share one helper or one canvas size where they replace each other in
 * place. The table at the end is built at load time and merged into KIT, while button is also
 * called directly for frames whose names the game fixes.
 */
import type { Sprite } from '../draw/atlas'
import { glint, line } from '../draw/details'
import { dark, figure, INK, lite, mix, oval, rrect, shape } from '../draw/draw'
import { UI } from '../draw/palette'
import { blend, box, fixed, nine, plate } from './plates'

/**
 * Each key here becomes a frame name with 'btn-' before it, so green is found as 'btn-green'.
 * Several of those names are listed in FIRST, and renaming a key here means changing them there.
 */
const BUTTONS = {
  green: UI.green,
  yellow: UI.yellow,
  red: UI.red,
  blue: UI.blue,
  purple: '#b068f2',
  steel: mix(UI.steel, UI.steelLight, 0.45),
  grey: UI.grey,
}

/** A thick key. */
export function button(color: string): Sprite {
  // The layers go from back to front, and the lip is what stays uncovered. The dark body is 64 by
  // 64 and starts at 4, while the bright face over it is only 64 - 9 = 55 high and ends at 59; the
  // 9 units down to 68 show as the thick lower edge. The pale stroke is inset by 5.5 and 2.5 wide,
  // so its outer edge lies at 4.25, just inside the face. Only UI.yellow gets a strong pull
  // towards orange, 0.35 instead of 0.02, and the test compares the colour value itself.
  const [w, h] = [72, 72]
  const lip = 9
  const { def, fill } = blend(lite(color, 0.28), mix(color, '#ff8a1e', color === UI.yellow ? 0.35 : 0.02))
  return nine(
    w,
    h,
    [24, 32, 24, 32],
    def +
      box(0, 0, w, h, 20, INK) +
      box(4, 4, w - 8, h - 8, 16, dark(color, 0.38)) +
      box(4, 4, w - 8, h - 8 - lip, 16, fill) +
      box(9, 8, w - 18, 15, 9, '#fff', 'opacity=".38"') +
      box(
        5.5,
        5.5,
        w - 11,
        h - 11 - lip,
        14.5,
        'none',
        'stroke="#fff" stroke-opacity=".45" stroke-width="2.5"',
      ),
  )
}

/**
 * A tab has no outline at the bottom: both paths run down to y 64, so that it joins whatever lies
 * below. The colour is inset by 4 at the sides and top, with corner 16 inside corner 20. A larger
 * top lowers the upper edge within the same canvas: with 8 the ink starts at y 8 and the colour at
 * y 12, so the resting tab looks shorter without moving its foot. The extra markup comes last and
 * lies over the colour.
 */
const tab = (top: number, color: string, extra: string) =>
  nine(
    110,
    64,
    [28, 28, 28, 16],
    `<path d="M0,64V${top + 20}A20,20 0 0 1 20,${top}H90A20,20 0 0 1 110,${top + 20}V64Z" fill="${INK}"/>` +
      `<path d="M4,64V${top + 20}A16,16 0 0 1 20,${top + 4}H90A16,16 0 0 1 106,${top + 20}V64Z" fill="${color}"/>${extra}`,
  )

/**
 * The x is the middle of the knob. The two states use 67 and 25, which mirror each other about the
 * middle of the 92 wide track, since 92 - 67 = 25.
 */
const toggle = (color: string, x: number) =>
  fixed(
    92,
    48,
    plate(92, 48, 24, color, color, 4, 0) + figure(shape(oval(x, 24, 15), UI.row, { shade: 4 }), 3),
  )

/**
 * The tick is drawn twice along the same path, first in ink 15 wide, then in green 8 wide, which
 * leaves 3.5 of ink on either side. In the other order the ink would hide the green.
 */
const checkbox = (checked: boolean) =>
  fixed(
    52,
    52,
    box(2, 2, 48, 48, 14, INK) +
      box(6, 6, 40, 40, 10, UI.row) +
      box(6, 6, 40, 9, 6, UI.cardDark, 'opacity=".5"') +
      (checked ? line('M14,27L23,36L40,14', INK, 15) + line('M14,27L23,36L40,14', UI.green, 8) : ''),
  )

/** A small round or square key with a sign on it. */
const key = (size: number, color: string, sign: string, width = 7, round = 0.5) =>
  fixed(
    size,
    size,
    figure(
      shape(rrect(6, 5, size - 12, size - 12, (size - 12) * round), color, {
        shade: 7,
        in: round === 0.5 ? glint(size * 0.35, size * 0.26, size * 0.13, size * 0.06, -28, 0.6) : undefined,
      }),
      4.5,
    ) +
      line(sign, INK, width + 5) +
      line(sign, '#fff', width),
  )

/** Triangles with soft corners, pointing right. */
const arrow = (color: string) =>
  fixed(
    48,
    56,
    figure(shape('M12,10L36,26Q40,29,36,32L12,48Q6,50,6,44V14Q6,8,12,10Z', color, { shade: 6 }), 4),
  )

/**
 * The signs given to key are in the canvas's coordinates and must be centred by hand on the key's
 * face, which starts at (6, 5) and is size - 12 wide. For size 48 its middle is (24, 23), where
 * the plus crosses; for 68 it is (34, 33), the middle of the closing cross. A key of another size
 * therefore needs new sign paths. Names written out here would replace a generated 'btn-' name
 * that is the same.
 */
export const BUTTON_KIT: Record<string, Sprite> = {
  ...Object.fromEntries(Object.entries(BUTTONS).map(([name, color]) => [`btn-${name}`, button(color)])),
  'tab-on': tab(0, UI.yellow, box(9, 8, 92, 14, 9, '#fff', 'opacity=".45"')),
  'tab-off': tab(8, UI.steelLight, `<path d="M4,64V52H106V64Z" fill="${UI.steelDark}" opacity=".3"/>`),
  'toggle-on': toggle(UI.green, 67),
  'toggle-off': toggle(UI.grey, 25),
  /** A switch whose knob is a picture of its own, so that it can slide. */
  'switch-on': nine(92, 48, 24, plate(92, 48, 24, UI.green, UI.green, 4, 0)),
  'switch-off': nine(92, 48, 24, plate(92, 48, 24, UI.grey, UI.grey, 4, 0)),
  'switch-knob': fixed(48, 48, figure(shape(oval(24, 24, 15), UI.row, { shade: 4 }), 3)),
  'check-on': checkbox(true),
  'check-off': checkbox(false),
  'slider-knob': fixed(
    48,
    48,
    figure(shape(oval(24, 23, 16), UI.yellow, { shade: 6, in: glint(19, 16, 5, 3, -28, 0.7) }), 4),
  ),
  close: key(68, UI.red, 'M25,24L43,42M43,24L25,42'),
  plus: key(48, UI.green, 'M24,15V31M16,23H32', 6, 0.3),
  minus: key(48, UI.red, 'M16,23H32', 6, 0.3),
  info: key(48, UI.blue, 'M24,23V31M24,15V15.1', 6),
  back: key(68, UI.yellow, 'M43,33H25M33,24L24,33L33,42'),
  arrow: arrow(UI.yellow),
  'arrow-grey': arrow(UI.grey),
  /** The round cream base of the main screen's entries. */
  pad: fixed(
    84,
    84,
    figure(
      shape(oval(42, 41, 35), UI.cream, {
        shade: 8,
        light: 4,
        in: `<circle cx="42" cy="41" r="27" fill="${UI.steelLight}" opacity=".28"/>`,
      }),
    ),
  ),
  'nav-on': nine(
    120,
    140,
    [34, 40, 34, 34],
    `<path d="M0,140V26A24,24 0 0 1 24,2H96A24,24 0 0 1 120,26V140Z" fill="${INK}"/>` +
      `<path d="M5,140V26A19,19 0 0 1 24,7H96A19,19 0 0 1 115,26V140Z" fill="${UI.yellow}"/>` +
      `<path d="M5,140V110H115V140Z" fill="#ff9d2e"/>${box(12, 12, 96, 22, 13, '#fff', 'opacity=".45"')}`,
  ),
  'nav-off': nine(
    120,
    110,
    24,
    box(4, 0, 112, 106, 18, UI.steelDark, 'opacity=".55"') +
      box(4, 4, 112, 102, 18, '#7384af') +
      box(8, 7, 104, 18, 10, '#fff', 'opacity=".16"'),
  ),
}
