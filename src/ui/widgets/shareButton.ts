import { Component } from '@/engine/component'
import { Button } from '@/engine/widgets/button'
import { sdk } from '@/net/sdk'

/** Shares the game; hidden where the platform can't. */
export class ShareButton extends Component {
  static requires = [Button]

  override start() {
    if (sdk.isShare()) this.getComponent(Button)!.onClick.add(() => sdk.Share())
    else this.node.active = false
  }
}
