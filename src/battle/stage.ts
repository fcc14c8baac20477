import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import * as MSG_BATTLE from '@/player/mainLine/messages'
import { GuideEvent } from '@/ui/guide/guideEvent'
import { FOREVER } from './asyncUtil'
import { Battle } from './battle'
import { isBattlePaused } from './pause'
import { LOST, outcome, turnOrder, WON } from './rules/round'
import { BATTLE_ROUND_END, BATTLE_ROUND_START } from './rules/terms'
import { playFightSound } from './sounds'
import { surroundings } from './surroundings'
import type { Controller } from './units/controller'
import { MonsterController } from './units/monsterController'

type Stage = TableRecord<'main_dup'>

/** Seconds in which units come on. */
const ENTRY = 0.9
/** Milliseconds from a victory to the next wave; after the first part the squad runs on. */
const CHEER = 450
const RUN_ON = 550
/** Milliseconds that a defeat is looked at. */
const DEFEAT = 1200

/** Plays a stage to its end. Only a battle that was released ends before. */
export async function playStage(battle: Battle, stage: Stage) {
  try {
    await playWaves(battle, stage)
  } catch (error) {
    if (!battle.isValid) return
    // A fault must not leave the main screen standing still, nor begin the stage over and over in one frame.
    logger.error('err ', error)
    battle.addTimer(DEFEAT, 0, () => battle.node.emit(Battle.event.RESULT, LOST))
  }
}

async function playWaves(battle: Battle, stage: Stage) {
  const { board, asyncUtil, node } = battle
  const guides = guidesOf(stage.guideId)
  board.showStage(stage)
  for (const [wave, group] of stage.groupId.entries()) {
    const lesson = guides.get(wave)
    if (lesson) battle.addTimer(0, 0, () => app.gameEvent.emit(GuideEvent.TRIGGER, lesson))
    board.showWave(wave)
    // The squad and its foes in one frame would make the game stumble.
    await asyncUtil.check()
    createMonsters(battle, group)
    await come_on_the_stage(battle, 10 * stage.id + wave)
    const result = await play(battle)
    reportShots(battle)
    if (result === LOST) {
      playFightSound('lost', node)
      await asyncUtil.deleyTime(DEFEAT)
      // The drone fires on meanwhile.
      reportShots(battle)
      node.emit(Battle.event.RESULT, LOST)
      return
    }
    for (const partner of battle.team1.values()) partner.cheer()
    if (wave === stage.groupId.length - 1) board.celebrate()
    await asyncUtil.deleyTime(CHEER)
    battle.march(true)
    await asyncUtil.deleyTime(RUN_ON)
    for (const monster of battle.team2.values()) monster.node.destroy()
    battle.team2.clear()
    for (const partner of battle.team1.values()) partner.on_battle_group_restule()
    battle.mcvController?.on_battle_group_restule()
    node.emit(Battle.event.BATTLE_GROUP_RESTULE, WON)
  }
  battle.keepSquad()
  app.net.ask(new MSG_BATTLE.CS_KillMonster(stage.id))
  node.emit(Battle.event.RESULT, WON)
}

/** "0#9700000,3#9700010": the guide that begins with each wave. The first entry of a wave counts. */
function guidesOf(text: string) {
  const guides = new Map<number, number>()
  for (const entry of text.split(',')) {
    const [guide, wave = 0] = entry.split('#').map(Number).reverse()
    if (!guides.has(wave)) guides.set(wave, guide)
  }
  return guides
}

function createMonsters(battle: Battle, groupId: number) {
  const group = tables.monster_group.get(groupId)!
  group.monsterId.forEach((id, place) => {
    if (!id) return
    const monster = new MonsterController(battle, group, place)
    battle.dynamic_draw.addChild(monster.node)
    monster.node.worldPosition = battle.entryOf(monster)
    battle.team2.set(place, monster)
  })
}

/** Everybody runs to his place, the squad over passing ground. */
async function come_on_the_stage(battle: Battle, talkId: number) {
  const { team2, units, asyncUtil } = battle
  battle.drone.isReady = false
  await asyncUtil.check(() => units.every(({ figure }) => figure.IsInited), FOREVER)
  battle.refresh_enemy_hp()
  battle.march(true)
  for (const unit of units) {
    const place = battle.placeOf(unit)
    unit.figure.Move(place, { seconds: ENTRY, easing: 'quadOut' })
    unit.figure.BornPoint = place
  }
  await asyncUtil.check(() => !units.some(({ figure }) => figure.isMoving))
  battle.march(false)
  const lines = tables.dup_monster_talk.find(talkId)?.talkList ?? []
  for (const [place, monster] of team2) {
    const line = lines[place]?.text
    if (line && line.key !== '0') monster.figure.tlak(line)
  }
  await asyncUtil.deleyTime(100)
  battle.drone.isReady = true
}

/** Round after round, without a limit. Without partners only the drone can win. */
async function play(battle: Battle) {
  const { team1, team2, asyncUtil, node, board } = battle
  if (!team1.size) {
    await asyncUtil.check(() => [...team2.values()].every(unit => unit.isDeath), FOREVER)
    return WON
  }
  for (let round = 1; ; round++) {
    node.emit(BATTLE_ROUND_START, round)
    board.showRound(round)
    await playRound(battle)
    node.emit(BATTLE_ROUND_END, round)
    const result = outcome(team1, team2)
    if (result) return result
  }
}

async function playRound(battle: Battle) {
  const { team1, team2, mcvController, asyncUtil } = battle
  const order = turnOrder<Controller>([...team1.values(), ...team2.values()])
  // Nobody is able to act: the round passes, so that what holds them runs out.
  if (!order.some(unit => !unit.isDeath)) await asyncUtil.check()
  if (mcvController) await act(battle, mcvController)
  const mayAct = () =>
    !surroundings.get_guide_state() &&
    !isBattlePaused &&
    !order.some(({ figure, isDeath }) => figure.isMoving && !isDeath)
  for (const unit of order) {
    if (unit.isDeath) continue
    await asyncUtil.check(mayAct, FOREVER)
    if (!unit.isDeath) await act(battle, unit)
    if (outcome(team1, team2)) return
  }
}

/** Whatever goes wrong in an action ends that unit's turn and nothing else. */
async function act(battle: Battle, unit: Controller) {
  try {
    await unit.atk()
  } catch (error) {
    if (!battle.isValid) throw error
    if (!unit.isDeath) logger.error('atk 出手中断: ', error)
  }
}

function reportShots({ drone }: Battle) {
  if (!drone.clickCount) return
  app.net.ask(new MSG_BATTLE.CS_ClickCount(drone.clickCount))
  drone.clickCount = 0
}
