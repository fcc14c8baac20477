/*
 * Lays out the VIP page: the player's level and experience on the score board, the column of
 * levels on the left, and on the right the perks, gift and price of the chosen level. The names in
 * `bind` and `bindNode` match fields of VIPComp, or of VipLevelRow inside a row. Names that are
 * repeated, such as `perks` and `perkRows` or `gift` and `waiting`, fill arrays there, and VIPComp
 * pairs them by index, so each repeated block must hold one of both.
 */
import { Shape } from '@/engine/pictures/shape'
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { GreenButton } from '@/ui/kit/buttons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Slot } from '@/ui/kit/offers'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { GOLD, QUIET, WHITE } from '@/ui/kit/style'
import { FOOT, ScoreBoard, Tray } from '../centre/layout'
import { VIPComp } from './vipComp'
import { VipLevelRow } from './vipLevelRow'

/**
 * Width of the column of levels. A row's 164 is this less the padding of 6 on either side, so the
 * two change together.
 */
const LEVELS = 176

/**
 * Template that the list repeats for the VIP levels. VipLevelRow writes the label and switches the
 * lock and the badge, which share nearly the same spot at the right edge.
 */
const Level = () => (
  <Row of={VipLevelRow} w={164} h={72}>
    <LangTitle bind="level" langId="Vip.VipLv" y={1} w={140} h={34} size={24} />
    <Piece piece="lock" bindNode="lock" x={68} y={22} w={26} h={30} />
    <Badge bindNode="reddot" x={64} y={20} w={30} h={30} />
  </Row>
)

/**
 * The six perk rows answer to the six entries of `perksOf` in VIPComp, so a seventh perk needs a
 * seventh row. The three gift cells are likewise the limit of what a drop can show. Heights on the
 * right add up: the perks end 214 above the bottom of the details, which leaves 6 over the gift
 * panel of 200 that stands at 8. The price strip is FOOT - 16 high and stands at 10, so it ends 6
 * below the details. The old price and the stroke through it sit in one node, `discount`, so they
 * are hidden together.
 */
export const VipPage = () => (
  <VIPComp use={<Stretch />}>
    <ScoreBoard>
      <LangTitle
        bind="curLevel"
        langId="Vip.VipLv"
        align="left"
        x={-184}
        y={24}
        w={130}
        h={38}
        size={30}
        fill={GOLD}
      />
      <Bar bind="expBar" color="yellow" x={68} y={24} w={230} h={32} />
      <LangTitle bind="expLabel" langId="Pubiic.Prog" x={68} y={25} w={210} h={27} size={20} />
      <LangText bind="nextLevel" langId="empty" y={-24} w={370} h={28} size={21} fill={WHITE} />
    </ScoreBoard>
    <Tray>
      <Fill top={14} bottom={12} side={12}>
        <node w={LEVELS} use={<Stretch right={null} />}>
          <Piece piece="inner" w={LEVELS} h={1} use={<Stretch />} />
          <Fill top={6} bottom={6} side={6}>
            <List bind="levels" fill spacing={6} item={<Level />} onSelect="chooseLevel" entrance={false} />
          </Fill>
          <Top top={-12} h={30} bindNode="upArrow">
            <Piece piece="arrow" angle={90} w={26} h={30} />
          </Top>
          <Bottom bottom={-12} h={30} bindNode="downArrow">
            <Piece piece="arrow" angle={-90} w={26} h={30} />
          </Bottom>
        </node>
      </Fill>
      <node name="details" w={460} use={<Stretch left={null} right={14} top={14} bottom={FOOT} />}>
        <Top h={46}>
          <LangTitle bind="detailTitle" langId="Vip.LvPrivilege" w={440} h={42} size={30} />
        </Top>
        <Arrange
          direction="column"
          fit={false}
          spacingY={6}
          paddingTop={8}
          w={450}
          h={1}
          use={<Stretch left={null} right={null} top={46} bottom={214} />}
        >
          {[0, 1, 2, 3, 4, 5].map(() => (
            <node bindNode="perkRows" w={440} h={34}>
              <Picture icon="atlas-Icons:star" x={-204} w={28} h={28} />
              <LangText bind="perks" langId="empty" align="left" x={-182} w={400} h={32} size={22} />
            </node>
          ))}
        </Arrange>
        <Bottom bottom={8} h={200}>
          <Piece piece="row-on" w={456} h={200} />
          <LangTitle langId="Vip.DiscoutTitle" y={72} w={420} h={36} size={26} />
          <Arrange fit={false} centered spacingX={16} y={-18} w={440} h={108}>
            {[0, 1, 2].map(() => (
              <node w={108} h={108}>
                <Slot bind="gift" size={104} />
                <Badge bindNode="waiting" x={46} y={46} w={32} h={32} />
              </node>
            ))}
          </Arrange>
        </Bottom>
      </node>
      <node
        name="price"
        w={460}
        h={FOOT - 16}
        use={<Stretch left={null} right={14} top={null} bottom={10} />}
      >
        <node x={-140}>
          <node bind="discount" y={26}>
            <LangText langId="Vip.OriginPrice" x={-44} w={70} h={26} size={19} fill={QUIET} />
            <AmountText bind="originPrice" langId="empty" x={32} w={80} h={26} size={20} fill={QUIET} />
            <Shape color={0xe0402f} x={32} w={72} h={3} />
          </node>
          <Picture icon="atlas-Icons:gold" x={-44} y={-16} w={46} h={46} />
          <Amount bind="price" langId="empty" x={32} y={-16} w={100} h={40} size={32} />
        </node>
        <GreenButton
          bind="buyBtn"
          name="buy"
          bindText="caption"
          x={84}
          w={260}
          h={88}
          size={34}
          onClick="buy"
        />
      </node>
    </Tray>
  </VIPComp>
)
