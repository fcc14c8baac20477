/*
 * Puts pictures and texts for grades and races on nodes and labels by looking a number up in the
 * tables of `quality` and `looks`.
 */
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import { SetSprite } from './content'
import { RaceImageURL, RaceText } from './looks'
import { EquipQualityBkImg, ItemQualityBKImg } from './quality'

/**
 * A grade without an entry, such as 0 or 8, logs an error and leaves the node's picture as it was.
 */
function setFrame(node: Node, frames: Readonly<Record<number, string>>, quality: number) {
  if (frames[quality]) SetSprite(node, frames[quality])
  else logger.error('无效的品质: ', quality)
}

export const SetItemQualityIcon = (node: Node, quality: number) => setFrame(node, ItemQualityBKImg, quality)

export const SetEquipQualityIcon = (node: Node, quality: number) => setFrame(node, EquipQualityBkImg, quality)

export const SetRaceIcon = (node: Node, race: number) => SetSprite(node, RaceImageURL[race])

export const SetRaceText = (label: LocalizationLable, race: number) => label.SetLangId(RaceText[race])
