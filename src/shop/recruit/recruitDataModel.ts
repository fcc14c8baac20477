import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { RELIC_SCORE } from '@/player/bag/messages'
import { playerEvent } from '@/player/playerEvents'
import { firstScoreReward, nextScoreReward } from '@/player/rules'
import { RedDotConfig } from '@/ui/redDotConfig'
import { GetServerTime } from '@/ui/utils/time'
import * as MSG_RECRUIT from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Recruit: RecruitDataModel
  }
}

const { RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY, RT_HALLOWEEN, RT_HERO_CHALLENGE } =
  MSG_RECRUIT.RecruitType

/** Badges that call as soon as a draw is free. */
const freeBadges = new Map<number, string>([
  [RT_PARTNER, RedDotConfig.RecruitFree()],
  [RT_HALLOWEEN, RedDotConfig.HalloweenRecruitFree()],
  [RT_HERO_CHALLENGE, RedDotConfig.HeroChallengeRecruitFree()],
])

/** Badges for those who have enough tickets: the ways to recruit that they are for, and how many it takes. */
const ticketBadges: [badge: string, ids: number[], count: number][] = [
  [RedDotConfig.RecruitTen(), [RT_PARTNER], 10],
  [RedDotConfig.CommonHoly(), [RT_HOLY_COMMON], 1],
  [RedDotConfig.LuxuryHoly(), [RT_HOLY_LUXURY], 10],
  [RedDotConfig.HalloweenRecruitTen(), [RT_HALLOWEEN], 10],
  // both events take the same ticket
  [RedDotConfig.HeroChallengeRecruitTen(), [RT_HALLOWEEN, RT_HERO_CHALLENGE], 10],
]

/** How the player stands with one way to recruit. */
interface Standing {
  freeWait: number
  /** When the wait was told, in server time. */
  told: number
  untilSure: number
  wish: number
  goldDraws: number
  /** The last draw was paid in gold. */
  tookGold: boolean
}

/** What the player has drawn and when the next draw is free. The server decides every draw. */
export class RecruitDataModel extends DataModel {
  private standings = new Map<number, Standing>()
  private freeTimers = new Map<number, number>()

  override onInit() {
    this.hear(MSG_RECRUIT.MsgId_RecruitInfo, this.onInfo)
    this.hear(MSG_RECRUIT.MsgId_Recruit, this.onRecruit)
    this.hear(MSG_RECRUIT.MsgId_WishingPartner, this.onWish)
    for (const id of [RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY]) {
      app.net.ask(new MSG_RECRUIT.CS_RECRUIT_INFO(id))
    }
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.OnBagItemUpdate, this)
    app.datamodel.Get('Player').on(playerEvent.HOLY_RECRUIT_SCORE, this.OnHolyScoreUpdate, this)
  }

  /** Milliseconds until a draw of this kind is free, 0 for now. */
  GetFreeRecruitRemainTime(id: number) {
    const standing = this.standings.get(id)
    if (!standing) return Number.POSITIVE_INFINITY
    return Math.max(0, standing.freeWait - (GetServerTime() - standing.told))
  }

  /** Draws left to the guaranteed result; 0 for the next one. */
  GetSureWinTime(id: number) {
    return this.standings.get(id)?.untilSure ?? 0
  }

  /** Row of `recruit_activity`; 0 while the player wishes for nobody. */
  GetWishCid(id: number) {
    return this.standings.get(id)?.wish ?? 0
  }

  /** Draws that can be paid in gold today. */
  GetGoldRecruitRemainTime(id: number) {
    return this.standings.get(id)?.goldDraws ?? 0
  }

  /** Was the last draw paid in gold? */
  TookGold(id: number) {
    return this.standings.get(id)?.tookGold ?? false
  }

  GetNextHolyReward() {
    const claimed = app.datamodel.Get('Player').GetCheskBoxScoreCid(RELIC_SCORE)
    return nextScoreReward(claimed || firstScoreReward(RELIC_SCORE))
  }

  // ---- replies

  private onInfo(reply: MSG_RECRUIT.SC_RECRUIT_INFO) {
    const { id, cid } = reply
    this.update(reply, cid, this.TookGold(id))
    app.timer.delTimer(this.freeTimers.get(id) ?? 0)
    this.freeTimers.delete(id)
    this.SetFreeRecruitReddot(id)
    this.SetRecuitReddot(id)
    this.OnHolyScoreUpdate()
  }

  private onRecruit(reply: MSG_RECRUIT.SC_RECRUIT) {
    const tookGold = reply.gold_cost_remain_times < this.GetGoldRecruitRemainTime(reply.id)
    this.update(reply, this.GetWishCid(reply.id), tookGold)
    this.SetFreeRecruitReddot(reply.id)
    this.SetRecuitReddot(reply.id)
  }

  private update(
    reply: MSG_RECRUIT.SC_RECRUIT_INFO | MSG_RECRUIT.SC_RECRUIT,
    wish: number,
    tookGold: boolean,
  ) {
    this.standings.set(reply.id, {
      freeWait: reply.t,
      told: GetServerTime(),
      untilSure: reply.times,
      wish,
      goldDraws: reply.gold_cost_remain_times,
      tookGold,
    })
  }

  private onWish({ id, cid, times }: MSG_RECRUIT.SC_WISHING_PARTNER) {
    const standing = this.standings.get(id)
    if (standing) this.standings.set(id, { ...standing, wish: cid, untilSure: times })
  }

  // ---- badges

  /** Looks every second whether a draw has become free. */
  SetFreeRecruitReddot(id: number) {
    const badge = freeBadges.get(id)
    if (!badge || this.freeTimers.has(id)) return
    const look = () => app.reddot.setValue(badge, this.GetFreeRecruitRemainTime(id) === 0 ? 1 : 0)
    this.freeTimers.set(id, app.timer.addTimer(0, 1000, look))
  }

  SetRecuitReddot(id: number) {
    for (const [badge, ids, count] of ticketBadges) {
      if (!ids.includes(id)) continue
      const isFree = ids[0] === RT_HOLY_COMMON && this.GetFreeRecruitRemainTime(id) <= 0
      const owned = app.datamodel.Get('Bag').GetGoodsNum(tables.recruit.get(ids[0])!.costitem)
      app.reddot.setValue(badge, isFree || owned >= count ? 1 : 0)
    }
  }

  OnHolyScoreUpdate() {
    const next = this.GetNextHolyReward()
    if (!next) return
    const { holy_score } = app.datamodel.Get('Player').playerData
    app.reddot.setValue(RedDotConfig.HolyScoreReward(), holy_score >= next.score ? 1 : 0)
  }

  OnBagItemUpdate(kind: BagDataType, cids: Set<number>) {
    if (kind !== BagDataType.BT_GOODS) return
    for (const id of [RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY, RT_HALLOWEEN]) {
      if (cids.has(tables.recruit.get(id)!.costitem)) this.SetRecuitReddot(id)
    }
  }
}
