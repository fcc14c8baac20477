import { PartnerRace } from '@/partner/partnerData'

const races = new Map([
  ['Defend', PartnerRace.PR_DEFEND],
  ['Fight', PartnerRace.PR_FIGHT],
  ['Shoot', PartnerRace.PR_SHOOT],
  ['Survival', PartnerRace.PR_SURVIVE],
])

/** The race that a tab of `RaceTabs` stands for, null for all. */
export const raceOf = (tab: string) => races.get(tab) ?? null
