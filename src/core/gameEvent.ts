/** What everybody may hear about, on `app.gameEvent`. */
export const GameEvent = {
  /** A text to show, or the key of one. */
  TIPS: 'Tips',
  /** Options of the box, text key, its arguments. */
  MSG_BOX: 'MessageBox',
  /** The curtain between the loading screen and the game hides everything. */
  CURTAIN: 'curtain',
  /** It opens: behind it stands the fight. */
  CURTAIN_OPENS: 'curtain_opens',
  /** The fighting force rose: the change. */
  UPDATE_FF: 'UpdateFF',
  CLOSE_SIDEBAR: 'CloseSideBar',
  /** Tab to check, 1 to 6. */
  UPDATE_NAVIGATION_BAR: 'NavigationBarUpdate',
  /** Activity id. */
  ACTIVITY_TIPS: 'activity_tips',
  /** Name of the selected tab's node. */
  NAVIGATION_BAR_SELECTED: 'navigation_bar_selected',
  /** Whether the tabs react. */
  NAVIGATION_BAR_ENABLE: 'navigation_bar_enable',
  /** Shows the player where to tap in the battle. */
  CILCK_GUIDE: 'cilck_guide',
  /** A coin of a fallen monster dropped into the wallet. */
  COIN_LANDED: 'coin_landed',
  /** Group and screen that a jump opened. */
  JUMP_EVENT: 'jump_event',
  /** Text of an exception that was caught. */
  DEBUG_ERROR: 'DEBUG.MESSAGE',
} as const
