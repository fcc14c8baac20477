/*
 * Lays out the boxes that can end a battle, each a photo page with its own panels and buttons
 * under a view component. Bind names stand for fields of the view and onClick strings for its
 * methods, so a rename has to be made on both sides. Small pieces such as the loot panel and the
 * statistics button are shared between boxes. Each box starts inactive and is switched on when its
 * view is shown.
 */
import { Shortcut } from '@/config/shortcut'
import type { NodeProps } from '@/engine/layout'
import { JumpButton } from '@/ui/jump'
import { Bar } from '@/ui/kit/bars'
import { BlueButton, GreenButton, SteelButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel, Shade } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { CloseTips } from '@/ui/kit/tips'
import { Complete } from '@/ui/sight/complete'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { ArenaLoseResultBox, ArenaWinResultBox } from './arenaResultBox'
import { Loot, LoseResultBox, WinResultBox } from './resultBox'
import { ScoreTag } from './scoreTag'
import { SouvenirPage } from './souvenirLayout'
import { Statistics } from './statisticLayout'
import { WorldBossNewRecordBoxView, WorldBossResultBoxView } from './worldBossBox'

/** The fight stays in sight until all of the photo is there. */
const WHOLE = [<FullScreen />, <Complete isSurprise />]

/**
 * showLoot switches off the parent of the list when nothing was won, so the List has to stay
 * directly inside the panel that should vanish. Four cells with their gaps take 4 * 104 + 3 * 40 =
 * 536 of the 664 in width; five would need 680.
 */
const LootPanel = ({ y }: { y: number }) => (
  <Panel name="loot" y={y} w={692} h={172}>
    <List
      bind="itemList"
      w={664}
      h={160}
      item={<ItemCell size={104} named use={<Loot />} />}
      horizontal
      centered
      spacing={40}
    />
  </Panel>
)

/**
 * The props are spread after the height, so a caller may change it, but before onClick, which
 * therefore stays the method that ResultBox has for it.
 */
const Stats = (props: NodeProps) => (
  <BlueButton
    name="statistic"
    langId="Battle.StatisticBtn.title"
    h={100}
    {...props}
    onClick="onClick_Statistic"
  />
)

/** The two buttons of most boxes. `onClose` is the method that ends it. */
const Ending = ({ onClose }: { onClose: string }) => (
  <node y={-142}>
    <Stats x={-236} w={212} />
    <GreenButton name="confirm" langId="public.Confirm" x={116} w={464} h={112} size={44} onClick={onClose} />
  </node>
)

/**
 * Holds two sets of buttons in the same room, of which WinResultBox.Show leaves one active:
 * confirm reaches from -116 to 348, while later and next share that stretch with -116 to 88 and
 * 102 to 346. That is why they are bound as nodes here and Ending, which only names its button, is
 * not used.
 */
export const WinBox = () => (
  <WinResultBox bind="winBox" active={false} use={WHOLE}>
    <SouvenirPage mood="happy" word="Battle.victory">
      <LootPanel y={22} />
      <node y={-142}>
        <Stats x={-236} w={212} />
        <GreenButton
          bindNode="confirm"
          langId="public.Confirm"
          x={116}
          w={464}
          h={112}
          size={44}
          onClick="Close"
        />
        <SteelButton bindNode="later" langId="public.Confirm" x={-14} w={204} h={100} onClick="Close" />
        <GreenButton
          bindNode="next"
          langId="Public.Next"
          x={224}
          w={244}
          h={112}
          size={40}
          onClick="onClick_next"
        />
      </node>
    </SouvenirPage>
    <Statistics />
  </WinResultBox>
)

/**
 * Nothing is won here, so the room of the loot panel goes to two shortcuts for getting stronger.
 * They reach from -343 to 87 and from 97 to 347, which leaves a gap of 10 between them.
 */
export const LoseBox = () => (
  <LoseResultBox bind="loseBox" active={false} use={WHOLE}>
    <SouvenirPage mood="sad" word="Battle.defeat">
      <Piece piece="row" y={138} w={664} h={78}>
        <LangText langId="lose.加油" y={3} w={620} h={40} size={27} />
      </Piece>
      <GreenButton
        name="partners"
        x={-128}
        y={18}
        w={430}
        h={120}
        use={<JumpButton jumpId={Shortcut.PARTNER_LEVEL} />}
      >
        <Icon icon="atlas-Icons:feature_partners" x={-152} y={6} w={92} h={92} />
        <LangTitle langId="NavigationBar.Companion.Title1" x={44} y={5} w={270} h={60} size={36} />
      </GreenButton>
      <BlueButton name="shop" x={222} y={18} w={250} h={120} use={<JumpButton jumpId={Shortcut.SHOP} />}>
        <Icon icon="atlas-Icons:feature_shop" x={-80} y={5} w={68} h={68} />
        <LangTitle langId="NavigationBar.Shop.Title1" x={34} y={5} w={140} h={60} size={25} />
      </BlueButton>
      <Stats x={-170} y={-142} w={320} />
      <SteelButton name="confirm" langId="public.Confirm" x={170} y={-142} w={320} h={100} onClick="Close" />
    </SouvenirPage>
    <Statistics />
  </LoseResultBox>
)

/**
 * Both tags of a box use the names head, Name and Score; they stay apart because each tag is a
 * ScoreTag with its own fields. Score has no fill here, as ScoreTag.show sets it by the sign of
 * the number.
 */
const Tag = ({ bind, x }: { bind: string; x: number }) => (
  <ScoreTag bind={bind} x={x} w={330} h={96}>
    <Piece piece="row" w={330} h={96} />
    <Icon bind="head" x={-116} y={4} w={76} h={76} />
    <LangTitle bind="Name" align="left" x={-70} y={22} w={220} h={28} size={22} fill={INK} edge={0} />
    <Icon icon="atlas-Icons:feature_arena" x={-52} y={-16} w={38} h={38} />
    <LangTitle bind="Score" align="left" x={-26} y={-15} w={150} h={36} size={30} />
  </ScoreTag>
)

/**
 * Two tags of 330 at 174 to either side leave 18 between them. The bind names are spelled like the
 * fields that take them and can only change together with those.
 */
const Scores = ({ y }: { y: number }) => (
  <node y={y}>
    <Tag bind="SelfName" x={-174} />
    <Tag bind="EnmeyName" x={174} />
  </node>
)

interface ArenaBoxProps {
  /** Method that ends it: "Hide" in the halls, "Close" after a replay. */
  onClose?: string
}

/** Arenas show it after a replay, and in their halls when the player skips that. */
export const ArenaWinBox = ({ onClose = 'Hide' }: ArenaBoxProps) => (
  <ArenaWinResultBox bind="arenaWinResultBox" active={false} use={WHOLE}>
    <SouvenirPage mood="happy" word="Battle.victory" below={536}>
      <Scores y={164} />
      <LootPanel y={22} />
      <Ending onClose={onClose} />
    </SouvenirPage>
    <Statistics />
  </ArenaWinResultBox>
)

/**
 * Without a loot panel the scores move down to y 20, about where the loot is in the won box, and
 * the photo needs only 350 below it instead of 536.
 */
export const ArenaLoseBox = ({ onClose = 'Hide' }: ArenaBoxProps) => (
  <ArenaLoseResultBox bind="arenaLoseResultBox" active={false} use={WHOLE}>
    <SouvenirPage mood="sad" word="Battle.defeat" below={350}>
      <Scores y={20} />
      <Ending onClose={onClose} />
    </SouvenirPage>
    <Statistics />
  </ArenaLoseResultBox>
)

/**
 * There is no button: the shade comes last, so it lies over the whole page and takes a tap
 * anywhere. Results shows this box only when there are rewards, and passes it a callback that
 * brings BossResultBox.
 */
export const BossRecordBox = () => (
  <WorldBossNewRecordBoxView bind="worldBossNewRecordBoxView" active={false} use={WHOLE}>
    <SouvenirPage mood="happy" word="WorldBoss.WorldBossNewRecordBox.MaxDamage" size={86}>
      <Amount bind="damageLable" y={70} w={680} h={150} size={120} />
      <CloseTips y={-130} />
    </SouvenirPage>
    <Shade strength={0} onClick="onClick_Close" />
  </WorldBossNewRecordBoxView>
)

/**
 * The damage panel covers 106 to 210, the loot -74 to 98 and the button -198 to -86, so a change
 * of one height or y has to move its neighbours, and `below` with them. There is no statistics
 * page here, hence no button for it.
 */
export const BossResultBox = () => (
  <WorldBossResultBoxView bind="worldBossResultBox" active={false} use={WHOLE}>
    <SouvenirPage mood="happy" word="Battle.bossOver" below={500}>
      <Panel y={158} w={692} h={104}>
        <LangText langId="WorldBoss.WorldBossWinResultBox.DamageUP" y={28} w={640} h={32} size={24} />
        <Bar
          bind="damageProgress"
          color="red"
          bindText="damageLabel"
          langId="Pubiic.Prog"
          y={-18}
          w={640}
          h={42}
        />
      </Panel>
      <LootPanel y={12} />
      <GreenButton
        name="confirm"
        langId="public.Confirm"
        y={-142}
        w={464}
        h={112}
        size={44}
        onClick="Close"
      />
    </SouvenirPage>
  </WorldBossResultBoxView>
)
