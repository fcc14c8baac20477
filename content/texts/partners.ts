/*
 * Provides the wording for everything done with partners: growth, skills, shards, genes, looks,
 * the line-up and leaving it. Rows from the partners table form the base, and the screen texts
 * written here are added after them, replacing a row where the key is the same. The copy is
 * shallow: the table's own object keeps its entries, but the pairs taken over are the same arrays,
 * so changing one in place would show in both.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/partners'

/**
 * Some sentences take several values, and each number must keep its meaning in both languages. In
 * 'Chip.Desp' {0} and {1} are the shard owned and its count, {3} and {2} the shard wanted and the
 * count still needed: "A", 12, 8, "B" give "A: you have 12." and then "B: 8 more needed." In
 * 'pView.inheritDetail' {0} leaves and {1} comes in, so swapping the arguments would turn the
 * message round. 'pView.Skin' and 'pView.skin' are two separate keys with equal texts; reword both
 * together. The same care goes for 'ReBorn.' and 'ReBOrn.'.
 */
export const texts: Texts = {
  ...rows,

  // The hub
  'PView.Survival': ['幸存者', 'Squad'],
  'PView.Formation': ['阵容', 'Line-up'],
  'PView.PicList': ['图鉴', 'Handbook'],
  'pView.DroneDmg': ['点击伤害 {0}', 'Tap damage {0}'],

  // Growth
  'PView.Grow': ['成长', 'Grow'],
  'PView.Equip': ['装备', 'Gear'],
  'pView.UpStar': ['升星', 'Star up'],
  'pView.Gem': ['宝石', 'Gems'],
  'pView.Jiyin': ['基因', 'Genes'],
  'pView.Skin': ['皮肤', 'Looks'],
  'pView.skin': ['皮肤', 'Looks'],
  'pView.ofBasic': ['按基础值计算', 'of the basic value'],
  'pView.StarNum': ['{0}星', 'Star {0}'],
  'pView.StarLimit': ['已达当前星级的等级上限，请先升星', 'No more levels with these stars. Star up first!'],
  'pView.DroneLvLimit': ['同伴等级不能超过无人机', 'Nobody outgrows the drone. Level it first!'],
  'pView.GeneLock': ['基因暂未解锁', 'The gene lab is still boarded up. Keep fighting!'],
  'pView.SkinLock': ['皮肤暂未解锁', 'The wardrobe is still locked. Keep fighting!'],

  // Skills and attributes
  'pView.skillUnlockDesp': ['{0} +{1} 解锁', 'Opens at {0} +{1}'],
  'att.StarUp': ['升星成功', 'A new star!'],
  'att.breakThough': ['突破成功', 'Breakthrough!'],
  'att.Section': ['突破阶段', 'Breakthroughs'],
  'att.LvLimit': ['等级上限', 'Top level'],
  'att.Attack': ['攻击', 'Attack'],
  'att.Hp': ['生命', 'Health'],
  'att.Defend': ['防御', 'Armour'],
  'att.Speed': ['速度', 'Speed'],
  'att.unlockSkill': ['解锁技能', 'New skill'],

  // Shards for shards
  'Chip.Title': ['碎片兑换', 'Swap shards'],
  'Chip.Desp': ['拥有{0}：{1}。\n还需{3}：{2}。', '{0}: you have {1}.\n{3}: {2} more needed.'],
  'Chip.Use': ['兑换', 'Swap'],

  // Genes
  'pView.ActiveGene': ['激活', 'Wake it'],
  'pView.GeneActived': ['已激活', 'Wide awake'],
  'pView.NeedPartnerLv': ['需要同伴达到{0}级', 'Only for partners of level {0} and up'],
  'pView.NeedGeneLv': ['需要基因达到{0}级', 'Reach gene level {0} first'],
  'Help.Gene': [
    '用基因细胞提升基因等级，同伴会变得更强。\n带职业标志的基因会减少来自该职业的伤害，推关时除外。\n达到一定等级后，可以用友善病毒在两个基因技能中选择一个。\n更换已选的技能不需要消耗。',
    'Gene Cells raise the gene level, and every level makes your partner stronger.\nGenes with the sign of a job soften the blows of that job, but not in stages.\nNow and then a Friendly Virus wakes one of two gene skills.\nChanged your mind? Switching to the other one is free.',
  ],

  // Looks
  'pView.SkinWear': ['穿戴', 'Wear'],
  'pView.SkinWeared': ['已穿戴', 'Wearing it'],

  // Line-up
  'Formation.recommand': ['推荐阵容', 'Ideas'],
  'Formation.nobody': ['这里没有同伴', 'Nobody here right now'],
  'Formation.LeastOne': ['至少保留一名同伴', 'Somebody has to fight'],
  'Formation.FullEquiped': ['阵容已满，点一位同伴来换人', 'The line-up is full. Tap somebody to swap!'],
  'Formation.SameHero': ['不能上阵相同英雄', 'Two of the same? They would only argue.'],
  'Help.Formation': [
    '最多五名同伴一起战斗。\n点击同伴上阵，拖动可交换位置。\n相同英雄不能同时上阵。',
    'Up to five partners fight side by side.\nTap a partner to send them in, drag to swap places.\nThe same hero never stands there twice.',
  ],

  // Leaving the line-up
  'Formation.change': ['更换同伴', 'Who takes over?'],
  'pView.inheritDetail': ['{1}将接替{0}的位置', '{1} takes the place of {0}'],
  'pView.LeftFormation': ['下阵', 'Take a rest'],
  'pView.Inherit': ['接替', 'Swap in'],
  '请选择一个继承伙伴！': ['请选择一个继承同伴！', 'Pick somebody to swap in first'],
  'ReBorn.title': ['同伴重生', 'A fresh start?'],
  'ReBorn.info': [
    '重生会100%返还成长资源，同伴回到1级。',
    'A fresh start returns 100% of what the training cost. Your partner goes back to level 1.',
  ],
  'ReBOrn.RebornOut': ['重生下阵', 'Start over'],
  'ReBorn.DirectOut': ['直接下阵', 'Just rest'],
}
