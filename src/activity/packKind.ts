/** `type` of a pack in `activity_buy`. */
export enum PackKind {
  /** Of the welfare centre. */
  DAILY_DEAL = 1,
  ACTIVITY,
  /** The player fills it himself. */
  OPTIONAL,
}
