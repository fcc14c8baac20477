/*
 * Lays out the settings window as a column of cards, with switches for music, sound and effects
 * and a four-way battery choice, followed by a grid of buttons and the credits button. Each card
 * comes from one helper that draws icon and title and leaves the control to its children. The gift
 * code popup and the protocol part stand outside the column, so they take no row in it.
 */
import type { Children } from '@/engine/jsx-runtime'
import { Arrange } from '@/engine/widgets/arrange'
import { Protocol } from '@/player/settings/protocolLayout'
import { SettingView } from '@/player/settings/settingView'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { Input } from '@/ui/kit/inputs'
import { LangText } from '@/ui/kit/labels'
import { Card } from '@/ui/kit/panels'
import { Picture } from '@/ui/kit/pictures'
import { Choices, Switch } from '@/ui/kit/toggles'
import { ColumnWindow, Window } from '@/ui/kit/windows'

interface SettingProps {
  icon: string
  langId: string
  /**
   * Serves as both node name and bind name of the title. The battery card leaves it out, so its
   * title has neither.
   */
  bindTitle?: string
  /**
   * Height of the whole card; icon and title keep their distance from its top edge whatever it is.
   */
  h?: number
  children: Children
}

/**
 * Subtracting 42, half the default height, keeps icon and title in a first line of 84. At h = 84
 * they sit at y = 0; at h = 162 they move up to 39, which leaves the lower part free for the
 * battery choices at y = -34.
 */
const Setting = ({ icon, langId, bindTitle, h = 84, children }: SettingProps) => (
  <Card w={612} h={h}>
    <Picture icon={icon} x={-258} y={h / 2 - 42} w={54} h={54} />
    <LangText
      name={bindTitle}
      bind={bindTitle}
      langId={langId}
      align="left"
      x={-212}
      y={h / 2 - 42}
      w={360}
      h={40}
      size={26}
    />
    {children}
  </Card>
)

/**
 * Each entry is spread onto a button as it stands, so its keys must be props of BlueButton. The
 * order here is the order in the grid.
 */
const WAYS = [
  { name: 'server', langId: 'Setting.Logout', onClick: 'onClick_SelectServer' },
  { name: 'service', langId: 'Setting.Service', onClick: 'OnCustomer' },
  { name: 'giftCode', langId: 'SettingView.cdkey.title', onClick: 'OnRedemptionCode' },
  { name: 'agreement', langId: 'Setting.Agreement', onClick: 'OnUserAgreement' },
  { name: 'policy', langId: 'Setting.Policy', onClick: 'OnPrivacyPolicy' },
  { name: 'notice', langId: 'Setting.公告', onClick: 'onClick_OpenNotice' },
]

/**
 * Three buttons of 196 and two gaps of 12 make exactly 612, the width of the grid, so six entries
 * fill two rows. A wider button or gap would break the three columns.
 */
const Ways = () => (
  <Arrange name="ways" w={612} direction="grid" spacingX={12} spacingY={12}>
    {WAYS.map(way => (
      <BlueButton w={196} h={78} {...way} />
    ))}
  </Arrange>
)

/**
 * Starts inactive and is reached through the CDKEY bind. The field is named tips but bound as
 * code, so look it up by the right one of the two.
 */
const GiftCode = () => (
  <node bind="CDKEY" active={false}>
    <Window title="SettingView.cdkey.title" w={560} h={300} onClose="onClickHideCDKEY">
      <Input
        name="tips"
        bind="code"
        placeholder="SettingView.cdkey.tips"
        y={42}
        w={460}
        h={70}
        maxLength={40}
      />
      <GreenButton name="use" langId="SettingView.cdkey.use" y={-66} w={260} h={84} onClick="onClick_CDKEY" />
    </Window>
  </node>
)

/**
 * The numbers 1 to 4 only build the language keys, from Setting.BMode1 to Setting.BMode4; a
 * further choice needs a key of the same pattern.
 */
export default (
  <SettingView>
    <ColumnWindow title="SettingView.title" host="gus" w={660} spacing={12}>
      <Setting icon="atlas-Kit:music" langId="Setting.Music" bindTitle="musicTitle">
        <Switch name="music" bind="musicToggle" x={236} onSwitch="onMusicToggleCheck" />
      </Setting>
      <Setting icon="atlas-Kit:sound" langId="Setting.Sound" bindTitle="soundTitle">
        <Switch name="sound" bind="soundToggle" x={236} onSwitch="onSoundToggleCheck" />
      </Setting>
      <Setting icon="atlas-Kit:hand" langId="Setting.Effect" bindTitle="effectTitle">
        <Switch name="effect" bind="effectToggle" x={236} onSwitch="onClickEffectCheck" />
      </Setting>
      <Setting icon="atlas-Icons:feature_battery" langId="setting.自动" h={162}>
        <Choices
          name="batteryMode"
          bind="batteryModeToggle"
          y={-34}
          size={66}
          wide={136}
          chosen={3}
          choices={[1, 2, 3, 4].map(n => ({ langId: `Setting.BMode${n}` }))}
          onChoose="onBatteryModeToggleCheck"
        />
      </Setting>
      <Ways />
      <BlueButton name="credits" langId="Setting.Credits" w={240} h={64} onClick="OnCredits" />
    </ColumnWindow>
    <GiftCode />
    <Protocol />
  </SettingView>
)
