// biome-ignore-all format: the keys of a track read as a table

import { glint } from '../../draw/details'
import { figure, oval, pole, rrect, shape } from '../../draw/draw'
import type { Animation, Body, BoneTrack } from '../rig/armature'

const STEEL = '#9fb0cf'
const TEAL = '#2fb3b5'

/**
 * The three pairs of eyes are drawn for the same place on the dark visor, so they are meant to be
 * shown one at a time. Rotor and gun are drawn round their own bones.
 */
export const droneDrawings = (): Record<string, string> => ({
  机身: figure([
    pole('M-44,-8L-62,-26M44,-8L62,-26', STEEL, 8),
    shape(oval(0, 0, 44, 34), '#fff4dc', { shade: 10, in: `<path d="M-50,12Q0,26,50,12V40H-50Z" fill="${TEAL}"/>${glint(-20, -22, 9, 4, -20)}` }),
    shape(rrect(-24, -17, 54, 30, 14), '#243b5c', { shade: 0, light: 0 }),
    shape(oval(-40, 4, 5, 8), '#f25a48'),
  ]),
  眼: '<g fill="#6ff5e0"><rect x="-10" y="-10" width="8" height="15" rx="4"/><rect x="11" y="-10" width="8" height="15" rx="4"/></g>',
  眼气: '<g fill="none" stroke="#ffce3a" stroke-width="6" stroke-linecap="round"><path d="M-12,-8L0,0M20,-8L8,0"/></g>',
  眼睡: '<g fill="none" stroke="#5a93a8" stroke-width="5" stroke-linecap="round"><path d="M-11,-3H-1M10,-3H20"/></g>',
  旋翼: figure([shape(oval(0, 0, 34, 5), '#bfe4f5', { shade: 2, line: 1 }), shape(rrect(-5, -5, 10, 12, 4), '#f25a48')], 3.5),
  炮: figure([shape(rrect(-12, -8, 42, 15, 6), '#6c7898'), shape(rrect(24, -11, 11, 21, 4), '#ff8a2b'), shape(oval(-4, 0, 10), '#ffce3a')], 4),
})
/**
 * Both rotor slots share one drawing.
 */
export const DRONE_PICTURES = { 左旋翼: '旋翼', 机身: '机身', 右旋翼: '旋翼', 眼: '眼', 眼气: '眼气', 眼睡: '眼睡', 炮: '炮' }

type Eyes = '眼' | '眼气' | '眼睡'
/**
 * At each key the named eyes get 0 and the other two -1, so exactly one pair is visible. For `[0,
 * '眼气']` the slot 眼气 gets [0, 0], and 眼 and 眼睡 get [0, -1].
 */
const look = (...keys: [frame: number, eyes: Eyes][]) =>
  Object.fromEntries((['眼', '眼气', '眼睡'] as const).map(slot => [slot, { show: keys.map(([frame, eyes]): [number, number] => [frame, eyes === slot ? 0 : -1]) }]))
/**
 * Fakes the turning by switching the width between 1 and 0.55 every `speed` frames, so a larger
 * number spins slower. `frames` must be a multiple of `speed`, and a loop needs an even quotient
 * to end as it began: 40 / 2 = 20 and 40 / 4 = 10 both close at full width.
 */
const spin = (frames: number, speed: number): BoneTrack => ({
  size: Array.from({ length: frames / speed + 1 }, (_, i) => [i * speed, i % 2 ? 0.55 : 1, 1, 'line']),
})
const rotors = (frames: number, speed = 2) => ({ rotorL: spin(frames, speed), rotorR: spin(frames, speed) })

/** Without power it hangs lower, looks tired and fires with less kick. */
const hover = (eyes: Eyes, height: number, tilt: number, speed: number): Animation => ({
  frames: 40, loop: true, slots: look([0, eyes]),
  bones: { body: { move: [[0, 0, height / 2], [20, 0, -height / 2], [40, 0, height / 2]], turn: [[0, -tilt], [20, tilt], [40, -tilt]] }, ...rotors(40, speed) },
})
/**
 * `kick` scales the recoil but not the first tilt of 6. The gun hangs on the body, so the two
 * recoils add up: at 0.7 the body goes back 5.6 and the gun another 8.4.
 */
const shot = (eyes: Eyes, kick: number): Animation => ({
  frames: 14, events: [[1, 'fire']], slots: look([0, eyes]),
  bones: {
    body: { turn: [[0, 6, 'out'], [3, -10 * kick], [14, 0]], move: [[0, 0, 0, 'out'], [3, -8 * kick, 0], [14, 0, 0]] },
    gun: { move: [[0, 0, 0, 'out'], [2, -12 * kick, 0], [14, 0, 0]] },
    ...rotors(14),
  },
})

/**
 * The rotor bones lie 10 above the tips of the poles drawn at (-62, -26) and (62, -26); move them
 * together with the drawing.
 */
export const drone: Body = {
  bones: {
    root: [null, 0, 0],
    飞行: ['root', 40, 34],
    中心点: ['root', 0, 0],
    血条: ['root', 0, -60],
    body: ['root', 0, 0],
    rotorL: ['body', -62, -36],
    rotorR: ['body', 62, -36],
    gun: ['body', 4, 36],
  },
  slots: [
    { name: '左旋翼', bone: 'rotorL' },
    { name: '机身', bone: 'body' },
    { name: '右旋翼', bone: 'rotorR' },
    { name: '眼', bone: 'body' },
    { name: '眼气', bone: 'body', hidden: true },
    { name: '眼睡', bone: 'body', hidden: true },
    { name: '炮', bone: 'gun' },
  ],
  animations: { idle01: hover('眼', 10, 3, 2), idle02: hover('眼睡', 5, 1.5, 4), attack01: shot('眼气', 1), attack02: shot('眼', 0.7) },
}
