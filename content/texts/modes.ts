/*
 * Gathers the texts of exploring, the skyscraper, the supply raids and the world boss on top of
 * the rows of the modes table. The merged object is built once on loading, and later entries win
 * over table rows with the same key. Each mode brings short labels plus a 'Help.' entry that
 * explains its rules in several lines, split by \n. Those help texts only describe the rules, so a
 * change to a cost or a limit elsewhere doesn't reach them by itself.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/modes'

/**
 * Limits such as the three boss fights a day or the chest on each tenth floor are typed into both
 * languages, unlike the camp help in pvp.ts, which takes its energy costs from `energyFor`.
 * 'Explore.次数' needs the used count first, not the remaining one: 2 and 5 give "Used 2/5". Case
 * and signs are part of a key: 'WorldBoss.' and 'worldboss.' are different prefixes, '免 费'
 * includes its blank, and '(奄奄一息)' has brackets that its texts lack. Keys made of letters alone,
 * like 勇者擂台, need no quotes, while those with a comma, blank or dot do.
 */
export const texts: Texts = {
  ...rows,

  // Exploring
  'Explore.explorationProgress': ['探索进度 {0}%', 'Explored {0}%'],
  'Explore.未完成': ['未完成', 'Not yet'],
  'Explore.完成': ['完成', 'Done! Tap to claim'],
  'Explore.已领取': ['明天再出发', 'More tomorrow'],
  'Explore.elite': ['深夜厨房', 'The midnight kitchen'],
  'Explore.boss': ['主厨来了！', 'The chef is in!'],
  'Explore.次数': ['次数 {0}/{1}', 'Used {0}/{1}'],
  'Explore.gotoBtn.title': ['前进', 'Push on'],
  'Explore.challageBtn.title': ['挑战', 'Fight'],
  '(奄奄一息)': ['奄奄一息', 'Barely breathing'],
  '还有一口气在，好像还能抢救一下': [
    '还有一口气在，好像还能抢救一下',
    'Wait, one eye just opened. Soup might still help!',
  ],
  '免 费': ['免 费', 'Free'],
  'Help.ExploreMap': [
    '点击云朵探索道路，遇到的人和事会消耗探索体力。\n途中会遇到战斗、奖励和新朋友。\n同伴的生命第二天才会恢复，倒下后可以抢救。\n完成主线任务即可领取大奖，第二天会有新任务。',
    'Tap a cloud to see what hides behind it. Clouds are free, company costs a little energy.\nYou may find loot, new friends or trouble.\nWounds stay until tomorrow, so take good care of your squad. Whoever falls can be patched up.\nFinish the mission for the big prize. The next one waits tomorrow.',
  ],

  // Skyscraper
  'Tower.Item.floorTitle': ['第{0}层', 'Floor {0}'],
  'Tower.Reward.title': ['通关奖励', 'Behind this door'],
  'Tower.Top': ['你已经登上楼顶！', 'You made it to the top!'],
  'Welfare.BattlePassTower': ['摩天楼战令', 'Skyscraper Pass'],
  'Help.Tower': [
    '一层一层往上打，每次挑战消耗一把钥匙。\n每十层有一个宝箱，打开后才能继续。\n钥匙会随时间恢复。',
    'Fight your way up, one floor at a time. Every try takes a Key.\nEach tenth floor hides a chest. Open it before you climb on.\nKeys come back over time. The lift does not.',
  ],

  // Supply raids
  'ResourceGrab.倒计时': ['剩余 {0}', 'Ends in {0}'],
  'SurvivorChallenge.item.challenge': ['挑战', 'Fight'],
  'SurvivorChallenge.item.rush': ['扫荡', 'Sweep'],
  'ResourceGrab.first': ['首通', '1st'],
  'ResourceGrab.inOrder': ['先完成前一关', 'Clear the earlier levels first'],
  勇者擂台: ['资源争夺', 'Supply raids'],
  '今日已无剩余挑战次数,请明日继续': [
    '今日已无剩余挑战次数,请明日继续',
    'No tries left today. Come back tomorrow!',
  ],
  'Help.SurvivorChallenge': [
    '每天开放不同的地点，奖励也不同。\n按顺序通关，通关后可以直接扫荡。\n所有地点共用每日次数。',
    'Every weekday another place opens its doors, each with its own loot.\nClear the levels in order. What you cleared once can be swept without a fight.\nAll places share your tries for the day.',
  ],

  // World boss
  'WorldBoss.挑战': ['挑战', 'Fight'],
  'worldboss.排行榜': ['排行榜', 'Ranking'],
  'worldboss.挑战密令': ['首领战令', 'Boss Pass'],
  'WorldBoss.MaxDamage': ['最高伤害：{0}', 'Best damage: {0}'],
  'WorldBoss.提示': ['伤害越高，奖励越好', 'Hit harder, carry more home'],
  'WorldBoss.WorldBossNewRecordBox.MaxDamage': ['最高伤害', 'Record damage!'],
  'WorldBoss.WorldBossWinResultBox.DamageUP': ['本次伤害', 'Your damage'],
  'WorldBoss.DamageReward.Title': ['伤害奖励', 'Damage prizes'],
  'WorldBoss.DamageReward.Damage': ['伤害', 'Damage'],
  'WorldBoss.DamageReward.Reward': ['奖励', 'Reward'],
  'Help.WorldBoss': [
    '所有玩家一起挑战同一个首领，每人每天3次。\n只计算你的最高伤害，达到目标即可获得奖励。\n倒计时结束后首领会离开。',
    'One boss, big enough for everybody. You get three fights a day.\nOnly your best damage counts, and every mark you pass pays a prize.\nWhen the clock runs out, the boss wanders off.',
  ],
  'Activity.ChallengeTasks': ['挑战任务', 'Tasks'],
}
