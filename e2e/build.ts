import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { prepare } from '../scripts/prepare'
import { canInstall, install } from '../scripts/programs'
import { areThere } from './programs'

/** What tests, servers and browsers leave behind goes with it. */
const folder = mkdtempSync(join(tmpdir(), 'e2e-'))

/** A zone in which it is noon now: a new day would close what a test has opened, and change its role. */
function noon() {
  const late = new Date().getUTCHours() - 12
  return `Etc/GMT${late < 0 ? '' : '+'}${late}`
}

/** Browsers play the page as it is published. */
export async function setup() {
  process.env.TMPDIR = folder
  process.env.TZ = noon()
  if (canInstall && !areThere()) install('firefox-esr', 'webkit2gtk-driver', 'xvfb')
  await prepare()
  execFileSync('npx', ['vite', 'build', '--logLevel', 'warn'], { stdio: 'inherit' })
}

export const teardown = () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
