import type { Texts } from '../rows'

/** Words and forms that every screen shares. */
export const texts: Texts = {
  'public.Confirm': ['确定', 'OK'],
  'public.Cancel': ['取消', 'Cancel'],
  'Public.Next': ['下一个', 'Next'],
  'Public.Reset': ['重置', 'Reset'],
  'Public.Help': ['功能说明', 'How it works'],
  'Public.MsgTitle': ['提示', 'Heads up'],
  'Public.EmptyClickClose': ['点击空白关闭', 'Tap an empty spot to close'],
  'Public.Lv': ['Lv.{0}', 'Lv.{0}'],
  'Public.GoEquipment': ['前往装备', 'To the gear'],
  'Public.ZeroReset': ['每日0点重置', 'Resets at midnight'],

  // Numbers
  'public.kNum': ['{0}K', '{0}K'],
  'public.mNum': ['{0}M', '{0}M'],
  'public.bNum': ['{0}B', '{0}B'],
  'public.wNum': ['{0}万', '{0} x 10K'],
  'public.yNum': ['{0}亿', '{0} x 100M'],
  'public.zNum': ['{0}兆', '{0}T'],
  'Public.FF': ['战力 {0}', 'Power {0}'],
  'Public.attVal': ['{0}', '{0}'],
  'Public.attVal1': ['+{0}', '+{0}'],
  'Public.attGain': ['{1} +{0}', '{1} +{0}'],
  'Public.AddPercent': ['{0}%', '{0}%'],
  'Cash.txtTime': ['x{0}', 'x{0}'],
  'Public.itemNum': ['x{0}', 'x{0}'],
  'Pubiic.Prog': ['{0}/{1}', '{0}/{1}'],

  // Times. Days, hours, minutes and seconds each stand in a group that vanishes when it is not shown.
  'Public.DayHour': ['({d}天)({h}小时)({m}分)({s}秒)', '({d}d| )({h}h| )({m}m| )({s}s)'],
  'Public.CrossDayCD': ['{d}天 {hh}:{mm}:{ss}', '{d}d {hh}:{mm}:{ss}'],
  'Public.hhmmssCD': ['{hh}:{mm}:{ss}', '{hh}:{mm}:{ss}'],
  'Public.ChatDate': ['MM-dd hh:mm', 'MM/dd hh:mm'],
  'public.minute': ['{0}分钟前', '{0} min ago'],
  'public.hour': ['{0}小时前', '{0} h ago'],
  'public.day': ['{0}天前', '{0} d ago'],
  'public.moon': ['{0}个月前', '{0} mo ago'],
  'public.year': ['{0}年前', '{0} y ago'],

  // What is missing
  'Public.NotEnoughItem': ['{0}不足', '{0}: not enough'],
  'Public.limitLv': ['无人机达到{0}级开启', 'Opens at drone level {0}'],
  'Public.limitDup': ['通关{0}后开启', 'Clear {0} to open this'],
  'Public.limitDupAndDay': ['通关{0}且开服第{1}天开启', 'Clear {0} and hang on until day {1}'],
  'public.功能暂未开启': ['{0}：通关{1}后开启', '{0}: clear {1} to open this'],
  'Public.SensitiveWord': ['内容包含敏感词', 'Those words are not for polite survivors'],

  // Rewards and what the player owns
  'Battle.DupReward.Title': ['{0}奖励', 'Rewards of {0}'],
  'Public.RewardTitle': ['恭喜获得', 'Loot!'],
  'Public.Owned': ['已拥有', 'Owned'],
  'Public.Equiped': ['已装备', 'Equipped'],
  'public.Awarded': ['已领取', 'Claimed'],
  'public.NotRewarded': ['未领取', 'Not yet'],
  'Public.canClaimed': ['领取', 'Claim'],
  'public.CanSynthesis': ['可合成', 'Complete!'],
  'public.ADCount': ['今日已观看 {0}/{1}', '{0} of {1} watched'],
  'public.ADMaxTips': ['今日观看次数已用完', 'No more clips today. The projector needs a rest.'],
  'public.ADAllSeen': ['已全部观看', "That's the end of the film. You've seen every clip!"],

  // Prices
  'Public.Purchase': ['购买', 'Buy'],
  'Public.PurchaseTitle': ['购买道具', 'Stock up'],
  'Shop.Discount': ['{0}折', '-{0}%'],
  'Shop.NotEnough': ['{0}不足', '{0}: not enough'],

  // Recruiting
  'Public.RecruitOnce': ['招募1次', 'Recruit 1'],
  'Public.RecruitTen': ['招募10次', 'Recruit 10'],
  'Public.RecruitOnceAgain': ['再来{0}次', '{0} more!'],
  'Public.MustHave': ['必得', 'Guaranteed'],
  'public.recruitMustWin': ['本次必得', 'Guaranteed this time!'],
  'Public.FreeCD': ['{0}后免费', 'Free in {0}'],
  'Public.CanFreeRecruit': ['免费', 'Free'],

  // Ranks
  'public.RankNum': ['第{0}名', 'No. {0}'],
  'public.NotInRank': ['未上榜', 'Unranked'],
  'Public.NoRankData': ['暂无排名数据', 'Nobody here yet. Be the first!'],
  'Public.AllServer': ['全服', 'Everyone'],
  'Public.Skyscraper': ['摩天楼', 'Skyscraper'],
  'Public.Legion': ['公会', 'Guilds'],
  'Public.LegionRankLock': ['加入公会后可查看', 'Join a guild to see this board'],
  'public.TowerStep': ['第{0}层', 'Floor {0}'],
  'public.SuppliesStep': ['云里藏着什么？', 'What hides in the clouds?'],
  'public.TowerStepEx': ['当前挑战：第{0}层', 'Next up: floor {0}'],
  'public.WorldBossStep': ['伤害 {0}', 'Damage {0}'],
  'public.WorldBossStepEx': ['最高伤害：{0}', 'Best damage: {0}'],
  'public.ChallageNumber': ['剩余次数 {0}/{1}', 'Tries left {0}/{1}'],

  // Head pictures
  'Public.ChangeHead': ['更换头像', 'Pick a face'],
  'Public.ChangeHeadDone': ['头像更换成功', 'Looking good!'],
  'Public.DefaultHead': ['默认头像', 'Mystery guest'],
  'Public.UnLockHead': ['获得{0}后解锁', 'Recruit {0} to use this face'],

  // Grades of things, grey to gold
  'Public.Quality1': ['普通', 'Common'],
  'Public.Quality2': ['优秀', 'Good'],
  'Public.Quality3': ['精良', 'Rare'],
  'Public.Quality4': ['史诗', 'Epic'],
  'Public.Quality5': ['传说', 'Legendary'],
  'Public.Quality6': ['神话', 'Mythic'],
  'Public.Quality7': ['至尊', 'Ultimate'],

  // Attributes
  'pView.Attack': ['攻击', 'Attack'],
  'pView.Hp': ['生命', 'Health'],
  'pView.Defence': ['防御', 'Armour'],
  'pView.Speed': ['速度', 'Speed'],
  'pView.Hit': ['命中', 'Aim'],
  'pView.Dodge': ['闪避', 'Dodge'],
  'pView.Crit': ['暴击', 'Critical chance'],
  'pView.CritFactor': ['暴击伤害', 'Critical damage'],
  'pView.BreakArmor': ['破甲', 'Armour piercing'],
  'pView.AvoidControl': ['控制抵抗', 'Stun resistance'],
  'pView.InjuryReduction': ['减伤', 'Toughness'],
  'pView.HolyDamage': ['神圣伤害', 'Bonus damage'],
  'pView.Anger': ['怒气', 'Anger'],
  'pView.ShieldResist': ['防御抗性', 'Guard resistance'],
  'pView.MeleeResist': ['格斗抗性', 'Brawler resistance'],
  'pView.RangeResist': ['射击抗性', 'Shooter resistance'],
  'pView.AssistResist': ['生存抗性', 'Survivor resistance'],

  // Jobs
  'pView.All': ['全部', 'All'],
  'pView.Defend': ['防御', 'Guard'],
  'pView.Fight': ['格斗', 'Brawler'],
  'pView.Shoot': ['射击', 'Shooter'],
  'PView.Survive': ['生存', 'Survivor'],

  // Growth
  'PView.LvUp': ['升级 +{0}', 'Level +{0}'],
  'pView.LvUpLater': ['升级', 'Level up'],
  'pView.Tupo': ['突破', 'Break through'],
  'pView.NameSection': ['{0} +{1}', '{0} +{1}'],
  'pView.MaxLv': ['已满级', 'Max level'],
  'pView.MaxStar': ['已满星', 'Max stars'],
}
