import { mkdirSync, writeFileSync } from 'node:fs'
import { sourcesOf, whenChanged } from '../art/changes'
import { subjects } from './subjects'

/** All that the tables are made from. */
const modules = ['content/index.ts', 'src/config/pack.ts', ...subjects('texts'), ...subjects('tables')]
const known = new Set<string>()
for (const module of modules) sourcesOf(module, known)
const inputs = [...known, 'package-lock.json']

/**
 * `npm run data` packs all tables into `build/data/` when something changed.
 * `npm run data -- --check` first tells everything that is wrong with them.
 */
if (process.argv.includes('--check')) {
  const [{ rows }, { check }, { readArt }, { missingTexts }] = await Promise.all([
    import('./index'),
    import('./check'),
    import('./check/art'),
    import('./check/speech'),
  ])
  const faults = [...check(rows, readArt()), ...missingTexts(rows)]
  console.log(faults.join('\n') || 'The data is sound')
  if (faults.length) process.exit(1)
}

await whenChanged(inputs, 'build/data.hash', async () => {
  const [{ rows }, { packTables }] = await Promise.all([import('./index'), import('@/config/pack')])
  mkdirSync('build/data', { recursive: true })
  writeFileSync('build/data/tables.txt', packTables(rows))
})
