import { assets } from '@/engine/assets'
import { Component } from '@/engine/component'
import { AFTER_UPDATE, BEFORE_UPDATE, director } from '@/engine/director'
import { Sprite } from '@/engine/pictures/sprite'

/** The page comes with a small picture of the title. It gives way to whatever the game draws first. */
export const leaveFirstPicture = () => globalThis.document?.getElementById('first')?.classList.add('gone')

/** Stands on the real title, which a slow line may bring later than the loading bar. */
export class TitleIsThere extends Component {
  override async start() {
    // Whoever never gets the picture has to see the start button all the same.
    await Promise.resolve(assets.picture(this.getComponent(Sprite)!.image)).catch(() => {})
    // A frame begins when the last one was drawn, however long that took.
    director.once(AFTER_UPDATE, () => director.once(BEFORE_UPDATE, leaveFirstPicture))
  }
}
