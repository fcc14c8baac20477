/*
 * Lays out the battery saver screen: a dark cover over everything, with stars, a sleeping drone on
 * a moon, two clocks, a counter and the hint to swipe. BatterySaverView fills in the times and the
 * counter through their bindings.
 */
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { BatterySaverView } from '@/player/batterySaver/batterySaverView'
import { LangTitle } from '@/ui/kit/labels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { AlphaAnim } from '@/ui/widgets/loops'

/**
 * Used for the sky and for the disc that cuts the moon, which have to match for the cut to stay
 * invisible.
 */
const NIGHT = 0x130b1f
const MOON = 0xf2e4b0

/**
 * w serves as width and height, so it is taken out before the rest is spread as the position.
 */
const STARS = [
  { x: -270, y: 400, w: 26 },
  { x: -150, y: 250, w: 16 },
  { x: 250, y: 430, w: 20 },
  { x: 190, y: 190, w: 28 },
  { x: -280, y: 110, w: 18 },
]

/**
 * The crescent is a moon of radius 120 partly covered by a sky disc of radius 105, moved 38 right
 * and 30 up, so the light part remains at the lower left. Each z is further out, larger and slower
 * to fade: the third is at 140, 116 with size 54.
 */
const Sleeper = () => (
  <node name="sleeper" y={250}>
    <Shape w={240} h={240} radius={120} color={MOON} strength={0.9} />
    <Shape x={38} y={30} w={210} h={210} radius={105} color={NIGHT} />
    <Picture icon="atlas-HeadIcon:drone" x={10} y={-14} angle={14} w={150} h={150} />
    {[0, 1, 2].map(i => (
      <Title
        text="z"
        x={72 + 34 * i}
        y={44 + 36 * i}
        size={30 + 12 * i}
        use={<AlphaAnim duration1={0.6 + 0.2 * i} duration2={0.8} duration3={0.4} />}
      />
    ))}
  </node>
)

/**
 * The cover comes first so that the rest is drawn over it, and it blocks touches to the screen
 * below. Both arrows have the same animation values and so pulse together; the left one is
 * mirrored with scaleX -1.
 */
export default (
  <BatterySaverView>
    <Shape name="mask" bindNode="mask" color={NIGHT} use={[<FullScreen />, <BlockInput />]} />
    {STARS.map(({ w, ...place }) => (
      <Piece piece="sparkle" {...place} w={w} h={w} opacity={130} />
    ))}
    <Sleeper />
    <LangTitle langId="offline.省电模式" y={84} w={600} h={40} size={30} />
    <Title name="Time" bind="time" y={-20} size={110} />
    <Title name="Time-001" bind="utcTime" y={-104} w={600} h={30} size={22} opacity={150} />
    <LangTitle
      name="DupNum"
      bind="dupNum"
      langId="ECO.animStr"
      y={-190}
      w={600}
      h={40}
      size={28}
      fill="#ffcf33"
    />
    <node name="swipe" y={-400}>
      <Piece
        piece="arrow"
        x={-210}
        scaleX={-1}
        w={40}
        h={46}
        use={<AlphaAnim duration3={0} alphaMin={70} />}
      />
      <LangTitle langId="offline.滑动解锁" w={340} h={40} size={28} />
      <Piece piece="arrow" x={210} w={40} h={46} use={<AlphaAnim duration3={0} alphaMin={70} />} />
    </node>
  </BatterySaverView>
)
