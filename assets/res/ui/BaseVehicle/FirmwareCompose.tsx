/*
 * Lays out the page where chips are combined: above, a toaster with the result and five slots, and
 * below, a sheet with the skills to keep, the chips at hand and three buttons. FirmwareComposeView
 * fills the slots, the list and the target through their bind names. The buttons ask it to fill
 * the slots, to combine once, or to combine in bulk. Skill places send their taps to pickSkill.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Dweller } from '@/ui/figures/dweller'
import { GoodItem } from '@/ui/items/goodItem'
import { Badge } from '@/ui/kit/badges'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { HelpButton } from '@/ui/kit/help'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Text } from '@/ui/kit/text'
import { FirmwareComposeView } from '@/vehicle/chips/firmwareComposeView'
import { KeptSkill } from '@/vehicle/chips/keptSkill'
import { Plugged } from '@/vehicle/chips/layout'

/**
 * Height of the lower sheet. The scene above ends at SHEET - 10 = 582, so it runs 10 behind the
 * sheet and leaves no seam. The window picture is 32 higher and moved down by 16, which keeps its
 * upper edge in place and pushes the surplus below the screen's edge.
 */
const SHEET = 592

/**
 * A place for a skill that should survive combining. The plus and the known skill lie on the same
 * spot, so they are meant to be shown in turn. The props are spread after the size, so a caller
 * may change it, but before use, so the button stays whatever is passed. Both places bind to
 * keptSkills, with keep1 first.
 */
const Kept = (props: NodeProps) => (
  <KeptSkill bind="keptSkills" w={232} h={72} {...props} use={<Button onClick="pickSkill" />}>
    <Piece piece="row" w={232} h={72} />
    <Icon bind="quality" x={-80} y={2} w={58} h={58} />
    <Piece piece="plus" bindNode="empty" x={-80} y={2} w={36} h={36} />
    <node bindNode="known">
      <Picture icon="atlas-Icons:g_xiaotubiao_jinengbei" x={-80} y={2} w={40} h={40} />
      <LangText bind="skillName" align="left" x={-44} y={2} w={150} h={52} size={20} lineHeight={22} />
    </node>
  </KeptSkill>
)

/**
 * The dark shape comes first, so it dims the background and nothing else. Within the toaster the
 * order makes the depth: the body, then the target, then the front, which covers the target's
 * lower part as if it stuck in the slot. The five slots stand 118 apart, from -236 to 236, and a
 * lit lamp lies exactly over its unlit one, so showing or hiding lamps is enough. In the sheet,
 * six cells of 82 with gaps of 26 take 622 of the list's 656, and the notice about lacking
 * material shares the panel's centre with the list.
 */
export default (
  <FirmwareComposeView>
    <Page background="BaseVehicle/garage" title="Firmware.compose">
      <Shape w={2000} h={4000} color={0x3b2447} strength={0.34} />
      <Fill top={0} bottom={SHEET - 10}>
        <Bottom h={0} bottom={0}>
          <Piece piece="rays" y={400} w={820} h={820} opacity={210} />
          <LoadNode
            x={232}
            y={236}
            scale={1.9}
            scaleX={-1.9}
            use={<Dweller who="gus" action="idel01" holds="wrench" />}
          />
          <node bind="toaster">
            <Part part="Garage:toaster" y={172} />
            <GoodItem bind="target" y={380} w={176} h={176} angle={-6} use={<Button />}>
              <Icon name="quality" w={176} h={176} />
              <Icon name="icon" w={148} h={148} />
            </GoodItem>
            <Piece piece="sparkle" x={-124} y={446} w={54} h={54} />
            <Piece piece="sparkle" x={-150} y={372} w={34} h={34} />
            <Part part="Garage:toaster-front" y={172} />
            {[0, 1, 2, 3, 4].map(i => (
              <node x={(i - 2) * 118} y={150}>
                <Part part="Garage:lamp-off" y={82} />
                <Part part="Garage:lamp-on" bindNode="lamps" y={82} />
                <Plugged bind="slots" scale={0.88} use={<Button />} />
              </node>
            ))}
          </node>
        </Bottom>
      </Fill>
      <Bottom h={SHEET}>
        <Piece piece="window" y={-16} w={728} h={SHEET + 32} use={<BlockInput />} />
        <node bind="skillStay" y={238}>
          <Text langId="BaseVehicle.firmware.keepskill" align="left" x={-318} w={190} h={30} size={22} />
          <Kept name="keep1" x={-20} />
          <Kept name="keep2" x={220} />
        </node>
        <Panel y={50} w={676} h={292}>
          <List
            bind="firmwareList"
            w={656}
            h={286}
            across={6}
            spacing={26}
            item={<ItemCell size={82} named />}
          />
          <LangText bindNode="noMaterial" langId="Firmware.composeNotEnough" w={520} size={24} />
        </Panel>
        <Text langId="BaseVehicle.firmware.tips" y={-120} w={640} h={28} size={21} />
        <BlueButton
          bind="fill"
          langId="Firmware.OneKeyPutOn"
          x={-244}
          y={-206}
          w={172}
          h={84}
          onClick="onOneKeyPutOnClicked"
        />
        <GreenButton
          bind="combine"
          langId="Firmware.compose"
          y={-206}
          w={290}
          h={108}
          size={40}
          onClick="onComposeClicked"
        />
        <YellowButton
          bind="combineAll"
          langId="Firmware.OneKeyCompose"
          x={244}
          y={-206}
          w={172}
          h={84}
          onClick="onOneKeyComposeClicked"
        >
          <Badge bindNode="oneKeyComposeReddot" />
        </YellowButton>
      </Bottom>
      <Top h={80}>
        <HelpButton langId="Help.FirmwareCompose" x={322} />
      </Top>
    </Page>
  </FirmwareComposeView>
)
