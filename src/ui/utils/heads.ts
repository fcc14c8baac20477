import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'

export const DefaultHead = 'atlas-HeadIcon:head_test'

/** The skin of a partner record, or the one that the player's own partner of this id wears. */
export function GetSkinConfig(partner?: number | Pick<PartnerData, 'pet_skin'> | null) {
  if (!partner) return
  if (typeof partner === 'object') return tables.pet_skin.get(partner.pet_skin)
  const own = app.datamodel.Get('Partner').GetPartnerByCID(partner)
  const skin = own?.pet_skin ?? tables.pet.get(partner)?.initSkin
  return skin ? tables.pet_skin.get(skin) : undefined
}

/** A player's head: a web address, a partner's portrait, or the default. */
export function GetHeadIcon(head: string) {
  if (head.includes('http')) return head
  if (Number(head) === 0) return DefaultHead
  const skin = tables.pet.get(Number(head))?.initSkin
  return (skin && ConfigUtil.get_pet_icon(skin)) || DefaultHead
}
