import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Arrange } from '@/engine/widgets/arrange'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { Icon } from '@/ui/kit/icons'
import { Bottom } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { TEXT } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Grow } from '@/ui/widgets/grow'
import { CHANNELS } from './channels'
import { Television } from './television'

/** Places are told from the upper edge of a screen of 1280, as in pictures. */
const at = (top: number, h: number) => ({ y: 640 - top - h / 2, h })

/** Of a tall phone's extra height so much goes above the set, and so much to the picture and what is above it. */
const ABOVE = 0.25
const BELOW_PICTURE = 0.6
/** Height of a programme, of which tall phones see more. */
const PICTURE = 500

/** The set without its keys. `bind` gives the `Television`. */
export const Cabinet = (props: NodeProps) => (
  <Television {...props}>
    <Part part="Television:ears" {...at(20, 73)} x={-93} w={98} use={<Grow above={ABOVE} zoom={0.2} />} />
    <Part part="Television:top" {...at(-26, 120)} x={-8} w={660} use={<Grow above={ABOVE} from={180} />} />
    <Part
      part="Television:body-coral"
      bind="body"
      {...at(84, 1188)}
      w={708}
      use={<Grow above={ABOVE} share={1 - ABOVE} />}
    />
    <node name="tube" {...at(107, 328)} w={662} use={[<Grow above={ABOVE} share={0.35} />, <Mask />]}>
      <Bottom h={PICTURE}>
        <Icon bind="picture" w={720} h={PICTURE} sizeMode="fill" />
      </Bottom>
      <Bottom bottom={94} h={130}>
        <Part part="Show-crowd:crowd" bindNode="crowd" y={-65} ay={0} w={720} h={130} active={false} />
      </Bottom>
      <Bottom h={0}>
        {Array.from({ length: 8 }, () => (
          <Icon bind="drops" w={58} h={58} opacity={0} />
        ))}
      </Bottom>
      <Bottom h={PICTURE}>
        <Part part="Television:snow" bindNode="snow" w={720} h={PICTURE} />
      </Bottom>
    </node>
    <Part part="Television:tube" {...at(94, 354)} w={688} use={<Grow above={ABOVE} share={0.35} />} />
    <node name="host" {...at(446, 0)} x={-222} scale={1.9} use={<Grow above={BELOW_PICTURE} zoom={0.2} />}>
      <Piece piece="shadow" w={92} h={18} />
      <LoadNode use={<Dweller bind="presenter" />} />
    </node>
    <Part
      part="Television:tray"
      {...at(550, 708)}
      w={684}
      use={<Grow above={BELOW_PICTURE} share={1 - BELOW_PICTURE} />}
    />
  </Television>
)

const KEY = 100

/** The keys scroll sideways. */
export const Keys = () => (
  <ScrollView
    bind="keys"
    {...at(446, 100)}
    w={672}
    content="@channels"
    horizontal
    vertical={false}
    use={[<Grow above={BELOW_PICTURE} />, <Mask />]}
  >
    <Arrange
      name="channels"
      h={100}
      spacingX={4}
      use={<ToggleGroup bind="welfareToggles" onChoose="onToggleCheck" />}
    >
      {CHANNELS.map(({ name, icon, badge }) => (
        <Toggle name={`${name}Key`} w={KEY} h={96} checkMark="@on" background="@off">
          <Part part="Television:key" name="off" y={-2} w={KEY} h={84} />
          <Part part="Television:key-on" name="on" w={KEY} h={92} active={false} />
          <Picture icon={`atlas-Icons:${icon}`} y={12} w={54} h={54} />
          <Title langId={`Welfare.key.${name}`} y={-27} w={KEY - 8} h={26} size={18} />
          <Badge path={badge} x={KEY / 2 - 13} y={32} w={28} h={28} />
        </Toggle>
      ))}
    </Arrange>
  </ScrollView>
)

// ---- what pages put on and into the set; a page is as large as the screen

interface PartProps {
  children?: Children
}

/** Stands in the lower right of the picture, beside the presenter. */
const OnScreen = ({ children }: PartProps) => (
  <node name="onScreen" {...at(446, 0)} x={118} use={<Grow above={BELOW_PICTURE} />}>
    {children}
  </node>
)

/** The programme's name, and a line about it. */
export const Caption = ({ title, children }: PartProps & { title: string }) => (
  <OnScreen>
    <Part part="Television:caption" x={4} y={48} w={404} h={76}>
      <Title langId={title} align="left" x={-170} y={16} w={340} h={34} size={28} />
      <node x={-176} y={-19}>
        {children}
      </node>
    </Part>
  </OnScreen>
)

/** Letters of a line below a programme's name. */
export const LINE = { align: 'left', w: 340, h: 26, size: 20, fill: TEXT } as const

/** Numbers that count, in place of a caption. */
export const ScoreBoard = ({ children }: PartProps) => (
  <OnScreen>
    <Part part="Television:score-board" y={74} w={420} h={124}>
      {children}
    </Part>
  </OnScreen>
)

/** What the set holds below its picture. */
export const Tray = ({ children }: PartProps) => (
  <node name="tray" {...at(554, 700)} w={676} use={<Grow above={BELOW_PICTURE} share={1 - BELOW_PICTURE} />}>
    {children}
  </node>
)

export const FOOT = 122

/** The lowest part of the tray, with the main button; what scrolls ends above it. */
export const Foot = ({ children }: PartProps) => (
  <Bottom h={118}>
    <Part part="Television:foot" w={676} h={118} />
    <node y={-4}>{children}</node>
  </Bottom>
)
