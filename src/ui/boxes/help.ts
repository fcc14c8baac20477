import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { Component } from '@/engine/component'
import { Button } from '@/engine/widgets/button'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.HelpBox]: [text: string]
  }
}

/** Makes its button explain a feature. */
export class Help extends Component {
  static requires = [Button]
  /** Id of the text. */
  desc_lang_id = ''

  override onEnable() {
    this.getComponent(Button)!.onClick.set(() =>
      app.ui.Open('FloatBox', UIID.HelpBox, true, this.desc_lang_id),
    )
  }
}

/** How a feature works, in a text that scrolls. */
export class HelpBox extends UIView {
  text!: LocalizationLable

  override onOpen(text: string) {
    this.text.SetLangId(text)
  }
}
