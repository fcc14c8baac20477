import { writeFileSync } from 'node:fs'
import { basename } from 'node:path'
import { type Picture, pack, render, writePage } from '../draw/atlas'
import type { SkeletonFile } from './models'
import type { Skin } from './rig/armature'
import { skeletonJson } from './rig/dragonbones'

const DENSITY = 1.5

/** Writes `path_ske.json`, `path_tex.json` and `path.webp`. */
export async function writeSkeleton(
  out: string,
  path: string,
  { models, drawings, area, density = DENSITY }: SkeletonFile,
): Promise<void> {
  const pictures = await render(drawings, area, density)
  const { page, places } = pack(Object.values(pictures))

  const dressed = (slots: Record<string, string>): Skin =>
    Object.fromEntries(
      Object.entries(slots).map(([slot, picture]) => [slot, [display(picture, pictures[picture], density)]]),
    )
  const armatures = Object.entries(models).map(([name, { body, skins }]) => {
    const dressedSkins = Object.entries(skins).map(([skin, slots]) => [skin, dressed(slots)])
    return [name, { ...body, skins: Object.fromEntries(dressedSkins) }]
  })
  const name = basename(path)
  const textures = {
    name,
    imagePath: `${name}.webp`,
    width: page.width,
    height: page.height,
    SubTexture: Object.entries(pictures).map(([name, picture]) => {
      const { x, y } = places.get(picture)!
      return { name, x, y, width: picture.width, height: picture.height }
    }),
  }
  writeFileSync(`${out}/${path}_ske.json`, JSON.stringify(skeletonJson(name, Object.fromEntries(armatures))))
  writeFileSync(`${out}/${path}_tex.json`, JSON.stringify(textures))
  await writePage(`${out}/${path}.webp`, page, 86)
}

function display(name: string, picture: Picture | undefined, density: number) {
  if (!picture) throw new Error(`Nothing is drawn for "${name}"`)
  return { picture: name, x: picture.x, y: picture.y, size: 1 / density }
}
