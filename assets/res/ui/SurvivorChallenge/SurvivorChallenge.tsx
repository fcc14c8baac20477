/*
 * Lays out the challenge screen: three shops as tabs on a street, with two running figures in
 * front, and below them a sheet listing the stages of a shop. Choosing a shop calls one handler on
 * ResourceGrabView, and each stage row has its own class for its prizes and its fight and sweep
 * buttons. The rows and their prizes are ready elements, because the lists take a template for
 * their items, while a shop is a function, since each needs its index.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { RaidPrize, RaidStage } from '@/explore/resourceGrab/raidStage'
import { RaidShop, ResourceGrabView } from '@/explore/resourceGrab/resourceGrabView'
import { Dweller } from '@/ui/figures/dweller'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { GOLD } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'

/**
 * Size of the shop picture. The toggle around it is 60 higher, 390 in all, which equals the height
 * of the toggle group and leaves room for the name plate.
 */
const SHOP = { w: 232, h: 330 }

/**
 * A step of 234 with a width of 232 leaves gaps of 2, and the three shops reach from -350 to 350
 * within 720. The picture named on is the check mark of the Toggle, so that name must stay. Times
 * and Tips share one line at y = -13, so only one of them should have something to show at a time.
 */
const Shop = ({ i }: { i: number }) => (
  <RaidShop
    bind="shops"
    name={`shop${i + 1}`}
    x={(i - 1) * 234}
    w={SHOP.w}
    h={SHOP.h + 60}
    use={<Toggle checkMark="@on" />}
  >
    <Picture name="on" icon="atlas-Raid:lit" y={-70} w={300} h={220} active={false} />
    <Picture icon={`atlas-Raid:shop${i + 1}`} y={24} w={SHOP.w} h={SHOP.h} />
    <Picture bindNode="shutter" icon="atlas-Raid:shutter" y={-88} w={196} h={96} />
    <Piece piece="capsule" y={-164} w={216} h={66}>
      <LangTitle bind="shopName" langId="empty" y={14} w={196} h={30} size={23} />
      <LangTitle
        bind="Times"
        langId="ResourceGrab.倒计时"
        y={-13}
        w={200}
        h={26}
        size={18}
        fill={GOLD}
        edge={0}
      />
      <LangTitle bind="Tips" langId="empty" y={-13} w={200} h={26} size={17} edge={0} />
    </Piece>
  </RaidShop>
)

/** Five fit in a row; half of the next one shows that there are more. */
const Prize = (
  <RaidPrize w={64} h={92}>
    <ItemCell bind="item" size={62} />
    <Piece piece="tag" bindNode="first" x={-13} y={32} w={50} h={28}>
      <Title langId="ResourceGrab.first" w={44} h={24} size={17} edge={0} />
    </Piece>
  </RaidPrize>
)

/**
 * Prizes of 64 with gaps of 2 after a padding of 6 put the sixth at 6 + 5 × 66 = 336, so 34 of the
 * width of 370 remain for it, about half. Change the prize width, gap and list width together to
 * keep that hint. Fight and sweep have the same place and size, so a row can show just one of
 * them.
 */
const Stage = (
  <RaidStage w={660} h={124}>
    <Piece piece="row" w={660} h={120} />
    <Picture bind="emblem" icon="atlas-Raid:crate" x={-268} y={12} w={86} h={80} />
    <Icon bind="loot" x={-268} y={12} w={54} h={54} />
    <LangTitle bind="stageName" langId="empty" x={-268} y={-40} w={112} h={28} size={20} />
    <List
      bind="prizes"
      x={-31}
      w={370}
      h={96}
      item={Prize}
      horizontal
      spacing={2}
      padding={6}
      entrance={false}
    />
    <GreenButton
      bind="fight"
      langId="SurvivorChallenge.item.challenge"
      x={240}
      w={148}
      h={76}
      onClick="onFight"
    >
      <Piece piece="lock" bindNode="lock" x={58} y={31} w={36} h={42} />
    </GreenButton>
    <BlueButton bind="sweep" langId="SurvivorChallenge.item.rush" x={240} w={148} h={76} onClick="onSweep" />
  </RaidStage>
)

/**
 * The distances are measured from the top: shops from 96 to 486, the sheet from 560. The plate
 * with the tries lies from 522 to 580 and so straddles the sheet's upper edge; it comes after the
 * sheet in the tree so that it is not covered.
 */
export default (
  <ResourceGrabView>
    <Page background="SurvivorChallenge/street" stands="top" title="勇者擂台">
      <Top h={84}>
        <HelpButton langId="Help.SurvivorChallenge" x={318} />
      </Top>
      <Top top={96} h={390}>
        <ToggleGroup bind="tabroot" w={720} h={390} onChoose="toggle_selected_callback">
          {[0, 1, 2].map(i => (
            <Shop i={i} />
          ))}
        </ToggleGroup>
        <LoadNode x={-118} y={-206} scale={0.62} use={<Dweller who="cheesy" action="run01" />} />
        <LoadNode x={112} y={-212} scale={0.6} use={<Dweller who="ratty" action="run01" ahead={0.2} />} />
      </Top>
      <Sheet top={560} bottom={24}>
        <Fill top={30} bottom={14}>
          <List bind="itemList" item={Stage} fill stretch={1.1} />
        </Fill>
      </Sheet>
      <Top top={522} h={58}>
        <Piece piece="capsule" w={260} h={52}>
          <LangTitle bind="tries" langId="empty" w={230} h={34} size={24} />
        </Piece>
      </Top>
    </Page>
  </ResourceGrabView>
)
