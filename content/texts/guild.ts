/*
 * Puts the wording of guild life, from joining to boss fights, into one flat map of Chinese and
 * English pairs. Rows from the guild tables go in first, then the entries written here, and the
 * importer gets both as a single object. The strings are templates: names, levels, counts and
 * waiting times are left as numbered marks for whoever shows them. A line's meaning can depend on
 * the order of its values, so a mark's number is a promise to the caller and can't be changed here
 * alone.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/guild'

/**
 * Entries written here win over table rows with the same key, because they follow the spread. In
 * the log lines the marks keep their roles in both languages: in 'Guild.TransferLog' {1} is the
 * one who hands over and {2} the new leader, so swapping them would turn the story round.
 * 'Guild.LogDate' is a date pattern rather than a sentence, with its own separators for each
 * language. Keys are case-sensitive and not uniform, as 'Guild.DisbandInfo' and 'Guild.DisBandTip'
 * show, so copy them exactly. The limit of 16 characters is spelled out in the Chinese
 * 'Guild.NameLimit' only.
 */
export const texts: Texts = {
  ...rows,

  // Joining and founding
  'Guild.Join': ['加入公会', 'Join a guild'],
  'Guild.Recommand': ['推荐公会', 'Join'],
  'Guild.Create': ['创建公会', 'Create'],
  'Guild.CreateTitle': ['创建公会', 'Create a guild'],
  'Guild.Find': ['查找', 'Search'],
  'Guild.nothingFound': ['没有找到公会', 'No guild found'],
  'Guild.search': ['公会名', 'Name of a guild'],
  'Guild.Refresh': ['刷新', 'Refresh'],
  'Guild.RecommandRefresh': ['推荐公会已刷新', 'Fresh guilds, coming up!'],
  'Guild.Apply': ['申请', 'Ask to join'],
  'Guild.Applied': ['已申请', 'Asked'],
  'Guild.JoinCD': ['{0}后才能加入公会', 'You just left a guild. You can join one in {0}.'],
  'Guild.CreateCD': ['{0}后才能创建公会', 'You just left a guild. You can create one in {0}.'],
  'Guild.NameEdit': ['请输入公会名', 'Name your guild'],
  'Guild.NameInvalid': [
    '请填写公会名，不能包含空格、表情或特殊字符',
    'Name your guild, without blanks, smileys or odd signs',
  ],
  'Guild.NameLimit': ['公会名不能超过16个字符', "That name won't fit on the flag"],
  'Guild.SummaryEdit': ['请输入公会公告', 'What should everybody know?'],
  'Guild.SummaryInvalid': ['内容不能为空', 'Write something first'],

  // The hall
  'Guild.Information': ['公会信息', 'Guild info'],
  'Guild.Shop': ['商店', 'Shop'],
  'Guild.Donate': ['捐献', 'Donate'],
  'Guild.technology': ['公会科技', 'Technology'],
  'Guild.Log': ['公会日志', 'Guild log'],
  'GuildView.signin': ['签到', 'Sign in'],
  'Guild.AlreadySigned': ['今日已签到', 'You already signed in today'],
  'Guild.EnterTip': ['成功加入公会', 'Welcome to the guild! Mind the dog.'],
  'Guild.ExitTip': ['你已离开公会', "You're no longer in a guild"],
  'Help.GuildView': [
    '签到、捐献，和大家一起挑战公会首领。\n捐献会提升公会等级，让更多成员加入。\n公会币可在公会商店购物，勋章可研究公会科技。',
    'Sign in, donate and gang up on the guild boss.\nDonations raise the guild level, so that more friends fit in.\nSpend Guild Coins in the guild shop and Medals on technology.',
  ],

  // Members
  'Guild.President': ['会长', 'Leader'],
  'Guild.VicePresident': ['副会长', 'Officer'],
  'Guild.成员': ['成员', 'Member'],
  'Guild.Online': ['在线', 'Online'],
  'Guild.OffLine': ['离线', 'Away'],
  'Guild.MemberManage': ['成员管理', 'Members'],
  'Guild.ApplyList': ['申请列表', 'Requests'],
  'Guild.Agree': ['同意', 'Accept'],
  'Guild.Ignore': ['忽略', 'Ignore'],
  'Guild.MaxMemberLimit': ['公会成员已满', 'The guild is full'],
  'Guild.Transfer': ['确定将会长转让给{0}吗？', 'Make {0} the new leader?'],
  'Guild.SetVice': ['确定任命{0}为副会长吗？', 'Make {0} an officer?'],
  'Guild.SetMember': ['确定将{0}降为成员吗？', 'Make {0} an ordinary member?'],
  'Guild.KickMember': ['确定将{0}移出公会吗？', 'Send {0} away?'],
  'Guild.kick': ['移出', 'Send away'],
  'Guild.ViceMaxTip': ['副会长人数已满', 'No more officers, somebody has to do the work'],
  'Guild.AppointedToLeader': ['你已成为会长', 'You lead the guild now. Nice hat!'],
  'Guild.PromotedToViceLeader': ['你已成为副会长', "You're an officer now. Congratulations!"],
  'Guild.DemotedToMember': ['你已成为普通成员', "You're an ordinary member again. Less paperwork!"],
  'Guild.Save': ['保存', 'Save'],
  'Guild.SaveTip': ['保存成功', 'Saved!'],

  // Leaving
  'Guild.Quit': ['退出公会', 'Leave'],
  'Guild.QuitInfo': ['确定退出公会吗？', 'Leave the guild? You have to wait before you can join another.'],
  'Guild.Disband': ['解散公会', 'Disband'],
  'Guild.DisbandInfo': ['确定解散公会吗？', 'Pack up the guild for good?'],
  'Guild.DisbandLimit': ['公会还有其他成员，无法解散', 'Not while others still live here'],
  'Guild.DisBandTip': ['公会已解散', 'The guild is no more'],

  // Log
  'Guild.LogDate': ['yyyy-MM-dd', 'yyyy/MM/dd'],
  'Guild.JoinLog': ['{0} {1}加入了公会', '{0} {1} joined the guild'],
  'Guild.QuitLog': ['{0} {1}离开了公会', '{0} {1} left the guild'],
  'Guild.TransferLog': ['{0} {1}将会长转让给了{2}', '{0} {1} made {2} the new leader'],
  'Guild.DemoteLog': ['{0} {1}被降为成员', '{0} {1} is an ordinary member again'],
  'Guild.PromoteLog': ['{0} {1}成为副会长', '{0} {1} is now an officer'],

  // Donations
  'Guild.LuxuryDonate': ['金条捐献', 'Donate gold'],
  'Guild.clip': ['观看广告捐献', 'Watch a clip'],
  'Guild.LuxuryTime': ['今日次数 {0}/{1}', 'Today {0}/{1}'],
  'Guild.LuxuryNoTime': ['今日捐献次数已用完', "Thank you, that's enough gold for today"],
  'Guild.AddExp': ['公会经验 +{0}', 'Guild EXP +{0}'],
  'Guild.Contribute': ['公会币', 'Guild Coins'],
  'Guild.Medal': ['勋章', 'Medals'],
  'GuildDonate.adlimit': ['今日已观看 {0}/{1}', '{0} of {1} watched'],

  // Shop
  'GuildView.商店': ['公会商店', 'Guild shop'],
  'Guild.ShopRefreshCD': ['{0}后刷新', 'Restock in {0}'],
  'Guild.ShopLimitNum': ['剩余 {0}/{1}', 'Left {0}/{1}'],

  // Technology
  'Guild.CommonTech': ['普通科技', 'Basics'],
  'Guild.AdvanceTech': ['高级科技', 'Advanced'],
  'Guild.SkillTitleLv': ['{0} Lv.{1}', '{0} Lv.{1}'],
  'Guild.SkillAtt': ['{0} {1}', '{0} {1}'],
  'Guild.SkillUp': ['升级', 'Learn'],
  'Guild.SkillMaxLv': ['已满级', 'Max level'],
  'Guild.PreSkillLvLimit': ['需要{0}达到{1}级', 'Bring {0} to level {1} first'],
  'Guild.CommonTechLimit': ['需要{0}的普通科技全部满级', '{0}: master all the basics first'],
  'GuildSkill.reset': ['重置', 'Reset'],
  'Guild.ResetText': ['重置后将返还以下资源', 'Forget it all and get this back?'],
  'Guild.SkillResetLvLimit': ['没有可重置的科技', 'Nothing to unlearn'],
  'Guild.SkillResetDone': ['{0}科技已重置', '{0}: back to school!'],

  // Boss
  'Guild.Boss': ['公会首领', 'Guild boss'],
  'GuildBoss.Free': ['免费', 'Free'],
  'GuildBoss.reward': ['奖励', 'Prizes'],
  'GuildBoss.Level': ['首领图鉴', 'All bosses'],
  'Guild.BossNoDmg': ['还没有人挑战', 'Not a scratch yet. Go first!'],
  'Guild.BossNoTime': ['今日挑战次数已用完', 'Leave some of the boss for the others'],
  'Guild.MyRankNum': ['第{0}名', 'No. {0}'],
  'Guild.KilledReward': ['首领奖励', 'Boss prizes'],
  'Guild.OnceReward': ['挑战奖励', 'For every fight'],
  'Guild.RankReward': ['排名奖励', 'For your rank'],
  'Guild.CurRank': ['当前排名', 'Your rank'],
  'Guild.HandBookTitle': ['首领图鉴', 'Who beat whom'],
}
