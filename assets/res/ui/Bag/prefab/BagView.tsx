/*
 * Draws the bag as an open rucksack: the outdoors and its owner at the top, five patches as
 * category toggles, and a grid of pockets below. Choosing a patch calls onToggleCheck of BagView,
 * which also renders the cells and handles selection through onBagListRender and
 * onBagItemSelected. Places are given as distances from the upper screen edge and turned by down
 * into heights around the page's centre. Grow then shares out the extra height of tall screens, so
 * opening, patches and pockets keep together.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { BagView } from '@/player/bag/bagView'
import { Pocket } from '@/player/bag/pocketLayout'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'

/** Part of a tall phone's extra height that the opening gets; the pockets have the rest. */
const SKY = 0.25
/** The assets bar above. */
const BAR = 80
/** The place of a node so far below the upper edge of the screen. */
const down = (y: number) => (1280 + BAR) / 2 - y

/**
 * The order here is the order on screen, and the first entry is the one checked at the start.
 * Entries with lock get a lock button bound as locks, in this order: libao, cailiao, suipian.
 * Moving a lockable entry therefore changes which lock comes first. An entry without a badge gets
 * no red dot.
 */
const PATCHES = [
  {
    name: 'libao',
    langId: 'Bag.libao.title',
    icon: 'atlas-Icons:feature_welfare',
    badge: RedDotConfig.BagLibao(),
    lock: true,
  },
  { name: 'cailiao', langId: 'Bag.cailiao.title', icon: 'atlas-Icons:wrench', lock: true },
  {
    name: 'suipian',
    langId: 'Bag.suipian.title',
    icon: 'atlas-Icons:fragment_green',
    badge: RedDotConfig.BagChip(),
    lock: true,
  },
  {
    name: 'shengwu',
    langId: 'Bag.shengwu.title',
    icon: 'atlas-Icons:feature_relics',
    badge: RedDotConfig.BagHoly(),
  },
  { name: 'baoshi', langId: 'Bag.Gem.title', icon: 'atlas-Icons:feature_gems' },
]
/**
 * Size of a patch. With a step of 139 the gap between patches is 5, and five of them take 4 * 139
 * + 134 = 690 of the group's 700.
 */
const [W, H] = [134, 86]

/**
 * Subtracting 2 centres five patches: index 0 sits at -278, index 2 at 0, index 4 at 278. A sixth
 * would need another offset. The on and off pictures get their first state from the same test as
 * isChecked, so the picture and the toggle agree before anything is touched.
 */
const Patches = () => (
  <ToggleGroup bind="toggles" y={down(385)} w={700} h={H} onChoose="onToggleCheck" use={<Grow above={SKY} />}>
    {PATCHES.map(({ name, langId, icon, badge, lock }, i) => (
      <Toggle name={name} x={(i - 2) * 139} w={W} h={H} checkMark="@on" background="@off" isChecked={i === 0}>
        <Part name="on" part="Rucksack:patch-on" y={3} w={W} h={H + 6} active={i === 0} />
        <Part name="off" part="Rucksack:patch-off" w={W} h={H} active={i !== 0} />
        <Picture icon={icon} y={16} w={48} h={48} />
        <Title langId={langId} y={-21} w={W - 16} h={32} size={24} />
        {badge ? <Badge path={badge} x={W / 2 - 10} y={H / 2 - 8} /> : null}
        {lock ? (
          <Button name="lock" bindNode="locks" w={W} h={H} onClick="onLockBtnClick" active={false}>
            <Piece piece="lock" x={W / 2 - 18} y={H / 2 - 14} w={32} h={37} />
          </Button>
        ) : null}
      </Toggle>
    ))}
  </ToggleGroup>
)

/**
 * Upper and lower edge of the pockets, measured from the top of the screen. Their middle is 789.5,
 * which down turns into 680 - 789.5 = -109.5, and their height is 721.
 */
const LIST = { top: 429, bottom: 1150 }

/**
 * The page starts 80 below the screen's top, so on a height of 1280 its centre lies at 680, the
 * number down subtracts from. Order matters: the lining comes after the owner and hides the lower
 * part of the figure, and patches and pockets lie on the lining. With 100 units of extra height
 * the outdoors grows by 25, the pieces below move down by 25 and the pockets grow by the other 75.
 * The two shares must add up to 1.
 */
export default (
  <BagView>
    <node name="Page" use={[<FullScreen top={BAR} />, <Mask />]}>
      <Sprite
        name="outside"
        image="res/ui/Bag/texture/outside"
        y={down(290)}
        w={720}
        h={480}
        sizeMode="fill"
        use={[<Grow share={SKY} />, <Cover />]}
      />
      <node name="owner" x={0} y={down(446)} scale={2.66} use={<Grow above={SKY} zoom={0.2} />}>
        <LoadNode use={<Dweller who="pip" action="idel03" />} />
      </node>
      <Sprite
        name="lining"
        image="res/ui/Bag/texture/lining"
        y={down(754)}
        w={720}
        h={1780}
        sizeMode="fill"
        use={[<Grow above={SKY} />, <BlockInput />]}
      />
      <node x={322} y={down(216)} angle={7} use={<Grow above={SKY} />}>
        <Part part="Rucksack:pull" ay={1} w={56} h={104} />
      </node>
      <Patches />
      <node
        name="pockets"
        y={down((LIST.top + LIST.bottom) / 2)}
        w={712}
        h={LIST.bottom - LIST.top}
        use={<Grow above={SKY} share={1 - SKY} />}
      >
        <List
          bind="bagContainer"
          fill
          item={<Pocket />}
          across={4}
          spacing={5}
          padding={10}
          pace={0.025}
          onRender="onBagListRender"
          onSelect="onBagItemSelected"
        />
        <node bind="noItem" active={false}>
          <Part part="Rucksack:moth" y={60} w={260} h={221} />
          <Part part="Rucksack:tape" y={-86} w={380} h={70}>
            <LangTitle langId="Bag.noItems" y={2} w={350} h={44} size={29} edge={0} fill="#3b2447" />
          </Part>
        </node>
      </node>
    </node>
  </BagView>
)
