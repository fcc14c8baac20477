import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  oxc: { jsx: { runtime: 'automatic', importSource: '@/engine' } },
  test: {
    include: ['{src,server,content,art,testing}/**/*.test.{ts,tsx}'],
    silent: 'passed-only',
    globalSetup: 'testing/prepare.ts',
    setupFiles: ['src/engine/headless.ts', 'testing/watch.ts', 'testing/chance.ts'],
    // Ends only what hangs: how long a test takes depends on how busy the machine is.
    testTimeout: 600_000,
    hookTimeout: 600_000,
    expect: { poll: { timeout: 300_000 } },
  },
})
