import type { PartnerData } from '@/partner/partnerData'

/** Pages of the relic screen: the wall of relics, or one of them. */
export enum HolyPageType {
  PT_BAG,
  PT_WEAR_STARUP,
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** For a partner, or for a relic of the bag. */
    [UIID.Holy]: [page?: HolyPageType, partner?: PartnerData | null, relic?: number]
    [UIID.HolyInfoBox]: [relic: number, partner?: PartnerData]
  }
}
