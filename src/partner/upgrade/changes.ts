/*
 * Turns a breakthrough or a new star into lines of name, value before and value after, which the
 * upgrade box draws. Drone lines come from the table rows of two neighbouring sections. Partner
 * lines compare two attribute lists, and the preview builds its second list from the next
 * section's values.
 */
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { GetScienceNum } from '@/core/numberFormats'
import { Attribute, type AttributeData, attributeList, attributeOf } from '@/player/attributes'
import { maxDroneLevel } from '@/player/drone/rules'
import type { Change } from '@/ui/growth/changeLine'
import { GetNextLvBreakConfig, GetNextSectionAttribute, GetPrevBreakConfig } from '../growthRules'
import type { PartnerData } from '../partnerData'

/**
 * The order is that of the lines on screen. The drone takes just the first three, so a new entry
 * before SPEED would change its lines too.
 */
const NAMES: [langId: string, attribute: Attribute][] = [
  ['att.Attack', Attribute.ATTACK],
  ['att.Hp', Attribute.HP],
  ['att.Defend', Attribute.ARMOR],
  ['att.Speed', Attribute.SPEED],
]

// ---- the drone

const bonusOf = (section: number, attribute: Attribute) => {
  // Section 0 has no row and counts as 0 percent. A table value of 1250 is shown as 12.5.
  const row = section ? tables.player_level_break.get(section) : undefined
  return new LocalizationParams(
    'Public.AddPercent',
    row ? attributeOf(attributeList(row.attribute, row.value), attribute) / 100 : 0,
  )
}

/** What a breakthrough of the drone changes, the one that leads to `section`. */
export const droneChanges = (section: number): Change[] => [
  ['att.Section', section - 1, section],
  ...NAMES.slice(0, 3).map(
    ([langId, attribute]): Change => [langId, bonusOf(section - 1, attribute), bonusOf(section, attribute)],
  ),
]

/** How far the drone may grow after a breakthrough. */
export const droneLimit = (section: number) => {
  const rows = tables.player_level_break.getDataList()
  // The limit is the level at which the following breakthrough falls due. If the rows end at id 5,
  // section 3 reads row 4, while section 5 finds no row 6 and falls back to the last.
  const next = rows.find(({ id }) => id === section + 1) ?? rows.at(-1)!
  return Math.min(next.breakLevel, maxDroneLevel())
}

// ---- partners

export const attributeChanges = (before: AttributeData[], after: AttributeData[]) =>
  NAMES.map(([langId, attribute]): Change => {
    // An attribute missing from one list counts as 0 there, so the line is shown all the same.
    const [was, is] = [before, after].map(list => GetScienceNum(attributeOf(list, attribute)))
    return [langId, was, is]
  })

/** What the next breakthrough of a partner changes. */
export function breakPreview(partner: PartnerData): Change[] {
  const limit = GetPrevBreakConfig(partner)?.breakLevel ?? 0
  // These go in front of the present values below, because attributeOf takes the first match. With
  // HP 120 here and 100 in att, the line reads 100 to 120, and attributes not raised keep their
  // value on both sides.
  const raised = GetNextSectionAttribute(partner)
  return [
    ['att.Section', partner.section, partner.section + 1],
    ['att.LvLimit', limit, GetNextLvBreakConfig(partner.lv, partner.quality)?.breakLevel ?? limit],
    ...attributeChanges(partner.att, [...raised, ...partner.att]),
  ]
}
