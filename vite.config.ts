import { defineConfig } from 'vite'

/** What is there as soon as the player is in the game. */
const FIRST_SCREENS = new RegExp(
  `assets/res/ui/(${[
    'mask',
    'Waiting',
    'NavigationBar/',
    'FF/',
    'Guide/Guideline',
    'Activity/PushActivityTips',
    'Battle/SideBar',
    'Battle/BattleUI-001',
    'public/prefab/(TipsUI|ClickView|MsgBox)',
  ].join('|')})`,
)

export default defineConfig({
  resolve: { tsconfigPaths: true },
  oxc: { jsx: { runtime: 'automatic', importSource: '@/engine' } },
  publicDir: false,
  build: {
    target: 'es2022',
    rolldownOptions: {
      output: {
        // Nodes and table records are found by the names of their classes.
        keepNames: true,
        // Each with all that it imports: a hundred files of a few bytes would take a slow line long.
        codeSplitting: {
          groups: [
            { name: 'start', test: /src\/start\/main\.ts|assets\/resources\/ui\/Loading/, priority: 2 },
            { name: 'city', test: FIRST_SCREENS, priority: 1 },
          ],
        },
      },
    },
    chunkSizeWarningLimit: 2000,
  },
})
