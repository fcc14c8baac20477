import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Piece } from './pictures'

/** A look at the street where the squad fights. What stands in it has its feet near the lower edge. */
export const Scene = ({ w = 612, h = 290, children, ...props }: NodeProps & { children?: Children }) => (
  <node w={w} h={h} {...props}>
    <node name="street" w={w - 6} h={h - 6} use={<Mask />}>
      <Sprite
        image="res/ui/Battle/texture/c_beijing001"
        sizeMode="fill"
        w={720}
        h={1280}
        scale={0.86}
        y={120 - h / 2}
      />
      {children}
    </node>
    <Piece piece="picture-frame" w={w} h={h} />
  </node>
)
