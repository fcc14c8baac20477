/*
 * Drives a ProcedureManger through three procedures that write their steps into a shared log, then
 * compares the whole order. Loading holds back its done callback so that it can be called after
 * Main has taken over.
 */
import { expect, test } from 'vitest'
import { BaseProcedure, ProcedureManger } from './procedure'

test('one procedure follows the other, and one that was quit is never entered', () => {
  const log: string[] = []
  const manager = new ProcedureManger()
  let finishLate = () => {}

  class Noted extends BaseProcedure {
    override onInit(done: () => void) {
      log.push(`${this.constructor.name} init`)
      done()
    }
    override onEnter() {
      log.push(`${this.constructor.name} enter`)
    }
    override onQuit() {
      log.push(`${this.constructor.name} quit`)
    }
  }
  class City extends Noted {}
  class Main extends Noted {
    override onEnter() {
      super.onEnter()
      // Changes from inside onEnter, so City is initialised and entered before the outer
      // Change(Main) returns.
      manager.Change(City)
    }
  }
  class Loading extends Noted {
    override onInit(done: () => void) {
      log.push('Loading init')
      finishLate = done
    }
  }

  manager.Change(Loading)
  expect(manager.current!.status).toBe(1)
  manager.Change(Main)
  // Loading has status 0 by now, so its late done returns before onEnter.
  finishLate()
  expect(log.join(', ')).toBe(
    'Loading init, Loading quit, Main init, Main enter, Main quit, City init, City enter',
  )
  expect(manager.current).toMatchObject({ status: 2 })
})
