import { execFileSync } from 'node:child_process'
import { prepare } from '../scripts/prepare'

/** Browsers play the page as it is published. */
export async function setup() {
  await prepare()
  execFileSync('npx', ['vite', 'build', '--logLevel', 'warn'], { stdio: 'inherit' })
}
