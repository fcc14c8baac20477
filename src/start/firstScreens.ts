/**
 * What every player sees first. It is made while he looks at the title, and its code comes in one piece (`vite.config.ts`). The
 * clouds come before all that they hide.
 */
export const FIRST_SCREENS = [
  'ui/mask',
  'ui/Battle/BattleUI-001',
  'ui/NavigationBar/NavigationBar',
  'ui/NavigationBar/AssetsBar',
  'ui/Battle/SideBar',
  'ui/FF/prefab/FFView',
  'ui/Activity/PushActivityTips',
  'ui/public/prefab/MsgBox',
  'ui/public/prefab/TipsUI',
  'ui/Guide/Guideline',
  'ui/Waiting',
  'ui/public/prefab/ClickView',
]
