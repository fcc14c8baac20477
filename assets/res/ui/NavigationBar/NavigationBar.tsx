/*
 * Builds the bottom bar of six tabs from a table. Each entry of TABS goes through TabButton, which
 * turns its short names into picture and text keys and its index into a position, and the
 * surrounding ToggleGroup reports a choice through one callback.
 */
import { BlockInput } from '@/engine/widgets/blockInput'
import { ToggleGroup } from '@/engine/widgets/toggle'
import { NavigationBarView } from '@/player/bars/navigationBarView'
import { Badge } from '@/ui/kit/badges'
import { BAR, BarTab } from '@/ui/kit/hubs'
import { Lesson } from '@/ui/kit/lesson'
import { Bottom } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'

interface Tab {
  /**
   * Node name only; the order on screen comes from the index in TABS, not from the digits in it.
   */
  name: string
  /**
   * Short key: 'bag' becomes 'atlas-Icons:feature_bag', while 'chests' alone maps to 'chest_gold'.
   */
  icon: string
  /**
   * Middle part of the text key, as in 'NavigationBar.Box.Title'.
   */
  title: string
  /** By which the tutorial finds it. */
  tag?: string
  /** Path of its badge, or else the fields of a badge with a number. */
  path?: string
  /**
   * Serves both as the badge's node name and as its bindNode.
   */
  badge?: string
  /**
   * Has no effect without a path or badge, since then no Badge is made.
   */
  count?: string
}

/**
 * The order is the order from left to right, and the first entry is the one checked at the start.
 */
const TABS: Tab[] = [
  { name: 'g_anniu006', icon: 'battle', title: 'Battle', tag: 'navigation_bar_battle_001' },
  {
    name: 'g_anniu004',
    icon: 'partners',
    title: 'Companion',
    tag: 'navigation_bar_pet_001',
    badge: 'partnerRD',
    count: 'partnerCount',
  },
  { name: 'g_anniu005', icon: 'gear', title: 'Equip', badge: 'equipRD', count: 'equipCount' },
  {
    name: 'g_anniu002',
    icon: 'chests',
    title: 'Box',
    tag: 'navigation_bar_box_001',
    badge: 'boxRD',
    count: 'boxCount',
  },
  { name: 'g_anniu003', icon: 'bag', title: 'Bag', path: RedDotConfig.BagRoot() },
  { name: 'g_anniu001', icon: 'explore', title: 'Explore', path: RedDotConfig.ExploreListRoot() },
]

/**
 * Six tabs of 120 fill the 720 wide bar exactly.
 */
const WIDTH = 120

/**
 * 2.5 is the middle of the places 0 to 5, so the tabs run from -300 to 300 around the centre. A
 * different number of tabs needs both this and WIDTH changed.
 */
const TabButton = ({ name, icon, title, tag, path, badge, count, place }: Tab & { place: number }) => (
  <BarTab
    name={name}
    icon={`atlas-Icons:${icon === 'chests' ? 'chest_gold' : `feature_${icon}`}`}
    langId={`NavigationBar.${title}.Title`}
    x={(place - 2.5) * WIDTH}
    w={WIDTH}
    isChecked={place === 0}
    use={<Lesson tag={tag} show={[112, 122]} />}
  >
    {path || badge ? (
      <Badge name={badge} path={path} bindNode={badge} bindText={count} x={42} y={30} />
    ) : null}
  </BarTab>
)

export default (
  <NavigationBarView>
    <node name="Screen" use={<FullScreen />}>
      <Bottom h={BAR}>
        <Piece piece="nav-bar" w={720} h={BAR} use={<BlockInput />} />
        <ToggleGroup bind="toggles" onChoose="Toggle_Selectd_Callback">
          {TABS.map((tab, place) => (
            <TabButton {...tab} place={place} />
          ))}
        </ToggleGroup>
      </Bottom>
    </node>
  </NavigationBarView>
)
