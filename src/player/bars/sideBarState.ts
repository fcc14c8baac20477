import type { EventId } from '@/engine/events'

/** On `app.gameEvent`, when the drawer begins to slide. */
export const SideBarEvent = { SHOW: 'SideBar.Show' as EventId, HIDE: 'SideBar.Hide' as EventId }

let isOut = false

/** Did the player pull the side bar out? */
export const SideBarIsShow = () => isOut

export const pullSideBar = (out: boolean) => {
  isOut = out
}
