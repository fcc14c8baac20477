/*
 * Builds the full-screen view of one relic as a tree of layout nodes without logic of its own. The
 * names in `bind`, `bindNode` and `bindText` tie nodes to the component around them, here
 * RelicStage, and the strings in `onClick` name what a tap calls. Data so comes in through bound
 * nodes and taps go back by name, and a name changed on one side only breaks the tie. The scene
 * with the relic and its figures stands above the sheet, which holds attributes, exclusive part
 * and buttons. StarButton is exported too, so its width can be chosen by whoever uses it.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Guest } from '@/ui/figures/guestLayout'
import { Cost } from '@/ui/growth/cost'
import { Buttons, GreenButton, GreyButton, PieceButton, RedButton } from '@/ui/kit/buttons'
import { AttributeList } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { WHITE } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { DARK, Exclusive, PlaceOfHonour } from './layout'
import { RelicStage } from './relicStage'

/**
 * Height of the sheet, from which the other parts take their places: the scene starts at 470, and
 * the museum picture at 470 - 160 = 310, so that its lowest part runs on behind the sheet. The
 * window piece is 32 higher than the sheet and moved down by 16, half of that, which leaves its
 * upper edge where the sheet ends.
 */
const SHEET = 470
/** As much of the floor as the sheet leaves free. */
const FLOOR = 160

/** Another star, and the copies that it takes. */
export const StarButton = ({ w = 412, ...props }: NodeProps & { onClick: string; bindNode?: string }) => (
  <GreenButton w={w} h={120} {...props}>
    <Title langId="Holy.StarUp" y={24} w={w - 50} h={46} size={38} />
    <Cost bind="StarUpCost" y={-24}>
      <Icon bind="icon" x={-54} w={50} h={50} />
      <LangTitle bind="amounts" langId="Pubiic.Prog" align="left" x={-20} w={w / 2} h={36} size={29} />
    </Cost>
  </GreenButton>
)

/**
 * The wearer and the guide have the same place, x -234 and y -2, and each is bound as a node, so
 * they are meant to be shown in turn. The same goes for btnStarUp and btnMaxStar: 236 + 412 = 648
 * fits into the row of 660, but with the 300 of the third button it would not.
 */
export const Stage = () => (
  <RelicStage bind="stage" use={<FullScreen />}>
    <Bottom bottom={SHEET - FLOOR}>
      <Sprite
        ay={0}
        image="res/ui/Equipment/texture/museum"
        sizeMode="frame"
        use={[<BlockInput />, <Cover />]}
      />
    </Bottom>
    <Fill bottom={SHEET}>
      <Bottom h={0}>
        <Part part="Museum:patrons" y={908} w={520} h={190} />
        <node y={76} scale={1.13}>
          <PlaceOfHonour bind="relic" />
          <node bindNode="headIcon" x={-234} y={-2}>
            <Piece piece="shadow" w={140} h={29} />
            <node scale={1.46}>
              <LoadNode bind="wearer" />
            </node>
            <Shape x={12} y={-30} w={184} h={36} radius={18} color={DARK}>
              <LangText bind="wearerName" w={168} h={30} size={21} fill={WHITE} />
            </Shape>
          </node>
          <Guest bindNode="guide" who="otto" action="idel06" holds="wand" x={-234} y={-2} size={1.4} />
          <Guest who="walker" action="idel03" x={232} y={4} size={1.2} left />
        </node>
        <PieceButton
          name="btnPrevious"
          bindNode="btnPrevious"
          piece="arrow"
          x={-322}
          y={470}
          w={64}
          h={74}
          scaleX={-1}
          onClick="ToPreviousHoly"
        />
        <PieceButton
          name="btnNext"
          bindNode="btnNext"
          piece="arrow"
          x={322}
          y={470}
          w={64}
          h={74}
          onClick="ToNextHoly"
        />
      </Bottom>
    </Fill>
    <Bottom h={SHEET}>
      <Piece piece="window" y={-16} w={728} h={SHEET + 32} use={<BlockInput />} />
      <Arrange direction="column" fit={false} spread w={680} h={SHEET - 20}>
        <AttributeList bind="HolyAtts" w={652} lines={1} />
        <Exclusive bind="exclusive" />
        <Buttons w={660} h={124}>
          <RedButton
            name="btnSwearRemove"
            bindText="btnSwearRemove"
            w={236}
            h={108}
            size={32}
            onClick="swearRemove"
          />
          <StarButton name="btnStarUp" bindNode="btnStarUp" onClick="starUp" />
          <GreyButton
            name="btnMaxStar"
            bindNode="btnMaxStar"
            langId="pView.MaxStar"
            w={300}
            h={108}
            size={32}
          />
        </Buttons>
      </Arrange>
    </Bottom>
    <Top h={80}>
      <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="OnCloseClick" />
      <LangTitle name="title" langId="Holy.Info" align="left" x={-276} w={270} h={46} size={33} />
    </Top>
  </RelicStage>
)
