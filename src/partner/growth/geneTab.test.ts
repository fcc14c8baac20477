/*
 * Plays the gene tab as a user would: wakes a gene, chooses a skill, changes it for the other and
 * is turned away for too low a level. The steps build on one another's state, so their order
 * matters.
 */
import { expect, test } from 'vitest'
import { cell } from '@/config/goods'
import { newPlayer } from '../../../testing/player'
import { PartnerGrowComeFrom, PartnerGrowViewType } from './comeFrom'

const GENES = 4
/** The highest gene is the first row. */
const LADDER = 100

test('genes wake one after another and offer skills, of which one may be changed for the other', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  const [partner] = player.app.datamodel.Get('Partner').GetPartnersInFormation()
  const comeFrom = new PartnerGrowComeFrom(0, PartnerGrowViewType.PGV_IN_FORMATION, null, GENES)
  await player.open('PARTNER_GROW', 'Box', JSON.stringify(comeFrom))

  const before = partner.gene_level
  // Rows count from the top while levels count from the bottom: level 98 is row 100 - 98 = 2.
  const tapGene = (level: number) => player.tapRow('geneList', LADDER - level)
  await tapGene(before + 1)
  expect(player.text('CostButton')).toBe('Wake it')
  const { bag } = player.role
  const cells = bag.count(cell)
  // Spends all cells so that the next tap fails; the number is kept to hand the same amount back.
  bag.pay([cell, cells])
  player.role.tell()
  await player.tap('CostButton')
  // `splice` also empties the list, so the last check sees only what comes later.
  expect(tips.splice(0)).toEqual(['Gene Cell: not enough'])
  await player.command('addItem', cell, cells)
  await player.tap('CostButton')
  expect([partner.gene_level, player.shown('CostButton')]).toEqual([before + 1, false])

  // Now no gene can wake, so the list shows where skills wait.
  for (const [skill, idx] of [
    ['skill1', 0],
    ['skill2', 1],
  ] as const) {
    // The first round chooses a skill; the second finds one chosen and changes it, which leaves a
    // single entry with the new `idx`.
    await player.tap(skill)
    await player.tap('CostButton')
    expect(partner.gene_skill).toEqual([{ cid: expect.any(Number), idx }])
  }

  await player.drag('geneList', 0, -440, 1.5)
  await player.seconds(1)
  await tapGene(before + 2)
  await player.tap('CostButton')
  expect([partner.gene_level, tips]).toEqual([before + 1, ['Only for partners of level 1400 and up']])
})
