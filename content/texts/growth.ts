import type { Texts } from '../rows'

/** The drone, and the boxes that tell about a partner. */
export const texts: Texts = {
  'Drone.title': ['无人机', 'Drone bay'],
  'Drone.shot': ['射击伤害', 'Shot damage'],
  'Drone.toBreak': ['再升{0}级可突破', 'Levels to the next breakthrough: {0}'],
  'Drone.breakDue': ['可以突破了！', 'Time for a breakthrough!'],
  'Drone.bonus': ['突破加成', 'Breakthrough bonus'],

  'Battery.Title': ['无人机电池', 'Drone batteries'],

  'NewPartner.title': ['新伙伴加入！', 'Welcome aboard!'],
  'pView.SkillEffect': ['技能效果', 'What it does'],
  'pView.aciveSkill': ['主动技能', 'Active skill'],
  'pViwe.passiveSkill': ['被动技能', 'Passive skill'],

  'att.attTitle': ['属性详情', 'By the numbers'],
  'att.baseAttr': ['基础属性', 'Basics'],
  'att.none': ['暂时还没有加成', 'Nothing yet. Every little helps!'],
  'att.specAttr': ['特殊属性', 'Party tricks'],
  'pView.GeneAttTitle': ['基因总属性', 'All genes together'],
}
