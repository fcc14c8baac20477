/*
 * Mirrors the server's record of the album and turns it into red dots and answers for the views.
 * On start it asks for three full lists, which replace what is held; later messages change single
 * entries. Something that waits is noted apart from what is already stuck in, and an activation
 * moves it from one to the other. Partners and relics count stars, while a set of looks is either
 * in or not. The dot of the score reward hangs on the player's points as well as on the last
 * claimed reward.
 */
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { PartnerData } from '@/partner/partnerData'
import { playerEvent } from '@/player/playerEvents'
import { RedDotConfig } from '@/ui/redDotConfig'
import * as MSG_HANDBOOK from './messages'
import { nextReward, relicScore, relicStars, starScore } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    HandBook: HandBookDataModel
  }
}

/** The volumes of the book, in the order of its tabs. */
export enum BOOK_TYPE {
  BT_PRARTNER = 1,
  BT_HOLY,
  BT_SKIN,
}

/** How a relic stands in the book. */
export interface HolyShowData {
  /** The `holy` row of its highest star. */
  showCid: number
  /** Points for the stars that wait. */
  score: number
  /** How many they are. */
  times: number
}

/**
 * If a cid comes twice, the later entry wins.
 */
const toMap = (infos: MSG_HANDBOOK.ActivedInfo[]) => new Map(infos.map(({ cid, times }) => [cid, times]))
const call = (badge: string, on: boolean) => app.reddot.setValue(badge, Number(on))

/** The sticker album: which partners, relics and looks stand in it, and which wait to be stuck in. */
export class HandBookDataModel extends DataModel {
  /** The last reward that was claimed, 0 for none. */
  private scoreCid = 0
  /**
   * The set only tells that a partner has something waiting; how much follows from its star.
   * `activated` counts stars from star 0, so 3 stands for stars 0, 1 and 2.
   */
  private partnerBookData = { canActiveCids: new Set<number>(), activated: new Map<number, number>() }
  /**
   * Both maps hold totals by the relic's root, not differences: 3 in the first and 1 in the second
   * mean that two stars wait.
   */
  private holyBookData = {
    canActivate: new Map<number, number>(),
    alreadyActivated: new Map<number, number>(),
  }
  private skinBookData = { canActive: new Set<number>(), Actived: new Set<number>() }

  override onInit() {
    // The handlers are in place before the requests below go out, so no answer can arrive unheard.
    this.hear(MSG_HANDBOOK.msgID_PartnerInfo, this.OnHandBookPartnerInfo)
    this.hear(MSG_HANDBOOK.msgID_PartnerUpdate, this.onHandBookParterUpdate)
    this.hear(MSG_HANDBOOK.msgID_PartnerActive, this.onHandBookParterActivated)
    this.hear(MSG_HANDBOOK.msgID_GetScoreReward, this.onHandBookGetRewardBox)
    this.hear(MSG_HANDBOOK.msgID_HolyBookInfo, this.OnHolyBookInfo)
    this.hear(MSG_HANDBOOK.msgID_HolyBookUpdate, this.onHolyBookUpdate)
    this.hear(MSG_HANDBOOK.msgID_HolyBookActive, this.onHolyBookActived)
    this.hear(MSG_HANDBOOK.msgID_SkinBookInfo, this.OnSC_SkinHandBookInfo)
    this.hear(MSG_HANDBOOK.msgID_SkinBookUpdate, this.OnSc_SkinHandBookUpdate)
    this.hear(MSG_HANDBOOK.msgID_SkinBookActive, this.OnSc_SkinHandBookActived)
    app.net.ask(new MSG_HANDBOOK.CS_PartnersInfo())
    app.net.ask(new MSG_HANDBOOK.CS_HolyBookInfo())
    app.net.ask(new MSG_HANDBOOK.CS_SKinBookInfo())
    app.datamodel.Get('Player').on(playerEvent.HANDBOOK_SCORE_UPDATE, this.SetScoreRewardReddot, this)
  }

  override onRelease() {
    // Without this the player's score event would still call a released model.
    app.datamodel.Get('Player').targetOff(this)
  }

  // ---- rewards

  getScoreConfigCid() {
    return this.scoreCid
  }

  /** Points that the next reward takes. */
  get threshold() {
    return nextReward(this.scoreCid).score
  }

  private SetScoreRewardReddot() {
    const { handbook_score } = app.datamodel.Get('Player').playerData
    // Reaching the threshold exactly is enough. Both sides can change, so this runs after a change
    // of the points and after one of `scoreCid`.
    call(RedDotConfig.HandBookScoreReward(), handbook_score >= this.threshold)
  }

  private onHandBookGetRewardBox({ cid }: MSG_HANDBOOK.SC_GetScoreReward) {
    // Has to come first, since `threshold` is worked out from `scoreCid`.
    this.scoreCid = cid
    this.SetScoreRewardReddot()
  }

  // ---- partners

  canPartnerActive(cid: number) {
    return this.partnerBookData.canActiveCids.has(cid)
  }

  /** Nothing of it stands in the book yet, but something could. */
  IsFirstActive(key: number, type: BOOK_TYPE) {
    const { canActivate, alreadyActivated } = this.holyBookData
    if (type === BOOK_TYPE.BT_PRARTNER) {
      return this.canPartnerActive(key) && !this.partnerBookData.activated.has(key)
    }
    // For looks the answer is true whatever `skinBookData` holds; whether a set is ready is told
    // by `IsSkinHandCanActive`.
    return type === BOOK_TYPE.BT_SKIN || (canActivate.has(key) && !alreadyActivated.has(key))
  }

  getPartnerActivatedTimes(cid: number) {
    return this.partnerBookData.activated.get(cid) ?? 0
  }

  /** Points that wait, or else those of the next star. One star below the top that is none. */
  getRewardTotalScore(partner: PartnerData) {
    const { cid, quality, star } = partner
    if (this.canPartnerActive(cid)) return starScore(partner, this.getPartnerActivatedTimes(cid))
    // No row for the following star gives 0 too.
    const next = tables.pet_upstar.getDataList().find(row => row.quality === quality && row.star === star + 1)
    return next?.nextStarCid ? next.score : 0
  }

  /** Stars that wait; the first is star 0. */
  getPartnerCanActiveTime({ cid, star }: PartnerData) {
    // At star 2 with one star stuck in, 2 + 1 - 1 = 2 wait: stars 1 and 2. The lower bound keeps a
    // partner whose star is below the recorded count from giving a negative number.
    return this.canPartnerActive(cid) ? Math.max(0, star + 1 - this.getPartnerActivatedTimes(cid)) : 0
  }

  isPartnerScoreRewardCompleted({ cid, quality, star }: PartnerData) {
    return !this.canPartnerActive(cid) && star === app.datamodel.Get('Partner').GetMaxStar(quality)
  }

  private OnHandBookPartnerInfo({ cid, data, info }: MSG_HANDBOOK.SC_PartnersInfo) {
    this.scoreCid = cid
    this.partnerBookData = { canActiveCids: new Set(data), activated: toMap(info) }
    // Goes through all partners, not just those in `data`, so that dots left from an earlier list
    // go out.
    for (const { id } of tables.pet.getDataList()) {
      call(RedDotConfig.HandBookPartnerCidActive(id), this.canPartnerActive(id))
    }
    this.SetScoreRewardReddot()
  }

  private onHandBookParterUpdate({ cid }: MSG_HANDBOOK.SC_PartnersUpdata) {
    this.partnerBookData.canActiveCids.add(cid)
    call(RedDotConfig.HandBookPartnerCidActive(cid), true)
  }

  private onHandBookParterActivated({ cid, times }: MSG_HANDBOOK.SC_PartnerActive) {
    this.partnerBookData.canActiveCids.delete(cid)
    // `times` is the new total and replaces the old one. One activation clears the whole wait,
    // however many stars it covered.
    this.partnerBookData.activated.set(cid, times)
    call(RedDotConfig.HandBookPartnerCidActive(cid), false)
  }

  // ---- relics, by the id of their first star

  /** Null for a relic that the player never had. */
  GetHolyShowData(root: number): HolyShowData | null {
    const entered = this.holyBookData.alreadyActivated.get(root) ?? 0
    const reached = this.holyBookData.canActivate.get(root) ?? 0
    if (!entered && !reached) return null
    // An activation deletes the reached count, so 0 means that nothing waits. Without the check, 3
    // stars stuck in would give 0 - 3 = -3.
    const times = reached ? reached - entered : 0
    // Until something is stuck in, the first star is shown, however many were reached. Later the
    // larger count decides: with 2 in the book and 4 reached, the last row for 4 stars.
    const shown = entered ? relicStars(root, Math.max(entered, reached)).at(-1)!.id : root
    return { showCid: shown, times, score: relicScore(root, times) }
  }

  private OnHolyBookInfo({ data, info }: MSG_HANDBOOK.SC_HolyBookInfo) {
    this.holyBookData = { canActivate: toMap(data), alreadyActivated: toMap(info) }
    for (const { cid, times } of data) call(RedDotConfig.HandBookHolyCidActive(cid), times > 0)
  }

  private onHolyBookUpdate({ cid, star }: MSG_HANDBOOK.SC_HolyBookUpdate) {
    const { canActivate, alreadyActivated } = this.holyBookData
    canActivate.set(cid, star)
    // `star` is a total like the entered count: with 2 stuck in, 2 lights nothing and 3 does.
    call(RedDotConfig.HandBookHolyCidActive(cid), star > (alreadyActivated.get(cid) ?? 0))
  }

  private onHolyBookActived({ cid, times }: MSG_HANDBOOK.SC_HolyBookActive) {
    this.holyBookData.canActivate.delete(cid)
    this.holyBookData.alreadyActivated.set(cid, times)
    call(RedDotConfig.HandBookHolyCidActive(cid), false)
  }

  // ---- looks, by their set

  GetSkinHandBookActiveCount() {
    return this.skinBookData.Actived.size
  }

  IsSkinHandActived(set: number) {
    return this.skinBookData.Actived.has(set)
  }

  IsSkinHandCanActive(set: number) {
    return this.skinBookData.canActive.has(set)
  }

  private OnSC_SkinHandBookInfo({ data, info }: MSG_HANDBOOK.SC_SkinBookInfo) {
    this.skinBookData = { canActive: new Set(data), Actived: new Set(info) }
    for (const cid of data) this.SetSkinActiveReddot(cid, true)
  }

  private OnSc_SkinHandBookUpdate({ cid }: MSG_HANDBOOK.SC_SkinBookUpdate) {
    const { canActive } = this.skinBookData
    // A repeated message leaves set and dot as they are.
    if (canActive.has(cid)) return logger.error(format('异常！皮肤图鉴重复激活 cid:{0}', cid))
    canActive.add(cid)
    this.SetSkinActiveReddot(cid, true)
  }

  private OnSc_SkinHandBookActived({ cid }: MSG_HANDBOOK.SC_SkinBookActive) {
    const { canActive, Actived } = this.skinBookData
    // Both mismatches are only logged: the server's word counts, and the set ends up as stuck in
    // either way.
    if (!canActive.delete(cid)) logger.error(format('可激活皮肤找不到 cid:{0}', cid))
    if (Actived.has(cid)) logger.error(format('皮肤图鉴已激活过了！ cid:{0}', cid))
    Actived.add(cid)
    this.SetSkinActiveReddot(cid, false)
  }

  /** What everybody wears from the start calls nobody. */
  private SetSkinActiveReddot(set: number, on: boolean) {
    // Without `shopShow` the dot is never touched, neither on nor off. The set needs a row in
    // `pet_skin_bag`, or this throws.
    if (tables.pet_skin_bag.get(set)!.shopShow) call(RedDotConfig.HandBookSkinCidActive(set), on)
  }
}
