/*
 * Lays out the battery window: three kinds to choose from, what a battery does, and the ways to
 * get or use one. Choosing a kind and opening the purchase both pass the index of the kind to
 * BatteryView, so the order of KINDS is part of the contract with it. The strip for a running
 * battery and the purchase window are siblings of the main window and start inactive. They
 * therefore don't depend on the window's own node being shown.
 */
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { BatteryView } from '@/player/drone/batteryView'
import { SHOP_TYPE } from '@/shop/messages'
import { RewardedButton } from '@/ui/ad/rewardedButtonLayout'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { TextTips } from '@/ui/kit/tips'
import { Window } from '@/ui/kit/windows'
import { PurchaseWindow } from '@/ui/purchase/purchaseLayout'
import { ButtonLongPress } from '@/ui/widgets/buttonLongPress'
import { Entrance } from '@/ui/widgets/entrance'
import { ShareButton } from '@/ui/widgets/shareButton'

/** Row of `advertise`: a free battery. */
const BATTERY_CLIP = 7

/**
 * The position here is the kind handed to onToggleCheck and onClickOpenPurchaseBox, counted from
 * 0. Node names count from 1, so kind 0 is battery1 with the button buy1.
 */
const KINDS = ['battery_small', 'battery_medium', 'battery_large']

const Kinds = () => (
  <ToggleGroup name="kinds" y={186} w={612} h={190}>
    {KINDS.map((icon, kind) => (
      <Toggle
        bind="toggles"
        name={`battery${kind + 1}`}
        x={204 * (kind - 1)}
        w={192}
        h={180}
        checkMark="@Checkmark"
        onToggle={['onToggleCheck', kind]}
      >
        <Piece piece="row" w={192} h={180} />
        <Piece piece="row-on" name="Checkmark" w={192} h={180} active={false} />
        <Icon name="icon" icon={`atlas-Icons:${icon}`} y={20} w={112} h={112} />
        <Amount name="LabelNum" bind="counts" y={-60} w={96} h={36} size={29} />
        <PieceButton
          piece="plus"
          name={`buy${kind + 1}`}
          x={72}
          y={-64}
          w={52}
          h={52}
          onClick={['onClickOpenPurchaseBox', kind]}
        />
        <TextTips name="CommonTxtTips" bind="gains" y={60} />
      </Toggle>
    ))}
  </ToggleGroup>
)

/** What a battery does: text id and picture. */
const INFOS = [
  ['Battery.AddTIme2', 'atlas-Kit:clock'],
  ['Battery.Hert', 'atlas-HeadIcon:drone'],
  ['Battery.Accelerate', 'atlas-Kit:skip'],
  ['Battery.Ability', 'atlas-Icons:g_xioatubiao_gongji'],
]

const Details = () => (
  <Panel name="details" w={612} h={236} y={-40}>
    {INFOS.map(([langId, icon], i) => (
      <node name={`Info${i + 1}`} y={81 - 54 * i}>
        <Icon icon={icon} x={-256} w={44} h={44} />
        <LangText bind="infos" langId={langId} align="left" x={-218} w={490} h={34} size={24} />
      </node>
    ))}
  </Panel>
)

/**
 * At y 430 the capsule begins at 398, clear of the window, whose upper edge is at 340. Both labels
 * start with the id "empty" and get their words through their bindings.
 */
const Running = () => (
  <node bind="batteryInfo" y={430} active={false} use={<Entrance way="up" />}>
    <Piece piece="capsule" w={430} h={64} />
    <LangTitle bind="batteryName" langId="empty" x={-82} w={210} h={34} size={24} />
    <LangTitle bind="batteryCD" langId="empty" x={116} w={150} h={40} size={32} fill="#8df06a" />
  </node>
)

/**
 * The hold node covers the whole use button, so a long press is picked up anywhere on it: a tap
 * goes to onBatteryUseClicked, a press held past 500 to onBatteryUsePress. If the button changes
 * size, the node and the lesson frame of 296 by 96 have to follow. The purchase window is opened
 * by the plus buttons and closed through onClickClosePurchaseBox.
 */
export default (
  <BatteryView>
    <Window title="Battery.Title" w={660} h={680} closeTag="battery_close_01">
      <PieceButton name="share" piece="btn-blue" x={-282} y={306} w={64} h={56} use={<ShareButton />}>
        <Piece piece="link" y={4} w={38} h={38} />
      </PieceButton>
      <Kinds />
      <Details />
      <RewardedButton ad_cid={BATTERY_CLIP} countId="Battery.adlimit" x={-158} y={-238} w={296} h={96} />
      <GreenButton
        name="use"
        bind="useBtn"
        langId="Battery.Use"
        x={158}
        y={-238}
        w={296}
        h={96}
        size={34}
        onClick="onBatteryUseClicked"
        use={<Lesson tag="battery_use1_01" show={[296, 96]} />}
      >
        <node
          name="hold"
          w={296}
          h={96}
          use={<ButtonLongPress bind="hold" longPressStartTime={500} onPress="onBatteryUsePress" />}
        />
      </GreenButton>
    </Window>
    <Running />
    <node bind="purchaseNode" active={false}>
      <PurchaseWindow
        bind="till"
        shop={SHOP_TYPE.ST_BATTERY}
        most={10_000}
        onClose="onClickClosePurchaseBox"
      />
    </node>
  </BatteryView>
)
