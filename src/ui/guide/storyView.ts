import { ConfigUtil } from '@/config/config'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Complete } from '@/ui/sight/complete'
import { whenSeen } from '@/ui/sight/whenSeen'
import { UIView } from '@/ui/uiView'
import type { RichTextEffect } from './richTextEffect'

/** How the world ended, played with paper puppets in a cardboard box. */
export class StoryView extends UIView {
  pageTitle!: LocalizationLable
  pageText!: RichTextEffect
  /** One for each page. */
  stages: Node[] = []
  /** Shows the way on when a page is written. */
  arrow!: Node
  private page = 0

  override onOpen() {
    this.show(0)
  }

  /** Finishes the page or turns it. This one stays until all of the next one is there. */
  next() {
    const page = this.page + 1
    const next = this.stages[page]?.getComponent(Complete)
    if (this.pageText.playing()) return this.pageText.stop()
    if (!next) return this.Close()
    next.isEarly = false
    whenSeen(next, () => this.show(page))
  }

  private show(page: number) {
    this.page = page
    this.stages.forEach((stage, i) => {
      stage.active = i === page
    })
    const [title, body] = ConfigUtil.get_story_config()[page]
    this.pageTitle.SetLangId(title)
    this.arrow.active = false
    this.pageText.play(new LocalizationParams(body).text, () => {
      this.arrow.active = true
      this.prepare(this.stages[page + 1])
    })
  }

  /** Nobody waits for the next page when he has read this one. */
  private prepare(stage?: Node) {
    if (!stage) return
    stage.getComponent(Complete)!.isEarly = true
    stage.active = true
  }
}
