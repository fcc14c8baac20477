/** What the upgrade box is about. */
export enum UpgradeType {
  /** Asks whether the drone shall break through. */
  UT_DRONE_BREAKUP = 4,
  UT_DRONE_BREAKUP_RESULT,
}

export interface AttUpgradeData {
  upType: UpgradeType
  /** Breakthroughs of the drone so far. */
  section: number
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.ATT_UPGRADE_BOX]: [data: AttUpgradeData]
  }
}
