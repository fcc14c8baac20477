/*
 * Assembles the tables for partners, their growth, genes and weapons. The partner rows are made
 * here from the roster, joined with ids for fragments, looks and passives and with the figures of
 * a fully grown partner; the other rows arrive finished.
 */
import type { Row } from '@/config/schema'
import type { Tables } from '../../rows'
import { passiveId } from '../battle/passives'
import { fragmentOf } from '../items/fragments'
import { defaultLook } from '../looks/looks'
import { geneChoices, genes } from './genes'
import * as growth from './growth'
import { type Partner, roster } from './roster'
import { weaponStars, weapons } from './weapons'
import { say } from './words'

export { texts } from './words'

/** Partners of whom only one form may stand in the formation. */
const forms = [...new Set(roster.filter(({ id, base }) => id !== base).map(({ base }) => base))]

/**
 * `peak` gives armour before health, while this list wants health first. The last figure is a sum
 * that weighs attack 10, armour 5 and health 1.
 */
const handbookFigures = (quality: number) => {
  const [attack, armor, hp, speed] = growth.peak(quality)
  return [attack, hp, armor, speed, 10 * attack + 5 * armor + hp]
}

/**
 * Stronger forms pay for stars with their base's fragments and share its battle group. Partners
 * without another form aren't in `forms`, so -1 + 1 gives them group 0.
 */
const pet = ({ id, name, quality, job, passives, tip, base }: Partner): Row<'pet'> => ({
  id,
  chip: fragmentOf(id),
  pet_upstarcost: [fragmentOf(base)],
  name: say(`pet.name.${id}`, name),
  initSkin: defaultLook(id),
  initEquips: [1000000, 1000001, 1000002, 1000003],
  passiveSkill: passives.map(passiveId),
  passiveSkillUnlockSe: [2, 4, 6],
  growlevel: [1.08, 1.03, 0.9, 1, 1, 1, 1],
  growstar: [1, 1, 1],
  quality,
  job,
  group: [0],
  fetter: [0],
  eff: 0,
  alert_dis: 7,
  show: 1,
  star: 5,
  attack_effect: 7330023,
  hurt_effect: 7307117,
  pet_bg: 'public_3000:bg_3',
  pet_bgeffect_id: '7300277',
  showlimit: [quality === 4 ? 15 : 1, 6100000],
  battlegroup: forms.indexOf(base) + 1,
  handbookShow: handbookFigures(quality),
  recommend_tips: tip ? say(`pet.recommend.${base}`, tip, ' ') : { key: '0', text: ' ' },
})

export const tables: Tables = {
  pet: roster.map(pet),
  pet_level: growth.levels,
  pet_level_cost: growth.levelCosts,
  pet_upstar: growth.stars,
  pet_break: growth.breaks,
  pet_gene: genes,
  pet_gene_skill: geneChoices,
  weapon: weapons,
  weapon_star: weaponStars,
}
