import type { PartnerData, PartnerRace } from '../partnerData'

/** Whose partners the growth screen shows. */
export enum PartnerGrowViewType {
  PGV_IN_FORMATION,
  PGV_IN_PARTNER_LIST,
  /** To look at only. */
  PGV_IN_OTHER_PLAYER,
}

/** Where the growth screen was opened from. It gets this as JSON text. */
export class PartnerGrowComeFrom {
  constructor(
    /** Place in the list of partners. */
    public index: number,
    public viewType: PartnerGrowViewType,
    public raceFliter: PartnerRace | null = null,
    /** Place of the tab to begin with: level, gear, stars, gems, genes, looks. */
    public goToTabIdx: number | null = null,
  ) {}
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** The formation needs no list. */
    [UIID.PARTNER_GROW]: [comeFrom: string, partners?: PartnerData[]]
  }
}
