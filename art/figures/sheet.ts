/*
 * Poses the models of the skeleton files, turns them into labelled SVG tiles and composites these
 * into PNG contact sheets. For a file, drawFigureSheets gathers tiles of the standing skins and of
 * the animations, and write rasterises them and places them in rows. The set of armatures already
 * shown moving is shared across the loop, so the order of the files decides which sheet gets the
 * animations of an armature that occurs twice.
 */
import { mkdirSync } from 'node:fs'
import { basename } from 'node:path'
import sharp from 'sharp'
import { svgDocument } from '../draw/draw'
import { type Model, type SkeletonFile, skeletonFiles } from './models'
import { posed } from './rig/pose'
import { weapons } from './weapons'

/** Contact sheets of the figures, for eyes. */

const SCALE = 0.5
/** Room for the tallest hat and the longest jump. */
const STAGE: SkeletonFile['area'] = [-200, -340, 420, 370]
/**
 * Also the column count of the animation sheets, so one animation fills one row. It must be at
 * least 2, since the step between frames divides by one less.
 */
const MOMENTS = 9
/** Something to hold for whoever plays an animation. */
const SAMPLES: Record<string, string> = { 单手武器: 'bat', 武器枪: 'blaster', 投掷: 'can' }

interface Tile {
  label: string
  svg: string
}

async function write(
  file: string,
  tiles: Tile[],
  columns: number,
  [x, y, width, height]: SkeletonFile['area'],
) {
  // With the stage of 420 by 370 a tile is 210 by 203 pixels, the last 18 being the strip for the
  // label.
  const [w, h] = [Math.ceil(width * SCALE), Math.ceil(height * SCALE) + 18]
  const pictures = await Promise.all(
    tiles.map(async ({ label, svg }, i) => {
      const text = `<text x="${x + 4}" y="${y + height + 24}" font-size="20" font-family="sans-serif" fill="#24464a">${label}</text>`
      const tile = svgDocument(svg + text, x, y, width, height + 18 / SCALE, SCALE)
      return {
        input: await sharp(Buffer.from(tile)).png().toBuffer(),
        left: (i % columns) * w,
        top: Math.floor(i / columns) * h,
      }
    }),
  )
  const size = { width: columns * w + 2, height: Math.ceil(tiles.length / columns) * h + 2 }
  await sharp({ create: { ...size, channels: 4, background: '#a2dcc8' } })
    .composite(pictures)
    .png()
    .toFile(file)
}

/** Writes all figures standing, and each kind of body in nine moments of each animation. */
export async function drawFigureSheets(out: string): Promise<void> {
  mkdirSync(out, { recursive: true })
  const held = weapons()
  const moved = new Set<string>()
  for (const [path, { models, drawings, area }] of Object.entries(skeletonFiles())) {
    // moves that everybody has would show all samples at once
    const show = ({ body, skins }: Model, skin: string, animation: string, frame: number) =>
      posed(body, animation, frame, slot => {
        // Only slots that the animation itself lists get a sample, and a drawing from the skin
        // goes before it.
        const sample = body.animations[animation].slots?.[slot] && held[SAMPLES[slot]]
        return drawings[skins[skin][slot]] ?? sample
      })
    const looks = ([armature, model]: [string, Model]): Tile[] => {
      // The first animation listed counts as the standing pose, so the key order of the animations
      // matters.
      const [rest] = Object.keys(model.body.animations)
      const skins = Object.keys(model.skins).filter(skin => !/^(pifu|yifu)_/.test(skin))
      return skins.map(skin => ({
        label: skin === 'default' ? armature : skin,
        svg: show(model, skin, rest, 0),
      }))
    }
    const moves = ([armature, model]: [string, Model]): Tile[] =>
      Object.entries(model.body.animations).flatMap(([name, { frames }]) =>
        Array.from({ length: MOMENTS }, (_, i) => {
          // Both ends are included: 20 frames give 0, 3, 5, 8, 10, 13, 15, 18 and 20.
          const frame = Math.round((i * frames) / (MOMENTS - 1))
          const svg = show(model, Object.keys(model.skins)[0], name, frame)
          return { label: i ? String(frame) : `${armature} ${name}`, svg }
        }),
      )
    const name = basename(path)
    if (name === 'arms') {
      await write(
        `${out}/arms.png`,
        Object.entries(drawings).map(([label, svg]) => ({ label, svg })),
        9,
        area,
      )
      continue
    }
    // Filtered before the names are added below; the other way round nothing would be left to
    // animate.
    const bodies = Object.entries(models).filter(([armature]) => !moved.has(armature))
    for (const [armature] of bodies) moved.add(armature)
    if (name !== 'effects') await write(`${out}/${name}.png`, Object.entries(models).flatMap(looks), 9, STAGE)
    if (bodies.length) await write(`${out}/${name}-animations.png`, bodies.flatMap(moves), MOMENTS, STAGE)
  }
}
