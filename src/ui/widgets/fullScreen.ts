import { screen } from '@/engine/screen'
import { Fitted } from './fitted'

/** Makes its node as large as the screen. */
export class FullScreen extends Fitted {
  /** Free room above and below, for bars of the city. */
  top = 0
  bottom = 0
  /** Width to height that a picture keeps; what is too much stands over. */
  ratio = 0

  protected align() {
    const { node, top, bottom, ratio } = this
    const height = screen.height - top - bottom
    const width = screen.width
    node.setContentSize(Math.max(width, height * ratio), Math.max(height, ratio && width / ratio))
    node.y = (bottom - top) / 2
  }
}
