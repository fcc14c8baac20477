/*
 * Lets the player edit a guild's flag, name and notice, and hands them out as one GuildSettings
 * value. show puts such a value in; the settings getter puts it together again from the two
 * indexes and the two boxes, so it follows each change. Choosing a patch redraws the flag, and
 * typing trims the text and renews the counts. check and whenDecent both read settings but don't
 * call each other, so the owner has to run both before sending.
 */
import { gblen } from '@/core/text'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { cutToWidth } from '@/engine/textWidth'
import type { EditBox } from '@/engine/widgets/editBox'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { sdk } from '@/net/sdk'
import { containsEmoji, containsSpecialCharacters, containsWhitespaceOrNewline } from '@/ui/utils/names'
import { tip } from '@/ui/utils/tip'
import type { GuildFlag } from './guildFlag'
import type { GuildSettings } from './messages'
import { GUILD_NAME_MAX_LEN, GUILD_SUMMARY_MAX_LEN } from './rules'

/**
 * An empty name is odd too, and that covers one of blanks only, since settings has trimmed it by
 * then.
 */
const isOdd = (name: string) =>
  !name || containsEmoji(name) || containsWhitespaceOrNewline(name) || containsSpecialCharacters(name)

/** Flag, name and notice of a guild, as the player makes them. */
export class Charter extends View {
  flag!: GuildFlag
  signs!: ToggleGroup
  cloths!: ToggleGroup
  nameBox!: EditBox
  noticeBox!: EditBox
  nameCount!: Label
  noticeCount!: Label
  /** The player writes another name. */
  onNamed = () => {}
  /**
   * Index of the chosen toggle in signs, as bg is in cloths; showFlag needs both to be within the
   * toggles there are.
   */
  private logo = 0
  private bg = 0

  get settings(): GuildSettings {
    const { logo, bg, nameBox, noticeBox } = this
    return { logo, bg, legion_name: nameBox.string.trim(), notice: noticeBox.string }
  }

  show({ logo, bg, legion_name, notice }: GuildSettings) {
    this.showFlag({ logo, bg })
    this.nameBox.string = legion_name
    this.noticeBox.string = notice
    this.count()
  }

  // ---- the flag

  showFlag({ logo, bg }: Pick<GuildSettings, 'logo' | 'bg'>) {
    // Both fields come first, because flag.show gets them through settings.
    Object.assign(this, { logo, bg })
    this.signs.toggles[logo].setIsCheckedWithoutNotify(true)
    this.cloths.toggles[bg].setIsCheckedWithoutNotify(true)
    this.flag.show(this.settings)
  }

  chooseSign(_: unknown, index: number) {
    this.logo = index
    this.flag.show(this.settings)
  }

  chooseCloth(_: unknown, index: number) {
    this.bg = index
    this.flag.show(this.settings)
  }

  // ---- the words

  /** Blanks count only once the name is too long. */
  onNameChanged() {
    // "Pan cake" stays as typed, since its 7 letters fit. Only a name that is too wide without its
    // blanks is written back, and then the blanks are gone as well.
    const dense = this.nameBox.string.replace(/\s/g, '')
    const short = cutToWidth(dense, GUILD_NAME_MAX_LEN)
    if (short !== dense) this.nameBox.string = short
    this.count()
    this.onNamed()
  }

  onNoticeChanged() {
    // Line breaks go before the cut, so they take no room from the words.
    this.noticeBox.string = cutToWidth(this.noticeBox.string.replace(/[\r\n]/g, ''), GUILD_SUMMARY_MAX_LEN)
    this.count()
  }

  count() {
    this.nameCount.text = `${gblen(this.settings.legion_name)}/${GUILD_NAME_MAX_LEN}`
    this.noticeCount.text = `${gblen(this.noticeBox.string)}/${GUILD_SUMMARY_MAX_LEN}`
  }

  /** Tells the player what is wrong; true when nothing is. */
  check() {
    const { legion_name, notice } = this.settings
    // The first mistake found is the only one told, so a bad name hides an empty notice.
    const mistake =
      (isOdd(legion_name) && 'Guild.NameInvalid') ||
      (legion_name.length > GUILD_NAME_MAX_LEN && 'Guild.NameLimit') ||
      (!notice.trim() && 'Guild.SummaryInvalid')
    if (mistake) tip(mistake)
    return !mistake
  }

  /** Others will read it, so the platform has a look first. */
  whenDecent(send: () => void) {
    const { legion_name, notice } = this.settings
    // Name and notice go as one text, so the tip can't say which of them was refused.
    sdk.MsgCheck(legion_name + notice, send, () => tip('Public.SensitiveWord'))
  }
}
