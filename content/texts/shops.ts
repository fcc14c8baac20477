// biome-ignore-all lint/suspicious/noTemplateCurlyInString: prices start with a dollar
import type { Texts } from '../rows'
import { texts as rows } from '../tables/shops'

/**
 * Prices must stay in plain quotes. There '${0}' is a dollar sign followed by the marker {0}, so
 * 4.99 gives "$4.99"; between backticks JavaScript would work out ${0} at once and leave just "0",
 * with no marker to fill. In 'MakeHoly.sure' and 'Activity.万圣节招募提示1' the number leaves out the
 * guaranteed try: 9 means nine more and then the sure one, and 0 means the very next is sure.
 * 'Help.MakeHoly' types its 20 points by hand in both languages. The spread comes first so that
 * entries below replace table rows with the same key.
 */
export const texts: Texts = {
  ...rows,

  // Shops
  'Shop.BlackMarket': ['黑市', 'Black Market'],
  'Shop.MysteryShop': ['神秘商店', 'Mystery Trader'],
  'Shop.SkinShop': ['皮肤商店', 'Wardrobe'],
  'shop.刷新': ['刷新', 'Restock'],
  'Shop.FreeRefresh': ['免费刷新', 'Free refresh'],
  'Shop.autoRefresh': ['{0}后自动刷新', 'New goods in {0}'],
  'Shop.Refreshed': ['新货到啦！', 'Fell off a truck this morning!'],
  'Shop.noRefreshTime': ['{0}今日刷新次数已用完', '{0}: no more restocking today'],
  'Shop.gained': ['获得{0} ×{1}', 'You got {0} x{1}'],
  'Shop.SoldOut': ['{0}已售罄', '{0}: sold out!'],
  'Shop.Owned': ['{0}已拥有', '{0}: already yours!'],
  'Shop.LockSkinTip': ['皮肤商店暂未开启', 'The wardrobe is still locked. Keep fighting!'],

  // Recruiting
  'Recruit.adlimit': ['免费招募\n已观看 {0}/{1}', 'Free recruit\n{0} of {1} watched'],
  'Help.Recruit': [
    '每次招募消耗一张X卡，每隔一段时间可免费招募一次。\n每十次招募必得至少一名传说同伴。',
    'One X-Card calls one new friend. Every so often the call is free.\nEvery ten calls bring at least one Legendary partner.',
  ],
  'Activity.???': ['???', '???'],
  'Activity.freePick': ['免费选同伴', 'One of three'],
  'Activity.freePickGoal': ['到达{0}后选择一位', 'Reach {0}, then take one of them home'],
  'Activity.freePickNow': ['已到达{0}，选择一位吧！', 'You made it to {0}. Take one of them home!'],
  'Activity.freePickOffer': ['盒中之物', 'In this box'],
  'Activity.freePickCard': ['月卡：双倍', 'Monthly card: all of it twice'],
  'Activity.newFriend': ['新', 'New!'],
  'Activity.openBox': ['打开', 'Open'],
  'Activity.千抽不满足条件提示': ['到达{0}后可领取', 'Reach {0} to take this hero home'],
  'Activity.OKFreeRecruit': [
    '确定选择该同伴吗？其他盲盒将会消失。',
    'Take this one? The other boxes go back on the truck.',
  ],
  'Activity.SetWishPartner': ['请先选择心愿同伴', 'Who do you wish for? Pick somebody first.'],
  'Activity.WishPartnerWarning': ['请选择一名同伴', 'Nobody picked yet'],
  'Activity.InsufficientRecruitTims': ['今日金条招募次数不足', 'Not enough gold recruits left today'],
  'Activity.goldRecruits': ['今日金条招募剩余{0}次', 'Gold recruits left: {0}'],
  'Activity.makeWish': ['许下心愿', 'Make my wish'],
  'Activity.chooseWish': ['选择心愿同伴', 'Who do you wish for?'],
  'Activity.万圣节招募提示1': ['再招募{0}次，下一次必得心愿同伴', '{0} more, then your wish for sure'],

  // Relic forge
  'MakeHoly.adlimit': ['免费炼制\n已观看 {0}/{1}', 'Free dip\n{0} of {1} watched'],
  'MakeHoly.common': ['普通炼制', 'Lucky dip'],
  'MakeHoly.luxury': ['稀有圣物', 'Fine relic'],
  'MakeHoly.sure': ['再炼{0}次，下一次必得传说', '{0} more, then a sure Legendary'],
  'Help.MakeHoly': [
    '旧门票碰运气：炼出普通圣物，或者一些材料。金色门票必得稀有圣物。\n旧门票每隔一段时间可免费炼制一次。\n每次炼制获得1积分，满20分可领取一张金色门票。',
    'A Museum Ticket is a lucky dip: a simple relic, or else some supplies. A golden one always makes a fine relic.\nEvery so often a lucky dip is free.\nEach ticket earns a point, and 20 points are worth a Golden Ticket.',
  ],

  // Cash machine
  'CashExchange.gold.title': ['提款机', 'Cash machine'],
  'Cash.Free': ['免费', 'Free'],
  'Cash.Exchange': ['兑换', 'Exchange'],
  'Cash.ExchangeTen': ['兑换{0}次', 'Exchange {0}'],
  'Cash.LeastGet': ['至少获得 {0}', 'At least {0}'],
  'Cash.FreeRemainTime': ['今日免费 {0}/{1}', 'Free today {0}/{1}'],
  'Cash.RemainTime': ['今日次数 {0}/{1}', 'Today {0}/{1}'],
  'Cash.TimesOut': ['今日兑换次数已用完', 'The machine is empty. Try again tomorrow!'],
  'CashExchange.adlimit': ['免费兑换：已观看 {0}/{1}', 'Free cash: {0} of {1} watched'],

  // Top-ups
  'Vip.ChargePrice': ['${0}', '${0}'],
  'Welfare.UnlockPrice': ['${0} 解锁', 'Unlock for ${0}'],
  'Vip.ChargeDesp': ['{0}金条', '{0} Gold'],
  'Vip.ChargeGive': ['赠送 +{0}', 'Bonus +{0}'],
  'Chargemoney.前往vip': ['VIP特权', 'VIP perks'],
  'ChargeMoney.title': ['充值', 'Gold'],
  'Pay.title': ['支付', 'Payment'],
  'Pay.card': ['银行卡', 'Credit card'],
  'FirstCharge.day1': ['第1天', 'Day 1'],
  'FirstCharge.day2': ['第2天', 'Day 2'],
  'FirstCharge.day3': ['第3天', 'Day 3'],
  'FirstCharge.Frist.try': ['试用英雄', 'Try the hero'],
  'FirstCharge.Frist.charge': ['首次充值', 'First top-up'],
  'FirstCharge.Frist.sell': ['超值特惠', 'Starter packs'],
  'FirstCharge.Frist.tips': ['每个礼包限购一次', 'Each pack comes only once'],
  'FirstCharge.parcel': ['三日包裹', '3-day parcel'],
  'FirstCharge.later': ['还在路上，到时候再来看看吧！', 'Still in the mail. Come back on that day!'],
  不能领取: ['不能领取', 'Nothing to unwrap here right now'],
  'GiftCharge.dup': ['恭喜通关{0}', 'You cleared {0}!'],
  'GiftCharge.tips': ['限时礼包，错过不再有', 'A little something for the road. Not for long!'],

  // Lucky wheel
  'Wheel.TogTxt1': ['转轮', 'Wheel'],
  'Wheel.packs': ['飞镖多多，惊喜多多！', 'More darts, more drama!'],
  'Wheel.signIn': ['每天一支镖，一位绅士说的。', 'A dart a day. Word of a gentleman.'],
  'Wheel.TogTxt2': ['礼包', 'Packs'],
  'Wheel.TogTxt3': ['战令', 'Pass'],
  'Wheel.TogTxt4': ['签到', 'Sign-in'],
  'Wheel.TogTxt5': ['任务', 'Tasks'],
  'Wheel.spin': ['转一次', 'Spin'],
  'Wheel.spinTen': ['转十次', 'Spin ×10'],
  'Wheel.cdTime': ['剩余 {0}', 'Ends in {0}'],
  'Wheel.drawTime': ['次数 {0}/{1}', 'Spins {0}/{1}'],
  'Wheel.remainTime': ['剩余{0}', '{0} left'],
}
