/*
 * Shows a picture story as a paper theatre: three stages of cut-outs, a frame in front, a title
 * sign and a flap carrying the text. Each stage is a `Stage` filled with still `Cut` pieces and
 * swaying `Puppet` ones, listed from back to front. `StoryView` receives the stages, title, text
 * and arrow by bind name, and a button over the whole page calls `next`. The first stage starts
 * active, the other two are late and start hidden.
 */
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { RichText } from '@/engine/pictures/richText'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Dweller } from '@/ui/figures/dweller'
import { RichTextEffect } from '@/ui/guide/richTextEffect'
import { StoryView } from '@/ui/guide/storyView'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { TEXT, TEXT_FONT } from '@/ui/kit/style'
import { Complete } from '@/ui/sight/complete'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { Beckon, SwayAnim } from '@/ui/widgets/loops'

/** Height of the flap in front; the stage begins above it. */
const FLAP = 300

/**
 * One name gives both the node name and the atlas picture. The remaining props are spread last, so
 * a caller can override either.
 */
const Cut = ({ cut, ...props }: NodeProps & { cut: string; children?: Children }) => (
  <Sprite name={cut} image={`res/ui/atlas/atlas-Story:${cut}`} {...props} />
)

/** A puppet whose stick ends at `y`. */
const Puppet = ({
  by = 1.6,
  after = 0,
  ...props
}: NodeProps & { cut: string; by?: number; after?: number }) => (
  <Cut
    ay={0}
    {...props}
    use={[<SwayAnim swing={by} duration={1.1 + after / 4} />, <Entrance way="up" delay={0.1 + after / 5} />]}
  />
)

/** Cotton wool on a thread; only tall phones show so much sky. */
const Wool = ({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) => (
  <node x={x} y={y} ay={1} use={<SwayAnim swing={2} duration={1.8 * scale} />}>
    <node y={160} w={3} h={320} use={<Shape color={0xfff4dc} />} />
    <Cut cut="wool" scale={scale} />
  </node>
)

/**
 * Size of one backdrop. The upright copy fills y 0 to 1120; the flipped one hangs from y 1120 with
 * a negative scale and so fills 1120 to 2240, with the seam at the shared edge.
 */
const BACK = { w: 720, h: 1120 }

/** The sky goes on above as in a mirror. `light` hangs in it, from the drone. */
const Stage = ({
  back,
  light,
  x,
  late,
  children,
}: {
  /**
   * File name under `res/ui/Battle/texture/`, used for both copies.
   */
  back: string
  /**
   * Cut name of the lamp, anchored by its top at y 742, just below the drone's y of 760.
   */
  light: string
  /**
   * Moves the lamp and the drone together, so the one stays under the other.
   */
  x: number
  /**
   * Starts the stage inactive and adds `Complete`. When omitted, the stage is active from the
   * start and gets no extra component.
   */
  late?: boolean
  children?: Children
}) => (
  <node bind="stages" active={!late} late={late} use={late ? <Complete /> : []}>
    <Sprite image={`res/ui/Battle/texture/${back}`} sizeMode="fill" ay={0} {...BACK} />
    <Sprite image={`res/ui/Battle/texture/${back}`} sizeMode="fill" ay={1} y={BACK.h} scaleY={-1} {...BACK} />
    <Cut cut={light} ay={1} x={x} y={742} use={<SwayAnim duration={1.4} />} />
    <Dweller who="drone" action="idle01" x={x} y={760} scale={1.25} />
    <Wool x={-170} y={950} />
    <Wool x={170} y={1000} scale={0.8} />
    {children}
  </node>
)

/**
 * A puppet's `after` staggers the queue. For `queue-4`, 0.8 gives a sway duration of 1.1 + 0.2 =
 * 1.3 and an entrance delay of 0.1 + 0.16 = 0.26. The road comes after the queue so that it covers
 * the stick ends, and the cat stands in front of the road.
 */
const Monday = () => (
  <Stage back="story-monday" light="sun-monday" x={20}>
    <Cut cut="pavement" ay={0} y={0} />
    <Puppet cut="bus-stop" x={282} y={50} by={0.5} />
    <Puppet cut="queue-1" x={-238} y={36} />
    <Puppet cut="queue-2" x={-92} y={42} after={0.5} />
    <Puppet cut="queue-3" x={54} y={34} after={0.2} />
    <Puppet cut="queue-4" x={190} y={40} after={0.8} />
    <Cut cut="road" ay={0} y={-30} />
    <Puppet cut="cat" x={-250} y={-84} after={0.4} />
    <Cut cut="alarmed" x={-152} y={112} scale={0.85} />
  </Stage>
)

/**
 * The two peeping figures precede the tarmac and are partly hidden by it; the finder and trolley
 * follow it and stand in front. The kerb comes last to cover their feet.
 */
const Night = () => (
  <Stage back="story-night" light="moon-cookie" x={-150} late>
    <Puppet cut="peep-1" x={-10} y={170} by={0.8} />
    <Puppet cut="peep-2" x={236} y={178} by={0.8} after={0.6} />
    <Cut cut="tarmac" ay={0} y={0} />
    <Puppet cut="finder" x={-176} y={30} />
    <Puppet cut="trolley" x={144} y={26} after={0.5} />
    <Cut cut="grumble" x={150} y={590} />
    <Cut cut="kerb" ay={0} y={-40} />
  </Stage>
)

/**
 * Same layering: the two `away` figures behind the street, the squad before it, the grass over the
 * squad's lower edge.
 */
const Sunrise = () => (
  <Stage back="story-sunrise" light="sun-egg" x={124} late>
    <Puppet cut="away-1" x={306} y={176} after={0.2} />
    <Puppet cut="away-2" x={216} y={170} after={0.7} />
    <Cut cut="street" ay={0} y={0} />
    <Puppet cut="squad" x={-50} y={8} by={1} />
    <Cut cut="grass" ay={0} y={-40} />
  </Stage>
)

/**
 * The band holding the stages has no height and sits `FLAP` above the bottom, so y 0 in a stage is
 * that line. The front frame reaches down to 280 and the flap's top edge to 316, which leaves no
 * gap between them. All three stages share one bind name, so keep their order. The tap button is
 * last so that it lies over everything else.
 */
export default (
  <StoryView>
    <node name="Page" use={<FullScreen />}>
      <Bottom bottom={FLAP} h={0}>
        <node use={<Grow above={0.5} zoom={0.05} />}>
          <Monday />
          <Night />
          <Sunrise />
        </node>
      </Bottom>
      <Cut cut="front" w={720} h={1280} use={<Stretch left={0} right={0} top={0} bottom={FLAP - 20} />} />
      <Top h={112} top={10}>
        <Cut cut="sign">
          <LangTitle name="RichText" bind="pageTitle" y={4} w={440} h={64} size={42} />
        </Cut>
      </Top>
      <Bottom h={FLAP}>
        <Cut cut="flap" ay={1} y={FLAP / 2 + 16} />
        <RichText
          name="RichText-001"
          family={TEXT_FONT}
          fill={TEXT}
          size={25}
          lineHeight={42}
          maxWidth={590}
          align="left"
          ax={0}
          ay={1}
          x={-274}
          y={115}
          use={<RichTextEffect bind="pageText" tailText="<b><color=#00ff00> _</color></b>" />}
        />
        <Cut bindNode="arrow" cut="next" x={300} y={-70} use={<Beckon />} />
      </Bottom>
      <Button
        name="DIANNAN"
        w={720}
        h={1280}
        pressScale={1}
        disabledAudio
        onClick="next"
        use={<FullScreen />}
      />
    </node>
  </StoryView>
)
