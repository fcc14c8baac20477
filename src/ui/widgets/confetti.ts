/*
 * Creates its papers once on loading and starts an endless fall for each whenever it is enabled.
 * Disabling stops those tweens, so showing it again never runs two falls on one paper.
 */
import { Component } from '@/engine/component'
import { Node } from '@/engine/node'
import { Shape } from '@/engine/pictures/shape'
import { screen } from '@/engine/screen'
import { Tween, tween } from '@/engine/tween'

const COLORS = [0xffce3a, 0xff6a5a, 0x6ccb45, 0x3fa6f5, 0xd98cff, 0xffffff]
const COUNT = 44

/** Paper that rains over the whole screen. */
export class Confetti extends Component {
  override onLoad() {
    for (let i = 0; i < COUNT; i++) {
      const paper = new Node('paper')
      // Widths cycle through 9, 13 and 17, heights through 14, 17, 20 and 23, so a pair of sizes
      // returns only after 12 papers.
      paper.setContentSize(9 + (i % 3) * 4, 14 + (i % 4) * 3)
      paper.addComponent(Shape).color = COLORS[i % COLORS.length]
      this.node.addChild(paper)
    }
  }

  override onEnable() {
    for (const paper of this.node.children) this.rain(paper)
  }

  override onDisable() {
    for (const paper of this.node.children) Tween.stopAll(paper)
  }

  /**
   * Chance is drawn once per call, so a paper repeats its own path until it is enabled again.
   */
  private rain(paper: Node) {
    const top = screen.height / 2 + 40
    const x = (Math.random() - 0.5) * screen.width
    const sway = 20 + 40 * Math.random()
    const turns = 2 + 4 * Math.random()
    paper.setPosition(x, top)
    tween(paper)
      .delay(2.5 * Math.random())
      .to(
        2.6 + 2 * Math.random(),
        { y: -top, angle: 360 * (Math.random() - 0.5) },
        {
          onUpdate(node, part) {
            // `part` goes from 0 to 1 over the fall. The cosine also turns negative, which flips
            // the paper over.
            node.x = x + sway * Math.sin(part * turns * 2)
            node.scaleY = Math.cos(part * turns * 6)
          },
        },
      )
      .set({ y: top })
      .repeatForever()
      .unTimeScale()
      .start()
  }
}
