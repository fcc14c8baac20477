import { AttUpgradeView } from '@/partner/upgrade/attUpgradeView'
import { DroneFigure } from '@/player/drone/droneFigure'
import { GreenButton, YellowButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Card } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { GOOD, QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'
import { rotateAnim as RotateAnim } from '@/ui/widgets/loops'

const LINES = 5

const Line = () => (
  <Card bindNode="lines" w={540} h={60}>
    <LangText name="name" align="left" x={-250} y={2} w={210} h={32} size={23} fill={QUIET} />
    <LangText name="before" langId="empty" x={22} y={2} w={110} h={34} size={26} />
    <Piece piece="arrow" x={106} y={2} w={26} h={30} />
    <LangText name="after" langId="empty" x={194} y={2} w={120} h={36} size={29} fill={GOOD} />
  </Card>
)

export default (
  <AttUpgradeView>
    <ColumnWindow title="att.breakThough" gold w={612} spacing={10}>
      <node name="character" bind="character" w={540} h={350}>
        <Piece piece="rays" w={520} h={520} opacity={190} use={<RotateAnim duration={20} />} />
        <DroneFigure bind="stage" y={30} scale={0.82} />
      </node>
      {Array.from({ length: LINES }, () => (
        <Line />
      ))}
      <node name="buttons" w={540} h={112}>
        <YellowButton name="breakBtn" bindNode="breakBtn" w={340} h={104} onClick="onBreak">
          <LangTitle langId="pView.Tupo" y={24} w={290} h={38} size={32} />
          <Icon bind="breakIcon" x={-36} y={-20} w={42} h={42} />
          <Amount bind="breakNum" align="left" x={-8} y={-20} w={130} h={34} size={27} />
        </YellowButton>
        <GreenButton
          name="confirm"
          bindNode="confirm"
          langId="public.Confirm"
          w={300}
          h={88}
          size={32}
          onClick="Close"
        />
      </node>
    </ColumnWindow>
  </AttUpgradeView>
)
