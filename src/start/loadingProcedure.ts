/*
 * Creates the data models, then puts up the loading screen and gives it two callbacks:
 * prepareFight, and the step into the game. That step loads the code of the main procedure, calls
 * done and changes to it. The screen outlives the change and goes only when the curtain event
 * arrives.
 */
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { BaseProcedure } from '@/core/procedure'
import { SettingDataModel } from '@/core/settingDataModel'
import { assets, Prefab } from '@/engine/assets'
import { patiently } from '@/engine/patiently'
import { screen } from '@/engine/screen'
import { LoadingView } from '@/net/login/loadingView'
import { LoginDataModel } from '@/net/login/loginDataModel'
import { PlayerDataModel } from '@/player/playerDataModel'
import { GmDataModel } from '@/ui/gm/gmDataModel'
import { keepMessages } from '@/ui/overlays/messageBox'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { showFailure } from './failure'
import { loadCode } from './gameCode'
import { HotUpdate } from './hotUpdate'
import { prepareFight } from './prepareFight'

/** All that comes after the login. */
const game = () => import('./mainProcedure')

/** What the login needs, and the loading screen that carries it out. */
export class LoadingProcedure extends BaseProcedure {
  override onInit(done: () => void) {
    app.datamodel.Create(PlayerDataModel, 'Player')
    app.datamodel.Create(LoginDataModel, 'login')
    app.datamodel.Create(GmDataModel, 'gm')
    app.datamodel.Create(SettingDataModel, 'Setting')
    this.showScreen(done).catch(showFailure)
  }

  private async showScreen(done: () => void) {
    const prefab = await assets.load('resources', 'ui/Loading', Prefab)
    // This reference is given back in leave, so the prefab is held for as long as its node is on
    // the screen.
    prefab.addRef()
    const node = prefab.create()
    const view = node.getComponent(LoadingView)!
    view.version.text = HotUpdate.version
    const leave = () => {
      node.destroy()
      app.ui.emit(UIModule.event.ON_CLOSE, 'UI', UIID.LoadingView)
      prefab.decRef()
    }
    view.onReady = prepareFight
    view.callback = () => {
      // Registered before the main procedure is even loaded, so the event can't come too early to
      // be heard.
      app.gameEvent.once(GameEvent.CURTAIN, leave)
      keepMessages()
      // On a slow line the picture stays until there is something behind it.
      loadCode(game).then(({ MainProcedure }) => {
        done()
        app.procedure.Change(MainProcedure)
      }, showFailure)
    }
    screen.scene.addChild(node)
    node.worldPosition = screen.center
    // Begins to fetch the code while the player still looks at the screen. A failure is dropped
    // here because the callback asks for the same code again and hands its failure to showFailure.
    patiently(game).catch(() => {})
  }
}
