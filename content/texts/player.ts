import type { Texts } from '../rows'

/** Idle loot, tasks and the player's card. */
export const texts: Texts = {
  // Idle loot
  'RewardBox.buttonGreen.Title': ['领取', 'Claim'],
  'RewardBox.g_biaoti001.label': ['累计奖励', 'Loot so far'],
  'RewardBox.广告获取': ['立即获得2小时奖励', 'Get a 2-Hour Reward immediately'],
  'RewardBox.时间增加': ['挂机时长', 'Idle Time'],
  'FriendHelp.tips': ['已挂机 {0}', 'Busy doing nothing for {0}'],
  'FriendHelp.timetips': ['挂机总时长：', 'Total idle time:'],
  'FriendHelp.adtips': [
    '观看广告永久增加30分钟挂机时长',
    'Watch a clip, be lazy 30 minutes longer. Forever!',
  ],
  'FriendHelp.adlimit': ['已观看 {0}/{1}', '{0} of {1} watched'],
  'Battle.Offline.DupNum': ['离线推关：{0}', 'Stages cleared while you napped: {0}'],

  // Tasks
  'Task.DailyTask': ['每日任务', 'Daily'],
  'Task.WeeklyTask': ['每周任务', 'Weekly'],
  'Task.Achievement': ['成就', 'Achievements'],
  'Task.Score': ['活跃度 +{0}', '+{0} points'],
  'Task.AchievementScore': ['成就点 +{0}', '+{0} points'],
  'Task.AchievementDistance': ['还需{0}成就点', '{0} points to the next prize'],
  'Task.AchievementReady': ['奖励可以领取了', 'Your next prize is ready'],
  'Task.AchievementScoreProg': ['{0}/{1}', '{0}/{1}'],
  'Task.NextArcLvReward': ['成就等级{0}奖励', 'Prize for level {0}'],
  'Task.allWeekAlreadyGet': ['奖励已全部领取', 'You emptied them all'],
  'Task.allArcAlreadyGet': ['成就奖励已全部领取', 'No prizes left. You took them all!'],
  'Task.dailyScoreNotEnough': ['今日活跃度不足', 'Not enough points today. Finish a task!'],
  'Task.weekScoreNotEnough': ['本周活跃度不足', 'Not enough points this week. Finish a task!'],
  'Task.DailyActiveTip': ['每日活跃度 +{0}', 'Daily points +{0}'],
  'Task.WeeklyActiveTip': ['每周活跃度 +{0}', 'Weekly points +{0}'],
  'Task.AchieveScoreTip': ['成就点 +{0}', 'Achievement points +{0}'],
  'Task.DailyDesp1': ['今日活跃度', 'Points today'],
  'Task.DailyDesp2': ['完成任务获得活跃度', 'Tasks earn points, points earn prizes'],
  'Task.DailyDesp3': ['每日0点重置', 'Resets at midnight'],
  'Task.DailyVideo': ['视频宝箱', 'Video chest'],
  'Task.VideoBoxReward': ['视频宝箱暂未开放', 'Nothing good on tonight. Try another chest!'],
  'Task.WeeklyDesp1': ['本周活跃度', 'Points this week'],

  // The player's card
  'userinfo.title': ['玩家信息', 'Who is this?'],
  'UserInfoBox.GuildName': ['公会：{0}', 'Guild: {0}'],
  'UserInfoBox.ServerName': ['服务器：{0}', 'Server: {0}'],
  'UserInfoBox.MaxDup': ['主线进度：{0}', 'Cleared: {0}'],
  'UserInfoBox.PlayerId': ['玩家ID：{0}', 'ID: {0}'],
  'UserInfoBox.DeleteFriend': ['删除好友', 'Unfriend'],
  'UserInfoBox.ApplyFriend': ['加为好友', 'Add friend'],
  'UserInfoBox.Battle': ['切磋', 'Spar'],
  'UserInfoBox.Partner': ['同伴', 'Partners'],
  'UserInfoBox.BaseVehicle': ['基地车', 'Vehicle'],
  'UserInfoBox.固件': ['芯片', 'Chips'],
  'UserInfoBox.支援技': ['支援技', 'Assists'],
  'UserInfoBox.DeleteFriend.Tips': ['确定删除该好友吗？', 'Part ways with this friend?'],
  'UserInfoBox.BattleWin': ['切磋胜利', 'You won! Handshakes all round.'],
  'UserInfoBox.BattleLose': ['切磋失败', 'You lost. Good thing it was only practice!'],
}
