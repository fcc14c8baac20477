import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { Code } from '@/net/codes'
import type { Equip, PartnerData } from '@/partner/partnerData'
import { maxEquipLevel } from '@/partner/rules'
import { UIID } from '@/ui/uiid'
import { tip } from '@/ui/utils/tip'
import { CS_ENHANCEMENT_ALL, CS_ENHANCEMENT_SINGLE, CS_EQUIP_RESET } from '../messages'
import { columnOf, isBreakLevel, laggingPiece, levelCosts, planStep } from './rules'

// What the buttons of all screens with gear do.

type Material = TableRecord<'prop_stencil'>

/** Whether a piece can grow now, and what keeps it from it. */
export interface EquipCostInfo {
  enhanceType: 'Enhance' | 'Break'
  canUse: boolean
  /** Text that tells why not; a piece at its highest level needs none. */
  tips?: string
  /** What the next level costs. */
  costCfg?: Material
}

const owned = (item: number) => app.datamodel.Get('Bag').GetGoodsNum(item)
const droneLevel = () => app.datamodel.Get('Drone').GetDroneLv()
const material = (item: number) => ConfigUtil.get_by_id_data(item) as Material

/** A piece that its level doesn't know is a fault of the tables, which somebody has to hear of. */
export function checkPiece(piece: Equip) {
  const isKnown = columnOf(piece) >= 0
  if (!isKnown) app.gameEvent.emit(GameEvent.MSG_BOX, { style: 0 }, '装备等级配置表找不到ID: {0}', piece.cid)
  return isKnown
}

export const isTopLevel = ({ lv }: Equip) => lv >= maxEquipLevel()

/** The step that the button of a piece offers. */
export const nextStep = (piece: Equip) => planStep(piece, droneLevel(), owned)

export function costInfo(piece: Equip): EquipCostInfo {
  const { lv } = piece
  if (isTopLevel(piece)) return { enhanceType: 'Enhance', canUse: false }
  const [{ key, val }] = levelCosts(lv, columnOf(piece))
  const enhanceType = isBreakLevel(lv) ? 'Break' : 'Enhance'
  const state = { enhanceType, costCfg: material(key) } as const
  if (lv === droneLevel()) return { ...state, canUse: false, tips: 'Equip.LvLimit' }
  if (owned(key) >= val) return { ...state, canUse: true }
  return { ...state, canUse: false, tips: `Equip.${enhanceType}ItemNotEnough` }
}

/** What the badge says: can the piece that lags behind grow? */
export function IsPartnerEquipCanStrengthOrBreakUp({ equi }: PartnerData) {
  const piece = laggingPiece(equi)
  return columnOf(piece) >= 0 && costInfo(piece).canUse
}

const showSource = (item?: Material) => {
  if (item) app.ui.Open('FloatBox', UIID.GoodsComeFromView, false, item)
}

/** Takes the next step of a piece. What it lacks comes before the drone, which is the longer way. */
export function enhance(partner: PartnerData, piece: Equip, push = false) {
  if (isTopLevel(piece)) return
  const { lv, id } = piece
  const lacking = levelCosts(lv, columnOf(piece)).find(({ key, val }) => owned(key) < val)
  if (lacking) return app.ui.Open('FloatBox', UIID.GoodsComeFromView, push, material(lacking.key))
  if (lv === droneLevel()) return tip('Equip.LvLimit')
  app.net.ask(new CS_ENHANCEMENT_SINGLE(partner.id, id, nextStep(piece).NextUpLevel - lv))
}

/** Can any of the pieces grow? */
export const canEnhance = ({ equi }: PartnerData) => equi.some(piece => costInfo(piece).canUse)

/** Lets all pieces grow as far as they can. */
export function enhanceAll(partner: PartnerData, done?: () => void) {
  const { id, equi } = partner
  if (equi.every(isTopLevel)) return tip('Equip.MaxLvInfo')
  const infos = equi.map(costInfo)
  const item = infos.find(({ costCfg }) => costCfg)?.costCfg
  const reason = infos.find(({ tips }) => tips)?.tips
  if (canEnhance(partner)) {
    app.net.ask(new CS_ENHANCEMENT_ALL(id), done, code => {
      if (code === Code.NotEnough) showSource(item)
    })
  } else if (reason === 'Equip.LvLimit') tip(reason)
  else showSource(item)
}

/** Takes all levels back; the goods that they cost return. */
export function resetGear({ id, equi }: PartnerData) {
  if (equi.some(({ lv }) => lv > 1)) app.net.ask(new CS_EQUIP_RESET(id))
  else tip('Equip.noEquipCanReset')
}
