/*
 * Plays through the medicine window: a level-up under the lock, a conversion that is saved, and
 * the ways to more cash and mushrooms. The steps build on one another, since they change the same
 * partner.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('stronger medicine is what the preview showed, and the flavour that waits grows with it', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  const [partner] = app.datamodel.Get('Partner').GetPartnersInFormation()
  // A group's id changes with the level but its place in `attrGroup` doesn't, so places are
  // compared.
  const slotOf = (group: number) => app.tables.medicine.get(partner.medicine!.cid)!.attrGroup.indexOf(group)
  const { cid, group, transfer } = partner.medicine!
  const slots = [slotOf(group), slotOf(transfer)]

  await player.open('MEDICINE_BOX', 'FloatBox', partner)
  // Without the lock the outcome is open, so no attributes are shown.
  expect([player.shown('unkownedAtt'), player.shown('after/atts')]).toEqual([true, false])
  await player.tap('LvUpLock')
  const preview = player.text('after/atts/attValue')
  await player.tap('lvUpBtn')
  expect([partner.medicine!.cid, player.shown('unkownedAtt')]).toEqual([cid + 1, false])
  expect([slotOf(partner.medicine!.group), slotOf(partner.medicine!.transfer)]).toEqual(slots)
  expect(player.text('before/atts/attValue')).toBe(preview)

  await player.tap('convert')
  await player.tap('saveBtn')
  // Saving moves the waiting flavour into `group` and leaves -1, for none.
  expect([slotOf(partner.medicine!.group), partner.medicine!.transfer]).toEqual([slots[1], -1])
  await player.command('setProp', 'mny', 0)
  await player.tap('convertBtn')
  await player.until('where cash comes from', () =>
    app.ui.IsOpen('FloatBox', player.client.UIID.GoodsComeFromView),
  )

  await player.open('MEDICINE_BOX', 'FloatBox', partner)
  await player.tap('convert')
  await player.tap('add')
  await player.until('mushrooms for sale', () => player.shown('btnPurchase'))
  // The view asks for 1 when mushrooms are not among the shortages.
  expect(player.text('count')).toBe('1')
})
