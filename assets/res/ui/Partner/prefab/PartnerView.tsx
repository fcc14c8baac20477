/*
 * Draws the partner tab as a house cut open: an attic, five rooms in two rows, and a hall whose
 * three ways lead to the list, the formation and the handbook. Rooms are described by data, with
 * an index, a row, a wall picture and furniture, and PartnerRoom does the drawing. A bar with cans
 * and cash lies over the top.
 */
import * as goods from '@/config/goods'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Attic, Hall, PartnerRoom, Way } from '@/partner/hub/houseLayout'
import { LevelAdvice } from '@/partner/hub/levelAdvice'
import { PartnerView } from '@/partner/hub/partnerView'
import { ItemCount } from '@/ui/kit/cells'
import { Lesson } from '@/ui/kit/lesson'
import { Fill, Page, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'

/**
 * Used as the height and, negated, as the top offset, so the bar sits wholly above the page's own
 * area, from -80 to 0. Its BlockInput keeps taps on the bar from reaching what lies beneath.
 */
const BAR = 80

/** Takes the place of the assets bar: here cash and cans count. */
const Bar = () => (
  <Top top={-BAR} h={BAR}>
    <Piece piece="nav-bar" scaleY={-1} w={720} h={BAR} use={<BlockInput />} />
    <Title langId="NavigationBar.Companion.Title" align="left" x={-334} w={220} h={46} size={33} />
    <ItemCount name="can" goodID={goods.can} x={32} w={190} onAdd="onAddCanBtnClicked" />
    <ItemCount name="monney" goodID={goods.cash} x={248} w={190} onAdd="onAddMoneyBtnClicked" />
  </Top>
)

/**
 * The first row has rooms at x -234, 0 and 234; in the second the Hall takes the middle, so rooms
 * 4 and 5 stand at the sides. Each index is a different number and matches the wall picture's,
 * which keeps a room's look tied to its place. Furniture entries are a picture name followed by
 * two numbers, standing pieces in things and wall pieces in hung. The ways are 76 apart, at 202,
 * 126 and 50. Formation has a Lesson where the other two have a badge.
 */
export default (
  <PartnerView use={<LevelAdvice tag="level_up_next_01" />}>
    <Page tab background="Partner/home">
      <Fill name="PartnerNode">
        <Attic />
        <PartnerRoom
          index={1}
          drawer={10}
          row={0}
          x={-234}
          wall="room1"
          things={[['couch', 0, 66]]}
          hung={[['picture', 70, 72]]}
        />
        <PartnerRoom
          index={2}
          row={0}
          x={0}
          wall="room2"
          things={[
            ['guitar', -62, 44],
            ['plant', 72, 40],
          ]}
          hung={[['window', 0, 70]]}
        />
        <PartnerRoom
          index={3}
          row={0}
          x={234}
          wall="room3"
          things={[
            ['bed', 0, 50],
            ['teddy', 74, 30],
          ]}
          hung={[['clock', 70, 72]]}
        />
        <PartnerRoom
          index={4}
          row={1}
          x={-234}
          wall="room4"
          things={[
            ['bath', 0, 60],
            ['duck', 74, 20],
          ]}
          hung={[['mirror', 70, 72]]}
        />
        <Hall>
          <Way
            name="list"
            icon="feature_partners"
            langId="PView.Survival"
            y={202}
            onClick="onSurvivalClicked"
            badge={RedDotConfig.SurviverPage()}
          />
          <Way
            name="formation"
            icon="flag_small"
            langId="PView.Formation"
            y={126}
            onClick="onFormationClicked"
            use={<Lesson tag="partner_formation_01" show={[220, 80]} />}
          />
          <Way
            name="handbook"
            icon="book"
            langId="PView.PicList"
            y={50}
            onClick="onHandBookClicked"
            badge={RedDotConfig.HandBook()}
          />
        </Hall>
        <PartnerRoom
          index={5}
          row={1}
          x={234}
          wall="room5"
          things={[
            ['tv', -54, 44],
            ['chair', 58, 54],
          ]}
          hung={[['trophy', 74, 70]]}
        />
      </Fill>
      <Bar />
    </Page>
  </PartnerView>
)
