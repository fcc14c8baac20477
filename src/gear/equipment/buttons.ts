/** Backs of the buttons in the toy shop. */
export const BUTTONS = {
  go: 'atlas-Equipment:g_xingxiangmu_beijingdiban004',
  quiet: 'atlas-Equipment:g_xingxiangmu_beijingdiban004b',
  special: 'atlas-Equipment:g_xingxiangmu_beijingdiban005',
  grey: 'atlas-Equipment:g_xingxiangmu_beijingdiban006',
}
