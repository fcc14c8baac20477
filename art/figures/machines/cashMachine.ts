// biome-ignore-all format: the keys of a track read as a table
import { bolt, glint, line } from '../../draw/details'
import { dark, figure, INK, oval, pole, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import type { Body } from '../rig/armature'

/** Swallows gold and coughs up cash. It stands on y 0. */

const PAINT = '#5aa0e8'
const STEEL = '#9fb0cf'
const RED = '#f0503c'

/**
 * The symbol and the four bolts are appended after the figure, so they lie over its shapes. The
 * dark slot at y -92 to -66 has to stay around y -82, where the bones of the notes sit, or the
 * cash would come out of the plain front.
 */
const cabinet = () => figure([
  shape(rrect(-118, -14, 236, 22, 8), '#5f6a8e', { shade: 6 }),
  shape(rrect(-108, -330, 216, 322, 34), PAINT, { shade: 18, light: 8, in: `<rect x="-110" y="-104" width="220" height="12" fill="${dark(PAINT, 0.3)}"/>` }),
  shape(rrect(-84, -384, 168, 62, 18), '#ffc22e', { shade: 8, light: 5 }),
  shape(rrect(-86, -304, 172, 118, 20), '#2b3a66', { shade: 0, light: 0 }),
  shape(rrect(-74, -92, 148, 26, 12), '#3b2447', { shade: 0, light: 0 }),
], 5) + drawSymbol('fe:money-bag', { x: 0, y: -352, size: 54, line: 3 }) + [[-92, -312], [92, -312], [-92, -30], [92, -30]].map(([x, y]) => bolt(x, y, 5)).join('')

/**
 * Each picture holds both eyes and the mouth, so showing one slot and hiding the other swaps the
 * whole face. Shut eyes are arcs that bulge upwards, and their smile is wider and deeper.
 */
const eyes = (shut: boolean) => [-38, 38].map(x => shut
  ? line(`M${x - 20},-246Q${x},-262,${x + 20},-246`, '#8ff0e0', 9)
  : `<ellipse cx="${x}" cy="-248" rx="19" ry="26" fill="#8ff0e0"/>${glint(x - 6, -258, 6, 8, 0, 0.9)}`,
).join('') + line(shut ? 'M-20,-208Q0,-190,20,-208' : 'M-20,-212Q0,-198,20,-212', '#8ff0e0', 7)

/**
 * The pole starts at (0, 0) and runs up to the knob, so a turn of the bone swings the lever round
 * its foot.
 */
const lever = () => figure([pole('M0,0V-74', STEEL, 12), shape(oval(0, -84, 20), RED, { shade: 6, in: glint(-7, -91, 6, 4, -30) })], 4.5)

/**
 * The top edge lies at y -2, just above the bone, so the note hangs down from the slot it comes
 * out of.
 */
const note = () => figure(shape(rrect(-50, -2, 100, 56, 8), '#7fd05a', {
  shade: 6, in: `<rect x="-40" y="8" width="80" height="36" rx="6" fill="none" stroke="${dark('#7fd05a', 0.3)}" stroke-width="4"/><circle cx="0" cy="26" r="11" fill="#fff4c0" stroke="${INK}" stroke-width="2.5"/>`,
}), 4)

export const cashMachineDrawings = (): Record<string, string> => ({
  柜: cabinet(), 眼: eyes(false), 笑: eyes(true), 杆: lever(), 钞: note(),
})

/**
 * Each name is both a bone and a slot, and its index sets time and direction. The notes leave at
 * frames 14, 21 and 28, drift to x -70, 0 and 70, and are gone at 28, 35 and 42, before the attack
 * ends at 48.
 */
const NOTES = ['钞1', '钞2', '钞3']
/** Frame at which the first note comes out. */
const OUT = 14
/**
 * In a show key -1 hides the slot and 0 shows its picture. The cast keeps the keys as pairs, which
 * would otherwise be inferred as plain number arrays.
 */
const hiddenNotes = Object.fromEntries(NOTES.map(name => [name, { show: [[0, -1]] as [number, number][] }]))

/**
 * The notes hang on the body and so follow its shaking. OUT shifts the event and the notes
 * together, but the keys of lever and body are plain numbers: the shaking ends at 14 to meet the
 * first note and must be moved by hand. The loop of the idle ends on the values it starts with, so
 * it has no jump.
 */
export const cashMachine: Body = {
  bones: {
    root: [null, 0, 0], body: ['root', 0, 0], lever: ['body', 122, -150],
    ...Object.fromEntries(NOTES.map(name => [name, ['body', 0, -82] as [string, number, number]])),
  },
  slots: [
    { name: '杆', bone: 'lever' }, { name: '柜', bone: 'body' },
    { name: '眼', bone: 'body' }, { name: '笑', bone: 'body', hidden: true },
    ...NOTES.map(name => ({ name, bone: name, hidden: true })),
  ],
  animations: {
    /** It hums and blinks. */
    idle01: {
      frames: 72, loop: true,
      slots: { ...hiddenNotes, 眼: { show: [[0, 0], [54, -1], [60, 0]] }, 笑: { show: [[0, -1], [54, 0], [60, -1]] } },
      bones: { body: { size: [[0, 1, 1], [18, 1.012, 0.988], [36, 1, 1], [54, 1.012, 0.988], [72, 1, 1]] } },
    },
    /** The lever falls, it shakes, and out comes the cash. */
    attack01: {
      frames: 48, events: [[OUT, 'fire']],
      slots: {
        眼: { show: [[0, 0], [4, -1], [44, 0]] }, 笑: { show: [[0, -1], [4, 0], [44, -1]] },
        ...Object.fromEntries(NOTES.map((name, i) => [name, {
          show: [[0, -1], [OUT + 7 * i, 0], [OUT + 14 + 7 * i, -1]], fade: [[0, 1], [OUT + 9 + 7 * i, 1], [OUT + 14 + 7 * i, 0]],
        }])),
      },
      bones: {
        lever: { turn: [[0, 0], [5, 70, 'out'], [12, 70], [18, 0]] },
        body: {
          move: [[0, 0, 0], [6, -5, 0], [8, 5, 0], [10, -6, 0], [12, 5, 0], [14, 0, 0], [48, 0, 0]],
          size: [[0, 1, 1], [6, 1.04, 0.95], [14, 0.95, 1.05], [21, 1.03, 0.97], [28, 0.98, 1.02], [36, 1, 1], [48, 1, 1]],
        },
        ...Object.fromEntries(NOTES.map((name, i) => [name, {
          move: [[0, 0, 0], [OUT + 7 * i, 0, 0, 'out'], [OUT + 14 + 7 * i, (i - 1) * 70, 90]],
          turn: [[0, 0], [OUT + 7 * i, 0], [OUT + 14 + 7 * i, (i - 1) * 24]],
        }])),
      },
    },
  },
}
/**
 * Maps each slot to its drawing; the three notes share one.
 */
export const CASH_MACHINE_PICTURES = { 柜: '柜', 眼: '眼', 笑: '笑', 杆: '杆', ...Object.fromEntries(NOTES.map(name => [name, '钞'])) }
