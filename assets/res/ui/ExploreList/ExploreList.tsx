/*
 * Builds the list of places to explore, as signs standing left and right by turns on strips of
 * land. A single table drives it: the position of an entry gives the sign its mode name and its
 * side, and the icons in the entry decide the height and which lines are shown. The bound labels
 * are made for every sign, shown or not, so the item behind it finds the same names everywhere. A
 * press on a sign goes to `onExploreItemSelected`.
 */
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { ExploreItem } from '@/explore/hub/exploreItem'
import { ExploreListView } from '@/explore/hub/exploreListView'
import { Strips } from '@/explore/hub/strips'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Cover } from '@/ui/sight/cover'
import { Countdown } from '@/ui/widgets/countdown'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { AlphaAnim } from '@/ui/widgets/loops'

/** Colour of each sign, and the signs before its lines: of progress or time, of a place, of a score. */
const PLACES: [color: string, first?: string, second?: string, third?: string][] = [
  ['blue', 'atlas-Kit:up', 'atlas-Kit:crown'],
  ['orange', 'atlas-Kit:clock', 'atlas-Kit:crown', 'atlas-Icons:feature_arena'],
  ['purple', 'atlas-Kit:power', 'atlas-Kit:crown'],
  ['green'],
  ['teal', 'atlas-Kit:clock', 'atlas-Kit:power'],
  ['red', 'atlas-Kit:clock', 'atlas-Kit:crown', 'atlas-Icons:feature_arena'],
]
/** The light below the clouds, until the land has come. */
const DAWN = 0xffc9a8
/**
 * Width of a sign; the glow, the title and the badge are measured from it, so they follow when it
 * changes.
 */
const WIDTH = 322
/**
 * Left edge of the lines, 22 inside the sign: 22 - 161 = -139. An icon 26 wide centred at LEFT +
 * 13 starts right on it, and the words at LEFT + 31 begin 5 after the icon ends.
 */
const LEFT = 22 - WIDTH / 2
/**
 * Shared look of the lines that follow an icon. With `align` left, their x is where the words
 * begin, not their middle.
 */
const INK = { align: 'left', h: 28, size: 20, fill: '#ffffff' } as const

/**
 * `at` is the index in PLACES. It becomes `mode1` to `mode6`, so moving an entry in the table also
 * changes which mode it stands for.
 */
const Place = ({ at }: { at: number }) => {
  // Icons left out of the entry come as undefined, and their pictures and labels are then dropped
  // or made inactive.
  const [color, first, second, third] = PLACES[at]
  // A sign without a first icon has a single line of supplies and can be lower.
  const h = first ? 158 : 134
  // Even places stand on the left and odd ones on the right: `mode1` at -190, `mode2` at 190.
  const x = at % 2 ? 190 : -190
  // A clock as first icon means that the first line counts down. The countdown and `step` share
  // one box, so this flag lets at most one of them be active.
  const isSeason = first === 'atlas-Kit:clock'
  // Height of the first line, 32 below the title for either height: 17 in a sign of 158, 5 in one
  // of 134. The second line is 29 lower. `locked` goes 14 below the first line where there are
  // two, which is about halfway between them.
  const lineAt = h / 2 - 62
  // `lines` holds everything that `locked` can stand in for, so one switch hides it all. On the
  // second line `rankNum` narrows from 248 to 104 when a third icon follows: it then ends at -4,
  // and that icon starts at 1.
  return (
    <ExploreItem bind="exploreList" name={`mode${at + 1}`}>
      <Icon bind="Icon" sizeMode="frame" y={-260} ay={0} />
      <Piece
        piece="glow-gold"
        bindNode="glow"
        x={x}
        y={-54}
        w={WIDTH + 130}
        h={230}
        use={<AlphaAnim duration1={0.7} duration2={0.7} duration3={0.2} alphaMin={150} />}
      />
      <Button name="way" x={x} y={first ? -74 : -70} w={WIDTH} h={h} onClick="onExploreItemSelected">
        <Sprite
          bind="sign"
          image={`res/ui/atlas/atlas-ExploreList:sign-${color}`}
          w={WIDTH}
          h={h}
          sizeMode="fill"
        />
        <LangTitle bind="modeName" langId="empty" y={h / 2 - 30} w={WIDTH - 40} h={36} size={27} edge={0} />
        <node bindNode="lines">
          {first ? null : (
            <LangText
              langId="public.SuppliesStep"
              y={lineAt}
              w={WIDTH - 30}
              h={28}
              size={20}
              fill="#ffffff"
            />
          )}
          {first ? <Picture icon={first} x={LEFT + 13} y={lineAt} w={26} h={26} /> : null}
          {second ? <Picture icon={second} x={LEFT + 13} y={lineAt - 29} w={26} h={26} /> : null}
          {third ? <Picture icon={third} x={LEFT + 153} y={lineAt - 29} w={26} h={26} /> : null}
          <Amount
            bind="step"
            active={!!first && !isSeason}
            x={LEFT + 31}
            y={lineAt}
            w={248}
            edge={0}
            {...INK}
          />
          <LangText
            langId="empty"
            active={isSeason}
            x={LEFT + 31}
            y={lineAt}
            w={248}
            {...INK}
            use={<Countdown bind="seasonCD" />}
          />
          <LangText
            bind="rankNum"
            langId="empty"
            active={!!second}
            x={LEFT + 31}
            y={lineAt - 29}
            w={third ? 104 : 248}
            {...INK}
          />
          <Amount bind="score" active={!!third} x={LEFT + 171} y={lineAt - 29} w={108} edge={0} {...INK} />
        </node>
        <LangText
          bind="locked"
          langId="empty"
          y={first ? lineAt - 14 : lineAt}
          w={WIDTH - 30}
          h={28}
          size={20}
          fill="#ffffff"
        />
        <Piece piece="badge" bindNode="reddot" x={WIDTH / 2 - 8} y={h / 2 - 8} w={34} h={34} />
      </Button>
    </ExploreItem>
  )
}

/**
 * The mask cuts the strips off at the edge of the shape, which leaves 80 free above and 132 below.
 * The sky comes first, so the land slides over it.
 */
export default (
  <ExploreListView>
    <Shape
      name="Screen"
      color={DAWN}
      use={[<FullScreen top={80} bottom={132} />, <BlockInput />, <Cover />, <Mask />]}
    >
      <Top h={760}>
        <Sprite image="res/ui/ExploreMap/texture/morning" w={720} h={760} sizeMode="fill" />
      </Top>
      <Strips use={<Stretch />}>
        {PLACES.map((_, at) => (
          <Place at={at} />
        ))}
      </Strips>
    </Shape>
  </ExploreListView>
)
