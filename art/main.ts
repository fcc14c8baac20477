import { drawAll } from './jobs'

/**
 * `npm run art` draws every picture, skeleton and sound of the game into `build/` when something changed.
 * `npm run art -- --sheet` also writes contact sheets of all pictures to `.shots/`.
 */
const OUT = 'build'

const start = Date.now()
if (await drawAll(OUT)) console.log(`Art drawn in ${((Date.now() - start) / 1000).toFixed(1)} s`)

if (process.argv.includes('--sheet')) {
  const [{ drawSheets }, { drawFigureSheets }] = await Promise.all([
    import('./sheets'),
    import('./figures/sheet'),
  ])
  await Promise.all([drawSheets([`${OUT}/res`, `${OUT}/resources`], '.shots'), drawFigureSheets('.shots')])
}
