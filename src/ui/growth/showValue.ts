import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { Attribute } from '@/player/attributes'
import { SetChildSprite } from '@/ui/utils/content'
import { AttributeIcon, AttributeName } from '@/ui/utils/looks'
import { rollNumber } from '@/ui/utils/rollNumber'

// These fill a `ValueCard`.

export function nameValue(card: Node, attribute: Attribute) {
  SetChildSprite(card, 'Icon', AttributeIcon[attribute])
  card.getChildByPathComponent('Label', LocalizationLable)!.SetLangId(AttributeName[attribute])
}

/** Counts up from what the value was and says what the next step adds. */
export function showValue(card: Node, was: number, is: number, willBe: number) {
  const value = card.getChildByPathComponent('Value', LocalizationCurrency)!
  rollNumber(value.node, was, is, number => value.SetCurrencyNum(number))
  if (was !== is) jolt(value.node, 1.2)
  const gain = card.getChildByPathComponent('Gain', LocalizationCurrency)!
  gain.node.active = willBe > is
  gain.SetAttVal(willBe - is, 'Public.attVal1')
}

/** A number that grows makes itself big for a moment. */
export function jolt(node: Node, scale: number) {
  tween(node).to(0.08, { scale }).to(0.22, { scale: 1 }, { easing: 'backOut' }).unTimeScale().start()
}
