/*
 * Lays out the idle-loot window: a chest with heaps of pieces beside it, a time bar, the list of
 * items, and two buttons at the bottom, one for an advert and one to claim. The nodes carry bind
 * names and handler names as strings for the view classes that wrap them, so a name changed here
 * has to change there as well. The popup for more time is a sibling of the main window, wrapped in
 * its own FriendHelp, and starts inactive.
 */
import { LoadNode } from '@/core/res/loadNode'
import { FriendHelp } from '@/player/idle/friendHelp'
import { LootChest } from '@/player/idle/lootChest'
import { ProfitBoxView } from '@/player/idle/profitBoxView'
import { RewardedButton } from '@/ui/ad/rewardedButtonLayout'
import { Bar } from '@/ui/kit/bars'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { List } from '@/ui/kit/lists'
import { Heading, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Scene } from '@/ui/kit/scene'
import { GOOD, QUIET } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'

/** Rows of `advertise`: two hours of loot at once, and a chest that holds more. */
const LOOT_CLIP = 1
/**
 * Goes to the advert button in MoreTime, while LOOT_CLIP goes to the one in the main window;
 * swapping the two would tie each button to the other's row.
 */
const TIME_CLIP = 5

/** Two heaps beside the chest: pieces in each row, from the top one down. */
const ROWS = [1, 2, 4, 5, 6]
/**
 * Yields 2 × (1 + 2 + 4 + 5 + 6) = 36 pieces, worked out once when the module loads. Tilt and kind
 * come from arithmetic on the indexes, not from chance, so the heaps look the same each time.
 */
const heap = ROWS.flatMap((count, row) =>
  Array.from({ length: 2 * count }, (_, i) => {
    // Neighbouring indexes make a mirrored pair: i = 4 and i = 5 both give nth 2, the even one on
    // the left and the odd one on the right.
    const nth = Math.floor(i / 2)
    const side = i % 2 ? 1 : -1
    // Each row is centred 152 from the middle. In the bottom row of six, nth 0 lands at 152 - 75 =
    // 77 and nth 5 at 227; the single piece of the top row stays at 152 and is raised by 15 × 4 =
    // 60. Angles run from -16 to 16 in steps of 8.
    return {
      x: side * (152 + 30 * (nth - (count - 1) / 2)),
      y: 15 * (ROWS.length - 1 - row),
      angle: ((nth * 7 + row * 5 + i) % 5) * 8 - 16,
      piece: (nth + row) % 3 === 1 ? 'note' : 'coin',
    }
  }),
)

/**
 * All the heap pieces share one bindNode and start inactive, in the order of the array: top row
 * first, left and right in turn.
 */
const Chest = () => (
  <LootChest bind="chest" y={168}>
    <Piece piece="shadow" y={2} w={260} h={34} />
    <LoadNode bind="light" y={90} scale={2} />
    <LoadNode name="box" bind="chest" scale={2.3} />
    {heap.map(({ piece, ...place }) => (
      <Piece piece={piece} bindNode="pieces" active={false} {...place} />
    ))}
  </LootChest>
)

const MoreTime = () => (
  <FriendHelp name="FriendHelp" bind="adFriendHelp" active={false}>
    <Window title="RewardBox.时间增加" w={560} h={470} onClose="Hide">
      <LangText langId="FriendHelp.adtips" y={140} w={460} size={23} />
      <LangText bind="tips" langId="FriendHelp.tips" y={74} size={20} fill={QUIET} />
      <Panel name="Time" w={490} h={120} y={-14}>
        <LangText langId="FriendHelp.timetips" y={34} size={20} fill={QUIET} />
        <Text name="Before" bind="before" x={-120} y={-14} size={32} />
        <Piece piece="arrow" y={-14} w={36} h={42} />
        <Text name="After" bind="after" x={120} y={-14} size={32} fill={GOOD} />
      </Panel>
      <RewardedButton
        name="shareBtn"
        bind="shareBtn"
        ad_cid={TIME_CLIP}
        langId="RewardBox.时间增加"
        countId="FriendHelp.adlimit"
        y={-142}
      />
    </Window>
  </FriendHelp>
)

/**
 * Five cells of 100 with four gaps of 14 take 556, and 10 of padding on both sides makes 576,
 * which fits the list's 596. The Lesson on the claim button repeats that button's size, so resize
 * both together.
 */
export default (
  <ProfitBoxView>
    <Window title="RewardBox.title" w={660} h={940}>
      <Scene y={268} />
      <Chest />
      <node name="timeBar" y={84}>
        <Bar bind="time" color="yellow" x={-34} w={540} h={46} />
        <Piece piece="clock" x={-290} y={2} w={62} h={62} />
        <LangTitle bind="tips" langId="RewardBox.tips" x={-34} y={1} w={420} h={34} size={25} />
        <PieceButton piece="plus" name="moreTime" x={278} w={56} h={56} onClick="onClick_AD_AddTime" />
      </node>
      <Heading langId="RewardBox.g_biaoti001.label" y={30} />
      <Panel w={612} h={256} y={-124}>
        <List
          bind="itemList"
          w={596}
          h={240}
          item={<ItemCell size={100} />}
          across={5}
          spacing={14}
          padding={10}
          centered
        />
        <LangText bindNode="empty" langId="RewardBox.empty" w={480} size={23} fill={QUIET} />
      </Panel>
      <RewardedButton
        ad_cid={LOOT_CLIP}
        langId="RewardBox.广告获取"
        countId="public.ADCount"
        x={-154}
        y={-330}
        w={296}
        h={108}
      />
      <GreenButton
        name="claim"
        langId="RewardBox.buttonGreen.Title"
        x={158}
        y={-330}
        w={296}
        h={108}
        size={32}
        onClick="onClick_GetProfit"
        use={<Lesson tag="profit_claim_01" show={[296, 108]} />}
      />
      <LangText langId="Public.EmptyClickClose" y={-412} size={19} fill={QUIET} />
    </Window>
    <MoreTime />
  </ProfitBoxView>
)
