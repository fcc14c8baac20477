import { unpackTables } from '@/config/pack'
import { type AssetType, assets, type Bundle, JsonAsset } from '@/engine/assets'
import { FileBundle, type FileList, type FileReader } from '@/engine/files'
import { openFigure } from './figures'
import { loadCode } from './gameCode'

type Layouts = Record<string, () => Promise<unknown>>

/** Layout files by their asset path. */
const byPath = (files: Layouts, root: string): Layouts =>
  Object.fromEntries(
    Object.entries(files).map(([file, load]) => [file.slice(root.length, -4), () => loadCode(load)]),
  )

const res = byPath(import.meta.glob('/assets/res/**/*.tsx'), '/assets/res/')
const resources = byPath(import.meta.glob('/assets/resources/**/*.tsx'), '/assets/resources/')

/** All tables travel in one file and are there as one asset each. */
const openData = async (files: FileList, reader: FileReader): Promise<Bundle> => {
  const file = 'data/tables.txt'
  const tables = unpackTables(new Uint8Array(await reader.bytes(file, files[file])))
  return {
    list: () => [...tables.keys()].map(path => ({ path, type: JsonAsset as AssetType })),
    load: async path => new JsonAsset(path, tables.get(path)!),
  }
}

/** Names the game's bundles. The files are those that the build listed. */
export function addBundles(files: FileList, reader: FileReader) {
  assets.addBundle(
    'resources',
    () => new FileBundle({ name: 'resources', files, reader, layouts: resources }),
  )
  assets.addBundle(
    'res',
    () => new FileBundle({ name: 'res', files, reader, layouts: res, prefab: openFigure }),
  )
  assets.addBundle('data', () => openData(files, reader))
}
