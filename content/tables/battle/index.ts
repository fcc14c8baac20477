/*
 * Collects the battle rows under the names of their tables. Ids must be unique within a table, as
 * several lists are joined into one. Both halves of a passive belong here: its skill and the row
 * with its trigger, which share an id.
 */
import type { Tables } from '../../rows'
import { assistBuffs, assistIcons, assistSkills } from './assists'
import { basicSkills } from './basics'
import { chipSkills, geneSkills } from './bonuses'
import { buffs } from './buffs'
import { effect, effectRows } from './effects'
import { passiveRows, passiveSkills } from './passives'
import { giftBuffs, specialSkills } from './specialSkills'

export { texts } from './words'

export const tables: Tables = {
  skill_stencil: [
    ...Object.values(basicSkills),
    ...passiveSkills,
    ...specialSkills,
    ...geneSkills,
    ...chipSkills,
    ...assistSkills,
  ],
  passive_skill_stencil: passiveRows,
  buff_stencil: [...Object.values(buffs), ...giftBuffs, ...assistBuffs],
  effect_stencil: effectRows,
  skill_icon: assistIcons,
  readyEffect: [{ action: 'idle14', readyEffect: effect.ready }],
}
