import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { find } from '../scripts/programs'

/** What the tests in Firefox and WebKit start. */
export const areThere = () => ['firefox-esr', 'WebKitWebDriver', 'Xvfb'].every(program => find(program))

const running: ChildProcess[] = []

/** Starts a program that runs until `stopAll`. Resolves with what it prints of the given form. */
export function start(program: string, args: string[], env: object, form = /^/) {
  const child = spawn(program, args, {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, HOME: mkdtempSync(join(tmpdir(), 'home-')), ...env },
  })
  running.unshift(child)
  // A run that is broken off leaves none behind.
  process.once('exit', () => child.kill())
  let said = ''
  return new Promise<string>((resolve, reject) => {
    const hear = (text = '') => {
      said += text
      const found = form.exec(said)
      if (found) resolve(found[0])
    }
    hear()
    child.stdout.on('data', hear)
    child.stderr.on('data', hear)
    child.once('error', reject)
    child.once('exit', () => reject(new Error(`${program} ended: ${said}`)))
  })
}

/** The last one first: browsers before the screen that they draw on. */
export async function stopAll() {
  for (const child of running) {
    if (child.exitCode !== null || child.signalCode) continue
    child.kill()
    await once(child, 'exit')
  }
}
