import { existsSync } from 'node:fs'
import { chromium } from 'playwright-core'
import { canInstall, find, install, run } from './programs'

function findChromium() {
  const found =
    process.env.CHROMIUM ?? find('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable')
  return found ?? [chromium.executablePath()].find(existsSync)
}

/** A browser for tests and pictures. Where there is none, it is installed. */
function browserPath() {
  const found = findChromium()
  if (found) return found
  console.log('No Chromium here: installing one')
  if (canInstall) install('chromium')
  else run('npx', 'playwright-core', 'install', 'chromium')
  const installed = findChromium()
  if (installed) return installed
  throw new Error(
    'Tests need Chromium. Install it (Debian: apt-get install chromium) or set CHROMIUM to its path.',
  )
}

/** Software drawing: machines without a graphics card take the same pictures. */
export const launchBrowser = () =>
  chromium.launch({
    executablePath: browserPath(),
    timeout: 300_000,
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
