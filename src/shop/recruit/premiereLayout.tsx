/*
 * Sets the stage that `Premiere` plays on, from the sky and the truck down to the carpet and the
 * audience. `bind` and `bindNode` carry the names of its fields, and a name used several times
 * fills a list in the order of the elements. What belongs to the reveal starts at opacity 0 or
 * inactive, the state to which `rest()` returns it. The figure in `found` gets its size from a
 * parent scaled 2.9, because `stepOut()` overwrites the node's own scale, from 0.5 up to 1.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Stretch } from '@/engine/widgets/stretch'
import { Guest } from '@/ui/figures/guestLayout'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Cover } from '@/ui/sight/cover'
import { Confetti } from '@/ui/widgets/confetti'
import { Grow } from '@/ui/widgets/grow'
import { Premiere } from './premiere'

/**
 * The sky uses this path as it is, the ground adds `-ground`. The ground is centred on -471 and
 * 738 high, so its upper edge is at -471 + 369 = -102: `HORIZON`, where the dusk of the same size
 * hangs. Move them together.
 */
const PLACE = 'res/ui/Recruit/texture/premiere'
/** Where the truck stands. */
const STREET = -306
/** Where sky and houses end. */
const HORIZON = -102

/** Cameras in the audience. */
const FLASHES = [
  [-116, 48, 210],
  [336, 16, 130],
  [58, -6, 110],
  [-262, 0, 100],
  [196, 0, 120],
]

/**
 * Flipped on its anchor, the beam rises from its foot and swings around it. The left one must come
 * first: `Premiere` turns index 0 between 5 and 26 degrees and the other between -5 and -26, which
 * fits the starting angles 8 and -8.
 */
const Searchlight = ({ side }: { side: 1 | -1 }) => (
  <Piece
    bindNode="searchlights"
    piece="light-spot"
    ay={1}
    x={200 * side}
    y={-40}
    angle={-8 * side}
    w={300}
    h={1000}
    scaleY={-1}
    opacity={150}
  />
)

/** A car park at dusk that plays first night. It grows with tall phones; the audience keeps to the lower edge. */
export const PremiereStage = ({ title }: { title: string }) => (
  <Premiere bind="premiere" name="premiere" use={<Stretch />}>
    <node name="place" use={<Grow above={0.5} zoom={0.11} />}>
      <Sprite name="background" image={PLACE} sizeMode="fill" y={354} w={720} h={972} use={<Cover />} />
      <Searchlight side={-1} />
      <Searchlight side={1} />
      <Sprite bind="shine" sizeMode="fill" y={-210} w={1069} h={1900} opacity={0}>
        <Piece piece="glow-gold" y={240} w={1150} h={1150} />
      </Sprite>
      <Sprite image={`${PLACE}-ground`} sizeMode="fill" y={-471} w={720} h={738} />
      <Shape bindNode="dusk" y={HORIZON} ay={1} w={720} h={738} opacity={0} color={0x3a1c80} strength={0.3} />
      <Part part="Premiere:street-lamp" x={-280} y={-22} w={160} h={300} />
      <Part part="Premiere:street-lamp" x={280} y={-22} w={160} h={300} scaleX={-1} />
      <Part part="Premiere:lamps" y={452} w={720} h={120} />
      <Piece piece="shadow" y={STREET + 6} w={640} h={64} />
      <LoadNode bind="truck" y={STREET} scale={0.92} />
      <Guest bind="spectators" who="panda" x={214} y={-352} size={1.24} left />
      <Guest bind="spectators" who="toadie" ahead={0.4} x={284} y={-384} size={1.3} left />
      <Part part="Premiere:barrier" x={262} y={-376} w={270} h={108} scaleX={-1} />
      <Guest bind="spectators" who="barker" action="idel06" holds="horn" x={-234} y={-404} size={1.9} />
      <node name="carpet" y={-410}>
        <Piece bindNode="pool" piece="glow-gold" y={4} w={620} h={190} opacity={0} />
        <LoadNode bind="landing" y={20} scale={2.4} />
        <node scale={2.9}>
          <LoadNode bind="found" active={false} />
        </node>
      </node>
      <node bind="sign" active={false}>
        <LangTitle langId={title} y={1} w={330} h={70} size={60} fill="#ffe27a" />
      </node>
    </node>
    <node bind="paper" active={false}>
      <Confetti />
    </node>
    <Bottom h={300}>
      <Part part="Premiere:audience" y={-14} w={720} h={300} />
      {FLASHES.map(([x, y, size]) => (
        <Piece bindNode="flashes" piece="sparkle" x={x} y={y} w={size} h={size} opacity={0} />
      ))}
    </Bottom>
  </Premiere>
)
