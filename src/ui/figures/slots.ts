// The slots of a person's skeleton that are dressed together.

export const CLOTHES_SLOTS = [
  'yifu右脚',
  'yifu左脚',
  'yifu右手',
  'yifu左手',
  'yifu右臂',
  'yifu左臂',
  'yifu躯体',
  'yifu左手前',
  'yifu右手前',
  'tk001',
  '帽子',
]
export const HEAD_SLOTS = [
  'pifu左死眼',
  'pifu右死眼',
  'pifu嘴',
  'pifu嘴大',
  'pifu嘴咬',
  'pifu嘴中',
  'pifu嘴死',
  'pifu右眼气',
  'pifu左眼气',
  'pifu左眼闭',
  'pifu右眼闭',
  'pifu左眼',
  'pifu右眼',
  'pifu头',
]
