/*
 * Turns armatures into plain objects laid out as DragonBones JSON. `skeletonJson` passes each
 * armature on, which converts bones, slots, skins and animations in turn. The main change is in
 * time: tracks here name absolute frames, while the format wants the duration of each key, so
 * every track goes through `timeline`, directly or by way of `gliding`, which adds the curve.
 * Slots are handed to the animations too, because a fade needs the tint of its slot.
 */
import { type Animation, type Armature, CURVES, type Ease, type Skin, type Slot } from './armature'

/** Writes armatures as DragonBones JSON 5.5. */

const FRAME_RATE = 30

/** A frame lasts until the next one; the last one lasts to the end. */
function timeline<Key extends [number, ...unknown[]]>(
  keys: Key[],
  length: number,
  value: (key: Key) => object,
) {
  // Keys at 0, 6 and 9 in a length of 24 become durations of 6, 3 and 15. Keys must rise and start
  // at 0: a later start is not recorded and would shift the whole track forward.
  return keys.map((key, i) => ({ duration: (keys[i + 1]?.[0] ?? length) - key[0], ...value(key) }))
}

/** A timeline whose values glide from key to key. */
function gliding<Key extends [number, ...unknown[]]>(
  keys: Key[],
  length: number,
  value: (key: Key) => object,
) {
  // The last key has nothing to glide to and gets no curve. For the others the ease is the last
  // element; a key without one ends in a number, which `tween` reads as 'soft'.
  return timeline(keys, length, key => ({ ...(key !== keys.at(-1) && tween(key.at(-1))), ...value(key) }))
}
function tween(ease: unknown) {
  // With neither a curve nor an easing, DragonBones holds the value until the next frame.
  if (ease === 'step') return {}
  return { curve: CURVES[typeof ease === 'string' ? (ease as Exclude<Ease, 'step'>) : 'soft'] }
}

function animation(
  name: string,
  { frames, loop, events = [], bones, slots: tracks = {} }: Animation,
  slots: Slot[],
) {
  const tint = (name: string) => slots.find(slot => slot.name === name)?.tint
  // A first event at 9 needs an empty frame of duration 9 before it, or it would be sent at the
  // start. An event at 0, or none at all, needs no filler.
  const silence: [number, string][] = events[0]?.[0] ? [[0, '']] : []
  return {
    name,
    duration: frames,
    playTimes: loop ? 0 : 1,
    fadeInTime: 0.1,
    frame: timeline([...silence, ...events], frames, ([, event]) =>
      event ? { events: [{ name: event }] } : {},
    ),
    bone: Object.entries(bones).map(([bone, { turn, move, size }]) => ({
      name: bone,
      ...(turn && { rotateFrame: gliding(turn, frames, ([, rotate]) => ({ rotate })) }),
      ...(move && { translateFrame: gliding(move, frames, ([, x, y]) => ({ x, y })) }),
      ...(size && { scaleFrame: gliding(size, frames, ([, x, y]) => ({ x, y })) }),
    })),
    slot: Object.entries(tracks).map(([slot, { show, fade }]) => ({
      name: slot,
      ...(show && { displayFrame: timeline(show, frames, ([, value]) => ({ value })) }),
      ...(fade && {
        colorFrame: gliding(fade, frames, ([, alpha]) => ({ value: color(tint(slot), alpha) })),
      }),
    })),
  }
}

/** A key of a fade sets all channels, so it repeats the tint. */
function color(tint = '#ffffff', alpha = 1) {
  // Channels are percentages, hence 255 / 100 = 2.55: '#d6cee8' gives 84, 81 and 91. The tint must
  // have six hex digits, as they are taken in pairs.
  const [rM, gM, bM] = tint.match(/\w\w/g)!.map(channel => Math.round(Number.parseInt(channel, 16) / 2.55))
  return { aM: Math.round(alpha * 100), rM, gM, bM }
}

const round = (value: number) => Math.round(value * 1000) / 1000

const skin = (name: string, slots: Skin) => ({
  name,
  slot: Object.entries(slots).map(([slot, displays]) => ({
    name: slot,
    display: displays.map(display => {
      // An empty display keeps its place, so that the indices in `show` tracks still point at the
      // right picture.
      if (!display) return null
      const { picture, x, y, size } = display
      return {
        type: 'image',
        name: picture,
        transform: { x: round(x), y: round(y), scX: round(size), scY: round(size) },
      }
    }),
  })),
})

function armature(name: string, { bones, slots, skins, animations }: Armature) {
  // One null makes index 0 exist in a free slot before it has a picture. Displays given in
  // `skins.default` take precedence.
  const free: Skin = Object.fromEntries(slots.filter(slot => slot.free).map(slot => [slot.name, [null]]))
  return {
    type: 'Armature',
    frameRate: FRAME_RATE,
    name,
    defaultActions: [{ gotoAndPlay: Object.keys(animations)[0] }],
    bone: Object.entries(bones).map(([bone, [parent, x, y, size = 1]]) => ({
      name: bone,
      ...(parent && { parent }),
      transform: { x, y, ...(size !== 1 && { scX: size, scY: size }) },
    })),
    slot: slots.map(({ name, bone, hidden, tint, glow }) => ({
      name,
      parent: bone,
      displayIndex: hidden ? -1 : 0,
      ...(tint && { color: color(tint) }),
      ...(glow && { blendMode: 'add' }),
    })),
    // the skin "default" must exist; in it free slots get a place for the picture to come
    skin: Object.entries({ ...skins, default: { ...free, ...skins.default } }).map(([name, slots]) =>
      skin(name, slots),
    ),
    animation: Object.entries(animations).map(([name, data]) => animation(name, data, slots)),
  }
}

export const skeletonJson = (name: string, armatures: Record<string, Armature>) => ({
  name,
  frameRate: FRAME_RATE,
  version: '5.5',
  compatibleVersion: '5.5',
  armature: Object.entries(armatures).map(([name, data]) => armature(name, data)),
})
