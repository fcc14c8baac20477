import { readdirSync } from 'node:fs'
import { join } from 'node:path'

/** The modules of a folder of `content/`; a subject is one file or a folder with an index. */
export const subjects = (folder: 'texts' | 'tables') =>
  readdirSync(join('content', folder), { withFileTypes: true })
    .map(entry => join('content', folder, entry.name, entry.isDirectory() ? 'index.ts' : ''))
    .sort()
