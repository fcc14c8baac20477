/*
 * Writes prices, owned amounts and attribute values into the labels of a node; both price
 * functions leave the colour to `paint`.
 */
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import { GetScienceNum } from '@/core/numberFormats'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { Attribute } from '@/player/attributes'

const ENOUGH = '#ffffff'
const TOO_FEW = '#ff7a66'

/**
 * Exactly enough counts as enough: 50 of 50 is white, 49 of 50 is red. A node without a Label is
 * left as it is.
 */
function paint(node: Node, owned: number, needed: number) {
  const label = node.getComponent(Label)
  if (label) label.fill = owned >= needed ? ENOUGH : TOO_FEW
}

/** Shows a price, red when the player can't pay it. */
export function SetGoodNumber(node: Node, owned: number, needed: number, short = false) {
  // The two forms use different components, and if the node lacks the one asked for, its text
  // stays unchanged.
  if (short) node.getComponent(LocalizationCurrency)?.SetCurrencyNum(needed)
  else node.getComponent(LocalizationLable)?.SetParams(needed)
  paint(node, owned, needed)
}

/** Shows what the player has and what it costs. */
export function SetProgGoodNumber(node: Node, owned: number, needed: number, short = false) {
  // The owned amount is the first parameter of the text, the price the second.
  const amounts = short ? [GetScienceNum(owned), GetScienceNum(needed)] : [owned, needed]
  node.getComponent(LocalizationLable)?.SetParams(...amounts)
  paint(node, owned, needed)
}

/** Chances and resistances are kept in hundredths of a percent. */
export const isPercentage = (attribute: Attribute) =>
  (attribute >= Attribute.HIT && attribute <= Attribute.HOLY_DAMAGE) ||
  (attribute >= Attribute.DMG_SHIELD_RESIST && attribute <= Attribute.DMG_ASSIST_RESIST)

export function SetAttributeShow(label: LocalizationCurrency, attribute: Attribute, value: number) {
  // 1250 is passed on as 12.5.
  if (isPercentage(attribute)) label.SetPercent(value / 100)
  else label.SetAttVal(value)
}
