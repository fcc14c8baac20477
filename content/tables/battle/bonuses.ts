/*
 * Builds the skills that merely raise an attribute: those of the vehicle's chips and those of the
 * genes. Both lists are multiplied out from short tables, programs by pool and version, genes by
 * job, level and road, and every result goes through `bonus`, which makes the skill and its texts.
 * The percent shown to the player and the one in `params` come from the same number, so they
 * agree.
 */
import { MOST_CHIP_TOUGHNESS } from '@/vehicle/vehicleData'
import { attribute } from '../../attributes'
import { range } from '../../rows'
import { texts as attributes } from '../../texts/common'
import type { Words } from '../../wording'
import { group, harmless, type Skill, skill } from './skill'
import { say } from './words'

/**
 * Names from the attribute table; one that is raised here also needs an entry in `names`, or
 * `effectOf` looks for a text called `pView.undefined`.
 */
type Attribute = keyof typeof attribute

/** A skill that is never cast: it only raises an attribute. */
const bonus = (id: number, raised: Attribute, percent: number, name: Words, desc: Words) =>
  skill(id, {
    group: group.bonus,
    ...harmless,
    params: [[attribute[raised], percent * 100, 0]],
    name: say(`skill.name.${id}`, name),
    desc: say(`skill.desc.${id}`, desc),
  })

/** Skills call an attribute what every screen calls it. */
const names: Partial<Record<Attribute, string>> = {
  attack: 'Attack',
  hp: 'Hp',
  armor: 'Defence',
  speed: 'Speed',
  hit: 'Hit',
  dodge: 'Dodge',
  crit: 'Crit',
  critFactor: 'CritFactor',
  breakArmor: 'BreakArmor',
  avoidControl: 'AvoidControl',
  injuryReduction: 'InjuryReduction',
  holyDamage: 'HolyDamage',
  shieldResist: 'ShieldResist',
  meleeResist: 'MeleeResist',
  rangeResist: 'RangeResist',
  assistResist: 'AssistResist',
}
/**
 * Both languages take the attribute's label from the common texts, so a renamed label changes here
 * as well. For `attack` and 5 the English reads "Attack label +5%.", with whatever that label is.
 */
const effectOf = (raised: Attribute, percent: number): Words => {
  const [zh, en] = attributes[`pView.${names[raised]}`]
  return [`${zh} +${percent}%。`, `${en} +${percent}%.`]
}

/**
 * The effect comes first and the joke after it. Only the English gets a space between the two
 * sentences.
 */
const withEffect = (joke: Words, effect: Words): Words => [
  `${effect[0]}${joke[0]}`,
  `${effect[1]} ${joke[1]}`,
]

/**
 * The limit is kept in hundredths of a percent, so dividing by 100 gives the number to print. Read
 * from the vehicle's own data, it follows any change there.
 */
const mostToughness = `${MOST_CHIP_TOUGHNESS / 100}%`

/** Programs that the vehicle's chips run. Each version raises as many times the percent as its number says. */
const programs: [raises: Attribute, percent: number, name: Words, joke: Words][] = [
  ['attack', 1, ['超频', 'Overclock'], ['风扇要起飞了。', 'The fan may take off.']],
  ['hp', 1, ['备份', 'Backup'], ['存两份，放心。', 'Two copies, just in case.']],
  ['armor', 1, ['防火墙', 'Firewall'], ['真的防火。', 'Also works on actual fire.']],
  ['speed', 1, ['快速启动', 'Quick Start'], ['跳过所有广告。', 'Skips every advert.']],
  ['crit', 1, ['弱点扫描', 'Bug Finder'], ['它们全是破绽。', 'Found 4,096. Lovely.']],
  ['critFactor', 2, ['溢出', 'Overflow'], ['多出来的都给敌人。', 'The enemy gets the rest.']],
  ['breakArmor', 1, ['万能密码', 'Password 1234'], ['从没失败过。', 'Opens nearly everything.']],
  [
    'injuryReduction',
    1,
    ['缓冲', 'Buffering'],
    [
      `所有版本合计最多${mostToughness}。伤害正在加载……`,
      `All versions together: ${mostToughness} at most. The pain is still loading.`,
    ],
  ],
  ['holyDamage', 1, ['外挂', 'Cheat Sheet'], ['别告诉别人。', "Don't tell anyone."]],
  ['avoidControl', 2, ['防死机', 'Crash Guard'], ['请勿拔掉电源。', "Please don't unplug the squad."]],
  ['hit', 1, ['自动瞄准', 'Autocorrect'], ['这次真的改对了。', 'For once it gets it right.']],
  ['dodge', 1, ['掉线', 'Lag'], ['敌人打到的是上一秒。', 'They hit where you were a second ago.']],
  ['meleeResist', 2, ['屏蔽词', 'Spam Filter'], ['拳头已进回收站。', 'Punches go straight to the bin.']],
  ['rangeResist', 2, ['弹窗拦截', 'Pop-up Blocker'], ['子弹也算弹窗。', 'Bullets count as pop-ups.']],
  ['shieldResist', 2, ['管理员权限', 'Admin Rights'], ['它们得先申请。', 'They will have to ask first.']],
]

/** Pools 1 to 5 hold 22, 30, 30, 30 and 30 skills; a better pool has later versions. */
const poolSizes = [22, 30, 30, 30, 30]

export const chipSkills: Skill[] = poolSizes.flatMap((size, pool) =>
  range(0, size - 1, i => {
    // Neighbouring places share a program, so 22 skills cover the first 11 programs and 30 cover
    // all 15. A pool larger than twice the number of programs would find no entry here and fail on
    // load. Reordering `programs` changes what existing ids do, and which programs the first pool
    // lacks.
    const [raised, unit, name, joke] = programs[i >> 1]
    // Each pool carries two versions, 1 and 2 in the first up to 9 and 10 in the fifth. For `pool`
    // 2 and `i` 11 the program is Overflow, the version 2 * 2 + 1 + 1 = 6, the percent 2 * 6 = 12
    // and the id 4374211.
    const version = 2 * pool + 1 + (i % 2)
    const percent = unit * version
    const title = name.map(text => `${text} v${version}`) as Words
    return bonus(
      4374000 + 100 * pool + i,
      raised,
      percent,
      title,
      withEffect(joke, effectOf(raised, percent)),
    )
  }),
)

/** The two roads of each job's genes, sober and bold. */
const geneRoads: [raises: Attribute, name: Words][][] = [
  [
    ['hp', ['大块头', 'Big Bones']],
    ['armor', ['石头脑袋', 'Rock Head']],
  ],
  [
    ['attack', ['铁拳', 'Iron Fists']],
    ['critFactor', ['爆脾气', 'Short Fuse']],
  ],
  [
    ['attack', ['鹰眼', 'Eagle Eyes']],
    ['crit', ['第六感', 'Sixth Sense']],
  ],
  [
    ['hp', ['蟑螂体质', 'Cockroach Blood']],
    ['speed', ['兔子腿', 'Rabbit Legs']],
  ],
].map(roads => roads as [Attribute, Words][])

/**
 * The place in this list, not the level itself, goes into ids, percents and numerals. `roman`
 * needs an entry for each place.
 */
export const geneLevels = [5, 10, 15, 25, 35, 45, 55, 70, 85, 100]
const roman = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X']

/** Id of a gene skill: job 1 to 4, place among the choices from 0, road 0 or 1. */
export const geneSkillId = (job: number, place: number, road: number) =>
  4203000 + 100 * (job - 1) + 2 * place + road

export const geneSkills: Skill[] = geneRoads.flatMap((roads, job) =>
  geneLevels.flatMap((_, place) =>
    roads.map(([raised, name], road) => {
      // Runs from 3% at the first choice to 12% at the tenth. For job 3, place 4, road 1 this
      // gives "Sixth Sense V" with 7% and the id 4203000 + 200 + 8 + 1 = 4203209.
      const percent = 3 + place
      const title = name.map(text => `${text} ${roman[place]}`) as Words
      return bonus(geneSkillId(job + 1, place, road), raised, percent, title, effectOf(raised, percent))
    }),
  ),
)
