import type { TableRecord } from '@/config/schema'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'

/** Shows for a moment how far a task is. */
export class ActivityToast extends View {
  /** Row of `operating_activities_prize`, 0 once its time is over. */
  cid = 0
  title!: LocalizationLable
  text!: LocalizationLable
  bar!: ProgressBar
  progress!: LocalizationLable
  unfinished!: Node
  done!: Node

  /** The bar of a toast that is there already moves. */
  show({ id, title, name, numb }: TableRecord<'operating_activities_prize'>, tgt: number) {
    const reached = Math.min(tgt, numb)
    this.title.Setl10Text(title)
    this.text.Setl10Text(name)
    this.progress.SetLangId('Pubiic.Prog', reached, numb)
    this.unfinished.active = reached < numb
    this.done.active = reached >= numb
    const progress = reached / numb
    if (this.cid === id) tween(this.bar).to(0.3, { progress }).unTimeScale().start()
    else this.bar.progress = progress
    this.cid = id
  }
}
