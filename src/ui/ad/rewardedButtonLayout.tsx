import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { LangTitle } from '@/ui/kit/labels'
import { Piece } from '@/ui/kit/pictures'
import { kit } from '@/ui/kit/style'
import { ADButton } from './adButton'

interface RewardedProps extends NodeProps {
  /** Row of `advertise`. */
  ad_cid: number
  langId?: string
  /** Text id of today's count; alone it may say what the clip pays, too. */
  countId: string
}

/** A button that shows a clip and pays for it. `bind` gives the `ADButton`. */
export const RewardedButton = ({ ad_cid, langId, countId, w = 280, h = 88, ...props }: RewardedProps) => (
  <ADButton
    name="ADButton"
    ad_cid={ad_cid}
    w={w}
    h={h}
    {...props}
    use={[<Sprite image={kit('btn-blue')} sizeMode="fill" />, <Button onClick="press" />]}
  >
    <Piece piece="video" x={-w / 2 + 42} y={4} w={52} h={52} />
    {langId ? <LangTitle langId={langId} x={30} y={h * 0.17} w={w - 96} size={20} /> : null}
    <LangTitle
      bind="countText"
      langId={countId}
      x={30}
      y={langId ? -h * 0.24 : 4}
      w={w - 96}
      h={langId ? 28 : h - 24}
      size={langId ? 17 : 22}
    />
  </ADButton>
)
