/*
 * Puts the vehicle into the battle as a unit without a head bar. The constructor turns the
 * arranged slots into skills and hands them over with a function that reads the current round.
 * Each round start updates that number before the vehicle acts, and from it follows which slot is
 * due.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { Node } from '@/engine/node'
import { dressCar } from '@/ui/figures/car'
import { assistSkill } from '@/vehicle/rules'
import { MAX_ARRANGE_SKILL_COUNT, type VehicleData } from '@/vehicle/vehicleData'
import type { Battle } from '../battle'
import { equipVehicle, waitOf } from '../rules/makeup'
import { BATTLE_ROUND_START, TEAM_TYPE } from '../rules/terms'
import { Controller } from './controller'

type CarSkill = TableRecord<'car_skill'>

/** The vehicle in use, which nobody can strike. Its assist skills take turns: each slot fires in every fourth round. */
export class MCVController extends Controller {
  round = 1
  /** By slot, from 1. */
  readonly car_skill_slot = new Map<number, CarSkill>()
  private readonly car_cfg

  constructor(
    owner: Battle,
    private readonly vehicle: VehicleData,
  ) {
    // The team is 1 | 4 = 5: the left side plus the mark of a vehicle. The place -1 lies outside
    // the places of a formation.
    super(owner, new Node('MCV'), TEAM_TYPE.LEFT | TEAM_TYPE.MCV, -1)
    this.car_cfg = tables.car.get(vehicle.cid)!
    owner.events.on(BATTLE_ROUND_START, this.on_battle_round_start, this)
    const slots = Array.from({ length: MAX_ARRANGE_SKILL_COUNT }, (_, k) => this.fillSlot(k + 1))
    // The round goes in as a function, since a plain number would stay at 1.
    equipVehicle(this, slots, () => this.round)
    this.figure.showShadow(390, 56)
    this.figure.showModel(this.car_cfg.model, () => this.modelDone())
  }

  /** Rounds until a slot fires, 0 for this one. */
  waitOf(slot: number) {
    return waitOf(slot, this.round)
  }

  on_battle_group_restule() {
    // The next wave counts from 1 again, and until it starts `waitOf` should already answer for
    // its first round.
    this.round = 1
  }

  protected override modelDone() {
    super.modelDone()
    const { skin } = this.figure
    if (!skin) return
    dressCar(skin, this.car_cfg, this.vehicle.info)
    this.figure.rest()
  }

  protected override onDestroy() {
    this.owner.events.targetOff(this)
    super.onDestroy()
  }

  private fillSlot(slot: number) {
    const held = app.datamodel.Get('BaseVehicle').GetActiveSkillBySlot(slot)
    const row = held && assistSkill(held.group, held.lv)
    // An empty slot gives 0 instead of being left out, so the slots behind it keep their
    // positions.
    if (!row) return 0
    this.car_skill_slot.set(slot, row)
    return row.skill
  }

  private on_battle_round_start(round: number) {
    this.round = round
  }
}
