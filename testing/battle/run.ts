/*
 * Starts the client under Node and steps it frame by frame. The constructor gives the host its
 * test clock before it loads bundles and tables and mounts Application; after that, time passes
 * only through frames, on which seconds and until are built. Errors reported to the director are
 * collected, and frames throws the first of them, so they fail the test.
 */
import { readFileSync } from 'node:fs'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { assets } from '@/engine/assets'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { Node } from '@/engine/node'
import { diskFiles } from '@/engine/nodeFiles'
import { screen } from '@/engine/screen'
import { Application } from '@/start/application'
import { addBundles } from '@/start/bundles'
import { TestClock } from '../clock'

const BUILD = 'build'
const FRAME = 1000 / 45
const read = (file: string) => JSON.parse(readFileSync(`${BUILD}/${file}`, 'utf8'))
const nextTurn = () => new Promise(resolve => setImmediate(resolve))

/** Runs the client's services with the real art and tables, on a clock that the test moves. */
export class TestRun {
  readonly clock = new TestClock()
  readonly errors: unknown[] = []

  constructor() {
    this.clock.rule(host)
    director.onError = error => this.errors.push(error)
    addBundles(read('files.json'), diskFiles(BUILD))
    setTables(openTables(readFileSync(`${BUILD}/data/tables.txt`)))
    const node = new Node('app')
    screen.scene.addChild(node)
    node.addComponent(Application)
  }

  /** Frames with all that loads or waits meanwhile. */
  async frames(count: number, ms = FRAME) {
    for (let i = 0; i < count; i++) {
      // The clock moves first, so timeouts due by this frame have run before the director steps.
      this.clock.move(ms)
      director.step(ms)
      do await nextTurn()
      while (assets.pending)
      if (this.errors.length) throw this.errors[0]
    }
  }

  seconds(count: number) {
    // 45 frames make a second, as in FRAME; 0.5 gives 22.5, rounded to 23.
    return this.frames(Math.round(count * 45))
  }

  async until(isSo: () => unknown, seconds = 300) {
    // Tested before each frame, so a condition that holds already costs no time.
    for (let i = 0; i < seconds * 45; i++) {
      if (isSo()) return
      await this.frames(1)
    }
    throw new Error(`Not within ${seconds} s: ${isSo}`)
  }
}
