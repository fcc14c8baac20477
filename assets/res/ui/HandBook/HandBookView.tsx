/*
 * Lays out the hand book as an album with three volumes, a filter by race and a grid of stickers.
 * Choosing a volume calls onToggleChecked, choosing a race calls onRaceToggleChecked, and tapping
 * a sticker calls onBookListItemSelected, all on HandBookView, which fills the one bookList. Above
 * the album the worm shows the collected score between two buttons, its apple and the reward
 * chest. Flying apples and the reward preview lie over the page.
 */
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { HandBookView } from '@/gear/handBook/handBookView'
import { StickerCell } from '@/gear/handBook/stickerLayout'
import { Badge } from '@/ui/kit/badges'
import { ItemCell } from '@/ui/kit/cells'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Choices } from '@/ui/kit/toggles'
import { Window } from '@/ui/kit/windows'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FlyerComp } from '@/ui/widgets/flyerComp'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * The order matters: it gives the toggles their names, volume1 to volume3, and their places at
 * -206, 0 and 206, and the first one starts open. That start is written both in isChecked and in
 * the active flags of the two pictures, so change them together if another volume is to open
 * first.
 */
const VOLUMES = [
  { langId: 'HandBook.Partner', color: 'coral', badge: RedDotConfig.HandBookPartner() },
  { langId: 'HandBook.Holy', color: 'teal', badge: RedDotConfig.HandBookHoly() },
  { langId: 'pView.skin', color: 'violet', badge: RedDotConfig.HandBookSkin() },
]

/** Index tabs of the album: the open one is of the page's paper. */
const Volumes = (props: NodeProps & { onChoose: string }) => (
  <ToggleGroup w={640} h={64} {...props}>
    {VOLUMES.map(({ langId, color, badge }, i) => (
      <Toggle
        name={`volume${i + 1}`}
        x={(i - 1) * 206}
        w={198}
        h={64}
        isChecked={i === 0}
        checkMark="@on"
        background="@off"
      >
        <Part part={`Album:index-${color}`} name="off" w={198} h={72} active={i !== 0} />
        <Part part="Album:index-on" name="on" w={198} h={72} active={i === 0} />
        <Title langId={langId} y={2} w={170} h={36} size={27} />
        <Badge path={badge} x={86} y={22} />
      </Toggle>
    ))}
  </ToggleGroup>
)

/** The worm leaves its apple and grows along a ruler, up to the chest. */
const Worm = () => (
  <node name="scoreProg">
    <Button name="rewardBtn" x={284} y={4} w={110} h={110} onClick="onClickScoreRewardBtn">
      <Piece bindNode="shine" piece="rays-white" w={190} h={190} use={<RotateAnim duration={24} />} />
      <Picture bind="rewardBtn" icon="atlas-Icons:chest_gold" w={112} h={112} />
      <Badge path={RedDotConfig.HandBookScoreReward()} x={44} y={40} />
    </Button>
    <Part part="Album:ruler" x={-4} y={-26} w={460} h={60} />
    <node bindNode="body" ax={0} x={-236} y={10} w={300} h={90} use={<Mask />}>
      <Part part="Album:worm" ax={0} w={460} h={70} />
    </node>
    <Button name="scoreIcon" x={-276} y={4} w={110} h={110} onClick="onClickScoreButton">
      <Part part="Album:home" w={112} h={112} />
    </Button>
    <Part bindNode="head" part="Album:head" x={60} y={28} w={104} h={115} />
    <Amount bind="score" y={-38} w={160} h={34} size={26} />
  </node>
)

/**
 * The three cells are 112 wide with centres 136 apart, which leaves 24 between them; they share
 * one bind name, so their order tells them apart.
 */
const Preview = () => (
  <Window title="HandBook.Reward" w={560} h={330} onClose="onCloseRewardPreview">
    <LangText bind="Desp" langId="HandBook.PreviewReward" y={82} w={480} h={36} size={26} />
    {[-1, 0, 1].map(place => (
      <ItemCell bind="rewards" x={place * 136} y={-36} size={112} />
    ))}
  </Window>
)

/**
 * The strips are measured from the top and have to stay in step: the worm takes 84 to 224, and the
 * volumes begin there. Their tabs, 72 high around 259, reach down to 295, while the album starts
 * at 290 and is drawn later, so it covers their feet. The doodle comes before the list and
 * therefore lies behind the stickers. In Worm the body's mask is anchored at its left end, -236,
 * so a new width moves only the right end: 300 puts it at 64, just by the head at 60.
 */
export default (
  <HandBookView>
    <Page title="PView.PicList" background="HandBook/desk" stands="top" onBack="onCloseClick">
      <Top h={80}>
        <Piece piece="capsule" x={210} w={264} h={44} />
        <LangTitle bind="collectedLabel" x={210} w={236} h={30} size={22} />
      </Top>
      <Top top={84} h={140}>
        <Worm />
      </Top>
      <Top top={224} h={70}>
        <Volumes bind="toggles" onChoose="onToggleChecked" />
      </Top>
      <Fill top={290} bottom={10} side={8}>
        <Part part="Album:album" w={1} h={1} use={<Stretch />} />
      </Fill>
      <Bottom bottom={60} h={330}>
        <Part bindNode="doodle" part="Album:doodle" />
      </Bottom>
      <Top top={312} h={58}>
        <Choices
          bind="jobToggles"
          onChoose="onRaceToggleChecked"
          size={54}
          wide={120}
          choices={[
            { name: 'All', langId: 'pView.All' },
            { name: 'Defend', langId: 'pView.Defend' },
            { name: 'Fight', langId: 'pView.Fight' },
            { name: 'Shoot', langId: 'pView.Shoot' },
            { name: 'Survival', langId: 'PView.Survive' },
          ]}
        />
      </Top>
      <Fill bindNode="bookRoom" top={366} bottom={28} side={28}>
        <List
          bind="bookList"
          fill
          item={<StickerCell />}
          across={3}
          spacing={10}
          padding={30}
          onSelect="onBookListItemSelected"
          repeat
        />
      </Fill>
    </Page>
    <FlyerComp bind="flyer" flyer={<Picture icon="atlas-Album:apple" w={52} h={52} />} />
    <node bindNode="rewardPreview">
      <Preview />
    </node>
  </HandBookView>
)
