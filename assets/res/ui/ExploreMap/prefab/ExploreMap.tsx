/*
 * Draws the exploration map with its header, its bar of companions and the panels that open over
 * it. The view receives the tiles for sea, cloud and point as elements through its props, and has
 * bound rows here to put them in. Presses on clouds and points come back as `openCloud` and
 * `enterPoint`. The nodes bound to `ordinary` are spread over the header and the lower bar, so the
 * view can treat them as one group. The order of the children is the order of depth, with the talk
 * above all else.
 */
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { ExploreMapView } from '@/explore/map/exploreMapView'
import { ElitePanel, LineupPanel, ReviveBox, Squad } from '@/explore/map/layout'
import { MapCloud, MapPoint, MapSea } from '@/explore/map/mapTiles'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Card, Glass } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Complete } from '@/ui/sight/complete'
import { Cover } from '@/ui/sight/cover'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Beckon, BreatheAnim } from '@/ui/widgets/loops'
import Talk from '../../Guide/Talk'

/**
 * Size of one cell of the map; the rows, the ground and the touch areas of the tiles are derived
 * from it.
 */
const TILE = { w: 80, h: 54 }
/**
 * Nine cells across and eighteen down: 720 by 972. The 18 is written again where the rows are
 * made, and both must change together.
 */
const MAP = { w: 9 * TILE.w, h: 18 * TILE.h }
/** Height of the bar of companions. */
const BAR = 150
/**
 * Full path of a frame in the map atlas.
 */
const onMap = (frame: string) => `res/ui/atlas/atlas-Map:${frame}`

/** Tiles stand on their lower edge. */
const Sea = (
  <MapSea>
    <Sprite bind="heap" image="res/ui/atlas/atlas-Sea:1" ay={0} y={-14} />
  </MapSea>
)

/**
 * The button is raised by 34 and the picture lowered by 46 within it, so the cloud's foot is 12
 * below the origin of the tile. The touch area stays one cell large, however tall the picture is.
 */
const Cloud = (
  <MapCloud>
    <Button name="cloud" y={34} w={TILE.w} h={TILE.h} onClick="openCloud">
      <Sprite bind="face" image={onMap('cloud')} ay={0} y={-46} use={<BreatheAnim />} />
    </Button>
  </MapCloud>
)

/**
 * `task001` is just the picture to begin with; `picture` is bound so that the view can change it.
 * The energy tag and the progress bar lie on the same spot, so showing both at once would put one
 * over the other.
 */
const Point = (
  <MapPoint>
    <Button name="enter" y={40} w={TILE.w} h={100} onClick="enterPoint">
      <Sprite
        bind="picture"
        image={onMap('task001')}
        ay={0}
        y={-42}
        use={<BreatheAnim swell={0.025} duration={0.9} />}
      />
      <node bind="tags">
        <node bind="energy">
          <Glass w={66} h={28} />
          <Picture icon="atlas-Icons:explore_energy" x={-19} w={26} h={26} />
          <LangTitle bind="energyText" langId="empty" x={12} w={36} h={26} size={19} edge={0} />
        </node>
        <Bar bind="progress" bindText="progressLable" langId="empty" color="purple" w={84} h={30} />
      </node>
    </Button>
  </MapPoint>
)

const Header = () => (
  <Top h={160} use={<Entrance way="down" />}>
    <PieceButton
      bindNode="ordinary"
      name="backBtn"
      piece="back"
      x={-316}
      y={32}
      w={62}
      h={62}
      onClick="Back"
    />
    <Piece piece="capsule" x={-196} y={32} w={140} h={46}>
      <Picture icon="atlas-Icons:explore_energy" x={-56} w={54} h={54} />
      <LangTitle bind="energyLable" langId="empty" x={14} w={84} h={34} size={25} />
    </Piece>
    <node bind="ordinary" name="expolreProgress" x={92} y={32}>
      <Bar bind="progress" color="yellow" w={370} h={42} />
      <LangTitle bind="explorationProgress" langId="empty" y={1} w={330} h={32} size={24} />
    </node>
    <HelpButton langId="Help.ExploreMap" x={320} y={32} />
    <Button
      bindNode="ordinary"
      name="MainMission"
      y={-38}
      w={640}
      h={70}
      onClick="onClick_MainMission_Finish"
    >
      <Card x={20} w={612} h={74} />
      <Picture icon="atlas-HeadIcon:nina" x={-284} y={6} w={94} h={94} />
      <LangText
        bind="mainMissionDesc"
        langId="empty"
        align="left"
        x={-230}
        w={320}
        lineHeight={26}
        size={22}
      />
      <node bind="todo">
        <Piece piece="tag" x={216} w={196} h={44} />
        <LangTitle
          bind="mainMissionState"
          langId="Explore.未完成"
          x={216}
          w={180}
          h={34}
          size={22}
          edge={0}
        />
      </node>
      <node bind="done" active={false}>
        <Piece piece="glow-gold" x={216} w={280} h={130} />
        <Piece piece="btn-green" x={216} w={206} h={62} />
        <Title langId="Explore.完成" x={216} y={3} w={184} h={38} size={22} />
      </node>
    </Button>
  </Top>
)

/**
 * The sky starts at 150 + 972 - 40 = 1082, so it reaches 40 below the top of the ground, and the
 * ground drawn after it covers the seam. Each row node sits on the upper edge of its row: row 0 at
 * 486, row 1 at 432, row 17 at -432. Rows are bound in that order, top to bottom. `home` and the
 * finger come after them, to lie over the tiles. The lower bar blocks input itself, so a touch
 * between its heads does not fall through to the map.
 */
export default (
  <ExploreMapView seaTile={Sea} cloudTile={Cloud} pointTile={Point}>
    <node name="Screen" use={[<FullScreen />, <BlockInput />, <Cover />]}>
      <Bottom bottom={BAR + MAP.h - 40} h={760}>
        <Sprite image="res/ui/ExploreMap/texture/morning" w={720} h={760} sizeMode="fill" />
      </Bottom>
      <Bottom bottom={BAR} h={MAP.h}>
        <Sprite bind="ground" image="res/map/map001/ground" w={MAP.w} h={MAP.h} sizeMode="fill" />
        {Array.from({ length: 18 }, (_, row) => (
          <node bind="rows" y={MAP.h / 2 - row * TILE.h} />
        ))}
        <node bind="home">
          <Sprite image={onMap('home')} ay={0} x={22} y={-10} />
        </node>
        <node bind="finger" active={false}>
          <Piece piece="hand" x={34} y={30} w={84} h={84} use={<Beckon />} />
        </node>
      </Bottom>
      <Header />
      <Bottom h={BAR} use={<Entrance way="up" />}>
        <Piece piece="nav-bar" bindNode="ordinary" w={720} h={BAR} use={<BlockInput />}>
          <Squad />
        </Piece>
      </Bottom>
      <ElitePanel />
      <LineupPanel />
      <ReviveBox />
      <node bind="talkRoot" active={false} late use={[<FullScreen />, <Complete />]}>
        {Talk}
      </node>
    </node>
  </ExploreMapView>
)
