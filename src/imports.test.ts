/*
 * Checks the order of the folders by reading the sources as text, without running them. The rows
 * of ARCHITECTURE.md give the layers, the import lines give a graph of files, and from the graph
 * comes the set of files that draw, directly or through others. The tests then compare these with
 * each other.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'

/**
 * Each table row is one layer, and the order of the rows is the order of the layers.
 */
const rows = readFileSync('ARCHITECTURE.md', 'utf8').matchAll(/^\| `src\/([^|]+)/gm)
/** From the folders that everybody may use to those that nobody uses. */
const layers = [...rows].map(([, names]) => [...names.matchAll(/\w+/g)].map(String))

const sources = ['src', 'server'].flatMap(root =>
  readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.d)\.tsx?$/.test(file) && !/test/i.test(file))
    .map(file => join(root, file)),
)

/** Types are no imports: nothing is left of them when the game runs. */
const imports = new Map(
  sources.map(file => {
    // Packages are left out, as their paths start with neither @ nor a dot. An import over several
    // lines is found too, since `[^']*` also matches line ends.
    const paths = readFileSync(file, 'utf8').matchAll(
      /^(?:import|export) (?!type )(?:[^']* from )?'([@.][^']+)'/gm,
    )
    const targets = [...paths].map(([, path]) =>
      path[0] === '@' ? `src${path.slice(1)}` : join(file, '..', path),
    )
    const found = targets.map(path =>
      sources.find(source => source.replace(/(\/index)?\.tsx?$/, '') === path),
    )
    return [file, found.filter(path => path !== undefined)]
  }),
)

/** Everything that can't be used without the nodes of the screen. */
const drawing = new Set(['src/engine/node.ts'])
// Repeats until a round adds nothing, because a file may come before the one that makes it draw.
for (let size = 0; size < drawing.size; ) {
  size = drawing.size
  for (const [file, used] of imports) if (used.some(other => drawing.has(other))) drawing.add(file)
}

const folder = (file: string) => file.split('/')[1]
const layer = (file: string) => layers.findIndex(folders => folders.includes(folder(file)))

test('what draws is used only from below, never by a neighbour and never by the server', () => {
  // A file of layer 3 may use what draws in layer 2 or in its own folder, but not in another
  // folder of layer 3 or in layer 4.
  const isWrong = (file: string, other: string) =>
    file.startsWith('server') || (folder(other) !== folder(file) && layer(other) >= layer(file))
  const wrong = [...imports].flatMap(([file, used]) =>
    used.filter(other => drawing.has(other) && isWrong(file, other)).map(other => `${file} uses ${other}`),
  )
  expect(wrong).toEqual([])
})

test('every folder has its place in ARCHITECTURE.md', () => {
  const unknown = sources.filter(file => file.startsWith('src') && layer(file) < 0)
  expect([...new Set(unknown.map(folder))]).toEqual([])
})
