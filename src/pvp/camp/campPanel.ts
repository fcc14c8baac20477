import { app } from '@/core/app'
import { View } from '@/engine/component'
import { UIView } from '@/ui/uiView'
import type { CampView } from './campView'

/** A panel of the camp screen. It stays as it is when the screen closes. */
export abstract class CampPanel extends View {
  protected get screen() {
    return this.node.getComponentInParent(UIView) as CampView
  }

  protected get camp() {
    return app.datamodel.Get('camp')
  }

  override onDestroy() {
    this.camp?.targetOff(this)
  }

  Hide() {
    this.node.active = false
  }
}
