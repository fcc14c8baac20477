/*
 * Walks one new player through the handbook: partners, relics and then the score rewards. It is a
 * single story on one role, so each step builds on what the earlier ones left.
 */
import { expect, test } from 'vitest'
import { tables } from '@/core/app'
import * as MSG_HANDBOOK from '@/gear/handBook/messages'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import { TestClient, testServer } from '../../testing/server'
import { Code } from '../game/refusal'
import { book } from './handBook'

test('what is new enters the book once, and its points buy rewards', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  const role = server.role(ann.pid)!
  const { info, bag } = role
  const partners = ann.ask<MSG_HANDBOOK.SC_PartnersInfo>(new MSG_HANDBOOK.CS_PartnersInfo())
  const [dot] = bag.list<PartnerData>(BagDataType.BT_PET)
  expect([partners.cid, partners.data.includes(dot.cid), partners.info]).toEqual([0, true, []])

  // Stars count from 0, so star 2 enters three of them: 0, 1 and 2.
  dot.star = 2
  const enter = () => ann.ask(new MSG_HANDBOOK.CS_PartnerActive(dot.cid))
  expect([enter(), enter().code, info.handbook_score]).toEqual([
    expect.objectContaining({ code: 0, times: 3 }),
    Code.AlreadyClaimed,
    3 * dot.quality,
  ])

  // `relic` is the id of the first star. Two ids further comes star 3, which the push names by the
  // first id.
  const relic = 1520000
  bag.add(relic + 2, 1)
  role.tell()
  expect(ann.pushed(MSG_HANDBOOK.msgID_HolyBookUpdate)).toMatchObject([{ cid: relic, star: 3 }])
  // Star 1 is below the 3 already reached, so nothing is pushed.
  bag.add(relic, 1)
  role.tell()
  expect(ann.pushed(MSG_HANDBOOK.msgID_HolyBookUpdate)).toEqual([])
  // The star 3 copy is gone, yet all three stars can still be entered.
  bag.pay([relic + 2, 1])
  expect(ann.ask(new MSG_HANDBOOK.CS_HolyBookActive(relic))).toMatchObject({ code: 0, times: 3 })

  const claim = () => ann.ask(new MSG_HANDBOOK.CS_GetScoreReward())
  expect(claim().code).toBe(Code.NotClaimable)
  // The first reward takes 20 of the 25 points, and the 5 left don't reach the second.
  info.handbook_score = 25
  expect([claim(), claim().code, info.handbook_score]).toEqual([
    expect.objectContaining({ code: 0, cid: 1, drop: expect.anything() }),
    Code.NotClaimable,
    5,
  ])

  // Points that are left after the last reward earn it once more.
  const last = tables.pet_score_reward.getDataList().at(-1)!
  book(role).reward = last.id
  info.handbook_score = last.score
  expect([claim(), info.handbook_score]).toEqual([expect.objectContaining({ code: 0, cid: last.id }), 0])
})
