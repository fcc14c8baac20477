/*
 * Lays out a garden with numbered places around a soup effect, a time label, and a dialogue root
 * that is built late. `CityView` gets the parts by bind name, while each `GardenPlace` holds its
 * own model and tip button. The number of places follows from the coordinate table.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Button } from '@/engine/widgets/button'
import { CityView, GardenPlace } from '@/explore/petMap/cityView'
import { PieceButton } from '@/ui/kit/buttons'
import { Page, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Complete } from '@/ui/sight/complete'
import { DragItem } from '@/ui/widgets/dragItem'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { BreatheAnim } from '@/ui/widgets/loops'
import Talk from '../Guide/Talk'

/** Round the fire, from the fence to the terrace. */
const PLACES = [
  [-250, 330],
  [-90, 350],
  [90, 350],
  [250, 330],
  [-280, 130],
  [280, 130],
  [-250, -90],
  [250, -90],
  [-180, -300],
  [0, -330],
  [180, -300],
]

/**
 * `pos` counts from 1 while the table counts from 0. Place 5 reads index 4, stands at (-280, 130)
 * and calls `enterPoint` with 5. A number outside the table would throw here. Shadow and model
 * share y -62, so the feet meet the shadow.
 */
const Place = ({ pos }: { pos: number }) => (
  <GardenPlace
    name={`place${pos}`}
    x={PLACES[pos - 1][0]}
    y={PLACES[pos - 1][1]}
    w={130}
    h={150}
    use={<DragItem bind="dragSlots" />}
  >
    <Piece piece="shadow" y={-62} w={110} h={30} />
    <LoadNode bind="model" y={-62} scale={0.9} />
    <node bind="tips" y={96}>
      <Button name={`enter${pos}`} w={64} h={70} onClick={['enterPoint', pos]}>
        <Piece piece="badge" w={46} h={46} use={<BreatheAnim />} />
      </Button>
    </node>
  </GardenPlace>
)

/**
 * `Talk` is a finished element, not a component, hence the braces.
 */
export default (
  <CityView>
    <Page background="Formation/garden" stands="top">
      <Top h={84}>
        <PieceButton name="leave" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <Button name="lock" x={316} w={70} h={70} onClick="OnClickedLock">
          <Picture icon="atlas-Kit:music" w={60} h={60} />
        </Button>
      </Top>
      <node y={-40}>
        <LoadNode bind="guo_eff" Url="effect/soup" y={40} scale={1.5} />
        <Glass y={-80} w={150} h={36} />
        <Title bind="ProfitTime" y={-80} w={140} h={30} size={22} />
        {PLACES.map((_, i) => (
          <Place pos={i + 1} />
        ))}
      </node>
      <node bind="talkRoot" late use={[<FullScreen />, <Complete />]}>
        {Talk}
      </node>
    </Page>
  </CityView>
)
