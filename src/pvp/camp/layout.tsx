/*
 * Builds the pieces that the camp screen and its panels are put together from: a neighbour's seat,
 * a safe over its fire, and a board with a squad below it. Each wraps its pictures in the
 * component that drives them, and the bind names match that component's fields. Parts that depend
 * on data, such as the flame, the timer and the receive button, start inactive and wait for the
 * component to show them.
 */
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { SquadPlaces } from '@/ui/squad/placeLayout'
import { Countdown } from '@/ui/widgets/countdown'
import { BreatheAnim, RotateAnim, SwayAnim } from '@/ui/widgets/loops'
import { CampSeat } from './campSeat'
import { Guards } from './guards'
import { SafeSlot } from './safeSlot'

/** Where the neighbours sleep; the far ones are smaller. */
const SEATS = [
  { x: -236, y: -266, scale: 0.88 },
  { x: 2, y: -250, scale: 0.88 },
  { x: 236, y: -268, scale: 0.88 },
  { x: -232, y: -8 },
  { x: 4, y: 12 },
  { x: 236, y: -10 },
]

/**
 * i picks the position from SEATS, so it runs from 0 to 5; a larger one would spread undefined and
 * leave the seat without coordinates. CampView compares a neighbour's pos with the index in its
 * seats array, so the seat built with i has to stand at index i there. It starts inactive until
 * CampSeat.show gets a player.
 */
export const Seat = ({ i }: { i: number }) => (
  <CampSeat bind="seats" name={`seat${i}`} {...SEATS[i]} active={false}>
    <Button name={`home${i}`} w={230} h={206} onClick="onSeat">
      <Part part={`Campfire:home${i}`} y={28} w={174} h={145} />
      <LangTitle bind="playerName" langId="empty" y={-50} w={222} h={30} size={22} />
      <Amount bind="playerFF" y={-76} w={170} h={30} size={19} fill="#ffe9a8" />
      <Piece bind="lamp" piece="card" x={62} y={86} w={106} h={34}>
        <AmountText bind="seen" y={2} w={94} h={26} size={19} fill="#ffffff" />
      </Piece>
    </Button>
  </CampSeat>
)

/** A safe over its fire. */
export const Slot = ({ i, icon, x }: { i: number; icon: string; x: number }) => (
  <SafeSlot bind="boxRoot" x={x}>
    <Button name={`safe${i}`} w={156} h={340} onClick="onSafe">
      <Part
        part="Campfire:shine"
        bindNode="shine"
        y={36}
        w={250}
        h={250}
        use={<RotateAnim duration={24} />}
      />
      <Part part="Campfire:logs" y={-96} w={156} h={52} />
      <Part
        part="Campfire:flame"
        bindNode="flame"
        y={-110}
        ay={0}
        w={108}
        h={124}
        use={<BreatheAnim />}
        active={false}
      />
      <node name="hanging" y={164} use={<SwayAnim duration={1.3 + i / 7} swing={1.8} />}>
        <Part part="Campfire:hook" y={-40} w={54} h={86} />
        <Picture bind="safe" icon={icon} y={-122} w={138} h={138} />
      </node>
      <Piece piece="tag" x={44} y={-12} w={62} h={32}>
        <Amount bind="num" w={54} h={26} size={20} />
      </Piece>
      <Piece piece="btn-green" bindNode="receive" y={-146} w={156} h={62} active={false}>
        <Title langId="CampView.point.receive" y={4} w={128} h={40} size={28} />
      </Piece>
      <Piece piece="capsule" bindNode="timeBar" y={-144} w={150} h={46} active={false}>
        <LangTitle langId="empty" w={124} h={32} size={23} use={<Countdown bind="time" />} />
      </Piece>
      <Piece piece="badge" bindNode="redDot" x={66} y={104} w={34} h={34} active={false} />
    </Button>
  </SafeSlot>
)

/**
 * Height of the squad before scaling; GuardSquad multiplies it by its scale.
 */
const SQUAD_HEIGHT = 525

/** Somebody on a wooden board, his squad below it. */
export const GuardSquad = ({ scale = 0.84, ...props }: NodeProps & { scale?: number; bare?: boolean }) => {
  // The board adds 92, unscaled. At 0.84 this is 441 + 92 = 533, so the board's centre is at 224.5
  // and its lower edge at 178.5, while the squad, centred at -48, reaches up to 172.5. The gap of
  // 6 is the same at each scale, because the board moves with h; change 92, -42 and -48 together.
  const h = SQUAD_HEIGHT * scale + 92
  return (
    <Guards w={580} h={h} {...props}>
      <Part part="Campfire:board" y={h / 2 - 42} w={400} h={92}>
        <Icon bind="icon" x={-146} y={5} w={68} h={68} />
        <LangText
          bind="playerName"
          langId="empty"
          align="left"
          x={-100}
          y={19}
          w={270}
          h={32}
          size={25}
          fill={INK}
        />
        <AmountText bind="ff" align="left" x={-100} y={-12} w={270} h={28} size={21} fill={INK} />
      </Part>
      <node y={-48} scale={scale}>
        <SquadPlaces bind="point" empty={<Title text="?" size={60} opacity={150} />} />
      </node>
    </Guards>
  )
}
