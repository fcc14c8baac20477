import { ConfigUtil } from '@/config/config'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { isComing } from '@/engine/complete'
import type { Node } from '@/engine/node'
import { shown } from '@/engine/pictures/filePicture'
import { Sprite } from '@/engine/pictures/sprite'
import { UIView } from '@/ui/uiView'
import type { RichTextEffect } from './richTextEffect'

/** The next page is there when this one is turned. */
const prepare = ({ spriteFrame }: Sprite) => spriteFrame && shown(spriteFrame.texture.source).catch(() => {})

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

  /** Finishes the page or turns it. */
  next() {
    if (this.pageText.playing()) this.pageText.stop()
    else if (this.page < this.stages.length - 1) this.show(this.page + 1)
    else this.Close()
  }

  /** The last picture stays until all of the next one is there. */
  override update() {
    if (isComing(this.stages[this.page])) return
    this.stages.forEach((stage, i) => {
      stage.active = i === this.page
    })
  }

  private show(page: number) {
    this.page = page
    this.stages[page].active = true
    const [title, body] = ConfigUtil.get_story_config()[page]
    this.pageTitle.SetLangId(title)
    this.arrow.active = false
    this.pageText.play(new LocalizationParams(body).text, () => {
      this.arrow.active = true
      this.stages[page + 1]?.getComponentsInChildren(Sprite).forEach(prepare)
    })
  }
}
