import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'

/** One hash of files and of everything below folders. */
export function hashOf(inputs: string[]): string {
  const hash = createHash('sha256')
  const add = (path: string) => {
    if (statSync(path).isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name))
    else hash.update(path).update(readFileSync(path))
  }
  for (const input of inputs) add(input)
  return hash.digest('hex')
}

/** A module and all that it imports. */
export function sourcesOf(module: string, known = new Set<string>()) {
  if (known.has(module)) return known
  known.add(module)
  for (const [, path] of readFileSync(module, 'utf8').matchAll(/(?:from|import) '([@.][^']+)'/g)) {
    const base = path[0] === '@' ? `src${path.slice(1)}` : join(dirname(module), path)
    const file = [base, `${base}.ts`, `${base}.tsx`, `${base}/index.ts`].find(
      found => existsSync(found) && statSync(found).isFile(),
    )
    if (file) sourcesOf(file, known)
  }
  return known
}

/** Runs `make` when the inputs differ from those of its last success, which `stamp` remembers. */
export async function whenChanged(inputs: string[], stamp: string, make: () => Promise<void>) {
  const hash = hashOf(inputs)
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return
  await make()
  await mkdir(dirname(stamp), { recursive: true })
  await writeFile(stamp, hash)
}
