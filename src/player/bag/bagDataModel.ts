import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { GameEvent } from '@/core/gameEvent'
import { renew } from '@/core/lists'
import { logger } from '@/core/logger'
import type { EventId } from '@/engine/events'
import type { PartnerData } from '@/partner/partnerData'
import { currencyFields } from '@/player/currencies'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import {
  BagDataType,
  type BagRecord,
  BagTabType,
  type GoodsData,
  type GoodsInfo,
  updateKey,
  useModes,
} from './goods'
import * as MSG_BAG from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Bag: BagDataModel
  }
}

const { BT_GOODS, BT_HOLY, BT_FIRMWARE, BT_PET, BT_SKIN, BT_VEHICLE, BT_GEM, BT_NUM } = BagDataType

/** Asked for at the start. The server tells of the others when they come. */
const LOADED = [BT_GOODS, BT_HOLY, BT_FIRMWARE, BT_PET, BT_SKIN, BT_VEHICLE, BT_GEM]

const tabKinds = {
  [BagTabType.BT_GIFT]: BT_GOODS,
  [BagTabType.BT_MATERIAL]: BT_GOODS,
  [BagTabType.BT_FRAGMENT]: BT_GOODS,
  [BagTabType.BT_HOLY]: BT_HOLY,
  [BagTabType.BT_GEM]: BT_GEM,
} as const

const tableOf = {
  [BT_GOODS]: () => tables.prop_stencil,
  [BT_HOLY]: () => tables.holy,
  [BT_GEM]: () => tables.gem_stone,
} as const

/** Partner shards that stand for any partner of a quality. */
const universalFragments: Partial<Record<number, number>> = {
  1: goods.purpleShards,
  2: goods.orangeShards,
  3: goods.redShards,
}

/** How many there are of each item. */
function countsOf(records: BagRecord[]) {
  const counts = new Map<number, number>()
  for (const { cid, num = 1 } of records as Partial<GoodsData>[])
    counts.set(cid!, (counts.get(cid!) ?? 0) + num)
  return counts
}

/** All that the player owns and that is no field of the role. */
export class BagDataModel extends DataModel {
  static readonly event = {
    /** Everything of a kind arrived. */
    INIT_BAG: 1 as EventId<[kind: BagDataType]>,
    /** An update touched a kind. */
    REFRESH_BAG: 2 as EventId<[kind: BagDataType]>,
    /** Records came, changed or went. */
    REFRESH_ITEM: 3 as EventId<[kind: BagDataType, cids: Set<number>]>,
    /** Partners came. */
    NEW_PARTNER: 4 as EventId<[partners: PartnerData[]]>,
  }

  /** A list for every kind, in order of arrival. */
  readonly bagData = new Map<BagDataType, BagRecord[]>()
  /** Kinds of which the player was told once: what is new when they come again is news. */
  private readonly arrived = new Set<BagDataType>()
  /** Tabs of the bag screen that can be opened. */
  readonly bagTabEnable = ['libao', 'cailiao', 'suipian'].map(name => ({ name, enable: true }))

  override onInit() {
    this.hear(MSG_BAG.MsgId_BagInfo, this.onBagInfo)
    this.hear(MSG_BAG.MsgId_BagUpdate, this.onBagUpdate)
    this.hear(MSG_BAG.MsgID_UseItem, ({ drop }) => showRewards(drop))
    this.hear(MSG_BAG.MsgID_BagUseItemDrop, ({ drop }) => showRewards(drop))
    this.on(BagDataModel.event.REFRESH_ITEM, this.markOpenable, this)
    for (let kind = BT_GOODS; kind <= BT_NUM; kind++) this.bagData.set(kind, [])
    for (const kind of LOADED) app.net.ask(new MSG_BAG.CS_BAG_INFO(kind))
  }

  /** How many the player has. Stacks are counted by their size, single things by their records. */
  GetGoodsNum(cid: number, kind = BT_GOODS) {
    const field = currencyFields[cid]
    if (field) return app.datamodel.Get('Player').playerData[field] as number
    if (kind === BT_GOODS || kind === BT_HOLY) return this.GetGoodDataByCid(cid, kind)?.num ?? 0
    return this.GetBagDataByDataType(kind).filter(record => record.cid === cid).length
  }

  GetCurrencyConfig(currencyType: number) {
    return tables.currency.getDataList().find(({ type }) => type === currencyType) ?? null
  }

  GetCurrencyNum(currencyType: number) {
    const currency = this.GetCurrencyConfig(currencyType)
    if (currency) return this.GetGoodsNum(currency.id)
    logger.error('错误的货币类型: ', currencyType)
    return 0
  }

  /** The held list, not a copy. */
  GetBagDataByDataType<T extends BagRecord = GoodsData>(kind: BagDataType) {
    return this.bagData.get(kind) as T[]
  }

  GetGoodDataByCid<T extends BagRecord = GoodsData>(cid: number, kind: BagDataType) {
    return this.GetBagDataByDataType<T>(kind).find(record => record.cid === cid) ?? null
  }

  GetGoodDataByID<T extends BagRecord = GoodsData>(id: number, kind: BagDataType) {
    return this.GetBagDataByDataType<T>(kind).find(record => record.id === id) ?? null
  }

  /** What a tab shows; null, after a message, when the tables lack one of the goods. */
  GetBagDatasByTab(tab: BagTabType) {
    const kind = tabKinds[tab]
    const goods: GoodsInfo[] = []
    for (const data of this.GetBagDataByDataType(kind)) {
      const config = tableOf[kind]().get(data.cid)
      if (!config) {
        app.gameEvent.emit(GameEvent.MSG_BOX, { style: 0 }, 'prop_stenicl找到不到ID: {0}', data.cid)
        return null
      }
      // Tabs of plain goods are numbered as the table numbers them.
      if (!('show' in config) || config.show === tab) goods.push({ data, config })
    }
    return goods
  }

  GetExchangeFragmentNumByQuality(quality: number) {
    const fragment = universalFragments[quality]
    return fragment ? this.GetGoodsNum(fragment) : 0
  }

  /** Gems of a colour: a record for each stack, or one for each gem. */
  GetGemsByType(gemType: number, merged = true) {
    return this.GetBagDataByDataType(BT_GEM)
      .filter(({ cid }) => tables.gem_stone.get(cid)?.type === gemType)
      .flatMap(({ cid, num }): GoodsData[] =>
        merged
          ? [{ cid, num, typ: BT_GEM }]
          : Array.from({ length: num }, () => ({ cid, num: 1, typ: BT_GEM })),
      )
  }

  private onBagInfo({ typ, goods }: MSG_BAG.SC_BAG_INFO) {
    const { event } = BagDataModel
    const before = this.GetBagDataByDataType<BagRecord>(typ)
    const had = countsOf(before)
    const records = renew(before, goods ?? [], ({ id, cid }) => id ?? cid)
    this.bagData.set(typ, records)
    this.emit(event.INIT_BAG, typ)
    if (!this.arrived.has(typ)) {
      this.arrived.add(typ)
      const gifts = typ === BT_GOODS ? (this.GetBagDatasByTab(BagTabType.BT_GIFT) ?? []) : []
      return this.markOpenable(typ, new Set(gifts.map(({ data }) => data.cid)))
    }
    const has = countsOf(records)
    const changed = [...had.keys(), ...has.keys()].filter(cid => had.get(cid) !== has.get(cid))
    if (!changed.length) return
    const partners = typ === BT_PET ? records.filter(record => !before.includes(record)) : []
    if (partners.length) this.emit(event.NEW_PARTNER, partners as PartnerData[])
    this.emit(event.REFRESH_ITEM, typ, new Set(changed))
    this.emit(event.REFRESH_BAG, typ)
  }

  private onBagUpdate({ add, up }: MSG_BAG.SC_BAG_UPDATE) {
    const { event } = BagDataModel
    const changed = new Map<BagDataType, Set<number>>()
    const change = (kind: BagDataType, cid: number) =>
      changed.set(kind, (changed.get(kind) ?? new Set()).add(cid))

    for (const { typ, goods } of add) {
      this.GetBagDataByDataType<BagRecord>(typ).push(...goods)
      for (const { cid } of goods) change(typ, cid)
      if (typ === BT_PET) this.emit(event.NEW_PARTNER, goods as PartnerData[])
    }
    for (const { typ, goods } of up) {
      for (const update of goods) {
        const cid = this.update(typ, update)
        if (cid) change(typ, cid)
      }
    }
    for (const [kind, cids] of changed) this.emit(event.REFRESH_ITEM, kind, cids)
    for (const kind of new Set([...add, ...up].map(({ typ }) => typ))) this.emit(event.REFRESH_BAG, kind)
  }

  /** Gives the item id when something changed. */
  private update(kind: BagDataType, { key, val }: MSG_BAG.GoodsUpData) {
    const records = this.GetBagDataByDataType(kind)
    const index = records.findIndex(record => updateKey(kind, record) === key)
    const record = records[index]
    if (!record) return
    if (val <= 0) records.splice(index, 1)
    else if (kind !== BT_PET) record.num = val
    else return logger.error('异常！ 服务器不应该更新伙伴数量！')
    return record.cid
  }

  /** Boxes and chests wear a badge from their arrival until the bag was looked at. */
  private markOpenable(kind: BagDataType, cids: Set<number>) {
    if (kind !== BT_GOODS) return
    for (const cid of cids) {
      if (!useModes[tables.prop_stencil.get(cid)?.type ?? 0]) continue
      const badge = RedDotConfig.BagLibaoItemCid(cid)
      if (this.GetGoodsNum(cid) > 0) app.reddot.setValue(badge, 1)
      else app.reddot.removeNode(badge)
    }
  }
}
