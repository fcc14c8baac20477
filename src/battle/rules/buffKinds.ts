import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import { Attribute } from '@/player/attributes'
import type { Buff } from './buff'
import { BuffKind, BuffType, Trigger } from './codes'
import { Constant } from './constant'
import { DAMAGE_TYPE, throughArmor } from './damage'
import { goesOff } from './random'
import { Skill } from './skill'

type Kind = (buff: Buff) => void

const helps = ({ config }: Buff) => config.buffType === BuffType.HELP
const signed = (buff: Buff, value: number) => (helps(buff) ? value : -value)
const share = (whole: number, ratio: number) => Math.floor((whole * ratio) / Constant.GAME_BASE)

/** From what an amount is reckoned, by the first of the buff's parameters. */
const OF_MAX_HP = 1
const OF_CASTERS_ATTACK = 2
const OF_DAMAGE = 3
const FOURTH = 4

function amountOf({ config, owner, caster, totalDamage }: Buff, fourth: (ratio: number) => number) {
  const [mode, ratio] = config.params
  if (mode === OF_MAX_HP) return share(owner.maxHP, ratio)
  if (mode === OF_CASTERS_ATTACK) return share(caster.getAttibuteValue(Attribute.ATTACK), ratio)
  if (mode === OF_DAMAGE) return share(totalDamage, ratio)
  return mode === FOURTH ? Math.floor(fourth(ratio)) : 0
}

/** Heals or hurts. */
const HPBuff: Kind = buff => {
  const { config, owner, caster } = buff
  const amount = Math.max(
    0,
    amountOf(buff, () => throughArmor(caster, owner)),
  )
  const isTrue = config.params[0] === OF_CASTERS_ATTACK
  if (helps(buff)) owner.cure(caster, amount)
  else owner.hurt(caster, amount, DAMAGE_TYPE.BUFF | (isTrue ? DAMAGE_TYPE.TRUE_DAMAGE : 0))
}

const AngerBuff: Kind = buff => {
  buff.owner.anger += signed(buff, buff.config.params[0])
  buff.end()
}

function raise(buff: Buff, attribute: Attribute, value: number) {
  const id = buff.owner.setTempAttibuteValue(attribute, signed(buff, value))
  buff.undo.push(() => buff.owner.delTempAttibuteValue(id))
}

/** Third parameter of an attribute buff. */
const BY_SHARE = 0
const BY_NUMBER = 1

/** Raises or lowers an attribute by a share of it or by a number, once more each time it acts. */
const AttrBuff: Kind = buff => {
  const [attribute, value, mode] = buff.config.params
  const base = buff.owner.getAttibuteValue(attribute, false)
  if (mode === BY_SHARE) raise(buff, attribute, (base * value) / Constant.GAME_BASE)
  if (mode === BY_NUMBER) raise(buff, attribute, value)
}

const DamageRatioBuff: Kind = buff => raise(buff, Attribute.DAMAGE_RATIO, buff.config.params[0])

const StateBuff: Kind = buff => {
  buff.takeBack()
  const id = buff.owner.setState(buff.config.params[0])
  buff.undo.push(() => buff.owner.delState(id))
}

const ShieldBuff: Kind = buff => {
  buff.takeBack()
  const id = buff.owner.addShield(amountOf(buff, ratio => share(buff.caster.maxHP, ratio)))
  buff.undo.push(() => buff.owner.delShield(id))
}

/** Takes away all buffs of a type, itself too when it is one of them. */
const RemoveBuff =
  (type: BuffType): Kind =>
  ({ owner }) => {
    for (const buff of [...owner.buffs]) if (buff.config.buffType === type) buff.end()
  }

/** Marks the unit once more. Enough marks set off a skill, as if the unit had cast it. */
export const TagBuff: Kind = buff => {
  const { owner, config } = buff
  const passive = tables.passive_skill_stencil.get(config.params[1])
  if (passive?.stype !== Trigger.MARKS) {
    logger.error('印记buff 被动技能异常')
    return
  }
  if (++buff.marks < passive.params[0]) return
  buff.marks = 0
  if (!goesOff(owner.owner.random, passive.rate)) return
  const skill = new Skill(owner, passive.id)
  skill.TriggerBuff(skill.getTargets())
}

/** What a buff does when it acts. */
export const buffKinds: Partial<Record<number, Kind>> = {
  [BuffKind.HEALTH]: HPBuff,
  [BuffKind.ANGER]: AngerBuff,
  [BuffKind.ATTRIBUTE]: AttrBuff,
  [BuffKind.STATE]: StateBuff,
  [BuffKind.REMOVE_HELP]: RemoveBuff(BuffType.HELP),
  [BuffKind.REMOVE_HARM]: RemoveBuff(BuffType.HARM),
  [BuffKind.DAMAGE_RATIO]: DamageRatioBuff,
  [BuffKind.MARK]: TagBuff,
  [BuffKind.SHIELD]: ShieldBuff,
} satisfies Record<BuffKind, Kind>
