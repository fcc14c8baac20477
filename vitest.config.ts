import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  oxc: { jsx: { runtime: 'automatic', importSource: '@/engine' } },
  test: {
    include: ['{src,server,content,art,testing}/**/*.test.{ts,tsx}'],
    silent: 'passed-only',
    globalSetup: 'testing/prepare.ts',
    setupFiles: ['src/engine/headless.ts', 'testing/watch.ts', 'testing/chance.ts'],
    // Tests that play the whole game take their time when all run at once.
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
})
