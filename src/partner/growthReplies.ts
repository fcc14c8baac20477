/*
 * Registers what the partner model does with each message about growth. Most handlers find the
 * partner by the id in the message and write the new values into the same object, naming the event
 * that belongs to it, so screens holding that object see the change when they redraw. Rebirth
 * resets a partner in place, and a synthesized one is introduced in a box.
 */
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import { UIID } from '@/ui/uiid'
import * as MSG_PARTER from './messages'
import type { PartnerDataModel } from './partnerDataModel'
import { partnerEvent } from './partnerEvents'

/** Keeps the partners current as they grow. */
export function hearGrowth(model: PartnerDataModel) {
  // Clearing `_break` lets dueBreak find a breakthrough whose breakLevel is exactly the new level.
  model.hear(MSG_PARTER.MsgId_PartnerLevelUp, ({ id, lv }: MSG_PARTER.SC_UpdateLevel) =>
    model.change(id, partnerEvent.LevelUP, partner => Object.assign(partner, { lv, _break: 0 })),
  )
  // The level stays the same, so `_break` is what tells dueBreak that this one is done; otherwise
  // it would be due again at once.
  model.hear(MSG_PARTER.MsgId_PartnerBreakLv, ({ id, section }: MSG_PARTER.SC_BREAK_LEVEL) =>
    model.change(id, partnerEvent.BreakLvUp, partner => Object.assign(partner, { section, _break: 1 })),
  )
  model.hear(MSG_PARTER.MsgId_PartnerUpStar, ({ id, star }: MSG_PARTER.SC_UpStar) =>
    model.change(id, partnerEvent.StarUP, partner => Object.assign(partner, { star })),
  )
  model.hear(MSG_PARTER.MsgId_PartnerAttUpgrade, ({ petId, att, ff, levelGain }: MSG_PARTER.SC_ATT_UPDATE) =>
    model.change(petId, partnerEvent.AttUpgrade, partner => Object.assign(partner, { att, ff, levelGain })),
  )
  model.hear(MSG_PARTER.MsgID_GeneLvUp, ({ petId, gene_level }: MSG_PARTER.SC_GENE_LVUP) =>
    model.change(
      petId,
      partnerEvent.GeneLvUp,
      partner => Object.assign(partner, { gene_level }),
      'SC_OnGeneLvUp error! can not find partner with id is {0}',
    ),
  )
  model.hear(MSG_PARTER.MsgID_GeneSkillUp, ({ petId, cid, idx }: MSG_PARTER.SC_GENE_SKILL_UP) =>
    model.change(
      petId,
      partnerEvent.GeneSkillAcitve,
      partner => {
        // A partner without gene skills may have no list yet.
        partner.gene_skill ??= []
        // Each cid may be there once; a repeated message is logged and adds nothing.
        if (partner.gene_skill.some(skill => skill.cid === cid)) {
          logger.error('SC_OnGeneSkillUp error! skill is allready exist with skill cid is ', cid)
          return false
        }
        partner.gene_skill.push({ cid, idx })
      },
      'SC_OnGeneSkillUp error! can not find partner with id is {0}',
    ),
  )
  // Only the place of a known skill changes. The log tells a missing partner from a missing skill.
  model.hear(MSG_PARTER.MsgID_GeneSKillChange, ({ petId, cid, idx }: MSG_PARTER.SC_GEME_SKILL_CHANGE) => {
    const partner = model.GetPartnerByID(petId)
    const skill = partner?.gene_skill?.find(chosen => chosen.cid === cid)
    if (skill) skill.idx = idx
    else if (!partner) logger.error('SC_OnGeneSkillChange error! can not find partner with id is ', petId)
    else logger.error('SC_OnGeneSkillChange error! skill is not exist! skill cid is ', cid)
  })
  model.hear(MSG_PARTER.MsgId_PartnerSkinWear, ({ petId, cid }: MSG_PARTER.SC_SKIN_WEAR) => {
    const partner = model.GetPartnerByID(petId)
    // Without this check a repeated message would announce the same look again.
    if (!partner || partner.pet_skin === cid) return
    partner.pet_skin = cid
    model.emit(partnerEvent.SkinWear, petId)
  })
  model.hear(MSG_PARTER.MsgID_ReBorn, ({ id }: MSG_PARTER.SC_PARTNER_REBORN) => {
    const partner = model.GetPartnerByID(id)
    if (!partner) return logger.error('未找到重生的伙伴 ', id)
    // The gear of the first level, one cid for each slot, in the order of `equi`. Pieces are reset
    // in place, and the stars are left as they are.
    const firstItems = tables.equip_level.get(1)!.equipCid
    partner.lv = 1
    partner.section = 0
    partner.equi.forEach((piece, slot) => {
      piece.lv = 1
      piece.cid = firstItems[slot]
    })
  })
  // Each is introduced, however soon the next one comes.
  let introduced: Promise<void> = Promise.resolve()
  model.hear(MSG_PARTER.MsgId_SynthesisPartner, ({ cid }: MSG_PARTER.SC_PARTNER_SYNTHESIS) => {
    const partner = model.GetPartnerByCID(cid)
    if (!partner) return
    // Each box waits for the promise of the one before. The partner is looked up when the message
    // arrives, not when his turn comes.
    introduced = introduced.then(() => app.ui.Open('NewPartnerBox', UIID.NewParterView, false, partner))
  })
}
