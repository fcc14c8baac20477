import { readdirSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { whenChanged } from './changes'

/**
 * `npm run art` draws every picture, skeleton and sound of the game into `build/` when something changed.
 * `npm run art -- --sheet` also writes contact sheets of all pictures to `.shots/`.
 */
const RES = 'build/res'
/** The small bundle that the loading screen needs before any other. */
const BUILT_IN = 'build/resources'

async function draw() {
  const [{ drawAtlases }, { drawScenes }, { drawLoading }, { drawFigures }, { drawSounds }] =
    await Promise.all([
      import('./ui/atlases'),
      import('./scenes'),
      import('./scenes/loading'),
      import('./figures'),
      import('./sound'),
    ])
  await Promise.all([
    drawAtlases(RES),
    drawScenes(RES),
    drawLoading(BUILT_IN),
    drawFigures(RES),
    drawSounds(RES),
  ])
}

/** What is no longer drawn would stay in the bundle for ever. */
function removeOlder(folder: string, time: number) {
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name)
    if (entry.isFile() && statSync(path).mtimeMs < time) rmSync(path)
  }
}

await whenChanged(['art', 'package-lock.json'], 'build/art.hash', async () => {
  const start = Date.now()
  await draw()
  for (const bundle of [RES, BUILT_IN]) removeOlder(bundle, start)
  console.log(`Art drawn in ${((Date.now() - start) / 1000).toFixed(1)} s`)
})

if (process.argv.includes('--sheet')) {
  const [{ drawSheets }, { drawFigureSheets }] = await Promise.all([
    import('./sheets'),
    import('./figures/sheet'),
  ])
  await Promise.all([drawSheets([RES, BUILT_IN], '.shots'), drawFigureSheets('.shots')])
}
