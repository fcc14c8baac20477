import { mkdirSync, writeFileSync } from 'node:fs'
import { whenChanged } from '../art/changes'

/** All that the tables are made from. */
const inputs = ['art/figures', 'content', 'src/config', 'src/player/bag/goods.ts']

/**
 * `npm run data` packs all tables into `build/data/` when something changed.
 * `npm run data -- --check` also tells everything that is wrong with them.
 */
await whenChanged(inputs, 'build/data.hash', async () => {
  const [{ rows }, { packTables }] = await Promise.all([import('./index'), import('@/config/pack')])
  mkdirSync('build/data', { recursive: true })
  writeFileSync('build/data/tables.txt', packTables(rows))
})

if (process.argv.includes('--check')) {
  const [{ rows }, { check }, { readArt }, { missingTexts }] = await Promise.all([
    import('./index'),
    import('./check'),
    import('./check/art'),
    import('./check/speech'),
  ])
  const faults = [...check(rows, readArt()), ...missingTexts(rows)]
  console.log(faults.join('\n') || 'The data is sound')
  process.exitCode = faults.length && 1
}
