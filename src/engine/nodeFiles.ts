import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { TextureSource } from 'pixi.js'
import type { FileReader } from './files'

/** Reads generated files from the disk. Pictures have their size but no pixels. */
export const diskFiles = (root: string): FileReader => ({
  json: async file => JSON.parse(await readFile(join(root, file), 'utf8')),
  bytes: async file => new Uint8Array(await readFile(join(root, file))).buffer,
  sound: async () => undefined,
  ahead: async () => {},
  picture: (_, { width = 1, height = 1 }, resolution) =>
    new TextureSource({ width: width / resolution, height: height / resolution, resolution }),
})
