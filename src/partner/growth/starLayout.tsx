/*
 * Lays out the tab for stars: the head as it is and as it would be, the gains between them, the
 * fragments held and the button to rise. StarTab fills it through the bindings, which carry the
 * names of its fields.
 */
import type { NodeProps } from '@/engine/layout'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { PieceButton, YellowButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Card, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { StarTab } from './starTab'

/**
 * Each one joins the array `upStarAtts`. StarTab looks up the children "icon" and "value" by name.
 */
const Gain = (props: NodeProps) => (
  <Card bindNode="upStarAtts" w={170} h={56} {...props}>
    <Icon name="icon" x={-54} y={2} w={38} h={38} />
    <LangTitle name="value" x={20} y={2} w={100} h={36} size={26} fill="#8df06a" />
  </Card>
)

/**
 * Three gains are made, and StarTab fills line k from entry k of the next star's attributes, so
 * the number of lines has to fit the table.
 */
export const StarPanel = (props: NodeProps) => (
  <StarTab name="UpStarNode" {...props}>
    <Panel y={100} w={640} h={220}>
      <HeadCell bind="CurStarHead" x={-224} size={148} />
      <Piece piece="arrow" bindNode="arrow" x={-117} w={44} h={50} />
      <HeadCell bind="NextStarHead" x={-10} size={148} />
      {[70, 10, -50].map(y => (
        <Gain x={208} y={y} />
      ))}
      <LangText bindNode="basis" langId="pView.ofBasic" x={208} y={-90} w={190} h={24} size={18} />
    </Panel>
    <HeadCell bind="headFragments" x={-272} y={-60} size={76} />
    <Bar bind="FragmentsPorgress" bindText="fragments" color="purple" x={4} y={-60} w={446} h={46} />
    <PieceButton name="FragmentsAddBtn" piece="plus" x={272} y={-60} w={66} h={66} onClick="onAddFragments">
      <Badge bindNode="addBadge" x={26} y={26} />
    </PieceButton>
    <YellowButton
      name="upStarBtn"
      bindNode="upStarBtn"
      langId="pView.UpStar"
      y={-160}
      w={430}
      h={108}
      size={40}
      onClick="onClickPartnerStarUp"
    >
      <Badge bindNode="starBadge" x={204} y={42} />
    </YellowButton>
  </StarTab>
)
