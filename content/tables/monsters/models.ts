import type { Row } from '@/config/schema'
import { PARTNERS, type SUITS } from '../../../art/figures/cast'
import { BOSSES, MONSTERS } from '../../../art/figures/foes'
import { heldThings } from '../partners/weapons'

type Model = Row<'model_stencil'>

export const chestLooks = ['chest_wood', 'chest_iron']
const carLooks = ['bus', 'icecream', 'fire_engine']

/** First model id of each kind of figure; the others follow in the order in which they are drawn. */
const first = {
  partners: 7000001,
  ordinary: 7001000,
  bosses: 7001500,
  chests: 7001900,
  cars: 7004000,
}
/** The suits keep the ids under which their sets name them. */
const suits: [id: number, look: keyof typeof SUITS][] = [
  [7007000, 'plumber'],
  [7007001, 'student'],
  [7007002, 'teacher'],
  [7007003, 'dean'],
  [7007004, 'beast'],
  [7000500, 'general'],
  [7000501, 'zombie'],
  [7000502, 'mecha'],
  [7000503, 'witch'],
]
export const droneModel = 7005000

const looks = {
  partners: Object.keys(PARTNERS),
  ordinary: Object.keys(MONSTERS),
  bosses: Object.keys(BOSSES),
  chests: chestLooks,
  cars: carLooks,
}
type Kind = keyof typeof looks

/** Model of a drawn figure. */
export const modelOf = (kind: Kind, look: string) => first[kind] + looks[kind].indexOf(look)

const model = (id: number, model: string, icon = `atlas-HeadIcon:${model}`): Model => ({
  id,
  icon,
  model,
  model_ios: '',
  radii: 0.2,
  height: 1,
  scale: 0.7,
  ui_scale: 1,
  offset: [],
  offset2: [0, 0, 0],
  offset3: [0, 0, 0],
  turn: 3000,
  acc: 100,
  born_audio: 0,
  hurt_audio: 0,
  death_audio: 0,
  home_audio: [],
})

export const models: Model[] = [
  ...(Object.keys(looks) as Kind[]).flatMap(kind =>
    looks[kind].map(look => model(modelOf(kind, look), look)),
  ),
  ...suits.map(([id, look]) => model(id, look)),
  ...heldThings.map(({ model: id, weapon }) => model(id, `arms:${weapon}`, '')),
  model(droneModel, 'drone'),
]
