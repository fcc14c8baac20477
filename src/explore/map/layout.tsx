/*
 * Lays out the squad bar, the revival box, the line-up page and the elite panel as node trees.
 * `bind` names match fields of the enclosing view and `onClick` names match its methods, so
 * renaming either side means changing both. The bar's five slots are bound to one list in drawing
 * order, and `PetBar` takes the index as the companion's `pos`; they stand 130 apart, from −260 to
 * 260. The other three panels start inactive and wait for their view to switch them on.
 */
import { LoadNode } from '@/core/res/loadNode'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Bar } from '@/ui/kit/bars'
import { GreenButton, PieceButton, YellowButton } from '@/ui/kit/buttons'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { OVER_PAGE, Page, Top } from '@/ui/kit/pages'
import { Glass, Shade } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Text, Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { LineUpBoard, Picnic } from '@/ui/squad/lineUpLayout'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { EliteExploreView } from './eliteExploreView'
import { ExploreTheLineup } from './exploreTheLineup'
import { PetBar, PetHead, PetSlot } from './petBar'
import { RevivePanel } from './revivePanel'

/**
 * Shared by the squad's slots and the revival box, because both `PetSlot` and `RevivePanel` have a
 * `HeadIcon` field of type `PetHead`. The inner names `quality`, `icon` and `Level` are what
 * `PetHead.show` fills in, so a change here shows in both places.
 */
const Head = () => (
  <PetHead bind="HeadIcon">
    <Icon bind="quality" w={104} h={104} />
    <Icon bind="icon" y={3} w={88} h={88} />
    <Glass y={-38} w={54} h={24} />
    <LangTitle bind="Level" langId="empty" y={-38} w={50} h={24} size={20} />
  </PetHead>
)

/** The companions who walk along; a tap opens the line-up or helps whoever fell. */
export const Squad = () => (
  <PetBar bind="petBar">
    {[0, 1, 2, 3, 4].map(place => (
      <PetSlot bind="slots" x={(place - 2) * 130}>
        <Button name={`pet${place}`} w={116} h={120} onClick={['onPet', place]}>
          <node y={10}>
            <Piece bindNode="diban" piece="cell-add" w={100} h={100} />
            <Head />
            <Picture
              bindNode="help"
              icon="atlas-Icons:g_xiaotubiao_shechunuzhuanjing"
              x={34}
              y={34}
              w={44}
              h={44}
            />
          </node>
          <Bar bind="HP" color="green" y={-52} w={108} h={22} />
        </Button>
      </PetSlot>
    ))}
  </PetBar>
)

/**
 * The free and the paid button lie on the same spot and call the same method. `showRevive`
 * activates just one of them, depending on whether the price is above zero, so they don't cover
 * each other. Closing the window calls `hideRevive`, which sends nothing.
 */
export const ReviveBox = () => (
  <RevivePanel bind="revive" active={false} use={OVER_PAGE}>
    <Window title="(奄奄一息)" h={480} onClose="hideRevive">
      <node y={90} scale={1.4}>
        <Head />
      </node>
      <Text langId="还有一口气在，好像还能抢救一下" y={-20} w={520} size={25} />
      <LangText bind="uses" langId="empty" y={-76} w={300} h={32} size={22} />
      <GreenButton bind="free" langId="免 费" y={-150} w={300} h={92} onClick="revive" />
      <YellowButton bind="paid" y={-150} w={300} h={92} onClick="revive">
        <Picture icon="atlas-Icons:gold" x={-44} y={4} w={58} h={58} />
        <Amount bind="price" align="left" x={-4} y={4} w={120} h={50} size={36} />
      </YellowButton>
    </Window>
  </RevivePanel>
)

/**
 * The page's own way back and the button in the top bar both call `Hide`, and that matters: `Hide`
 * is what sends the chosen line-up. A further way to close the panel has to go through it too, or
 * the changes would stay in the client's model without being reported.
 */
export const LineupPanel = () => (
  <ExploreTheLineup bind="exploreTheLineup" active={false} use={OVER_PAGE}>
    <Page title="PView.Formation" background="Formation/garden" stands="top" onBack="Hide">
      <node use={[<FullScreen />, <BlockInput />]} />
      <Top h={84}>
        <PieceButton name="leave" piece="back" x={-316} w={60} h={60} onClick="Hide" />
        <HelpButton langId="Help.Formation" x={318} />
      </Top>
      <Picnic />
      <LineUpBoard top={84} bottom={20} />
    </Page>
  </ExploreTheLineup>
)

/** A restaurant that never closes: one door after the other, and the chef behind the last. */
export const ElitePanel = () => (
  <EliteExploreView bind="eliteExploreView" active={false} use={OVER_PAGE}>
    <Shade />
    <Window title="Explore.elite" h={820} onClose="hide">
      <Picture icon="atlas-Kitchen:room" y={70} w={600} h={480} />
      <node bind="doors" x={-114} y={62}>
        <Picture icon="atlas-Kitchen:leaf" x={57} w={114} h={296} />
      </node>
      <node bind="doors" x={114} y={62}>
        <Picture icon="atlas-Kitchen:leaf" x={-57} scaleX={-1} w={114} h={296} />
      </node>
      <LoadNode bind="bossPoint" y={-126} scale={1.5} />
      <Title bindNode="boss_eff" langId="Explore.boss" y={250} w={560} h={70} size={54} fill="#ff6a4a" />
      <node y={342}>
        <Bar bind="progress" color="purple" w={420} h={40} />
        <LangTitle bind="exploreLable" langId="empty" w={200} h={34} size={26} />
      </node>
      <node y={-196}>
        <Bar bind="hpbar" bindText="hpTitle" langId="empty" color="red" w={460} h={40} />
      </node>
      <GreenButton
        bind="gotoBtn"
        langId="Explore.gotoBtn.title"
        y={-310}
        w={420}
        h={104}
        size={40}
        onClick="onClick_GO"
      />
      <GreenButton
        bindNode="challageBtn"
        langId="Explore.challageBtn.title"
        y={-310}
        w={420}
        h={104}
        size={40}
        onClick="onClick_Challage"
      />
    </Window>
  </EliteExploreView>
)
