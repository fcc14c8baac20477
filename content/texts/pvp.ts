import { energyFor } from '@/pvp/camp/energy'
import type { Texts } from '../rows'

/** The arenas and the camp. */
export const texts: Texts = {
  // Groups of the cross-server arena, from the first to the best
  'Arena.foolbrid': ['菜鸟组', 'Rookies'],
  'Arena.ultra': ['高手组', 'Toughies'],
  'Arena.elite': ['精英组', 'Elite'],
  'Arena.hero': ['英雄组', 'Heroes'],
  'Arena.legend': ['传奇组', 'Legends'],

  // Both arenas
  竞技场: ['竞技场', 'Arena'],
  'ArenaHallLocal.title': ['本服竞技场', 'Local Arena'],
  'Arena.ChallengeList': ['挑战列表', 'Who wants some?'],
  'Arena.challenge': ['挑战', 'Fight'],
  'Arena.freeChallenge': ['免费挑战', 'Free fight'],
  'Arena.RefreshTip': ['马上更换对手！', 'Fresh opponents, coming up!'],
  'Arena.Score': ['积分', 'Score'],
  'Arena.noRank': ['未上榜', 'Unranked'],
  'Arena.rankRange': ['{0}-{1}', '{0}-{1}'],
  'Arena.Ranking': ['排行榜', 'Ranking'],
  'Arena.RewardView': ['奖励', 'Prizes'],
  'Arena.Record': ['记录', 'Log'],
  'Welfare.BattlePass': ['竞技场战令', 'Arena Pass'],
  'ArenaLocal.更换对手': ['更换对手', 'New opponents'],
  'ArenaLocal.排行': ['排行', 'Rank'],
  'ArenaLocal.玩家信息': ['玩家信息', 'Player'],
  // Weaker and stronger than the player
  'Arena.FFGreen': ['战力 {0}', 'Power {0}'],
  'Arena.FFRed': ['战力 {0}', 'Power {0}'],

  // Seasons
  'Arena.CDTime': ['赛季剩余 {0}', 'Season ends in {0}'],
  'Arena.seaonCompleted': ['赛季已结束', 'The season is over'],
  'Arena.todayCompleted': ['当前不在比赛时间', 'The arena is being swept. Come back later!'],
  'Arena.noGroup': ['暂无分组', 'No group yet'],
  'Arena.noGroupTips': ['你还没有分组，请等待下个赛季', 'You have no group yet. Next season is yours!'],

  // Log and prizes
  'Arena.noLog': ['还没有战斗', 'Nobody has fought you yet.'],
  'Arena.LogTitle': ['战斗记录', 'Battle log'],
  'Arena.ScoreLabel': ['积分 {0}', 'Score {0}'],
  'Arena.Statistics': ['统计', 'Stats'],
  'Arena.DailyReward': ['每日奖励', 'Daily prizes'],
  'Arena.WeeklyReward': ['每周奖励', 'Weekly prizes'],
  'Arena.SeasonReward': ['赛季奖励', 'Season prizes'],
  'Arena.selfRewardDaily': ['我的每日奖励', 'Your prize today'],
  'Arena.selfRewardSeason': ['我的赛季奖励', 'Your season prize'],
  'Arena.noReward': ['该名次暂无奖励', 'No prize this far down'],
  'Arena.RewardCD': ['{0}后结算', 'Paid out in {0}'],
  'Help.Arena': [
    '与各服玩家争夺积分，胜利加分，失败扣分。\n每天前三场免费，之后消耗跨服竞技门票。\n每日和赛季结束时按排名发放奖励。',
    'Fight survivors from every server. Wins raise your score, losses eat it.\nThe first three fights of the day are free, after that each takes a C.Arena Ticket.\nYour rank pays a prize every day, and a bigger one when the season ends.',
  ],
  'Help.ArenaLocal': [
    '与本服玩家争夺积分，胜利加分，失败扣分。\n每天第一场免费，之后消耗本服竞技门票。\n每日和赛季结束时按排名发放奖励。',
    'Settle it with the neighbours. Wins raise your score, losses eat it.\nThe first fight of the day is free, after that each takes a Local Ticket.\nYour rank pays a prize every day, and a bigger one when the season ends.',
  ],

  // Camp
  'CampView.营地': ['营地', 'Camps'],
  'CampView.Find': ['侦察', 'Scout'],
  'CampView.提示': ['去侦察，占领一个保险箱吧', 'No safe yet. Go and scout for one!'],
  'CampView.NoBox.Tips': ['你还没有占领保险箱', 'You hold no safe yet. Scout the other camps!'],
  'CampView.friend': ['好友', 'Friends'],
  'CampView.ranking': ['排行', 'Ranking'],
  'CampView.Unoccupied': ['未占领', 'Unguarded'],
  'CampView.point.receive': ['领取', 'Claim'],
  'CampView.item.receive': ['可领取', 'Claim'],
  'CampView.item.occupied': ['已被占领', 'Too late'],
  'CampView.point.receiveOK': ['已领取', 'Emptied'],
  'ResourceGrab.MaxLoot': ['今日该类保险箱已达上限', 'Enough safes of this kind for today'],
  'CampView.MsgBox.确认放弃该奖励': ['确认放弃该奖励？', 'Walk away from this safe and everything in it?'],
  该宝箱已被占领: ['该宝箱已被占领', 'Somebody was faster. This safe is taken.'],
  当前已占领过同类型的箱子: ['当前已占领过同类型的箱子', 'One safe of each kind is plenty'],
  'Help.CampView': [
    `侦察其他营地，派出最多五名同伴占领保险箱。\n守到倒计时结束即可领取奖励，小心被别人抢走！\n每种保险箱同时只能占领一个，每天领取次数有限。\n占领消耗${energyFor.occupy}点营地体力，攻击邻居消耗${energyFor.attack}点。`,
    `Scout the other camps and send up to five partners to sit on a safe.\nHold it until the clock runs out, and all that is inside is yours. Others will want it too!\nYou can hold one safe of each kind, and empty only a few a day.\nTaking a safe costs ${energyFor.occupy} camp energy, attacking a neighbour ${energyFor.attack}.`,
  ],

  'CampView.relics': ['圣物', 'Relics'],
  'CampView.neighbour': ['邻居', 'A neighbour'],
  'CampView.noFriends': ['还没有好友，先去认识几个邻居吧', 'No friends yet. Say hello to somebody first!'],
  'CampView.giveUp': ['放弃', 'Leave it'],
  'CampView.early': ['立即开启', 'Open now'],

  // Guards of a safe
  'CampView.Arraying': ['占领', 'Take it'],
  'CampView.attack': ['进攻', 'Attack'],
  'CampView.ready': ['一键上阵', 'Auto'],
  'CampView.occupied.Tips': ['至少保留一名同伴', 'Somebody has to guard the safe'],
  'CampView.occupied.Tips2': ['请先选择同伴', "The safe won't guard itself. Pick a partner!"],
  'CampView.occupied.Tips3': ['占领成功，{0}后可领取', 'The safe is yours! It opens in {0}.'],

  // What happened at the camp
  'CampView.Log.Title': ['营地日志', 'Camp log'],
  'CampView.Log.Desc': ['{0}/{1} 条', '{0} of {1} entries'],
  'CampView.Log.look': ['查看', 'Look'],
  'CampView.Log.nothing': ['还没有人来过', 'All quiet. Suspiciously quiet.'],
  'CampView.Log.Desc.title': ['事件', 'What happened'],
  'CampView.Log.一键已读': ['一键已读', 'Mark all read'],
  'CampView.Log.WinDesc': ['{1}：你击败了{0}', '{1}: you sent {0} packing!'],
  'CampView.Log.FailDesc': ['{0}：你被{1}击败', '{0}: {1} sent you packing. Ouch.'],
  'CampView.Log.visit': ['营地', 'At the camp'],
  'CampView.LogInfo.title': ['日志详情', 'The whole story'],
  'CampView.LogInfo.delBtn.title': ['删除', 'Delete'],
  'CampView.LogInfo.recBtn.title': ['回放', 'Watch'],
  不存在已读日志: ['不存在已读日志', 'Nothing to throw away'],
  没有未读日志: ['没有未读日志', 'You read it all'],
}
