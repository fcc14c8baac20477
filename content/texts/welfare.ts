/*
 * Supplies the words for signing in, deals, passes, the fund, VIP and cards, as pairs of a Chinese
 * and an English text under one key. The rows of the table module go in first and the entries
 * below are laid over them, so the exported object holds both. Nothing is computed here: amounts,
 * levels and days are left as numbered placeholders for the code that shows a text. That code and
 * the pair form a contract, since changing the number in a placeholder changes which argument it
 * shows, in that language alone.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/welfare'

/**
 * An entry here replaces a row of the same key, because later properties of an object win over
 * spread ones. Two VIP texts carry a literal 0 behind a placeholder, which multiplies by ten on
 * the screen, and they take their arguments in opposite order: for 120 Gold up to VIP 3,
 * `Vip.NextLvRemain` needs 3 and 12, `Vip.NextLvRemain2` needs 12 and 3. Passing 120 would read as
 * 1200. Units differ too: `Vip.PrivilegeDesp2` brings its own percent sign, while
 * `Vip.Preivilege2` shows the argument as it comes, so a sign has to be part of it.
 */
export const texts: Texts = {
  ...rows,

  // Channels
  'Welfare.key.signIn': ['签到', 'Sign-in'],
  'Welfare.key.deals': ['特惠', 'Deals'],
  'Welfare.key.cards': ['特权卡', 'Cards'],
  'Welfare.key.vip': ['VIP', 'VIP'],
  'Welfare.key.friend': ['同伴', 'Friend'],
  'Welfare.key.fund': ['基金', 'Can Fund'],
  'Welfare.key.arena': ['竞技', 'Arena'],
  'Welfare.key.stages': ['关卡', 'Stages'],
  'Welfare.key.tower': ['摩天楼', 'Skyscraper'],
  'Welfare.key.boss': ['首领', 'Boss'],
  'Welfare.key.topUps': ['十四日', '14 Days'],
  'Welfare.show.signIn': ['今日掉落预报', 'Loot forecast'],
  'Welfare.show.cards': ['魔术时间', 'Pick a card!'],
  'Welfare.show.cardsLine': ['持有期间每日领取', 'Each one pays you every day'],
  'Welfare.show.friend': ['黄金之约', 'Hearts of gold'],
  'Welfare.show.friendLine': ['谁会从心里走出来？', 'Who steps out of the heart?'],
  'Welfare.show.fund': ['罐头基金', 'Can Fund'],
  'Welfare.show.topUps': ['十四日特训', 'Fit in fourteen'],
  'Welfare.show.topUpsLine': ['流汗的只有钱包', 'Only your wallet sweats'],

  // Buying and signing in
  'Welfare.free': ['免费', 'Free'],
  'Welfare.Purchased': ['已购买', 'Bought'],
  'Welfare.SignIn': ['签到', 'Sign in'],
  'Welfare.SignInAlready': ['已签到', 'Signed in'],
  'Welfare.SignedDays': ['已签到 {0}/{1} 天', 'Signed in: {0} of {1} days'],
  'Welfare.DayNumber': ['{0}', '{0}'],
  'Welfare.Day': ['第{0}天', 'Day {0}'],

  // Deals
  'Welfare.DailyDeal.title': ['特惠礼包', 'Deals'],
  'Welfare.DailyDeal.tips': ['礼包按日、周、月刷新', 'Fresh deals every day, week and month'],
  'WelfareView.Daygift': ['每日', 'Daily'],
  'WelfareView.Weekgift': ['每周', 'Weekly'],
  'WelfareView.Monthgift': ['每月', 'Monthly'],
  'welfareview.14日充值': [
    '每天充值任意金额，累计十四天领取全部奖励',
    'Top up any amount a day. Fourteen days, fourteen gifts!',
  ],

  // Passes
  'Welfare.FreeTrack': ['免费', 'Free'],
  'Welfare.PaidTrack': ['战令专属', 'With the pass'],
  'Welfare.StraightTo': ['至少升至{0}级', 'Jumps to at least level {0}'],
  // Passes that follow the stage or the floor.
  'Welfare.StraightToPlace': ['至少升至{0}', 'Jumps to at least {0}'],
  'Welfare.StageNow': ['当前关卡 {0}', 'Your squad is at {0}'],
  'Welfare.EveryFloor': ['每二十层领取一次', 'A prize on every twentieth floor'],
  'Welfare.BuyLevels': ['购买等级', 'Buy levels'],
  'Welfare.NewLevel': ['升至{0}级', 'Up to level {0}'],
  'Welfare.WarOrderNoReward': ['暂无可领取的奖励', 'Nothing to claim yet. Keep going!'],
  'Welfare.ArenaWarOrderCantReward': ['参与竞技场提升战令等级', 'Nothing to claim yet. Off to the arena!'],
  'Welfare.SevenWarOrderCantReward': [
    '完成七日任务提升战令等级',
    'Nothing to claim yet. Finish a seven-day task!',
  ],
  'Welfare.WarOrderLevelPurchasedOK': ['战令等级购买成功', "Level up! You didn't even sweat."],
  'Battlepush.title': ['战令', 'Psst, a pass!'],
  'Battlepush.tips1': ['等级奖励', 'Free for every level'],
  'Battlepush.tips2': ['购买后立即获得', 'Yours the moment you buy'],
  'Battlepush.tips3': ['升级战令可获得更多奖励', 'And more at every level'],
  'Sevendaypush.go': ['前 往', 'Show me'],

  // Fund
  'Welfare.PaysOut': ['基金总收益', 'Pays out'],
  'Welfare.canFundPurchaseTip': ['罐头基金购买成功', 'The Can Fund is open. Dig in!'],
  'Welfare.fundNotOwned': ['请先购买基金', 'Unlock the fund first!'],

  // VIP
  'Vip.VipLv': ['VIP {0}', 'VIP {0}'],
  'Vip.curVipLv': ['当前等级', 'Your level'],
  // These two come in tens of Gold.
  'Vip.NextLvRemain': ['再充值{1}0金条即可达到VIP {0}', 'Buy {1}0 more Gold for VIP {0}'],
  'Vip.NextLvRemain2': ['再充值{0}0金条即可达到VIP {1}', 'Buy {0}0 more Gold for VIP {1}'],
  'Vip.LvPrivilege': ['VIP {0} 特权', 'Perks of VIP {0}'],
  'Vip.Preivilege0': ['黑市特权 {0}级', 'Black Market rank {0}'],
  'Vip.Preivilege1': ['每日可兑换现金{0}次', 'Cash machine: {0} times a day'],
  'Vip.Preivilege2': ['挂机收益 +{0}', 'Idle loot +{0}'],
  'Vip.Preivilege3': ['攻击 +{0}，伤害 +{1}', 'Attack +{0}, damage +{1}'],
  'Vip.Preivilege4': ['生命 +{0}，减伤 +{1}', 'Health +{0}, toughness +{1}'],
  'Vip.Preivilege5': ['好友上限 {0}', 'Room for {0} friends'],
  'Vip.DiscoutTitle': ['VIP特惠礼包', 'VIP gift'],
  'Vip.OriginPrice': ['原价', 'Was'],
  'Vip.ExchangeGift': ['购买', 'Buy'],
  'Vip.AlreadyExchanged': ['已购买', 'Bought'],
  'Vip.VipLvNeedUp': ['VIP等级不足', 'Your VIP level is too low'],

  // Cards
  'Welfare.AtOnce': ['立即', 'At once'],
  'Welfare.EachDay': ['每日', 'Each day'],
  'Vip.PrivilegeDesp1': ['挂机时长 +{0}小时', 'Idle time +{0} h'],
  'Vip.PrivilegeDesp2': ['挂机收益 +{0}%', 'Idle loot +{0}%'],
  'Vip.PrivilegeDesp3': ['每日免费招募一次', 'Free recruit daily'],
  'Vip.PrivilegeDesp4': ['免看广告领取奖励', 'Rewards without clips'],
  'Vip.AlreadyGet': ['已领取', 'Claimed'],
  'Vip.AlreadyRewardedInfo': ['{0}今日奖励已领取', '{0}: all claimed for today'],
}
