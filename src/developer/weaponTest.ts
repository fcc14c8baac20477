import { Component } from '@/engine/component'
import { Figure } from '@/ui/figures/skin'

const GUNS: Record<string, string> = { KeyA: 'arms:blaster', KeyB: 'arms:bazooka' }

/** Its figure wears a borrowed shoe, and gets a gun out of another file when A or B is pressed. */
export class test extends Component {
  override start() {
    const { skeleton } = this.getComponent(Figure)!
    skeleton.wear('yifu_brick', ['yifu右脚'])
    skeleton.setAnimation('idel02', true)
  }

  override onEnable() {
    addEventListener('keyup', this.give)
  }

  override onDisable() {
    removeEventListener('keyup', this.give)
  }

  private give = ({ code }: KeyboardEvent) => {
    if (code in GUNS) this.getComponent(Figure)!.setClothes('武器枪', GUNS[code])
  }
}
