/*
 * Shows what is said on the server and in the guild, one list for each, and sends what the player
 * types. Live messages and stored history all pass through add, which marks them as shown, leaves
 * out those already listed, trims the list and fills it again. The view holds its own arrays of
 * lines, apart from those of the data model. A sent message is not listed at once: it appears when
 * it comes back as a received one. Opening registers the listeners first and then ends on the
 * server's tab.
 */
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import { gblen } from '@/core/text'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { Button } from '@/engine/widgets/button'
import type { EditBox } from '@/engine/widgets/editBox'
import { Toggle, type ToggleGroup } from '@/engine/widgets/toggle'
import { urlConfig } from '@/net/urlConfig'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { playerEvent } from '@/player/playerEvents'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { type ChatData, ChatDataModel, isSame } from './chatDataModel'
import { ChatRow } from './chatRow'
import { FaceKey } from './faceKey'
import * as MSG_CHAT from './messages'
import {
  isBlank,
  isTooLong,
  MAX_CONTENT_LENTH,
  maySpeak,
  microphoneStage,
  shorten,
  withoutBlanks,
} from './rules'

const { CT_SERVER, CT_GUILD } = MSG_CHAT.CHAT_TYPE
/** The tabs and lists of the screen stand in this order. */
const CHANNELS = [CT_SERVER, CT_GUILD]

/** A message more or less. */
const NEAR_END = 200

/** The tin can exchange above the roofs. */
export class ChatView extends UIView {
  channels!: ToggleGroup
  lists: List[] = []
  words!: EditBox
  send!: Button
  faceBox!: Node
  faces!: List
  /**
   * Set by the tabs alone. It decides which list is visible and where onSendClicked sends.
   */
  private channel = CT_SERVER
  /** What each list shows; it keeps lines that the channel has forgotten. */
  private lines: ChatData[][] = [[], []]
  /** Whose lines the guild's list shows. */
  private guild = 0

  private get player() {
    return app.datamodel.Get('Player')
  }

  /**
   * The text is cut into pairs of UTF-16 units, so an emoji made of a surrogate pair becomes one
   * key. An odd unit at the end is dropped, and a text with no pair at all gives null, hence the
   * empty list.
   */
  override onInit() {
    this.faces.fill(FaceKey, app.localization.get_text('Chat.Faces').match(/../g) ?? [])
  }

  override onOpen() {
    const chat = app.datamodel.Get('Chat')
    chat.on(ChatDataModel.event.CHAT_MSG_RECEIVE, this.onReceive, this)
    chat.on(ChatDataModel.event.CHAT_MSG_RECALL, this.onRecall, this)
    // The answer is used for its channel only; the messages themselves are read from the data
    // model by addNews.
    app.net.hear(MSG_CHAT.MsgID_ChatInfo, ({ typ }) => this.addNews(typ), this)
    this.player.on(playerEvent.GUILD_ENTER, this.showGuildTab, this)
    this.player.on(playerEvent.GUILD_EXIT, this.onGuildExit, this)
    app.gameEvent.on(GameEvent.NAVIGATION_BAR_SELECTED, this.Close, this)
    // The right to speak depends on both the VIP points and the stage, so a change of either has
    // to redraw the button.
    this.player.on(playerEvent.VIP_EXP_UPDATE, this.showSend, this)
    app.datamodel.Get('MainLine').on(MainLineDataModel.event.NEXT_MAIN_LINE, this.showSend, this)
    this.showSend()
    this.CloseFaceBox()
    this.showGuildTab()
    this.chooseWorld()
  }

  /** Another guild's lines are nobody's business. */
  private showGuildTab() {
    // The old guild is compared before the new one is stored. A change from guild 7 to guild 9
    // empties the list, while the same number keeps it.
    const { legion } = this.player.playerData
    this.tab(CT_GUILD).node.active = this.player.HasGuild()
    if (legion !== this.guild) this.clear(CT_GUILD)
    this.guild = legion
  }

  /**
   * The tab is hidden first. If its list was the one on screen, the player is moved to the
   * server's, or he would stay in a channel without a visible tab.
   */
  private onGuildExit() {
    this.showGuildTab()
    if (this.channel === CT_GUILD) this.chooseWorld()
  }

  private chooseWorld() {
    this.channels.choose(this.tab(CT_SERVER), true)
  }

  /**
   * The children of the toggle group must stand in the order of CHANNELS. Another channel gives
   * index -1 and so no child to take the toggle from.
   */
  private tab(channel: MSG_CHAT.CHAT_TYPE) {
    return this.channels.node.children[CHANNELS.indexOf(channel)].getComponent(Toggle)!
  }

  // ---- what is said

  onToggleIconChecked(_: unknown, index: number) {
    // The channel is set before the lists are switched, because their visibility is compared with
    // it. News is added before scrolling, so that the newest line is already in the list.
    this.channel = CHANNELS[index]
    this.lists.forEach((list, i) => {
      list.node.active = CHANNELS[i] === this.channel
    })
    this.addNews(this.channel)
    this.showNewest(this.channel)
  }

  /**
   * Takes only messages that have not yet been through add, which sets isShow on the very objects
   * it is given.
   */
  private addNews(channel: MSG_CHAT.CHAT_TYPE) {
    const said = app.datamodel.Get('Chat').GetChatContent(channel)!
    this.add(
      channel,
      said.filter(({ isShow }) => !isShow),
    )
  }

  private onReceive(message: ChatData, channel: MSG_CHAT.CHAT_TYPE) {
    this.add(channel, [message])
    // The player's own words bring him to the end even if he was reading far above; those of
    // others do so only when he is near it already.
    if (message.pid === this.player.playerData.pid) this.showNewest(channel)
  }

  private showNewest(channel: MSG_CHAT.CHAT_TYPE) {
    const list = this.lists[CHANNELS.indexOf(channel)]
    list.scrollTo(list.numItems)
  }

  /**
   * Filters by speaker, so every line of this player leaves the list of that one channel. The list
   * is filled directly, without add and its scrolling.
   */
  private onRecall(channel: MSG_CHAT.CHAT_TYPE, pid: number) {
    const i = CHANNELS.indexOf(channel)
    this.lines[i] = this.lines[i].filter(line => line.pid !== pid)
    this.lists[i].fill(ChatRow, this.lines[i])
  }

  private clear(channel: MSG_CHAT.CHAT_TYPE) {
    this.lines[CHANNELS.indexOf(channel)] = []
    // Adding nothing still fills the list again, now from the emptied array.
    this.add(channel, [])
  }

  /**
   * The distance to the end is measured before the fill, which changes the height. With a maximum
   * offset of 1000, a reader at 850 is 150 away and follows the news; one at 700 does not.
   */
  private add(channel: MSG_CHAT.CHAT_TYPE, news: ChatData[]) {
    const i = CHANNELS.indexOf(channel)
    const list = this.lists[i]
    const { scrollView } = list
    // Who reads what was said earlier is left in peace.
    const isAtEnd = scrollView.getMaxScrollOffset().y - scrollView.getScrollOffset().y < NEAR_END
    // Lines that turn out to be known are marked too, or addNews would pick them again each time.
    for (const message of news) message.isShow = true
    // Whoever comes back to his guild is told its history again.
    const unread = news.filter(message => !this.lines[i].some(line => isSame(line, message)))
    const lines = [...this.lines[i], ...unread]
    // Old lines are cut only for a reader at the end: 98 lines and 5 new ones leave the last 100.
    // Cutting them for someone higher up would take away the lines he is reading.
    this.lines[i] = isAtEnd ? lines.slice(-MAX_CONTENT_LENTH) : lines
    list.fill(ChatRow, this.lines[i])
    if (isAtEnd) this.showNewest(channel)
  }

  openProfile(touch: Touch) {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, ChatRow.of(touch).data.pid)
  }

  // ---- speaking

  private get maySpeak() {
    // Inside the getter the bare name means the imported rule, not the getter itself.
    return maySpeak(app.datamodel.Get('MainLine').dup_cid, this.player.playerData.vexp)
  }

  private showSend() {
    this.send.gray = !this.maySpeak
  }

  onChatTextChange(text: string) {
    // Text of nothing but whitespace empties the box. Anything else keeps its blanks, as only the
    // width without them is limited.
    this.words.string = withoutBlanks(text) && shorten(text)
  }

  ShowFaceBox() {
    this.faceBox.active = true
  }

  CloseFaceBox() {
    this.faceBox.active = false
  }

  /**
   * The face goes to the end of the text. The whole must fit the box with its blanks and
   * CHAT_MAX_LEN without them: at width 49, a face of width 2 makes 51 and is refused, leaving the
   * words as they were.
   */
  addFace(touch: Touch) {
    const { words } = this
    const said = words.string + FaceKey.of(touch).data
    if (gblen(said) <= words.maxLength && !isTooLong(said)) words.string = said
  }

  onSendClicked() {
    const { string } = this.words
    if (!this.maySpeak) {
      // Speaking starts on reaching the microphone's stage, so the tip names the stage before it,
      // the one still to be passed: for 6 that is 5.
      const { name } = tables.main_dup.get(microphoneStage() - 1)!
      return tip('Chat.limit', new LocalizationParams(name))
    }
    if (isBlank(string)) return tip('Chat.Tips')
    const { developerCommand, serverGroup } = urlConfig
    // This text is never sent to the channel, whether or not the box opens, and it stays in the
    // edit box.
    if (string === developerCommand) {
      if (serverGroup !== 'kx') app.ui.Open('GmBox', UIID.GM, false)
      return
    }
    app.net.ask(new MSG_CHAT.CS_CHAT_SEND(this.channel, MSG_CHAT.CONTENT_TYPE.CT_TEXT, string))
    this.words.string = ''
  }

  OnHideCicked() {
    this.Close()
  }
}
