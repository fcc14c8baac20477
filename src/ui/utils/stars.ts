import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import { PictureText } from '@/engine/pictures/pictureText'

// Every five stars are a tier. A rating of 7 shows two stars of the second tier. A star node holds the children
// "labelStar" and "emptySlot".

const STARS_OF_A_TIER = 5
const MOST_STARS = 40
/** From here on the empty places look nobler. */
const NOBLE_FROM = 16

/** Letter of the star font for a rating. */
export function GetStarCode(stars: number) {
  if (stars >= 0 && stars <= MOST_STARS) return String(Math.max(0, Math.ceil(stars / STARS_OF_A_TIER) - 1))
  logger.error('无效的星级级数！！ ', stars)
  return ''
}

export const GetEmptyCode = (stars: number) => (stars < NOBLE_FROM ? '#' : '$').repeat(STARS_OF_A_TIER)

export function SetStar(label: PictureText, stars: number) {
  const count = stars <= 0 ? 0 : stars % STARS_OF_A_TIER || STARS_OF_A_TIER
  label.text = count ? GetStarCode(stars).repeat(count) : ''
}

/** With `showSlots` the places that are still empty follow the stars. */
export function SetStarText(star: Node | null, stars: number, showSlots = false, gray = false) {
  const slots = star?.getChildByName('emptySlot')
  if (slots) slots.active = false
  const label = star?.getChildByPathComponent('labelStar', PictureText)
  if (!label) return
  SetStar(label, stars)
  if (showSlots) label.text += GetEmptyCode(stars).slice(label.text.length)
  label.gray = gray
}

export const SetChildStarText = (node: Node, child: string, stars: number, showSlots = false) =>
  SetStarText(node.getChildByPath(child), stars, showSlots)

/** Only the empty places. */
export function SetEmptyStarShow(star: Node, stars: number) {
  SetStarText(star, 0)
  star.getChildByPathComponent('labelStar', PictureText)!.text = GetEmptyCode(stars)
}
