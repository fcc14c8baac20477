import { EventTarget, type Handler } from './events'
import { host } from './host'

export const BEFORE_UPDATE = 'before-update'
export const AFTER_UPDATE = 'after-update'
/** The last moment to finish what touches have changed since the updates. */
export const BEFORE_DRAW = 'before-draw'
export const RESTART = 'restart'
/** Sent at each assignment of the time scale, also of an equal value. */
export const EVENT_TIME_SCALE_UPDATE = 'game_timescale_update'

/** What each kind of work that can wait gets even in a frame that is over its time: a part of the frame before. */
const LEAST = 1 / 12

/** A frame that took longer than this (a sleeping tab, a breakpoint) counts as one normal frame. */
const LONGEST_FRAME = 1000

type Phase = 'start' | 'update' | 'animate' | 'destroy' | 'measure' | 'draw'

/**
 * Runs the frames: before-update event, start, update, animation, after-update event, destruction, before-draw event,
 * drawing.
 * The parts of the engine hang their own work on a phase.
 */
class Director extends EventTarget {
  /** Frames a second. Browsers draw at the screen's rate, so frames above it are left out. */
  frameRate = 60
  /** Of these, how many are drawn at most. */
  drawRate = Number.POSITIVE_INFINITY
  /** Seconds of the running frame, without the time scale. */
  realDeltaTime = 0
  /** Seconds of the running frame as updates get it. */
  deltaTime = 0
  totalFrames = 0
  /** Milliseconds of a frame in which work that can wait may begin. Without a screen nobody sees a long frame. */
  patience = Number.POSITIVE_INFINITY
  /** The last frame left work to this one. */
  isBehind = false
  /** Where exceptions of hooks, listeners and callbacks go. */
  onError: (error: unknown) => void = error => console.error(error)

  private scale = 1
  /** When the running frame began. */
  private begunAt = 0
  /** The running frame leaves work to the next one. */
  private leavesWork = false
  private isDrawing = false
  private drawnAt = 0
  private last?: number
  private phases: Record<Phase, ((dt: number) => void)[]> = {
    start: [],
    update: [],
    animate: [],
    destroy: [],
    measure: [],
    draw: [],
  }

  get timeScale() {
    return this.scale
  }

  set timeScale(value: number) {
    this.scale = value
    this.emit(EVENT_TIME_SCALE_UPDATE)
  }

  /** Engine parts only: work that every frame does in this phase. */
  inPhase(phase: Phase, work: (dt: number) => void) {
    this.phases[phase].push(work)
  }

  /** For work that can wait: says whether the running frame has time for more of it. Some is worth a longer frame. */
  spareTime(patience = this.patience) {
    const end = Math.max(this.begunAt + patience, host.now() + LEAST * this.realDeltaTime * 1000)
    return () => {
      const hasTime = host.now() < end
      if (!hasTime) this.leavesWork = true
      return hasTime
    }
  }

  /**
   * Runs one frame that begins at `now` (milliseconds of a steady clock). When that took long, it lets touches in before
   * it draws.
   */
  frame(now: number) {
    if (this.isDrawing) return
    const passed = this.last === undefined ? 0 : Math.max(0, now - this.last)
    this.last = now
    this.advance(passed > LONGEST_FRAME ? 1000 / this.frameRate : passed)
    if (now >= this.drawnAt && now - this.drawnAt < 1000 / this.drawRate) return
    this.drawnAt = now
    if (host.now() - this.begunAt < this.patience) return this.draw()
    this.isDrawing = true
    host.setTimeout(() => {
      this.isDrawing = false
      this.draw()
    }, 0)
  }

  /** Runs one frame of so many milliseconds. */
  step(ms: number) {
    this.advance(ms)
    this.draw()
  }

  private advance(ms: number) {
    this.begunAt = host.now()
    this.isBehind = this.leavesWork
    this.leavesWork = false
    this.totalFrames++
    this.realDeltaTime = ms / 1000
    this.deltaTime = this.realDeltaTime * this.scale
    this.emit(BEFORE_UPDATE)
    this.run('start')
    this.run('update')
    this.run('animate')
    this.emit(AFTER_UPDATE)
    this.run('destroy')
  }

  private draw() {
    this.emit(BEFORE_DRAW)
    this.run('measure')
    this.run('draw')
  }

  /** Ends the run. The host starts a fresh one: a page reloads itself, a test builds a new client. */
  restart() {
    this.emit(RESTART)
  }

  guard(work: () => unknown) {
    try {
      work()
    } catch (error) {
      this.onError(error)
    }
  }

  protected override call(handler: Handler, target: unknown, args: unknown[]) {
    this.guard(() => handler.apply(target, args))
  }

  private run(phase: Phase) {
    for (const work of this.phases[phase]) this.guard(() => work(this.deltaTime))
  }
}

export const director = new Director()
