/*
 * Fills `app` with the services that the rest of the game reaches through it, and drives three of
 * them every frame. `app.restart` closes the connection and has the director start over; the
 * `RESTART` event then runs `release`, which stops what the old run left going. Each load makes
 * new services and registers `release` again.
 */
import { set_battle_pause } from '@/battle/pause'
import { app } from '@/core/app'
import { AudioModule } from '@/core/audio'
import { DataModelManger } from '@/core/dataModel'
import { Localization } from '@/core/localization'
import { ProcedureManger } from '@/core/procedure'
import { atlasCache } from '@/core/res/atlasCache'
import { NodeManager } from '@/core/res/nodeManager'
import { ResLoader } from '@/core/res/resLoader'
import { SensitiveWordTool } from '@/core/sensitiveWord'
import { StorageManager } from '@/core/storage'
import { Component } from '@/engine/component'
import { director, RESTART } from '@/engine/director'
import { EventTarget } from '@/engine/events'
import { timer } from '@/engine/timer'
import { HttpClient } from '@/net/httpClient'
import { NetHelper } from '@/net/netHelper'
import { reddotManager } from '@/ui/reddotManager'
import { UIModule } from '@/ui/uiModule'

/** Makes the shared services and gives each its part of every frame. It lives as long as the run. */
export class Application extends Component {
  override onLoad() {
    // Opens the way for the next restart, as `restart` does nothing while this is set.
    app.isRestart = false
    app.res = new ResLoader()
    app.gameEvent = new EventTarget()
    app.net = new NetHelper()
    app.procedure = new ProcedureManger()
    app.datamodel = new DataModelManger()
    app.storage = new StorageManager()
    // This storage has a fixed user from the start; `user_storage` has none set here.
    app.storage.setUser('sys_0.1')
    app.user_storage = new StorageManager()
    app.localization = new Localization()
    app.node = new NodeManager()
    app.http = new HttpClient()
    app.timer = new timer()
    app.audio = new AudioModule()
    app.ui = new UIModule()
    app.reddot = new reddotManager()
    app.sensitiveWord = SensitiveWordTool.GetInst()
    app.restart = restart
    app.checkVersion = ok => ok(true)
    // Registered once per load, so clean-ups do not pile up over several restarts.
    director.once(RESTART, release)
  }

  override update() {
    atlasCache.runTick()
    app.audio.tick()
    app.node.tick()
  }
}

function restart() {
  // A second call during a restart is ignored.
  if (app.isRestart) return
  app.isRestart = true
  // The next run logs in afresh.
  app.net.Protocol.key = null
  app.net.node.close()
  director.restart()
}

/**
 * Battle pause and `atlasCache` live in their modules and are not remade by `onLoad`, so they are
 * reset here. The timers are cleared before a new `timer` takes the old one's place.
 */
function release() {
  set_battle_pause(false)
  app.timer.clearTimer()
  atlasCache.clear()
  app.audio.Release()
}
