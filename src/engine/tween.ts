import { Component } from './component'
import { director } from './director'
import { type Easing, easings } from './easing'
import { between, type Point } from './math'
import { Node } from './node'

type Tweened<T> = { [K in keyof T as T[K] extends number | Point ? K : never]?: T[K] }

interface TweenOptions<T> {
  easing?: Easing
  /** After each step, with the progress from 0 to 1; it may correct what was just written. */
  onUpdate?: (target: T, ratio: number) => void
}

/** Runs until it used up its time and gives back what is left; a negative number means "still running". */
interface Action {
  begin(): void
  advance(dt: number): number
}

const RUNNING = -1
const running = new Set<Tween<object>>()

/** Changes numbers and points of a target over time, one step after the other. */
export class Tween<T extends object> {
  private steps: Action[] = []
  private at = 0
  private begun = false
  private rounds = 1
  private roundsLeft = 1
  private label?: number
  private isStopped = false

  constructor(readonly target: T) {}

  to(seconds: number, values: Tweened<T>, options: TweenOptions<T> = {}) {
    return this.interval(seconds, options, () => values)
  }

  /** Values relative to those at the step's beginning. */
  by(seconds: number, values: Tweened<T>, options: TweenOptions<T> = {}) {
    return this.interval(seconds, options, () => plus(read(this.target, values), values))
  }

  set(values: Tweened<T>) {
    return this.call(() => Object.assign(this.target, values))
  }

  delay(seconds: number) {
    return this.interval(seconds, {}, () => ({}))
  }

  call(callback: (target: T) => unknown) {
    return this.add({
      begin() {},
      advance: dt => {
        director.guard(() => callback(this.target))
        return dt
      },
    })
  }

  /** All at the same time; goes on when the longest has ended. */
  parallel(...tweens: Tween<T>[]) {
    let left: Tween<T>[]
    return this.add({
      begin() {
        left = tweens
        for (const tween of tweens) tween.rewind()
      },
      advance(dt) {
        let rest = dt
        left = left.filter(tween => {
          const unused = tween.advance(dt)
          if (unused >= 0) rest = Math.min(rest, unused)
          return unused < 0
        })
        return left.length ? RUNNING : rest
      },
    })
  }

  repeat(times: number) {
    this.rounds = times
    return this
  }

  repeatForever() {
    return this.repeat(Number.POSITIVE_INFINITY)
  }

  /** Tweens of one target can be stopped by their tag. */
  tag(value: number) {
    this.label = value
    return this
  }

  /** Real time for this tween and everything else on its node, also later. */
  unTimeScale() {
    const node = nodeOf(this.target)
    if (node) node.ignoreGTimeScale = true
    return this
  }

  start() {
    this.isStopped = false
    this.rewind()
    running.add(this as unknown as Tween<object>)
    return this
  }

  /** Without the calls that were still to come. */
  stop() {
    this.isStopped = true
    running.delete(this as unknown as Tween<object>)
    return this
  }

  /** Ends all tweens of a target, or those with a tag. */
  static stopAll(target: object, tag?: number) {
    for (const tween of running) {
      if (tween.target === target && (tag === undefined || tween.label === tag)) tween.stop()
    }
  }

  static step(dt: number, realDt: number) {
    for (const tween of [...running]) {
      if (!running.has(tween)) continue
      const { target } = tween
      const isGone = (target instanceof Node || target instanceof Component) && !target.isValid
      const node = nodeOf(target)
      // A loop that nobody sees rests.
      if (!isGone && tween.rounds === Number.POSITIVE_INFINITY && node && !node.activeInHierarchy) continue
      const time = node?.ignoreGTimeScale ? realDt : dt
      let goesOn = false
      if (!isGone) {
        director.guard(() => {
          goesOn = tween.advance(time) === RUNNING
        })
      }
      if (!goesOn) tween.stop()
    }
  }

  private add(action: Action) {
    this.steps.push(action)
    return this
  }

  private rewind() {
    this.at = 0
    this.begun = false
    this.roundsLeft = this.rounds
  }

  private advance(dt: number): number {
    let left = dt
    while (this.at < this.steps.length && !this.isStopped) {
      const step = this.steps[this.at]
      if (!this.begun) step.begin()
      this.begun = true
      left = step.advance(left)
      if (left < 0) return RUNNING
      this.begun = false
      this.at++
      if (this.at < this.steps.length || --this.roundsLeft <= 0) continue
      this.at = 0
      // A round without any length takes a frame.
      if (left === dt) return RUNNING
    }
    return left
  }

  private interval(seconds: number, options: TweenOptions<T>, goal: () => Tweened<T>) {
    const { target } = this
    const ease = easings[options.easing ?? 'linear']
    let passed = 0
    let from: Values
    let to: Values
    return this.add({
      begin() {
        passed = 0
        to = goal() as Values
        from = read(target, to)
      },
      advance(dt) {
        passed += dt
        const ratio = seconds > 0 ? Math.min(1, passed / seconds) : 1
        const eased = ratio === 1 ? 1 : ease(ratio)
        for (const key in to) write(target, key, mix(from[key], to[key], eased))
        options.onUpdate?.(target, ratio)
        return ratio < 1 ? RUNNING : Math.max(0, passed - seconds)
      },
    })
  }
}

export const tween = <T extends object>(target: T) => new Tween(target)

type Value = number | Point
type Values = Record<string, Value>

const nodeOf = (target: object) =>
  target instanceof Node ? target : target instanceof Component ? target.node : null

const mix = (a: Value, b: Value, t: number): Value =>
  typeof a === 'number' ? a + ((b as number) - a) * t : between(a, b as Point, t)

const sum = (a: Value, b: Value): Value =>
  typeof a === 'number' ? a + (b as number) : { x: a.x + (b as Point).x, y: a.y + (b as Point).y }

const read = (target: object, keys: object) =>
  Object.fromEntries(Object.keys(keys).map(key => [key, (target as Values)[key]])) as Values

const plus = (from: Values, change: object) =>
  Object.fromEntries(Object.entries(change).map(([key, value]) => [key, sum(from[key], value)])) as never

function write(target: object, key: string, value: Value) {
  ;(target as Values)[key] = value
}

director.inPhase('animate', dt => Tween.step(dt, director.realDeltaTime))
