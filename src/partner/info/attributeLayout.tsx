/*
 * Builds the window that lists attributes in two columns under headings. AttributeView fills the
 * bound lists and sets their height, and the column makes room for them. Without `specials` the
 * second list is not built, so the view's field stays null and it skips that part.
 */
import { Sprite } from '@/engine/pictures/sprite'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { AmountText, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Heading } from '@/ui/kit/panels'
import { kit } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { AttributeView } from './attributeView'

interface AttributesProps {
  title: string
  /** Also lists what is special about a fighter. */
  specials?: boolean
}

/**
 * The pattern for one entry of a list, whose bound fields AttributeLine fills. Two of these and
 * the gap make up the list's width: 298 + 6 + 298 = 602, so a change of one number calls for the
 * others.
 */
const Fact = () => (
  <AttributeLine onDark w={298} h={70} use={<Sprite image={kit('card')} color={0x432f5b} sizeMode="fill" />}>
    <Icon bind="attIcon" x={-110} y={2} w={52} h={52} />
    <LangText bind="attName" align="left" x={-74} y={17} w={214} h={28} size={21} />
    <AmountText bind="attValue" align="left" x={-74} y={-13} w={214} h={34} size={27} />
  </AttributeLine>
)

/** The view makes it as high as its lines. */
const Facts = ({ bind }: { bind: string }) => (
  <List bind={bind} w={602} h={154} across={2} spacing={6} item={<Fact />} empty="att.none" />
)

/** A box that lists attributes in two columns. */
export const Attributes = ({ title, specials = false }: AttributesProps) => (
  <AttributeView>
    <ColumnWindow title={title} w={660}>
      <node w={540} h={52}>
        <Heading name="baseTitle" langId="att.baseAttr" w={420} />
        <HelpButton langId="Help.Attributes" x={268} />
      </node>
      <Facts bind="bastAttList" />
      {specials ? <Heading name="specTitle" langId="att.specAttr" w={420} /> : null}
      {specials ? <Facts bind="specAttList" /> : null}
    </ColumnWindow>
  </AttributeView>
)
