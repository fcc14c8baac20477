/*
 * Draws the offer of a pass as a television set: a bound picture in the tube, a figure and a score
 * board in front of it, and a tray with two rows of goods, one free and one paid. BattlePassPush
 * fills the bound nodes and takes the taps. A tap on the shade calls OnDelayClose; the body of the
 * set blocks input, so that a tap beside the button doesn't count as one on the shade.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Dweller } from '@/ui/figures/dweller'
import { GreenButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Shade } from '@/ui/kit/panels'
import { Part, Piece } from '@/ui/kit/pictures'
import { GOLD, TEXT } from '@/ui/kit/style'
import { CloseTips } from '@/ui/kit/tips'
import { offered } from '@/ui/kit/windows'
import { RotateAnim } from '@/ui/widgets/loops'
import { BattlePassPush } from '@/welfare/passes/battlePassPush'

/**
 * The set is centred on 0, so its edges lie at 505 and -505. The ears (545) and the closing hint
 * (-539) are counted from them and follow a change of h; the tube, the board and the tray have
 * fixed places and don't.
 */
const SET = { w: 680, h: 1010 }
/**
 * Middle of the tray, counted from the middle of the set. The button is a child of the tray, so
 * offered gets the sum, -196 - 226 = -422, which is the button's place in the set. Moving the tray
 * therefore moves both.
 */
const TRAY = -196
/** Counted from the tray. */
const BUTTON = -226
/**
 * Shared by the free and the paid row, so that their cells line up. At y -18 a row of 104 reaches
 * up to 34, and the heading above it begins at 39: there are only 5 to spare before they touch.
 */
const GOODS = { w: 600, h: 104, size: 92, horizontal: true }

/** The old television again, with a word from its sponsors. */
export default (
  <BattlePassPush {...offered(TRAY + BUTTON)}>
    <Shade onClick="OnDelayClose" />
    <node name="set">
      <Part part="Television:ears" y={SET.h / 2 + 40} w={120} h={90} />
      <Part part="Television:body-gold" {...SET} use={<BlockInput />} />
      <node name="tube" y={300} w={632} h={346} use={<Mask />}>
        <Icon bind="backgroud" y={44} w={720} h={440} sizeMode="fill" />
      </node>
      <Part part="Television:tube" y={300} w={656} h={370} />
      <node x={-196} y={126} scale={2.1}>
        <Piece piece="shadow" w={92} h={18} />
        <LoadNode use={<Dweller bind="model" action="idel01" />} />
      </node>
      <Part part="Television:score-board" x={104} y={186} w={420} h={124}>
        <LangTitle bind="title" langId="empty" y={24} w={370} h={42} size={32} fill={GOLD} />
        <LangText bind="desp1" langId="empty" y={-21} w={368} size={19} lineHeight={21} fill="#ffffff" />
      </Part>
      <Part part="Television:tray" y={TRAY} w={656} h={590}>
        <LangTitle langId="Battlepush.title" y={256} w={600} h={46} size={36} />
        <Arrange direction="column" fit={false} centered spacingY={8} y={30} w={620} h={410}>
          <node bind="free" w={620} h={150}>
            <LangTitle langId="Battlepush.tips1" y={56} w={600} h={34} size={25} />
            <Goods bind="lvList" y={-18} {...GOODS} />
          </node>
          <node bind="paid" w={620} h={150}>
            <node bind="spotlight" y={-24}>
              <Piece piece="glow-gold" w={560} h={420} />
              <Piece piece="rays" w={420} h={420} use={<RotateAnim duration={20} />} />
            </node>
            <LangTitle bind="paidHeading" langId="Battlepush.tips2" y={56} w={600} h={34} size={25} />
            <Goods bind="purchaseList" y={-18} {...GOODS} />
          </node>
          <LangText bind="desp2" langId="empty" w={600} h={30} size={21} fill={TEXT} />
          <LangText langId="Battlepush.tips3" w={600} h={30} size={21} fill={TEXT} />
        </Arrange>
        <GreenButton
          name="go"
          langId="Sevendaypush.go"
          y={BUTTON}
          w={380}
          h={100}
          size={40}
          onClick="onGotoClicked"
        />
      </Part>
    </node>
    <CloseTips y={-SET.h / 2 - 34} />
  </BattlePassPush>
)
