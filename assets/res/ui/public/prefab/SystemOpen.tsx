/*
 * Lays out the scene that presents new features. They appear on springs between the back and the
 * front of a parcel, and `Places` holds the spots on the main screen that belong to them.
 * `PreviewSystem` gets `Feature` as the pattern for one feature and `systemRoot` as the row to
 * hold them.
 */
import { Shape } from '@/engine/pictures/shape'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { PreviewSystem } from '@/ui/boxes/previewSystem'
import { Dweller } from '@/ui/figures/dweller'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Confetti } from '@/ui/widgets/confetti'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { SwayAnim } from '@/ui/widgets/loops'

/** One new feature on its spring. */
const Feature = () => (
  <node w={250} h={220}>
    <node name="spring" y={-72} use={<SwayAnim duration={0.7} />}>
      <Part part="Story:spring" ay={1} scaleY={1.1} />
    </node>
    <Part part="Story:burst-yellow" />
    <Icon name="icon" y={4} w={150} h={150} />
  </node>
)

/** Where the features live on the main screen: from its upper edge, from its lower one, and beside its middle. */
const Places = () => (
  <node bind="target" use={<FullScreen />}>
    <Top name="point3" x={326} top={40} />
    <Top name="point7" x={-310} top={262} />
    <Top name="point6" x={-310} top={452} />
    {/* Unfolds the offers. */}
    <Top name="point8" x={-254} top={164} />
    <Top name="point12" x={214} top={168} />
    <Top name="point10" x={310} top={168} />
    <Top name="point9" x={310} top={262} />
    <Top name="point11" x={310} top={358} />
    <Bottom name="point2" x={-180} bottom={66} />
    <Bottom name="point4" x={300} bottom={66} />
    <Bottom name="point5" x={-304} bottom={204} />
    <node name="point1" x={-344} y={40} />
  </node>
)

/**
 * The order of the children is the order of the layers: `parcel-back` comes before `systemRoot`
 * and `parcel` after it, so the features seem to stand inside the parcel. `Shade`, `root` and
 * `front` share the bind name `stage`, so they belong to one group although the features lie
 * between them. `Shade` measures 2000 by 4000 to catch a tap beside the picture and call `leave`,
 * and its `pressScale` of 1 keeps it from changing size under the finger. The points in `Places`
 * draw nothing and serve as positions.
 */
export default (
  <PreviewSystem systemItem={<Feature />}>
    <Button name="Shade" bindNode="stage" w={2000} h={4000} pressScale={1} disabledAudio onClick="leave" />
    <node name="root" bindNode="stage">
      <node w={2000} h={4000} use={<Shape color={0x2a1636} strength={0.74} />} />
      <Piece piece="rays" y={70} w={1100} h={1100} opacity={110} />
      <node use={<Confetti />} />
      <Dweller who="drone" action="idle01" y={420} scale={1.7} />
      <node y={330} use={<SwayAnim duration={1.2} swing={1.5} />}>
        <Part name="sign" part="Story:sign" scale={1.12}>
          <LangTitle langId="systemopen.新功能" y={4} w={450} h={68} size={46} />
        </Part>
      </node>
      <Part part="Story:parcel-back" y={-137} />
    </node>
    <Arrange bind="systemRoot" y={80} />
    <node name="front" bindNode="stage">
      <Part part="Story:parcel" y={-256} />
      <Title bind="systemTips" y={-271} w={380} h={56} size={36} angle={1} />
      <LangText
        bind="closeTips"
        langId="SystemOpen.CloseTips"
        y={-376}
        w={360}
        h={40}
        fill="#5a2c1c"
        size={26}
      />
    </node>
    <Places />
  </PreviewSystem>
)
