/*
 * Paints one cell of the album from a `StickerData`. `showSticker` sets both states of each part,
 * shown and hidden, so a cell can be filled again with another entry. The picture is either a
 * relic's icon or a figure frozen in a pose, and stars and points follow. `press` merely animates
 * and changes no data.
 */
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { tween } from '@/engine/tween'
import { showFigure } from '@/ui/figures/showFigure'
import { ACTION_STATE, Figure } from '@/ui/figures/skin'
import { GetEmptyCode, GetStarCode, SetEmptyStarShow, SetStarText } from '@/ui/utils/stars'
import { ListItem } from '@/ui/widgets/listItem'
import type { StickerData } from './volumes'

const frame = (name: string) => `res/ui/atlas/atlas-Album:${name}`
/** Nobody sticks a sticker in straight. */
const TILTS = [1.2, -1, 0.6, -0.8, 1, -1.3]
/** A moment in which everybody looks good. */
const POSE = 1 / 30

const isSameTier = (a: number, b: number) =>
  GetStarCode(a) === GetStarCode(b) && GetEmptyCode(a) === GetEmptyCode(b)

/** A sticker, or the place that waits for it. */
export class Sticker extends ListItem {
  paper!: Sprite
  glow!: Node
  peel!: Node
  figure!: LoadNode
  relic!: LoadSpriteAtlas
  caption!: LocalizationLable
  Star!: Node
  ShiningStar!: Node
  activeBtn!: Node
  plate!: Node
  apple!: Node
  points!: LocalizationLable

  showSticker(data: StickerData, index: number) {
    const { name, color, paper, isMissing, isReady, icon } = data
    this.paper.image = frame(isMissing ? 'place' : `sticker${paper}`)
    // The tilt hangs on the index, so a refresh doesn't make stickers wobble. Six values repeat:
    // index 7 gets `TILTS[1]`, which is -1.
    this.node.angle = isMissing ? 0 : TILTS[index % TILTS.length]
    for (const part of [this.glow, this.plate]) part.active = isReady
    // Needs a sticker that is already in and has a further step waiting; a first entry has nothing
    // to peel.
    this.peel.active = isReady && !isMissing
    this.btnCom!.deed = isReady ? 'stick' : 'look'
    this.caption.SetLangId(name)
    this.caption.lable!.fill = color
    this.relic.node.active = !!icon
    this.figure.node.active = !icon
    if (icon) {
      this.relic.Url = icon
      this.relic.getComponent(Sprite)!.gray = isMissing
    } else this.showFigure(data)
    this.showStars(data)
    this.showPoints(data)
  }

  /** Somebody presses it flat. */
  press() {
    tween(this.node)
      .to(0.08, { scale: 0.92 })
      .to(0.2, { scale: 1 }, { easing: 'backOut' })
      .unTimeScale()
      .start()
  }

  private showFigure({ look, model, isMissing }: StickerData) {
    const pose = (figure: Figure) => {
      figure.skeleton.freeze(figure.findAnimation(ACTION_STATE.IDEL)!, POSE)
      figure.isGray = isMissing
    }
    if (look) return showFigure(this.figure, look, pose)
    // Set before `Url`, so that the pose is not missed if loading ends at once.
    this.figure.onDone = ({ attachNode }) => pose(attachNode!.getComponent(Figure)!)
    this.figure.Url = `model/${tables.model_stencil.get(model!)!.model}`
  }

  private showStars({ stars }: StickerData) {
    this.Star.active = !!stars
    this.ShiningStar.active = !!stars?.waiting
    if (!stars) return
    const { count, waiting } = stars
    // `count` includes the waiting stars: 5 with 2 waiting leaves 3 entered. If more wait than
    // there are, the result stays 0.
    const entered = Math.max(0, count - waiting)
    if (waiting) SetStarText(this.ShiningStar, count, true)
    // Entered stars are drawn only when they share both codes with the full count. Otherwise empty
    // stars for `count` lie beneath the shining ones.
    if (isSameTier(entered, count)) SetStarText(this.Star, entered, true)
    else SetEmptyStarShow(this.Star, count)
  }

  private showPoints({ caption, score }: StickerData) {
    this.apple.active = !caption
    // Moves the number aside for the apple; a caption has no apple and stays in the middle.
    this.points.node.x = caption ? 0 : 18
    if (caption) this.points.SetLangId(caption)
    else this.points.SetLangId('Public.attVal1', score)
  }
}
