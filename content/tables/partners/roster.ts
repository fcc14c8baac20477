/*
 * Derives one roster entry for each partner of the cast by joining the figure's id, name, job and
 * arms with the fighting traits kept here. A partner listed among the stars takes special and tip
 * from there; the others get the special of their arms. Passives come from the star entry if it
 * names them, otherwise from the job. Stronger forms are looked up under their base, so they share
 * its star entry and fragments but keep their own id, job and quality.
 */
import { PARTNERS, type PartnerKey } from '../../../art/figures/cast'
import type { Words } from '../../wording'
import type { Arms } from '../battle/basics'
import type { PassiveName } from '../battle/passives'
import type { SpecialName } from '../battle/specials'

/** What anyone does with these arms when angry enough. */
export const commonSpecial: Record<Arms, SpecialName> = {
  bat: 'homeRun',
  wrench: 'someDisassembly',
  pan: 'wokAndRoll',
  plunger: 'deepClean',
  sword: 'glowStick',
  sign: 'timeIsUp',
  hammer: 'fellOffATruck',
  axe: 'axeSolo',
  pistol: 'splashZone',
  blaster: 'confetti',
  crossbow: 'oneBigArrow',
  bazooka: 'fireworksPermit',
  can: 'letThemEatCake',
  boomerang: 'comesAround',
  horn: 'doctorsOrders',
  wand: 'threeWishes',
  fists: 'haymaker',
}

type Passives = [PassiveName, PassiveName, PassiveName]

/**
 * The order matters: the partner table keeps it and puts the unlock sections 2, 4 and 6 beside it,
 * so a defender's `thickSkin` goes with 2. Stars without passives of their own, such as `toby`,
 * use these too.
 */
const usual: Record<(typeof PARTNERS)[PartnerKey]['job'], Passives> = {
  defend: ['thickSkin', 'braced', 'grudge'],
  fight: ['warmUp', 'secondWind', 'oneForTheRoad'],
  shoot: ['steadyAim', 'fineForm', 'luckyRound'],
  survive: ['lunchbox', 'headStart', 'partingGift'],
}

/** Partners with a special of their own; the stronger forms keep it. The tip is for the recommended formations. */
const stars: Partial<Record<PartnerKey, { special: SpecialName; passives?: Passives; tip: Words }>> = {
  rosa: {
    special: 'riveting',
    passives: ['headStart', 'steadyAim', 'luckyRound'],
    tip: ['钉住最凶的那个。', 'Pins down whoever hits hardest.'],
  },
  brick: {
    special: 'notToday',
    passives: ['thickSkin', 'grudge', 'braced'],
    tip: ['给大家撑起护盾。', 'One shield for everybody.'],
  },
  hattie: {
    special: 'rabbitHole',
    passives: ['thickSkin', 'secondWind', 'lunchbox'],
    tip: ['带全队钻进兔子洞。', 'Hides the squad, then heals it.'],
  },
  toby: { special: 'meteorShower', tip: ['谁也躲不开流星。', 'Nobody outruns a meteor.'] },
  hilda: {
    special: 'greatestHits',
    passives: ['warmUp', 'prickly', 'oneForTheRoad'],
    tip: ['专砍血最厚的。', 'Chops the biggest one down to size.'],
  },
  max: { special: 'highVoltage', tip: ['一次电翻一片。', 'One plug, many sockets.'] },
  luna: { special: 'moonSoup', tip: ['一锅汤治百病。', 'Soup cures everything.'] },
  duke: {
    special: 'teaAndDynamite',
    passives: ['fineForm', 'luckyRound', 'steadyAim'],
    tip: ['点火，然后喝茶。', 'Lights the fuse, then the kettle.'],
  },
  saki: {
    special: 'blinkAndMiss',
    passives: ['headStart', 'warmUp', 'oneForTheRoad'],
    tip: ['让两个敌人发呆。', 'Two enemies lose the thread.'],
  },
  tomas: {
    special: 'pianoDelivery',
    passives: ['thickSkin', 'warmUp', 'braced'],
    tip: ['一架钢琴解决问题。', 'Solves problems with pianos.'],
  },
  mira: { special: 'secondOpinion', tip: ['把人从床上拉起来。', 'Gets anyone back on their feet.'] },
  hugo: {
    special: 'hushNow',
    passives: ['headStart', 'secondWind', 'oneForTheRoad'],
    tip: ['让敌人没了脾气。', 'Takes the anger out of the room.'],
  },
  pearl: { special: 'allHandsOnDeck', tip: ['船长一吼，全员来劲。', 'Shouts, and everyone hits harder.'] },
  fitz: { special: 'shakenAndOpened', tip: ['敌人黏住，队友解渴。', 'Sticky for them, refreshing for us.'] },
  gala: {
    special: 'glitterBomb',
    passives: ['headStart', 'warmUp', 'secondWind'],
    tip: ['亮片越多越滑。', 'Marks the target. In pink.'],
  },
  boris: {
    special: 'freeHugs',
    passives: ['thickSkin', 'prickly', 'braced'],
    tip: ['抱住敌人，护住队友。', 'Hugs both sides. Only one enjoys it.'],
  },
  cleo: {
    special: 'royalWave',
    passives: ['sharpener', 'secondWind', 'oneForTheRoad'],
    tip: ['越打越强，还碰不得。', 'Grows stronger and may not be touched.'],
  },
  remy: { special: 'crashLanding', tip: ['专炸前排。', 'Parks on the front row.'] },
  wren: {
    special: 'pillowStorm',
    passives: ['headStart', 'lunchbox', 'partingGift'],
    tip: ['运气好，全都哄睡。', 'With luck, they all nod off.'],
  },
  sven: {
    special: 'saunaNight',
    passives: ['thickSkin', 'lunchbox', 'braced'],
    tip: ['蒸汽里谁也打不准。', 'Nobody aims well in steam.'],
  },
  tess: {
    special: 'overcharged',
    passives: ['luckyRound', 'steadyAim', 'fineForm'],
    tip: ['最后一击交给她。', 'Finishes what the others started.'],
  },
}

/**
 * Gene chains are built for the jobs 1 to 4 and pick their resistance by job - 1, so these numbers
 * must match that order.
 */
const jobs = { defend: 1, fight: 2, shoot: 3, survive: 4 }

/** The stronger forms are called like the partner they come from, with a 2. */
export const baseOf = (key: PartnerKey) => key.replace('2', '') as PartnerKey

/**
 * Entries follow the key order of the cast. Battle groups in the partner table are numbered from
 * it, so a stronger form inserted early can shift the groups after it.
 */
export const roster = (Object.keys(PARTNERS) as PartnerKey[]).map(key => {
  const { id, name, job, arms } = PARTNERS[key]
  // A key without a 2 is its own base. For a stronger form the base must be in the cast as well,
  // because its id is read below.
  const base = baseOf(key)
  // Undefined for whoever has no entry. The tip then stays undefined, and the partner table writes
  // a blank one.
  const star = stars[base]
  // Quality sits in the hundreds of the id: one that ends in 212 gives 2 + 1 = 3. The last three
  // digits must stay below 400, since growth has rows for four qualities.
  return {
    key,
    id,
    name: name as Words,
    /** 1 epic, 2 legendary, 3 mythic, 4 ultimate. */
    quality: Math.floor((id % 1000) / 100) + 1,
    job: jobs[job],
    special: star?.special ?? commonSpecial[arms],
    passives: star?.passives ?? usual[job],
    tip: star?.tip,
    /** Whose fragments it takes; itself, unless it is the stronger form of somebody. */
    base: PARTNERS[base].id,
  }
})
/**
 * Inferred from the entries, so a field added above reaches the partner table without a second
 * declaration.
 */
export type Partner = (typeof roster)[number]
