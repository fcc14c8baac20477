/*
 * Applies the server's gear messages to the partners in the model: equipment, medicine, relics and
 * gems. Nearly every handler hands `model.change` the partner's id, the event to tell and a
 * function that edits the partner's record. The star-up of a relic goes its own way, because a
 * relic need not have a wearer. Handlers write what the server sent and calculate nothing
 * themselves.
 */
import { deleteItem } from '@/core/lists'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { Equip, PartnerData } from '@/partner/partnerData'
import type { PartnerDataModel } from '@/partner/partnerDataModel'
import { partnerEvent } from '@/partner/partnerEvents'
import { showRewards } from '@/ui/reward/showRewards'
import * as MSG_GEAR from './messages'

const medicineEvents = {
  [MSG_GEAR.MsgId_MedicineActivation]: partnerEvent.MedicineActivation,
  [MSG_GEAR.MsgId_MedicineLvUp]: partnerEvent.MedicineLvUp,
  [MSG_GEAR.MsgId_MedicineConvert]: partnerEvent.MedicineConvert,
  [MSG_GEAR.MsgId_MedicineAttSave]: partnerEvent.MedicineAttSave,
}

/**
 * Pieces that the reply does not name stay the same objects, and those that the partner does not
 * wear are ignored. With pieces 1, 2, 3 and a reply about 2, the new list is old 1, new 2, old 3.
 */
const replacePieces = (partner: PartnerData, pieces: Equip[]) => {
  partner.equi = partner.equi.map(piece => pieces.find(({ id }) => id === piece.id) ?? piece)
}

/** The partner stays as he is. */
function missing(text: string, partner: number, gem: number) {
  // The text takes the partner's id for {0} and the gem's cid for {1}. The false goes back to
  // `model.change` as the result of the edit.
  logger.error(format(text, partner, gem))
  return false
}

/** Keeps current what the partners wear. */
export function hearGear(model: PartnerDataModel) {
  // ---- equipment
  model.hear(MSG_GEAR.MsgId_EquipEnhancementAll, ({ petId, info }) =>
    model.change(petId, partnerEvent.EquipEnhanced, partner => replacePieces(partner, info)),
  )
  // A box that shows the piece keeps its record.
  model.hear(MSG_GEAR.MsgId_EquipEnhancementSingle, ({ petId, info }: MSG_GEAR.SC_ENHANGCEMENT_SINGLE) =>
    model.change(petId, partnerEvent.EquipEnhanced, ({ equi }) => {
      const piece = equi.find(({ id }) => id === info.id)
      // Only these two fields are taken over; the rest of the piece stays. An unknown id changes
      // nothing.
      if (piece) Object.assign(piece, { lv: info.lv, cid: info.cid })
    }),
  )
  model.hear(MSG_GEAR.MsgId_EquipReset, ({ petId, info, drop }: MSG_GEAR.SC_EQUIP_RESET) => {
    model.change(petId, partnerEvent.EquipReset, partner => {
      replacePieces(partner, info)
      showRewards(drop)
    })
  })

  // ---- medicine
  for (const [id, event] of Object.entries(medicineEvents)) {
    // Object keys are strings, so the message id has to become a number again. Each of the four
    // replies brings the whole medicine record, which replaces the old one.
    model.hear(Number(id), ({ petId, medicine }: MSG_GEAR.SC_MEDICINE) =>
      model.change(petId, event, partner => Object.assign(partner, { medicine })),
    )
  }

  // ---- relics
  model.hear(MSG_GEAR.MsgId_Holy_StarUp, ({ petId, holy, drop }: MSG_GEAR.SC_HOLY_STAR_UP) => {
    // Without a petId, or with one that the model does not know, the relic has no wearer. The
    // event then carries the key of the first drop instead, or null if nothing dropped.
    const wearer = petId ? model.GetPartnerByID(petId) : null
    if (wearer) wearer.holy = holy
    model.emit(partnerEvent.HolyStarUp, wearer, wearer ? null : (drop?.[0]?.key ?? null))
  })
  model.hear(MSG_GEAR.MsgId_Holy_Remove, ({ petId }: MSG_GEAR.SC_HOLY_REMOVE) =>
    model.change(petId, partnerEvent.HolyRemove, partner => Object.assign(partner, { holy: 0 })),
  )
  model.hear(MSG_GEAR.MsgId_Holy_WEAR, ({ petId, holy, pet }: MSG_GEAR.SC_HOLY_WEAR) =>
    model.change(petId, partnerEvent.HolyWear, partner => {
      // `pet` is the partner who has to give the relic up, if there is one. His slot is emptied so
      // that one relic is not worn twice.
      partner.holy = holy
      const before = pet ? model.GetPartnerByID(pet) : null
      if (before) before.holy = 0
    }),
  )

  // ---- gems
  model.hear(MSG_GEAR.MsgId_GemEquip, ({ petId, typ, cid }: MSG_GEAR.SC_GEM_EQUIP) =>
    model.change(
      petId,
      partnerEvent.GemEquip,
      partner => {
        partner.gem_stone ??= []
        // A partner wears one gem of each typ. If typ 2 holds cid 11 and the reply says typ 2, cid
        // 15, that entry changes to 15 and no second one is added.
        const worn = partner.gem_stone.find(gem => gem.typ === typ)
        if (worn) worn.cid = cid
        else partner.gem_stone.push({ cid, typ })
      },
      '未找到装备宝石的伙伴 {0}',
    ),
  )
  model.hear(MSG_GEAR.MsgId_GemRemove, ({ petId, cid }: MSG_GEAR.SC_GEM_REMOVE) =>
    model.change(
      petId,
      partnerEvent.GemRemove,
      partner => {
        // The reply has no typ, so the gem is found by its cid; of two equal ones the first goes.
        const worn = partner.gem_stone?.find(gem => gem.cid === cid)
        if (!worn) return missing('未找到伙伴装备的宝石  伙伴ID:{0} 宝石CID{1}', petId, cid)
        deleteItem(partner.gem_stone!, worn)
      },
      '未找到卸载宝石的伙伴 {0}',
    ),
  )
  model.hear(MSG_GEAR.MsgId_GemLvUp, ({ petId, cid, new_cid }: MSG_GEAR.SC_GEM_LV_UP) =>
    model.change(
      petId,
      partnerEvent.GemLvUp,
      partner => {
        const worn = partner.gem_stone?.find(gem => gem.cid === cid)
        if (!worn) return missing('未找到伙伴升级的宝石  伙伴ID:{0} 宝石CID{1}', petId, cid)
        // Changed in place, so the gem keeps its typ and its position in the list.
        worn.cid = new_cid
      },
      '未找到升级宝石的伙伴 {0}',
    ),
  )
}
