/*
 * Gathers the wording of the events in one flat map, where a key leads to a pair: Chinese first,
 * English second. The rows that come with the event tables are spread in first and the entries
 * written here follow, so both kinds reach the importer as one object. Numbered marks such as {0}
 * stay in the strings as they are; nothing is filled in here. The groups below are only for the
 * reader, since the map itself knows no sections and a key has to be unique across all of them.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/activities'

/**
 * The spread has to stay on top: where a key occurs in both places, the later entry wins, so the
 * wording here replaces the one from the tables. Marks go by number, not by place:
 * 'Activity.Expired' has {0} at the start in Chinese and at the end in English, and both must keep
 * it. Some numbers are part of the wording, such as ten wishes, day 7 or the range 0 to 999, and
 * have to be edited by hand in both languages when the rules change. The four skin tips share one
 * Chinese line but differ in English, so they need separate keys.
 */
export const texts: Texts = {
  ...rows,

  // Every event
  'Activity.领取': ['领取', 'Claim'],
  'Activity.已领取': ['已领取', 'Claimed'],
  'Activity.未完成': ['未完成', 'Not yet'],
  'Activity.Goto': ['前往', 'Go'],
  'Activity.逐格选取': ['每格选一样', 'One thing for each slot'],
  'Activity.前往选取': ['前往选取', 'Pick yours'],
  'Activity.限购': ['限购 {0}/{1}', 'Bought {0}/{1}'],
  'Activity.剩余次数': ['剩余{0}次', '{0} left'],
  'Unlimited.tips': ['不限购', 'No limit'],
  'Activity.轮次': ['轮次 {0}/{1}', 'Round {0}/{1}'],
  'Activity.刷新剩余': ['剩余时间：', 'Ends in'],
  'Activity.未开放': ['未开放', 'Closed'],
  未开放: ['未开放', 'Closed'],
  'Activity.Expired': ['{0}已过期', 'Time is up! {0}'],
  'Activity.跳过': ['跳过动画', 'Skip the show'],
  'Activity.allDone': ['全部完成！', 'All done!'],
  'Activity.tomorrow': ['明天再来吧', 'Come back tomorrow'],
  'Activity.nextTime': ['下次游行见！', 'See you next parade!'],
  'Activity.allTaken': ['都被你拿光了！', 'You took it all! Respect.'],
  'Activity.comeBack': ['全部完成！明天再来吧', 'All done! Come back tomorrow.'],

  // Tabs of the event centre
  'HeroChallenge.Boss': ['首领', 'Boss'],
  'Activity.招募': ['招募', 'Recruiting'],
  'Activity.招募商店': ['招募商店', 'Megaphone Market'],
  'Activity.开箱活动': ['开箱活动', 'Lid Off!'],
  'Activity.开箱商店': ['开箱商店', 'Crate Corner'],
  'Activity.黑市活动': ['黑市活动', 'Back Alley Deals'],
  'Activity.许愿活动': ['许愿活动', 'Wishful Thinking'],
  'Activity.许愿火柴': ['许愿火柴', 'Strike a Match'],
  'Activity.火柴商店': ['火柴商店', 'The Match Shop'],
  'Activity.月度活动': ['月度活动', 'This month'],
  'Activity.单周活动': ['单周活动', 'This week'],
  'Activity.超级大奖': ['超级大奖', 'The Big One'],
  'Activity.皮肤.tips1': ['限时上架', 'Turns heads. Some fall off.'],
  'Activity.皮肤.tips2': ['限时上架', 'Only slightly haunted'],
  'Activity.皮肤.tips3': ['限时上架', 'One careful owner'],
  'Activity.皮肤.tips4': ['限时上架', 'Machine washable'],

  'Activity.许愿1': ['许愿1次', 'Make a wish'],
  'Activity.许愿10': ['许愿10次', 'Ten wishes'],

  // Halloween
  'Activity.万圣节礼包': ['万圣节礼包', 'Treats'],
  'Activity.万圣节皮肤': ['万圣节皮肤', 'Costumes'],
  'Activity.万圣节商店': ['兑换商店', 'Exchange'],
  'Halloween.gifts': ['不给糖？那就给我吃！', 'Trick or treat? I ate both.'],
  'Halloween.costumes': ['我穿不下，你试试？', "Doesn't fit me. You try it."],
  'Halloween.exchange': ['硬币硌牙，换了吧！', 'Coins hurt my teeth. Swap them!'],

  // Hero challenge
  'HeroChallenge.gifts': ['披风可不便宜！', "Capes don't pay for themselves!"],
  'HeroChallenge.logins': ['英雄每天都上班。', 'A hero shows up. Every day.'],
  'HeroChallenge.tasks': ['做好事，拿冠军币！', 'Good deeds pay. In Champion Coins!'],
  'HeroChallenge.exchange': ['硬币换好东西。', 'Coins for useful things.'],

  // Lottery
  'LotteryActivity.超级大奖': ['超级大奖', 'The Big One'],
  'LotteryActivity.任务达标': ['任务达标', 'Ticket Hunt'],
  'LotteryActivity.签到奖励': ['签到奖励', 'A Ticket a Day'],
  'LotteryActivity.大奖商店': ['大奖商店', 'Ticket Booth'],
  'Activity.使用奖券': ['使用奖券', 'Use tickets'],
  'Activity.抽中号码': ['抽中的号码', 'Your new numbers'],
  'Activity.第X期': ['第{0}期', 'Draw no. {0}'],
  'Activity.开奖剩余': ['开奖倒计时：', 'Next draw in'],
  'Activity.中奖概率': ['中奖概率', 'Your chances'],
  'Activity.激活数量': ['已激活号码：{0}', 'Your numbers: {0}'],
  'Activity.未激活数量': ['未激活号码：{0}', 'Numbers you lack: {0}'],
  'Activity.noNumbers': ['还没有号码，用张奖券吧！', 'No numbers yet. Use a ticket!'],
  lottery_ticket_no_tips: ['抽奖券不足', 'No lottery tickets left'],
  'Help.Lotteryticket': [
    '使用抽奖券随机激活0到999中的号码，同一号码可重复激活。\n倒计时结束时开奖，激活的号码越多，中奖概率越高。',
    'Every Lottery Ticket draws you a number from 0 to 999. You may hold the same one twice.\nThe more numbers you hold when the clock runs out, the better your chances.',
  ],

  // Rankings
  'Activity.排行礼包': ['冲榜礼包', 'Helpful packs'],
  'Activity.nobodyRanked': ['榜上还没有人，第一名归你了！', 'Nobody yet. First place is all yours!'],
  'Activity.NoRank': ['未上榜', 'Unranked'],
  'Activity.Recruit': ['招募 {0}', 'Recruited {0}'],
  'Activity.OpenBox': ['开箱 {0}', 'Chests {0}'],
  'Activity.RecuitAct': ['招募', 'Recruiting'],
  'Activity.OpenBoxAct': ['开箱', 'Chests'],

  // First week
  'SevenDay.title': ['新手七日', 'First Week'],
  'SevenDay.登录': ['登录有礼', 'Fresh Pants'],
  'SevenDay.特卖': ['超值特卖', 'Deals'],
  'SevenDay.充值': ['累计充值', 'Piggy Bank'],
  'SevenDay.关卡': ['关卡任务', 'Road Trip'],
  'SevenDay.自选': ['自选礼包', 'Pick & Pack'],

  // Seven days
  'Activity.七日任务': ['每日任务', 'Tasks'],
  'Activity.七日战令': ['七日战令', '7-Day Pass'],
  'Activity.整周': ['整周', 'Week'],
  'Activity.ActDay': ['第{0}天', 'Day {0}'],
  'Activity.LockTip': ['{0}暂未解锁', "{0} hasn't come yet. Sleep on it!"],
  'Activity.SevenDayBuyWarOrder': ['第7天开放购买等级', 'Levels are for sale from day 7 on'],
  'Activity.PurchaseWarOrderTip': ['请先购买七日战令', 'Get the 7-Day Pass to climb higher'],
}
