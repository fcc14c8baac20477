import { Sprite } from '@/engine/pictures/sprite'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { AmountText, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Heading } from '@/ui/kit/panels'
import { kit, QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { AttributeView } from './attributeView'

interface AttributesProps {
  title: string
  /** Lines of the first list that show without scrolling. */
  lines: number
  /** Also lists what is special about a fighter. */
  specials?: boolean
}

const LINE = 60

const Fact = () => (
  <AttributeLine onDark w={298} h={LINE - 6} use={<Sprite image={kit('capsule')} sizeMode="fill" />}>
    <Icon bind="attIcon" x={-122} w={46} h={46} />
    <LangText bind="attName" align="left" x={-92} y={1} w={146} h={30} size={21} />
    <AmountText bind="attValue" align="right" x={134} y={1} w={78} h={30} size={23} />
  </AttributeLine>
)

const Facts = ({ bind, lines }: { bind: string; lines: number }) => (
  <List bind={bind} w={602} h={lines * LINE + 8} across={2} spacing={6} item={<Fact />} />
)

/** A box that lists attributes in two columns. */
export const Attributes = ({ title, lines, specials = false }: AttributesProps) => (
  <AttributeView>
    <ColumnWindow title={title} w={660}>
      <node w={540} h={52}>
        <Heading name="baseTitle" langId="att.baseAttr" w={420} />
        <HelpButton langId="Help.Attributes" x={268} />
      </node>
      <node w={602} h={lines * LINE + 8}>
        <Facts bind="bastAttList" lines={lines} />
        <LangText bindNode="nothing" langId="att.none" w={480} h={34} size={24} fill={QUIET} />
      </node>
      {specials ? <Heading name="specTitle" langId="att.specAttr" w={420} /> : null}
      {specials ? <Facts bind="specAttList" lines={5} /> : null}
    </ColumnWindow>
  </AttributeView>
)
