/** Whether a chip can only be looked at. */
export enum FirmViewType {
  FT_VIEW,
  FT_OPERATE,
}
