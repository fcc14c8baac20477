/*
 * Checks on small made-up tables how the bonuses of gems and genes are summed for one partner.
 */
import { expect, test } from 'vitest'
import { setTables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import { sampleTables } from '../../testing/sampleTables'
import { GetGemsAttsByPartner, GetGeneAttsByPartner } from './attributes'

test('gems and genes add up by attribute', () => {
  const gem = { attTypes: [1, 5], attValues: [100, 50], attValueTypes: [1, 0] }
  const gene = { quality: 3, job: 2, attTypes: [1], attValues: [200] }
  setTables(
    sampleTables({
      pet: [{ id: 7, job: 2 }],
      gem_stone: [
        { id: 1, ...gem },
        { id: 2, ...gem, attValueTypes: [0, 0] },
      ],
      pet_gene: [
        { id: 1, level: 1, ...gene },
        { id: 2, level: 2, ...gene },
        { id: 3, level: 3, ...gene },
        { id: 4, level: 1, ...gene, job: 1 },
      ],
      pet_gene_skill: [{ id: 1, skillSelection: [11, 12] }],
      skill_stencil: [
        { id: 11, group: 3, params: [[1, 9]] },
        { id: 12, group: 4, params: [[1, 30]] },
      ],
    }),
  )
  const partner = { cid: 7, quality: 3, gene_level: 2, gene_skill: [{ cid: 1, idx: 1 }] } as PartnerData
  const gem_stone = [1, 1, 2].map(cid => ({ cid, typ: 1 }))
  // Gem 1 is worn twice, so its amounts add up to 200. Gem 2 gives the same attribute as a share,
  // which stays a separate entry, while attribute 5 gathers 50 from all three.
  expect(GetGemsAttsByPartner({ ...partner, gem_stone })).toEqual([
    { attType: 1, attValue: 200, attValueType: 1 },
    { attType: 5, attValue: 150, attValueType: 0 },
    { attType: 1, attValue: 100, attValueType: 0 },
  ])
  // Genes 1 and 2 give 200 each; gene 3 is above the partner's level and gene 4 is for another
  // job. Index 1 picks skill 12, whose group counts, for the last 30.
  expect(GetGeneAttsByPartner(partner)).toEqual([{ attType: 1, attValue: 430, attValueType: 0 }])
})
