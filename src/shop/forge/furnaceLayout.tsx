import { Mask } from '@/engine/pictures/mask'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Guest } from '@/ui/figures/guestLayout'
import { Icon } from '@/ui/kit/icons'
import { Part, Piece } from '@/ui/kit/pictures'
import { BreatheAnim, RotateAnim } from '@/ui/widgets/loops'
import { Furnace } from './furnace'

/** Where the museum's floor lies above the lower edge, and what the furnace stands on. */
export const HALL = 996
const CELLAR = 262

/** As much of the museum as the tallest phones see. */
const HALL_HEIGHT = 800

const GULPS = Array.from({ length: 10 })

/** The newest piece under glass, and who came to see it. */
const Hall = () => (
  <node name="hall" y={HALL} ay={0} w={720} h={HALL_HEIGHT} use={<BlockInput />}>
    <node y={140} w={720} h={264} use={<Mask />}>
      <Piece
        piece="rays-white"
        bindNode="rays"
        y={-18}
        w={480}
        h={480}
        opacity={220}
        active={false}
        use={<RotateAnim duration={24} />}
      />
    </node>
    <Part part="Forge:plinth" y={44} w={118} h={92} />
    <Icon bind="newest" icon="atlas-Holy:relic_rubber_duck" y={124} w={84} h={84} />
    <Part part="Forge:dome" y={142} w={98} h={112} />
    <Guest bind="visitors" who="otto" action="idel06" x={-112} y={-4} size={0.74} />
    <Guest bind="visitors" who="walker" x={116} y={-2} size={0.74} left />
    <Guest bind="visitors" who="diva" ahead={0.5} x={206} y={-4} size={0.74} left />
    <Guest bind="visitors" who="papery" ahead={0.9} x={296} y={-2} size={0.74} left />
  </node>
)

/** Its parts lie on top of each other. */
const Face = () => (
  <node bind="face" ay={0}>
    <node y={280} scale={0.94}>
      <Part part="Forge:furnace" use={<BlockInput />} />
      <node bind="awake">
        <node y={-214} use={<BreatheAnim />}>
          <Part part="Forge:fire" y={214} />
        </node>
        <Part part="Forge:awake" />
      </node>
      <node bind="chewing" active={false}>
        <Part part="Forge:chewing" />
        <Part part="Forge:steam" x={308} y={104} w={140} h={112} />
        <Part part="Forge:steam" x={-308} y={104} w={140} h={112} scaleX={-1} />
      </node>
    </node>
  </node>
)

/** Stands on the lower edge of the page. Whoever taps what is to be seen here means no blank area. */
export const Forge = () => (
  <Furnace bind="furnace" name="furnace">
    <Hall />
    <node name="cellar" y={CELLAR}>
      <Part part="Forge:pipe" y={608} w={104} h={150} />
      {GULPS.map(() => (
        <Part bindNode="gulps" part="Forge:gulp" y={604} w={150} h={132} active={false} />
      ))}
      <Piece piece="shadow" y={4} w={560} h={70} />
      <Face />
      <Icon bind="ticket" w={130} h={130} active={false} />
    </node>
    <Part part="Forge:heap" x={-246} y={CELLAR + 26} w={224} h={142} use={<BlockInput />} />
    <Part part="Forge:bucket" x={160} y={CELLAR - 12} w={84} h={88} />
    <Guest
      who="sven"
      holds="pan"
      action="idel01"
      x={262}
      y={CELLAR - 34}
      size={1.36}
      left
      ay={0}
      w={140}
      h={230}
      use={<BlockInput />}
    />
  </Furnace>
)
