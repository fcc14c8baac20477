/*
 * Supplies the wording for the bag, the supply chests and the drone batteries, each entry pairing
 * a Chinese text with an English one. The rows of the items table are copied in first and the
 * screen texts are laid over them, so callers get one object holding both. The table exports its
 * object as `texts` too, hence the alias `rows`, which keeps it apart from the constant exported
 * here. Nothing is computed beyond that merge, which happens once when the module loads. Markers
 * such as {0} are left in the strings for whoever shows them to fill.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/items'

/**
 * The spread has to stay first: a key found in both places takes the pair written below it, in
 * both languages at once. Markers go by number, not by position, so a translation may turn them
 * round: with 40 and "Big Chest", 'Chest.ScoreDistance' reads "Next Big Chest: 40 to go", though
 * the Chinese names the points first. 'Battery.Ability' has two zeros typed after {0}, so it wants
 * the value in hundreds: 5 and "Attack" give "Partners: Attack +500". The points in
 * 'Help.SupplyChest' are typed by hand in both languages and must be changed in both.
 */
export const texts: Texts = {
  ...rows,

  // Bag
  'Bag.libao.title': ['礼包', 'Gifts'],
  'Bag.cailiao.title': ['材料', 'Supplies'],
  'Bag.suipian.title': ['碎片', 'Shards'],
  'Bag.shengwu.title': ['圣物', 'Relics'],
  'Bag.Gem.title': ['宝石', 'Gems'],
  'Bag.noItems': ['这里空空如也', 'Nothing but crumbs'],
  'Bag.Lock.libao': ['礼包暂未开放', 'The gifts stay wrapped for now'],
  'Bag.Lock.cailiao': ['材料暂未开放', 'The supplies are still in the van'],
  'Bag.Lock.suipian': ['碎片暂未开放', 'The shards are still being swept up'],
  'Bag.NoSelected': ['请先选择奖励', 'Pick something first'],
  'prop_stenicl找到不到ID: {0}': ['找不到物品：{0}', 'Oops, our rulebook has no page on item {0}'],
  'useItem.批量使用': ['批量使用', 'How many?'],
  'useItem.Use': ['使用', 'Use'],
  '需要跳转到ID: {0}': ['需要跳转到ID: {0}', 'That one is used elsewhere ({0})'],
  'useItem.tips': ['选一个，再点一下看详情', 'Pick one. Tap it again for details.'],
  'Item.costume': ['可穿戴的同伴：{0}', 'A costume for {0}'],
  'Get.res': ['获取途径', 'Where to find it'],
  'Dropinfoview.奖励详情': ['奖励详情', "What's inside"],

  // Supply chests
  'Chest.RewardBtnName': ['开启 {0}', 'Open {0}'],
  'Chest.NoReward': ['没有宝箱', 'No chests left'],
  'Chest.Skip': ['跳过动画', 'Hurry up'],
  'Chest.ScoreDistance': ['再获得{0}积分可领取{1}', 'Next {1}: {0} to go'],
  'Chest.ScoreReached': ['{0}到手了！', 'The {0} is yours!'],
  'Chest.ScoreProgress': ['{0}/{1}', '{0}/{1}'],
  'Chest.CantReward': ['未达成', 'Not yet'],
  'Chest.GetReward': ['领取', 'Claim'],
  'Chest.CantScoreReward': ['积分不足，无法领取{0}', 'Not enough points for the {0} yet'],
  'Help.SupplyChest': [
    '打开宝箱获得同伴、碎片和材料。\n除黄金宝箱外，开启宝箱会积累补给积分，积分达标可领取更好的宝箱。\n在开箱活动中，越稀有的宝箱积分越多：5、10、30、80、200。',
    'Chests hold partners, shards and supplies.\nEvery chest but a golden one earns points, and points earn better chests.\nWhen an event counts chest points, rare ones are worth more: 5, 10, 30, 80 and 200.',
  ],

  // Drone batteries
  'Battery.Use': ['使用', 'Use'],
  'Battery.AddTime': ['+{0}分钟', '+{0} min'],
  'Battery.AddTIme2': ['持续{0}分钟', 'Lasts {0} minutes'],
  'Battery.Hert': ['每秒自动射击{0}次', '{0} shots a second, all by itself'],
  'Battery.Accelerate': ['战斗速度{0}%', 'Battle speed {0}%'],
  'Battery.Ability': ['同伴{1}+{0}00', 'Partners: {1} +{0}00'],
  'Battery.ChangeBattery': [
    '{0}仍在使用中，是否更换为{1}？',
    'The {0} is still running. Swap it for the {1}? The rest of its charge is lost.',
  ],
  'Battery.adlimit': ['免费电池\n已观看 {0}/{1}', 'Free battery\n{0} of {1} watched'],
}
