import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Machine, MilestoneRow } from '@/shop/wheel/layout'
import { LuckWheel } from '@/shop/wheel/luckWheel'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Checkbox } from '@/ui/kit/toggles'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Cover } from '@/ui/widgets/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'

const DART = 2000015

interface SpinProps {
  bind: 'drawOncebtn' | 'drawTenbtn'
  color: string
  langId: string
  count: number
  badge: string
  x: number
  w: number
  onClick: 'onClickDrawOne' | 'onClickDrawTen'
}

const Spin = ({ color, langId, count, badge, w, ...props }: SpinProps) => (
  <PieceButton piece={`btn-${color}`} w={w} h={96} {...props}>
    <LangTitle langId={langId} y={20} w={w - 30} h={44} size={36} />
    <Picture icon="atlas-Icons:dart" x={-24} y={-19} w={40} h={40} />
    <Title text={`${count}`} align="left" x={4} y={-18} w={60} h={32} size={26} />
    <Badge path={badge} />
  </PieceButton>
)

export default (
  <LuckWheel>
    <node name="Screen" use={[<FullScreen />, <BlockInput />]}>
      <Bottom h={0}>
        <Sprite
          name="background"
          image="res/ui/Activity/texture/tent"
          ay={0}
          y={-70}
          w={760}
          h={1647}
          sizeMode="fill"
          use={<Cover />}
        />
        <node y={184} use={<Grow above={0.42} zoom={0.15} />}>
          <Machine />
        </node>
      </Bottom>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <Piece piece="capsule" x={-110} w={300} h={44}>
          <Piece piece="clock" x={-136} w={46} h={46} />
          <LangText
            bind="completeCDLoc"
            langId="Wheel.cdTime"
            x={14}
            w={240}
            h={32}
            size={22}
            fill="#ffffff"
          />
        </Piece>
        <ItemCount name="assetBar" goodID={DART} x={262} w={170} />
      </Top>
      <Top>
        <MilestoneRow />
        <Piece piece="row" x={250} y={-222} w={214} h={56} />
        <Checkbox
          bind="skipTog"
          langId="Activity.跳过"
          x={250}
          y={-222}
          w={200}
          onToggle="onSkipToggleChecked"
        />
      </Top>
      <Bottom bottom={74} h={0}>
        <Spin
          bind="drawOncebtn"
          color="green"
          langId="Wheel.spin"
          count={1}
          badge={RedDotConfig.WheelOnce()}
          x={-174}
          w={310}
          onClick="onClickDrawOne"
        />
        <Spin
          bind="drawTenbtn"
          color="yellow"
          langId="Wheel.spinTen"
          count={10}
          badge={RedDotConfig.WheelTen()}
          x={174}
          w={310}
          onClick="onClickDrawTen"
        />
      </Bottom>
    </node>
  </LuckWheel>
)
