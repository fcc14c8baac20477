/*
 * Vitest runs these checks against real files in one temporary folder, which is made before the
 * first test and removed after the last. The first test draws the sprite sheets and compares them
 * with their sources and with size budgets. The others run `whenChanged` and `moveFiles` on small
 * text files instead of pictures. Because the folder is shared, each test keeps to its own names
 * in it: `res`, `input.txt` with `stamp`, and the numbered folders with `shared`.
 */
import { mkdir, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { whenChanged } from './changes'
import { moveFiles } from './jobs'
import { atlases, draw } from './ui/atlases'
import { FIRST } from './ui/first'

let folder: string
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'art-'))
})
// Without `recursive`, `rm` rejects a folder, and this one is full of drawn files by now.
afterAll(() => rm(folder, { recursive: true }))

test('every frame is once in its atlas, and all atlases load quickly', async () => {
  const out = join(folder, 'res')
  await draw(out)
  const atlasFolder = join(out, 'ui/atlas')
  let size = 0
  // The sum takes in the JSON files as well as the pages, since a client needs both to show a
  // frame.
  for (const file of await readdir(atlasFolder)) size += (await readFile(join(atlasFolder, file))).length
  for (const [atlas, frames] of Object.entries(await atlases())) {
    const sheet = JSON.parse(await readFile(join(atlasFolder, `${atlas}.json`), 'utf8'))
    // Both lists are sorted because only the set of names matters here, not the order in which
    // frames were written. The second argument of `expect` names the atlas in a failure.
    expect(Object.keys(sheet.frames).sort(), atlas).toEqual(Object.keys(frames).sort())
    expect(Object.keys(frames), atlas).toEqual(expect.arrayContaining(FIRST[atlas] ?? []))
  }
  expect(size).toBeLessThan(2_700_000)
  // Only `name.webp`, the first page of each atlas in `FIRST`, counts here. Further pages such as
  // `name.1.webp` are left to the total above.
  const first = await Promise.all(
    Object.keys(FIRST).map(atlas => readFile(join(atlasFolder, `${atlas}.webp`))),
  )
  expect(first.reduce((sum, page) => sum + page.length, 0)).toBeLessThan(150_000)
})

test('art is drawn again only after a change, and after a failure', async () => {
  const input = join(folder, 'input.txt')
  const stamp = join(folder, 'stamp')
  let drawn = 0
  // The default `draw` counts its successful runs, so `drawn` shows how often `whenChanged` really
  // called it. A test can pass another one that fails.
  const run = (draw = async () => void drawn++) => whenChanged([input], stamp, draw)
  await writeFile(input, 'one')
  await run()
  await run()
  expect(drawn).toBe(1)
  await writeFile(input, 'two')
  // The failed run must leave the stamp with the hash of "one". The next run then still sees a
  // difference for "two" and draws, which brings `drawn` from 1 to 2.
  await expect(run(() => Promise.reject(new Error('no pencil')))).rejects.toThrow('no pencil')
  await run()
  expect(drawn).toBe(2)
})

test('painters who deliver into the same new folder at once lose nothing', async () => {
  const names = Array.from({ length: 20 }, (_, index) => `${index}.webp`)
  for (const name of names) {
    await mkdir(join(folder, name, 'ui/new'), { recursive: true })
    await writeFile(join(folder, name, 'ui/new', name), name)
  }
  // All moves start together, so they compete to create `shared/ui/new`. Moving one after another
  // would not test that.
  await Promise.all(names.map(name => moveFiles(join(folder, name), join(folder, 'shared'))))
  // Both sides are sorted as text, where "10.webp" comes before "2.webp".
  expect((await readdir(join(folder, 'shared/ui/new'))).sort()).toEqual(names.sort())
})
