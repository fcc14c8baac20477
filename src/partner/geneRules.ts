import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { PartnerData } from './partnerData'

type Gene = TableRecord<'pet_gene'>
type GeneChoice = TableRecord<'pet_gene_skill'>

/** One step of a ladder of genes. */
export interface GeneData {
  geneCfg: Gene
  /** From here on a partner has to be of another level, which the ladder says once. */
  lvShow: boolean
}

/** The ladder of a job and quality, its highest step first. Ordinary partners have none. */
export function GetPartnerGenes(job: number, quality: number): GeneData[] {
  return tables.pet_gene
    .getDataList()
    .map((geneCfg, i, rows) => ({ geneCfg, lvShow: geneCfg.petLevel !== (rows[i - 1]?.petLevel ?? 0) }))
    .filter(({ geneCfg }) => geneCfg.job === job && geneCfg.quality === quality)
    .sort((a, b) => b.geneCfg.level - a.geneCfg.level)
}

export const genesOf = ({ cid, quality }: PartnerData) => GetPartnerGenes(tables.pet.get(cid)!.job, quality)

/** The step that comes next, if there is one. */
export function nextGene({ cid, quality, gene_level }: PartnerData) {
  const { job } = tables.pet.get(cid)!
  return tables.pet_gene
    .getDataList()
    .find(row => row.quality === quality && row.job === job && row.level === gene_level + 1)
}

/** The choice between two skills that a step opens, if it does. */
export const GetGeneSkill = (quality: number, job: number, level: number) =>
  tables.pet_gene_skill
    .getDataList()
    .find(row => row.quality === quality && row.job === job && row.geneLevel === level)

const chosen = ({ gene_skill = [] }: PartnerData, { id }: GeneChoice) =>
  gene_skill.find(({ cid }) => cid === id)

/** Is this the skill that the partner has from the choice? */
export function IsPartnerGeneSKillActive(partner: PartnerData, choice: GeneChoice, skill: number) {
  const { idx = -1 } = chosen(partner, choice) ?? {}
  return partner.gene_level >= choice.geneLevel && choice.skillSelection[idx] === skill
}

const isPayable = ({ costItems, costTypes, costCounts }: Gene | GeneChoice) =>
  costItems.every((item, k) => app.datamodel.Get('Bag').GetGoodsNum(item, costTypes[k]) >= costCounts[k])

export const IsGeneCanLvUp = ({ lv, gene_level }: PartnerData, gene: Gene) =>
  lv >= gene.petLevel && gene.level === gene_level + 1 && isPayable(gene)

export function IsPartnerGeneCanLvUp(partner: PartnerData) {
  const next = nextGene(partner)
  return !!next && IsGeneCanLvUp(partner, next)
}

export const IsGeneSkillCanActive = (partner: PartnerData, choice: GeneChoice) =>
  partner.gene_level >= choice.geneLevel && !chosen(partner, choice) && isPayable(choice)

export function IsPartnerGeneSkillCanActive(partner: PartnerData) {
  const { job } = tables.pet.get(partner.cid)!
  return tables.pet_gene_skill
    .getDataList()
    .some(row => row.quality === partner.quality && row.job === job && IsGeneSkillCanActive(partner, row))
}
