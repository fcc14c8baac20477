/*
 * Keeps the client's picture of the player's guild and answers questions about it. Handlers set up
 * in onInit write server messages into the private fields, views read them through the getters,
 * and the red dots are worked out from the same fields. FillMyGuild is the base of it all: it
 * replaces guild and members together, and later messages only adjust what it left. Leaving clears
 * guild, members and boss, and the player's own guild id with them.
 */
import type { TableRecord } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { formatTime } from '@/core/dates'
import { getSortValue } from '@/core/lists'
import { logger } from '@/core/logger'
import { BagDataType, type GoodsData } from '@/player/bag/goods'
import { playerEvent } from '@/player/playerEvents'
import { CS_SHOP_INFO, SHOP_TYPE } from '@/shop/messages'
import { afterFight } from '@/ui/fights'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import { byDay, type LogLine, readLog } from './guildLog'
import * as MSG_GUILD from './messages'
import {
  fightPrice,
  isOpen,
  mayJoin,
  priceOf,
  REJOIN_AFTER,
  refundOf,
  roomOf,
  type TechnologyType,
  technologiesOf,
} from './rules'

/**
 * Adds the key to the shared interface, so that app.datamodel.Get('Guild') has this class as its
 * type.
 */
declare module '@/core/dataModel' {
  interface DataModels {
    Guild: GuildDataModel
  }
}

const { GP_LEADER, GP_VICE_PRESIDENT, GP_MEMBER } = MSG_GUILD.GuildPos

/**
 * Here pos must be present; AddMember puts in GP_MEMBER when the message has none.
 */
type Member = MSG_GUILD.GuildMember & { pos: MSG_GUILD.GuildPos }

/** The player's own guild. */
export interface GuildInfo extends MSG_GUILD.GuildData {
  lv: number
  notice: string
  /** Within the level. */
  exp: number
  /** 1 when the player signed in today. */
  sign: number
  /** Today's fights with the boss. */
  boss_time: number
  /** How often the player has reset technologies. */
  skill_reset: number
}

export interface SkillData extends MSG_GUILD.GuildSkill {
  cfg: TableRecord<'legion_skill'>
}

export interface GuildBoss {
  killed: number[]
  /** Ranked by damage. */
  fighting: MSG_GUILD.BossData
}

/**
 * Keyed by the new post alone, so the old post plays no part in the text.
 */
const news = {
  [GP_LEADER]: 'Guild.AppointedToLeader',
  [GP_VICE_PRESIDENT]: 'Guild.PromotedToViceLeader',
  [GP_MEMBER]: 'Guild.DemotedToMember',
}

/** The guild of the player, and what he learned there. */
export class GuildDataModel extends DataModel {
  /** Today's donations in gold and by advertisement. */
  GoldDonateTime = 0
  AdvDonateTime = 0
  /** Absent until the server tells it, as are all lists. */
  private myGuild?: GuildInfo
  private myGuildMember?: Member[]
  private applyers?: MSG_GUILD.GuildMember[]
  private recommandGuilds?: MSG_GUILD.GuildData[]
  private guildLogs?: Map<string, string[]>
  /** The log with what each line is about. */
  logLines: LogLine[] = []
  /**
   * Keyed by the id of the technology. Once filled it has an entry for each row of the table, with
   * level 0 for what is not learned.
   */
  private guildSkills?: Map<number, SkillData>
  private guildBoss?: GuildBoss

  /**
   * The handlers are in place before the guild is asked for, so the answer finds them. A player
   * without a guild asks nothing here and is served later by GUILD_ENTER or by founding one.
   */
  override onInit() {
    this.hearOfGuilds()
    this.hearOfMembers()
    this.hearOfDeeds()
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.GUILD_ENTER, this.OnEnterGuild, this)
    player.on(playerEvent.GUILD_EXIT, this.onKickedOut, this)
    player.on(playerEvent.GUILD_CONTRIBUTION, this.SetGuildSkillReddot, this)
    if (player.HasGuild()) app.net.ask(new MSG_GUILD.CS_GUILD_INFO())
  }

  private get role() {
    return app.datamodel.Get('Player').playerData
  }

  // ---- questions

  GetMyGuild() {
    // role.legion is the id of the player's guild and 0 without one, so details that are still
    // stored are not handed out once the id is gone.
    return this.role.legion ? this.myGuild : undefined
  }

  GetMembers() {
    return this.myGuildMember
  }

  /**
   * Undefined until the member list has come, which callers have to reckon with.
   */
  GetMySelf() {
    return this.myGuildMember?.find(({ pid }) => pid === this.role.pid)
  }

  GetApplyers() {
    return this.applyers
  }

  GetRecommandGuilds() {
    return this.recommandGuilds
  }

  GetLogs() {
    return this.guildLogs
  }

  GetGuildBoss() {
    return this.guildBoss
  }

  GetVicePrisidentNum() {
    return (this.myGuildMember ?? []).filter(({ pos }) => pos === GP_VICE_PRESIDENT).length
  }

  /**
   * lgcd is the server time at which the player last left by himself, as onExitGuild sets it, or 0
   * when no waiting applies.
   */
  CanJoinGuild() {
    return mayJoin(this.role.lgcd, GetServerTime())
  }

  /** How long the player still has to wait for another guild. */
  GetWaitCDString() {
    // If the player left 100 ago, REJOIN_AFTER minus 100 remains. Once the wait is over the
    // difference is zero or less and the text is empty.
    const left = this.role.lgcd + REJOIN_AFTER - GetServerTime()
    return left > 0 ? formatTime(left) : ''
  }

  // ---- the guild

  private hearOfGuilds() {
    this.hear(MSG_GUILD.msgID_Recommand_Guilds, ({ data = [] }) => {
      this.recommandGuilds = data
    })
    // Search results take the place of the recommendations in the same list, so markAsked works on
    // either. A reply without data empties the list.
    this.hear(MSG_GUILD.msgID_Search, ({ data = [] }) => {
      this.recommandGuilds = data
    })
    // A stat of 1 marks a guild the player has applied to; msgID_ApplierDelete puts it back to 0.
    this.hear(MSG_GUILD.msgID_Apply, ({ id }) => this.markAsked(id, 1))
    // GetMyGuild gives nothing while role.legion is 0, so the id has to be set here along with the
    // details. Skills, boss and shop are asked for without looking at what is stored, because the
    // guild is new.
    this.hear(MSG_GUILD.msgID_Create, record => {
      this.FillMyGuild(record)
      this.role.legion = record.id
      this.askForSkills()
      this.askForBoss()
      this.askForShop()
    })
    this.hear(MSG_GUILD.msgID_GuildInfo, record => {
      // It may come late, when he has left already.
      if (!this.role.legion) return
      this.FillMyGuild(record)
      // Guild info can arrive many times, for example whenever the hall opens the info view, so
      // the rest is asked for only while it is lacking.
      if (!this.guildSkills) this.askForSkills()
      if (!this.guildBoss) this.askForBoss()
      if (!app.datamodel.Get('Shop').GetShopData(SHOP_TYPE.ST_GUILD)) this.askForShop()
    })
    // mi and code belong to the message, not to the guild, and are split off so that only the
    // changed settings are copied.
    this.hear(MSG_GUILD.msgID_Setting, ({ mi, code, ...changes }) => {
      if (this.myGuild) Object.assign(this.myGuild, changes)
    })
    // Both forms come from the same reading of the data, so the flat lines and the groups by day
    // agree.
    this.hear(MSG_GUILD.msgID_Log, ({ data }) => {
      this.logLines = readLog(data)
      this.guildLogs = byDay(this.logLines)
    })
    this.hear(MSG_GUILD.msgID_Quit, () => this.onExitGuild())
    this.hear(MSG_GUILD.msgID_Disband, () => {
      tip('Guild.DisBandTip')
      this.onExitGuild()
    })
  }

  /**
   * Does nothing when the guild is not in the list at hand.
   */
  private markAsked(id: number, stat: number) {
    const guild = this.recommandGuilds?.find(guild => guild.id === id)
    if (guild) guild.stat = stat
  }

  private askForSkills = () => app.net.ask(new MSG_GUILD.CS_GUILD_SKILL_INFO())
  private askForBoss = () => app.net.ask(new MSG_GUILD.CS_GET_BOSS_LIST())
  private askForShop = () => app.net.ask(new CS_SHOP_INFO(SHOP_TYPE.ST_GUILD))

  /**
   * The steps depend on each other: lookForApplicants looks up the player's own row, so the
   * members must be in first, and the dots for boss and skills need myGuild.
   */
  FillMyGuild(record: MSG_GUILD.GuildRecord) {
    const { id, bg, logo, legion_name, lv, exp, notice, skill_reset, data } = record
    // stat means two things here. In the record it tells whether the player signed in today and
    // goes to sign; in the guild itself it is the mark for an application, which is 0 for one's
    // own guild.
    this.myGuild = {
      id,
      bg,
      logo,
      legion_name,
      lv,
      exp,
      notice,
      skill_reset,
      sign: record.stat,
      stat: 0,
      boss_time: record.boss_times,
      mem_size: data.length,
      mem_max_size: roomOf(record),
    }
    // AddMember only pushes to a list that exists, so an empty one must stand here first. A fresh
    // list also keeps a repeated record from doubling the members.
    this.myGuildMember = []
    for (const row of data) this.AddMember(row)
    this.SortMembers()
    // The server's counts are the starting point; the donation handlers add one to them for each
    // reply.
    this.AdvDonateTime = record.donation_adv
    this.GoldDonateTime = record.donation_tre
    app.reddot.setValue(RedDotConfig.GuildSign(), record.stat ? 0 : 1)
    this.lookForApplicants()
    this.SetBossReddot()
    this.SetGuildSkillReddot()
  }

  private OnEnterGuild() {
    // When myGuild is already filled, as after founding a guild, neither the request nor the tip
    // is needed.
    if (!this.myGuild) app.net.ask(new MSG_GUILD.CS_GUILD_INFO(), () => tip('Guild.EnterTip'))
    this.recommandGuilds = undefined
  }

  /** Who leaves by himself has to wait before he joins another guild. */
  onExitGuild(withCooldown = true) {
    // Makes a second call harmless. After quitting, lgcd holds the current time; if onKickedOut
    // followed, it would set it back to 0 and the wait would be lost.
    if (!this.myGuild) return
    this.myGuild = this.myGuildMember = this.guildBoss = undefined
    this.role.legion = 0
    this.role.lgcd = withCooldown ? GetServerTime() : 0
    app.reddot.removeNode(RedDotConfig.Guild())
  }

  /**
   * Passes false, so lgcd becomes 0 and the player need not wait. The tip comes at once, while
   * closing the box and jumping away are left to afterFight.
   */
  private onKickedOut() {
    this.onExitGuild(false)
    tip('Guild.ExitTip')
    afterFight(() => {
      app.ui.Close('Box')
      Jump.JumpTo(Shortcut.ROAD)
    })
  }

  // ---- members

  AddMember({ pid, mem_name, ff, stat, t, pos = GP_MEMBER, head_pic }: MSG_GUILD.GuildMember) {
    const { role } = this
    // The player's own picture comes from his player data, so his row matches what the rest of the
    // client holds.
    const head = pid === role.pid ? role.head_pic : head_pic
    this.myGuildMember?.push({ pid, mem_name, ff, stat, t, pos, head_pic: head })
  }

  /** Officers first. Of members those who are online come before the others. */
  SortMembers() {
    // pos and pid are negated and so count the opposite way from stat and ff. Each weight is
    // greater than the sum of those below it, 8000 against 4000 + 2000 + 1000 = 7000. Being online
    // is left out for vice presidents, so among them ff comes next and then pid.
    this.myGuildMember?.sort((a, b) =>
      getSortValue([
        { a: -a.pos, b: -b.pos, p: 8000 },
        ...(a.pos === GP_VICE_PRESIDENT ? [] : [{ a: a.stat, b: b.stat, p: 4000 }]),
        { a: a.ff, b: b.ff, p: 2000 },
        { a: -a.pid, b: -b.pid, p: 1000 },
      ]),
    )
  }

  private hearOfMembers() {
    this.hear(MSG_GUILD.msgID_ApplyList, ({ data }) => {
      this.applyers = data
      this.countApplicants()
    })
    this.hear(MSG_GUILD.msgID_AgreeApply, ({ pid }) => {
      // The applicant's row becomes the member's row, so it must be read before removeApplicant
      // filters it out. If it is unknown, nobody is added.
      const applicant = this.applyers?.find(row => row.pid === pid)
      if (applicant) this.AddMember(applicant)
      this.SortMembers()
      this.countMembers()
      this.removeApplicant(pid)
    })
    this.hear(MSG_GUILD.msgID_RejectApply, ({ pid }) => this.removeApplicant(pid))
    // One message serves two sides. With an id it concerns a guild the player applied to, whose
    // mark is cleared; without one, data is the pid of an applicant to this guild.
    this.hear(MSG_GUILD.msgID_ApplierDelete, ({ data, id }) => {
      if (id) this.markAsked(id, 0)
      else this.removeApplicant(data)
    })
    // A pid that is not in the list is logged here, whereas msgID_MemberExit passes over it in
    // silence.
    this.hear(MSG_GUILD.msgID_KickMember, ({ pid }) => {
      if (!this.removeMember(pid)) logger.error('踢出的成员不存在!!  Pid: ', pid)
    })
    this.hear(MSG_GUILD.msgID_MemberExit, ({ data }) => this.removeMember(data))
    this.hear(MSG_GUILD.msgID_ChangePos, ({ pid, pos }) => this.setPosition(pid, pos))
    this.hear(MSG_GUILD.msgID_Transfer, ({ from_pid, to_pid }) => {
      this.setPosition(from_pid, GP_MEMBER)
      this.setPosition(to_pid, GP_LEADER)
    })
    this.hear(MSG_GUILD.msgID_BeenChangePos, ({ data }) => {
      for (const { pid, pos } of data) {
        // onAppointed has to run before setPosition. It looks for the present leader, and with the
        // new post already entered it could find the player himself and demote him.
        if (pid === this.role.pid) this.onAppointed(pos)
        this.setPosition(pid, pos)
      }
    })
  }

  /**
   * A guild has one leader, so when the player becomes leader the former one is lowered to member
   * in the local list.
   */
  private onAppointed(pos: MSG_GUILD.GuildPos) {
    const leader = this.myGuildMember?.find(member => member.pos === GP_LEADER)
    if (pos === GP_LEADER && leader) leader.pos = GP_MEMBER
    tip(news[pos])
  }

  private setPosition(pid: number, pos: MSG_GUILD.GuildPos) {
    const member = this.myGuildMember?.find(member => member.pid === pid)
    if (member) member.pos = pos
    // The player's own post decides whether he sees applicants, so a change either fetches the
    // list or drops it.
    if (pid === this.role.pid) this.lookForApplicants()
  }

  /**
   * Tells whether the member was there. A list that has not come yet counts as not found.
   */
  private removeMember(pid: number) {
    const place = this.myGuildMember?.findIndex(member => member.pid === pid) ?? -1
    if (place < 0) return false
    this.myGuildMember!.splice(place, 1)
    this.countMembers()
    return true
  }

  /**
   * Views read mem_size and not the length of the list, so each change to the list has to be
   * carried over.
   */
  private countMembers() {
    if (this.myGuild && this.myGuildMember) this.myGuild.mem_size = this.myGuildMember.length
  }

  /** Only officers see who wants to join. */
  private lookForApplicants() {
    // While the player's own row is unknown this also asks, since undefined is not GP_MEMBER. A
    // plain member loses the list, and the dot falls to 0.
    if (this.GetMySelf()?.pos !== GP_MEMBER) return app.net.ask(new MSG_GUILD.CS_APPLY_LIST())
    this.applyers = undefined
    this.countApplicants()
  }

  /** Also for somebody who has found another guild meanwhile. */
  removeApplicant(pid: number) {
    this.applyers = this.applyers?.filter(row => row.pid !== pid)
    this.countApplicants()
  }

  /**
   * The dot carries the number of applicants and not just 0 or 1; an absent list counts as none.
   */
  private countApplicants() {
    app.reddot.setValue(RedDotConfig.GuildApply(), this.applyers?.length ?? 0)
  }

  // ---- what members do

  private hearOfDeeds() {
    this.hear(MSG_GUILD.msgID_Sign, ({ drop }) => {
      if (this.myGuild) this.myGuild.sign = 1
      showRewards(drop)
      app.reddot.setValue(RedDotConfig.GuildSign(), 0)
    })
    this.hear(MSG_GUILD.msgID_GoldDonate, reply => {
      // Counted here and not sent back by the server, so it holds until the next FillMyGuild.
      this.GoldDonateTime++
      this.grow(reply)
      showRewards(reply.drop)
    })
    this.hear(MSG_GUILD.msgID_AdvDonate, reply => {
      this.AdvDonateTime++
      this.grow(reply)
    })
    this.hear(MSG_GUILD.msgID_BossList, ({ data, info }) => {
      // Sorts a copy, highest damage first, so that the array in the message keeps its order.
      const rank = [...info.rank].sort((a, b) => b.dmg - a.dmg)
      this.guildBoss = { killed: data, fighting: { ...info, rank } }
    })
    this.hear(MSG_GUILD.msgID_ChallengeBoss, () => {
      // The count goes up first because SetBossReddot takes the price of the next fight from it.
      // The new boss list then replaces health and ranking.
      if (this.myGuild) this.myGuild.boss_time++
      this.SetBossReddot()
      this.askForBoss()
    })
    this.hear(MSG_GUILD.msgID_GuildSkill, ({ data }) => this.fillSkills(data))
    this.hear(MSG_GUILD.msgID_GuildUpSkill, ({ cid, lv }) => {
      const skill = this.guildSkills?.get(cid)
      if (skill) skill.lv = lv
      else logger.error('SC_GUILD_UPGRADE_SKILL ERROR 没有的公会技能 cid', cid)
      this.SetGuildSkillReddot()
    })
    this.hear(MSG_GUILD.msgID_GuildResetSkill, ({ job }) => {
      // GetSkillDatas returns the very objects held in guildSkills, so writing to them changes the
      // stored levels.
      for (const skill of this.GetSkillDatas(job)) skill.lv = 0
      if (this.myGuild) this.myGuild.skill_reset++
    })
  }

  /**
   * Room for members follows from the level, so it is worked out again with each donation, in case
   * the level has risen.
   */
  private grow({ lv, exp }: MSG_GUILD.SC_GUILD_DONATE) {
    if (this.myGuild) Object.assign(this.myGuild, { lv, exp, mem_max_size: roomOf({ lv }) })
  }

  SetBossReddot() {
    if (!this.myGuild) return
    // The dot shines while the next fight costs nothing, judged by the number of fights already
    // made.
    const isFree = fightPrice(this.myGuild.boss_time) === 0
    app.reddot.setValue(RedDotConfig.GuildBossFreeChallenge(), isFree ? 1 : 0)
  }

  // ---- technology

  private fillSkills(learned: MSG_GUILD.GuildSkill[]) {
    // The server's list gives levels by technology, and the table supplies the full set. If only
    // cid 3 is sent, with level 2, that entry gets 2 and the others get 0.
    const levels = new Map(learned.map(({ cid, lv }) => [cid, lv]))
    const skills = tables.legion_skill
      .getDataList()
      .map((cfg): [number, SkillData] => [cfg.id, { cid: cfg.id, lv: levels.get(cfg.id) ?? 0, cfg }])
    this.guildSkills = new Map(skills)
    this.SetGuildSkillReddot()
  }

  /**
   * An arrow function, because isOpen and refundOf receive it as a plain argument and it must keep
   * its this. What is unknown counts as level 0.
   */
  private levelOf = (technology: number) => this.guildSkills?.get(technology)?.lv ?? 0

  GetSkill(cid: number) {
    return this.guildSkills?.get(cid)
  }

  GetSkillDatas(job: number, type?: TechnologyType) {
    // The empty array makes flatMap drop technologies without an entry, so before the skills
    // arrive the result is an empty list.
    return technologiesOf(job, type).flatMap(({ id }) => this.guildSkills?.get(id) ?? [])
  }

  /** Has the player learned what comes before it? */
  SkillCanLvUp({ cfg }: SkillData) {
    return isOpen(cfg, this.levelOf)
  }

  JobSkillCanReset(job: number) {
    return this.GetSkillDatas(job).some(({ lv }) => lv > 0)
  }

  /** What a reset gives back. */
  GetSkillResetGoods(job: number): GoodsData[] {
    // refundOf yields pairs of item id and amount, which are put into the form of bag goods here.
    return refundOf(job, this.levelOf).map(([cid, num]) => ({ cid, num, typ: BagDataType.BT_GOODS }))
  }

  /** Only members can learn. */
  SetGuildSkillReddot() {
    if (!this.guildSkills || !this.myGuild) return
    const bag = app.datamodel.Get('Bag')
    for (const skill of this.guildSkills.values()) {
      const { cid, lv, cfg } = skill
      // A function, so that the price is looked up last and only below the top level. With
      // maxLevel 5, a skill at 4 asks for the price of level 5, while one at 5 stops at the first
      // test. All items of the price must be in the bag.
      const isPayable = () => priceOf(cid, lv + 1).every(([item, num]) => bag.GetGoodsNum(item) >= num)
      const calls = lv < cfg.maxLevel && this.SkillCanLvUp(skill) && isPayable()
      // Also writes 0, so that a dot goes out when the goods have been spent or the level is
      // reached.
      app.reddot.setValue(RedDotConfig.GuildJobSkill(cfg.job, cid), calls ? 1 : 0)
    }
  }
}
