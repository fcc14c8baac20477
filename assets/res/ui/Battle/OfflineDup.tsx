/*
 * Lays out a window where a car stands on a road above a list of item cells. `OfflineDup` wraps
 * the tree and is given its parts by bind name: the car, three road markers, two place titles, a
 * count label and the list. No movement is defined here; the markers only supply positions.
 */
import { LoadNode } from '@/core/res/loadNode'
import { OfflineDup } from '@/player/idle/offlineDup'
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Heading, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Scene } from '@/ui/kit/scene'
import { INK } from '@/ui/kit/style'
import { Window } from '@/ui/kit/windows'

/**
 * Shared height of the car and its three markers, so a run from x -480 to x 40 stays level. Change
 * it here, not on one node.
 */
const ROAD = -108

/**
 * `bind` doubles as the node name. At x 172 and 226 wide, a sign begins 59 from the centre, clear
 * of the 50-wide arrow.
 */
const Sign = ({ bind, x, piece }: { bind: string; x: number; piece: string }) => (
  <Piece piece={piece} x={x} w={226} h={66}>
    <LangTitle name={bind} bind={bind} y={3} w={170} h={36} size={26} fill={INK} edge={0} />
  </Piece>
)

/**
 * Five cells of 100 with four gaps of 14 take 556 units, or 572 with padding on both sides, which
 * fits the 596-wide list.
 */
export default (
  <OfflineDup>
    <Window title="Battle.Offline.Title" w={660} h={930}>
      <Scene y={262}>
        <node bind="car" y={ROAD}>
          <Piece piece="shadow" w={330} h={36} />
          <LoadNode bind="spine" />
        </node>
        <node bind="carStartPoint" x={-480} y={ROAD} />
        <node bind="carEndPoint" x={40} y={ROAD} />
        <node bind="dropPoint" x={-90} y={ROAD} />
      </Scene>
      <node name="way" y={72}>
        <Sign bind="startDupTitle" x={-172} piece="row" />
        <Piece piece="arrow" w={50} h={58} />
        <Sign bind="endDupTitle" x={172} piece="row-on" />
      </node>
      <LangTitle bind="dupNumLable" langId="Battle.Offline.DupNum" y={12} w={560} h={40} size={28} />
      <Heading langId="RewardBox.g_biaoti001.label" y={-36} />
      <Panel w={612} h={244} y={-182}>
        <List
          bind="itemList"
          w={596}
          h={228}
          item={<ItemCell size={100} />}
          across={5}
          spacing={14}
          padding={8}
          centered
        />
      </Panel>
      <GreenButton name="ok" langId="public.Confirm" y={-374} w={300} h={88} size={32} onClick="Close" />
    </Window>
  </OfflineDup>
)
