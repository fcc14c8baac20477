/*
 * Lays out the sewing table on which a Charter is edited: the flag, two sets of patches, and the
 * boxes for name and notice with their counts. Binds and handlers are plain strings that have to
 * match the fields and methods of Charter, so a rename there must be made here too.
 */
import type { NodeProps } from '@/engine/layout'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { Input } from '@/ui/kit/inputs'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { GuildBkImgURL, GuildIconImgURL } from '@/ui/utils/looks'
import { Charter } from './charter'
import { Flag } from './layout'

/**
 * Patches per row. The 2 taken from the column when placing a patch is the middle of five, so it
 * has to change along with this.
 */
const ACROSS = 5
/**
 * Patch 3 lies in column 3 of the upper row, at x = 78 and y = 39; patch 7 in column 2 of the
 * lower one, at x = 0 and y = -39.
 */
const STEP = 78

interface PatchesProps extends NodeProps {
  /**
   * Their order matters, as Charter stores the index of the toggle. Two rows hold ten: an eleventh
   * picture would lie right on the sixth.
   */
  pictures: readonly string[]
  /**
   * Name of a Charter method, passed on to the ToggleGroup with the other props.
   */
  onChoose: string
}

/** Patches to sew a flag from, in two rows. */
const Patches = ({ pictures, ...props }: PatchesProps) => (
  <ToggleGroup w={ACROSS * STEP} h={2 * STEP} {...props}>
    {pictures.map((icon, i) => (
      <Toggle
        name={`${props.bind}${i}`}
        x={((i % ACROSS) - 2) * STEP}
        y={i < ACROSS ? STEP / 2 : -STEP / 2}
        w={72}
        h={72}
        checkMark="@on"
        isChecked={!i}
      >
        <Piece piece="cell-on" name="on" w={84} h={84} active={!i} />
        <Picture icon={icon} w={60} h={60} />
      </Toggle>
    ))}
  </ToggleGroup>
)

/** Flag, name and notice on a sewing table, 660 wide and 560 high. `bind` gives the `Charter`. */
export const CharterTable = (props: NodeProps) => (
  <Charter w={660} h={560} {...props}>
    <Part part="Guild:tag" w={660} h={560} />
    <Piece piece="shadow" x={-202} y={2} w={190} h={30} />
    <Flag bind="flag" x={-202} y={118} size={200} />
    <Patches bind="cloths" pictures={GuildBkImgURL} x={104} y={184} onChoose="chooseCloth" />
    <Patches bind="signs" pictures={GuildIconImgURL} x={104} y={24} onChoose="chooseSign" />
    <Input bind="nameBox" placeholder="Guild.NameEdit" y={-98} w={600} h={66} onChange="onNameChanged" />
    <Text bind="nameCount" text="0/16" align="right" x={284} y={-98} w={80} h={28} size={20} fill={QUIET} />
    <Input
      bind="noticeBox"
      placeholder="Guild.SummaryEdit"
      multiline
      foot={20}
      y={-192}
      w={600}
      h={104}
      onChange="onNoticeChanged"
    />
    <Text
      bind="noticeCount"
      text="0/84"
      align="right"
      x={284}
      y={-228}
      w={80}
      h={26}
      size={20}
      fill={QUIET}
    />
  </Charter>
)
