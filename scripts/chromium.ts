import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from 'playwright-core'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

function find() {
  const { CHROMIUM, PATH = '' } = process.env
  if (CHROMIUM) return CHROMIUM
  const places = PATH.split(delimiter).flatMap(folder => NAMES.map(name => join(folder, name)))
  return [...places, chromium.executablePath()].find(existsSync)
}

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } })

/** A browser for tests and pictures. Where there is none, it is installed. */
function browserPath() {
  const found = find()
  if (found) return found
  console.log('No Chromium here: installing one')
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', 'update')
    run('apt-get', 'install', '-y', '--no-install-recommends', 'chromium')
  } else {
    run('npx', 'playwright-core', 'install', 'chromium')
  }
  const installed = find()
  if (installed) return installed
  throw new Error(
    'Tests need Chromium. Install it (Debian: apt-get install chromium) or set CHROMIUM to its path.',
  )
}

/** Software drawing: machines without a graphics card take the same pictures. */
export const launchBrowser = () =>
  chromium.launch({
    executablePath: browserPath(),
    args: [
      '--enable-unsafe-swiftshader',
      '--use-gl=angle',
      '--use-angle=swiftshader',
      '--mute-audio',
      // Whoever drives a browser is told where in the script each request began. Unless V8 notes the places
      // at once, it then reads the whole script a second time, which players' browsers never do.
      '--js-flags=--no-enable-lazy-source-positions',
    ],
  })
