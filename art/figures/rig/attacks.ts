// biome-ignore-all format: the keys of a track read as a table
import type { Animation, PointKey, TurnKey } from './armature'
import type { WeaponSlot } from './body'
import { face, weaponIn } from './expression'
import { around, idle } from './moves'
import { type Hold, holding, STANCES } from './stance'

/** A blow from above: wind up, fast arc, overshoot, settle. */
function swing(): Animation {
  // Keys read [frame, value, ease], and an ease shapes the stretch that starts at its key, so 'in'
  // on key 6 governs the strike from 6 to 9. Angles in `armR` are absolute and relative to the
  // chest: 0 hangs down, -180 points up, so -214 lies behind the vertical and -46 in front.
  // `holding(s)` must be spread first, because a bone listed after it replaces the whole entry
  // instead of merging with it. Frame 9 carries the event and the extremes of body and chest; move
  // it in every track together.
  const s = STANCES.club
  return {
    frames: 24,
    events: [[9, 'hit']],
    slots: face([0, '眼气', '嘴咬'], [7, '眼气', '嘴大'], [18, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [6, -10, 3, 'in'], [9, 18, 2, 'out'], [15, 13, 2], [24, 0, 0]],
        size: [[0, 1, 1], [6, 1.06, 0.91, 'in'], [9, 0.94, 1.07], [13, 1, 1]],
      },
      chest: { turn: [[0, 0, 'out'], [6, -16, 'in'], [9, 20, 'out'], [15, 13], [24, 0]] },
      head: { turn: [[0, 0], [6, 8, 'in'], [9, -8], [24, 0]] },
      armR: { turn: [[0, s.armR, 'out'], [6, -214, 'in'], [9, -46, 'out'], [15, -34], [24, s.armR]] },
      foreR: { turn: [[0, s.foreR], [6, -50, 'in'], [9, -6], [24, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [6, 62, 'in'], [9, 86], [15, 92], [24, s.weapon]] },
      armL: around(s.armL, [0, 0], [6, -30, 'in'], [9, 50], [24, 0]),
      legR: { turn: [[0, 0], [6, 10, 'in'], [9, 24], [15, 24], [24, 0]] },
      legL: { turn: [[0, 0], [6, 6, 'in'], [9, -22], [15, -22], [24, 0]] },
    },
  }
}

/** Crouch, leap, and come down with the whole body. */
function leap(): Animation {
  // Crouch at 9, peak at 18 with the body 70 units up, landing and 'hit' at 24. The legs are
  // children of `body`, so lowering it by 12 would push the feet down too; their own move of -10
  // at frame 9 counters that, and -8 at 24 does the same for the landing. Their last move key is
  // 30, and a track holds its last value, so they stay at 0 until frame 40.
  const s = STANCES.club
  return {
    frames: 40,
    events: [[24, 'hit']],
    slots: face([0, '眼闭', '嘴咬'], [10, '眼气', '嘴大'], [34, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [
          [0, 0, 0, 'out'], [9, 0, 12, 'in'], [12, 0, -10, 'out'], [18, 4, -70, 'in'], [24, 12, 10, 'out'],
          [29, 10, 4], [40, 0, 0],
        ],
        size: [
          [0, 1, 1, 'out'], [9, 1.16, 0.8, 'in'], [12, 0.86, 1.18], [18, 1, 1.04, 'in'],
          [24, 1.2, 0.76, 'out'], [29, 0.97, 1.04], [40, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [9, 8], [18, -14, 'in'], [24, 18], [40, 0]] },
      head: { turn: [[0, 0], [9, 6], [18, -10], [24, 6], [40, 0]] },
      armR: {
        turn: [
          [0, s.armR], [9, 30, 'in'], [14, -212], [19, -222, 'in'], [24, -40], [30, -40], [40, s.armR],
        ],
      },
      foreR: { turn: [[0, s.foreR], [14, -10], [40, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [14, 80], [24, 80], [40, s.weapon]] },
      armL: { turn: [[0, s.armL], [9, 40, 'in'], [14, -104], [24, 40], [40, s.armL]] },
      legR: {
        turn: [[0, 0], [9, 0], [16, 34], [24, 20], [40, 0]],
        move: [[0, 0, 0], [9, 0, -10], [12, 0, 0], [24, 0, -8], [30, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [9, 0], [16, -30], [24, -20], [40, 0]],
        move: [[0, 0, 0], [9, 0, -10], [12, 0, 0], [24, 0, -8], [30, 0, 0]],
      },
    },
  }
}

/** The shot comes first, then the recoil: it must feel instant. */
function shot(): Animation {
  // Frames 0 and 1 repeat the same values in the body, the chest turn and both upper arms, which
  // holds the aim until 'fire' at 1. Without the key at 1 these tracks would already glide towards
  // the recoil at 3 before the shot. The kick takes two frames and the return thirteen.
  const s = STANCES.gun
  return {
    frames: 16,
    events: [[1, 'fire']],
    slots: face([0, '眼气', '嘴咬'], [10, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: { move: [[0, 0, 0], [1, 0, 0, 'out'], [3, -9, 1], [16, 0, 0]] },
      chest: {
        turn: [[0, 2], [1, 2, 'out'], [3, -10], [16, 0]],
        size: [[0, 1, 1], [3, 0.96, 1.04], [16, 1, 1]],
      },
      head: { turn: [[0, 0], [3, 8], [16, 0]] },
      armR: around(s.armR, [0, 0], [1, 0, 'out'], [3, 26], [16, 0]),
      foreR: around(s.foreR, [0, 0], [1, 0, 'out'], [3, -38], [16, 0]),
      armL: around(s.armL, [0, 0], [1, 0, 'out'], [3, 14], [16, 0]),
      foreL: around(s.foreL, [0, 0], [3, -22], [16, 0]),
      legR: { turn: [[0, 0], [3, 9], [16, 0]] },
    },
  }
}

/** Brace, then five recoils that push the shooter back. */
function burst(): Animation {
  // Each entry is the frame of a kick and expands to two keys: 8 gives the body x = 4 at frame 8
  // and x = -12 at frame 9, then it glides forward again until 11. Keys must stay in rising order,
  // so entries need a gap of at least 2, the first must come after 6 and the last before 26. Three
  // tracks share this list, which keeps body, chest and forearm in step. The event list is
  // separate: 'fire' is sent once, at the first kick.
  const s = STANCES.gun
  const recoils = [8, 11, 14, 17, 20]
  return {
    frames: 36,
    events: [[8, 'fire']],
    slots: face([0, '眼闭', '嘴咬'], [6, '眼气', '嘴大'], [26, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [
          [0, 0, 0],
          [6, 6, 8],
          ...recoils.flatMap((f): PointKey[] => [[f, 4, 8, 'out'], [f + 1, -12, 6]]),
          [27, -16, 4],
          [36, 0, 0],
        ],
        size: [[0, 1, 1], [6, 1.08, 0.88], [21, 1.06, 0.9], [28, 0.97, 1.04], [36, 1, 1]],
      },
      chest: {
        turn: [
          [0, 0],
          [6, 8],
          ...recoils.flatMap((f): TurnKey[] => [[f, 6, 'out'], [f + 1, -7]]),
          [36, 0],
        ],
      },
      foreR: around(
        s.foreR,
        [0, 0],
        [6, 8],
        ...recoils.flatMap((f): TurnKey[] => [[f, 4, 'out'], [f + 1, -24]]),
        [36, 0],
      ),
      legR: {
        turn: [[0, 0], [6, 22], [24, 22], [36, 0]],
        move: [[0, 0, 0], [6, 0, -7], [24, 0, -7], [36, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [6, -18], [24, -18], [36, 0]],
        move: [[0, 0, 0], [6, 0, -7], [24, 0, -7], [36, 0, 0]],
      },
    },
  }
}

/** One fist after the other. */
function punch(): Animation {
  // The left arm runs one frame ahead of the right: it draws back at 5 and lands at 9, the right
  // at 6 and 10. 'hit' goes with the second fist, at the frame where body and chest reach furthest
  // forward. Both arms use `around`, so their numbers are offsets and a closing 0 returns exactly
  // to the stance, even if its angles change.
  const s = STANCES.fists
  return {
    frames: 24,
    events: [[10, 'hit']],
    slots: face([0, '眼气', '嘴大'], [17, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [6, -8, 3, 'in'], [10, 20, 2, 'out'], [15, 13, 0], [24, 0, 0]],
        size: [[0, 1, 1], [6, 1.06, 0.92, 'in'], [10, 0.94, 1.06], [15, 1, 1]],
      },
      chest: { turn: [[0, 0, 'out'], [6, -16, 'in'], [10, 22, 'out'], [24, 0]] },
      head: { turn: [[0, 0], [6, 10, 'in'], [10, -12], [24, 0]] },
      armR: around(s.armR, [0, 0, 'out'], [6, -34, 'in'], [10, 34], [24, 0]),
      armL: around(s.armL, [0, 0, 'out'], [5, -30, 'in'], [9, 38], [24, 0]),
      legR: { turn: [[0, 0], [10, 22], [24, 0]] },
      legL: { turn: [[0, 0], [10, -20], [24, 0]] },
    },
  }
}

/** A rising blow that lifts both feet off the ground. */
function uppercut(): Animation {
  // The event at 13 falls in the rise, not at the top: the body is at -26 then and climbs to -44
  // by 18. Width and height trade places between the crouch (1.16 by 0.8) and the blow (0.84 by
  // 1.2). The legs are pulled up by 11 in the crouch and by 7 on landing at 25, because they would
  // otherwise sink along with the lowered body.
  const s = STANCES.fists
  return {
    frames: 34,
    events: [[13, 'hit']],
    slots: face([0, '眼气', '嘴咬'], [11, '眼气', '嘴大'], [28, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [
          [0, 0, 0, 'out'], [9, -6, 14, 'in'], [13, 18, -26, 'out'], [18, 22, -44, 'in'],
          [25, 16, 8, 'out'], [34, 0, 0],
        ],
        size: [
          [0, 1, 1], [9, 1.16, 0.8, 'in'], [13, 0.84, 1.2, 'out'], [18, 1, 1, 'in'], [25, 1.14, 0.84],
          [34, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [9, 18, 'in'], [13, -16], [20, -10], [34, 0]] },
      head: { turn: [[0, 0], [9, -10, 'in'], [13, 12], [34, 0]] },
      armR: { turn: [[0, s.armR], [9, 40, 'in'], [13, -130, 'out'], [20, -138], [34, s.armR]] },
      foreR: { turn: [[0, s.foreR], [9, -60, 'in'], [13, -20], [20, -20], [34, s.foreR]] },
      armL: around(s.armL, [0, 0], [9, 20, 'in'], [13, 80], [34, 0]),
      legR: {
        turn: [[0, 0], [9, 0], [16, 30], [25, 16], [34, 0]],
        move: [[0, 0, 0], [9, 0, -11], [13, 0, 0], [25, 0, -7], [34, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [9, 0], [16, -26], [25, -16], [34, 0]],
        move: [[0, 0, 0], [9, 0, -11], [13, 0, 0], [25, 0, -7], [34, 0, 0]],
      },
    },
  }
}

/** A heavy thing swung over the shoulder; it drags the body along. */
function smash(): Animation {
  // Turns add up along the chain chest, armR, foreR, weapon: at the hit that is 26 - 44 - 8 + 92 =
  // 66 degrees, before the squash of the body. Changing one of these tracks therefore tilts the
  // weapon as well. `armL` has absolute angles like `armR`, so that both arms come down together,
  // from -140 and -206 to -40 and -44. The squash of 1.14 by 0.84 falls on the hit itself.
  const s = STANCES.heavy
  return {
    frames: 32,
    events: [[14, 'hit']],
    slots: face([0, '眼气', '嘴咬'], [11, '眼气', '嘴大'], [25, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [9, -12, 4, 'in'], [14, 18, 8, 'out'], [21, 14, 6], [32, 0, 0]],
        size: [[0, 1, 1], [9, 0.95, 1.07, 'in'], [14, 1.14, 0.84, 'out'], [19, 0.98, 1.03], [32, 1, 1]],
      },
      chest: { turn: [[0, 0, 'out'], [9, -22, 'in'], [14, 26, 'out'], [21, 20], [32, 0]] },
      head: { turn: [[0, 0], [9, 12, 'in'], [14, -12], [32, 0]] },
      armR: {
        turn: [[0, s.armR, 'out'], [5, -110], [9, -206, 'in'], [14, -44, 'out'], [21, -38], [32, s.armR]],
      },
      foreR: { turn: [[0, s.foreR], [9, -20, 'in'], [14, -8], [32, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [9, 70, 'in'], [14, 92], [21, 96], [32, s.weapon]] },
      armL: { turn: [[0, s.armL, 'out'], [9, -140, 'in'], [14, -40], [21, -36], [32, s.armL]] },
      legR: {
        turn: [[0, 0], [9, 10, 'in'], [14, 28], [21, 28], [32, 0]],
        move: [[0, 0, 0], [14, 0, -6], [21, 0, -5], [32, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [9, 8, 'in'], [14, -26], [21, -26], [32, 0]],
        move: [[0, 0, 0], [14, 0, -6], [21, 0, -5], [32, 0, 0]],
      },
    },
  }
}

/** Two whirls with the weapon stretched out; a turn round the own axis is a change of width. */
function whirl(): Animation {
  // A negative width mirrors the body and what hangs on it, and passing through 0 shows the figure
  // edge-on. Two changes of sign make one full turn: 1 at 14, -1 at 17, 1 at 20. Keep the number
  // of changes even, or the figure comes out of the spin mirrored. Arms and weapon hold their
  // angles from 12 to 26, so the spin comes from the width alone. The event is sent once, at 18,
  // in the middle of it.
  const s = STANCES.heavy
  return {
    frames: 42,
    events: [[18, 'hit']],
    slots: face([0, '眼气', '嘴咬'], [10, '眼气', '嘴大'], [32, '眼闭', '嘴中'], [39, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [8, -8, 8, 'in'], [14, 10, -8], [26, 16, -8], [32, 8, 4], [42, 0, 0]],
        size: [
          [0, 1, 1], [8, 1.1, 0.86, 'in'], [11, -1, 1.05, 'line'], [14, 1, 1.05, 'line'],
          [17, -1, 1.05, 'line'], [20, 1, 1.05, 'line'], [23, -1, 1.05, 'line'], [26, 1, 1.02, 'out'],
          [32, 1.06, 0.94], [42, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [8, -10], [14, 6], [26, 6], [34, -6], [42, 0]] },
      armR: { turn: [[0, s.armR], [8, 20, 'in'], [12, -86], [26, -86], [36, s.armR], [42, s.armR]] },
      foreR: { turn: [[0, s.foreR], [12, -4], [26, -4], [42, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [12, 90], [26, 90], [42, s.weapon]] },
      armL: { turn: [[0, s.armL], [8, 0, 'in'], [12, 80], [26, 80], [42, s.armL]] },
      legR: { turn: [[0, 0], [12, 14], [26, 14], [42, 0]] },
      legL: { turn: [[0, 0], [12, -12], [26, -12], [42, 0]] },
    },
  }
}

/** The hand is empty from the throw until the next thing is drawn. */
const released = (frame: number, again: number) => ({
  投掷: { show: [[0, 0], [frame, -1], [again, 0]] as [number, number][] },
})

/**
 * The weapon slot goes empty at 9, the same frame as 'fire', and fills again at 21, five frames
 * before the end. Both numbers passed to `released` depend on the tracks here: the first must
 * follow the event if the throw is retimed, the second should lie where the arm is nearly back in
 * its stance. The arm covers -196 to -76 in the three frames before the release.
 */
function toss(): Animation {
  const s = STANCES.throw
  return {
    frames: 26,
    events: [[9, 'fire']],
    slots: { ...face([0, '眼气', '嘴咬'], [8, '眼气', '嘴大'], [20, '眼', '嘴']), ...released(9, 21) },
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [6, -10, 2, 'in'], [9, 12, 0, 'out'], [14, 9, 0], [26, 0, 0]],
        size: [[0, 1, 1], [6, 1.04, 0.94, 'in'], [9, 0.95, 1.06], [14, 1, 1]],
      },
      chest: { turn: [[0, 0, 'out'], [6, -20, 'in'], [9, 18, 'out'], [14, 14], [26, 0]] },
      head: { turn: [[0, 0], [6, 12, 'in'], [9, -8], [26, 0]] },
      armR: { turn: [[0, s.armR, 'out'], [6, -196, 'in'], [9, -76, 'out'], [14, -30], [26, s.armR]] },
      foreR: { turn: [[0, s.foreR], [6, -60, 'in'], [9, -4], [26, s.foreR]] },
      armL: around(s.armL, [0, 0], [6, -30, 'in'], [9, 60], [26, 0]),
      legR: { turn: [[0, 0], [6, 12, 'in'], [9, 22], [26, 0]] },
      legL: { turn: [[0, 0], [6, -16, 'in'], [9, -18], [26, 0]] },
    },
  }
}

/** Takes a run, hops, and throws with both feet in the air. */
function hurl(): Animation {
  // The body dips at 8, leaves the ground by 12 and is at its highest, -34, when the thing flies
  // at 16. The arm draws back later than the body, at 13, so that the throw itself takes three
  // frames in the air. `released` repeats the 16 of the event and shows the next thing at 31,
  // after the landing at 22.
  const s = STANCES.throw
  return {
    frames: 38,
    events: [[16, 'fire']],
    slots: { ...face([0, '眼闭', '嘴咬'], [8, '眼气', '嘴大'], [32, '眼', '嘴']), ...released(16, 31) },
    bones: {
      ...holding(s),
      body: {
        move: [
          [0, 0, 0, 'out'], [8, -16, 12, 'in'], [12, -4, -24, 'out'], [16, 12, -34, 'in'],
          [22, 18, 8, 'out'], [38, 0, 0],
        ],
        size: [
          [0, 1, 1], [8, 1.15, 0.82, 'in'], [12, 0.9, 1.12], [16, 1, 1], [22, 1.14, 0.84], [28, 0.98, 1.02],
          [38, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [8, -12], [13, -28, 'in'], [16, 22, 'out'], [24, 16], [38, 0]] },
      head: { turn: [[0, 0], [13, 16, 'in'], [16, -10], [38, 0]] },
      armR: { turn: [[0, s.armR], [8, 30], [13, -200, 'in'], [16, -76, 'out'], [22, -24], [38, s.armR]] },
      foreR: { turn: [[0, s.foreR], [13, -50, 'in'], [16, -4], [38, s.foreR]] },
      armL: around(s.armL, [0, 0], [8, 20], [13, -50, 'in'], [16, 70], [38, 0]),
      legR: {
        turn: [[0, 0], [8, 0], [14, 36], [22, 18], [38, 0]],
        move: [[0, 0, 0], [8, 0, -10], [12, 0, 0], [22, 0, -7], [30, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [8, 0], [14, -34], [22, -18], [38, 0]],
        move: [[0, 0, 0], [8, 0, -10], [12, 0, 0], [22, 0, -7], [30, 0, 0]],
      },
    },
  }
}

/** Lifts the tool and lets it speak. */
function conjure(): Animation {
  // `armR` mixes both kinds of angle: the wind-up is the stance plus 20, while the raised pose of
  // -112 is absolute and so looks the same whatever the stance is. That is why it is written out
  // and not made with `around`. From 11 to 19 arm, forearm and tool barely move, which gives the
  // cast time to be seen. The mouth opens at 9, two frames ahead of the event.
  const s = STANCES.magic
  return {
    frames: 28,
    events: [[11, 'cast']],
    slots: face([0, '眼闭', '嘴'], [9, '眼', '嘴大'], [22, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [[0, 0, 0, 'out'], [6, 0, 6, 'in'], [11, 0, -10, 'out'], [28, 0, 0]],
        size: [[0, 1, 1], [6, 1.08, 0.9, 'in'], [11, 0.94, 1.08, 'out'], [19, 1.02, 0.98], [28, 1, 1]],
      },
      chest: { turn: [[0, 0], [6, 6, 'in'], [11, -8, 'out'], [28, 0]] },
      head: { turn: [[0, 0], [6, 6], [11, -10], [28, 0]] },
      armR: { turn: [[0, s.armR], [6, s.armR + 20, 'in'], [11, -112, 'out'], [19, -108], [28, s.armR]] },
      foreR: { turn: [[0, s.foreR], [11, -14], [19, -14], [28, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [11, 70], [19, 74], [28, s.weapon]] },
      armL: around(s.armL, [0, 0], [6, 24, 'in'], [11, -40, 'out'], [28, 0]),
    },
  }
}

/** Floats, gathers, and bursts open. */
function miracle(): Animation {
  // The rise ends near -38 at 19, and the burst takes just the two frames to 21, where 'cast' is
  // sent. Forearm and weapon repeat their stance angle at 19 to stay still until then; without
  // that key they would drift towards the burst from frame 0. The arms open to opposite sides,
  // -120 and 104. The legs are drawn up by 9 for the crouch at 6 and by 6 for the landing at 34.
  const s = STANCES.magic
  return {
    frames: 42,
    events: [[21, 'cast']],
    slots: face([0, '眼闭', '嘴'], [19, '眼', '嘴大'], [36, '眼', '嘴']),
    bones: {
      ...holding(s),
      body: {
        move: [
          [0, 0, 0, 'out'], [6, 0, 10, 'in'], [14, 0, -34], [19, 0, -38, 'in'], [21, 0, -42, 'out'],
          [28, 0, -34, 'in'], [34, 0, 6, 'out'], [42, 0, 0],
        ],
        size: [
          [0, 1, 1], [6, 1.12, 0.86], [14, 0.97, 1.03], [19, 1.06, 0.92, 'in'], [21, 0.9, 1.12, 'out'],
          [28, 1, 1], [34, 1.12, 0.86], [42, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [14, 6], [19, 12, 'in'], [21, -10, 'out'], [30, -4], [42, 0]] },
      head: { turn: [[0, 0], [19, 12, 'in'], [21, -12, 'out'], [42, 0]] },
      armR: { turn: [[0, s.armR], [19, s.armR + 30, 'in'], [21, -120, 'out'], [30, -112], [42, s.armR]] },
      foreR: { turn: [[0, s.foreR], [19, s.foreR, 'in'], [21, -10], [30, -10], [42, s.foreR]] },
      weapon: { turn: [[0, s.weapon], [19, s.weapon, 'in'], [21, 80], [30, 80], [42, s.weapon]] },
      armL: { turn: [[0, s.armL], [19, s.armL + 30, 'in'], [21, 104, 'out'], [30, 96], [42, s.armL]] },
      legR: {
        turn: [[0, 0], [14, 12], [28, 16], [34, 0]],
        move: [[0, 0, 0], [6, 0, -9], [10, 0, 0], [34, 0, -6], [42, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [14, 6], [28, 10], [34, 0]],
        move: [[0, 0, 0], [6, 0, -9], [10, 0, 0], [34, 0, -6], [42, 0, 0]],
      },
    },
  }
}

/** Each way of holding a weapon: its slot and its animations, the last for the skill of full anger. */
export const STYLES: Record<Hold, { slot: WeaponSlot; idle: string; attack: string; skill: string }> = {
  club: { slot: '单手武器', idle: 'idel01', attack: 'attack01', skill: 'attack01_b' },
  gun: { slot: '武器枪', idle: 'idel02', attack: 'attack02', skill: 'attack02_b' },
  fists: { slot: '空插槽', idle: 'idel03', attack: 'attack03', skill: 'attack03_b' },
  heavy: { slot: '单手武器', idle: 'idel04', attack: 'attack04', skill: 'attack04_b' },
  throw: { slot: '投掷', idle: 'idel05', attack: 'attack05', skill: 'attack05_b' },
  magic: { slot: '单手武器', idle: 'idel06', attack: 'attack06', skill: 'attack06_b' },
}
/**
 * Built once when the module loads, so `released`, a const that `toss` and `hurl` call, has to be
 * defined above this table. The order in a pair matters, as it is read by position: attack first,
 * skill second. The Record type makes a new hold fail to compile until it has a pair here and an
 * entry in STYLES.
 */
const ATTACKS: Record<Hold, [attack: Animation, skill: Animation]> = {
  club: [swing(), leap()],
  gun: [shot(), burst()],
  fists: [punch(), uppercut()],
  heavy: [smash(), whirl()],
  throw: [toss(), hurl()],
  magic: [conjure(), miracle()],
}

/** The idle and attack animations of all weapons. Each shows the weapon slot of its hold. */
export const WEAPON_ANIMATIONS: Record<string, Animation> = Object.fromEntries(
  (Object.keys(STYLES) as Hold[]).flatMap(hold => {
    // What remains in `names` has the keys idle, attack and skill; for the club these are
    // 'idel01', 'attack01' and 'attack01_b'.
    const { slot, ...names } = STYLES[hold]
    const [attack, skill] = ATTACKS[hold]
    // These keys must match those of `names`, because `names[kind]` looks up the exported name.
    // The idle is made from the stance of the hold, so that it passes into the attacks without a
    // change of grip.
    const animations = { idle: idle(STANCES[hold]), attack, skill }
    // Gives three [name, animation] pairs for a hold; `flatMap` removes one level, so
    // `fromEntries` gets a flat list of 18. A name used twice in STYLES would silently overwrite
    // the earlier animation.
    return (Object.keys(animations) as (keyof typeof animations)[]).map(kind => {
      const animation = animations[kind]
      // The animation's own slots come last and win. For a throw, `weaponIn` shows 投掷 from frame 0
      // on, and the track from `released` replaces that with shown, empty, shown. In the other
      // order the thing would stay in the hand after it is thrown. The copy is shallow: the bone
      // tracks are shared with the source.
      return [names[kind], { ...animation, slots: { ...weaponIn(slot), ...animation.slots } }] as const
    })
  }),
)
