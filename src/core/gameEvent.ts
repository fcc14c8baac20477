import type { L10n } from '@/config/schema'
import type { EventId } from '@/engine/events'

export enum MsgStyle {
  OK,
  YES_NO,
}

export interface MsgBoxOptions {
  style: MsgStyle
  yesCB?: (() => void) | null
  noCB?: (() => void) | null
}

/** What everybody may hear about, on `app.gameEvent`. */
export const GameEvent = {
  /** A text to show, or the key of one. */
  TIPS: 'Tips' as EventId<[text: string]>,
  MSG_BOX: 'MessageBox' as EventId<[options: MsgBoxOptions, text: string | L10n, ...args: unknown[]]>,
  /** The curtain between the loading screen and the game hides everything. */
  CURTAIN: 'curtain' as EventId,
  /** It opens: behind it stands the fight. */
  CURTAIN_OPENS: 'curtain_opens' as EventId,
  /** The fighting force rose. */
  UPDATE_FF: 'UpdateFF' as EventId<[force: { offset: number; curFF: number }]>,
  CLOSE_SIDEBAR: 'CloseSideBar' as EventId,
  /** Tab to check, 1 to 6. */
  UPDATE_NAVIGATION_BAR: 'NavigationBarUpdate' as EventId<[tab: number]>,
  ACTIVITY_TIPS: 'activity_tips' as EventId<[cid: number]>,
  /** Name of the selected tab's node. */
  NAVIGATION_BAR_SELECTED: 'navigation_bar_selected' as EventId<[name: string]>,
  /** Whether the tabs react. */
  NAVIGATION_BAR_ENABLE: 'navigation_bar_enable' as EventId<[isEnabled: boolean]>,
  /** Shows the player where to tap in the battle. */
  CILCK_GUIDE: 'cilck_guide' as EventId,
  /** A coin of a fallen monster dropped into the wallet. */
  COIN_LANDED: 'coin_landed' as EventId,
  /** A jump opened a screen. */
  JUMP_EVENT: 'jump_event' as EventId<[group: string, screen: string]>,
  DEBUG_ERROR: 'DEBUG.MESSAGE' as EventId<[text: string]>,
}
