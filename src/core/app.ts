import type { Tables } from '@/config/tables'
import type { EventTarget } from '@/engine/events'
import type { timer } from '@/engine/timer'
import type { HttpClient } from '@/net/httpClient'
import type { NetHelper } from '@/net/netHelper'
import type { reddotManager } from '@/ui/reddotManager'
import type { UIModule } from '@/ui/uiModule'
import type { AudioModule } from './audio'
import type { DataModelManger } from './dataModel'
import type { Localization } from './localization'
import type { ProcedureManger } from './procedure'
import type { NodeManager } from './res/nodeManager'
import type { ResLoader } from './res/resLoader'
import type { SensitiveWordTool } from './sensitiveWord'
import type { StorageManager } from './storage'

/**
 * Where every part finds the shared services. It knows their types and none of their code:
 * the application object (`src/start/application.ts`) makes them when it loads.
 */
export class app {
  static res: ResLoader
  /** What everybody may hear about: the events of `GameEvent`. */
  static gameEvent: EventTarget
  static net: NetHelper
  static procedure: ProcedureManger
  static datamodel: DataModelManger
  /** Values of this device. */
  static storage: StorageManager
  /** Values of the role that plays. */
  static user_storage: StorageManager
  static localization: Localization
  static node: NodeManager
  static http: HttpClient
  static timer: timer
  static audio: AudioModule
  static sensitiveWord: SensitiveWordTool
  static ui: UIModule
  static reddot: reddotManager
  static tables: Tables
  static isRestart = false
  /** The server's clock, once the role is in the game. */
  static get serverData() {
    return app.datamodel.Get('serverTime')
  }
  /** Ends the run and begins a new one, once however many ask. */
  static restart: () => void
  /** Tells whether this client may go on: `ok(isLatest)` or `fail()`. */
  static checkVersion: (ok: (isLatest: boolean) => void, fail: () => void) => void
}

/** The published table set. */
export let tables: Tables

export const setTables = (set: Tables) => {
  tables = set
  app.tables = set
}
