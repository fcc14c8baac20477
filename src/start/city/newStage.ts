import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { offerFirstCharge } from '@/player/mainScreen/firstChargeOffer'
import { surprise, whenFree } from '@/ui/sight/free'
import { systemOpen } from '@/ui/systemOpen'
import { UIID } from '@/ui/uiid'
import { askForCamp } from './requests'

/** What a newly reached stage brings: new features, and the offer of a first top-up. */
export function onNewStage() {
  const stage = app.datamodel.Get('MainLine').dup_cid
  const features = systemOpen.getPreviewSystem(stage)
  if (features.length) whenFree(() => surprise('FloatBox', UIID.previewSystem, true, features))
  if (app.ui.IsOpen('Battle', UIID.BATTLE)) return
  askForCamp()
  if (tables.system_open_limit.get(Feature.FIRST_CHARGE)?.openlimit[1] === stage) offerFirstCharge()
}
