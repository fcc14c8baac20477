import { spawnSync } from 'node:child_process'

/** Nothing comes after a step that failed. */
function step(command: string, ...args: string[]) {
  if (spawnSync(command, args, { stdio: 'inherit' }).status !== 0) process.exit(1)
}

// Everything that must hold, the quickest first.
step('npx', 'biome', 'check', '.')
step('npx', 'tsc', '--noEmit')
step('npx', 'vitest', 'run')
step('npx', 'vitest', 'run', '--config', 'e2e/vitest.config.ts')
