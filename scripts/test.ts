import { step } from './chromium'
import { prepare } from './prepare'

// Everything that must hold, the quickest first.
step('npx', 'biome', 'check', '.')
step('npx', 'tsc', '--noEmit')
await prepare()
step('npx', 'vitest', 'run')
step('npx', 'vite', 'build', '--logLevel', 'warn')
step('npx', 'vitest', 'run', '--config', 'e2e/vitest.config.ts')
