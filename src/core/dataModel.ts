import { EventTarget } from '@/engine/events'
import type { Id, SC_Base } from '@/net/messages'
import { app } from './app'

/** Holds what the player has of one feature and tells when it changes. */
export class DataModel extends EventTarget {
  onInit() {}
  onRelease() {}

  /** Handles a reply or push that the server agreed to. */
  hear<Reply extends SC_Base>(id: Id<Reply>, handler: (reply: Reply) => void) {
    app.net.hear(id, handler, this)
  }
}

/**
 * The models by their keys. Each model adds itself where it stands:
 * `declare module '@/core/dataModel' { interface DataModels { Mail: MailDataModel } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the models
export interface DataModels {}

export class DataModelManger {
  private models = new Map<string, DataModel>()

  /** Does nothing when the key is taken. The model can't find itself during its own `onInit`. */
  Create<K extends keyof DataModels>(modelClass: new () => DataModels[K], key: K) {
    if (this.models.has(key)) return
    const model: DataModel = new modelClass()
    model.onInit()
    this.models.set(key, model)
  }

  /** The type says "there", since nearly every caller runs after the start; before that it is null. */
  Get<K extends keyof DataModels>(key: K) {
    return (this.models.get(key) ?? null) as DataModels[K]
  }

  /** Drops what a target hears from any model. */
  targetOff(target: unknown, rests = false) {
    for (const model of this.models.values()) model.targetOff(target, rests)
  }
}
