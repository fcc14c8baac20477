/*
 * Runs the real bag and partner models against a fake server and checks what they hold, ask for
 * and emit. Each test starts from three partners in slots 0, 2 and 4, so 1 and 3 are empty.
 * Messages are told to the server helper, and the models are then read directly.
 */
import { beforeEach, expect, test } from 'vitest'
import { app } from '@/core/app'
import { MsgId_GemEquip, MsgId_Holy_WEAR } from '@/gear/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { MsgId_BagInfo, MsgId_BagUpdate } from '@/player/bag/messages'
import { FakeServer, listen } from '../../testing/fakeServer'
import { sampleTables } from '../../testing/sampleTables'
import * as MSG from './messages'
import type { PartnerData } from './partnerData'
import { PartnerDataModel } from './partnerDataModel'

const { BT_PET } = BagDataType
/**
 * The first two share battlegroup 4 and count as doubles; the others have group 0, which allows
 * repeats, as the two IDAs in the formation show.
 */
const [ROSA, ROSA_GOLD, MAX, IDA] = [3520001, 3520002, 3520003, 3520004]
let server: FakeServer
let partners: PartnerDataModel

/**
 * `ff` equals the id and quality is the same for all, so in sorted lists the higher id comes
 * first.
 */
const partner = (id: number, cid: number, i = -1) =>
  ({ id, cid, i, lv: 1, _break: 1, quality: 3, ff: id, holy: 0 }) as PartnerData

beforeEach(() => {
  server = new FakeServer(
    sampleTables({
      pet: [
        { id: ROSA, battlegroup: 4, job: 1 },
        { id: ROSA_GOLD, battlegroup: 4, job: 1 },
        {
          id: MAX,
          battlegroup: 0,
          job: 2,
          passiveSkill: [4200001, 0, 4200003],
          passiveSkillUnlockSe: [1, 1, 2],
        },
        { id: IDA, battlegroup: 0, job: 2 },
      ],
      pet_level_cost: [{ id: 1 }],
      equip_level: [{ id: 1 }],
    }),
  )
  // The bag comes first, because the partner model subscribes to it in `onInit`.
  app.datamodel.Create(BagDataModel, 'Bag')
  app.datamodel.Create(PartnerDataModel, 'Partner')
  partners = app.datamodel.Get('Partner')
  server.tell(MsgId_BagInfo, {
    typ: BT_PET,
    goods: [partner(1, ROSA, 0), partner(2, IDA, 2), partner(3, IDA, 4)],
  })
})

test('new partners take empty slots unless their double fights already', () => {
  const heard = listen(partners, PartnerDataModel.event)
  // Only the first two are matched with the slots 1 and 3. Partner 4 is then refused slot 1, since
  // his double stands in slot 0, and partner 6 is not tried in his stead.
  const goods = [partner(4, ROSA_GOLD), partner(5, MAX), partner(6, MAX)]
  server.tell(MsgId_BagUpdate, { add: [{ typ: BT_PET, goods }], up: [] })
  expect(server.asked(MSG.MsgId_EquipParter)).toMatchObject([{ id: 5, i: 3 }])
  server.tell(MSG.MsgId_EquipParter, { info: [partner(5, MAX, 3)] })
  // The reply updates the formation first; then the only pending request is settled, the count
  // falls from 1 to 0 and `FormationDone` follows.
  expect(heard.map(([name]) => name)).toEqual(['FormationUpdate', 'FormationDone'])
  expect(partners.GetPartnersInFormation().map(({ id }) => id)).toEqual([1, 2, 5, 3])
  expect(partners.GetAllEmptySlotPos()).toEqual([1])
  // The occupant of the slot itself does not count as a double, as he would make way.
  expect(partners.CanEquipPartner(ROSA_GOLD, 0)).toBe(true)
})

test('partners are listed by race, the formation first', () => {
  // Slot 1 is empty, so partner 1 simply moves there and now sorts behind nobody by slot, only by
  // strength.
  server.tell(MSG.MsgId_ChangePos, { idx1: 0, idx2: 1 })
  // No reply to a formation request is told, so 8 and 9 stay outside the formation.
  server.tell(MsgId_BagUpdate, { add: [{ typ: BT_PET, goods: [partner(8, MAX), partner(9, MAX)] }], up: [] })
  const ids = (race: number | null, withFormation?: boolean) =>
    partners.GetPartnerListFliterByRace(race, withFormation).map(({ id }) => id)
  expect([ids(null), ids(2), ids(2, false)]).toEqual([
    [3, 2, 1, 9, 8],
    [3, 2, 9, 8],
    [9, 8],
  ])
  expect(partners.GetEquipedPartnerBySlot(1)?.id).toBe(1)
})

test('replies change the partner they name', () => {
  const heard = listen(partners, PartnerDataModel.event)
  server.tell(MSG.MsgId_PartnerLevelUp, { id: 1, lv: 11 })
  // Neither an unknown id nor a reply with an error code may change a partner or raise `LevelUP`.
  server.tell(MSG.MsgId_PartnerLevelUp, { id: 99, lv: 11 })
  server.tell(MSG.MsgId_PartnerLevelUp, { id: 2, lv: 11, code: 7 })
  server.tell(MSG.MsgID_GeneSkillUp, { petId: 1, cid: 5, idx: 1 })
  // The row already has a choice, so index 1 stays and no second event is heard.
  server.tell(MSG.MsgID_GeneSkillUp, { petId: 1, cid: 5, idx: 0 })
  server.tell(MsgId_GemEquip, { petId: 1, typ: 2, cid: 1700000 })
  server.tell(MsgId_Holy_WEAR, { petId: 2, holy: 1500000 })
  // Moving a relic names its former wearer in `pet`; his `holy` falls to 0, yet one event is
  // raised for the move.
  server.tell(MsgId_Holy_WEAR, { petId: 1, holy: 1500000, pet: 2 })
  expect(heard.map(([name]) => name)).toEqual([
    'LevelUP',
    'GeneSkillAcitve',
    'GemEquip',
    'HolyWear',
    'HolyWear',
  ])
  expect(partners.GetPartnerByID(1)).toMatchObject({
    lv: 11,
    _break: 0,
    gene_skill: [{ cid: 5, idx: 1 }],
    gem_stone: [{ cid: 1700000, typ: 2 }],
    holy: 1500000,
  })
  expect(partners.GetPartnerByID(2)).toMatchObject({ lv: 1, holy: 0 })
})

test('breakthroughs open passive skills', () => {
  server.tell(MsgId_BagUpdate, {
    add: [{ typ: BT_PET, goods: [{ ...partner(7, MAX), section: 0 }] }],
    up: [],
  })
  // Sections are told in turn and read after each: 0 opens nothing, 1 opens the first skill, 2
  // adds the third. The 0 in the middle of `passiveSkill` is an empty place and is left out
  // although its section is reached.
  const skills = [0, 1, 2].map(section => {
    server.tell(MSG.MsgId_PartnerBreakLv, { id: 7, section })
    return partners.getPskill(7)
  })
  expect(skills).toEqual([[], [4200001], [4200001, 4200003]])
})
