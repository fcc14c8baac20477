/*
 * Reuses the whole Attributes layout, supplying only a title key.
 */
import { Attributes } from '@/partner/info/attributeLayout'

export default <Attributes title="pView.GeneAttTitle" />
