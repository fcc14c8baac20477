/*
 * Shows the current power and its change as a short notice that pops in and later rises away. The
 * view has the two clips on `animNode` to play, and fills the labels and the loader `sk`.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Animation, type Clip } from '@/engine/clips'
import { Arrange } from '@/engine/widgets/arrange'
import { FFView } from '@/player/fightingForce/ffView'
import { Amount } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'

/**
 * Resting height, shared by the node and both clips, since the tracks set y outright and do not
 * add to it.
 */
const Y = 396

/**
 * The one frame of y in `animFFStar` puts the notice back at 396, because `animFFOver` leaves it
 * at 446 and transparent.
 */
const clips: Record<string, Clip> = {
  animFFStar: {
    seconds: 0.26,
    tracks: [
      {
        key: 'opacity',
        frames: [
          [0, 0],
          [0.1, 255],
        ],
      },
      {
        key: 'scale',
        frames: [
          [0, 0.4],
          [0.26, 1, 'backOut'],
        ],
      },
      { key: 'y', frames: [[0, Y]] },
    ],
  },
  animFFOver: {
    seconds: 0.2,
    tracks: [
      {
        key: 'opacity',
        frames: [
          [0, 255],
          [0.2, 0],
        ],
      },
      {
        key: 'y',
        frames: [
          [0, Y],
          [0.2, Y + 50, 'quadIn'],
        ],
      },
    ],
  },
}

/**
 * The change sits in a node 1 wide, so the centred row does not shift with its length.
 */
export default (
  <FFView>
    <node bind="place">
      <Animation bind="animNode" clips={clips} y={Y}>
        <LoadNode bind="sk" />
        <Arrange name="parentNode" x={-56} w={600} h={80} fit={false} centered spacingX={10}>
          <Piece piece="power" w={76} h={76} />
          <Amount bind="curFFLabel" size={50} fill="#ffcf33" />
          <node w={1}>
            <Title bind="offsetFFLabel" align="left" x={4} size={32} fill="#8df06a" />
          </node>
        </Arrange>
      </Animation>
    </node>
  </FFView>
)
