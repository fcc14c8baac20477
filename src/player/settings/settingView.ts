/*
 * Lets the player set music, sound, click effects and the battery saver, redeem a gift code and
 * read the agreements. Opening reads the stored choices into the switches and runs their handlers,
 * so titles, volumes and storage agree from the start. A later tap takes the same path through
 * `keep`, which writes the title and stores the choice.
 */
import { app } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { EditBox } from '@/engine/widgets/editBox'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { sdk } from '@/net/sdk'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import type { SwitchButton } from '@/ui/widgets/switchButton'
import { CS_GiftCode } from './messages'
import type { ProtocolBox } from './protocolBox'
import { applyVolumes } from './volumes'

/** Seconds until the battery saver opens, by choice; 0 for never. */
const DELAYS = [300, 900, 1800, 0]

/**
 * The keys are the switch state written as text, which is how `keep` looks them up.
 */
const ON_OFF = { true: 'Setting.On', false: 'Setting.Off' } as const

/** What the player can set for this device, and the ways to the small print. */
export class SettingView extends UIView {
  musicToggle!: SwitchButton
  musicTitle!: LocalizationLable
  soundToggle!: SwitchButton
  soundTitle!: LocalizationLable
  effectToggle!: SwitchButton
  effectTitle!: LocalizationLable
  batteryModeToggle!: ToggleGroup
  /** Takes a gift code. */
  CDKEY!: Node
  code!: EditBox
  NoticeBox!: ProtocolBox

  override onOpen() {
    this.NoticeBox.onClick_HideProtocol()
    this.onClickHideCDKEY()
    const { storage } = app
    // A switch never touched counts as on. In spite of the key names, 1 under `muteMusic` or
    // `muteSound` means that it plays and 0 that it is silent.
    const isOn = (key: string) => storage.getNumber(key, 1) >= 1
    this.musicToggle.switchState = isOn('muteMusic')
    this.onMusicToggleCheck()
    this.soundToggle.switchState = isOn('muteSound')
    this.onSoundToggleCheck()
    this.effectToggle.switchState = isOn('effectEnable')
    this.onClickEffectCheck()
    // Turns seconds back into a position: 1800 gives 2. A stored value outside the list gives -1,
    // and the toggles stay as they are.
    const delay = DELAYS.indexOf(storage.getNumber('batteryModelCD'))
    if (delay >= 0) this.batteryModeToggle.toggles[delay].isChecked = true
  }

  // ---- switches

  onMusicToggleCheck() {
    this.keep('muteMusic', this.musicToggle, this.musicTitle)
    // The volumes are read from storage, so the choice must be kept before this call.
    applyVolumes()
  }

  onSoundToggleCheck() {
    this.keep('muteSound', this.soundToggle, this.soundTitle)
    applyVolumes()
  }

  onClickEffectCheck() {
    this.keep('effectEnable', this.effectToggle, this.effectTitle)
    app.datamodel.Get('Setting').ClickEffectEnable = this.effectToggle.switchState
  }

  onBatteryModeToggleCheck(_: unknown, index: number) {
    // The last choice, index 3, stores 0.
    app.datamodel.Get('Setting').BatteryCD = DELAYS[index]
  }

  private keep(key: string, { switchState }: SwitchButton, title: LocalizationLable) {
    title.SetParams(new LocalizationParams(ON_OFF[`${switchState}`]))
    app.storage.set(key, Number(switchState))
  }

  // ---- ways out

  onClick_SelectServer() {
    app.ui.Open(this.groupName, UIID.SelectServerBoxView, true)
  }

  OnCustomer() {
    sdk.Customer()
  }

  onClick_OpenNotice() {
    app.ui.Open('FloatBox', UIID.NoticeBox, false)
  }

  OnUserAgreement() {
    this.NoticeBox.showProtocol(1)
  }

  OnPrivacyPolicy() {
    this.NoticeBox.showProtocol(2)
  }

  OnCredits() {
    this.NoticeBox.showCredits()
  }

  OnLogout() {
    app.restart()
  }

  // ---- gift codes

  OnRedemptionCode() {
    this.CDKEY.active = true
  }

  onClickHideCDKEY() {
    this.CDKEY.active = false
  }

  onClick_CDKEY() {
    const code = this.code.string.trim()
    // With nothing but blanks the server is not asked; the cursor goes to the field instead.
    if (!code) return this.code.focus()
    // Just a success clears the field and closes the panel, so a mistyped code can be corrected.
    app.net.ask(new CS_GiftCode(code), ({ drop }) => {
      this.onClickHideCDKEY()
      this.code.string = ''
      showRewards(drop)
    })
  }
}
