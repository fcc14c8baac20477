import { defineConfig } from 'vite'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  oxc: { jsx: { runtime: 'automatic', importSource: '@/engine' } },
  publicDir: false,
  build: {
    target: 'es2022',
    // Nodes and table records are found by the names of their classes.
    rolldownOptions: { output: { keepNames: true } },
    chunkSizeWarningLimit: 2000,
  },
})
