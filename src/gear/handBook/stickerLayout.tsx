/*
 * Lays out the sticker in two sizes, a cell for the album's list and a large one for windows. The
 * names in `bind` and `bindNode` are fields of `Sticker` and `Poster`, whose methods fill them, so
 * a rename has to be made on both sides. In both, the figure stands inside a `Mask` that cuts it
 * off at the sides and below.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { AlphaAnim } from '@/ui/widgets/loops'
import { Poster } from './poster'
import { Sticker } from './sticker'

/**
 * The masks are 196 wide, which leaves 5 of the paper free on either side of a figure.
 */
const W = 206
/**
 * Half of it is 134, while the cell's mask reaches up to 77 + 95 = 172, so a figure can rise 38
 * above the paper.
 */
const H = 268

/** Hats stand out over the upper rim. */
export const StickerCell = () => (
  <Sticker name="sticker" w={W} h={H}>
    <Part
      bindNode="glow"
      part="Album:glow"
      y={2}
      w={W + 22}
      h={H + 22}
      use={<AlphaAnim alphaMin={190} duration3={0.3} />}
    />
    <Part bind="paper" part="Album:place" w={W} h={H} />
    <node y={77} w={196} h={190} use={<Mask />}>
      <node y={-110} scale={1.08}>
        <LoadNode bind="figure" />
      </node>
    </node>
    <Icon bind="relic" y={48} w={136} h={136} />
    <Part bindNode="peel" part="Album:peel" x={72} y={103} w={66} h={66} />
    <LangTitle bind="caption" y={-34} w={176} h={28} size={20} edge={0} />
    <Stars bindNode="Star" y={-65} scale={0.72} />
    <Stars bindNode="ShiningStar" y={-65} scale={0.72} use={<AlphaAnim duration3={0.1} />} />
    <node bindNode="activeBtn" y={-97}>
      <Piece bindNode="plate" piece="btn-yellow" y={-2} w={150} h={50} />
      <Picture bindNode="apple" icon="atlas-Album:apple" x={-24} w={34} h={34} />
      <LangTitle bind="points" w={130} h={30} size={24} />
    </node>
  </Sticker>
)

/** A sticker as large as a window allows, on which somebody moves. `bind` gives the `Poster`. */
export const LargeSticker = (props: NodeProps) => (
  <Poster scale={1.5} {...props}>
    <Part bind="paper" part="Album:sticker1" w={W} h={H} />
    <node y={80} w={196} h={200} use={<Mask />}>
      <node y={-113} scale={1.08}>
        <LoadNode bind="figure" />
      </node>
    </node>
    <LangTitle bind="caption" y={-34} w={176} h={28} size={20} edge={0} />
    <Stars bindNode="starLabel" y={-80} />
    <LangTitle bind="note" y={-80} w={170} h={30} size={21} />
  </Poster>
)
