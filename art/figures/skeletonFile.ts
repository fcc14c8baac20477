import { writeFileSync } from 'node:fs'
import { basename } from 'node:path'
import { type Picture, pack, render, writePage } from '../draw/atlas'
import type { SkeletonFile } from './models'
import type { Skin } from './rig/armature'
import { skeletonJson } from './rig/dragonbones'

/** Texture pixels for one drawing unit. */
const SCALE = 1.5

/** Writes `path_ske.json`, `path_tex.json` and `path.webp`. */
export async function writeSkeleton(
  out: string,
  path: string,
  { models, drawings, area }: SkeletonFile,
): Promise<void> {
  const pictures = await render(drawings, area, SCALE)
  const { pages, places } = pack(Object.values(pictures), 2048, 4096)
  if (pages.length > 1) throw new Error(`The pictures of "${path}" need ${pages.length} textures`)

  const dressed = (slots: Record<string, string>): Skin =>
    Object.fromEntries(
      Object.entries(slots).map(([slot, picture]) => [slot, [display(picture, pictures[picture])]]),
    )
  const armatures = Object.entries(models).map(([name, { body, skins }]) => {
    const dressedSkins = Object.entries(skins).map(([skin, slots]) => [skin, dressed(slots)])
    return [name, { ...body, skins: Object.fromEntries(dressedSkins) }]
  })
  const name = basename(path)
  const textures = {
    name,
    imagePath: `${name}.webp`,
    width: pages[0].width,
    height: pages[0].height,
    SubTexture: Object.entries(pictures).map(([name, picture]) => {
      const { x, y } = places.get(picture)!
      return { name, x, y, width: picture.width, height: picture.height }
    }),
  }
  writeFileSync(`${out}/${path}_ske.json`, JSON.stringify(skeletonJson(name, Object.fromEntries(armatures))))
  writeFileSync(`${out}/${path}_tex.json`, JSON.stringify(textures))
  await writePage(`${out}/${path}.webp`, pages[0], 86)
}

function display(name: string, picture?: Picture) {
  if (!picture) throw new Error(`Nothing is drawn for "${name}"`)
  return { picture: name, x: picture.x, y: picture.y, size: 1 / SCALE }
}
