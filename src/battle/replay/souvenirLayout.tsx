/*
 * Lays out a full-screen page showing a tilted photo of the battlefield with a word stamped across
 * its lower edge and a strip below for the caller's children. `SouvenirPage` looks up tilt and
 * colours by mood, puts `Sky` behind everything and passes word and colours on to `Cry`. Later
 * siblings cover earlier ones, so the photo is stacked from paper through picture, rim, people and
 * flash to word and clip. The `people` node and the `drone` loader stay empty here, and `flash`
 * starts inactive.
 */
import { LocalizationLable } from '@/core/localizationLable'
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import { Label } from '@/engine/pictures/label'
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { INK, TITLE_FONT } from '@/ui/kit/style'
import { Confetti } from '@/ui/widgets/confetti'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { RotateAnim } from '@/ui/widgets/loops'
import { Rain } from './rain'
import { Souvenir } from './souvenir'

/**
 * Path of a frame in the photo atlas, with the frame name after the colon: `photo('rim')` gives
 * `res/ui/atlas/atlas-Photo:rim`.
 */
const photo = (name: string) => `res/ui/atlas/atlas-Photo:${name}`
/**
 * Used twice, as the tinted backdrop of the page and as the scene inside the photo, so a new path
 * changes both.
 */
const FIELD = 'res/ui/Battle/texture/c_beijing001'
/** White edge of the photo; below it is as wide as a word. */
const EDGE = { side: 24, top: 24, bottom: 92 }
/** How the rim overlaps the picture. */
const RIM = 5

/**
 * The keys are also the type of `mood`. A further key would compile, but `SouvenirPage` compares
 * with 'happy' alone, so it would get the sad sky. `glow` shows as the ring between the two dark
 * edges of the word.
 */
const MOODS = {
  happy: { angle: -2, fill: '#ffe14a', glow: '#ff8a1e' },
  sad: { angle: 5, fill: '#dbe8ff', glow: '#6c86d8' },
}

/** A cry in thick letters: dark round coloured round light. */
const Cry = ({ langId, size, fill, glow }: { langId: string; size: number; fill: string; glow: string }) => (
  <node bind="cry">
    {[
      { fill: INK, edge: { color: INK, width: 44, shadow: 10 } },
      { fill: glow, edge: { color: glow, width: 22 } },
      { fill, edge: { color: INK, width: 8, shadow: 4 } },
    ].map(look => (
      <Label
        family={TITLE_FONT}
        size={size}
        letterSpacing={4}
        {...look}
        use={<LocalizationLable langId={langId} />}
      />
    ))}
  </node>
)

/**
 * The tint lies over the field and under the weather, so rays, confetti or rain keep their own
 * colours. Its size of 2000 by 4000 is fixed instead of following the screen.
 */
const Sky = ({ isHappy }: { isHappy: boolean }) => (
  <node name="sky">
    <Sprite image={FIELD} sizeMode="fill" use={[<FullScreen ratio={720 / 1280} />, <BlockInput />]} />
    <Shape w={2000} h={4000} color={isHappy ? 0xffab2b : 0x2c2a72} strength={isHappy ? 0.88 : 0.72} />
    {isHappy ? (
      <Piece piece="rays" y={130} w={2300} h={2300} use={<RotateAnim duration={40} />} />
    ) : (
      <node use={<Rain />} />
    )}
    {isHappy ? <node use={<Confetti />} /> : null}
  </node>
)

interface PageProps {
  /**
   * Sets the tilt, the colours of the word and the sky together.
   */
  mood: keyof typeof MOODS
  /** Text id of the word that is stamped on the photo. */
  word: string
  /** Height of what stands below the photo. */
  below?: number
  /** Of the letters of the word. */
  size?: number
  /**
   * Stands in a strip of fixed height 420. `below` moves only the lower edge of the photo, so
   * taller content needs more than a larger `below`.
   */
  children?: Children
}

/** A photo of the battle, with room below it. `souvenir` of the view takes it. */
export const SouvenirPage = ({ mood, word, below = 436, size = 112, children }: PageProps) => {
  // `below` also sizes the people: 436 keeps them at 1, anything above, such as 500, draws them at
  // 0.84 to suit the shorter photo. The rim's insets are 19, 19 and 87 against the picture's 24,
  // 24 and 92, so it reaches 5 past the picture on each side.
  const { angle, fill, glow } = MOODS[mood]
  return (
    <node name="page" use={<FullScreen />}>
      <Sky isHappy={mood === 'happy'} />
      <Souvenir bind="souvenir" use={<FullScreen />}>
        <Fill bind="photo" top={158} bottom={below} side={24} angle={angle}>
          <Sprite image={photo('paper')} sizeMode="fill" use={<Stretch />} />
          <node
            name="picture"
            use={[
              <Stretch left={EDGE.side} right={EDGE.side} top={EDGE.top} bottom={EDGE.bottom} />,
              <Mask />,
            ]}
          >
            <Bottom h={0}>
              <Sprite bind="field" image={FIELD} sizeMode="fill" ay={0} y={-446} w={944} h={1678} />
              <Piece piece="glow" y={300} w={900} h={620} opacity={120} />
            </Bottom>
          </node>
          <Sprite
            image={photo('rim')}
            sizeMode="fill"
            use={
              <Stretch
                left={EDGE.side - RIM}
                right={EDGE.side - RIM}
                top={EDGE.top - RIM}
                bottom={EDGE.bottom - RIM}
              />
            }
          />
          <Bottom bottom={EDGE.bottom} h={0}>
            <node bind="people" scale={below > 436 ? 0.84 : 1} />
          </Bottom>
          <Shape bindNode="flash" color={0xffffff} active={false} use={<Stretch />} />
          <Bottom bottom={58} h={0}>
            <Cry langId={word} size={size} fill={fill} glow={glow} />
          </Bottom>
          <Top top={-56} h={0}>
            <Picture icon="atlas-Photo:clip" y={-30} w={96} h={96} />
            <LoadNode bind="drone" y={16} scale={1.9} />
          </Top>
        </Fill>
      </Souvenir>
      <Bottom name="below" bottom={40} h={420}>
        {children}
      </Bottom>
    </node>
  )
}
