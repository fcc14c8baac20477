import { app } from '@/core/app'
import { BaseProcedure } from '@/core/procedure'
import { SettingDataModel } from '@/core/settingDataModel'
import { assets, Prefab } from '@/engine/assets'
import { screen } from '@/engine/screen'
import { LoadingView } from '@/net/login/loadingView'
import { LoginDataModel } from '@/net/login/loginDataModel'
import { PlayerDataModel } from '@/player/playerDataModel'
import { GmDataModel } from '@/ui/gm/gmDataModel'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { showFailure } from './failure'
import { HotUpdate } from './hotUpdate'
import { MainProcedure } from './mainProcedure'

/** What the login needs, and the loading screen that carries it out. */
export class LoadingProcedure extends BaseProcedure {
  override onInit(done: () => void) {
    app.datamodel.Create(PlayerDataModel, 'Player')
    app.datamodel.Create(LoginDataModel, 'login')
    app.datamodel.Create(GmDataModel, 'gm')
    app.datamodel.Create(SettingDataModel, 'Setting')
    this.showScreen(done).catch(showFailure)
  }

  override onEnter() {
    app.procedure.Change(MainProcedure)
  }

  override onQuit() {
    app.ui.targetOff(this)
  }

  private async showScreen(done: () => void) {
    const prefab = await assets.load('resources', 'ui/Loading', Prefab)
    prefab.addRef()
    const node = prefab.create()
    const view = node.getComponent(LoadingView)!
    view.version.text = HotUpdate.version
    view.callback = () => {
      app.ui.emit(UIModule.event.ON_CLOSE, 'UI', UIID.LoadingView)
      prefab.decRef()
      done()
    }
    screen.scene.addChild(node)
    node.worldPosition = screen.center
  }
}
