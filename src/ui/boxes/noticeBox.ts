import { app } from '@/core/app'
import { logger } from '@/core/logger'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { RichText } from '@/engine/pictures/richText'
import { urlConfig } from '@/net/urlConfig'
import { UIView } from '@/ui/uiView'
import { addCopy } from '@/ui/widgets/template'

interface Notice {
  title: string
  /** With rich-text markup. */
  content: string
}

/** The operator's announcements, fetched each time it opens. */
export class NoticeBox extends UIView {
  /** What one announcement looks like. */
  item: Layout | null = null
  itemRoot!: Node
  /** Counts the openings: an answer to an earlier one is too late. */
  private opening = 0

  override onOpen() {
    const opening = ++this.opening
    this.itemRoot.destroyAllChildren()
    app.http.get(urlConfig.noticeUrl, text => {
      logger.warn('text: ', text)
      if (opening === this.opening) this.show(readNotices(text))
    })
  }

  override onClose() {
    this.opening++
  }

  private show(notices: Notice[]) {
    for (const { title, content } of notices) {
      const entry = addCopy(this.item!, this.itemRoot)
      entry.getChildByPathComponent('g_diban_daojuzi/tipstitle', Label)!.text = title
      entry.getChildByPathComponent('tipsdesc', RichText)!.text = content
    }
  }
}

function readNotices(text: string): Notice[] {
  try {
    const { dat } = JSON.parse(text)
    return Array.isArray(dat) ? dat : []
  } catch {
    return []
  }
}
