import type { AttributeData } from '@/player/attributes'

/** What the upgrade box is about. */
export enum UpgradeType {
  UT_STARUP_RESULT = 1,
  /** Asks whether the partner shall break through. */
  UT_BREAKTHOUGH,
  UT_BREAKTHOUGH_RESULT,
  /** Asks whether the drone shall. */
  UT_DRONE_BREAKUP,
  UT_DRONE_BREAKUP_RESULT,
}

export type AttUpgradeData =
  | {
      upType: UpgradeType.UT_DRONE_BREAKUP | UpgradeType.UT_DRONE_BREAKUP_RESULT
      /** Breakthroughs of the drone so far. */
      section: number
    }
  | { upType: UpgradeType.UT_BREAKTHOUGH; partnerID: number }
  | {
      upType: UpgradeType.UT_BREAKTHOUGH_RESULT | UpgradeType.UT_STARUP_RESULT
      partnerID: number
      /** Attributes before. */
      prevAtts: AttributeData[]
    }

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.ATT_UPGRADE_BOX]: [data: AttUpgradeData]
  }
}
