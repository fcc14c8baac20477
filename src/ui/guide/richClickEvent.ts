import { Component } from '@/engine/component'
import type { EventId } from '@/engine/events'
import { RichText } from '@/engine/pictures/richText'

/** Tells its node when somebody taps a link of the text, with the link's parameter. */
export class RichClickEvent extends Component {
  static requires = [RichText]
  static readonly event = { RichTextClick: 'RichTextClick' as EventId<[param?: string]> }

  override onLoad() {
    this.getComponent(RichText)!.onLink.add(this.onClicked, this)
  }

  onClicked(_event: string, param?: string) {
    this.node.emit(RichClickEvent.event.RichTextClick, param)
  }
}
