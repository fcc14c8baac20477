/*
 * Finds programs, runs them with their output shown, and installs Debian packages.
 */
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** Where the first of these programs lies that there is. */
export function find(...names: string[]) {
  // The order of folders in PATH counts before the order of names. The result is undefined when
  // none exists.
  const { PATH = '' } = process.env
  return PATH.split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name)))
    .find(existsSync)
}

export const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } })

/** Root may install Debian's packages. */
export const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')

export function install(...packages: string[]) {
  // Without fresh package lists, apt-get may not find what it should install.
  run('apt-get', 'update')
  run('apt-get', 'install', '-y', '--no-install-recommends', ...packages)
}
