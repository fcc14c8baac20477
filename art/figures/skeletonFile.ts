/*
 * Renders the drawings of a skeleton, then writes its bones and skins as one JSON file, and its
 * pictures as webp pages with a second JSON file of their places. Rendering has to come first,
 * since the skins need the offsets of the rendered pictures. Pages are split by the part of a
 * picture's name before the slash, so one owner's pictures can be loaded without the others.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { basename } from 'node:path'
import { type Picture, pack, render, writePage } from '../draw/atlas'
import type { SkeletonFile } from './models'
import type { Skin } from './rig/armature'
import { skeletonJson } from './rig/dragonbones'

const DENSITY = 1.5

/** Writes `path_ske.json`, `path_tex.json` and the textures in the folder `path`. */
export async function writeSkeleton(
  out: string,
  path: string,
  { models, drawings, area, density = DENSITY }: SkeletonFile,
): Promise<void> {
  const pictures = await render(drawings, area, density)

  const dressed = (slots: Record<string, string>): Skin =>
    Object.fromEntries(
      Object.entries(slots).map(([slot, picture]) => [slot, [display(picture, pictures[picture], density)]]),
    )
  const armatures = Object.entries(models).map(([name, { body, skins }]) => {
    const dressedSkins = Object.entries(skins).map(([skin, slots]) => [skin, dressed(slots)])
    return [name, { ...body, skins: Object.fromEntries(dressedSkins) }]
  })
  const name = basename(path)
  // The folder above `path` must exist already, as the folder itself is made only after this
  // write.
  writeFileSync(`${out}/${path}_ske.json`, JSON.stringify(skeletonJson(name, Object.fromEntries(armatures))))
  mkdirSync(`${out}/${path}`, { recursive: true })
  const textures = await Promise.all(
    Object.entries(byOwner(pictures, name)).map(([owner, own]) => writeTexture(`${out}/${path}`, owner, own)),
  )
  writeFileSync(`${out}/${path}_tex.json`, JSON.stringify(textures))
}

/** "rosa/hat" belongs to Rosa, "wheel" to all: whoever appears is fetched alone. */
function byOwner(pictures: Record<string, Picture>, all: string) {
  const owners: Record<string, Record<string, Picture>> = {}
  for (const [name, picture] of Object.entries(pictures)) {
    // Only the first slash splits, and the full name stays the key: "a/b/c" is filed under "a" as
    // "a/b/c".
    const owner = name.includes('/') ? name.slice(0, name.indexOf('/')) : all
    owners[owner] ??= {}
    owners[owner][name] = picture
  }
  return owners
}

async function writeTexture(folder: string, name: string, pictures: Record<string, Picture>) {
  const all = Object.values(pictures)
  const area = all.reduce((sum, { width, height }) => sum + width * height, 0)
  // Ten pictures of 100 by 100 cover 100000, whose root is 316.2; times 1.1 and rounded up to a
  // multiple of 4 the page is 348 wide.
  const widest = Math.max(...all.map(({ width }) => width))
  // About as wide as high.
  const { page, places } = pack(
    all,
    Math.min(2048, Math.ceil(Math.max(widest + 6, Math.sqrt(area) * 1.1) / 4) * 4),
  )
  await writePage(`${folder}/${name}.webp`, page, 86)
  return {
    name,
    imagePath: `${name}.webp`,
    width: page.width,
    height: page.height,
    SubTexture: Object.entries(pictures).map(([name, picture]) => {
      // Places are keyed by the picture object, so the very objects given to pack must be used
      // here, not copies.
      const { x, y } = places.get(picture)!
      return { name, x, y, width: picture.width, height: picture.height }
    }),
  }
}

/**
 * The size undoes the density: a picture rendered at 1.5 is shown at two thirds. A missing picture
 * throws before any file is written.
 */
function display(name: string, picture: Picture | undefined, density: number) {
  if (!picture) throw new Error(`Nothing is drawn for "${name}"`)
  return { picture: name, x: picture.x, y: picture.y, size: 1 / density }
}
