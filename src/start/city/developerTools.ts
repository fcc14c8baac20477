/*
 * Adds two aids for developers when the server group is 'debug' and there is a browser window: a
 * key listener on that window, and a view laid over everything the interface root holds at that
 * moment.
 */
import { app } from '@/core/app'
import { urlConfig } from '@/net/urlConfig'
import type { DebugView } from '@/ui/gm/debugView'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

const DEBUG_VIEW = 'ui/GM/prefab/DebugView'

/** In developers' builds D opens their console, and an exception shows itself above all screens. */
export function openDeveloperTools() {
  if (urlConfig.serverGroup !== 'debug' || typeof window === 'undefined') return
  window.addEventListener('keyup', ({ code, target }) => {
    // A key event can come from a target without `matches`, such as the document; the optional
    // call then gives undefined, which counts as not typing.
    const isTyping = (target as Element).matches?.('input, textarea')
    if (code === 'KeyD' && !isTyping) app.ui.Open('GmBox', UIID.GM, false)
  })
  app.node.CreateNode(DEBUG_VIEW, {
    callback: node => {
      const { root } = app.ui
      node.priority = root.childrenCount + 1
      root.addChild(node)
      ;(node.getComponent(UIView) as DebugView).onOpen()
    },
  })
}
