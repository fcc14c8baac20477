import { app, tables } from '@/core/app'
import { MUSIC } from '@/core/audio'
import { GameEvent } from '@/core/gameEvent'
import { BaseProcedure } from '@/core/procedure'
import { BEFORE_UPDATE, director } from '@/engine/director'
import { applyVolumes } from '@/player/settings/volumes'
import { groupNames } from '@/ui/groups'
import { keepLessons } from '@/ui/guide/guideline'
import { watchTaps } from '@/ui/sight/taps'
import { UIID } from '@/ui/uiid'
import { CityProcedure } from './cityProcedure'

const MASK = 'ui/mask'

/** Sets up what every screen needs: layers, word filter, sound and the overlays that are always there. */
export class MainProcedure extends BaseProcedure {
  override onEnter() {
    keepLessons()
    const { ui, sensitiveWord } = app
    for (const name of groupNames) ui.AddGroup(name)
    watchTaps()
    sensitiveWord.addWords(tables.black_words.getDataList().map(({ blackWords }) => blackWords))
    startAudio()
    ui.Open('AAAMsgBox', UIID.MESSAGE_BOX, true)
    ui.Open('TIPS', UIID.TIPS_UI, true)
    ui.Open('Mask', MASK, true)
    ui.Open('ClickEffect', UIID.ClickView, true)
    ui.Open('Guide', UIID.Guideline, true)
    ui.Open('Waiting', UIID.Waiting, false)
    // The layers alone fill a slow phone's frame.
    director.once(BEFORE_UPDATE, () => app.procedure.Change(CityProcedure))
  }

  override onQuit() {
    app.ui.Close('UI')
  }
}

function startAudio() {
  const { audio } = app
  audio.AddGroup('background')
  audio.AddGroup('effect')
  // Sooner, it would take the line and the processor from what the curtain waits for.
  app.gameEvent.once(GameEvent.CURTAIN_OPENS, () => audio.Play('background', MUSIC, true))
  applyVolumes()
}
