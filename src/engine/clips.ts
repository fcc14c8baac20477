/*
 * Moves number properties of nodes along key frames. Running animations sit in one shared set,
 * which the director's animate phase walks after the updates. Each adds the frame's time to its
 * own clock and writes the value that every track has at that moment. A clip that doesn't loop
 * ends with an event.
 */
import { Component } from './component'
import { director } from './director'
import { type Easing, easings } from './easing'
import type { Node } from './node'

type Animated = 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'angle' | 'opacity' | 'width' | 'height'

interface Track {
  /** Slash path from the component's node; left out for the node itself. */
  path?: string
  key: Animated
  /** [second, value, easing from the frame before]. */
  frames: [time: number, value: number, easing?: Easing][]
}

export interface Clip {
  seconds: number
  loop?: boolean
  tracks: Track[]
}

export const ANIMATION_FINISHED = 'animation-finished'

const shown = new Set<Animation>()

/** Plays key-frame clips on its node and the nodes below. */
export class Animation extends Component {
  clips: Record<string, Clip> = {}
  defaultClip = ''
  playOnLoad = false
  /** The clip that plays now, or an empty text. */
  playing = ''
  private time = 0

  override onEnable() {
    shown.add(this)
  }

  override start() {
    if (this.playOnLoad) this.play()
  }

  override onDisable() {
    shown.delete(this)
  }

  play(name = this.defaultClip) {
    // An unknown name leaves the running clip as it is.
    if (!this.clips[name]) return
    this.playing = name
    this.time = 0
    this.show()
  }

  advance(dt: number) {
    const clip = this.clips[this.playing]
    if (!clip) return
    this.time += this.node.ignoreGTimeScale ? director.realDeltaTime : dt
    if (clip.loop) this.time %= clip.seconds
    this.show()
    if (clip.loop || this.time < clip.seconds) return
    const name = this.playing
    // Cleared before the event, so that a clip which a handler starts there goes on playing.
    this.playing = ''
    this.node.emit(ANIMATION_FINISHED, name)
  }

  private show() {
    for (const { path, key, frames } of this.clips[this.playing].tracks) {
      const node: Node | null = path ? this.node.getChildByPath(path) : this.node
      if (node) node[key] = valueAt(frames, this.time)
    }
  }
}

director.inPhase('animate', dt => {
  for (const animation of shown) animation.advance(dt)
})

/**
 * Before the first frame and after the last, their values hold. The easing is that of the frame
 * ahead: from [0, 0] to [2, 10], linear, 0.5 seconds give 2.5.
 */
function valueAt(frames: Track['frames'], time: number) {
  const next = frames.findIndex(([at]) => at > time)
  if (next < 0) return frames[frames.length - 1][1]
  if (next === 0) return frames[0][1]
  const [from, a] = frames[next - 1]
  const [to, b, easing] = frames[next]
  return a + (b - a) * easings[easing ?? 'linear']((time - from) / (to - from))
}
