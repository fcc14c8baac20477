/*
 * Builds the layout of a head bar: bars and buff icons once for each side, then one node with the
 * floating texts and the talk bubble. `HeadBar.setType` looks up the side's parts by name, such as
 * `HPBar01/ShieldBar01`, and hides the other set, so names here and paths there must change
 * together. Texts that share a `bind` end up in one list of `HeadBar`, in the order written.
 */
import type { Layout } from '@/engine/layout'
import { PictureText } from '@/engine/pictures/pictureText'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Icon } from '@/ui/kit/icons'
import { Piece } from '@/ui/kit/pictures'
import { kit, pictureFont } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { BaseTips } from './baseTips'
import { HeadBar } from './headBar'
import { damageStyles, pop } from './tipStyles'
import { TrailingBar } from './trailingBar'

const HP = { w: 64, h: 13 }
const ANGER = { w: 52, h: 9 }
const EDGE = 2.5
const SHIELD = 0x8fdcff
/** Help, harm and two more, as buffs name them. */
const BUFF_COLOURS = ['#ffe27a', '#ff9d8a', '#8df06a', '#8fdcff']

/**
 * The edge is taken off at both ends: a health bar 64 wide leaves 59 to fill.
 */
const lengthOf = ({ w }: typeof HP) => w - 2 * EDGE
/**
 * Anchored at its left end, so that a bar shortens towards the left. For health this gives x = 2.5
 * - 32 = -29.5, a width of 59 and a height of 8.
 */
const inside = (bar: typeof HP) => ({ ax: 0, x: EDGE - bar.w / 2, w: lengthOf(bar), h: bar.h - 2 * EDGE })

/** A bar without a ground of its own. */
const Strip = ({ name, color = 0xffffff }: { name: string; color?: number }) => (
  <Sprite
    name={name}
    image={kit('thin-white')}
    sizeMode="fill"
    color={color}
    {...inside(HP)}
    use={<ProgressBar bar={`@${name}`} totalLength={lengthOf(HP)} />}
  />
)

/** What one side has: anger, health with its last loss and what shields add, buffs. */
const barsOf = (set: string, color: string) => [
  <ProgressBar name={`EnergyBar${set}`} y={-9} bar="@anger" totalLength={lengthOf(ANGER)}>
    <Piece piece="thin-back" {...ANGER} />
    <Piece piece="thin-yellow" name="anger" {...inside(ANGER)} />
  </ProgressBar>,
  <TrailingBar name={`HPBar${set}`} bar="@hp" trail="@trail:ProgressBar" totalLength={lengthOf(HP)}>
    <Piece piece="thin-back" {...HP} />
    <Strip name="trail" />
    <Strip name={`ShieldBar${set}`} color={SHIELD} />
    <Piece piece={`thin-${color}`} name="hp" {...inside(HP)} />
  </TrailingBar>,
  <Arrange name={`buff_icons_${set}`} y={20} spacingX={-2} />,
]

/** `size` is for a text that has grown to 1. */
const amount = (font: string, size: number): Layout => (
  <node>
    <PictureText font={pictureFont(font)} overlap={9} scale={size} />
  </node>
)

/**
 * `BaseTips` scales, moves and fades the outer node and writes into the label below it, so both
 * levels are needed.
 */
const words = (fill: string): Layout => (
  <node>
    <Title fill={fill} size={22} />
  </node>
)

/**
 * The bubble starts inactive because `HeadBar` takes its `active` flag as the sign that a unit is
 * talking, and at opacity 0 so that the first words fade in. `buff_tips` picks its text style by
 * index, which makes the order of `BUFF_COLOURS` part of the contract.
 */
export const headBar = (
  <HeadBar buff_item={<Icon w={24} h={24} />}>
    {barsOf('01', 'green')}
    {barsOf('02', 'red')}
    <node bind="floating">
      {damageStyles.map(({ font, size, ...style }) => (
        <BaseTips bind="damageTips" y={46} tipsItem={amount(font, size)} {...style} />
      ))}
      <BaseTips name="CureTips" bind="cureTips" y={-90} tipsItem={amount('cure', 0.9)} growth={pop(3, 1)} />
      {BUFF_COLOURS.map((fill, i) => (
        <BaseTips
          name={`Buff_0${i + 1}_Tips`}
          bind="buffTipsDic"
          y={134}
          tipsItem={words(fill)}
          growth={pop(2, 1)}
        />
      ))}
      <Piece
        piece="bubble"
        name="bubble"
        ax={0.12}
        ay={0}
        w={120}
        h={96}
        opacity={0}
        active={false}
        ignoreGTimeScale
      >
        <Text name="tlak" bind="tlakLable" size={20} />
      </Piece>
    </node>
  </HeadBar>
)
