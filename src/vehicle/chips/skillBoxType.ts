export enum FirmwareSkillBoxType {
  /** The player chooses one skill. */
  ST_SELECT,
  /** He chooses several that a new chip keeps. */
  ST_RETAIN,
}
