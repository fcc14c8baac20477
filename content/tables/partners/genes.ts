/*
 * Builds a chain of 100 genes for each pair of quality (3 or 4) and job, and the rows that offer
 * two skills at certain gene levels. Both tables walk the same list of chains, so a chain's
 * position there fixes its ids in each.
 */
import { cell, virus } from '@/config/goods'
import type { Row } from '@/config/schema'
import { attribute } from '../../attributes'
import { range } from '../../rows'
import type { Words } from '../../wording'
import { geneLevels, geneSkillId } from '../battle/bonuses'
import { say } from './words'

const { attack, hp, armor, speed, meleeResist, rangeResist, assistResist } = attribute
const jobs = [1, 2, 3, 4]

/** What a chain of genes raises in turn; the last place differs by job. */
const cycle: [raises: number, title: Words, shipped?: string][] = [
  [attack, ['强壮', 'Strong']],
  [armor, ['防御', 'Defence'], 'defense'],
  [hp, ['长寿', 'Hearty']],
  [speed, ['敏捷', 'Nimble']],
]
const resistances: typeof cycle = [
  [meleeResist, ['抗揍', 'Punchproof']],
  [rangeResist, ['防弹', 'Bulletproof']],
  [assistResist, ['清醒', 'Trickproof']],
  [meleeResist, ['抗揍', 'Punchproof']],
]

const gene = (quality: number, job: number, level: number, id: number): Row<'pet_gene'> => {
  const place = (level - 1) % 5
  // Places run from 0 to 4 but the cycle has four entries, so each fifth level falls through to
  // the job's resistance.
  const [raises, title, shipped] = cycle[place] ?? resistances[job - 1]
  // Values rise in steps: 100 up to level 34, 200 up to 68, then 300. Level 1 costs 10 cells,
  // level 5 costs 50.
  return {
    id,
    petLevel: 1000 + 100 * Math.floor((level - 1) / 2),
    quality,
    job,
    level,
    attTypes: [raises],
    attValues: [100 * Math.ceil(level / 34)],
    attValueTypes: [place === 4 ? 1 : 0],
    costTypes: [1],
    costItems: [cell],
    costCounts: [5 * Math.round(2 + 4 * Math.sqrt(level - 1))],
    title: say(`gene.title.${raises}`, title, shipped),
    attVluesShow: [0],
  }
}

const chains = [3, 4].flatMap(quality => jobs.map(job => ({ quality, job })))

export const genes = chains.flatMap(({ quality, job }, chain) =>
  range(1, 100, level => gene(quality, job, level, 1700000 + 100 * chain + level - 1)),
)

/**
 * Matched to the gene levels by place, so both lists must grow together.
 */
const choicePrices = [100, 300, 500, 1200, 2500, 5000, 8500, 13000, 20000, 30000]

export const geneChoices: Row<'pet_gene_skill'>[] = chains.flatMap(({ quality, job }, chain) =>
  geneLevels.map((geneLevel, place) => ({
    id: chain * geneLevels.length + place + 1,
    quality,
    job,
    geneLevel,
    skillSelection: [geneSkillId(job, place, 0), geneSkillId(job, place, 1)],
    costTypes: [1],
    costItems: [virus],
    costCounts: [choicePrices[place]],
  })),
)
