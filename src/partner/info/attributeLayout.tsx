import { AttributeList } from '@/ui/kit/growth'
import { HelpButton } from '@/ui/kit/help'
import { LangText } from '@/ui/kit/labels'
import { Heading } from '@/ui/kit/panels'
import { QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { AttributeView } from './attributeView'

interface AttributesProps {
  title: string
  /** Lines of the first list that show without scrolling. */
  lines: number
  /** Also lists what is special about a fighter. */
  specials?: boolean
}

/** A box that lists attributes in two columns. */
export const Attributes = ({ title, lines, specials = false }: AttributesProps) => (
  <AttributeView>
    <ColumnWindow title={title} w={612}>
      <node w={540} h={52}>
        <Heading name="baseTitle" langId="att.baseAttr" w={420} />
        <HelpButton langId="Help.Attributes" x={244} />
      </node>
      <node w={552} h={lines * 60 + 8}>
        <AttributeList bind="bastAttList" lines={lines} />
        <LangText bindNode="nothing" langId="att.none" w={480} h={34} size={24} fill={QUIET} />
      </node>
      {specials ? <Heading name="specTitle" langId="att.specAttr" w={420} /> : null}
      {specials ? <AttributeList bind="specAttList" lines={5} /> : null}
    </ColumnWindow>
  </AttributeView>
)
