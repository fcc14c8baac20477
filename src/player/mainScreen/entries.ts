/*
 * Describes the buttons around the battle as tables of data and callbacks: fixed places, company,
 * offers and timed events. `MainEntry` runs `open` at a tap, while `EntryColumn` has `isThere` and
 * `note` asked again every second, so these callbacks must be cheap and read the data model at
 * that moment. Badge paths, by contrast, are worked out once, when the module loads. Rows tied to
 * an activity group go through `event`, which supplies their visibility and countdown unless the
 * row brings its own.
 */
import { ActivityGroup } from '@/activity/group'
import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { sdk } from '@/net/sdk'
import { msgID_GuildInfo } from '@/social/guild/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'
import type { Entry } from './mainEntry'

const LIMITED_PACK = 1
/** Rows of `operating_activities`. */
const SEVEN_DAYS = 10000
const SHOW_OFFS = 15000

/**
 * Looked up at each call and not kept in a constant, since the tables below are built while the
 * module loads.
 */
const activity = () => app.datamodel.Get('Activity')
const player = () => app.datamodel.Get('Player')

/**
 * Returns the handler for a tap instead of opening the window: the arguments are fixed when the
 * table is built, the window opens later.
 */
const inBox =
  (screen: string, push: boolean, ...args: unknown[]) =>
  () =>
    app.ui.Open('Box', screen, push, ...args)

/** Members see their guild once the server has told all about it. */
function openGuild() {
  // Without a guild there is nothing to ask for, so the view for joining one opens at once.
  // Otherwise the hall opens from the callback of the request, and a tap shows nothing until then.
  if (!player().HasGuild()) return app.ui.Open('Box', UIID.GuildJointView, false)
  app.net.ask({ mi: msgID_GuildInfo }, () => app.ui.Open('Box', UIID.GuildHallView, false))
}

function openFirstCharge() {
  // Checked again at the tap, because the button is refreshed from outside and may still stand
  // there for a moment after the offer has ended.
  if (player().checkFirstOpen()) app.ui.Open('Box', UIID.FirstCharge, true, player().getFirstChargeId())
}

/**
 * Gives null where payment is off, which hides the entry, empties its tap and lets its note fall
 * back to the present time.
 */
const limitedPack = () => (sdk.isPay() ? activity().getTypePushGift(LIMITED_PACK) : null)

function openLimitedPack() {
  // Fetched anew, so that the window gets the gift of this moment and not the one that made the
  // button appear. If it has gone meanwhile, the tap does nothing.
  const gift = limitedPack()
  if (gift) app.ui.Open('Box', UIID.PushGift, false, gift)
}

/** Where the player has a place of his own, right of the battle. */
export const places: Entry[] = [
  {
    name: 'baseVehicle',
    icon: 'feature_vehicle',
    title: 'battleUI001.基地车',
    feature: Feature.VEHICLE,
    badge: RedDotConfig.BaseVehicleRoot(),
    open: inBox(UIID.BaseVehicleView, false),
  },
  {
    name: 'guild',
    icon: 'feature_guild',
    title: 'battleUI001.公会',
    feature: Feature.GUILD,
    badge: RedDotConfig.Guild(),
    open: openGuild,
  },
  {
    name: 'camp',
    icon: 'feature_camp',
    title: 'battleUI001.营地',
    feature: Feature.CAMP,
    badge: RedDotConfig.CampRoot(),
    open: inBox(UIID.CampView, false),
  },
]

/** Presents and friends, left of the battle. */
export const company: Entry[] = [
  {
    name: 'welfare',
    icon: 'feature_welfare',
    title: 'Activity.福利',
    feature: Feature.WELFARE,
    badge: RedDotConfig.WelFare(),
    open: inBox(UIID.WelfareView, false),
  },
  {
    name: 'InviteFriend',
    icon: 'invitation',
    title: 'battleUI001.邀请好友1',
    feature: Feature.FRIENDS,
    badge: RedDotConfig.InviteFriendRoot(),
    open: inBox(UIID.InviteFrien, false),
  },
  {
    name: 'chat',
    icon: 'feature_chat',
    title: 'battleUI001.聊天',
    open: inBox(UIID.ChatView, false),
  },
]

/** Offers, in the drop-down. */
export const offers: Entry[] = [
  {
    name: 'SevenDaySignin',
    icon: 'feature_sign_in',
    title: 'battleUI001.签到',
    badge: RedDotConfig.SevenDayRoot(),
    isThere: () => activity().checkSevenActivity(),
    open: inBox(UIID.SevenDaySignin, true),
  },
  {
    name: 'FirstCharge',
    icon: 'feature_first_charge',
    title: 'Activity.首充',
    feature: Feature.FIRST_CHARGE,
    badge: RedDotConfig.FirstCharge(),
    hot: RedDotConfig.FirstChargeTips(),
    isThere: () => player().checkFirstOpen(),
    open: openFirstCharge,
  },
  {
    name: 'LimitTimeActivity',
    icon: 'feature_activity',
    title: 'Activity.限时活动',
    feature: Feature.ACTIVITIES,
    badge: RedDotConfig.ActivityRoot(),
    isThere: () => sdk.isPay(),
    open: inBox(UIID.Activity, true),
  },
  {
    name: 'LimitTimePack',
    icon: 'feature_limited_packs',
    title: 'Activity.超值礼包',
    feature: Feature.LIMITED_PACKS,
    // Follows the gift itself: the entry leaves at the next check after the gift is gone.
    isThere: () => !!limitedPack(),
    // Notes are refreshed for hidden entries too, so this also runs without a gift. The end is
    // then the present server time, which leaves nothing to count down.
    note: () => GetArrivalTimeCDString(limitedPack()?.t ?? GetServerTime(), '{hh}:{mm}:{ss}'),
    open: openLimitedPack,
  },
]

/** In the two largest units; an open end has none. */
function timeUntil(end = -1) {
  // Both a missing end and -1 give undefined, which `MainEntry` shows as an empty note.
  if (end === -1) return
  // With 2 days, 1 hour, 1 minute and 40 seconds left, the English text is "2d 1h"; the rest is
  // dropped.
  return GetArrivalTimeCDString(end, `^2${app.localization.get_text('Public.DayHour')}`)
}

function untilDraw() {
  // This is a span and not a moment, so the server time is added before `timeUntil` takes it as an
  // end. At 0 or below there is no note.
  const left = activity().getLotteryOpenTime()
  if (left > 0) return timeUntil(GetServerTime() + left)
}

/** An entry that is there while an activity group runs. */
const event = (group: () => number, entry: Entry): Entry => ({
  // The group is a function because it may come from a table row; it is resolved at each call and
  // not while the module loads.
  isThere: () => activity().hasActivityOpenTime(group()),
  // The second value of the pair is the end. Without a pair it is undefined, and the default of
  // `timeUntil` turns that into no note. The entry is spread after these two fields, so its own
  // `note` wins, as `untilDraw` does for the lottery.
  note: () => timeUntil(activity().getActivityOpenTime(group())?.[1]),
  ...entry,
})

/** Where he waits, until the squad is there. */
function stageOfFreeHero() {
  const info = activity().freeRecruitInfo
  // No info, or a choice without a row, ends in no stage and so in no note, instead of an error.
  const stage = info && tables.main_dup.get(tables.free_choice_cfg.get(info.cid)?.dup ?? 0)
  // Stage ids are compared by size: the name shows only while that stage lies beyond the player's
  // current one. With a stage of id 30 it shows at 29 and is gone at 30.
  if (stage && stage.id > app.datamodel.Get('MainLine').dup_cid)
    return new LocalizationParams(stage.name).text
}

/**
 * The row must exist, as the lookup is not checked: a missing one throws when the entry is first
 * checked, not at import.
 */
const groupOf = (row: number) => () => tables.operating_activities.get(row)!.group
/**
 * The same for events whose group stands with their feature, so that one feature id leads to both
 * the lock and the running time.
 */
const groupOfFeature = (row: number) => () => tables.system_open_limit.get(row)!.activityGroupId

/** What runs for a while. Rarely more than four at once; a newcomer has enough to look at without. */
export const events: Entry[] = [
  {
    name: 'freeRecruitBtn',
    icon: 'recruit_ticket_gold',
    title: 'Activity.可领取',
    feature: Feature.FREE_RECRUIT,
    badge: RedDotConfig.FreeRecruit(),
    // Without any info the comparison is with undefined and the entry stays hidden.
    isThere: () => activity().freeRecruitInfo?.stat === 0,
    note: stageOfFreeHero,
    open: inBox(UIID.FreeRecruit, true),
  },
  event(groupOf(SEVEN_DAYS), {
    name: 'sevenDayBtn',
    icon: 'medal',
    title: 'battleUI001.七日求生',
    feature: Feature.SEVEN_DAYS,
    badge: RedDotConfig.SevenDayMissionRoot(),
    open: inBox(UIID.SevenDayActivity, false),
  }),
  event(() => ActivityGroup.LOTTERY, {
    name: 'LotteryActivityPoint',
    icon: 'lottery_ticket',
    title: 'battleUI001.超级大奖',
    feature: Feature.ACTIVITIES,
    badge: RedDotConfig.LotteryActivityRoot(),
    note: untilDraw,
    open: inBox(UIID.LotteryActivity, true),
  }),
  event(() => ActivityGroup.WHEEL, {
    name: 'wheelActivityBtn',
    icon: 'feature_wheel',
    title: 'battleUI001.转轮活动',
    feature: Feature.ACTIVITIES,
    badge: RedDotConfig.LuckWheelRoot(),
    open: inBox(UIID.LuckWheel, false),
  }),
  event(groupOf(SHOW_OFFS), {
    name: 'rankBtn',
    icon: 'cup',
    title: 'battleUI001.活动排行榜',
    feature: Feature.ACTIVITIES,
    open: inBox(UIID.ActivityRankView, false),
  }),
  event(() => ActivityGroup.SKIN_SHOP, {
    name: 'skinShopActivityBtn',
    icon: 'feature_skins',
    title: 'Activity.皮肤商店',
    feature: Feature.ACTIVITIES,
    open: inBox(UIID.Activity, false, ActivityGroup.SKIN_SHOP),
  }),
  event(groupOfFeature(Feature.HALLOWEEN), {
    name: 'halloweenBtn',
    icon: 'pumpkin',
    title: 'Activity.万圣节标题',
    feature: Feature.HALLOWEEN,
    badge: RedDotConfig.HalloweenRoot(),
    open: inBox(UIID.HalloweenView, false),
  }),
  event(groupOfFeature(Feature.HERO_CHALLENGE), {
    name: 'bossActivityBtn',
    icon: 'feature_boss',
    title: 'Activity.ActChallenge',
    feature: Feature.HERO_CHALLENGE,
    badge: RedDotConfig.HeroChallengeRoot(),
    open: inBox(UIID.ActivityHeroChallengeView, false),
  }),
]
