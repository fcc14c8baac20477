import type { L10n } from '@/config/schema'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { CostButtonComp } from '@/ui/items/costButton'
import { UIView } from '@/ui/uiView'
import { AttributeName } from '@/ui/utils/looks'

interface Offer {
  title: L10n | null
  /** What a skill does, or else the attribute that a gene raises. */
  desc?: L10n | null
  attribute?: [type: number, value: number]
  price: { costItems: number[]; costCounts: number[]; costTypes: number[] } | null
  /** On the button when it costs nothing. */
  text?: string
  isGray: boolean
  onActivate: (isPayable: boolean) => void
}

/** What a gene says about itself, in a bubble that points at it. */
export class GeneBox extends View {
  widget!: Node
  bubble!: Node
  Title!: LocalizationLable
  Desc!: LocalizationLable
  attName!: LocalizationLable
  attValue!: LocalizationCurrency
  CostButton!: CostButtonComp
  private offer!: Offer

  show(offer: Offer, isOwn: boolean) {
    const { title, desc, attribute, price, text = 'pView.ActiveGene', isGray } = offer
    this.offer = offer
    this.node.active = true
    this.Title.Setl10Text(title)
    this.Desc.node.active = !!desc
    if (desc) this.Desc.Setl10Text(desc)
    for (const { node } of [this.attName, this.attValue]) node.active = !!attribute
    if (attribute) {
      this.attName.SetLangId(AttributeName[attribute[0]])
      this.attValue.SetPercent(attribute[1] / 100)
    }
    this.CostButton.node.active = isOwn
    if (price) this.CostButton.SetCostShow(price.costItems[0], price.costCounts[0], price.costTypes[0], text)
    else this.CostButton.SetCommonShow(text)
    this.CostButton.SetButtonGray(isGray)
  }

  /** Its tip touches the node; the bubble lies towards the middle of the screen. */
  pointAt(target: Node) {
    const { widget, bubble } = this
    const middle = this.node.getComponentInParent(UIView)!.node.worldPosition
    const { x, y } = target.worldPosition
    const [right, up] = [x < middle.x ? 1 : -1, y < middle.y ? 1 : -1]
    widget.worldPosition = { x, y }
    widget.setPosition(widget.x + (right * widget.width) / 2, widget.y + (up * widget.height) / 2)
    bubble.scaleX = right
    bubble.scaleY = up
  }

  activate() {
    this.offer.onActivate(this.CostButton.IsItemEnough)
  }

  onHideGeneActiveBox() {
    this.node.active = false
  }
}
