/*
 * Draws a conversation as seen from the driver's seat: the view outside, the visitor, the
 * windscreen, the dashboard, and over them the speech or a radio with answers. A tap anywhere
 * calls `onClick_Talk`, and a press on an answer calls `choose` with its index. The export is an
 * element, not a component, so the guide and the map place it as `{Talk}` under a node of their
 * own. Most layers hang in a `Bottom` without height, so their y counts from the lower edge of the
 * screen.
 */
import { LoadNode } from '@/core/res/loadNode'
import { LoadTexture } from '@/core/res/loadTexture'
import { RichText } from '@/engine/pictures/richText'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { RichTextEffect } from '@/ui/guide/richTextEffect'
import { TalkView } from '@/ui/guide/talkView'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK, TEXT, TEXT_FONT } from '@/ui/kit/style'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { FloatAnim, ScaleAnim, SwayAnim } from '@/ui/widgets/loops'

/**
 * Full path of a frame in the cab atlas.
 */
const cab = (name: string) => `res/ui/atlas/atlas-Cab:${name}`
/** Height of the shelf below the glass. */
const SHELF = 596
/** What is seen through the glass. */
const VIEW = { w: 760, h: 1120 }
/**
 * An answer takes up 96 with its gap; the height and the spacing both come from here.
 */
const KEY = { h: 88, gap: 8 }
/**
 * The answers stand around the middle one, so their placing holds for three and would be off
 * centre with another number.
 */
const ANSWERS = [0, 1, 2]

/**
 * Starts transparent, so nothing shows before a picture is there and the view raises the opacity.
 * There are two of these on the same spot, and two loaders for the visitor, so an old picture and
 * a new one can overlap. The lower edge is at 506, behind the dashboard, whose top is at 596.
 */
const Outside = ({ bind }: { bind: string }) => (
  <Sprite
    sizeMode="fill"
    {...VIEW}
    ay={0}
    y={SHELF - 90}
    opacity={0}
    use={[<LoadTexture bind={bind} />, <Grow above={0.5} zoom={0.08} />]}
  />
)

/**
 * The rim comes after the faces to cover their edges. Faces are 82 apart and 74 wide, which leaves
 * 8 between them.
 */
const Mirror = () => (
  <node x={150} y={-62} scale={0.92}>
    <Part part="Cab:mirror" />
    {[-82, 0, 82].map(x => (
      <Icon bind="listeners" x={x} y={-10} w={74} h={74} />
    ))}
    <Part part="Cab:mirror-rim" />
  </node>
)

/** `tail` is where the speaker stands; a voice from nowhere has none. */
const Box = ({ name, tail }: { name: string; tail?: number }) => (
  <node bindNode="boxes" name={name}>
    <Sprite image={cab('speech')} sizeMode="fill" w={692} h={196} />
    {tail === undefined ? null : <Part part="Cab:tail" x={tail} y={119} />}
    <RichText
      name="title"
      align="left"
      family={TEXT_FONT}
      fill={TEXT}
      size={31}
      lineHeight={40}
      maxWidth={620}
      ax={0}
      ay={1}
      x={-310}
      y={54}
      use={<RichTextEffect />}
    />
  </node>
)

/**
 * `i` counts from 0 while the names count from 1. The places are 96, 0 and -96 from top to bottom,
 * so the stack is 280 high and fits the radio's 316. Each key enters 0.05 later than the one above
 * it.
 */
const Answer = ({ i }: { i: number }) => (
  <Button
    bindNode="answers"
    name={`answer${i + 1}`}
    y={(1 - i) * (KEY.h + KEY.gap)}
    w={636}
    h={KEY.h}
    onClick={['choose', i]}
    use={[<Sprite image={cab('key')} sizeMode="fill" />, <Entrance delay={i * 0.05} />]}
  >
    <LangTitle name="title" bind="answerTexts" y={5} w={580} h={52} size={28} fill={INK} edge={0} />
  </Button>
)

/**
 * The full-screen button comes before the speech and the radio, so the answers lie above it and
 * get their own presses. A `Box` tests `tail` against undefined and not for truth, so a tail at 0
 * would still be drawn. Its text hangs from the upper left corner and grows down: from 54, three
 * lines of 40 end at -66, inside the box that ends at -98, and a fourth would not fit. The speech
 * ends at 328 and the radio at 324, so both can show together.
 */
export default (
  <TalkView>
    <node name="Page" use={[<FullScreen />, <BlockInput />]}>
      <Bottom h={0}>
        <Outside bind="background" />
        <Outside bind="background2" />
        <Piece piece="glow" y={SHELF + 230} w={900} h={900} opacity={170} />
      </Bottom>
      <Bottom h={0}>
        <node name="visitor" x={-10} y={SHELF - 84} scale={3.3} use={<Grow above={0.5} zoom={0.12} />}>
          <LoadNode bind="loadNode" />
          <LoadNode bind="loadNode2" />
        </node>
      </Bottom>
      <Sprite
        image={cab('windscreen')}
        sizeMode="fill"
        use={<Stretch left={-8} right={-8} top={0} bottom={SHELF - 74} />}
      />
      <Top h={0}>
        <Part part="Cab:dice" x={-236} y={-50} ay={1} use={<SwayAnim duration={1.3} swing={4} />} />
        <Mirror />
      </Top>
      <Bottom h={0}>
        <Part part="Cab:wiper" x={150} y={SHELF - 14} />
        <Part part="Cab:wiper" x={-170} y={SHELF - 14} />
        <Part part="Cab:dashboard" ay={1} y={SHELF} />
        <node x={-282} y={SHELF - 64}>
          <Part part="Cab:cactus" ay={0} />
          <node bind="heart" x={62} y={186} use={<ScaleAnim duration={0.5} scale={0.2} />}>
            <Picture icon="atlas-Kit:heart" w={54} h={54} />
          </node>
        </node>
        <Part bindNode="wheel" part="Cab:wheel" ay={0} />
      </Bottom>
      <Fill>
        <Button name="dialogue" pressScale={1} disabledAudio onClick="onClick_Talk" use={<Stretch />} />
      </Fill>
      <Bottom h={0}>
        <node bind="dialogueNode" y={426}>
          <node name="dialogueRoot">
            <Box name="dialogue" tail={82} />
            <Box name="dialogue01" tail={-60} />
            <Box name="dialogue02" />
          </node>
          <Piece name="g_diban_daojuzi" bindNode="namePlate" piece="title" x={-150} y={98} w={326} h={64}>
            <LangTitle name="Label" bind="speaker" y={2} w={250} h={40} size={27} fill={INK} edge={0} />
          </Piece>
          <Part bindNode="more" part="Cab:more" x={308} y={-68} use={<FloatAnim duration={0.5} />} />
        </node>
        <node bind="radio" y={166}>
          <Sprite image={cab('radio')} sizeMode="fill" w={692} h={316} />
          <node bind="Layout">
            {ANSWERS.map(i => (
              <Answer i={i} />
            ))}
          </node>
        </node>
      </Bottom>
    </node>
  </TalkView>
)
