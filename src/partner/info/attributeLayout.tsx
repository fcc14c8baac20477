import { AmountText, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Heading } from '@/ui/kit/panels'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { AttributeView } from './attributeView'

const LINE = 60

const Attribute = () => (
  <Row w={268} h={LINE - 6}>
    <LangText name="attName" align="left" x={-118} y={2} w={138} h={30} size={21} />
    <AmountText name="attValue" align="right" x={118} y={2} w={96} h={30} size={23} />
  </Row>
)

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
      <Heading name="baseTitle" langId="att.baseAttr" w={540} />
      <node w={552} h={lines * LINE + 8}>
        <List
          bind="bastAttList"
          w={552}
          h={lines * LINE + 8}
          item={<Attribute />}
          across={2}
          spacing={6}
          onRender="onBaseAttListRenderer"
        />
        <LangText bindNode="nothing" langId="att.none" w={480} h={34} size={24} fill={QUIET} />
      </node>
      {specials ? <Heading name="specTitle" langId="att.specAttr" w={540} /> : null}
      {specials ? (
        <List
          bind="specAttList"
          w={552}
          h={5 * LINE + 8}
          item={<Attribute />}
          across={2}
          spacing={6}
          onRender="onSpecAttListRenderer"
        />
      ) : null}
    </ColumnWindow>
  </AttributeView>
)
