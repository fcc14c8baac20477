/*
 * Lays out small notices about the progress of activities at the upper edge of the screen.
 * PushActivityTips gets the toast as a prefab and the column bound to root as the place for its
 * copies.
 */
import { ActivityToast } from '@/activity/activityToast'
import { PushActivityTips } from '@/activity/pushActivityTips'
import { Arrange } from '@/engine/widgets/arrange'
import { Bar } from '@/ui/kit/bars'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Top } from '@/ui/kit/pages'
import { Card } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * Texts and bar share the left edge -214 (the bar's is -44 - 170). Clock and check share x 182, so
 * only one of them should be active at a time.
 */
const Toast = () => (
  <ActivityToast name="toast" w={480} h={118}>
    <Card w={470} h={112} />
    <LangTitle bind="title" align="left" x={-214} y={30} w={340} h={30} size={23} />
    <LangText bind="text" align="left" x={-214} y={2} w={340} h={26} size={19} fill={QUIET} />
    <Bar bind="bar" color="yellow" x={-44} y={-29} w={340} h={26} />
    <LangTitle bind="progress" x={-44} y={-28} w={300} h={30} size={17} />
    <Piece piece="clock" name="unfinished" bindNode="unfinished" x={182} w={64} h={68} />
    <Piece piece="check" name="done" bindNode="done" x={182} w={76} h={66} />
  </ActivityToast>
)

/**
 * With ay 0 the column stands on the screen's upper edge and reaches upwards. Its width equals
 * that of a toast, 480.
 */
export default (
  <PushActivityTips itemPrefab={<Toast />}>
    <node name="edge" use={<FullScreen />}>
      <Top h={0}>
        <Arrange bind="root" ay={0} w={480} direction="column" />
      </Top>
    </node>
  </PushActivityTips>
)
