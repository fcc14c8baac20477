/*
 * Darkens the screen except for a hole around what the player should touch, and points a finger at
 * it. A talk can be shown over this, and a clear layer can hold back touches with no darkness at
 * all. All three start inactive, and the guideline switches them on by their bound names.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Guideline } from '@/ui/guide/guideline'
import { Spotlight } from '@/ui/guide/spotlight'
import { Complete } from '@/ui/sight/complete'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Nudge } from '@/ui/widgets/loops'
import Talk from './Talk'

/**
 * Full path of a frame in the story atlas.
 */
const cut = (name: string) => `res/ui/atlas/atlas-Story:${name}`
/** Larger than any screen. */
const ALL = { w: 2000, h: 4000 }

/**
 * The mask is inverted, so the dark and its input block apply outside the hole. The button lets
 * touches through, so the thing below still gets them while `onTouched` is told. `Nudge` moves an
 * inner node, which leaves the place of `finger` to the view.
 */
export default (
  <Guideline>
    <Spotlight bind="spotlight" active={false} late>
      <node bind="mask" use={<Mask inverted />}>
        <node bind="background" {...ALL} use={[<Shape color={0x2a1636} strength={0.7} />, <BlockInput />]} />
      </node>
      <Button bindNode="clickBtn" passThrough pressScale={1} disabledAudio onClick="onTouched" />
      <Sprite bindNode="edge" image={cut('hole')} sizeMode="fill" />
      <node bind="finger">
        <node use={<Nudge />}>
          <Sprite image={cut('finger')} ay={0.97} y={-30} scale={0.74} />
          <node bind="holder" y={-250}>
            <LoadNode bind="drone" scale={1.4} />
          </node>
        </node>
      </node>
    </Spotlight>
    <node bind="background2" active={false} {...ALL} use={<BlockInput />} />
    <node bind="talkRoot" active={false} late use={[<FullScreen />, <Complete isSurprise />]}>
      {Talk}
    </node>
  </Guideline>
)
