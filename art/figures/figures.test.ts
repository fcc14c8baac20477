/*
 * Checks the drawn figures against the names that the game looks up by string, where the compiler
 * cannot help. The skeleton files and the catalogue are built once and shared, and `find` leads
 * from a catalogue entry to its body, skin and drawings. The tests then go from names to
 * references between the parts, to the timing of attacks, and to the weapons. They check for
 * required names and allow extra ones.
 */
import { expect, test } from 'vitest'
import { CLOTHES_SLOTS, HEAD_SLOTS } from '@/ui/figures/slots'
import { ARMS } from './arms'
import { catalogue } from './catalogue'
import { skeletonFiles } from './models'
import { STYLES } from './rig/attacks'

const files = skeletonFiles()
const figures = catalogue()
const FRAME_RATE = 30

/**
 * An entry without a skin uses `default`. The check comes before the lookup, so a wrong skin name
 * fails with the figure's name instead of as an undefined skin later.
 */
function find(figure: string) {
  const { skeleton, armature, skin = 'default' } = figures[figure]
  const { body, skins } = files[skeleton].models[armature]
  expect(Object.keys(skins), figure).toContain(skin)
  return { body, skin: skins[skin], drawings: files[skeleton].drawings }
}

const SOCKETS = ['飞行', '血条', '中心点']
const styles = Object.values(STYLES)
const person = {
  bones: SOCKETS,
  slots: [...CLOTHES_SLOTS, ...HEAD_SLOTS, ...styles.map(style => style.slot)],
  animations: [
    'idle00',
    'idle01',
    'idle14',
    'run01',
    'die',
    ...styles.flatMap(({ idle, attack, skill }) => [idle, attack, skill]),
  ],
}
const grades = (place: string) => [1, 2, 3, 4, 5, 6, 7].map(grade => `${place}${grade}`)
const vehicle = { bones: SOCKETS, animations: ['idle01', 'attack01', 'idle04', 'idle05'] }
/**
 * `idel01` is compared letter by letter, so the spelling here and in the figure must change
 * together.
 */
const chest = { bones: SOCKETS, slots: ['空插槽'], animations: ['idel01', 'attack01', 'run01', 'die'] }

test.each([
  ['model/dot', person],
  ['model/rosa', person],
  ['model/general', person],
  ['model/walker', person],
  ['model/kingcone', person],
  ['model/bus', { ...vehicle, slots: [...grades('Q'), ...grades('H')] }],
  ['model/icecream', { ...vehicle, slots: [...grades('Q'), ...grades('C'), ...grades('H')] }],
  [
    'model/fire_engine',
    { ...vehicle, slots: [...grades('Q'), ...grades('C'), ...grades('H'), ...grades('D')] },
  ],
  ['model/cash_machine', { animations: ['idle01', 'attack01'] }],
  ['model/recruit_truck', { animations: ['idle01', 'idle02', 'idle03', 'idle06', 'idle07'] }],
  ['model/drone', { bones: SOCKETS, animations: ['idle01', 'idle02', 'attack01', 'attack02'] }],
  ['model/prefab/5chest-001', { animations: ['idle1', 'idle2', 'idle3', 'fire1', 'die'] }],
  ['model/chest_wood', chest],
  ['model/chest_iron', chest],
  ['effect/angerFull', { animations: ['run00', 'run01', 'run02', 'run03'] }],
] as [string, { bones?: string[]; slots?: string[]; animations: string[] }][])(
  '%s has what the game asks of it',
  (figure, { bones = [], slots = [], animations }) => {
    const { body } = find(figure)
    expect(Object.keys(body.bones)).toEqual(expect.arrayContaining(bones))
    expect(body.slots.map(slot => slot.name)).toEqual(expect.arrayContaining(slots))
    expect(Object.keys(body.animations)).toEqual(expect.arrayContaining(animations))
  },
)

test('all pictures of all figures are drawn, in slots and on bones that exist', () => {
  for (const figure of Object.keys(figures)) {
    const { body, skin, drawings } = find(figure)
    const slots = body.slots.map(slot => slot.name)
    expect(slots, figure).toEqual(expect.arrayContaining(Object.keys(skin)))
    // Lists the pictures without a drawing, so a failure shows their names. An empty drawing
    // counts as absent too.
    expect(
      Object.values(skin).filter(picture => !drawings[picture]),
      figure,
    ).toEqual([])
    for (const [name, { bones, slots: tracks = {} }] of Object.entries(body.animations)) {
      expect(Object.keys(body.bones), `${figure} ${name}`).toEqual(expect.arrayContaining(Object.keys(bones)))
      expect(slots, `${figure} ${name}`).toEqual(expect.arrayContaining(Object.keys(tracks)))
    }
  }
})

test('attacks and poses of readiness tell their moment, and leave projectiles time to land', () => {
  for (const [file, { models }] of Object.entries(files)) {
    for (const [armature, { body }] of Object.entries(models)) {
      for (const [name, { frames, events }] of Object.entries(body.animations)) {
        if (!/^attack|^idle14/.test(name)) continue
        const place = `${file} ${armature} ${name}`
        // An animation without `events` fails here as well, because `undefined` is not a number;
        // this is why the next check can read the first event.
        expect(events?.length, place).toBeGreaterThan(0)
        // Only the first event counts. With 30 frames, an event at 18 leaves 12 frames, or exactly
        // 0.4 seconds, and passes; one at 19 fails. `idle14` needs an event but no time after it.
        if (name.startsWith('attack'))
          expect((frames - events![0][0]) / FRAME_RATE, place).toBeGreaterThanOrEqual(0.4)
      }
    }
  }
})

test('every weapon that somebody carries is drawn', () => {
  const held = Object.values(ARMS).flatMap(({ normal, skill }) => [normal, skill])
  const { arms } = files['model/arms'].models
  // `none` is added by hand, so it may be carried without a picture in the skin.
  expect([...Object.keys(arms.skins.default), 'none']).toEqual(expect.arrayContaining(held))
})
