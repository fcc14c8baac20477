import { Component } from '@/engine/component'

/** The page comes with a small picture of the title. It gives way to whatever the game draws first. */
export const leaveFirstPicture = () => globalThis.document?.getElementById('first')?.classList.add('gone')

/** Stands on the real title. */
export class TitleIsThere extends Component {
  override start() {
    // By then it was drawn.
    this.addTimer(1, 0, leaveFirstPicture)
  }
}
