import type { Texts } from '../rows'

/** The drone, and the boxes that tell about a partner. */
export const texts: Texts = {
  'Drone.title': ['无人机', 'Drone bay'],
  'Drone.shot': ['射击伤害', 'Shot damage'],
  'Drone.toBreak': ['再升{0}级可突破', 'Levels to the next breakthrough: {0}'],
  'Drone.breakDue': ['可以突破了！', 'Time for a breakthrough!'],
  'Drone.bonus': ['突破加成', 'Breakthrough bonus'],

  'Battery.Title': ['无人机电池', 'Drone batteries'],

  'NewPartner.title': ['新同伴加入！', 'Welcome aboard!'],
  'pView.SkillEffect': ['技能效果', 'What it does'],
  'pView.aciveSkill': ['主动技能', 'Active skill'],
  'pViwe.passiveSkill': ['被动技能', 'Passive skill'],

  'att.attTitle': ['属性详情', 'By the numbers'],
  'att.baseAttr': ['基础属性', 'Basics'],
  'att.none': ['暂时还没有加成', 'Nothing yet. Every little helps!'],
  'att.specAttr': ['特殊属性', 'Party tricks'],
  'Help.Attributes': [
    [
      '百分比都按基础值计算，彼此相加：10%和15%合计25%。',
      '在所有战斗中：',
      '速度：越快，越有机会先出手。',
      '暴击：偶尔打得更重，重多少看暴击伤害。',
      '破甲：无视敌人的一部分护甲。',
      '减伤：受到的伤害更少。',
      '神圣伤害：每次攻击更重。',
      '',
      '在竞技场、摩天楼、首领等战斗中，推关时除外：',
      '命中与闪避：命中减去闪避，就是击中的机会，至少50%。',
      '控制抵抗：甩掉眩晕的机会，最多80%。',
      '怒气：大家开战时都有50，这是额外的。满100就放大招。',
      '职业抗性：来自该职业的伤害更少，最多50%。',
    ].join('\n'),
    [
      'All percentages are of the basic value and add up: 10% and 15% make 25%.',
      'In every fight:',
      'Speed: the faster, the sooner in a round.',
      'Critical chance: some hits hurt more. Critical damage says how much.',
      'Armour piercing: ignores a part of the armour.',
      'Toughness: takes less damage.',
      'Bonus damage: every hit deals more.',
      '',
      'In arenas, the skyscraper, boss fights and all others, but not in stages:',
      'Aim and dodge: aim minus dodge is the chance to hit, 50% at least.',
      'Stun resistance: the chance to shake off a stun, 80% at most.',
      'Anger: everybody starts with 50, this comes on top. 100 sets off the special skill.',
      'Job resistances: less damage from that job, 50% at most.',
    ].join('\n'),
  ],
  'pView.GeneAttTitle': ['基因总属性', 'All genes together'],
}
