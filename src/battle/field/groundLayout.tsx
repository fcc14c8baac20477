import type { Children } from '@/engine/jsx-runtime'
import { Bottom } from '@/ui/kit/pages'
import { DynamicRender } from '@/ui/widgets/dynamicRender'
import { InSight, Nearer } from './nearness'

export const WIDTH = 720
const HEIGHT = 1280

/** A place on the field, as the art measures it: from the upper left corner. */
export const at = (x: number, y: number) => ({ x: x - WIDTH / 2, y: HEIGHT / 2 - y })

/**
 * Where feet stand, so that nobody hides his neighbour. The first two, and the last monster, are the front row; bosses
 * take the second place.
 */
const SQUAD = [at(294, 796), at(290, 944), at(178, 742), at(66, 844), at(170, 964)]
const MONSTERS = [at(434, 780), at(514, 928), at(584, 740), at(664, 824), at(640, 974), at(404, 930)]

/** The field at the lower edge of the screen, nearer on tall ones. */
export const Field = ({ children }: { children: Children }) => (
  <Bottom h={HEIGHT}>
    <node name="field" use={<Nearer />}>
      {children}
    </node>
  </Bottom>
)

interface PlaceProps {
  bind: string
  x: number
  y: number
  scale?: number
  /** How much larger the whole field is shown. */
  nearer?: number
}

type PlacesProps = Pick<PlaceProps, 'bind' | 'nearer'> & { places: ReturnType<typeof at>[] }

const Places = ({ bind, places, nearer = 1 }: PlacesProps) => (
  <node bind={bind}>
    {places.map(place => (
      <node {...place} use={<InSight nearer={nearer} />} />
    ))}
  </node>
)
export const Place = ({ bind, nearer = 1, ...place }: PlaceProps) => (
  <node bind={bind} {...place} use={<InSight nearer={nearer} />} />
)

/** The layers and places of a `Ground`, but for the texts that float over everything. */
export const groundLayers = (nearer = 1) => [
  <Place bind="selfMCV" {...at(170, 690)} />,
  <DynamicRender name="dynamic_draw" bindNode="dynamic_draw" layer />,
  <node bind="effect_draw" />,
  <node bind="HP" />,
  <Places bind="self" places={SQUAD} nearer={nearer} />,
  <Places bind="enemy" places={MONSTERS} nearer={nearer} />,
  <Place bind="attack_point_01" {...at(400, 850)} />,
  <Place bind="attack_point_02" {...at(320, 850)} />,
  <Place bind="castPoint01" {...at(360, 850)} />,
  <Place bind="castPoint02" {...at(360, 850)} />,
]
