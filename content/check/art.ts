/*
 * Answers whether a picture, effect or figure exists among the drawn art. `read` loads the list of
 * figures and the frame names once, and the functions it returns share them, while textures and
 * skeletons are looked up on disk at every question.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'

const folder = 'build/res'
const readJson = (path: string) => JSON.parse(readFileSync(`${folder}/${path}`, 'utf8'))

interface Skeleton {
  armature: { slot: { name: string }[] }[]
}

const read = () => {
  const figures: object = readJson('figures.json')
  const atlases = readdirSync(`${folder}/ui/atlas`).filter(file => file.endsWith('.json'))
  // Cutting off the five letters of `.json` turns frame `hollow` of `Toys.json` into
  // `Toys:hollow`.
  const frames = new Set(
    atlases.flatMap(file =>
      Object.keys(readJson(`ui/atlas/${file}`).frames).map(frame => `${file.slice(0, -5)}:${frame}`),
    ),
  )
  // A file that does not exist gives false before anything is read. Only the first armature
  // counts.
  const hasSlot = (file: string, slot: string) =>
    existsSync(`${folder}/model/${file}_ske.json`) &&
    (readJson(`model/${file}_ske.json`) as Skeleton).armature[0].slot.some(({ name }) => name === slot)
  return {
    hasFrame: (name: string) => frames.has(name),
    hasTexture: (path: string) => existsSync(`${folder}/ui/${path}.webp`),
    hasEffect: (name: string) => `effect/${name}` in figures,
    /** A figure, or "file:slot" for what a figure holds. */
    hasModel: (name: string) => {
      const [file, slot] = name.split(':')
      return slot ? hasSlot(file, slot) : `model/${name}` in figures
    },
  }
}

export type Art = ReturnType<typeof read>

/** The pictures and figures that `npm run art` has drawn, if it has. */
export const readArt = () => (existsSync(`${folder}/figures.json`) ? read() : undefined)
