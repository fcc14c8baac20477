import type { Area } from '../draw/atlas'
import { PARTNERS, SUITS } from './cast'
import { BATTLE_EFFECTS } from './effects/battle'
import { type Effect, effectBody } from './effects/layers'
import { PICTURES } from './effects/pictures'
import { SCREEN_EFFECTS } from './effects/screen'
import { BOSSES, MONSTERS } from './foes'
import {
  CHEST_LIGHT,
  type ChestLook,
  chest,
  chestDrawings,
  ROADSIDE_CHESTS,
  SUPPLY_CHESTS,
} from './machines/chest'
import { DRONE_PICTURES, drone, droneDrawings } from './machines/drone'
import { partDrawings } from './machines/parts'
import { truckAnimations } from './machines/vehicleAnimations'
import { VEHICLES, vehicle, vehicleDrawings, wheelDrawing } from './machines/vehicles'
import { monster } from './monsters/monster'
import type { Look } from './people/look'
import { type Parts, person } from './people/person'
import type { Body } from './rig/armature'
import { WEAPON_ANIMATIONS } from './rig/attacks'
import { BRUTE, type Build, bones, CLOTHES_SLOTS, HEAD_SLOTS, PERSON, SLOTS } from './rig/body'
import { MOVES } from './rig/moves'
import { weapons } from './weapons'

/** A skeleton and the name of the picture in each slot, by skin. */
export interface Model {
  body: Body
  skins: Record<string, Record<string, string>>
}
/** Armatures that share one texture. */
export interface SkeletonFile {
  models: Record<string, Model>
  /** SVG by picture name, each inside the area. */
  drawings: Record<string, string>
  area: Area
  /** Texture pixels for one drawing unit; more for what is shown large. */
  density?: number
}

const mapValues = <From, To>(record: Record<string, From>, to: (value: From, key: string) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, to(value, key)]))
/** Names pictures after who or what they belong to. */
const prefixed = (owner: string, drawings: Record<string, string>) =>
  Object.fromEntries(Object.entries(drawings).map(([name, svg]) => [`${owner}/${name}`, svg]))

const humanoid = (build: Build): Body => ({
  bones: bones(build),
  slots: SLOTS,
  animations: { ...MOVES, ...WEAPON_ANIMATIONS },
})
const only = (slots: string[], skin: Record<string, string>) =>
  Object.fromEntries(Object.entries(skin).filter(([slot]) => slots.includes(slot)))

/** One skin for each figure, and its head and clothes as skins of their own, "pifu_" and "yifu_" + name. */
function people(
  figures: Record<string, Parts>,
  build: Build,
): Pick<SkeletonFile, 'drawings'> & { model: Model } {
  const skins = mapValues(figures, (parts, name) => mapValues(parts, (_, slot) => `${name}/${slot}`))
  const halves = Object.entries(skins).flatMap(([name, skin]) => [
    [`pifu_${name}`, only(HEAD_SLOTS, skin)],
    [`yifu_${name}`, only(CLOTHES_SLOTS, skin)],
  ])
  return {
    drawings: Object.assign({}, ...Object.entries(figures).map(([name, parts]) => prefixed(name, parts))),
    model: { body: humanoid(build), skins: { ...skins, ...Object.fromEntries(halves) } },
  }
}

const PEOPLE_AREA: Area = [-130, -212, 260, 332]

/** Partners of quality 3 and 4 and the costumes have a texture of their own, which new players don't need yet. */
const FIRST_HERO = 3520200
export const LOOKS: Record<'partners' | 'heroes', Record<string, Partial<Look>>> = {
  partners: {},
  heroes: { ...SUITS },
}
for (const [name, { id, look }] of Object.entries(PARTNERS))
  LOOKS[id < FIRST_HERO ? 'partners' : 'heroes'][name] = look

function peopleFile(looks: Record<string, Partial<Look>>): SkeletonFile {
  const { drawings, model } = people(mapValues(looks, person), PERSON)
  return { models: { human: model }, drawings, area: PEOPLE_AREA }
}

function foesFile(): SkeletonFile {
  const monsters = people(
    mapValues(MONSTERS, foe => monster(foe.look)),
    PERSON,
  )
  const bosses = people(
    mapValues(BOSSES, boss => monster(boss.look, true)),
    BRUTE,
  )
  return {
    models: { human: monsters.model, brute: bosses.model },
    drawings: { ...monsters.drawings, ...bosses.drawings },
    area: PEOPLE_AREA,
  }
}

function machinesFile(): SkeletonFile {
  const vehicles = Object.entries(VEHICLES).map(([name, data]) => {
    const { body, pictures } = vehicle(data)
    const own = vehicleDrawings(data)
    const skin = mapValues(pictures, picture => (picture in own ? `${name}/${picture}` : picture))
    return { name, drawings: prefixed(name, own), model: { body, skins: { default: skin } } }
  })
  const [bus] = vehicles
  const chests = chestModel(ROADSIDE_CHESTS)
  return {
    models: {
      ...Object.fromEntries(vehicles.map(({ name, model }) => [name, model])),
      truck: { ...bus.model, body: vehicle(VEHICLES.bus, truckAnimations).body },
      drone: { body: drone, skins: { default: mapValues(DRONE_PICTURES, picture => `drone/${picture}`) } },
      chest: chests.model,
    },
    drawings: {
      ...Object.assign({}, ...vehicles.map(({ drawings }) => drawings)),
      ...chests.drawings,
      ...partDrawings(),
      轮: wheelDrawing(),
      ...prefixed('drone', droneDrawings()),
    },
    area: [-200, -320, 420, 370],
  }
}

function chestModel(looks: Record<string, ChestLook>) {
  const skins = mapValues(looks, (look, kind) => prefixed(kind, chestDrawings(look)))
  const model: Model = {
    body: chest,
    skins: mapValues(skins, drawings => ({
      光: '光',
      ...Object.fromEntries(Object.keys(drawings).map(name => [name.split('/')[1], name])),
    })),
  }
  return { model, drawings: Object.assign({ ...CHEST_LIGHT }, ...Object.values(skins)) }
}

/** The chests that the player opens fill half the screen. */
function chestsFile(): SkeletonFile {
  const { model, drawings } = chestModel(SUPPLY_CHESTS)
  return { models: { chest: model }, drawings, area: [-140, -130, 280, 170], density: 3 }
}

/** Each weapon is a slot, so that any figure can borrow it by name. */
function armsFile(): SkeletonFile {
  const drawings = weapons()
  const names = Object.keys(drawings)
  const body: Body = {
    bones: { root: [null, 0, 0] },
    slots: names.map(name => ({ name, bone: 'root' })),
    animations: { idle: { frames: 1, bones: {} } },
  }
  return {
    models: { arms: { body, skins: { default: Object.fromEntries(names.map(name => [name, name])) } } },
    drawings,
    area: [-60, -70, 180, 140],
  }
}

/** A figure is drawn this much smaller in a battle. Effects inside a figure's node share its scale. */
export const PERSON_SCALE = 0.6
const INSIDE_FIGURES = ['cast', 'ready']

function effectsFile(): SkeletonFile {
  const model = (effect: Effect, scale: number): Model => {
    const { body, pictures } = effectBody(effect, scale)
    return { body, skins: { default: pictures } }
  }
  const models = {
    ...mapValues(BATTLE_EFFECTS, (effect, name) =>
      model(effect, INSIDE_FIGURES.includes(name) ? 1 : PERSON_SCALE),
    ),
    ...mapValues(SCREEN_EFFECTS, effect => model(effect, 1)),
  }
  return { models, drawings: PICTURES, area: [-110, -114, 220, 220] }
}

/** Everything that has a skeleton, by asset path. Rows name weapons as "arms:" + slot, which is looked up below "model/". */
export const skeletonFiles = (): Record<string, SkeletonFile> => ({
  'spine/partners': peopleFile(LOOKS.partners),
  'spine/heroes': peopleFile(LOOKS.heroes),
  'spine/foes': foesFile(),
  'spine/machines': machinesFile(),
  'spine/chests': chestsFile(),
  'spine/effects': effectsFile(),
  'model/arms': armsFile(),
})
