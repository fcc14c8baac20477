import { BlockInput } from '@/engine/widgets/blockInput'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { NavigationBarView } from '@/player/bars/navigationBarView'
import { Badge } from '@/ui/kit/badges'
import { Bottom } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'

interface Tab {
  name: string
  icon: string
  title: string
  /** By which the tutorial finds it. */
  tag?: string
  /** Path of its badge, or else the fields of a badge with a number. */
  path?: string
  badge?: string
  count?: string
}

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

const WIDTH = 120
const HEIGHT = 132

const TabButton = ({ name, icon, title, tag, path, badge, count, place }: Tab & { place: number }) => {
  const picture = `atlas-Icons:${icon === 'chests' ? 'chest_gold' : `feature_${icon}`}`
  const langId = `NavigationBar.${title}.Title`
  return (
    <Toggle
      name={name}
      tag={tag}
      x={(place - 2.5) * WIDTH}
      w={WIDTH}
      h={HEIGHT}
      checkMark="@on"
      background="@off"
      isChecked={place === 0}
    >
      <node name="off">
        <Piece piece="nav-off" y={-12} w={106} h={96} />
        <Picture icon={picture} y={-1} w={64} h={64} />
        <Title langId={langId} y={-42} w={98} h={28} size={20} />
      </node>
      <node name="on" active={false}>
        <Piece piece="nav-on" y={9} w={124} h={150} />
        <Picture icon={picture} y={28} w={94} h={94} use={<Entrance way="up" distance={16} />} />
        <Title langId={langId} y={-36} w={112} h={34} size={25} />
      </node>
      {path || badge ? (
        <Badge name={badge} path={path} bindNode={badge} bindText={count} x={42} y={30} />
      ) : null}
    </Toggle>
  )
}

export default (
  <NavigationBarView>
    <node name="Screen" use={<FullScreen />}>
      <Bottom h={HEIGHT}>
        <Piece piece="nav-bar" w={720} h={HEIGHT} use={<BlockInput />} />
        <ToggleGroup bind="toggles" onChoose="Toggle_Selectd_Callback">
          {TABS.map((tab, place) => (
            <TabButton {...tab} place={place} />
          ))}
        </ToggleGroup>
      </Bottom>
    </node>
  </NavigationBarView>
)
