/** Whose attributes a box lists; each has a screen of its own. */
export enum AttributeViewMode {
  AT_PARTNER,
  AT_VEHICLE,
  AT_GEM,
  AT_GENE,
}
