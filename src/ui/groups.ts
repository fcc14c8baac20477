/** The layers of the interface, from the lowest to the one in front of all. Each shows one screen at a time. */
export const groupNames = [
  'Background',
  'Explore',
  'AssetsBar',
  'UI',
  'NavigationBar',
  'SideBar',
  'Battery',
  'Camp',
  'Box',
  'UserInfo',
  'Battle',
  'FloatBox',
  'MsgBox',
  'AAAMsgBox',
  'RewardBox',
  'NewPartnerBox',
  'SkillBox',
  'FFBox',
  'TIPS',
  'GmBox',
  'Guide',
  'ECO',
  'PushActivity',
  'Waiting',
  'Mask',
  'ClickEffect',
  'Pay',
] as const

export type GroupName = (typeof groupNames)[number]

/** Their screens stand there all the time: nobody opens them with a tap. */
export const STANDING: GroupName[] = [
  'Background',
  'AssetsBar',
  'NavigationBar',
  'SideBar',
  'AAAMsgBox',
  'FFBox',
  'TIPS',
  'Guide',
  'PushActivity',
  'Waiting',
  'Mask',
  'ClickEffect',
]
