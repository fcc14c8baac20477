/*
 * Builds a drawer that slides in from the left edge of the screen and holds the player's head,
 * name and id above a grid of feature entries. The grid comes from one table: each row becomes an
 * entry, wrapped in a gate when it names a feature. Two mirrored clips move the drawer and turn
 * the arrow on its flag, and `SideBar` starts them through `switchAnim`. Red dot paths are
 * computed while the module loads, so `RedDotConfig` must be usable by then.
 */
import { Feature } from '@/config/feature'
import { Animation, type Clip } from '@/engine/clips'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { SideBar } from '@/player/bars/sideBar'
import { Badge } from '@/ui/kit/badges'
import { Entry } from '@/ui/kit/entries'
import { Gate } from '@/ui/kit/gates'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Entrance } from '@/ui/widgets/entrance'

/**
 * One entry of the drawer. `WayIn` uses the look, handler, badge and tag, while the grid below
 * uses `feature` and `hint`.
 */
interface Way {
  /**
   * Tail of an atlas key: `mail` becomes `atlas-Icons:feature_mail`.
   */
  icon: string
  /**
   * Used twice, as the node's name and as the language key, so `task` reads `SideBar.task`.
   * Renaming it changes both.
   */
  title: string
  /**
   * Handler given by name, so the spelling here must match the method exactly, odd ones included.
   */
  onClick: string
  /**
   * Decides whether the entry is gated. The test is for truthiness, so a missing value gives a
   * plain node. A row that sets it needs `hint` too, or the key ends in `undefined`.
   */
  feature?: Feature
  /** Text that says what opens it. */
  hint?: string
  /**
   * Left out for entries without a red dot.
   */
  badge?: string
  /**
   * Guide tag handed to `Lesson`, which is attached even when this is undefined.
   */
  tag?: string
}

/**
 * Order is position: even indexes go left, odd ones right, two to a row. Inserting a row shifts
 * everything after it.
 */
const WAYS: Way[] = [
  {
    icon: 'recruit',
    title: 'recruit',
    onClick: 'onRecruitClicked',
    feature: Feature.RECRUIT,
    hint: 'recruit',
    badge: RedDotConfig.Recruit(),
    tag: 'sidebar_recruit_open_01',
  },
  {
    icon: 'mail',
    title: 'mail',
    onClick: 'onMailClicked',
    feature: Feature.MAIL,
    hint: 'mail',
    badge: RedDotConfig.Mail(),
  },
  {
    icon: 'tasks',
    title: 'task',
    onClick: 'onTaskClicked',
    feature: Feature.TASKS,
    hint: 'mission',
    badge: RedDotConfig.Task(),
  },
  { icon: 'ranking', title: 'rank', onClick: 'onRankLiskClicked', feature: Feature.RANKINGS, hint: 'rank' },
  {
    icon: 'relics',
    title: 'makeHoly',
    onClick: 'onHolyFactoryClicked',
    feature: Feature.RELIC_FORGE,
    hint: 'makeholy',
    badge: RedDotConfig.MakeHoly(),
  },
  {
    icon: 'friends',
    title: 'friend',
    onClick: 'onFriendClicked',
    feature: Feature.FRIENDS,
    hint: 'friend',
    badge: RedDotConfig.Friend(),
  },
  { icon: 'shop', title: 'shop', onClick: 'onShopClicked', feature: Feature.SHOP, hint: 'blackmarket' },
  { icon: 'settings', title: 'setting', onClick: 'onSettingClicked' },
]

const WIDTH = 300
const HEIGHT = 640
/**
 * The drawer's centre when shut: -360 - 150 = -510. Its right edge then lies at -360, and only the
 * flag, which sticks out past that edge, remains in a 720-wide view.
 */
const CLOSED = -360 - WIDTH / 2
/**
 * -510 + 300 - 6 = -216, so the panel covers -366 to -66. The 6 units left beyond -360 keep its
 * left rim out of view.
 */
const OPEN = CLOSED + WIDTH - 6

const SECONDS = 0.22

/**
 * Makes both directions from one shape. Opening has `from < to`, so the arrow goes from 1 to -1;
 * closing reverses it. The paths name nodes inside the animated tree, so renaming the drawer, flag
 * or arrow there means changing them here.
 */
const slide = (from: number, to: number): Clip => ({
  seconds: SECONDS,
  tracks: [
    {
      path: 'drawer',
      key: 'x',
      frames: [
        [0, from, 'quadOut'],
        [SECONDS, to],
      ],
    },
    {
      path: 'drawer/flagBtn/arrow',
      key: 'scaleX',
      frames: [
        [0, from < to ? 1 : -1],
        [SECONDS, from < to ? -1 : 1],
      ],
    },
  ],
})

const WayIn = ({ icon, title, onClick, badge, tag }: Way) => (
  <Entry
    name={title}
    icon={`atlas-Icons:feature_${icon}`}
    langId={`SideBar.${title}`}
    onClick={onClick}
    badge={badge}
    use={<Lesson tag={tag} show={[120, 116]} />}
  />
)

/**
 * Index 0 lands at (-66, 130) and index 7 at (66, -224). A ninth entry would fall at y -342, below
 * the panel's bottom edge at -320.
 */
const place = (i: number) => ({ x: i % 2 ? 66 : -66, y: 130 - 118 * Math.floor(i / 2) })

/**
 * The drawer starts at `CLOSED`, the first frame of `moveRight`, so opening begins without a jump.
 * The large `backBtn` starts inactive and comes before the drawer, which keeps it behind the
 * panel.
 */
export default (
  <SideBar>
    <Animation bind="switchAnim" clips={{ moveRight: slide(CLOSED, OPEN), moveLeft: slide(OPEN, CLOSED) }}>
      <Button
        bind="backBtn"
        w={2000}
        h={4000}
        pressScale={1}
        disabledAudio
        active={false}
        use={[<Shape color={0x2a1636} strength={0.4} />, <Entrance way="fade" />]}
      />
      <node name="drawer" x={CLOSED} y={40}>
        <Button
          bind="flagBtn"
          x={WIDTH / 2 + 16}
          w={60}
          h={96}
          use={<Lesson bind="flagBtn_GuideItem" tag="sidebar_open_01" show={[90, 110]} />}
        >
          <Piece piece="capsule" x={-12} w={64} h={80} />
          <Piece piece="arrow" name="arrow" x={2} w={28} h={32} />
          <Badge path={RedDotConfig.SideBarRoot()} x={18} y={36} />
        </Button>
        <node bind="inside">
          <Piece piece="window" w={WIDTH} h={HEIGHT} use={<BlockInput />} />
          <Button name="head" x={-86} y={HEIGHT / 2 - 74} w={84} h={84} onClick="onHeadIconClicked">
            <Piece piece="cell-blue" w={84} h={84} />
            <Icon bind="headIcon" w={70} h={70} />
          </Button>
          <Title
            name="name"
            bind="nameLabel"
            align="left"
            x={-34}
            y={HEIGHT / 2 - 60}
            w={156}
            h={30}
            size={22}
          />
          <LangTitle
            name="pid"
            bind="pidLabel"
            langId="SideBar.id"
            align="left"
            x={-34}
            y={HEIGHT / 2 - 92}
            w={156}
            h={28}
            size={17}
          />
          {WAYS.map((way, i) =>
            way.feature ? (
              <Gate feature={way.feature} locked="grey" hint={`SystemOpen.${way.hint}`} {...place(i)}>
                <WayIn {...way} />
              </Gate>
            ) : (
              <node {...place(i)}>
                <WayIn {...way} />
              </node>
            ),
          )}
        </node>
      </node>
    </Animation>
  </SideBar>
)
