/*
 * Runs battles for tests without the main screen or a connection. The constructor fills the shared
 * `app` with a few real models and some minimal objects, and reload then builds a battle on them.
 * When the client sends MsgId_KillMonster, answer raises the stage a little later, and the refresh
 * event leads back to reload, so stages follow one another. As `app` is shared, a second screen
 * takes the services over from the first. The tables must be set beforehand.
 */
import { Battle } from '@/battle/battle'
import { Backdrop } from '@/battle/field/backdrop'
import { BattleField } from '@/battle/field/battleFieldLayout'
import type { Random } from '@/battle/rules/random'
import { app, tables } from '@/core/app'
import type { DataModels } from '@/core/dataModel'
import { EventTarget } from '@/engine/events'
import { host } from '@/engine/host'
import { instantiate } from '@/engine/layout'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { Touch } from '@/engine/touch'
import type { Message } from '@/net/messages'
import type { PartnerData } from '@/partner/partnerData'
import { PartnerDataModel } from '@/partner/partnerDataModel'
import { DronesDataModel } from '@/player/drone/dronesDataModel'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { MsgId_KillMonster } from '@/player/mainLine/messages'
import type { VehicleData, VehicleSkill } from '@/vehicle/vehicleData'
import { VehicleDataModel } from '@/vehicle/vehicleDataModel'

/** A partner of a level as his table rows make him. */
export function samplePartner(cid: number, slot: number, lv: number): PartnerData {
  const { quality, initSkin } = tables.pet.get(cid)!
  const { attribute, value, upattribute, upattValues } = tables.pet_level.get(quality)!
  const att = attribute.map((key, k) => {
    // A key that `upattribute` lacks has index -1, which finds no value, so it doesn't grow.
    const growth = upattValues[upattribute.indexOf(key)] ?? 0
    // Level 1 is the bare base. A base of 100 with a growth of 8 gives 100 + 8 * 4 = 132 at level
    // 5.
    return { key, val: value[k] + growth * (lv - 1) }
  })
  return { id: cid, cid, i: slot, lv, quality, section: 0, pet_skin: initSkin, att } as PartnerData
}

interface Options {
  stage?: number
  partners?: PartnerData[]
  droneLevel?: number
  car?: VehicleData
  /** Assist skills by slot. */
  assists?: (VehicleSkill | null)[]
  random?: Random
}

/** Hosts battles as the main screen does, with a server that agrees to everything. For tests. */
export class TestScreen {
  readonly mainLine = new MainLineDataModel()
  readonly drone = new DronesDataModel()
  readonly vehicle = new VehicleDataModel()
  readonly partners: PartnerData[]
  readonly sent: Message[] = []
  readonly results: number[] = []
  readonly node = new Node('TestScreen')
  battle: Battle | null = null
  private readonly backdrop: Backdrop
  private readonly random?: Random

  constructor({ stage = 6100000, partners = [], droneLevel = 1, car, assists = [], random }: Options = {}) {
    this.random = random
    this.partners = partners
    this.mainLine.dup_cid = stage
    Object.assign(this.drone.GetDrone(), { lv: droneLevel })
    this.vehicle.skillInfo = assists.flatMap(skill => skill ?? [])
    // Empty slots drop out but still count for the position: [null, a] gives one skill with pos 2.
    this.vehicle.arrangeSkills = assists.flatMap((skill, i) =>
      skill ? { group: skill.group, pos: i + 1 } : [],
    )
    this.vehicle.GetEquipCar = () => car ?? null
    // Any other model comes out as undefined, so code that needs one must have it added here.
    const models: { [K in keyof DataModels]?: unknown } = {
      MainLine: this.mainLine,
      Drone: this.drone,
      Partner: new PartnerDataModel(),
      BaseVehicle: this.vehicle,
      Player: Object.assign(new EventTarget(), { playerData: { ff: 1234 } }),
      Bag: { GetBagDataByDataType: () => this.partners },
      serverTime: { GetTime: () => host.date() },
    }
    // These must be in place before reload below builds the first battle. The casts let objects
    // pass that have only a part of the real members.
    app.datamodel = { Get: (key: keyof DataModels) => models[key] } as never
    app.net = { ask: (message: Message) => this.answer(message) } as never
    app.ui = Object.assign(new EventTarget(), { IsOpen: () => false }) as never
    this.mainLine.on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.reload, this)
    const place = new Node('background')
    this.node.addChild(place)
    this.backdrop = place.addComponent(Backdrop)
    this.node.position = screen.center
    screen.scene.addChild(this.node)
    this.reload()
  }

  reload() {
    // There is no battle yet when the constructor calls this.
    this.battle?.release()
    this.mainLine.refresh_drop()
    this.backdrop.Url = tables.main_dup.get(this.mainLine.dup_cid)!.background
    const node = instantiate(<BattleField />)
    const battle = node.getComponent(Battle)!
    // Set before Show, so that whatever Show rolls already comes from this source.
    if (this.random) battle.random = this.random
    this.battle = battle
    this.node.addChild(node)
    // The listeners are on the node before Show, so an event sent during the start isn't missed.
    node.on(Battle.event.MARCH, (isRunning: boolean) => (this.backdrop.isPassing = isRunning))
    node.on(Battle.event.UPDATE_LINEUP, this.reload, this)
    node.on(Battle.event.RESULT, (result: number) => {
      this.results.push(result)
      // This doesn't raise the stage itself; only answer does. Other results are just noted.
      if (result === 1) this.reload()
    })
    battle.Show()
  }

  close() {
    // A timeout from answer may still fire after closing; without this its event would build a new
    // battle.
    this.mainLine.targetOff(this)
    this.battle?.release()
    this.node.destroy()
  }

  /** Taps the field. */
  tap() {
    this.battle!.drone.onClick_Attack(new Touch(screen.center))
  }

  private answer(message: Message) {
    this.sent.push(message)
    if (message.mi !== MsgId_KillMonster) return
    // Answers later and not within `ask`, so the sender finishes first. On a test clock this waits
    // until the test moves time. Stage 6100000 becomes 6100001, which needs a row in main_dup.
    host.setTimeout(() => {
      this.mainLine.dup_cid++
      this.mainLine.emit(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO)
    }, 60)
  }
}
