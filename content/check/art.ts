import { existsSync, readdirSync, readFileSync } from 'node:fs'

const folder = 'build/res'
const readJson = (path: string) => JSON.parse(readFileSync(`${folder}/${path}`, 'utf8'))

interface Skeleton {
  armature: { slot: { name: string }[] }[]
}

const read = () => {
  const figures: { [name: string]: { skeleton: string } } = readJson('figures.json')
  const atlases = readdirSync(`${folder}/ui/atlas`).filter(file => file.endsWith('.json'))
  const frames = new Set(
    atlases.flatMap(file =>
      Object.keys(readJson(`ui/atlas/${file}`).frames).map(frame => `${file.slice(0, -5)}:${frame}`),
    ),
  )
  const slots = (skeleton: string) =>
    (readJson(`spine/${skeleton}_ske.json`) as Skeleton).armature.flatMap(({ slot }) =>
      slot.map(({ name }) => name),
    )
  return {
    hasFrame: (name: string) => frames.has(name),
    hasTexture: (path: string) => existsSync(`${folder}/ui/${path}.webp`),
    hasEffect: (name: string) => `effect/${name}` in figures,
    /** A figure, or "file:slot" for what a figure holds. */
    hasModel: (name: string) => {
      const [file, slot] = name.split(':')
      const figure = figures[`model/${file}`]
      return !!figure && (!slot || slots(figure.skeleton).includes(slot))
    },
  }
}

export type Art = ReturnType<typeof read>

/** The pictures and figures that `npm run art` has drawn, if it has. */
export const readArt = () => (existsSync(`${folder}/figures.json`) ? read() : undefined)
