/*
 * Holds the labels of the buttons around the battle and of the drawer, as pairs of Chinese and
 * English. Unlike its neighbours that start from a table, it merges nothing: what is written here
 * is the whole export. Nearly all labels are fixed words, and only the player's ID has a value to
 * be filled in.
 */
import type { Texts } from '../rows'

/**
 * Keys are matched by exact spelling, so the odd ones must stay as they are. 'battleUI001.邀请好友1'
 * is the short "Invite" here, while the same key without the 1 lives in social.ts and reads
 * "Invite friends". A key's own words don't settle what is shown either: 'Activity.可领取' gives
 * "Free hero". Change the pair to reword a label, not the key.
 */
export const texts: Texts = {
  // Entries around the battle
  'Activity.福利': ['福利', 'Goodies'],
  'battleUI001.won': ['通关！', 'Stage cleared!'],
  'battleUI001.lost': ['被揍趴了！升升级，再来一次', 'Flattened! Level up the squad and try again.'],
  'battleUI001.基地车': ['基地车', 'Garage'],
  'battleUI001.公会': ['公会', 'Guild'],
  'battleUI001.营地': ['营地', 'Camp'],
  'battleUI001.聊天': ['聊天', 'Radio'],
  'battleUI001.邀请好友1': ['邀请好友', 'Invite'],
  'battleUI001.剧情': ['剧情', 'Story'],
  'battleUI001.签到': ['七日签到', 'Sign in'],
  'Activity.首充': ['首充', 'Top-up'],
  'battleUI001.热卖': ['热卖', 'Hot!'],
  'Activity.限时活动': ['限时活动', 'Events'],
  'Activity.超值礼包': ['超值礼包', 'Big deal'],
  'Activity.可领取': ['免费同伴', 'Free hero'],
  'battleUI001.超级大奖': ['超级大奖', 'The Big One'],
  'battleUI001.七日求生': ['七日求生', '7 days'],
  'battleUI001.活动排行榜': ['排行榜', 'Show-offs'],
  'battleUI001.转轮活动': ['幸运转轮', 'Junk wheel'],
  'Activity.皮肤商店': ['皮肤商店', 'Wardrobe'],
  'Activity.万圣节标题': ['万圣节', 'Halloween'],
  'Activity.ActChallenge': ['英雄挑战', 'Heroes'],

  // The drawer
  'SideBar.id': ['ID：{0}', 'ID {0}'],
  'SideBar.recruit': ['招募', 'Recruit'],
  'SideBar.mail': ['邮件', 'Mail'],
  'SideBar.task': ['任务', 'Tasks'],
  'SideBar.rank': ['排行榜', 'Rankings'],
  'SideBar.makeHoly': ['圣物工坊', 'Forge'],
  'SideBar.friend': ['好友', 'Friends'],
  'SideBar.shop': ['商店', 'Shop'],
  'SideBar.setting': ['设置', 'Settings'],
}
