/*
 * Ties each goal that a task can name to the deed behind it, the shortcut to the place where it is
 * done and its caption in Chinese and English. The task tables pass a goal name and a target
 * number to goalFields, which fills the columns they share, and ask goalJump for the shortcut. The
 * satisfies clause that closes the map demands one entry for each member of Deed, under the
 * member's name with a small first letter, so a new deed does not compile until it has a goal
 * here.
 */
import { Shortcut } from '@/config/shortcut'
import { Deed } from '@/player/task/deed'
import type { Words } from '../../wording'
import { say } from './words'

interface Goal {
  deed: Deed
  /** Shortcut to where it is done. */
  jump?: Shortcut
  /**
   * Gets the target number and returns the Chinese text first, then the English one.
   */
  words: (n: number) => Words
}

const times = (n: number) => (n === 1 ? 'once' : n === 2 ? 'twice' : `${n} times`)
/**
 * Adds a plain s to everything but 1, so it suits only words with a regular plural: 10 and "chest"
 * give "10 chests".
 */
const many = (n: number, one: string) => (n === 1 ? `1 ${one}` : `${n} ${one}s`)
const billion = 1000000000

/** Everything that a task may ask for. A count starts with the task; what is "reached" counts from the beginning. */
const goals = {
  logIn: { deed: Deed.LogIn, words: n => [`登录${n}天`, n === 1 ? 'Show up today' : `Show up on ${n} days`] },
  clearStages: {
    deed: Deed.ClearStages,
    jump: Shortcut.ROAD,
    words: n => [`通关${n}个关卡`, `Clear ${many(n, 'stage')}`],
  },
  reachStage: {
    deed: Deed.ReachStage,
    jump: Shortcut.ROAD,
    words: n => [`通关第${n}关`, `Clear Stage ${n}`],
  },
  reachDroneLevel: {
    deed: Deed.ReachDroneLevel,
    jump: Shortcut.DRONE,
    words: n => [`无人机达到${n}级`, `Bring the drone to level ${n}`],
  },
  recruit: { deed: Deed.Recruit, jump: Shortcut.RECRUIT, words: n => [`招募${n}次`, `Recruit ${times(n)}`] },
  trainPartners: {
    deed: Deed.TrainPartners,
    jump: Shortcut.PARTNER_LEVEL,
    words: n => [`同伴升级${n}次`, `Level partners up ${times(n)}`],
  },
  upgradeGear: {
    deed: Deed.UpgradeGear,
    jump: Shortcut.GEAR,
    words: n => [`装备强化${n}次`, `Upgrade gear ${times(n)}`],
  },
  openChests: {
    deed: Deed.OpenChests,
    jump: Shortcut.CHESTS,
    words: n => [`开启${n}个宝箱`, `Open ${many(n, 'chest')}`],
  },
  drawRelics: {
    deed: Deed.DrawRelics,
    jump: Shortcut.RELIC_FORGE,
    words: n => [`炼制圣物${n}次`, `Fire up the relic forge ${times(n)}`],
  },
  collectIdleCash: {
    deed: Deed.CollectIdleCash,
    jump: Shortcut.IDLE_LOOT,
    words: n => [`领取挂机收益${n}次`, `Collect idle loot ${times(n)}`],
  },
  tapDrone: {
    deed: Deed.TapDrone,
    jump: Shortcut.ROAD,
    words: n => [`点击射击${n}次`, `Fire the drone ${times(n)}`],
  },
  fightInTower: {
    deed: Deed.FightInTower,
    jump: Shortcut.TOWER,
    words: n => [`挑战摩天楼${n}次`, `Fight in the Skyscraper ${times(n)}`],
  },
  raidDungeons: {
    deed: Deed.RaidDungeons,
    jump: Shortcut.RESOURCE_GRAB,
    words: n => [`资源争夺${n}次`, `Go on ${many(n, 'supply raid')}`],
  },
  fightInArena: {
    deed: Deed.FightInArena,
    jump: Shortcut.LOCAL_ARENA,
    words: n => [`竞技场战斗${n}次`, `Fight in the arena ${times(n)}`],
  },
  fightBoss: {
    deed: Deed.FightBoss,
    jump: Shortcut.WORLD_BOSS,
    words: n => [`挑战世界首领${n}次`, `Poke the world boss ${times(n)}`],
  },
  sendGifts: {
    deed: Deed.SendGifts,
    jump: Shortcut.FRIENDS,
    words: n => [`赠送好友礼物${n}次`, `Send friends ${many(n, 'gift')}`],
  },
  topUp: { deed: Deed.TopUp, jump: Shortcut.TOP_UP, words: n => [`累计充值${n}金条`, `Top up ${n} gold`] },
  topUpOnDays: {
    deed: Deed.TopUpOnDays,
    jump: Shortcut.TOP_UP,
    words: n => [`累计${n}天充值`, n === 1 ? 'Top up once' : `Top up on ${n} days`],
  },
  spinWheel: { deed: Deed.SpinWheel, words: n => [`转动转轮${n}次`, `Spin the wheel ${times(n)}`] },
  hurtBoss: {
    deed: Deed.HurtBoss,
    // Chinese counts in units of 10,000, English in millions or billions: 5,000,000 reads 500万 and
    // 5M, while 2,000,000,000 reads 200000万 and 2B. Nothing is rounded, so an uneven target shows
    // its decimals in the caption.
    words: n => [
      `对首领造成${n / 10000}万伤害`,
      `Deal ${n < billion ? `${n / 1000000}M` : `${n / billion}B`} damage to the boss`,
    ],
  },
  finishTasks: { deed: Deed.FinishTasks, words: n => [`完成${n}个任务`, `Finish ${many(n, 'task')}`] },
  invite: {
    deed: Deed.Invite,
    // The number counts friends. The stage is fixed in the words, hence a goal and a deed of its
    // own for each of the three stages.
    words: n => [`${n}位受邀好友通关第10关`, `See ${many(n, 'invited friend')} past Stage 10`],
  },
  inviteToStage50: {
    deed: Deed.InviteToStage50,
    words: n => [`${n}位受邀好友通关第50关`, `See ${many(n, 'invited friend')} past Stage 50`],
  },
  inviteToStage200: {
    deed: Deed.InviteToStage200,
    words: n => [`${n}位受邀好友通关第200关`, `See ${many(n, 'invited friend')} past Stage 200`],
  },
  chestPoints: {
    deed: Deed.ChestPoints,
    jump: Shortcut.CHESTS,
    words: n => [`开箱积分${n}`, `Earn ${n} chest points`],
  },
  wishPoints: { deed: Deed.WishPoints, words: n => [`许愿积分${n}`, `Earn ${n} wish points`] },
} satisfies Record<Uncapitalize<keyof typeof Deed>, Goal>

export type GoalName = keyof typeof goals

/** What the rows of all task tables say about a goal. */
export const goalFields = (name: GoalName, numb: number) => {
  // The text key holds goal and number, as in goal.recruit.10, so tasks that ask for the same
  // thing share one key and one wording.
  const { deed, words }: Goal = goals[name]
  return { type: deed, numb, caption: say(`goal.${name}.${numb}`, words(numb)) }
}

/**
 * The cast is needed because some goals, such as logIn, have no jump in their inferred type. They
 * yield undefined, and each caller sets its own fallback: -1 in quests.ts, 0 in tasks.ts.
 */
export const goalJump = (name: GoalName) => (goals[name] as Goal).jump
