import { defineConfig } from 'vitest/config'

// The few tests that need a real browser. They play the built page on the real server.
export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/build.ts',
    // Ends only what hangs, as in Node.
    testTimeout: 600_000,
    hookTimeout: 600_000,
    expect: { poll: { timeout: 300_000 } },
    fileParallelism: false,
  },
})
